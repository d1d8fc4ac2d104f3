#include "quests/quest_info.h"

#include "account/documents/get_data.h"
#include "battle/stage/stage_levels.h"
#include "core/text/get_word.h"

namespace Tessera {

const QuestDailyInfo* QuestDataInfoSystem::GetDailyInfo(std::string_view questKey) {
  return FindOrReport(QuestDailySTO::GetInstance().InfoDic, questKey, "GetDailyInfo");
}

const QuestDailyBonusInfo* QuestDataInfoSystem::GetDailyBonusInfo(std::string_view bonusKey) {
  return FindOrReport(QuestDailySTO::GetInstance().BonusDic, bonusKey, "GetDailyBonusInfo");
}

const QuestAchieveInfo* QuestDataInfoSystem::GetAchieveInfo(std::string_view questKey) {
  return FindOrReport(QuestAchieveSTO::GetInstance().InfoDic, questKey, "GetAchieveInfo");
}

std::string QuestDataInfoSystem::GetDailyQuestNameText(std::string_view questKey) {
  const QuestDailyInfo* info = GetDailyInfo(questKey);
  return info ? QuestNameText(info->Name_Language_Key, info->Condition_Target_Type, info->Conditon_Count)
              : "";
}

std::string QuestDataInfoSystem::GetAchieveQuestNameText(std::string_view questKey) {
  const QuestAchieveInfo* info = GetAchieveInfo(questKey);
  return info ? GetWord::Key(info->Name_Language_Key) : "";
}

double QuestAccumulateRecordSystem::GetAccumulateData(QuestConditionTargetEnum target) {
  const QuestAccumulateData* data = GetData::PlayerQuestData()->AccumulateDic->Find(EnumName(target));
  return data ? data->Count : 0;
}

std::string QuestNumberText(QuestConditionTargetEnum target, double number) {
  const int whole = int(number);
  if (target == QuestConditionTargetEnum::Stage_Clear_Index_No)
    return StageMainStageLevelSystem::GetStageName(whole);
  return std::to_string(target == QuestConditionTargetEnum::Play_Time_Count ? whole / 60 : whole);
}

std::string QuestNameText(std::string_view nameKey, QuestConditionTargetEnum target, int goal) {
  return GetWord::Key(nameKey, {QuestNumberText(target, goal)});
}

}  // namespace Tessera
