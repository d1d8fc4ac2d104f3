// Shadings and finishing touches for hair, hats, ears and horns.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

inline constexpr Shading kBig{.08, .04, 3.5};
inline constexpr Shading kMiddle{.14, .08, 3.5};
// Not inline: other headers define a kSmall, too, and the linker would use only one of them in all files.
constexpr Shading kSmall{.22, .10, 2.2};
inline constexpr Shading kGem{.2, .1, 3, .8};
inline constexpr Shading kHairLight{.07, .035, 3.5, 0, 1, .6};

// Paints a shape and its mirror image on the two sides of the head.
void Pair(Sheet& sheet, const char* points, double x, double y, QColor colour, Shading shading = kMiddle);
// Thin lines in a darker shade of `colour`: strands, folds, seams.
void Creases(Sheet& sheet, QColor colour, std::initializer_list<const char*> lines, double width = 3.5);
// Paints strokes of light on hair or on a hat.
void Shine(Sheet& sheet, QColor colour, std::initializer_list<const char*> strokes);

}  // namespace Tessera::Art
