// What a skill does, in words and numbers.
#pragma once

#include <string>
#include <string_view>

namespace Tessera::SkillEffectTextSystem {

// At the given level; a number that another level changes is followed by the one it becomes. How often an
// active skill strikes is told for the player's own level of it.
std::string GetSkillLevelEffectText(std::string_view skillItemKey, int skillLevel, int nextLevel = 0);
std::string GetActiveEffectText(std::string_view skillItemKey, int skillLevel, int nextLevel = 0);
std::string GetPassiveEffectText(std::string_view skillItemKey, int skillLevel, int nextLevel = 0);

}  // namespace Tessera::SkillEffectTextSystem
