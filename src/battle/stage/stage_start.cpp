#include "battle/stage/stage_start.h"

#include "battle/stage/main_stage_play.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_manager.h"
#include "battle/stage/stage_records.h"
#include "battle/units/unit_animation.h"
#include "core/data/custom_log.h"
#include "core/events/moments.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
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
  UpdateManager& events = UpdateManager::GetInstance();

  StageBattleStartSystem::OnBattleStop();
  events.StageChangeEventSys.OnStartEventAndClear();
  SkillManager::GetInstance().ActionStopEventSys.OnAllStopStartAndClear();
  PlayerBehaviorAnimationSystem::OnAllPauseStop();
  StageSettingSystem::OnClearEvents();
  events.BattleKillCountGoalEventSys.Clear();
  events.MonsterDieEventSys.Clear();

  OnStageChangeStart();
  StageTypeSystem::OnSet(stageEnum);
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  if (stageEnum == StageEnum::None) return;
  const StageKind& kind = StageKind::Of(stageEnum);
  if (!kind.start) return CustomLog::DevelopWarning("OnStart Fault Key");
  Happened(Moment::StageChange);
  events.StageChangeHandleSys.OnStart(kind.start(), {&StageMainStagePlaySystem::OnStopStage});
}

void StageStartSystem::OnStageChangeStart() {
  Container().isStageChanging = true;
}
void StageStartSystem::OnStageChangeFinish() {
  Container().isStageChanging = false;
}

void StageTypeSystem::OnSet(StageEnum stageType) {
  Container().PlayStageType = stageType;
}
StageEnum StageTypeSystem::OnGet() {
  return Container().PlayStageType;
}

void StageBattleStartSystem::OnBattleStart() {
  GetDataRealTime::IsBattleStart = true;
}
void StageBattleStartSystem::OnBattleStop() {
  GetDataRealTime::IsBattleStart = false;
}

void StageSettingSystem::OnSetVictoryAction(Action action) {
  UpdateManager::GetInstance().StageVictoryEventSys.OnReplaceEvent(std::move(action));
}
void StageSettingSystem::OnSetFailAction(Action action) {
  UpdateManager::GetInstance().StageFailEventSys.Add(std::move(action));
}
void StageSettingSystem::OnSetTimeOutAction(Action action) {
  UpdateManager::GetInstance().BattleTimeOutEventSys.OnReplaceEvent(std::move(action));
}
void StageSettingSystem::OnSetExitAction(Action action) {
  UpdateManager::GetInstance().StageExitEventSys.OnReplaceEvent(std::move(action));
}

void StageSettingSystem::OnSetTimer(float seconds) {
  Container().SetTimer(seconds);
  StageManager::GetInstance().TimerSys.OnStart();
}

void StageSettingSystem::OnSetRound(int round) {
  Container().StageRound = round;
}

void StageSettingSystem::OnClearEvents() {
  UpdateManager& events = UpdateManager::GetInstance();
  events.StageVictoryEventSys.Clear();
  events.StageFailEventSys.Clear();
  events.BattleTimeOutEventSys.Clear();
  events.StageExitEventSys.OnClear();
}

}  // namespace Tessera
