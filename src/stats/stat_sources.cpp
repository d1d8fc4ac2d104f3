#include "stats/stat_sources.h"

#include "stats/player_battle_data.h"
#include "stats/sources/collection_stats.h"
#include "stats/sources/companion_stats.h"
#include "stats/sources/equipment_stats.h"
#include "stats/sources/growth_stats.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

constexpr void (*kSources[])() = {
    StatDataSystem::SetAddPlayerDefaultStat,
    StatClassGradeSystem::SetClassGradeCalculateToDic,
    StatClassCardToStatDicSystem::OnSetSelectClassCardPresetStatToStatDic,
    StatAbilityInventorySystem::SetGoldAbilityCalculateToDic,
    StatAbilityInventorySystem::SetStatPointAbilityCalculateToDic,
    StatPassiveSkillSystem::SetPassiveSkillCalculateToStatDic,
    StatEquipmentEndowToDicSystem::SetWeaponHaveCalculateToDic,
    StatEquipmentEndowToDicSystem::SetArmorHaveCalculateToDic,
    StatEquipmentEndowToDicSystem::SetGloveHaveCalculateToDic,
    StatEquipmentEndowToDicSystem::SetHelmetHaveCalculateToDic,
    StatEquipmentEquipToDicSystem::SetWeaponEquipCalculateToDic,
    StatEquipmentEquipToDicSystem::SetArmorEquipCalculateToDic,
    StatEquipmentEquipToDicSystem::SetGloveEquipCalculateToDic,
    StatEquipmentEquipToDicSystem::SetHelmetEquipCalculateToDic,
    StatArtifactInventorySystem::SetArtifactCalculateToDic,
    StatCollectionSystem::SetCollectionMonsterMaterialCalculateToDic,
    StatCollectionProductToDicSystem::SetCollectionProductCalculateToDic,
    StatEquipmentCollectionStatToDicSystem::SetCalculateToDic,
    StatSkillCollectionStatToDicSystem::SetCalculateToDic,
    StatSkinSystem::SetHaveSkinStatCalculateToDic,
    StatSkinWeaponSystem::SetHaveSkinWeaponStatCalculateToDic,
    StatPetEquipToStatDicSystem::SetPetHaveStatCalculateToDic,
    StatPetEquipToStatDicSystem::SetPetEquipStatCalculateToDic,
    StatPetFairyEquipToStatDicSystem::SetPetEquipStatCalculateToDic,
};

}  // namespace

void RenewAllStats() {
  for (void (*renew)() : kSources) renew();
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
}

}  // namespace Tessera
