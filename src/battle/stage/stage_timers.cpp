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
}  // namespace

void StageTimerSystem::OnStart(bool isTimedInPauses) {
  RestartRoutine(handle_, CountDown(isTimedInPauses));
}

Routine StageTimerSystem::CountDown(bool isTimedInPauses) {
  StageContainer& stage = Container();
  while (stage.TimerRemainSeconds > 0) {
    co_await NextFrame();
    if (isTimedInPauses || RunData<GetDataRealTime>().IsBattleStart)
      stage.TimerRemainSeconds -= float(GameClock().FrameSeconds());
  }
  UpdateManager::GetInstance().BattleTimeOutEvent.OnStartAndClear();
}

void StageBattleKillCountSystem::OnStartKillCount(int killCount, Action actionEvent) {
  Container().CurrentKillCount = 0;
  Container().GoalKillCount = killCount;
  UpdateManager::GetInstance().BattleKillCountGoalEvent.OnReplaceEvent(std::move(actionEvent));
}

void StageBattleKillCountSystem::OnUpdateKillCount() {
  StageContainer& stage = Container();
  if (++stage.CurrentKillCount >= stage.GoalKillCount)
    UpdateManager::GetInstance().BattleKillCountGoalEvent.Raise();
}

float StageBattleKillCountSystem::GetCountFillAmount() {
  const StageContainer& stage = Container();
  return stage.GoalKillCount > 0 ? float(stage.CurrentKillCount) / float(stage.GoalKillCount) : 0;
}

}  // namespace Tessera
