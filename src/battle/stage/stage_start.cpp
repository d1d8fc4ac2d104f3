#include "battle/stage/stage_start.h"

#include "battle/monsters/monster_life.h"
#include "battle/show/interlude.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_manager.h"
#include "battle/stage/stage_records.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_spawn.h"
#include "core/data/custom_log.h"
#include "core/events/moments.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "skills/skill_manager.h"
#include "stats/player_battle_data.h"

namespace Tessera {

namespace {
StageContainer& Container() {
  return RunData<StageContainer>();
}
}  // namespace

void StageStartSystem::OnStart(StageEnum stageEnum) {
  OnStart(StageKind::Of(stageEnum));
}

void StageStartSystem::OnStart(const StageKind& kind) {
  const bool isSameKind = StageTypeSystem::OnGet() == kind.type;
  Container().NextStageType = kind.type;
  OnLeave();
  StageTypeSystem::OnSet(kind.type);
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  if (kind.type == StageEnum::None) return;
  if (!kind.course) return CustomLog::DevelopWarning("OnStart Fault Key");
  Happened(Moment::StageChange);
  RestartRoutine(UpdateManager::GetInstance().StageChangeHandle,
                 StageCourseSystem::_OnStart(kind, isSameKind));
}

void StageStartSystem::OnLeave() {
  UpdateManager& events = UpdateManager::GetInstance();
  events.StageChangeHandle.Stop();
  StageManager::GetInstance().TimerSys.OnStop();
  OnStopFight();
  Interlude::OnStop();
  UIManager::GetInstance().OpenBehindPopups([&events] { events.StageChangeEvent.OnStartAndClear(); });
  MonsterClearSystem::OnMonsterEntityAllClear();
  PlayerOtherPlayerClearSystem::OnAllClear();

  StageSettingSystem::OnClearEvents();
  events.StageFirstClearEvent.Clear();
  events.MonsterHitEvent.Clear();
  Container().IsEnding = false;
  Container().CurrentPhase = 0;
  Container().RewardItemList.clear();
  Container().SetHitDamageClear();
}

void StageStartSystem::OnStopFight() {
  StageBattleStartSystem::OnBattleStop();
  SkillManager::GetInstance().ActionStopEventSys.OnAllStopStartAndClear();
  PlayerBehaviorAnimationSystem::OnAllPauseStop();
}

void StageTypeSystem::OnSet(StageEnum stageType) {
  Container().PlayStageType = stageType;
}
StageEnum StageTypeSystem::OnGet() {
  return Container().PlayStageType;
}

void StageBattleStartSystem::OnBattleStart() {
  RunData<GetDataRealTime>().IsBattleStart = true;
}
void StageBattleStartSystem::OnBattleStop() {
  RunData<GetDataRealTime>().IsBattleStart = false;
}

void StageSettingSystem::OnSetVictoryAction(Action action) {
  UpdateManager::GetInstance().StageVictoryEvent.OnReplaceEvent(std::move(action));
}
void StageSettingSystem::OnSetFailAction(Action action) {
  UpdateManager::GetInstance().StageFailEvent.Add(std::move(action));
}
void StageSettingSystem::OnSetTimeOutAction(Action action) {
  UpdateManager::GetInstance().BattleTimeOutEvent.OnReplaceEvent(std::move(action));
}
void StageSettingSystem::OnSetExitAction(Action action) {
  UpdateManager::GetInstance().StageExitEvent.OnReplaceEvent(std::move(action));
}

void StageSettingSystem::OnSetTimer(float seconds, bool isTimedInPauses) {
  Container().SetTimer(seconds);
  if (seconds > 0) StageManager::GetInstance().TimerSys.OnStart(isTimedInPauses);
}

void StageSettingSystem::OnClearEvents() {
  UpdateManager& events = UpdateManager::GetInstance();
  events.StageVictoryEvent.Clear();
  events.StageFailEvent.Clear();
  events.BattleTimeOutEvent.Clear();
  events.StageExitEvent.Clear();
  events.BattleKillCountGoalEvent.Clear();  // otherwise a partner's late kill could start the next phase
}

}  // namespace Tessera
