// Monsters of stone, wax, snow and wood, and the castle, which the hero fights like a monster.
#include "art/monsters/species.h"

namespace Tessera::Art {

void DrawGolem(Sheet& sheet, const Look& look) {
  auto rock = [&](const char* points, QColor colour) {
    sheet.Shape(Silhouette(points), colour, {.14, .05, 4});
  };
  rock("64,-150! 104,-156! 134,-120! 140,-60! 132,-16! 96,-6! 72,-30! 80,-80!", Dark(look.main, .5));
  rock("-46,-50! -8,-50! -4,-4! -56,-2! -58,-22!", Dark(look.main, .4));
  rock("16,-50! 60,-50! 66,-22! 62,-2! 12,-4!", Dark(look.main, .4));
  rock("-70,-150! -40,-190! 20,-202! 70,-180! 92,-128! 74,-60! 20,-36! -44,-42! -78,-84!", look.main);
  rock("-58,-160! -20,-176! 18,-166! 30,-124! 8,-92! -40,-88! -66,-114!", Light(look.main, .9));
  GlowingEyes(sheet, {-42, -130}, {2, -130}, 13, look.eye);
  sheet.Line(Silhouette("-40,-104! -30,-108! -20,-102! -10,-107! 0,-103!", false), kInk, 4.5);
  rock("-74,-142! -112,-152! -138,-118! -128,-76! -92,-76! -72,-104!", look.main);
  rock("-100,-82! -138,-84! -162,-50! -152,-8! -108,0! -80,-24! -82,-60!", Light(look.main, .4));
  sheet.Line(Silhouette("40,-150! 52,-130! 44,-112! 58,-92!", false), look.eye, 4);
  sheet.Line(Silhouette("-130,-60! -116,-44! -124,-26!", false), look.eye, 4);
  for (const char* moss : {"-124,-140! -100,-158 -70,-146! -78,-128 -90,-136 -104,-124",
                           "10,-200! 50,-198 78,-172! 62,-160 48,-174 28,-180"})
    sheet.Shape(Silhouette(moss), look.second, kSmall);
}

void DrawCandle(Sheet& sheet, const Look& look) {
  sheet.Line(Ellipse(104, -28, 22, 20), kInk, 18);
  sheet.Line(Ellipse(104, -28, 22, 20), look.second, 11);
  Flame(sheet, {-2, -178}, .82, look.accent);
  sheet.Line(Silhouette("0,-186! -4,-170!", false), kInk, 7);
  sheet.Shape(Silhouette("-52,-120! -92,-118 -112,-140 -124,-126 -108,-98 -52,-88!"), look.main, kLimb);
  sheet.Shape(Silhouette("52,-120! 88,-122 106,-148 120,-136 108,-104 52,-88!"), look.main, kLimb);
  sheet.Shape(Silhouette("-60,-20! -60,-150 -36,-176 0,-168 38,-178 60,-150 60,-20!"), look.main, kMass);
  sheet.Shape(
      Silhouette("-62,-150 -36,-180 0,-172 38,-182 62,-150 62,-104 50,-92 42,-110 32,-142! 10,-146 0,-132 "
                 "-12,-146! -40,-148 -44,-124 -54,-114 -62,-126"),
      Light(look.main, 1), kSmall);
  sheet.Shape(Silhouette("-104,-30! 0,-18 104,-30! 84,0 0,6 -84,0"), look.second, kLimb);
  AngryEyes(sheet, {-30, -96}, {18, -96}, 16, look.eye, look.main);
  FangedMouth(sheet, {-8, -50}, .9);
}

void DrawSnowman(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.})
    for (const char* twig :
         {"48,-92! 92,-108 124,-146!", "98,-116! 124,-112 140,-116!", "104,-124! 102,-144 94,-158!"})
      Tendril(sheet, Moved(Silhouette(twig, false), 0, 0, 0, side, 1), "#8a5a3c", 9);
  sheet.Shape(Ellipse(0, -54, 78, 58), look.main, kMass);
  for (double y : {-64., -36.}) sheet.Shape(Ellipse(-12, y, 8, 8), "#4a3a6a", kSmall);
  sheet.Shape(Silhouette("-84,-150 -60,-206 0,-224 60,-206 82,-150 58,-104 0,-92 -60,-104"), look.main,
              kMass);
  sheet.Shape(Silhouette("-64,-112! 0,-94 64,-112! 72,-92 0,-68 -70,-92"), look.second, kLimb);
  sheet.Shape(Silhouette("34,-94! 66,-92! 78,-40! 56,-48! 44,-34!"), look.second, kLimb);
  AngryEyes(sheet, {-46, -166}, {16, -166}, 18, look.eye, look.main);
  ToothedMaw(sheet, {-12, -122}, 66, 24, 5);
  sheet.Shape(Silhouette("-10,-158 -4,-142 -18,-132! -104,-134! -24,-156!"), look.accent, kLimb);
}

void DrawMimic(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("-98,-118! -112,-176 -80,-218 0,-230 80,-222 112,-180 98,-118!"), look.main, kMass);
  sheet.Flat(Silhouette("-72,-128! 74,-128! 68,-66! -68,-66!"), kMaw);
  for (double x : {-30., 26.}) sheet.Glow(x, -108, 26, look.eye, .4);
  sheet.Shape(Silhouette("-100,-70! -60,-64! 100,-70! 92,0! -92,0!"), look.main, kMass);
  for (int i = 0; i < 7; ++i) {
    const double x = -75 + i * 25;
    sheet.Shape(Silhouette("-12,-2! 12,-2! 0,26!").translated(x, -128), Qt::white, kSmall);
    sheet.Shape(Silhouette("-12,2! 12,2! 0,-22!").translated(x, -68), Qt::white, kSmall);
  }
  for (double x : {-88., 66.}) {
    sheet.Shape(RoundedBox(x, -70, 22, 70, 3), look.second, kSmall);
    sheet.Shape(Silhouette("0,-122! -4,-176 4,-214! 26,-220! 26,-176 22,-122!").translated(x, 0), look.second,
                kSmall);
  }
  sheet.Shape(Silhouette("-100,-138! 0,-128 100,-138! 98,-118! 0,-112 -98,-118!"), look.second, kSmall);
  sheet.Shape(Silhouette("-30,-78 -2,-84 34,-74 36,-58 0,-46 -50,-30 -92,-6 -128,-18 -118,-46 -74,-58"),
              "#ff6f86", kLimb);
  sheet.Shape(Ellipse(28, -34, 15, 15), look.accent, {.2, .1, 3, .9});
  AngryEyes(sheet, {-36, -172}, {26, -172}, 20, look.eye, look.main);
}

void DrawCastle(Sheet& sheet, const Look& look) {
  auto battlements = [&](double x, double top, double width, QColor colour) {
    for (double at = x; at < x + width - 10; at += 30)
      sheet.Shape(RoundedBox(at, top - 22, 20, 30, 3), colour, kSmall);
    sheet.Shape(RoundedBox(x - 8, top, width + 12, 18, 4), Light(colour, .5), kSmall);
  };
  sheet.Shape(RoundedBox(-62, -330, 124, 220, 6), Dark(look.main, .4), kMass);
  battlements(-62, -336, 124, Dark(look.main, .3));
  sheet.Line(Silhouette("0,-356! 0,-440!", false), kInk, 10);
  sheet.Shape(Silhouette("0,-440! 40,-430 84,-440! 66,-414! 84,-388! 40,-394 0,-386!"), look.accent, kLimb);
  sheet.Shape(RoundedBox(-150, -190, 300, 190, 6), look.main, kMass);
  battlements(-146, -196, 300, look.main);
  for (double side : {-1., 1.}) {
    sheet.Shape(RoundedBox(side * 166 - 46, -270, 92, 270, 8), look.main, kMass);
    sheet.Shape(Silhouette("-62,0! 0,-116! 62,0! 0,14").translated(side * 166, -266), look.second, kMass);
    sheet.Shape(Silhouette("-12,20! -12,-10 0,-24! 12,-10 12,20!").translated(side * 166, -196), look.eye,
                kSmall);
    for (Point brick : {Point(-24, -150), Point(10, -112), Point(-18, -64), Point(14, -30)})
      sheet.Flat(RoundedBox(side * 166 + brick.x(), brick.y(), 24, 12, 3),
                 WithAlpha(Dark(look.main, 1.2), .4));
  }
  sheet.Shape(Silhouette("-62,0! -62,-80 0,-140! 62,-80 62,0!"), "#7a4a34", kLimb);
  for (double x : {-36., -12., 12., 36.})
    sheet.Line(Silhouette("0,-4! 0,-84!", false).translated(x, 0), WithAlpha(kInk, .6), 5);
  for (double y : {-64., -24.}) sheet.Shape(RoundedBox(-62, y, 124, 12, 2), "#aeb8cf", kSmall);
  GlowingEyes(sheet, {-30, -250}, {30, -250}, 17, look.eye);
}

}  // namespace Tessera::Art
