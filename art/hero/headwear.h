// What hair, hats, ears and horns have in common: how they take the light, and the touches that finish them.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

// From the largest mass to the gems.
inline constexpr Shading kBig{.08, .04, 3.5};
inline constexpr Shading kMiddle{.14, .08, 3.5};
// Not inline: other headers have a kSmall too, and the linker would keep one of them for all.
constexpr Shading kSmall{.22, .10, 2.2};
inline constexpr Shading kGem{.2, .1, 3, .8};
inline constexpr Shading kHairLight{.07, .035, 3.5, 0, 1, .6};

// The same shape on both sides of the head.
void Pair(Sheet& sheet, const char* points, double x, double y, QColor colour, Shading shading = kMiddle);
// Thin lines in a darker shade of what they lie on: strands, folds, seams.
void Creases(Sheet& sheet, QColor colour, std::initializer_list<const char*> lines, double width = 3.5);
// The broken stroke of light on the crown of the head.
void Shine(Sheet& sheet, QColor colour, std::initializer_list<const char*> strokes);

}  // namespace Tessera::Art
