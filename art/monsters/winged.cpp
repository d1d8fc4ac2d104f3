// Flying monsters; the ground below them is at y 0.
#include "art/monsters/species.h"

namespace Tessera::Art {

void DrawBat(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.}) BatWing(sheet, {side * 36, -98}, side, 1, look.second, Light(look.main, .4));
  for (double side : {-1., 1.}) {
    sheet.Shape(Moved(Silhouette("-24,14! -12,-40 22,-76! 34,-30 22,20!"), side * 34, -134, 0, side, 1),
                look.main, kLimb);
    sheet.Flat(Moved(Silhouette("-8,8! 0,-26 18,-50! 22,-20 14,12!"), side * 34, -134, 0, side, 1),
               look.accent);
  }
  sheet.Shape(
      Silhouette("-62,-110 -40,-146 0,-158 40,-146 62,-110 64,-74 80,-66! 60,-52 58,-34! 36,-32 24,-12! "
                 "4,-22 -16,-10! -28,-28 -50,-28! -54,-48 -78,-60! -66,-76"),
      look.main, kMass);
  sheet.Flat(Ellipse(-30, -140, 15, 6, -24), WithAlpha(Qt::white, .5));
  AngryEyes(sheet, {-34, -98}, {18, -98}, 19, look.eye, look.main);
  FangedMouth(sheet, {-8, -50}, 1);
}

void DrawOwl(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("0,-52! 40,-58 74,-20 70,26 52,62! 44,40 28,58! 24,34 4,40!"), side * 56,
                      -98, 0, side, 1),
                look.second, kMass);
  for (double x : {-30., 26.}) Claws(sheet, {x - 12, -16}, {13, 0}, 3, .6);
  sheet.Shape(
      Silhouette("-96,-224! -44,-200 0,-196 44,-200 96,-224! 88,-176 90,-110 70,-40 30,-12 -30,-12 -70,-40 "
                 "-90,-110 -88,-176"),
      look.main, kMass);
  sheet.Shape(Silhouette("-46,-94 0,-104 46,-94 50,-52 26,-20 -26,-20 -50,-52"), look.accent, kLimb);
  for (Point row : {Point(-24, -74), Point(0, -78), Point(24, -74), Point(-12, -50), Point(12, -50)})
    sheet.Line(Silhouette("-9,-4! 0,5 9,-4!", false).translated(row), Dark(look.accent, 1.6), 4);
  for (double x : {-42., 34.}) sheet.Shape(Ellipse(x, -146, 43, 42), Light(look.main, 1.4), kLimb);
  AngryEyes(sheet, {-42, -146}, {32, -146}, 26, look.eye, look.main);
  sheet.Shape(Silhouette("-20,-136! -6,-142 10,-136! 4,-108 -10,-94! -18,-112"), "#ffb02e", kSmall);
}

void DrawHornet(Sheet& sheet, const Look& look) {
  for (double degrees : {-18., 22.})
    sheet.Shape(Moved(Silhouette("0,0! -20,-44 -4,-104 32,-112 46,-70 26,-20"), 26, -136, degrees),
                Mix(look.accent, Qt::white, .55), kMass);
  sheet.Shape(Silhouette("108,-66! 146,-22! 92,-36!"), "#4a3050", kSmall);
  const Path body = Silhouette("-10,-134 44,-140 96,-110 118,-64 104,-30 60,-28 8,-50 -20,-90");
  sheet.Shape(body, look.main, kMass);
  for (const char* band : {"20,-150! 44,-150! 24,-30! 0,-30!", "64,-150! 92,-140! 62,-10! 36,-20!",
                           "108,-130! 132,-100! 100,-10! 80,-16!"})
    sheet.Flat(Silhouette(band).intersected(body), look.second);
  sheet.Line(body, Mix(Dark(look.main, 1.9), kInk, .55), 3.5);
  for (double x : {-16., 18.})
    Tendril(sheet, Silhouette("0,-50! -10,-30 2,-12!", false).translated(x, 0), look.second, 7);
  for (double x : {-76., -24.}) {
    Tendril(sheet, Silhouette("0,-164! -8,-196 -30,-206!", false).translated(x, 0), look.second, 7);
    sheet.Shape(Ellipse(x - 30, -206, 10, 10), look.accent, kSmall);
  }
  sheet.Shape(Silhouette("-46,-178 4,-160 20,-114 -4,-70 -50,-58 -98,-74 -114,-116 -96,-162"), look.main,
              kMass);
  AngryEyes(sheet, {-80, -122}, {-24, -122}, 20, look.eye, look.second);
  FangedMouth(sheet, {-52, -82}, .8);
}

}  // namespace Tessera::Art
