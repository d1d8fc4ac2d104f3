#include "art/monsters/species.h"

namespace Tessera::Art {

void DrawMushroom(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.}) sheet.Shape(Ellipse(side * 30, -10, 24, 14), Dark(look.second, .6), kSmall);
  sheet.Shape(Silhouette("-50,-104 0,-112 50,-104 58,-56 46,-14 0,-6 -46,-14 -58,-56"), look.second, kLimb);
  for (double side : {-1., 1.}) sheet.Shape(Ellipse(side * 62, -52, 15, 20, side * -24), look.second, kSmall);
  const Path cap = Silhouette(
      "-124,-108 -100,-92! 0,-78 100,-92! 124,-108 112,-156 66,-202 0,-218 -66,-202 "
      "-112,-156");
  sheet.Shape(cap, look.main, kMass);
  for (const Path& spot :
       {Ellipse(-20, -184, 34, 18, -4), Ellipse(-84, -138, 18, 24, 30), Ellipse(46, -140, 30, 24, 10),
        Ellipse(100, -116, 14, 20, -24), Ellipse(-22, -112, 24, 14)}) {
    const Path visible = spot.intersected(cap);
    sheet.Flat(visible, look.accent);
    sheet.Flat(visible.subtracted(visible.translated(-3, -5)), WithAlpha(Dark(look.accent), .5));
    sheet.Line(visible, WithAlpha(Dark(look.main, 1.6), .55), 2.5);
  }
  sheet.Flat(Ellipse(-66, -180, 16, 7, -38), WithAlpha(Qt::white, .6));
  AngryEyes(sheet, {-30, -60}, {18, -60}, 15, look.eye, look.second);
  for (double x : {-52., 42.}) sheet.Flat(Ellipse(x, -38, 9, 5), WithAlpha("#ff6a6a", .5));
  sheet.Line(Silhouette("-22,-30! -12,-36 -6,-30 2,-36 10,-30!", false), kInk, 4);
}

void DrawFlower(Sheet& sheet, const Look& look) {
  Tendril(sheet, Silhouette("20,-8 44,-56 16,-100 -10,-150", false), look.second, 22);
  for (double side : {-1., 1.}) {
    Leaf(sheet, {26, -22}, 4 * side, 1.35, look.second, side);
    Leaf(sheet, {18, -4}, 8 * side, 1, Dark(look.second, .5), side);
  }
  for (int petal = 0; petal < 9; ++petal)
    sheet.Shape(Moved(Silhouette("-18,-40! -30,-84 0,-112! 30,-84 18,-40!"), -14, -190, petal * 40),
                petal % 2 ? look.main : Dark(look.main, .6), kMass);
  sheet.Shape(Ellipse(-16, -190, 64, 60), look.accent, kMass);
  ToothedMaw(sheet, {-18, -164}, 102, 54, 6);
  AngryEyes(sheet, {-44, -216}, {6, -216}, 14, look.eye, look.accent);
}

void DrawCactus(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("-48,-98! -84,-92 -84,-126 -92,-150 -114,-150 -122,-120 -114,-72 -80,-54 -46,-56!"),
              look.main, kLimb);
  sheet.Shape(Silhouette("48,-112! 76,-110 78,-146 88,-172 110,-170 116,-140 106,-88 78,-66 46,-70!"),
              look.main, kLimb);
  sheet.Shape(Silhouette("-60,-30 -58,-150 -40,-196 0,-212 42,-196 60,-150 64,-30 44,-4 0,0 -42,-4"),
              look.main, kMass);
  for (const char* rib :
       {"-30,-196! -40,-150 -42,-10!", "6,-206! 8,-160 6,-128!", "36,-190! 42,-150 44,-10!"})
    sheet.Line(Silhouette(rib, false), WithAlpha(Dark(look.main, 1.2), .55), 4);
  for (Point thorn : {Point(-52, -168), Point(54, -164), Point(58, -40), Point(-56, -40), Point(-112, -134),
                      Point(106, -152), Point(20, -176), Point(-16, -180)})
    sheet.Line(Star(thorn.x(), thorn.y(), 9, 3, .1), "#fff8dc", 3);
  AngryEyes(sheet, {-32, -112}, {20, -112}, 16, look.eye, look.main);
  ToothedMaw(sheet, {-8, -62}, 66, 36, 4);
}

void DrawStump(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("54,-128! 84,-150 92,-190! 108,-182 108,-160 134,-176! 126,-138 92,-108 56,-92!"),
              look.main, kLimb);
  Leaf(sheet, {98, -186}, -10, .9, look.accent);
  sheet.Shape(Silhouette("-72,-164! -66,-60 -84,-28 -122,-2! -70,4 -44,-12! -20,6 14,-12! 40,6 74,4 118,0! "
                         "82,-30 68,-62 74,-164!"),
              look.main, kMass);
  for (const char* bark : {"-50,-140! -46,-110 -52,-84!", "54,-136! 48,-96 54,-50!", "30,-34! 34,-20 30,-8!"})
    sheet.Line(Silhouette(bark, false), WithAlpha(Dark(look.main, 1.4), .7), 5);
  sheet.Shape(Ellipse(0, -164, 76, 27), look.second, kLimb);
  for (double ring : {.68, .38})
    sheet.Line(Ellipse(0, -164, 76 * ring, 27 * ring), Dark(look.second, 1.4), 4);
  sheet.Shape(Silhouette("-80,-158 -58,-134 -38,-126 -30,-144! -12,-136 6,-130 20,-142! 8,-150 -40,-148"),
              look.accent, kSmall);
  AngryEyes(sheet, {-34, -98}, {20, -98}, 17, look.eye, look.main);
  ToothedMaw(sheet, {-8, -48}, 80, 42, 5);
}

void DrawPumpkin(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("-10,-166! -18,-196 -42,-214! -14,-226 12,-204 16,-166!"), look.second, kLimb);
  for (double side : {-1., 1.}) sheet.Shape(Ellipse(side * 70, -82, 52, 76), Dark(look.main, .5), kMass);
  for (double side : {-1., 1.}) sheet.Shape(Ellipse(side * 36, -84, 52, 82), Dark(look.main, .2), kMass);
  sheet.Shape(Ellipse(-4, -86, 46, 86), look.main, kMass);
  for (double side : {-1., 1.}) {
    const Path eye = Moved(Silhouette("-26,-16! 24,4! 16,22 -14,20"), -10 + side * -46, -104, 0, side, 1);
    sheet.Flat(eye, look.eye);
    sheet.Line(eye, kInk, 6);
    sheet.Glow(-10 + side * -46, -100, 44, look.eye, .5);
  }
  const Path mouth = Silhouette(
      "-84,-64! -56,-48! -46,-62! -28,-42! -8,-56! 10,-42! 28,-62! 40,-48! 70,-66! "
      "54,-28! 32,-16! 20,-28! 0,-10! -20,-26! -36,-14! -68,-28!");
  sheet.Flat(mouth, look.eye);
  sheet.Line(mouth, kInk, 6);
  sheet.Glow(-8, -36, 70, look.eye, .4, .6);
  Tendril(sheet, Silhouette("14,-168! 44,-190 62,-172 52,-160", false), look.accent, 8);
}

}  // namespace Tessera::Art
