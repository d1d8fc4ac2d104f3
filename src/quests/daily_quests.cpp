#include "quests/daily_quests.h"

#include "account/documents/get_data.h"
#include "account/server_manager.h"
#include "contents/tower/tower_rules.h"
#include "core/data/find_or_report.h"
#include "growth/relics/artifacts.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "quests/quest_info.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_tracker.h"

namespace Tessera {

namespace {

constexpr int kPointsOfAQuest = 10;

QuestData& Quests() {
  return *GetData::PlayerQuestData();
}

}  // namespace

void ResetDailyQuests() {
  for (auto& [key, quest] : *Quests().DailyQuestDic) quest.IsClear = quest.IsClaim = quest.IsAdClaim = false;
  Quests().DailyFromNowOnDic->clear();
  Quests().DailyBonusPoint = 0;
  Quests().DailyBonusClaimDic.clear();
  QuestTracker::Set(QuestConditionTargetEnum::Game_Online_Count, 1, QuestAddType::Current);
  // A quest with nothing left to do counts as reached: all relics are at their maximum level, or all floors
  // of the tower are cleared.
  if (ItemArtifactSystem::IsAllMax())
    QuestTracker::Set(QuestConditionTargetEnum::Artifact_Up_Count, 1, QuestAddType::Add);
  if (InfiniteTowerCheckSystem::IsMaxFloor())
    QuestTracker::Set(QuestConditionTargetEnum::Content_Tower_Count, 1, QuestAddType::Add);
}

// --- Counting

double Quest::FromNowOnSystem::GetDataCount(std::string_view questKey) {
  const QuestFromNowOnData* data = Quests().DailyFromNowOnDic->Find(questKey);
  return data ? data->Count : 0;
}

void Quest::FromNowOnSystem::OnAddCount(std::string_view questKey, double amount) {
  OnUpdateCount(questKey, GetDataCount(questKey) + amount);
}

void Quest::FromNowOnSystem::OnUpdateCount(std::string_view questKey, double amount) {
  (*Quests().DailyFromNowOnDic)[questKey] = {std::string(questKey), amount};
}

void QuestGoalCheckSystem::OnCheckDailyQuestClear(std::string_view questKey) {
  const QuestDailyInfo* info = QuestDataInfoSystem::GetDailyInfo(questKey);
  QuestCheckData* quest = QuestDailySystem::GetDailyQuestData(questKey);
  if (!info || !quest) return;
  const bool isClear = Quest::FromNowOnSystem::GetDataCount(questKey) >= info->Conditon_Count;
  if (isClear && !quest->IsClear) ShowQuestDots(NewIconObjectEnum::Quest_Daily_Tab);
  quest->IsClear = isClear;
}

// --- Rewards

QuestCheckData* QuestDailySystem::GetDailyQuestData(std::string_view questKey) {
  return FindOrReport(*Quests().DailyQuestDic, questKey, "GetDailyQuestData Fault : ");
}

std::optional<ItemList> QuestDailySystem::OnClaimReward(std::string_view questKey) {
  const QuestDailyInfo* info = QuestDataInfoSystem::GetDailyInfo(questKey);
  QuestCheckData* quest = GetDailyQuestData(questKey);
  if (!info || !quest || !quest->IsClear || quest->IsClaim) return std::nullopt;
  quest->IsClaim = true;
  Quests().DailyBonusPoint += kPointsOfAQuest;
  ItemList items = ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(info->Reward_Item_Pack_Key);
  QuestTracker::Set(QuestConditionTargetEnum::Clear_Quest_Count, 1, QuestAddType::Add);
  return items;
}

int QuestDailyAllClaimSystem::OnAllClaim() {
  int claimed = 0;
  for (const auto& [key, info] : QuestDailySTO::GetInstance().InfoDic)
    if (const std::optional<ItemList> items = QuestDailySystem::OnClaimReward(key)) {
      ++claimed;
      Alert::ItemGet::ToastList(*items);
    }
  return claimed;
}

bool QuestAdCheckSystem::IsDailyQuestAdClaimed(std::string_view questKey) {
  const QuestCheckData* quest = QuestDailySystem::GetDailyQuestData(questKey);
  return !quest || quest->IsAdClaim;
}

std::optional<ItemList> QuestAdCheckSystem::OnClaimAdReward(std::string_view questKey) {
  const QuestDailyInfo* info = QuestDataInfoSystem::GetDailyInfo(questKey);
  if (!info || IsDailyQuestAdClaimed(questKey)) return std::nullopt;
  QuestCheckData& quest = *QuestDailySystem::GetDailyQuestData(questKey);
  quest.IsAdClaim = quest.IsClaim;  // stays false if a new day began during the advertisement
  ServerManager::GetInstance().EventLogSys.OnAdQuestClaimLog(questKey);
  return ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(info->Ad_Reward_Pack_Key);
}

// --- Chests

int QuestDailyBonusSystem::GetDailyBonusPoint() {
  return Quests().DailyBonusPoint;
}

bool QuestDailyBonusSystem::IsClaimOrNew(std::string_view bonusKey) {
  return Quests().DailyBonusClaimDic[bonusKey];
}

bool QuestDailyBonusSystem::IsClear(std::string_view bonusKey) {
  const QuestDailyBonusInfo* info = QuestDataInfoSystem::GetDailyBonusInfo(bonusKey);
  return info && GetDailyBonusPoint() >= info->Clear_Point;
}

std::optional<ItemList> QuestDailyBonusSystem::OnClaimed(std::string_view bonusKey) {
  if (!IsClear(bonusKey) || IsClaimOrNew(bonusKey)) return std::nullopt;
  Quests().DailyBonusClaimDic[bonusKey] = true;
  return ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(
      QuestDataInfoSystem::GetDailyBonusInfo(bonusKey)->Reward_Item_Pack_Key);
}

}  // namespace Tessera
