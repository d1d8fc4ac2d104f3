// What a skill does, in words and numbers.
#pragma once

#include <string>
#include <string_view>

namespace Tessera::SkillEffectTextSystem {

// At a level and at the next one: a number that differs is followed by the one it becomes. How often an
// active skill strikes is told for the player's own level of it.
std::string GetSkillLevelEffectText(std::string_view skillItemKey, int skillLevel, int nextLevel);

}  // namespace Tessera::SkillEffectTextSystem
