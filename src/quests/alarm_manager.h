// The red dots that say: here is something to do.
#pragma once

#include "core/managers/singleton.h"
#include "quests/ability_alarms.h"
#include "quests/new_icons.h"

namespace Tessera {

class AlarmStartSystem {
 public:
  void OnStartAlarm() {}
};

// The dot that says: something in the bag can be used.
class AlarmInventoryConsumeItemNewSystem {
 public:
  void OnMonitoringCheckConsumeItem() {}
};

class AlarmManager : public Singleton<AlarmManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }

  AlarmNewIconAreaSystem NewIconAreaSys;
  AlarmAbilityMinGoldSystem AbilityMinGoldSys;
  AlarmAbilityAddNewIconAreaSystem AbilityAddNewIconAreaSys;
  AlarmStartSystem StartSys;
  AlarmInventoryConsumeItemNewSystem InventoryConsumeItemNewSys;
};

}  // namespace Tessera
