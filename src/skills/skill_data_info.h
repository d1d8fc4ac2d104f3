// Rows of the skill table and the levels of the player's skills.
#pragma once

#include <string_view>

#include "skills/skill_tables.h"

namespace Tessera {

namespace SkillDataInfoSystem {
// A key without a row is reported; an active one gives an empty row, a passive one nullptr.
const ActiveSkillInfo& GetActiveSkillInfo(std::string_view skillKey);
const PassiveSkillInfo* GetPassiveSkillInfo(std::string_view skillKey);
// 0 and a report for a skill that isn't in the inventory.
int GetSkillLevel(std::string_view skillItemKey);
}  // namespace SkillDataInfoSystem

}  // namespace Tessera
