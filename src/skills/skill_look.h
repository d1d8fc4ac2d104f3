// Shows a skill: its name, its icon, the background of its grade, and its level.
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/widgets.h"

namespace Tessera {

// `series` names a series of backgrounds that are numbered by grade: "Kit/Tile_" or "Kit/Stage_".
void ShowSkillLook(std::string_view skillKey, Text& name, Image& icon, Image& ground,
                   std::string_view series);
std::string SkillLevelText(std::string_view skillKey);

}  // namespace Tessera
