#include "quests/guide/guide_repeats.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "core/screens/ui_manager.h"
#include "quests/guide/guide_bar.h"
#include "quests/guide/guide_quests.h"
#include "quests/quest_info.h"

namespace Tessera {

namespace {

using Rows = OrderedMap<std::string, GuideQuestRepeatInfo>;

GuideQuestRepeatPlayData& Current() {
  return *GetData::PlayerQuestData()->GuideQuestRepeatPlayUseData;
}
const Rows& Quests() {
  return GuideQuestSTO::GetInstance().GuideQuestRepeatDic;
}

// Returns the round of a quest. For a new quest, the first call returns 0 and stores 1.
int GetQuestStepLevel(std::string_view questKey) {
  auto& rounds = Current().StepLevelDic;
  if (const int* round = rounds.Find(questKey)) return *round;
  rounds[questKey] = 1;
  return 0;
}

// Returns the next repeating quest, or end() if that quest has no rounds left. Then the repeating quests end.
Rows::const_iterator GetNextQuestInfoOrDefault(std::string_view currentKey) {
  const Rows& quests = Quests();
  if (quests.empty()) return quests.end();
  const auto index = [](const auto& quest) { return quest.second.Index_No; };
  const int last = std::ranges::max_element(quests, {}, index)->second.Index_No;
  const GuideQuestRepeatInfo* current =
      currentKey.empty() ? &quests.begin()->second : quests.Find(currentKey);
  const int next = current && current->Index_No < last ? current->Index_No + 1 : 1;
  return std::ranges::find_if(quests, [&](const auto& quest) {
    return quest.second.Index_No == next && quest.second.Step_Max > GetQuestStepLevel(quest.first);
  });
}

void OnSetNextNewQuestAndClear() {
  GuideQuestRepeatPlayData& play = Current();
  if (!play.PlayQuestKey.empty()) {
    GetQuestStepLevel(play.PlayQuestKey);
    ++play.StepLevelDic[play.PlayQuestKey];
    GuideQuest::FromNowOnSystem::OnRemoveFromDic(play.PlayQuestKey);
  }
  const auto next = GetNextQuestInfoOrDefault(play.PlayQuestKey);
  const bool isOver = next == Quests().end();
  play.IsClear = play.IsClaim = false;
  play.PlayQuestKey = isOver ? "" : next->first;
  if (!isOver) play.QuestConditionTimeType = next->second.Condition_Time_Type;
}

}  // namespace

const GuideQuestRepeatInfo* GuideQuestRepeatInfoSystem::GetRepeatQuestInfo(std::string_view questKey) {
  return Quests().Find(questKey);
}

double GuideQuestRepeatInfoSystem::GetQuestGoalCount(std::string_view questKey) {
  const GuideQuestRepeatInfo* info = GetRepeatQuestInfo(questKey);
  if (!info) return 0;
  return info->Start_Count + info->Step_Count * GetQuestStepLevel(questKey) * info->Step_Multiple;
}

double GuideQuestRepeatRecordSystem::GetCurrentPlayCount() {
  const std::string& key = Current().PlayQuestKey;
  const GuideQuestRepeatInfo* info = GuideQuestRepeatInfoSystem::GetRepeatQuestInfo(key);
  if (!info) return 0;
  return info->Condition_Time_Type == QuestConditionTimeEnum::All
             ? QuestAccumulateRecordSystem::GetAccumulateData(info->Condition_Target_Type)
             : GuideQuest::FromNowOnSystem::GetDataCount(key);
}

bool GuideQuestRepeatCheckSystem::IsPlayQuestGoal() {
  const GuideQuestRepeatPlayData& play = Current();
  if (!GuideQuestRepeatInfoSystem::GetRepeatQuestInfo(play.PlayQuestKey)) return false;
  return play.IsClear || GuideQuestRepeatRecordSystem::GetCurrentPlayCount() >=
                             GuideQuestRepeatInfoSystem::GetQuestGoalCount(play.PlayQuestKey);
}

void GuideQuestRepeatStartSystem::OnStartGuideQuestDataSetting() {
  GuideQuestRepeatPlayData& play = Current();
  // Also replaces a quest that is no longer in the table: its goal could never be reached.
  if (play.IsClaim || !GuideQuestRepeatInfoSystem::GetRepeatQuestInfo(play.PlayQuestKey))
    OnSetNextNewQuestAndClear();
  play.IsClear = GuideQuestRepeatCheckSystem::IsPlayQuestGoal();
}

void QuestTrackerSystem::OnCheckGuideQuestRepeatByFromNowOnCount(QuestConditionTargetEnum target,
                                                                 double amount) {
  GuideQuestRepeatPlayData& play = Current();
  const GuideQuestRepeatInfo* info = GuideQuestRepeatInfoSystem::GetRepeatQuestInfo(play.PlayQuestKey);
  if (!info || info->Condition_Target_Type != target) return;
  if (info->Condition_Time_Type == QuestConditionTimeEnum::From_Now_On)
    GuideQuest::FromNowOnSystem::OnUpdateCount(play.PlayQuestKey, amount);
  if (play.IsClear) return;
  play.IsClear = GuideQuestRepeatCheckSystem::IsPlayQuestGoal();
  Screen<GuideQuestUIManager>().OnRefreshUI();
}

}  // namespace Tessera
