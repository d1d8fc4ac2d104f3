// The player's quests and what they count.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

// The action or value that a quest counts. Saved as a number and as a name: add new values at the end, and
// don't rename any.
NAMED_ENUM(QuestConditionTargetEnum, Gold_Up_Atk_Count, Gold_Up_Cri_Count, Gold_Up_Cri_Atk_Count,
           Gold_Up_Gold_Count, Gold_Up_Exp_Count, Gold_Up_Box_Count, Lv_Point_Up_Atk_Count,
           Content_General_Count, Touch_Ranking_Count, Content_Tower_Count, Artifact_Up_Count, Skill_Up_Count,
           Content_Dungeon_Count, Class_Card_Reset_Count, Collection_Up_Count, Content_World_Boss_Count,
           Enchant_Equip_Count, Gacha_Armor_Count, Gacha_Glove_Count, Gacha_Helmet_Count, Equip_Skill_Count,
           Ui_Stage_Break_Through, Ui_Post, Ui_Quest, Ui_Collection, Ui_Auto_Skill, Equip_Upgrade_Count,
           Clear_Quest_Count, Game_Online_Count, Play_Time_Count, Enemy_Kill_Count, Boss_Kill_Count,
           Gacha_Weapon_Count, Merge_Equip_Count, Skill_Use_Count, Stage_Clear_Index_No, Class_Up_Count,
           Click_Ad_Count, Current_Level, Gacha_Artifact_Count, Gacha_Equip_Count, Screen_Touch, Dialogue,
           None, Gold_King_Play_Count)

// Saved as a number, so new values go at the end.
NAMED_ENUM(QuestConditionTimeEnum, All, From_Now_On, None)

struct QuestCheckData {
  std::string QuestKey;
  int IndexNo = 0;
  int QuestGoalLevel = 0;
  bool IsClear = false;    // the goal is reached
  bool IsClaim = false;    // the reward is taken
  bool IsAdClaim = false;  // the second reward, for an advertisement, is taken
  RECORD_FIELDS(QuestKey, IndexNo, QuestGoalLevel, IsClear, IsClaim, IsAdClaim)
};

struct QuestAccumulateData {
  QuestConditionTargetEnum QuestConditionTargetType = QuestConditionTargetEnum::None;
  double Count = 0;
  RECORD_FIELDS(QuestConditionTargetType, Count)
};

struct QuestFromNowOnData {
  std::string QuestKey;
  double Count = 0;
  RECORD_FIELDS(QuestKey, Count)
};

struct SevenDayQuestPlayRowData {
  std::string QuestKey;
  bool IsGoal = false;
  bool IsClaimAndClear = false;
  RECORD_FIELDS(QuestKey, IsGoal, IsClaimAndClear)
};

// The current guide quest.
struct GuideQuestRowData {
  std::string QuestKey;
  QuestConditionTimeEnum QuestConditionTimeType = QuestConditionTimeEnum::None;
  bool IsClear = false;
  bool IsClaim = false;
  std::vector<std::string> DialogueKeyList;  // still to be played
  bool IsTutorial = false;
  RECORD_FIELDS(QuestKey, QuestConditionTimeType, IsClear, IsClaim, DialogueKeyList, IsTutorial)
};

struct GuideQuestRepeatPlayData {
  OrderedMap<std::string, int> StepLevelDic;
  std::string PlayQuestKey;  // empty before the first quest and after the last one
  QuestConditionTimeEnum QuestConditionTimeType = QuestConditionTimeEnum::None;
  bool IsClear = false;
  bool IsClaim = false;
  RECORD_FIELDS(StepLevelDic, PlayQuestKey, QuestConditionTimeType, IsClear, IsClaim)
};

struct QuestData {
  std::optional<OrderedMap<std::string, QuestCheckData>> DailyQuestDic;
  int DailyBonusPoint = 0;
  OrderedMap<std::string, bool> DailyBonusClaimDic;
  std::optional<std::vector<std::string>> GuideQuestClearList;
  std::optional<OrderedMap<std::string, QuestFromNowOnData>> GuideFromNowOnDic;
  std::optional<GuideQuestRowData> GuideQuestPlayUseData;
  std::optional<GuideQuestRepeatPlayData> GuideQuestRepeatPlayUseData;
  std::optional<OrderedMap<std::string, QuestCheckData>> AchieveQuestDic;
  std::optional<OrderedMap<std::string, QuestAccumulateData>> AccumulateDic;  // key: the target's name
  std::optional<OrderedMap<std::string, QuestFromNowOnData>> DailyFromNowOnDic;
  OrderedMap<std::string, double> SevenDayFromNowOnCountDic;
  OrderedMap<std::string, SevenDayQuestPlayRowData> SevenDayQuestPlayDic;
  std::vector<std::string> SevenDayQuestBonusClaimList;
  DateTime SevenDayStartDateTime;  // not set before the seven-day quests have started
  int SevenDaySetDay = 0;
  RECORD_FIELDS(DailyQuestDic, DailyBonusPoint, DailyBonusClaimDic, GuideQuestClearList, GuideFromNowOnDic,
                GuideQuestPlayUseData, GuideQuestRepeatPlayUseData, AchieveQuestDic, AccumulateDic,
                DailyFromNowOnDic, SevenDayFromNowOnCountDic, SevenDayQuestPlayDic,
                SevenDayQuestBonusClaimList, SevenDayStartDateTime, SevenDaySetDay)
};

}  // namespace Tessera
