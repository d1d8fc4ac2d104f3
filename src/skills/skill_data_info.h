// Rows of the skill table, and what the player has made of his skills: which he owns, how far they are and
// what the next level costs.
#pragma once

#include <string>
#include <string_view>

#include "items/item_records.h"
#include "skills/skill_tables.h"

namespace Tessera {

// Skills of both kinds lie in one inventory; their keys tell them apart.
bool IsActiveSkill(std::string_view skillKey);
bool IsPassiveSkill(std::string_view skillKey);

// Unknown keys are reported and give an empty answer.
namespace SkillDataInfoSystem {
const ActiveSkillInfo& GetActiveSkillInfo(std::string_view skillKey);
const PassiveSkillInfo* GetPassiveSkillInfo(std::string_view skillKey);
std::string GetSkillName(std::string_view skillItemKey);
int GetMaxLevel(std::string_view skillKey);

ItemInventoryData* GetSkillInventoryData(std::string_view skillItemKey);
bool IsHaveSkillFromInventory(std::string_view skillItemKey);
int GetSkillLevel(std::string_view skillItemKey);
// What the next level costs.
ItemList GetSkillUpgradeNeedItemList(std::string_view skillItemKey);
// The first level makes the skill the player's own.
void SetSkillLevelUp(std::string_view skillItemKey);
}  // namespace SkillDataInfoSystem

namespace SkillCheckSystem {
bool IsGet(std::string_view skillKey);
bool IsMax(std::string_view skillKey);
// Whether the next level can be paid; there need not be one.
bool IsUpgradePossible(std::string_view skillItemKey);
}  // namespace SkillCheckSystem

}  // namespace Tessera
