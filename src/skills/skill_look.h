// How a skill looks in a list: its name and picture on the ground of its grade, and how far the player has
// brought it.
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/widgets.h"

namespace Tessera {

// `series` is one of those that are numbered by grade: "Kit/Tile_" or "Kit/Stage_".
void ShowSkillLook(std::string_view skillKey, Text& name, Image& icon, Image& ground,
                   std::string_view series);
std::string SkillLevelText(std::string_view skillKey);

}  // namespace Tessera
