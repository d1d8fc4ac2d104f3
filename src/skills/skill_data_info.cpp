#include "skills/skill_data_info.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "stats/formulas/growth_formulas.h"

namespace Tessera {

namespace {

ItemInventoryData* FindOwn(std::string_view skillKey) {
  PlayerInventoryData* items = GetData::PlayerInventoryData();
  return items && items->SkillInventoryDic ? items->SkillInventoryDic->Find(skillKey) : nullptr;
}

void Report(std::string_view fault, std::string_view skillKey) {
  CustomLog::ErrorStop(std::string(fault) + std::string(skillKey));
}

}  // namespace

bool IsActiveSkill(std::string_view skillKey) {
  return skillKey.find("Active") != std::string_view::npos;
}
bool IsPassiveSkill(std::string_view skillKey) {
  return skillKey.find("Passive") != std::string_view::npos;
}

// --- The table

const ActiveSkillInfo& SkillDataInfoSystem::GetActiveSkillInfo(std::string_view skillKey) {
  static const ActiveSkillInfo none;
  if (const ActiveSkillInfo* info = SkillSTO::GetInstance().ActiveDic.Find(skillKey)) return *info;
  Report("Key Fault Skill > ", skillKey);
  return none;
}

const PassiveSkillInfo* SkillDataInfoSystem::GetPassiveSkillInfo(std::string_view skillKey) {
  return FindOrReport(SkillSTO::GetInstance().PassiveDic, skillKey, "Key Fault Skill > ");
}

std::string SkillDataInfoSystem::GetSkillName(std::string_view skillItemKey) {
  return ItemDataInfoSystem::GetItemName(skillItemKey);
}

int SkillDataInfoSystem::GetMaxLevel(std::string_view skillKey) {
  if (IsActiveSkill(skillKey)) return GetActiveSkillInfo(skillKey).Upgrade_Max_Level;
  if (!IsPassiveSkill(skillKey)) {
    Report("Key Fault > ", skillKey);
    return 0;
  }
  const PassiveSkillInfo* info = GetPassiveSkillInfo(skillKey);
  return info ? info->Upgrade_Max_Level : 0;
}

// --- The player's skills

ItemInventoryData* SkillDataInfoSystem::GetSkillInventoryData(std::string_view skillItemKey) {
  ItemInventoryData* skill = FindOwn(skillItemKey);
  if (!skill) Report("Fault Skill > ", skillItemKey);
  return skill;
}

bool SkillDataInfoSystem::IsHaveSkillFromInventory(std::string_view skillItemKey) {
  const ItemInventoryData* skill = GetSkillInventoryData(skillItemKey);
  return skill && skill->IsGet;
}

int SkillDataInfoSystem::GetSkillLevel(std::string_view skillItemKey) {
  if (const ItemInventoryData* skill = FindOwn(skillItemKey)) return skill->Level;
  Report("GetSkillLevel Fault Key : ", skillItemKey);
  return 0;
}

ItemList SkillDataInfoSystem::GetSkillUpgradeNeedItemList(std::string_view skillItemKey) {
  const int targetLevel = GetSkillLevel(skillItemKey) + 1;
  const auto line = [](std::string_view itemKey, int64_t amount) {
    ItemInventoryData need;
    need.ItemKey = itemKey;
    need.Amount = amount;
    return need;
  };

  const auto& special = SkillSTO::GetInstance().SkillUpdateTypeList;
  const auto row = std::ranges::find_if(special, [&](const SkillUpgradeTypeData& each) {
    return each.Skill_Key == skillItemKey && each.Skill_Target_Level == targetLevel;
  });
  if (row == special.end())
    return {
        line("Item_Skill_Stone", Calculation::CalculationSkillUpgradeSystem::GetSkillUpgradeSkillStoneAmount(
                                     skillItemKey, targetLevel))};
  ItemList needs;
  for (size_t i = 0; i < std::min(row->Need_Item_Keys.size(), row->Need_Item_Amounts.size()); ++i)
    needs.push_back(line(row->Need_Item_Keys[i], row->Need_Item_Amounts[i]));
  return needs;
}

void SkillDataInfoSystem::SetSkillLevelUp(std::string_view skillItemKey) {
  ItemInventoryData* skill = FindOwn(skillItemKey);
  if (!skill) return Report("SetSkillLevelUp Fault Key : ", skillItemKey);
  ++skill->Level;
  skill->IsGet = true;
}

// --- Checks

bool SkillCheckSystem::IsGet(std::string_view skillKey) {
  const ItemInventoryData* skill = FindOwn(skillKey);
  return skill && skill->IsGet;
}

bool SkillCheckSystem::IsMax(std::string_view skillKey) {
  return SkillDataInfoSystem::GetSkillLevel(skillKey) >= SkillDataInfoSystem::GetMaxLevel(skillKey);
}

bool SkillCheckSystem::IsUpgradePossible(std::string_view skillItemKey) {
  const ItemList needs = SkillDataInfoSystem::GetSkillUpgradeNeedItemList(skillItemKey);
  return !needs.empty() && ItemGetInventorySystem::IsEnoughItemList(needs);
}

}  // namespace Tessera
