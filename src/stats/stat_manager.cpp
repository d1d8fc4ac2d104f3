#include "stats/stat_manager.h"

#include "stats/sources/collection_stats.h"
#include "stats/sources/companion_stats.h"
#include "stats/sources/equipment_stats.h"
#include "stats/sources/growth_stats.h"
#include "stats/stat_store.h"

namespace Tessera {

void StatManager::OnInit() {
  StatDataSystem::OnSetPlayerStatDic();
}

void StatManager::OnSetPlayerDefaultStat() {
  StatDataSystem::SetAddPlayerDefaultStat();
  StatClassGradeSystem::SetClassGradeCalculateToDic();
  StatClassCardToStatDicSystem::OnSetSelectClassCardPresetStatToStatDic();
}

void StatManager::OnSetAbilityStat() {
  StatAbilityInventorySystem::SetGoldAbilityCalculateToDic();
  StatAbilityInventorySystem::SetStatPointAbilityCalculateToDic();
}

void StatManager::OnSetPassiveSkillStat() {
  StatPassiveSkillSystem::SetPassiveSkillCalculateToStatDic();
}

void StatManager::OnSetEquipStat() {
  StatEquipmentEndowToDicSystem::SetWeaponHaveCalculateToDic();
  StatEquipmentEndowToDicSystem::SetArmorHaveCalculateToDic();
  StatEquipmentEndowToDicSystem::SetGloveHaveCalculateToDic();
  StatEquipmentEndowToDicSystem::SetHelmetHaveCalculateToDic();
  StatEquipmentEquipToDicSystem::SetWeaponEquipCalculateToDic();
  StatEquipmentEquipToDicSystem::SetArmorEquipCalculateToDic();
  StatEquipmentEquipToDicSystem::SetGloveEquipCalculateToDic();
  StatEquipmentEquipToDicSystem::SetHelmetEquipCalculateToDic();
}

void StatManager::OnSetArtifactStat() {
  StatArtifactInventorySystem::SetArtifactCalculateToDic();
}

void StatManager::OnSetCollectionStat() {
  StatCollectionSystem::SetCollectionMonsterMaterialCalculateToDic();
  StatCollectionProductToDicSystem::SetCollectionProductCalculateToDic();
  StatEquipmentCollectionStatToDicSystem::SetCalculateToDic();
  StatSkillCollectionStatToDicSystem::SetCalculateToDic();
}

void StatManager::OnSetSkinStat() {
  StatSkinSystem::SetHaveSkinStatCalculateToDic();
  StatSkinWeaponSystem::SetHaveSkinWeaponStatCalculateToDic();
}

void StatManager::OnSetPEtFairyStat() {
  StatPetFairyEquipToStatDicSystem::SetPetEquipStatCalculateToDic();
}

}  // namespace Tessera
