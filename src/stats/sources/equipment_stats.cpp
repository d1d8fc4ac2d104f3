#include "stats/sources/equipment_stats.h"

namespace Tessera {

void StatEquipmentEndowToDicSystem::SetWeaponHaveCalculateToDic() {}
void StatEquipmentEndowToDicSystem::SetArmorHaveCalculateToDic() {}
void StatEquipmentEndowToDicSystem::SetGloveHaveCalculateToDic() {}
void StatEquipmentEndowToDicSystem::SetHelmetHaveCalculateToDic() {}

void StatEquipmentEquipToDicSystem::SetWeaponEquipCalculateToDic() {}
void StatEquipmentEquipToDicSystem::SetArmorEquipCalculateToDic() {}
void StatEquipmentEquipToDicSystem::SetGloveEquipCalculateToDic() {}
void StatEquipmentEquipToDicSystem::SetHelmetEquipCalculateToDic() {}

void StatGachaToStatDicSystem::OnAddToDicByGachaKey(std::string_view) {}

void StatGetItemToDicCalculationSystem::OnCalculationByGetItem(std::string_view) {}
void StatGetItemToDicCalculationSystem::OnCalculationByGetItemList(const std::vector<ItemInventoryData>&) {}

}  // namespace Tessera
