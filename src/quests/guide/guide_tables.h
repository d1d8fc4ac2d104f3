// Tables of the guide quests for new players, and of the repeating quests that follow them.
#pragma once

#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "quests/quest_records.h"

namespace Tessera {

// QuestTracker::SetInTutorial counts only while a Tutorial quest is current.
NAMED_ENUM(GuidePlayEnum, Tutorial, Repeat, Once, None)

struct GuideQuestInfo {
  int Index_No = 0;  // position in the order of the guide quests
  std::string Name_Language_Key, Reward_Item_Pack_Key;
  QuestConditionTimeEnum Condition_Time_Type = QuestConditionTimeEnum::All;
  QuestConditionTargetEnum Condition_Target_Type = QuestConditionTargetEnum::None;
  double Conditon_Count = 0;
  GuidePlayEnum Guide_Play_Type = GuidePlayEnum::Once;
  std::vector<std::string> Dialogue_Keys;  // dialogue at the start of the quest
  RECORD_FIELDS(Index_No, Name_Language_Key, Reward_Item_Pack_Key, Condition_Time_Type, Condition_Target_Type,
                Conditon_Count, Guide_Play_Type, Dialogue_Keys)
};

// The required count depends on the round: Start_Count + Step_Count * round * Step_Multiple.
struct GuideQuestRepeatInfo {
  int Index_No = 0;  // position in the order of the repeating quests
  std::string Name_Language_Key, Reward_Item_Pack_Key;
  QuestConditionTimeEnum Condition_Time_Type = QuestConditionTimeEnum::From_Now_On;
  QuestConditionTargetEnum Condition_Target_Type = QuestConditionTargetEnum::None;
  double Start_Count = 0, Step_Count = 0, Step_Multiple = 1;
  double Step_Max = 0;  // the quest isn't selected again once its round reaches this number
  RECORD_FIELDS(Index_No, Name_Language_Key, Reward_Item_Pack_Key, Condition_Time_Type, Condition_Target_Type,
                Start_Count, Step_Count, Step_Multiple, Step_Max)
};

struct GuideQuestSTO : Table<GuideQuestSTO> {
  static constexpr std::string_view kName = "GuideQuestSTO";
  OrderedMap<std::string, GuideQuestInfo> Dic;
  OrderedMap<std::string, GuideQuestRepeatInfo> GuideQuestRepeatDic;
  RECORD_FIELDS(Dic, GuideQuestRepeatDic)
};

}  // namespace Tessera
