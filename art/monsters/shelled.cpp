// The beetle, the crab, the snail and the puffer fish.
#include "art/monsters/species.h"

namespace Tessera::Art {

void DrawBeetle(Sheet& sheet, const Look& look) {
  for (const char* leg :
       {"-40,-40! -70,-34 -76,2!", "10,-34! 0,-16 -10,4!", "60,-34! 70,-18 66,4!", "96,-46! 126,-34 130,2!"})
    Tendril(sheet, Silhouette(leg, false), look.second, 12);
  sheet.Shape(Silhouette("-34,-60 -24,-122 24,-160 84,-150 126,-104 128,-52 100,-28 0,-24"), look.main,
              {.10, .05, 3.5, .7});
  sheet.Line(Silhouette("-6,-146! 50,-108 124,-78!", false), Dark(look.main, 1.9), 5);
  for (Point spot : {Point(46, -134), Point(90, -116), Point(28, -78), Point(78, -58)})
    sheet.Shape(Ellipse(spot.x(), spot.y(), 13, 10, 28), look.accent, {.2, 0, 2.5});
  const Path pincer = Silhouette("0,14! 34,2 62,-26 60,-66 32,-92! 40,-62 30,-46! 12,-52! 12,-26 -4,-10!");
  sheet.Shape(Moved(pincer, -40, -116, 0, .9, .9), look.accent, kLimb);
  sheet.Shape(Moved(pincer, -84, -112, 0, -1, 1), look.accent, kLimb);
  sheet.Shape(Silhouette("-60,-124 -22,-112 -4,-76 -18,-36 -60,-24 -104,-34 -120,-70 -100,-110"), look.second,
              kMass);
  AngryEyes(sheet, {-88, -78}, {-40, -78}, 16, look.eye, look.second);
  FangedMouth(sheet, {-66, -42}, .7);
}

void DrawCrab(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.}) {
    for (const char* leg : {"50,-46! 98,-50 116,0!", "44,-36! 78,-30 88,2!", "30,-30! 52,-20 56,4!"})
      Tendril(sheet, Moved(Silhouette(leg, false), 0, 0, 0, side, 1), Dark(look.main, .5), 12);
    Tendril(sheet, Moved(Silhouette("70,-74! 112,-84 118,-120!", false), 0, 0, 0, side, 1), look.main, 18);
    sheet.Shape(Moved(Silhouette("-26,20 -48,-16 -36,-62 -4,-84! -6,-44! 22,-78! 48,-44 40,0 12,24"),
                      side * 122, -136, 0, side * (side < 0 ? 1.12 : .9), side < 0 ? 1.12 : .9),
                look.main, kMass);
    Tendril(sheet, Silhouette("0,-100! 0,-136!", false).translated(side * 30 - 6, 0), look.main, 13);
  }
  sheet.Shape(Silhouette("-96,-70 -80,-106 -30,-122 30,-122 80,-106 96,-70 70,-32 24,-16 -24,-16 -70,-32"),
              look.main, kMass);
  for (Point spot : {Point(52, -98), Point(72, -76), Point(34, -108)})
    sheet.Flat(Ellipse(spot.x(), spot.y(), 10, 7, 20), look.accent);
  sheet.Shape(Silhouette("-64,-42 0,-52 64,-42 30,-18 -30,-18"), look.second, kLimb);
  AngryEyes(sheet, {-38, -150}, {26, -150}, 20, look.eye, look.main);
  ToothedMaw(sheet, {-8, -72}, 80, 36, 5);
}

void DrawSnail(Sheet& sheet, const Look& look) {
  sheet.Shape(
      Silhouette("-100,-120 -66,-132 -42,-108 -38,-56 10,-44 80,-40 150,-6! 120,4 -60,4 -96,-8 -116,-60"),
      look.second, kMass);
  for (double x : {-96., -62.})
    Tendril(sheet, Silhouette("0,-118! -4,-146 -6,-164!", false).translated(x, 0), look.second, 11);
  sheet.Shape(Ellipse(38, -96, 84, 82), look.main, kMass);
  sheet.Line(
      Silhouette(
          "112,-62 92,-138 36,-158 -16,-122 -14,-66 34,-40 80,-66 78,-110 40,-126 10,-100 20,-74 44,-72 "
          "50,-92",
          false),
      Dark(look.main, 1.7), 9);
  AngryEyes(sheet, {-108, -168}, {-64, -170}, 19, look.eye, look.second);
  FangedMouth(sheet, {-80, -76}, .8);
  for (double x : {-112., -52.}) sheet.Flat(Ellipse(x, -88, 9, 5), WithAlpha("#ff6a6a", .5));
}

void DrawPuffer(Sheet& sheet, const Look& look) {
  for (int spine = 0; spine < 14; ++spine)
    sheet.Shape(Moved(Silhouette("-12,-70! 0,-122! 12,-70!"), -4, -112, spine * 360. / 14), look.accent,
                kSmall);
  sheet.Shape(Silhouette("78,-116! 120,-162 158,-166! 144,-116 158,-62! 118,-72 78,-100!"), look.second,
              kLimb);
  sheet.Shape(Silhouette("-34,-192! -6,-236 46,-232! 40,-206 34,-180!"), look.second, kLimb);
  sheet.Shape(Ellipse(-4, -112, 94, 88), look.main, kMass);
  sheet.Flat(Ellipse(-12, -70, 72, 42), WithAlpha("#fff6e0", .75));
  sheet.Shape(Silhouette("34,-104! 66,-124 92,-108! 88,-86 94,-66! 62,-70"), look.second, kSmall);
  AngryEyes(sheet, {-56, -124}, {14, -126}, 22, look.eye, look.main);
  ToothedMaw(sheet, {-26, -70}, 74, 40, 4);
}

}  // namespace Tessera::Art
