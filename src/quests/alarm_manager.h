// The dots that say: here is something to do.
#pragma once

#include "core/managers/singleton.h"
#include "quests/new_icons.h"

namespace Tessera {

class AlarmManager : public Singleton<AlarmManager> {
 public:
  AlarmNewIconAreaSystem NewIconAreaSys;
};

}  // namespace Tessera
