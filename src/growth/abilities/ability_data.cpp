#include "growth/abilities/ability_data.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "engine/log.h"
#include "engine/numbers.h"
#include "quests/quest_tracker.h"

namespace Tessera {

namespace {

AbilityInventoryData* EntryOf(std::string_view abilityKey) {
  PlayerTitleData* title = GetData::PlayerTitleData();
  return title && title->AbilityInventoryDic ? title->AbilityInventoryDic->Find(abilityKey) : nullptr;
}

}  // namespace

const AbilityInfo* AbilitySTOSystem::GetAbilityInfo(std::string_view abilityKey) {
  const AbilitySTO& table = AbilitySTO::GetInstance();
  if (const AbilityInfo* gold = table.GoldUpDic.Find(abilityKey)) return gold;
  return FindOrReport(table.StatPointUpDic, abilityKey, "GetAbilityInfo Fault Key : ");
}

bool AbilitySTOSystem::IsGold(std::string_view abilityKey) {
  return AbilitySTO::GetInstance().GoldUpDic.Has(abilityKey);
}

int64_t AbilitySTOSystem::GetUpgradeNeedStatPointAmount(std::string_view abilityKey, int perCount) {
  const AbilityInfo* info = FindOrReport(AbilitySTO::GetInstance().StatPointUpDic, abilityKey,
                                         "GetUpgradeNeedStatPointAmount Fault Key : ");
  return info ? ToInteger(info->Upgrade_Need_Item_Fomula_Start * perCount) : 0;
}

int AbilityInventoryDataSystem::GetAbilityLevel(std::string_view abilityKey) {
  if (const AbilityInventoryData* ability = EntryOf(abilityKey)) return ability->Level;
  LogError("GetAbilityLevel Fault Key : " + std::string(abilityKey));
  return -1;
}

AbilityInventoryData* AbilityInventoryDataSystem::GetAbilityInventoryData(std::string_view abilityKey) {
  AbilityInventoryData* ability = EntryOf(abilityKey);
  if (!ability) CustomLog::ErrorStop("GetAbilityInventoryData > fault Key >" + std::string(abilityKey));
  return ability;
}

int AbilityLevels::GetRemainToMaxLevel(std::string_view abilityKey, int upgradePerCount) {
  const AbilityInfo* info = AbilitySTOSystem::GetAbilityInfo(abilityKey);
  const AbilityInventoryData* ability = AbilityInventoryDataSystem::GetAbilityInventoryData(abilityKey);
  return info && ability ? std::min(upgradePerCount, info->Upgrade_Max_Level - ability->Level) : 0;
}

void AbilityLevels::OnAbilityUpgrade(std::string_view abilityKey, int level) {
  if (auto* ability = AbilityInventoryDataSystem::GetAbilityInventoryData(abilityKey))
    ability->Level += level;
}

bool AbilityStatPointResetSystem::IsAnyPointSpent() {
  return std::ranges::any_of(*GetData::PlayerTitleData()->AbilityInventoryDic, [](const auto& ability) {
    return ability.first.find("Stat_Point") != std::string::npos && ability.second.Level > 0;
  });
}

void AbilityStatPointResetSystem::OnInventoryReset() {
  for (auto& [key, ability] : *GetData::PlayerTitleData()->AbilityInventoryDic)
    if (key.find("Stat_Point") != key.npos) ability.Level = 0;
}

void AbilityQuestTrackingSystem::OnSetQuestAddUpgradeStatCount(std::string_view abilityKey) {
  using enum QuestConditionTargetEnum;
  constexpr std::pair<std::string_view, QuestConditionTargetEnum> kTargets[] = {
      {"Ability_Gold_AttackStat", Gold_Up_Atk_Count},
      {"Ability_Gold_CriticalChancePerStat", Gold_Up_Cri_Count},
      {"Ability_Gold_CriticalAttackPerStat", Gold_Up_Cri_Atk_Count},
      {"Ability_Gold_GetGoldPerStat", Gold_Up_Gold_Count},
      {"Ability_Gold_GetExpPerStat", Gold_Up_Exp_Count},
      {"Ability_Gold_GetTreasureChancePerStat", Gold_Up_Box_Count},
      {"Ability_Stat_Point_AttackStat", Lv_Point_Up_Atk_Count},
  };
  for (const auto& [key, target] : kTargets)
    if (key == abilityKey)
      QuestTracker::Set(target, AbilityInventoryDataSystem::GetAbilityLevel(key), QuestAddType::Current);
}

}  // namespace Tessera
