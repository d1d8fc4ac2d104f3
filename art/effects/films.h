// Effects whose shape changes while they run. `share` is the way through the film, 0 to 1; those that are
// said to loop end where they begin.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

// The cut of a blade, towards the left.
struct SlashStyle {
  double from, span;  // degrees; 180 is left, positive spans run clockwise
  double radius, width;
  double flatness, tilt;  // height for each width, then turned by this many degrees
  QColor colour;
};
void PaintSlash(Sheet& sheet, const SlashStyle& style, double share);

void PaintTornado(Sheet& sheet, QColor colour, double share);  // 100 wide, 250 up from (0,0); loops
void PaintStars(Sheet& sheet, QColor colour, double share);    // 76 x 34: stars that circle a head; loops

}  // namespace Tessera::Art
