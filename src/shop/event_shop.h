// What is sold only for a while.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class EventShopUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "EventShopUI";
};

}  // namespace Tessera
