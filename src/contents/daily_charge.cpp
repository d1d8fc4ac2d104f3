#include "contents/daily_charge.h"

#include <string>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "contents/general_boss/general_boss_rules.h"
#include "core/numbers/get_date_time.h"

namespace Tessera {

namespace {

bool IsFirstVisitOfMonth() {
  constexpr size_t kMonth = 7;  // yyyy-MM
  const auto& days = GetData::PlayerTitleData()->NewDayList;
  return days && !days->empty() &&
         days->back().substr(0, kMonth) < GetDateTime::GetServerToday().substr(0, kMonth);
}

}  // namespace

void ChargeDungeons() {
  auto& records = *GetData::PlayerContentData()->DungeonRecordDic;
  for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic)
    if (DungeonPlayData* record = records.Find(key); record && dungeon.Daily_Charge_Max_Point > 0)
      record->DailyChargePoint = dungeon.Daily_Charge_Max_Point;
}

void ResetGeneralBoss() {
  GeneralBossRecordData& record = *GetData::PlayerContentData()->GeneralBossRecordUseData;
  const int month = GetDateTime::GetServerTimeToYearMonthInt();
  // One that lies ahead comes from a clock that was wrong, or is wrong now: it lasts until the next month
  // begins.
  const bool isAheadOver = record.GeneralBossDealInsertDateInt > month && IsFirstVisitOfMonth();
  if (!GeneralBossCheckSystem::IsChangeMonth() && !isAheadOver) return;
  const int noMonth = GeneralBossRecordData().GeneralBossDealInsertDateInt;
  if (record.GeneralBossDealInsertDateInt != noMonth) {
    ContentGeneralBossSystem::OnSendUnclaimed();
    record = {};
  }
  record.GeneralBossDealInsertDateInt = month;
}

}  // namespace Tessera
