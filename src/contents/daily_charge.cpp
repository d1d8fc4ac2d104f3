#include "contents/daily_charge.h"

#include <algorithm>

#include "account/documents/get_data.h"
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
  GeneralBossRecordData& record = *GetData::PlayerContentData()->GeneralBossRecordUseData;
  const int month = GetDateTime::GetServerTimeToYearMonthInt();
  // A month that lies ahead comes from a clock that was wrong once: no month would begin until then.
  if (GetDateTime::GetServerTime().IsSet())
    record.GeneralBossDealInsertDateInt = std::min(record.GeneralBossDealInsertDateInt, month);
  if (!GeneralBossCheckSystem::IsChangeMonth()) return;
  const int noMonth = GeneralBossRecordData().GeneralBossDealInsertDateInt;
  if (record.GeneralBossDealInsertDateInt != noMonth) {
    ContentGeneralBossSystem::OnSendUnclaimed();
    record = {};
  }
  record.GeneralBossDealInsertDateInt = month;
}

}  // namespace Tessera
