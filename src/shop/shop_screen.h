// The shop with its tabs.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class ShopInventoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ShopInventoryUI";
};

}  // namespace Tessera
