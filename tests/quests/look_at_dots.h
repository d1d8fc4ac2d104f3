// Lets tests ask whether a red dot is on (see quests/new_icons.h).
#pragma once

#include "quests/new_icons.h"

namespace Tessera {

inline bool IsDotOn(NewIconObjectEnum dot) {
  return AlarmManager::GetInstance().NewIconAreaSys.IsOn(dot);
}

}  // namespace Tessera
