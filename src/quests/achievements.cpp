#include "quests/achievements.h"

#include <algorithm>
#include <cmath>

#include "account/documents/get_data.h"
#include "core/data/find_or_report.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "items/reward_lists.h"
#include "quests/quest_info.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_manager.h"

namespace Tessera {

namespace {

QuestCheckData* DataOf(std::string_view questKey) {
  return FindOrReport(*GetData::PlayerQuestData()->AchieveQuestDic, questKey, "GetQuestData Fault Key : ");
}

// Claims the next `levels` levels. Rolls the reward pack once and multiplies its amounts.
ItemList Claim(std::string_view questKey, int levels) {
  ItemList items =
      ItemPackSystem::GetItemPackList(QuestDataInfoSystem::GetAchieveInfo(questKey)->Reward_Item_Pack_Key);
  ItemMultipleSystem::OnMultipleMergeList(items, levels);
  QuestCheckData& quest = *DataOf(questKey);
  quest.QuestGoalLevel += levels;
  quest.IsClear = false;
  ItemToInventorySystem::OnAddItemListToInventory(items);
  QuestAchieveGoalCheckSystem::OnCheckAchieveQuestClearByKey(questKey);
  return items;
}

}  // namespace

int QuestAchieveSystem::GetQuestLevel(std::string_view questKey) {
  const QuestCheckData* quest = DataOf(questKey);
  return quest ? quest->QuestGoalLevel : 0;
}

double QuestAchieveSystem::GetAchieveQuestCurrentCount(std::string_view questKey) {
  const QuestAchieveInfo* info = QuestDataInfoSystem::GetAchieveInfo(questKey);
  return info ? QuestAccumulateRecordSystem::GetAccumulateData(info->Condition_Target_Type) : 0;
}

double QuestAchieveSystem::GetAchieveQuestConditionCount(std::string_view questKey) {
  const QuestAchieveInfo* info = QuestDataInfoSystem::GetAchieveInfo(questKey);
  return info ? info->Quest_Section * GetQuestLevel(questKey) : 0;
}

bool QuestAchieveSystem::IsMaxLevel(std::string_view questKey) {
  const QuestAchieveInfo* info = QuestDataInfoSystem::GetAchieveInfo(questKey);
  return !info || GetQuestLevel(questKey) >= info->Quest_Max;
}

bool QuestAchieveSystem::IsClearAchieveQuest(std::string_view questKey) {
  return !IsMaxLevel(questKey) &&
         GetAchieveQuestCurrentCount(questKey) >= GetAchieveQuestConditionCount(questKey);
}

std::optional<ItemList> QuestAchieveSystem::OnClaimToLevelup(std::string_view questKey) {
  if (!IsClearAchieveQuest(questKey)) return std::nullopt;
  return Claim(questKey, 1);
}

int QuestAchieveAllClaimSystem::GetClaimPossibleCount(std::string_view questKey) {
  if (!QuestAchieveSystem::IsClearAchieveQuest(questKey)) return 0;
  const QuestAchieveInfo& info = *QuestDataInfoSystem::GetAchieveInfo(questKey);
  const int paid = QuestAchieveSystem::GetQuestLevel(questKey) - 1;
  const double reached =
      std::floor(QuestAchieveSystem::GetAchieveQuestCurrentCount(questKey) / info.Quest_Section);
  return int(std::min<double>(reached, info.Quest_Max - 1)) - paid;
}

int QuestAchieveAllClaimSystem::OnAllClaim() {
  int claimed = 0;
  for (const auto& [key, info] : QuestAchieveSTO::GetInstance().InfoDic) {
    const int levels = GetClaimPossibleCount(key);
    if (levels <= 0) continue;
    ++claimed;
    Alert::ItemGet::ToastList(Claim(key, levels));
  }
  return claimed;
}

void QuestAchieveGoalCheckSystem::OnCheckAchieveQuestClear(QuestConditionTargetEnum target) {
  const auto* questKeys = QuestManager::GetInstance().achieveQuestKeyList.Find(target);
  if (!questKeys) return;
  for (const std::string& questKey : *questKeys) OnCheckAchieveQuestClearByKey(questKey);
}

void QuestAchieveGoalCheckSystem::OnCheckAchieveQuestClearByKey(std::string_view questKey) {
  QuestCheckData* quest = DataOf(questKey);
  if (!quest || quest->IsClear) return;
  quest->IsClear = QuestAchieveSystem::IsClearAchieveQuest(questKey);
  if (quest->IsClear) ShowQuestDots(NewIconObjectEnum::Quest_Archive_Tab);
}

}  // namespace Tessera
