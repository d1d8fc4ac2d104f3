// What the red dots show now.
#pragma once

#include "quests/new_icons.h"

namespace Tessera {

inline bool IsDotOn(NewIconObjectEnum dot) {
  return AlarmManager::GetInstance().NewIconAreaSys.IsOn(dot);
}

}  // namespace Tessera
