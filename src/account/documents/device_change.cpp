#include "account/documents/device_change.h"

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "core/data/custom_log.h"
#include "engine/clock.h"
#include "engine/preferences.h"
#include "engine/run_data.h"
#include "services/firestore.h"
#include "services/secure_text.h"

namespace Tessera {

namespace {

constexpr char kCollection[] = "TotalPlayerInfo";
// Limits for the number of earlier changes on the same day. Above the first, the player is warned. Above the
// second, he has to wait an hour after each change.
constexpr int kChangesWithoutWarning = 1, kChangesWithoutWait = 4;
constexpr double kSameDeviceWait = 10 * 60;
constexpr double kManyChangesWait = 60 * 60;

std::string AccountId() {
  return GetData::UserInfo()->PlayfabId;
}

}  // namespace

std::string DeviceId() {
  Preferences& preferences = GamePreferences();
  if (!preferences.Has("DeviceId")) preferences.SetText("DeviceId", SecureHex(16));
  return preferences.GetText("DeviceId");
}

DeviceChangeVerdict JudgeDeviceChange(const TotalUserInfo& record, const std::string& deviceId,
                                      DateTime now) {
  const DateTime last = DateTime::Parse(record.DeviceChangeLastDateTime).value_or(DateTime());
  // If the last change seems to be in the future, some device's clock is wrong. No wait can be measured then,
  // so every wait counts as over.
  const bool isFromFuture = last > now;
  const auto hasPassed = [&](double wait) {
    return isFromFuture || (last.IsSet() && SecondsBetween(last, now) >= wait);
  };

  DeviceChangeVerdict verdict;
  verdict.isNewDay = last.IsSet() && last.ToDateText() != now.ToDateText();
  const int changes = verdict.isNewDay ? 0 : record.DeviceChangeDailyCount;
  if (!record.DeviceChangeId.empty() && record.DeviceChangeId == deviceId && !hasPassed(kSameDeviceWait)) {
    verdict.answer = DeviceChangeVerdict::Answer::WaitSameDevice;
    return verdict;
  }
  verdict.isWarned = changes > kChangesWithoutWarning;
  if (changes <= kChangesWithoutWait) return verdict;
  if (hasPassed(kManyChangesWait))
    verdict.isOver = true;
  else
    verdict.answer = DeviceChangeVerdict::Answer::WaitHour;
  return verdict;
}

void ServerFirestoreTotalUserInfoLoadSystem::OnLoadWait() {
  IsComplete = IsFailed = false;
  Firestore().Read(kCollection, AccountId(), [this](const Answer<DocumentSnapshot>& answer) {
    IsFailed = answer.IsFailed();
    IsComplete = !IsFailed;
    if (IsFailed) return;
    TotalUserInfo record;
    if (answer.IsDone() && !FromFields(answer.value.Fields, record))
      return CustomLog::ErrorStop("the record of device changes can't be read");
    RunData<TotalUserInfo>() = std::move(record);
  });
}

void RecordDeviceChange() {
  TotalUserInfo record = RunData<TotalUserInfo>();
  record.PlayfabId = AccountId();
  record.DeviceChangeId = DeviceId();
  record.DeviceChangeLastDateTime = GameClock().DeviceTime().ToDateTimeText();
  ++record.DeviceChangeDailyCount;
  Firestore().Write(kCollection, record.PlayfabId, ToFields(record),
                    [record](const Answer<Accepted>& answer) {
                      if (answer.IsDone()) RunData<TotalUserInfo>() = record;
                    });
}

}  // namespace Tessera
