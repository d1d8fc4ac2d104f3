#pragma once

#include <string>
#include <string_view>

namespace Tessera::SkillEffectTextSystem {

// Describes the skill at `skillLevel`. The number of hits is always that of the player's own level.
std::string GetSkillLevelEffectText(std::string_view skillItemKey, int skillLevel);

}  // namespace Tessera::SkillEffectTextSystem
