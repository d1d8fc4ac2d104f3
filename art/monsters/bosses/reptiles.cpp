// The red dragon and the cobra.
#include <cmath>

#include "art/monsters/bosses/boss.h"
#include "art/monsters/bosses/figures.h"

namespace Tessera::Art {

namespace {

void DragonWing(Sheet& sheet, Point shoulder, double side, const Look& look) {
  auto place = [&](const char* points, bool closed) {
    return Moved(Silhouette(points, closed), shoulder.x(), shoulder.y(), 0, side, 1);
  };
  sheet.Shape(place("0,20! 20,-80 70,-230 110,-290! 200,-250 280,-170! 236,-136 230,-64! 184,-84 156,-14! "
                    "112,-44 80,26! 40,0 0,40!",
                    true),
              look.second, kBulk);
  for (const char* finger : {"8,0! 60,-150 110,-286!", "14,0! 110,-120 276,-170!", "16,4! 110,-50 226,-66!",
                             "16,8! 80,-16 156,-18!"})
    Tendril(sheet, place(finger, false), look.main, 8);
  sheet.Shape(place("98,-276! 96,-320 118,-352! 132,-306 126,-274!", true), kBone, kTip);
}

}  // namespace

void DrawDragonBack(Sheet& sheet, const Look& look) {
  DragonWing(sheet, {90, -230}, 1, look);
  DragonWing(sheet, {-80, -250}, -1, look);
  sheet.Shape(Silhouette("60,-80! 150,-84 220,-44 270,-94 268,-150! 316,-110 310,-30 240,4 120,4 40,-10!"),
              look.main, kBulk);
  sheet.Shape(Silhouette("268,-216! 324,-164! 306,-112 260,-116! 232,-160!"), look.accent, kPart);
}

void DrawDragonBody(Sheet& sheet, const Look& look) {
  for (double x : {-70., 110.}) {
    sheet.Shape(Silhouette("-52,-90 0,-112 54,-86 62,-30 50,0! -62,0! -58,-40").translated(x, 0), look.main,
                kPart);
    Claws(sheet, {x - 46, -20}, {32, 0}, 3, .95);
  }
  sheet.Shape(Silhouette("-100,-250 0,-290 100,-250 146,-150 110,-50 20,-24 -80,-50 -126,-150"), look.main,
              kBulk);
  const Path belly = Silhouette("-90,-240 -10,-262 56,-226 78,-140 52,-56 -10,-34 -72,-58 -104,-150");
  sheet.Shape(belly, look.accent, kBulk);
  for (int plate = 0; plate < 5; ++plate) {
    Path gap = Silhouette("-120,-18! -10,0 90,-18! 90,-13! -10,5 -120,-13!").translated(0, -196 + plate * 38);
    sheet.Flat(gap.intersected(belly), WithAlpha(Dark(look.accent, 1.5), .8));
  }
  sheet.Shape(Moved(Silhouette("-30,-10 0,-34 34,-14 30,40 0,86 -44,96! -54,66 -34,40"), -118, -176, 26),
              look.main, kPart);
  Claws(sheet, {-186, -104}, {20, 8}, 3);
  sheet.Shape(Moved(Silhouette("-34,-14 0,-34 30,-10 30,40 10,86! -34,86! -38,40"), 92, -176, 18), look.main,
              kPart);
  Claws(sheet, {42, -98}, {22, 5}, 3);
}

void DrawDragonHead(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.}) {
    sheet.Shape(Moved(Silhouette("-34,30! -10,-40 56,-56 74,-150! 124,-80 96,8 20,56!"), -30 + side * 84,
                      -440, 0, side, 1),
                kBone, kPart);
    sheet.Shape(Moved(Silhouette("-20,-34! 30,-60 88,-68! 66,-26! 84,4! 48,10! 50,46! -20,36!"),
                      -30 + side * 118, -360, 0, side, 1),
                look.second, kPart);
  }
  sheet.Shape(
      Silhouette("-30,-476 60,-462 112,-404 112,-334 74,-282 0,-256 -60,-256 -134,-282 -172,-334 -172,-404 "
                 "-120,-462"),
      look.main, kBulk);
  for (int spike = 0; spike < 3; ++spike)
    sheet.Shape(
        Moved(Silhouette("-24,14! 0,-60! 24,14!"), -30, -470 + spike * 34, 0, 1 - spike * .2, 1 - spike * .2),
        look.accent, kPart);
  sheet.Shape(Silhouette("-40,-366 44,-354 86,-310 56,-254 -40,-236 -136,-254 -166,-310 -124,-354"),
              Light(look.main, .8), kPart);
  for (double side : {-1., 1.}) sheet.Flat(Ellipse(-40 + side * 28, -344, 10, 6, side * -22), kInk);
  ToothedMaw(sheet, {-40, -288}, 204, 76, 8);
  SlitEyes(sheet, {-100, -392}, {38, -392}, 25, look.eye, look.main);
}

void DrawCobraTail(Sheet& sheet, const Look& look) {
  Limb(sheet, "60,-40! 190,-20 270,-90 250,-190 290,-260!", 84, 10, look.main);
  for (Point ring : {Point(266, -140), Point(256, -184), Point(270, -226)})
    sheet.Shape(Ellipse(ring.x(), ring.y(), 26, 14, -12), look.accent, kTip);
}

void DrawCobraBody(Sheet& sheet, const Look& look) {
  sheet.Shape(Ellipse(20, -56, 216, 62), Dark(look.main, .4), kBulk);
  sheet.Shape(Ellipse(10, -116, 158, 54), look.main, kBulk);
  for (double x : {-150., -90., -24., 50., 120., 180.})
    sheet.Shape(Silhouette("-24,0! 0,-17! 24,0! 0,17!").translated(x, -26 - std::abs(x - 20) * .09),
                look.accent, kTip);
  sheet.Shape(
      Silhouette("-14,-530 90,-560 220,-510 290,-390 230,-290 120,-230 76,-110 -10,-84 -92,-110 -146,-230 "
                 "-258,-290 -318,-390 -248,-510 -118,-560"),
      look.main, kBulk);
  for (double side : {-1., 1.}) {
    const double x = -14 + side * 196;
    sheet.Shape(Ellipse(x, -410, 52, 78, side * -18), look.second, kPart);
    sheet.Shape(Ellipse(x, -404, 28, 46, side * -18), look.accent, kTip);
    sheet.Flat(Ellipse(x, -400, 9, 34, side * -18), kInk);
  }
  const Path throat =
      Silhouette("-12,-470 50,-420 60,-300 40,-200 44,-110 -12,-92 -66,-110 -62,-200 -84,-300 -74,-420");
  sheet.Shape(throat, look.accent, kBulk);
  for (int plate = 0; plate < 8; ++plate)
    sheet.Flat(Silhouette("-100,-8! -10,6 80,-8! 80,-3! -10,11 -100,-3!")
                   .translated(0, -330 + plate * 30)
                   .intersected(throat),
               WithAlpha(Dark(look.accent, 1.6), .75));
}

void DrawCobraHead(Sheet& sheet, const Look& look) {
  const Path maw = Silhouette("-96,-440! -14,-462 68,-440! 74,-360 40,-296 -14,-280 -68,-296 -102,-360");
  sheet.Shape(maw, Dark(look.main, .3), kPart);
  sheet.Flat(Moved(maw, -2, -58, 0, .84, .84), kMaw);
  Tendril(sheet, Silhouette("-14,-340! -24,-300 -14,-250!", false), "#ff5f86", 13);
  for (const char* fork : {"-14,-252! -24,-226 -46,-214!", "-14,-252! -4,-226 16,-214!"})
    Tendril(sheet, Silhouette(fork, false), "#ff5f86", 8);
  for (double side : {-1., 1.}) {
    sheet.Shape(Moved(Silhouette("-17,-10! 17,-10! 12,50 -4,104! -16,50"), -14 + side * 50, -424, 0, side, 1),
                kBone, kTip);
    sheet.Shape(Moved(Silhouette("-9,6! 9,6! 0,-36!"), -14 + side * 26, -306), kBone, kTip);
  }
  sheet.Shape(
      Silhouette("-14,-590 70,-568 118,-500 104,-438 52,-414! 24,-426 -14,-418 -52,-426 -80,-414! -132,-438 "
                 "-146,-500 -98,-568"),
      look.main, kBulk);
  for (double side : {-1., 1.}) sheet.Flat(Ellipse(-14 + side * 20, -450, 8, 5, side * -24), kInk);
  sheet.Shape(Silhouette("-14,-584! 12,-548 -14,-500! -40,-548"), look.accent, kPart);
  SlitEyes(sheet, {-78, -500}, {46, -500}, 26, look.eye, look.main);
}

}  // namespace Tessera::Art
