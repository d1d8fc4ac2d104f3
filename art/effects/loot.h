// Loot that a beaten monster leaves on the ground.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

// Both functions paint above (0,0), up to a height of 45.
void PaintCoin(Sheet& sheet);
void PaintExperience(Sheet& sheet);

}  // namespace Tessera::Art
