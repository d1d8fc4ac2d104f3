// What dots show to a player who looks now.
#pragma once

#include "quests/new_icons.h"

namespace Tessera {

inline AlarmNewIconAreaSystem::Shown LookAt(NewIconObjectEnum dot) {
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  dots.OnLook();
  return dots.WhatShows(dot);
}
inline bool IsGiftShown(NewIconObjectEnum dot) {
  return LookAt(dot) == AlarmNewIconAreaSystem::Shown::Gift;
}

}  // namespace Tessera
