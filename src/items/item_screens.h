// The screens of equipment and summons.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class EquipmentInventoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "EquipmentInventoryUI";
};
class EquipEnchantUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "EquipEnchantUI";
};
class GachaInventoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "GachaInventoryUI";
};
class GachaUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "GachaUI";
};

}  // namespace Tessera
