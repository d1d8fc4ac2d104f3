// Functions for the skill table and the player's skills: which ones he owns, their levels, and the cost of
// the next level.
#pragma once

#include <string>
#include <string_view>

#include "items/item_records.h"
#include "skills/skill_tables.h"

namespace Tessera {

// Active and passive skills share one inventory. Their keys contain the kind.
bool IsActiveSkill(std::string_view skillKey);
bool IsPassiveSkill(std::string_view skillKey);

// Unknown keys are reported.
namespace SkillDataInfoSystem {
const ActiveSkillInfo& GetActiveSkillInfo(std::string_view skillKey);
const PassiveSkillInfo* GetPassiveSkillInfo(std::string_view skillKey);
std::string GetSkillName(std::string_view skillItemKey);
int GetMaxLevel(std::string_view skillKey);

ItemInventoryData* GetSkillInventoryData(std::string_view skillItemKey);
bool IsHaveSkillFromInventory(std::string_view skillItemKey);
int GetSkillLevel(std::string_view skillItemKey);
// Returns the cost of the next level.
ItemList GetSkillUpgradeNeedItemList(std::string_view skillItemKey);
// The first level also gives the player the skill.
void SetSkillLevelUp(std::string_view skillItemKey);
}  // namespace SkillDataInfoSystem

namespace SkillCheckSystem {
bool IsGet(std::string_view skillKey);
bool IsMax(std::string_view skillKey);
// Whether the player can pay for another level. Doesn't check the maximum level.
bool IsUpgradePossible(std::string_view skillItemKey);
}  // namespace SkillCheckSystem

}  // namespace Tessera
