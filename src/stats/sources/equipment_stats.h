// Stats of equipment: every piece owned adds a little, the worn ones much more.
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

class StatEquipmentEndowToDicSystem {
 public:
  void SetWeaponHaveCalculateToDic();
  void SetArmorHaveCalculateToDic();
  void SetGloveHaveCalculateToDic();
  void SetHelmetHaveCalculateToDic();
};

class StatEquipmentEquipToDicSystem {
 public:
  void SetWeaponEquipCalculateToDic();
  void SetArmorEquipCalculateToDic();
  void SetGloveEquipCalculateToDic();
  void SetHelmetEquipCalculateToDic();
};

// After a draw of equipment.
class StatGachaToStatDicSystem {
 public:
  void OnAddToDicByGachaKey(std::string_view gachaKey);
};

// After items came in some other way.
class StatGetItemToDicCalculationSystem {
 public:
  void OnCalculationByGetItem(std::string_view itemKey);
  void OnCalculationByGetItemList(const ItemList& itemList);
};

}  // namespace Tessera
