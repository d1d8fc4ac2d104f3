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

void PaintGem(Sheet& sheet) {
  sheet.Shape(Silhouette("-24,-30! -14,-45! 14,-45! 24,-30! 0,-2!"), "#3fb4f8", {.shadow = .1, .line = 2});
  sheet.Flat(Silhouette("-24,-30! -14,-45! -9,-30!"), WithAlpha("#d4f6ff", .9));
  sheet.Flat(Silhouette("-9,-30! 0,-45! 9,-30!"), WithAlpha("#a4e8ff", .9));
  sheet.Flat(Silhouette("9,-30! 24,-30! 0,-2!"), WithAlpha("#2a6ad8", .6));
  sheet.Flat(Silhouette("-24,-30! -9,-30! 0,-2!"), WithAlpha("#8ae0ff", .6));
  sheet.Flat(Star(-12, -38, 8, 4, .25), Qt::white);
}

void PaintExperience(Sheet& sheet) {
  sheet.Shape(Ellipse(0, -24, 17, 17), "#4fd85a", {.line = 2});
  sheet.Flat(Ellipse(-3, -27, 11, 11), WithAlpha("#c8ff9a", .8));
  sheet.Flat(Star(0, -24, 12, 4, .34), Qt::white);
}

void PaintPouch(Sheet& sheet) {
  sheet.Shape(Silhouette("-13,-36! -24,-20 -20,-3 0,0 20,-3 24,-20 13,-36!"), "#c07a4a", {.line = 2});
  sheet.Shape(Silhouette("-13,-37! -18,-50! -6,-46! 0,-53! 7,-46! 18,-50! 13,-37!"), "#dc9a62", {.line = 2});
  sheet.Shape(RoundedBox(-16, -40, 32, 7, 3.5), "#ffd04a", {.line = 2});
  sheet.Flat(Star(0, -17, 10, 5, .5), QColor("#ffe08a"));
}

void PaintBox(Sheet& sheet) {
  sheet.Shape(RoundedBox(-29, -28, 58, 28, 4), "#a8623a", {.line = 2});
  sheet.Shape(Silhouette("-31,-26! -30,-44 -18,-52 18,-52 30,-44 31,-26!"), "#c87a44", {.line = 2});
  for (int x : {-23, 14}) sheet.Shape(RoundedBox(x, -51, 9, 51, 2), "#ffc23a", {.line = 2});
  sheet.Shape(RoundedBox(-31, -30, 62, 7, 2), "#ffc23a", {.line = 2});
  sheet.Shape(RoundedBox(-8, -34, 16, 18, 4), "#ffe07a", {.line = 2});
  sheet.Flat(Ellipse(0, -26, 3, 4), kInk);
}

}  // namespace Tessera::Art
