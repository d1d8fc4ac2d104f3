// Abilities bought with gold and stat points.
#pragma once

#include "core/managers/singleton.h"
#include "growth/ability_data.h"

namespace Tessera {

class AbilityManager : public Singleton<AbilityManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }

  AbilitySTOSystem STOSys;
  AbilityInventoryDataSystem InventoryDataSys;
  AbilityStatPointSystem StatPointSys;
  AbilityGoldSystem GoldSys;
  AbilityQuestTrackingSystem QuestTrackingSys;
  AbilityStatPointResetSystem StatPointResetSys;
  AbilityClassGradeDataInfoSystem ClassGradeDataInfoSys;
};

}  // namespace Tessera
