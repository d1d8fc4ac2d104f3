#include "game/timer_manager.h"

#include "account/documents/daily_backup.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/played_days.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/signin/sign_in.h"
#include "contents/wheel/wheel_rules.h"
#include "core/data/setting_sto.h"
#include "core/managers/data_manager.h"
#include "core/numbers/get_date_time.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "events/hot_time.h"
#include "game/day_change.h"
#include "game/network_check.h"
#include "items/idle_reward.h"
#include "quests/growth_alarms.h"
#include "quests/quest_tracker.h"
#include "social/helpers/helper_summon.h"
#include "social/mail/table_mails.h"

namespace Tessera {

namespace {

constexpr double kLongestWaitForTime = 20;

// Periods, in passes of the ticker (one every GameTimerDelay seconds).
constexpr int kMinute = 6, kFiveMinutes = 30, kThirtyMinutes = 180, kHour = 360;

void RunWorkOfEachPass() {
  RunData<AlarmInventoryConsumeItemNewSystem>().OnMonitoringCheckConsumeItem();
  SpinKingPointChargeCheckSetSystem::OnCheckAndSetPointAndSetLastChargeDateTime();
  HelperRecordSystem::OnCheckPointChargeAndSetDateTime();
}

void RunMinuteDuties() {
  PostboxPushSystem::OnLoadPushToLocalPostbox();
  TimerManager::GetInstance().NewDayCheckSys.OnCheckNewDay();
  StatHotTimeSystem::OnCheckSetHotTimeSTO();
}

void RunHourDuties() {
  UserPlayfabLoginAnonymousSystem::OnRetryPlayfabAnonymousLogin();
  ServerPlayerDataFirebaseBackupSystem::Save();
}

// Requests the server's time first, because the ticker's own count may have reached the new date too early.
Routine BeginNewDay() {
  ServerServerTimeSystem& time = ServerManager::GetInstance().ServerTimeSys;
  time.OnSetServerTime();
  const bool isKnown = co_await UntilOrTimeout([&time] { return time.IsComplete; }, kLongestWaitForTime);
  if (!isKnown || !TimerNewDayRecordSystem::IsNewDay()) co_return;
  // OnAddNewDay has to run before OnReSet. Otherwise rewards that were claimed while the clock was ahead
  // would still count as claimed today.
  TimerNewDayRecordSystem::OnAddNewDay(GetDateTime::GetServerToday());
  NewDateStartSystem::OnReSet();
  ++GetData::Player()->PlayDays;
}

}  // namespace

Routine TimerSystem::Tick() {
  TimerManager::GetInstance().NewDayCheckSys.OnCheckNewDay();
  if (pass_ > 0) co_await Seconds(SettingSTO::GameTimerDelay);
  while (true) {
    const int64_t pass = pass_++;
    TimerSettingSystem::OnSetTime();
    RunWorkOfEachPass();
    const auto isDue = [pass](int period) { return pass > 0 && pass % period == 0; };
    if (isDue(kMinute)) RunMinuteDuties();
    if (isDue(kFiveMinutes)) ServerManager::GetInstance().ServerTimeSys.OnSetServerTime();
    ServerPlayerDataSaveSystem& server = SaveLoadManager::GetInstance().ServerPlayerDataSaveSys;
    if (isDue(server.IsOverdue ? kMinute : kThirtyMinutes)) server.Save("Auto30MSave");
    if (isDue(kHour)) RunHourDuties();
    IdleRewardSystem::OnPlay();
    QuestTracker::Set(QuestConditionTargetEnum::Play_Time_Count, SettingSTO::GameTimerDelay,
                      QuestAddType::Add);
    co_await Seconds(SettingSTO::GameTimerDelay);
  }
}

void TimerSystem::OnTimerStart() {
  if (!timerHandle_.IsRunning()) GameRoutines().Start(timerHandle_, Tick());
}

void TimerSystem::OnTimerStop() {
  timerHandle_.Stop();
}

// --- Clocks

void TimerSettingSystem::OnFirstLocalTimeSet() {
  DataManager::GetInstance().LocalDateTime = GameClock().DeviceTime();
}

void TimerSettingSystem::OnSetTime() {
  RunData<NetworkCheckSystem>().OnCheckNetworkConnectedAndStop(false);
  DataManager& data = DataManager::GetInstance();
  data.LocalDateTime = GameClock().DeviceTime();
  data.ServerDateTime = data.ServerDateTime.AddSeconds(SettingSTO::GameTimerDelay);
}

// --- Days

void TimerNewDayCheckSystem::OnCheckNewDay() {
  if (GetData::Player()->TodayDate == GetDateTime::GetServerToday()) return;
  if (TimerNewDayRecordSystem::IsNewDay()) return RestartRoutine(serverTimeCheckHandle_, BeginNewDay());
  TimerNewDayRecordSystem::OnClockCorrected();
}

}  // namespace Tessera
