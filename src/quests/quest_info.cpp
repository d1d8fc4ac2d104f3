#include "quests/quest_info.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "battle/stage/stage_levels.h"
#include "core/data/find_or_report.h"
#include "core/text/get_word.h"

namespace Tessera {

const QuestDailyInfo* QuestDataInfoSystem::GetDailyInfo(std::string_view questKey) {
  return FindOrReport(QuestDailySTO::GetInstance().InfoDic, questKey, "GetDailyInfo Fault Key : ");
}

const QuestDailyBonusInfo* QuestDataInfoSystem::GetDailyBonusInfo(std::string_view bonusKey) {
  return FindOrReport(QuestDailySTO::GetInstance().BonusDic, bonusKey, "GetDailyBonusInfo Fault Key : ");
}

const QuestAchieveInfo* QuestDataInfoSystem::GetAchieveInfo(std::string_view questKey) {
  return FindOrReport(QuestAchieveSTO::GetInstance().InfoDic, questKey, "GetAchieveInfo Fault Key : ");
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
  if (target == QuestConditionTargetEnum::Stage_Clear_Index_No)
    return StageMainStageLevelSystem::GetStageName(std::max(1, int(number)));
  // Play time is counted in seconds and shown in whole minutes.
  return std::to_string(int64_t(target == QuestConditionTargetEnum::Play_Time_Count ? number / 60 : number));
}

std::string QuestNameText(std::string_view nameKey, QuestConditionTargetEnum target, int goal) {
  return GetWord::Key(nameKey, {QuestNumberText(target, goal)});
}

}  // namespace Tessera
