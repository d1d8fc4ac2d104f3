// What a skill does, in words and numbers.
#pragma once

#include <string>
#include <string_view>

namespace Tessera::SkillEffectTextSystem {

// At the given level. How often an active skill strikes is told for the player's own level of it.
std::string GetSkillLevelEffectText(std::string_view skillItemKey, int skillLevel);
std::string GetActiveEffectText(std::string_view skillItemKey, int skillLevel);
std::string GetPassiveEffectText(std::string_view skillItemKey, int skillLevel);

}  // namespace Tessera::SkillEffectTextSystem
