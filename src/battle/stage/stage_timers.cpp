#include "battle/stage/stage_timers.h"

#include "battle/stage/stage_records.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/clock.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {
StageContainer& Container() {
  return RunData<StageContainer>();
}
void RaiseTimeOut() {
  UpdateManager::GetInstance().BattleTimeOutEventSys.OnStartAndClear();
}
}  // namespace

void StageTimerSystem::OnStart() {
  RestartRoutine(handle_, CountDown());
}

Routine StageTimerSystem::CountDown() {
  StageContainer& stage = Container();
  co_await Until([] { return GetDataRealTime::IsBattleStart; });
  while (stage.TimerRemainSeconds > 0) {
    co_await NextFrame();
    stage.TimerRemainSeconds -= float(GameClock().FrameSeconds());
    if (!GetDataRealTime::IsBattleStart) co_return;
  }
  RaiseTimeOut();
}

void StageBattleTimeSystem::OnFirstSetTime(float setTime, Action actionEvent) {
  Container().SetTimer(setTime);
  UpdateManager::GetInstance().BattleTimeOutEventSys.OnReplaceEvent(std::move(actionEvent));
}

void StageBattleTimeSystem::OnStartTimeCountDown() {
  RestartRoutine(handle_, CountDown());
}

Routine StageBattleTimeSystem::CountDown() {
  StageContainer& stage = Container();
  while (stage.TimerRemainSeconds > 0) {
    co_await NextFrame();
    stage.TimerRemainSeconds -= float(GameClock().FrameSeconds());
  }
  RaiseTimeOut();
}

void StageSubTimerCountDownSystem::OnStartCountDown(float battleTime, Action timeOutAction) {
  RestartRoutine(handle_, CountDown(battleTime, std::move(timeOutAction)));
}

Routine StageSubTimerCountDownSystem::CountDown(float battleTime, Action timeOutAction) {
  co_await Seconds(battleTime + 1);
  timeOutAction();
}

void StageBattleKillCountSystem::OnStartKillCount(int killCount, Action actionEvent) {
  Container().CurrentKillCount = 0;
  Container().GoalKillCount = killCount;
  UpdateManager::GetInstance().BattleKillCountGoalEventSys.OnReplaceEvent(std::move(actionEvent));
}

void StageBattleKillCountSystem::OnUpdateKillCount() {
  StageContainer& stage = Container();
  if (++stage.CurrentKillCount >= stage.GoalKillCount)
    UpdateManager::GetInstance().BattleKillCountGoalEventSys.OnStartEventAndRepeat();
}

float StageBattleKillCountSystem::GetCountFillAmount() {
  const StageContainer& stage = Container();
  return stage.GoalKillCount > 0 ? float(stage.CurrentKillCount) / float(stage.GoalKillCount) : 0;
}

}  // namespace Tessera
