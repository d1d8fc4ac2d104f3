// The event hub: one list of handlers for each moment of the game that several features care about. Whoever
// makes the moment happen raises its event, whoever cares has put a handler on it:
//
//   UpdateManager::GetInstance().MonsterDieEventSys.Add({this, &MainStagePhase::OnMonsterDie});
//   UpdateManager::GetInstance().MonsterDieEventSys.OnStartEvent();
//
// The hub also holds four mechanisms that need a single owner: back key, button repeat, the wait for new
// battle data and the routine of the stage.
#pragma once

#include "core/events/back_key.h"
#include "core/events/battle_data_wait.h"
#include "core/events/button_repeat.h"
#include "core/events/event_systems.h"
#include "core/events/stage_change_handle.h"
#include "core/managers/singleton.h"

namespace Tessera {

class UpdateManager : public Singleton<UpdateManager> {
 public:
  void OnInit();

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
  UpdateWaitBattleDataSystem WaitBattleDataSys;
  RoutineHandle StageChangeHandle;  // the one routine that carries the stage
  UpdateStageChangeHandleSystem StageChangeHandleSys{StageChangeHandle};
  Handle<UpdateAndroidBackKeyCheckSystem> AndroidBackKeyCheckSys;
};

}  // namespace Tessera
