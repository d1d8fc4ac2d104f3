#include "account/server_time.h"

#include "core/managers/data_manager.h"
#include "engine/log.h"
#include "services/playfab.h"

namespace Tessera {

namespace {
Routine AskOnceAMinute(ServerServerTimeSystem& system) {
  system.OnSetServerTime();
  co_await Seconds(60);
}
}  // namespace

void ServerServerTimeSystem::OnSetServerTime(std::function<void()> action) {
  IsComplete = IsFailed = false;
  PlayFab().GetTime([this, action = std::move(action)](const Answer<DateTime>& answer) {
    IsFailed = !answer.IsDone();
    IsComplete = !IsFailed;
    if (IsFailed) return LogWarning("no server time: " + answer.error.Report);
    DataManager& data = DataManager::GetInstance();
    data.ServerDateTime = data.ServerDateTimeCapture = answer.value;
    data.IsSetServerDateTime = true;
    if (action) action();
  });
}

void ServerServerTimeSystem::OnSetServerTimeToWaitOneMinutes() {
  if (!waitTimeHandle_.IsRunning()) GameRoutines().Start(waitTimeHandle_, AskOnceAMinute(*this));
}

}  // namespace Tessera
