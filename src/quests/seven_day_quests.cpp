#include "quests/seven_day_quests.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/server_manager.h"
#include "battle/stage/stage_levels.h"
#include "core/data/find_or_report.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_date_time.h"
#include "growth/relics/artifacts.h"
#include "items/item_adding.h"
#include "quests/quest_info.h"

namespace Tessera {

namespace {

constexpr double kDay = 86400;

QuestData& Quests() {
  return *GetData::PlayerQuestData();
}

void StartOnce() {
  if (!Quests().SevenDayStartDateTime.IsSet()) Quests().SevenDayStartDateTime = GetDateTime::GetServerTime();
}

// Returns the number of the calendar day. So the second day of quests begins at midnight, not 24 hours after
// the start.
int64_t DayNumber(DateTime time) {
  return time.Ticks() / (int64_t(kDay) * DateTime::kTicksPerSecond);
}

const SevenDayQuestPlayRowData* RecordOf(std::string_view questKey) {
  return Quests().SevenDayQuestPlayDic.Find(questKey);
}

// Whether a quest's goal is reached as soon as the quest opens, whatever the quest has counted. This is true
// for logging in and for a stage that the player has already reached. It is also true for quests of type
// From_Now_On that need relics to be improved or summoned, if all relics are at their maximum level.
bool IsAlreadyReached(const SevenDayQuestInfo& info) {
  using enum QuestConditionTargetEnum;
  const QuestConditionTargetEnum target = info.Condition_Target_Type;
  if (target == Game_Online_Count) return true;
  if (info.Condition_Time_Type == QuestConditionTimeEnum::All)
    return target == Stage_Clear_Index_No && StageDataInfoSystem::GetMaxPlayStage() >= info.Conditon_Count;
  return (target == Artifact_Up_Count || target == Gacha_Artifact_Count) && ItemArtifactSystem::IsAllMax();
}

void Open(const std::string& questKey, const SevenDayQuestInfo& info) {
  SevenDayQuestPlayRowData& record = Quests().SevenDayQuestPlayDic[questKey];
  if (info.Condition_Time_Type == QuestConditionTimeEnum::From_Now_On)
    Quests().SevenDayFromNowOnCountDic[questKey];  // creates the counter
  if (IsAlreadyReached(info)) record.IsGoal = true;
  QuestSevenDayGoalSystem::OnCheckGoalAndSetClear(questKey);
}

}  // namespace

// --- Days

void QuestSevenDayStartSystem::OnCheckSetDay() {
  StartOnce();
  const int today = QuestSevenDayRecordSystem::GetCurrentPlayDay();
  for (const auto& [key, info] : SevenDayQuestSTO::GetInstance().InfoDic)
    if (info.Day > Quests().SevenDaySetDay && info.Day <= today) Open(key, info);
}

int QuestSevenDayRecordSystem::GetCurrentPlayDay() {
  const DateTime start = Quests().SevenDayStartDateTime;
  if (!start.IsSet()) return 0;
  const int64_t day = DayNumber(GetDateTime::GetServerTime()) - DayNumber(start) + 1;
  // If the clock was wrong when the seven-day quests started, the saved start may be in the future. Then the
  // number of days played is used instead of the date.
  return int(std::clamp<int64_t>(day < 1 ? GetData::Player()->PlayDays : day, 1,
                                 SettingSTO::SevenDayQuestTotalDays));
}

double QuestSevenDayRecordSystem::GetEndDateTime() {
  return SecondsBetween(GetDateTime::GetServerTime(),
                        Quests().SevenDayStartDateTime.AddDays(SettingSTO::SevenDayQuestFinishDays));
}

bool QuestSevenDayCheckSystem::IsDayCome(int day) {
  return QuestSevenDayRecordSystem::GetCurrentPlayDay() >= day;
}

bool QuestSevenDayCheckSystem::IsOverEndDay() {
  StartOnce();
  const double seconds = SecondsBetween(Quests().SevenDayStartDateTime, GetDateTime::GetServerTime());
  return int(seconds / kDay) > SettingSTO::SevenDayQuestFinishDays;
}

// --- Goals

const SevenDayQuestInfo& QuestSevenDayInfoSystem::GetSevenDayQuestInfo(std::string_view questKey) {
  static const SevenDayQuestInfo none;
  const auto* info =
      FindOrReport(SevenDayQuestSTO::GetInstance().InfoDic, questKey, "GetSevenDayQuestInfo Fault : ");
  return info ? *info : none;
}

const SevenDayQuestBonusInfo& QuestSevenDayInfoSystem::GetSevenDayQuestBonusInfo(std::string_view bonusKey) {
  static const SevenDayQuestBonusInfo none;
  const auto* info =
      FindOrReport(SevenDayQuestSTO::GetInstance().BonusDic, bonusKey, "GetSevenDayQuestBonusInfo Fault : ");
  return info ? *info : none;
}

double QuestSevenDayGoalSystem::GetCurrentCount(std::string_view questKey) {
  const SevenDayQuestInfo& info = QuestSevenDayInfoSystem::GetSevenDayQuestInfo(questKey);
  switch (info.Condition_Time_Type) {
    case QuestConditionTimeEnum::All:
      return QuestAccumulateRecordSystem::GetAccumulateData(info.Condition_Target_Type);
    case QuestConditionTimeEnum::From_Now_On:
      return QuestSevenDayFromNowOnSystem::GetFromNowOnPlayCount(questKey);
    case QuestConditionTimeEnum::None:
      break;
  }
  return 0;
}

void QuestSevenDayGoalSystem::OnCheckGoalAndSetClear(std::string_view questKey) {
  SevenDayQuestPlayRowData* record = Quests().SevenDayQuestPlayDic.Find(questKey);
  if (record && QuestSevenDayCheckSystem::IsGoal(questKey)) record->IsGoal = true;
}

bool QuestSevenDayCheckSystem::IsGoal(std::string_view questKey) {
  const SevenDayQuestPlayRowData* record = RecordOf(questKey);
  if (record && record->IsGoal) return true;
  const SevenDayQuestInfo& info = QuestSevenDayInfoSystem::GetSevenDayQuestInfo(questKey);
  return info.Condition_Time_Type != QuestConditionTimeEnum::None &&
         QuestSevenDayGoalSystem::GetCurrentCount(questKey) >= info.Conditon_Count;
}

double QuestSevenDayFromNowOnSystem::GetFromNowOnPlayCount(std::string_view questKey) {
  const double* count = Quests().SevenDayFromNowOnCountDic.Find(questKey);
  return count ? *count : 0;
}

void QuestSevenDayFromNowOnSystem::OnCheckQuestTrackerSetCount(QuestConditionTargetEnum target, double amount,
                                                               QuestAddType addType) {
  for (auto& [questKey, count] : Quests().SevenDayFromNowOnCountDic) {
    const SevenDayQuestInfo* info = SevenDayQuestSTO::GetInstance().InfoDic.Find(questKey);
    if (!info || info->Condition_Target_Type != target) continue;
    if (const auto* record = RecordOf(questKey); !record || record->IsClaimAndClear) continue;
    count = amount + (addType == QuestAddType::Add ? count : 0);
  }
}

// --- Rewards

bool QuestSevenDayCheckSystem::IsClaimedAndClear(std::string_view questKey) {
  const SevenDayQuestPlayRowData* record = RecordOf(questKey);
  return !record || record->IsClaimAndClear;
}

bool QuestSevenDayCheckSystem::IsHavePossibleClaim() {
  // Searches the table, because a quest that an update has removed can't be claimed any more.
  return std::ranges::any_of(SevenDayQuestSTO::GetInstance().InfoDic, [](const auto& quest) {
    return !IsClaimedAndClear(quest.first) && IsGoal(quest.first);
  });
}

std::optional<ItemList> QuestSevenDayClaimSystem::OnClaim(std::string_view questKey) {
  if (QuestSevenDayCheckSystem::IsClaimedAndClear(questKey) || !QuestSevenDayCheckSystem::IsGoal(questKey))
    return std::nullopt;
  Quests().SevenDayQuestPlayDic[questKey].IsClaimAndClear = true;
  ServerManager::GetInstance().EventLogSys.OnSevenDayQuestClaim(questKey);
  return ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(
      QuestSevenDayInfoSystem::GetSevenDayQuestInfo(questKey).Reward_Item_Pack_Key);
}

// --- Chests

int QuestSevenDayRecordSystem::GetClearBonusPoint() {
  return int(std::ranges::count_if(Quests().SevenDayQuestPlayDic,
                                   [](const auto& record) { return record.second.IsClaimAndClear; }));
}

bool QuestSevenDayCheckSystem::IsClaimedBonus(std::string_view bonusKey) {
  return std::ranges::find(Quests().SevenDayQuestBonusClaimList, bonusKey) !=
         Quests().SevenDayQuestBonusClaimList.end();
}

bool QuestSevenDayCheckSystem::IsPossibleBonus(std::string_view bonusKey) {
  return QuestSevenDayRecordSystem::GetClearBonusPoint() >=
         QuestSevenDayInfoSystem::GetSevenDayQuestBonusInfo(bonusKey).Clear_Point;
}

std::optional<ItemList> QuestSevenDayClaimSystem::OnClaimBonus(std::string_view bonusKey) {
  if (QuestSevenDayCheckSystem::IsClaimedBonus(bonusKey) ||
      !QuestSevenDayCheckSystem::IsPossibleBonus(bonusKey))
    return std::nullopt;
  Quests().SevenDayQuestBonusClaimList.emplace_back(bonusKey);
  return ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(
      QuestSevenDayInfoSystem::GetSevenDayQuestBonusInfo(bonusKey).Reward_Item_Pack_Key);
}

}  // namespace Tessera
