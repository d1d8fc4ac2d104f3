// What a beaten monster leaves on the ground. Loot belongs to the actors and has their contour.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

// All stand on (0,0) and are about 50 high.
void PaintCoin(Sheet& sheet);
void PaintExperience(Sheet& sheet);

}  // namespace Tessera::Art
