#include "contents/daily_charge.h"

#include <algorithm>
#include <utility>

#include "account/documents/get_data.h"
#include "account/played_days.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "contents/general_boss/general_boss_rules.h"
#include "core/numbers/get_date_time.h"

namespace Tessera {

void ChargeDungeons() {
  auto& records = *GetData::PlayerContentData()->DungeonRecordDic;
  for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic)
    if (DungeonPlayData* record = records.Find(key); record && dungeon.Daily_Charge_Max_Point > 0)
      record->DailyChargePoint = dungeon.Daily_Charge_Max_Point;
}

void ResetGeneralBoss() {
  ContentPlayData& contents = *GetData::PlayerContentData();
  GeneralBossRecordData& record = *contents.GeneralBossRecordUseData;
  auto& others = contents.GeneralBossRecordsBefore;
  const int month = GetDateTime::GetServerTimeToYearMonthInt();
  const int noMonth = GeneralBossRecordData().GeneralBossDealInsertDateInt;
  if (record.GeneralBossDealInsertDateInt == month) return;
  // What came in between was a wrong clock's: this month goes on.
  const auto known = std::ranges::find(others, month, &GeneralBossRecordData::GeneralBossDealInsertDateInt);
  if (known != others.end()) return std::swap(record, *known);
  // One that lies ahead is the current one until the next begins: the clock was wrong when it began, or is
  // now.
  if (!GeneralBossCheckSystem::IsChangeMonth() && !HasMonthBegun()) return;
  if (record.GeneralBossDealInsertDateInt != noMonth) {
    if (record.MyBestRecord > 0) others.push_back(record);
    record = {};
  }
  record.GeneralBossDealInsertDateInt = month;
}

}  // namespace Tessera
