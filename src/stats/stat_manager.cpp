#include "stats/stat_manager.h"

namespace Tessera {

void StatManager::OnInit() {
  DataSys.OnSetPlayerStatDic();
  IsDone = true;
}

void StatManager::OnSetPlayerDefaultStat() {
  DataSys.SetAddPlayerDefaultStat();
  ClassGradeSys.SetClassGradeCalculateToDic();
  ClassCardToStatDicSys.OnSetSelectClassCardPresetStatToStatDic();
}

void StatManager::OnSetAbilityStat() {
  AbilityInventorySys.SetGoldAbilityCalculateToDic();
  AbilityInventorySys.SetStatPointAbilityCalculateToDic();
}

void StatManager::OnSetPassiveSkillStat() {
  PassiveSkillSys.SetPassiveSkillCalculateToStatDic();
}

void StatManager::OnSetEquipStat() {
  EquipmentEndowToDicSys.SetWeaponHaveCalculateToDic();
  EquipmentEndowToDicSys.SetArmorHaveCalculateToDic();
  EquipmentEndowToDicSys.SetGloveHaveCalculateToDic();
  EquipmentEndowToDicSys.SetHelmetHaveCalculateToDic();
  EquipmentEquipToDicSys.SetWeaponEquipCalculateToDic();
  EquipmentEquipToDicSys.SetArmorEquipCalculateToDic();
  EquipmentEquipToDicSys.SetGloveEquipCalculateToDic();
  EquipmentEquipToDicSys.SetHelmetEquipCalculateToDic();
}

void StatManager::OnSetArtifactStat() {
  ArtifactInventorySys.SetArtifactCalculateToDic();
}

void StatManager::OnSetCollectionStat() {
  CollectionSys.SetCollectionMonsterMaterialCalculateToDic();
  CollectionProductToDicSys.SetCollectionProductCalculateToDic();
  EquipmentCollectionStatToDicSys.SetCalculateToDic();
  SkillCollectionStatToDicSys.SetCalculateToDic();
}

void StatManager::OnSetSkinStat() {
  SkinSys.SetHaveSkinStatCalculateToDic();
  SkinWeaponSys.SetHaveSkinWeaponStatCalculateToDic();
}

void StatManager::OnSetPEtFairyStat() {
  PetFairyEquipToStatDicSys.SetPetEquipStatCalculateToDic();
}

}  // namespace Tessera
