#include "art/effects/loot.h"

namespace Tessera::Art {

void PaintCoin(Sheet& sheet) {
  sheet.Shape(Ellipse(2, -20, 21, 21), "#d88a1e", {.line = 2});
  sheet.Shape(Ellipse(-1, -22, 21, 21), "#ffc93a", {.shadow = .12, .line = 2});
  sheet.Line(Ellipse(-1, -22, 14.5, 14.5), "#e09a22", 2.4);
  sheet.Flat(Star(-1, -21.5, 10, 5, .5), QColor("#e8a024"));
  sheet.Flat(Star(-2, -22.5, 9, 5, .5), QColor("#fff0a0"));
  sheet.Flat(Ellipse(-9, -33, 5, 2.6, -40), WithAlpha(Qt::white, .9));
}

void PaintExperience(Sheet& sheet) {
  sheet.Shape(Ellipse(0, -24, 17, 17), "#4fd85a", {.line = 2});
  sheet.Flat(Ellipse(-3, -27, 11, 11), WithAlpha("#c8ff9a", .8));
  sheet.Flat(Star(0, -24, 12, 4, .34), Qt::white);
}

}  // namespace Tessera::Art
