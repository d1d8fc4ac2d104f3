// The hall of the arena: who can be challenged today.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class ContentArenaUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentArenaUI";
};

}  // namespace Tessera
