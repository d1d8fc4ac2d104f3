// The red dots that say: here is something to do.
#pragma once

#include "core/managers/singleton.h"
#include "quests/ability_alarms.h"
#include "quests/new_icons.h"

namespace Tessera {

class AlarmManager : public Singleton<AlarmManager> {
 public:
  AlarmNewIconAreaSystem NewIconAreaSys;
  AlarmAbilityMinGoldSystem AbilityMinGoldSys;
};

}  // namespace Tessera
