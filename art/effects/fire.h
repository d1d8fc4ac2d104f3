#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

void PaintFlame(Sheet& sheet, double share);  // about 100 wide, 130 up from (0,0); loops for `share` 0 to 1
void PaintFallingStar(Sheet& sheet);          // 80 x 170: a glowing rock at (0,0), its tail above it

}  // namespace Tessera::Art
