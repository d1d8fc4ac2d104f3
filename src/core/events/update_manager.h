// The event hub: one list of handlers for each moment of the game that several features care about. Whoever
// makes the moment happen raises its event, whoever cares has put a handler on it:
//
//   UpdateManager::GetInstance().StageChangeEvent.Add(NpcClearSystem::OnClear);
//   UpdateManager::GetInstance().StageChangeEvent.OnStartAndClear();
//
// The hub also holds two mechanisms that need a single owner: button repeat and the routine of the stage.
#pragma once

#include <utility>

#include "core/events/button_repeat.h"
#include "core/managers/singleton.h"
#include "engine/action.h"

namespace Tessera {

struct UpdateEventSystem : EventList<> {
  void OnReplaceEvent(Action handler) {
    Clear();
    Add(std::move(handler));
  }
  // Raises it and forgets its handlers, also those that were added meanwhile.
  void OnStartAndClear() {
    Raise();
    Clear();
  }
};

class UpdateManager : public Singleton<UpdateManager> {
 public:
  UpdateEventSystem StageVictoryEvent, StageFailEvent, StageExitEvent, StageFirstClearEvent;
  UpdateEventSystem StageChangeEvent;  // what must be undone when the stage in play ends
  UpdateEventSystem BattleKillCountGoalEvent, BattleTimeOutEvent, MonsterHitEvent;
  UpdateEventSystem PurchaseEvent, AdShowCompleteEvent;
  UpdateEventSystem AppFocusOnEvent;

  UpdateButtonRepeatSystem ButtonRepeatSys;
  bool IsButtonRepeatPlay = false;  // a held button is repeating its click
  RoutineHandle StageChangeHandle;  // the one routine that carries the stage: each ends the one before it
};

}  // namespace Tessera
