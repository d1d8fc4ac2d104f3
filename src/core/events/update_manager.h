// The event hub: one list of handlers for each moment of the game that several features care about. Whoever
// makes the moment happen raises its event, whoever cares has put a handler on it:
//
//   UpdateManager::GetInstance().StageChangeEventSys.Add({this, &BuffHiddenUIManager::OnCloseUI});
//   UpdateManager::GetInstance().StageChangeEventSys.OnStartEventAndClear();
//
// The hub also holds two mechanisms that need a single owner: button repeat and the routine of the stage.
#pragma once

#include "core/events/button_repeat.h"
#include "core/events/event_systems.h"
#include "core/events/stage_change_handle.h"
#include "core/managers/singleton.h"

namespace Tessera {

class UpdateManager : public Singleton<UpdateManager> {
 public:
  // --- The lists of handlers

  EventList<> StageVictoryEvent, StageFailEvent, StageExitEvent, StageFirstClearEvent, StageChangeEvent;
  EventList<> BattleKillCountGoalEvent, BattleTimeOutEvent;
  EventList<> MonsterHitEvent, MonsterDieEvent;
  EventList<> PlayerHitEvent, OwnerPlayerDieEvent, OtherPlayerDieEvent, SkillBehaviorEndEvent;
  EventList<> PlayerLevelUpEvent;
  EventList<> PurchaseEvent, PurchaseFailEvent, AdShowCompleteEvent;
  EventList<> MinutesTimerChangeEvent, GlobalMenuChangeEvent, AppFocusOnEvent;

  // --- What is done with them

  UpdateStageVictoryEventSystem StageVictoryEventSys{StageVictoryEvent};
  UpdateStageFailEventSystem StageFailEventSys{StageFailEvent};
  UpdateStageExitEventSystem StageExitEventSys{StageExitEvent};
  UpdateStageFirstClearEventSystem StageFirstClearEventSys{StageFirstClearEvent};
  UpdateStageChangeEventSystem StageChangeEventSys{StageChangeEvent};
  UpdateBattleKillCountGoalEventSystem BattleKillCountGoalEventSys{BattleKillCountGoalEvent};
  UpdateBattleTimeOutEventSystem BattleTimeOutEventSys{BattleTimeOutEvent};
  UpdateMonsterHitEventSystem MonsterHitEventSys{MonsterHitEvent};
  UpdateMonsterDieEventSystem MonsterDieEventSys{MonsterDieEvent};
  UpdatePlayerHitEventSystem PlayerHitEventSys{PlayerHitEvent};
  UpdateOwnerPlayerDieEventSystem OwnerPlayerDieEventSys{OwnerPlayerDieEvent};
  UpdateOtherPlayerDieEventSystem OtherPlayerDieEventSys{OtherPlayerDieEvent};
  UpdateSkillBehaviorEndEventSystem SkillBehaviorEndEventSys{SkillBehaviorEndEvent};
  UpdateLevelUpEventSystem LevelUpEventSys{PlayerLevelUpEvent};
  UpdatePurchaseEventSystem PurchaseEventSys{PurchaseEvent, PurchaseFailEvent};
  UpdateAdShowCompleteEventSystem AdShowCompleteEventSys{AdShowCompleteEvent};
  UpdateMinutesTimerChangeEventSystem MinutesTimerChangeEventSys{MinutesTimerChangeEvent};
  UpdateGlobalMenuChangeEventSystem GlobalMenuChangeEventSys{GlobalMenuChangeEvent};
  UpdateAppFocusOnEventSystem AppFocusOnEventSys{AppFocusOnEvent};

  // --- The mechanisms

  UpdateButtonRepeatSystem ButtonRepeatSys;
  bool IsButtonRepeatPlay = false;  // a held button is repeating its click
  RoutineHandle StageChangeHandle;  // the one routine that carries the stage
  UpdateStageChangeHandleSystem StageChangeHandleSys{StageChangeHandle};
};

}  // namespace Tessera
