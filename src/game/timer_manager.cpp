#include "game/timer_manager.h"

#include <algorithm>
#include <cmath>

#include "account/documents/daily_backup.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/signin/sign_in.h"
#include "contents/wheel/wheel_rules.h"
#include "core/data/setting_sto.h"
#include "core/managers/data_manager.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "events/hot_time.h"
#include "game/day_change.h"
#include "game/network_check.h"
#include "quests/quest_tracker.h"
#include "social/helpers/helper_summon.h"
#include "social/mail/table_mails.h"

namespace Tessera {

namespace {

constexpr double kLongestWaitForTime = 20;

// Periods in passes of the ticker.
constexpr int kMinute = 6, kFiveMinutes = 30, kThirtyMinutes = 180, kHour = 360;

void RunDutiesOfEachPass() {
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

// Asks for the time first: a day that only the ticker's own count has reached doesn't begin yet.
Routine BeginNewDay() {
  ServerServerTimeSystem& time = ServerManager::GetInstance().ServerTimeSys;
  time.OnSetServerTime();
  const bool isKnown = co_await UntilOrTimeout([&time] { return time.IsComplete; }, kLongestWaitForTime);
  TimerManager& manager = TimerManager::GetInstance();
  if (!isKnown || !manager.NewDayCheckSys.IsNewDay()) co_return;
  NewDateStartSystem::OnReSet();
  ++GetData::Player()->PlayDays;
  TimerNewDayRecordSystem::OnAddNewDay(DataManager::GetInstance().ServerDateTime.ToDateText());
}

}  // namespace

Routine TimerSystem::Tick() {
  TimerManager::GetInstance().NewDayCheckSys.OnCheckNewDay();
  if (pass_ > 0) co_await Seconds(SettingSTO::GameTimerDelay);
  while (true) {
    const int64_t pass = pass_++;
    TimerSettingSystem::OnSetTime();
    RunDutiesOfEachPass();
    const auto isDue = [pass](int period) { return pass > 0 && pass % period == 0; };
    if (isDue(kMinute)) RunMinuteDuties();
    if (isDue(kFiveMinutes)) ServerManager::GetInstance().ServerTimeSys.OnSetServerTime();
    ServerPlayerDataSaveSystem& server = SaveLoadManager::GetInstance().ServerPlayerDataSaveSys;
    if (isDue(server.IsOverdue ? kMinute : kThirtyMinutes)) server.Save("Auto30MSave");
    if (isDue(kHour)) RunHourDuties();
    GetData::PlayerTitleData()->LastPlayDateTime = DataManager::GetInstance().ServerDateTime;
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
  std::string& today = GetData::Player()->TodayDate;
  if (today == DataManager::GetInstance().ServerDateTime.ToDateText()) return;
  if (IsNewDay()) return RestartRoutine(serverTimeCheckHandle_, BeginNewDay());
  today = DataManager::GetInstance().ServerDateTimeCapture.ToDateText();  // a day that goes on
}

bool TimerNewDayCheckSystem::IsNewDay() {
  auto& days = GetData::PlayerTitleData()->NewDayList;
  if (!days || days->empty()) return true;
  const std::string today = DataManager::GetInstance().ServerDateTimeCapture.ToDateText();
  const std::string last = days->back();
  if (last < today && days->size() > 1 && (*days)[days->size() - 2] == today) {
    days->pop_back();  // the clock stood behind for a while, and the day goes on
  } else if (last < today) {
    // The clock has gone on from here: what it once was ahead must not hold back the days until then.
    std::erase_if(*days, [&](const std::string& day) { return day > last; });
  }
  const bool isNew = std::ranges::find(*days, today) == days->end();
  if (!isNew && today < last) days->push_back(today);
  return isNew;
}

void TimerNewDayRecordSystem::OnAddNewDay(const std::string& currentDateTime) {
  constexpr size_t kMostDays = 30, kDaysKept = 20;
  auto& days = GetData::PlayerTitleData()->NewDayList;
  if (!days) days.emplace();
  if (days->size() > kMostDays) days->erase(days->begin(), days->end() - kDaysKept);
  days->push_back(currentDateTime);
}

}  // namespace Tessera
