// An offer made for the player's progress.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class ShopTargetUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ShopTargetUI";
};

}  // namespace Tessera
