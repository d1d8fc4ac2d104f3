// Sums up what makes the player strong. Each source of stats has a system that writes its record anew when
// something about it changed; new battle data come from the sum of all records.
//
//   stats.ArtifactInventorySys.SetArtifactCalculateToDic();
//   stats.PlayerBattleDataSetSys.OnSetPlayerBattleData();
#pragma once

#include "core/managers/singleton.h"
#include "stats/player_battle_data.h"
#include "stats/sources/collection_stats.h"
#include "stats/sources/companion_stats.h"
#include "stats/sources/equipment_stats.h"
#include "stats/sources/growth_stats.h"
#include "stats/stat_store.h"
#include "stats/stat_table.h"
#include "stats/stat_texts.h"

namespace Tessera {

class StatManager : public Singleton<StatManager> {
 public:
  void OnInit();

  // --- All sources anew, when play begins

  void OnSetPlayerDefaultStat();
  void OnSetAbilityStat();
  void OnSetPassiveSkillStat();
  void OnSetEquipStat();
  void OnSetArtifactStat();
  void OnSetCollectionStat();
  void OnSetSkinStat();
  void OnSetPEtFairyStat();

  // --- Table and records

  StatGetSTOSystem StatGetSTOSys;
  StatUnitSystem UnitSys;
  StatDataSystem DataSys;
  StatDataAddMergeToDicSystem DataAddMergeToDicSys;

  // --- Battle data

  StatPlayerBattleDataSetSystem PlayerBattleDataSetSys;
  StatStatDicSumSystem StatDicSumSys;
  StatCalculateStatDicToBattleDataSystem CalculateStatDicToBattleDataSys;
  StatDataToBattleDataConvertSystem StatDataToBattleDataConvertSys;
  StatBattleDataToBattlePowerSystem BattleDataToBattlePowerSys;
  StatBattleDataDeepCopySystem BattleDataDeepCopySys;
  StatPartnerStatToBattleDataSystem PartnerStatToBattleDataSys;

  // --- Sources

  StatAbilityInventorySystem AbilityInventorySys;
  StatArtifactInventorySystem ArtifactInventorySys;
  StatClassGradeSystem ClassGradeSys;
  StatClassCardToStatDicSystem ClassCardToStatDicSys;
  StatEquipmentEndowToDicSystem EquipmentEndowToDicSys;
  StatEquipmentEquipToDicSystem EquipmentEquipToDicSys;
  StatCollectionSystem CollectionSys;
  StatCollectionProductToDicSystem CollectionProductToDicSys;
  StatEquipmentCollectionStatToDicSystem EquipmentCollectionStatToDicSys;
  StatSkillCollectionStatToDicSystem SkillCollectionStatToDicSys;
  StatPassiveSkillSystem PassiveSkillSys;
  StatSkinSystem SkinSys;
  StatSkinWeaponSystem SkinWeaponSys;
  StatPetEquipToStatDicSystem PetEquipToStatDicSys;
  StatPetFairyEquipToStatDicSystem PetFairyEquipToStatDicSys;

  // --- After items came in

  StatGachaToStatDicSystem GachaToStatDicSys;
  StatGetItemToDicCalculationSystem GetItemToDicCalculationSys;

  bool IsDone = false;
};

}  // namespace Tessera
