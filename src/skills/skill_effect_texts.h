#pragma once

#include <string>
#include <string_view>

namespace Tessera::SkillEffectTextSystem {

// Describes the skill at `skillLevel`, except that the number of hits is always that of the skill's current
// level.
std::string GetSkillLevelEffectText(std::string_view skillItemKey, int skillLevel);

}  // namespace Tessera::SkillEffectTextSystem
