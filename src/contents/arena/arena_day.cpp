#include "contents/arena/arena_day.h"

#include <algorithm>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/played_days.h"
#include "account/server_names.h"
#include "contents/content_records.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_date_time.h"
#include "engine/run_data.h"
#include "services/firestore.h"

namespace Tessera {

namespace {

struct DayRequests {
  bool isLoading = false, isSaving = false;
  Outcome loaded = Outcome::Failed;
};

DayRequests& Requests() {
  return RunData<DayRequests>();
}

ArenaServerRecordData& OnServer() {
  auto& record = RunData<ArenaServerCopy>().ArenaServerRecordUseData;
  return record ? *record : record.emplace();
}

void WriteWhole(OnAnswer<Accepted> done = {}) {
  Firestore().Write(ServerCallNameSystem::GetArenaRecordName(), GetData::UserInfo()->PlayfabId,
                    ToFields(OnServer()), std::move(done));
}

}  // namespace

// --- On the back end

void ServerArenaRecordLoadSystem::OnLoadWaitToSetContainer() {
  if (std::exchange(Requests().isLoading, true)) return;
  Firestore().Read(ServerCallNameSystem::GetArenaRecordName(), GetData::UserInfo()->PlayfabId,
                   [](const Answer<DocumentSnapshot>& answer) {
                     ArenaServerRecordData record;
                     if (answer.IsDone() && !FromFields(answer.value.Fields, record)) record = {};
                     RunData<ArenaServerCopy>().ArenaServerRecordUseData = record;
                     Requests().loaded = answer.outcome;
                     Requests().isLoading = false;
                   });
}
bool ServerArenaRecordLoadSystem::IsComplete() {
  return !Requests().isLoading;
}
bool ServerArenaRecordLoadSystem::IsFailed() {
  return Requests().loaded == Outcome::Failed;
}

void ServerArenaRecordSaveSystem::OnSetNewDayWait() {
  OnServer() = {.LastPlayDate = GetDateTime::GetServerToday()};
  Requests().isSaving = true;
  WriteWhole([](const Answer<Accepted>&) { Requests().isSaving = false; });
}
bool ServerArenaRecordSaveSystem::IsComplete() {
  return !Requests().isSaving;
}

void ServerArenaRecordSaveSystem::OnSetTodayPlay() {
  ++OnServer().DailyPlayCount;
  WriteWhole();
}

// --- Checks, and the count in the player's document

ArenaRecordData& ArenaDataRecordSystem::GetRecord() {
  return *GetData::PlayerContentData()->ArenaRecordUseData;
}

bool ArenaCheckSystem::IsDayChangeByLocalRecord() {
  return !IsTakenToday(ArenaDataRecordSystem::GetRecord().LastPlayDate);
}
bool ArenaCheckSystem::IsDayChangeByServerRecord() {
  return !IsTakenToday(OnServer().LastPlayDate);
}
bool ArenaCheckSystem::IsDailyPlayLimitOver() {
  return ArenaDataRecordSystem::GetRemainTicket() <= 0;
}

void ArenaDataRecordSystem::OnSetNewDay() {
  GetRecord().DailyPlayCount = 0;
  GetRecord().LastPlayDate = GetDateTime::GetServerToday();
}
void ArenaDataRecordSystem::OnSetTodayPlay() {
  ++GetRecord().DailyPlayCount;
}
void ArenaDataRecordSystem::OnTakeLargerCount() {
  GetRecord().DailyPlayCount = OnServer().DailyPlayCount =
      std::max(GetRecord().DailyPlayCount, OnServer().DailyPlayCount);
}
void ArenaDataRecordSystem::OnClearServerContainerData() {
  RunData<ArenaServerCopy>().ArenaServerRecordUseData.reset();
}

int ArenaDataRecordSystem::GetRemainTicket() {
  return SettingSTO::ArenaDailyPlayLimit - GetRecord().DailyPlayCount;
}

}  // namespace Tessera
