// Tables of the daily quests, the achievements and the quests of the first seven days, with their rewards.
#pragma once

#include <string>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "quests/quest_records.h"

namespace Tessera {

// --- Daily quests

struct QuestDailyInfo {
  std::string Name_Language_Key, Reward_Item_Pack_Key;
  QuestConditionTimeEnum Condition_Time_Type = QuestConditionTimeEnum::From_Now_On;
  QuestConditionTargetEnum Condition_Target_Type = QuestConditionTargetEnum::None;
  int Conditon_Count = 0;
  std::string Ad_Reward_Pack_Key;
  RECORD_FIELDS(Name_Language_Key, Reward_Item_Pack_Key, Condition_Time_Type, Condition_Target_Type,
                Conditon_Count, Ad_Reward_Pack_Key)
};

// A chest that opens when the day's points reach Clear_Point.
struct QuestDailyBonusInfo {
  int Clear_Point = 0;
  std::string Reward_Item_Pack_Key;
  std::string Close_Icon_Address, Clear_Icon_Address, Open_Icon_Address;
  RECORD_FIELDS(Clear_Point, Reward_Item_Pack_Key, Close_Icon_Address, Clear_Icon_Address, Open_Icon_Address)
};

struct QuestDailySTO : Table<QuestDailySTO> {
  static constexpr std::string_view kName = "QuestDailySTO";
  OrderedMap<std::string, QuestDailyInfo> InfoDic;
  OrderedMap<std::string, QuestDailyBonusInfo> BonusDic;
  RECORD_FIELDS(InfoDic, BonusDic)
};

// --- Achievements

// To complete level n, the count has to reach n * Quest_Section. The first level is 1.
struct QuestAchieveInfo {
  std::string Name_Language_Key, Reward_Item_Pack_Key;
  QuestConditionTimeEnum Condition_Time_Type = QuestConditionTimeEnum::All;
  QuestConditionTargetEnum Condition_Target_Type = QuestConditionTargetEnum::None;
  double Quest_Section = 1;
  int Quest_Max = 0;  // the maximum level, which has no reward
  RECORD_FIELDS(Name_Language_Key, Reward_Item_Pack_Key, Condition_Time_Type, Condition_Target_Type,
                Quest_Section, Quest_Max)
};

struct QuestAchieveSTO : Table<QuestAchieveSTO> {
  static constexpr std::string_view kName = "QuestAchieveSTO";
  OrderedMap<std::string, QuestAchieveInfo> InfoDic;
  RECORD_FIELDS(InfoDic)
};

// --- Quests of the first seven days

struct SevenDayQuestInfo {
  int Day = 0;
  std::string Name_Language_Key, Reward_Item_Pack_Key;
  QuestConditionTimeEnum Condition_Time_Type = QuestConditionTimeEnum::None;
  QuestConditionTargetEnum Condition_Target_Type = QuestConditionTargetEnum::None;
  int Conditon_Count = 0;
  RECORD_FIELDS(Day, Name_Language_Key, Reward_Item_Pack_Key, Condition_Time_Type, Condition_Target_Type,
                Conditon_Count)
};

struct SevenDayQuestBonusInfo {
  int Clear_Point = 0;  // the chest opens after this many claimed quests
  std::string Reward_Item_Pack_Key;
  RECORD_FIELDS(Clear_Point, Reward_Item_Pack_Key)
};

struct SevenDayQuestSTO : Table<SevenDayQuestSTO> {
  static constexpr std::string_view kName = "SevenDayQuestSTO";
  OrderedMap<std::string, SevenDayQuestInfo> InfoDic;
  OrderedMap<std::string, SevenDayQuestBonusInfo> BonusDic;
  RECORD_FIELDS(InfoDic, BonusDic)
};

}  // namespace Tessera
