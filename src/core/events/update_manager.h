// The event hub: a list of handlers for each event. Features add their handlers, and the code that causes the
// event raises it:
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
  // Raises the event and removes its handlers, including those that were added while it was raised.
  void OnStartAndClear() {
    Raise();
    Clear();
  }
};

class UpdateManager : public Singleton<UpdateManager> {
 public:
  UpdateEventSystem StageVictoryEvent, StageFailEvent, StageExitEvent, StageFirstClearEvent;
  UpdateEventSystem StageChangeEvent;  // raised when the current stage is left
  UpdateEventSystem BattleKillCountGoalEvent, BattleTimeOutEvent, MonsterHitEvent;
  UpdateEventSystem PurchaseEvent, AdShowCompleteEvent;
  UpdateEventSystem AppFocusOnEvent;

  UpdateButtonRepeatSystem ButtonRepeatSys;
  bool IsButtonRepeatPlay = false;  // a held button is repeating its click
  RoutineHandle StageChangeHandle;  // the routine that runs the stage; a new one ends the previous one
};

}  // namespace Tessera
