// The part of the saved progress (PlayerData) about the player himself, such as level, abilities and mails.
#pragma once

#include <cstdint>
#include <list>
#include <optional>
#include <string>
#include <vector>

#include "battle/stage/progress_records.h"
#include "companions/partners/partner_records.h"
#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "growth/growth_records.h"
#include "items/item_records.h"
#include "items/summon/draw_records.h"
#include "shop/shop_records.h"
#include "social/mail/post_records.h"
#include "stats/buff_records.h"

namespace Tessera {

struct PlayerTitleData {
  int Level = 1;
  int64_t NowExp = 0;  // towards the next level
  int64_t TotalExp = 0;
  int ClassGradeLevel = 0;
  int ServerNo = 0;
  DateTime TodayStartDateTime;  // server time, like LastPlayDateTime
  DateTime LastPlayDateTime;
  std::vector<int> ItemHistoryCheckList;
  std::optional<std::vector<std::string>> ChatBanUserIdList;
  std::optional<std::vector<std::string>> NewDayList;
  std::optional<std::list<GachaCountData>> GachaCountUseList;
  std::optional<std::vector<std::string>> GachaLevelRewardClaimRecordList;
  std::optional<std::list<PetSummonCountRowData>> PetSummonCountList;
  std::optional<std::list<BuffData>> ItemBuffList;
  std::optional<OrderedMap<std::string, AbilityInventoryData>> AbilityInventoryDic;
  int LastPostNo = 0;
  std::optional<std::list<PostboxPostRowData>> PostboxUseList;
  std::optional<std::list<PostboxPostRowData>> LocalPostboxUseList;
  std::optional<std::vector<std::string>> PostboxPushRecordList;
  std::optional<std::vector<StageDailyRewardRowData>> StageTierDailyRewardList;
  int RankTier = 1;
  std::optional<OrderedMap<int, std::string>> PetEquipSlotDic = OrderedMap<int, std::string>();
  OrderedMap<std::string, PurchaseMonthlyRecordData> PurchaseMonthlyRecordDic;
  std::vector<PurchaseShopTargetRecordData> PurchaseShopTargetRecordList;
  std::vector<std::string> PurchaseShopTargetFinishList;
  bool PurchaseShopTargetIsSet = false;
  RECORD_FIELDS(Level, NowExp, TotalExp, ClassGradeLevel, ServerNo, TodayStartDateTime, LastPlayDateTime,
                ItemHistoryCheckList, ChatBanUserIdList, NewDayList, GachaCountUseList,
                GachaLevelRewardClaimRecordList, PetSummonCountList, ItemBuffList, AbilityInventoryDic,
                LastPostNo, PostboxUseList, LocalPostboxUseList, PostboxPushRecordList,
                StageTierDailyRewardList, RankTier, PetEquipSlotDic, PurchaseMonthlyRecordDic,
                PurchaseShopTargetRecordList, PurchaseShopTargetFinishList, PurchaseShopTargetIsSet)
};

}  // namespace Tessera
