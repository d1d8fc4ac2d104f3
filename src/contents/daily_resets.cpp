#include "contents/daily_resets.h"

#include "account/documents/get_data.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "contents/general_boss/general_boss_rules.h"
#include "core/numbers/get_date_time.h"

namespace Tessera {

void RefillDungeonEntries() {
  auto& records = *GetData::PlayerContentData()->DungeonRecordDic;
  for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic)
    if (DungeonPlayData* record = records.Find(key); record && dungeon.Daily_Charge_Max_Point > 0)
      record->DailyChargePoint = dungeon.Daily_Charge_Max_Point;
}

void ResetGeneralBoss() {
  if (!GeneralBossCheckSystem::IsChangeMonth()) return;
  GetData::PlayerContentData()->GeneralBossRecordUseData =
      GeneralBossRecordData{.GeneralBossDealInsertDateInt = GetDateTime::GetServerTimeToYearMonthInt()};
}

}  // namespace Tessera
