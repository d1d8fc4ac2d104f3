// Sums up what makes the player strong. Each source of stats has a system that writes its record anew when
// something about it changed; new battle data come from the sum of all records.
//
//   StatArtifactInventorySystem::SetArtifactCalculateToDic();
//   StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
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
};

}  // namespace Tessera
