// Soft monsters: slime, jelly and ghost.
#include "art/monsters/species.h"

namespace Tessera::Art {

void DrawSlime(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("6,-172! 12,-146 50,-126 88,-84 108,-34 92,-4 40,4 0,2 -40,4 -92,-4 -108,-34 "
                         "-90,-84 -52,-126 -16,-142"),
              look.main, {.09, .04, 3.5});
  sheet.Atop([&](QPainter&) { sheet.Glow(10, -16, 92, Light(look.main, 3), .85, .5); });
  for (Point bubble : {Point(62, -60), Point(74, -38), Point(50, -26), Point(-74, -30)}) {
    sheet.Flat(Ellipse(bubble.x(), bubble.y(), 7, 7), WithAlpha(Qt::white, .35));
    sheet.Flat(Ellipse(bubble.x() - 2, bubble.y() - 2, 2.5, 2.5), WithAlpha(Qt::white, .9));
  }
  sheet.Flat(Ellipse(-48, -112, 20, 9, -38), WithAlpha(Qt::white, .85));
  sheet.Flat(Ellipse(-72, -88, 7, 5, -50), WithAlpha(Qt::white, .85));
  AngryEyes(sheet, {-50, -66}, {16, -66}, 19, look.eye, look.main);
  FangedMouth(sheet, {-17, -20});
}

void DrawJelly(Sheet& sheet, const Look& look) {
  for (const char* arm : {"-62,-96! -86,-60 -56,-34 -78,2!", "-28,-92! -42,-52 -14,-30 -30,10!",
                          "12,-92! 4,-48 30,-32 16,14!", "48,-94! 46,-50 74,-36 62,4!"})
    Tendril(sheet, Silhouette(arm, false), look.second, 15);
  sheet.Shape(
      Silhouette("-112,-112 -104,-164 -60,-210 0,-224 60,-210 104,-164 112,-112 92,-88! 70,-100 46,-80! "
                 "22,-98 0,-78! -24,-98 -46,-80! -70,-100 -92,-88!"),
      look.main, kMass);
  for (Point spot : {Point(44, -184), Point(78, -148), Point(8, -204)})
    sheet.Flat(Ellipse(spot.x(), spot.y(), 13, 9, 30), WithAlpha(look.accent, .85));
  sheet.Flat(Ellipse(-56, -186, 24, 9, -38), WithAlpha(Qt::white, .75));
  AngryEyes(sheet, {-46, -140}, {20, -140}, 19, look.eye, look.main);
  FangedMouth(sheet, {-14, -104}, .7);
}

void DrawGhost(Sheet& sheet, const Look& look) {
  sheet.Shape(
      Silhouette("-70,-150 -50,-204 0,-222 52,-204 74,-150 78,-90 98,-46 138,-34! 108,-6 70,-14 50,-30! "
                 "34,2 12,-24! -10,6 -28,-20! -50,8 -66,-24! -80,-80"),
      look.main, kMass);
  sheet.Shape(Silhouette("-64,-124 -100,-136 -124,-112 -112,-96 -88,-98 -66,-88!"), look.main, kLimb);
  sheet.Shape(Silhouette("58,-112 92,-132 118,-116 108,-96 84,-92 62,-78!"), look.main, kLimb);
  for (double x : {-36., 20.}) {
    sheet.Flat(Ellipse(x, -146, 21, 27), kInk);
    sheet.Flat(Ellipse(x - 4, -142, 11, 14), look.eye);
    sheet.Flat(Ellipse(x - 7, -148, 4, 5), Qt::white);
  }
  sheet.Line(Silhouette("-64,-184! -20,-168!", false), kInk, 7);
  sheet.Line(Silhouette("48,-184! 4,-168!", false), kInk, 7);
  ToothedMaw(sheet, {-10, -94}, 66, 40, 4);
  for (double x : {-56., 42.}) sheet.Flat(Ellipse(x, -114, 11, 6), WithAlpha(look.accent, .7));
}

}  // namespace Tessera::Art
