#include "account/title/server_time.h"

#include <cmath>

#include "account/app.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/alert.h"
#include "core/screens/retry_dialogue.h"
#include "core/text/get_word.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "engine/run_data.h"
#include "services/playfab.h"

namespace Tessera {

namespace {

constexpr int kFailuresBeforeTheEnd = 3;

Routine AskOnceAMinute(ServerServerTimeSystem& system) {
  system.OnSetServerTime();
  co_await Seconds(60);
}

}  // namespace

void ServerServerTimeSystem::OnSetServerTime(std::function<void()> action) {
  IsComplete = IsFailed = false;
  PlayFab().GetTime([this, number = ++lastSent_, action = std::move(action)](const Answer<DateTime>& answer) {
    IsComplete = answer.IsDone();
    IsFailed = !IsComplete;
    if (IsFailed) return OnFailed(answer.error);
    retryCount_ = 0;
    // An older answer that arrives last would set the clock back, and an absence would be paid twice.
    if (number > newestAnswered_) {
      newestAnswered_ = number;
      DataManager& data = DataManager::GetInstance();
      data.ServerDateTime = data.ServerDateTimeCapture = answer.value;
      data.IsSetServerDateTime = true;
    }
    if (action) action();
  });
}

void ServerServerTimeSystem::OnFailed(const ServiceError& error) {
  LogWarning("no server time: " + error.Report);
  // Until the time is known, RetryServerTime asks the player whether to try again.
  if (!DataManager::GetInstance().IsSetServerDateTime || ++retryCount_ < kFailuresBeforeTheEnd) return;
  GameClock().Stop("server time");
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnManualSave();
  Alert::NoticePopup::OpenFatal(
      GetWord::Key("Lang_Server_Network_Check_System_Not_Reachable_Title"),
      {GetWord::Key("Lang_Server_Network_Check_System_Not_Reachable_Description"), {Speaker::Bix}},
      [] { RunData<AppSystem>().OnGameQuit(); }, GetWord::Key("Lang_Default_UI_Enter_Button"));
}

void ServerServerTimeSystem::OnSetServerTimeToWaitOneMinutes() {
  if (!waitTimeHandle_.IsRunning()) GameRoutines().Start(waitTimeHandle_, AskOnceAMinute(*this));
}

Routine RetryServerTime() {
  return RetryUntilDone(ServerManager::GetInstance().ServerTimeSys,
                        [](ServerServerTimeSystem& time) { time.OnSetServerTime(); });
}

bool TimerCompareSystem::IsLocalTimeAndServerTimeDefThenTimeUpdateAndReport(float compareDefTime) {
  const DataManager& data = DataManager::GetInstance();
  if (std::abs(SecondsBetween(data.LocalDateTime, data.ServerDateTime)) <= compareDefTime) return false;
  ServerManager::GetInstance().ServerTimeSys.OnSetServerTime();
  return true;
}

bool TimerCompareSystem::IsClockOffAndNotice() {
  constexpr float kMaxSecondsApart = 300;
  if (!IsLocalTimeAndServerTimeDefThenTimeUpdateAndReport(kMaxSecondsApart)) return false;
  Alert::FlowNotice::Key("Lang_Error_Wait_Time");
  return true;
}

}  // namespace Tessera
