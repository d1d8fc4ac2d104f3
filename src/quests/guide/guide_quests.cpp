#include "quests/guide/guide_quests.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/reports/analytics.h"
#include "core/data/find_or_report.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "items/ad_pass.h"
#include "quests/guide/guide_bar.h"
#include "quests/quest_info.h"

namespace Tessera {

namespace {

GuideQuestRowData& Current() {
  return *GetData::PlayerQuestData()->GuideQuestPlayUseData;
}
const GuideQuestInfo* CurrentInfo() {
  return GuideQuestInfoSystem::GetGuideQuestInfo(Current().QuestKey);
}

bool IsCleared(const std::string& questKey) {
  const auto& cleared = *GetData::PlayerQuestData()->GuideQuestClearList;
  return std::ranges::find(cleared, questKey) != cleared.end();
}

// Selects the first quest that isn't cleared. That may be one that an update has inserted earlier in the
// chain.
void OnSetNewPlayGuideQuest() {
  const std::string* nextKey = nullptr;
  const GuideQuestInfo* next = nullptr;
  for (const auto& [key, info] : GuideQuestSTO::GetInstance().Dic) {
    if ((next && info.Index_No >= next->Index_No) || IsCleared(key)) continue;
    nextKey = &key;
    next = &info;
  }
  if (!next) return;
  const bool isTutorial = next->Guide_Play_Type == GuidePlayEnum::Tutorial;
  DataManager::GetInstance().IsPlayTutorial = isTutorial;
  Current() = {.QuestKey = *nextKey,
               .QuestConditionTimeType = next->Condition_Time_Type,
               .DialogueKeyList = next->Dialogue_Keys,
               .IsTutorial = isTutorial};
}

}  // namespace

// --- Counts

double GuideQuest::FromNowOnSystem::GetDataCount(std::string_view questKey) {
  const QuestFromNowOnData* data = GetData::PlayerQuestData()->GuideFromNowOnDic->Find(questKey);
  return data ? data->Count : 0;
}

void GuideQuest::FromNowOnSystem::OnUpdateCount(std::string_view questKey, double amount) {
  QuestFromNowOnData& data = (*GetData::PlayerQuestData()->GuideFromNowOnDic)[questKey];
  data.QuestKey = questKey;
  data.Count += amount;
}

void GuideQuest::FromNowOnSystem::OnRemoveFromDic(std::string_view questKey) {
  GetData::PlayerQuestData()->GuideFromNowOnDic->Remove(questKey);
}

const GuideQuestInfo* GuideQuestInfoSystem::GetGuideQuestInfo(std::string_view guideQuestKey) {
  if (guideQuestKey.empty()) return nullptr;
  return FindOrReport(GuideQuestSTO::GetInstance().Dic, guideQuestKey, "GetGuideQuestInfo Fault Key : ");
}

const std::string& GuideQuestDataSystem::GetCurrentGuideQuestKey() {
  return Current().QuestKey;
}

double GuideQuestDataSystem::GetCurrentCount() {
  const GuideQuestInfo* info = CurrentInfo();
  if (!info) return 0;
  switch (info->Condition_Time_Type) {
    case QuestConditionTimeEnum::All:
      return QuestAccumulateRecordSystem::GetAccumulateData(info->Condition_Target_Type);
    case QuestConditionTimeEnum::From_Now_On:
      return GuideQuest::FromNowOnSystem::GetDataCount(Current().QuestKey);
    default:
      return 0;
  }
}

// --- The chain

bool GuideQuestCheckSystem::IsGuideQuestEnd() {
  const auto& quests = GuideQuestSTO::GetInstance().Dic;
  const auto last =
      std::ranges::max_element(quests, {}, [](const auto& quest) { return quest.second.Index_No; });
  return last == quests.end() || IsCleared(last->first);
}

bool GuideQuestCheckSystem::IsGuideQuestGoal() {
  const GuideQuestInfo* info = CurrentInfo();
  if (!info) return false;
  // With an ad pass there are no advertisements to watch, so the goal counts as reached.
  if (info->Condition_Target_Type == QuestConditionTargetEnum::Click_Ad_Count &&
      ItemAdPassSystem::IsHaveAdPass())
    return true;
  return GuideQuestDataSystem::GetCurrentCount() >= info->Conditon_Count;
}

void GuideQuestStartSystem::OnStartGuideQuest() {
  const GuideQuestRowData& quest = Current();
  if (!GuideQuestSTO::GetInstance().Dic.Has(quest.QuestKey) || (quest.IsClear && quest.IsClaim))
    OnSetNewPlayGuideQuest();
  DataManager::GetInstance().IsPlayTutorial = quest.IsTutorial;
}

void GuideQuestClearSystem::OnCheckGuideQuestClearByType(QuestConditionTargetEnum targetType) {
  const GuideQuestInfo* info = CurrentInfo();
  if (!info || info->Condition_Target_Type != targetType || Current().IsClear) return;
  Current().IsClear = GuideQuestCheckSystem::IsGuideQuestGoal();
  Screen<GuideQuestUIManager>().OnRefreshUI();
}

void GuideQuestClearSystem::OnSetGuideQuestClear() {
  GuideQuestRowData& quest = Current();
  quest.IsClear = quest.IsClaim = true;
  GetData::PlayerQuestData()->GuideQuestClearList->push_back(quest.QuestKey);
  GuideQuest::FromNowOnSystem::OnRemoveFromDic(quest.QuestKey);
  if (const GuideQuestInfo* info = CurrentInfo())
    ServerFirebaseEventLogSystem::OnGuideQuestClear(info->Index_No);
}

void QuestTrackerSystem::OnCheckGuideQuestByFromNowOnCount(QuestConditionTargetEnum target, double amount) {
  const GuideQuestInfo* info = CurrentInfo();
  if (!info || info->Condition_Target_Type != target) return;
  if (info->Condition_Time_Type == QuestConditionTimeEnum::From_Now_On)
    GuideQuest::FromNowOnSystem::OnUpdateCount(Current().QuestKey, amount);
  GuideQuestClearSystem::OnCheckGuideQuestClearByType(target);
}

}  // namespace Tessera
