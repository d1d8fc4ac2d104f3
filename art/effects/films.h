// Effects whose shape changes while they run. `share` is the progress, from 0 to 1. Looping effects look the
// same at 0 and 1.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

// The trail of a blade that is swung to the left.
struct SlashStyle {
  double from, span;  // degrees; 180 is left, positive spans run clockwise
  double radius, width;
  double flatness, tilt;  // height divided by width, then a rotation in degrees
  QColor colour;
};
void PaintSlash(Sheet& sheet, const SlashStyle& style, double share);

void PaintTornado(Sheet& sheet, QColor colour, double share);  // 200 wide, 250 up from (0,0); loops
void PaintStars(Sheet& sheet, QColor colour, double share);    // 152 x 68: stars that circle a head; loops

}  // namespace Tessera::Art
