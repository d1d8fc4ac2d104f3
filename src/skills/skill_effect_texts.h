// What a skill does, in words and numbers.
#pragma once

#include <string>
#include <string_view>

namespace Tessera::SkillEffectTextSystem {

// At a level. How often an active skill strikes is told for the player's own level of it.
std::string GetSkillLevelEffectText(std::string_view skillItemKey, int skillLevel);

}  // namespace Tessera::SkillEffectTextSystem
