#include "contents/world_boss/world_boss_day.h"

#include <algorithm>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/played_days.h"
#include "account/server_names.h"
#include "contents/world_boss/world_boss_records.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/data/custom_log.h"
#include "core/numbers/get_date_time.h"
#include "engine/run_data.h"
#include "services/firestore.h"

namespace Tessera {

namespace {

constexpr std::string_view kCount = "TodayFreeAttackCount";

struct DayRequests {
  bool isLoading = false, isCounting = false;
  bool isFailed = false;
  WorldBossServerRecordData WorldBossServerRecordUseData;
};

DayRequests& Requests() {
  return RunData<DayRequests>();
}
WorldBossServerRecordData& OnServer() {
  return Requests().WorldBossServerRecordUseData;
}
WorldBossLocalRecordData& Local() {
  return WorldBossLocalRecordSystem::GetRecord();
}
std::string Collection() {
  return GetFirebase::GetMainCollectionName(FirestoreCollectionEnum::WorldBossRecord);
}

// Raises the stored count, which may have grown on another device since it was read.
FirestoreClient::TransactionBody IncrementCount(int known) {
  return [known](const DocumentSnapshot* stored) -> std::optional<DocumentFields> {
    if (!stored) return std::nullopt;
    WorldBossServerRecordData record;
    FromFields(stored->Fields, record);
    DocumentFields changed;
    changed[std::string(kCount)] = int64_t(std::max(record.TodayFreeAttackCount, known)) + 1;
    return changed;
  };
}

}  // namespace

void ServerWorldBossFirebaseRecordLoadSystem::OnLoadWait() {
  if (std::exchange(Requests().isLoading, true)) return;
  Firestore().Read(Collection(), GetData::UserInfo()->PlayfabId, [](const Answer<DocumentSnapshot>& answer) {
    Requests().isLoading = false;
    Requests().isFailed = answer.IsFailed();
    if (answer.IsFailed()) return;
    OnServer() = {};
    if (answer.IsDone()) FromFields(answer.value.Fields, OnServer());
  });
}
bool ServerWorldBossFirebaseRecordLoadSystem::IsComplete() {
  return !Requests().isLoading;
}
bool ServerWorldBossFirebaseRecordLoadSystem::IsFailed() {
  return Requests().isFailed;
}

void ServerWorldBossFirebaseRecordSaveSystem::OnUpdateTodayWait() {
  OnServer() = {.Today = GetDateTime::GetServerToday()};
  Firestore().Write(Collection(), GetData::UserInfo()->PlayfabId, ToFields(OnServer()));
}

bool WorldBossCheckSystem::IsRemainFreeCount() {
  return Local().TodayFreeAttackCount < WorldBossDataInfoSystem::GetPlayWorldBossInfo().Free_Enter_Limit;
}
bool WorldBossCheckSystem::IsDifferentTodayByServerRecord() {
  return !IsTakenToday(OnServer().Today);
}
bool WorldBossCheckSystem::IsDifferentTodayByLocalRecord() {
  return !IsTakenToday(Local().Today);
}

void WorldBossFreePlayRecordSystem::OnSetLocalDataTodayUpdate() {
  Local().Today = GetDateTime::GetServerToday();
  Local().TodayFreeAttackCount = 0;
}
void WorldBossFreePlayRecordSystem::OnBeginDay() {
  if (WorldBossCheckSystem::IsDifferentTodayByServerRecord())
    ServerWorldBossFirebaseRecordSaveSystem::OnUpdateTodayWait();
  if (WorldBossCheckSystem::IsDifferentTodayByLocalRecord()) OnSetLocalDataTodayUpdate();
}
void WorldBossFreePlayRecordSystem::OnTakeLargerCount() {
  Local().TodayFreeAttackCount = OnServer().TodayFreeAttackCount =
      std::max(Local().TodayFreeAttackCount, OnServer().TodayFreeAttackCount);
}

void WorldBossFreePlayRecordSystem::OnWaitPlayDataRecordToServer() {
  Requests().isCounting = true;
  Firestore().RunTransaction(Collection(), GetData::UserInfo()->PlayfabId,
                             IncrementCount(OnServer().TodayFreeAttackCount++),
                             [](const Answer<Accepted>&) { Requests().isCounting = false; });
}
bool WorldBossFreePlayRecordSystem::IsComplete() {
  return !Requests().isCounting;
}

void WorldBossFreePlayRecordSystem::OnPlayDataRecordToLocal() {
  ++Local().TodayFreeAttackCount;
  int* fightsOfSeason = Local().FreeAttackCountDic.Find(WorldBossLocalRecordSystem::GetSeasonNo());
  if (!fightsOfSeason) return CustomLog::ErrorStop("OnPlayDataRecordToLocal Fault");
  ++*fightsOfSeason;
}
int WorldBossFreePlayRecordSystem::GetCurrentCount() {
  return Local().TodayFreeAttackCount;
}
int WorldBossFreePlayRecordSystem::GetRemainCount() {
  const int most = WorldBossDataInfoSystem::GetPlayWorldBossInfo().Free_Enter_Limit;
  return std::max(0, most - Local().TodayFreeAttackCount);
}

}  // namespace Tessera
