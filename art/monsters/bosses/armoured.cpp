// Those who died long ago: the lich and the empty suit of armour.
#include "art/monsters/bosses/boss.h"
#include "art/monsters/bosses/figures.h"

namespace Tessera::Art {

void DrawLichCape(Sheet& sheet, const Look& look) {
  sheet.Glow(0, -240, 300, look.accent, .3);
  sheet.Shape(
      Silhouette("-110,-390! -210,-270 -250,-60! -200,-90! -180,0! -130,-50! -90,10! -40,-40! 0,14! 50,-40! "
                 "100,10! 140,-50! 190,0! 210,-90! 262,-60! 220,-270 120,-390!"),
      look.second, kBulk);
  Tendril(sheet, Silhouette("-262,0! -214,-580!", false), "#8a6a7c", 14);
  sheet.Shape(Silhouette("-196,-600! -280,-628 -376,-560 -410,-410! -350,-490 -280,-530 -206,-530!"),
              "#c8d4e8", kPart);
  sheet.Line(Silhouette("-222,-584! -300,-590 -364,-530 -396,-450!", false), look.accent, 6);
  sheet.Shape(Ellipse(-212, -566, 24, 24), look.accent, kTip);
}

void DrawLichBody(Sheet& sheet, const Look& look) {
  sheet.Shape(
      Silhouette("-90,-330 0,-350 90,-330 130,-190 166,-10! 110,-44! 76,4! 34,-40! -10,8! -54,-40! -92,4! "
                 "-116,-44! -166,-10! -124,-190"),
      look.main, kBulk);
  const Path chest = Silhouette("-14,-320 50,-300 62,-220 30,-150 -14,-120! -58,-150 -88,-220 -76,-300");
  sheet.Flat(chest, kInk);
  sheet.Glow(-14, -220, 90, look.accent, .8);
  for (int rib = 0; rib < 4; ++rib)
    for (double side : {-1., 1.})
      Tendril(
          sheet,
          Moved(Silhouette("4,0! 40,-14 56,16!", false), -14, -276 + rib * 34, 0, side * (1 - rib * .12), 1),
          kBone, 11);
  Tendril(sheet, Silhouette("-14,-310! -14,-140!", false), kBone, 14);
  sheet.Shape(
      Silhouette(
          "-80,-320! -150,-330 -230,-290! -240,-236 -200,-200! -180,-226! -160,-190! -130,-226! -90,-230"),
      look.main, kPart);
  Claws(sheet, {-254, -262}, {14, 10}, 4, 1.1);
  sheet.Shape(
      Silhouette("80,-320! 160,-320 230,-340! 250,-290 220,-240! 196,-254! 176,-210! 150,-240! 90,-230"),
      look.main, kPart);
  for (int finger = 0; finger < 4; ++finger)
    sheet.Shape(Moved(Silhouette("-8,10! -10,-20 6,-50! 10,-16 8,10!"), 222 + finger * 15, -336 + finger * 8,
                      -24 + finger * 18),
                kBone, kTip);
  Flame(sheet, {246, -382}, 1.1, look.accent);
}

void DrawLichSkull(Sheet& sheet, const Look& look) {
  sheet.Shape(
      Silhouette(
          "30,-640! 50,-560 130,-500 150,-400 110,-310! 40,-290 -30,-280 -100,-290 -166,-310! -190,-400 "
          "-160,-510 -80,-580"),
      look.main, kBulk);
  sheet.Flat(Silhouette("-20,-540 76,-500 104,-410 76,-320! -20,-300 -118,-320! -148,-410 -116,-500"), kInk);
  sheet.Shape(
      Silhouette("-26,-524 60,-494 82,-420 56,-372! 38,-362 36,-318 -26,-302 -88,-318 -90,-362 -108,-372! "
                 "-134,-420 -112,-494"),
      "#f2ead8", kBulk);
  for (double side : {-1., 1.})
    sheet.Flat(Moved(Silhouette("-36,-30! 26,-8! 30,20 0,34 -34,22"), -28 - side * 48, -420, 0, side, 1),
               kInk);
  GlowingEyes(sheet, {-76, -420}, {20, -420}, 17, look.eye);
  sheet.Flat(Silhouette("-28,-396! -14,-368! -28,-374! -42,-368!"), kInk);
  const Path jaw = Silhouette("-82,-358! -28,-348 28,-358! 24,-322 -28,-312 -78,-322");
  sheet.Flat(jaw, kInk);
  for (int tooth = 0; tooth < 7; ++tooth) {
    sheet.Flat(Silhouette("-6,0! 6,0! 3,18! -3,18!").translated(-70 + tooth * 14, -354), QColor("#fffaf0"));
    sheet.Flat(Silhouette("-6,0! 6,0! 3,-14! -3,-14!").translated(-70 + tooth * 14, -318), QColor("#e8dcc8"));
  }
  sheet.Line(Silhouette("44,-490! 20,-466! 36,-450! 22,-434!", false), kInk, 5);
  Crown(sheet, {-28, -520}, 1.35, look.accent);
}

void DrawKnightCape(Sheet& sheet, const Look& look) {
  sheet.Shape(
      Silhouette(
          "-70,-390! 40,-410 120,-380! 200,-240 300,-60! 240,-80! 226,-10! 170,-56! 130,0! 40,-20 -60,-20!"),
      look.second, kBulk);
}

void DrawKnightBody(Sheet& sheet, const Look& look) {
  for (double x : {-62., 62.}) {
    sheet.Shape(Silhouette("-44,-130! 44,-130! 50,-50 56,0! -64,0! -50,-50").translated(x, 0), look.main,
                kPart);
    sheet.Shape(Silhouette("-40,-96! 0,-124! 40,-96! 0,-64!").translated(x - 4, 6), look.accent, kTip);
  }
  sheet.Shape(Silhouette("-110,-370! 0,-390 110,-370! 100,-250 84,-140! 0,-110 -84,-140! -104,-250"),
              look.main, kBulk);
  sheet.Shape(Silhouette("-84,-170! 0,-150 84,-170! 104,-90! 50,-110! 0,-60! -50,-110! -104,-90!"),
              look.second, kPart);
  sheet.Shape(Silhouette("-60,-330! -10,-350! 40,-330! 24,-260! -10,-200! -44,-260!"), kInk, {0, 0, 4});
  sheet.Flat(Silhouette("-44,-316! -10,-332! 24,-316! 12,-264! -10,-224! -32,-264!"), look.eye);
  sheet.Glow(-10, -280, 90, look.eye, .6);
  Limb(sheet, "126,-330! 190,-250 170,-170!", 78, 60, look.main);
  sheet.Shape(Silhouette("-44,-30! 0,-44 44,-30! 40,30 0,46 -40,30").translated(168, -166),
              Dark(look.main, .6), kPart);
  // The greatsword points at the hero, its saw edge down.
  sheet.Shape(Silhouette("-180,-214! -214,-224! -400,-520! -386,-580! -330,-560! -156,-262!"), "#c8d0e4",
              kPart);
  sheet.Line(Silhouette("-190,-250! -366,-540!", false), look.eye, 7);
  sheet.Shape(Silhouette("-234,-176! -222,-218! -150,-262! -112,-256! -122,-214! -190,-172!"), look.accent,
              kPart);
  Tendril(sheet, Silhouette("-166,-206! -130,-148!", false), "#6a3a44", 16);
  Limb(sheet, "-120,-330! -180,-270 -150,-186!", 78, 60, look.main);
  sheet.Shape(Silhouette("-40,-28! 0,-40 40,-28! 36,28 0,42 -36,28").translated(-150, -180),
              Dark(look.main, .6), kPart);
  for (double side : {-1., 1.}) {
    for (double lean : {18., 48., 80.})
      sheet.Shape(Moved(Silhouette("-18,0! 0,-130! 18,0!"), side * 132, -350, side * lean), kBone, kTip);
    sheet.Shape(Moved(Silhouette("-70,20! -64,-40 0,-72 66,-44 86,30! 10,14"), side * 132, -350, 0, side, 1),
                look.main, kPart);
    sheet.Line(Moved(Silhouette("-62,10! 10,2 76,18!", false), side * 132, -350, 0, side, 1), look.accent, 8);
  }
}

void DrawKnightHelm(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("-30,36! 20,10 70,-10 80,-60 60,-150! 130,-90 138,-10 90,50 -10,70!"),
                      -16 + side * 84, -450, 0, side, 1),
                kBone, kPart);
  sheet.Shape(Silhouette("10,-540! 60,-650 160,-640! 130,-600 190,-560! 140,-540 170,-480! 90,-500 40,-490!"),
              look.second, kPart);
  sheet.Shape(
      Silhouette(
          "-16,-566! 70,-540 104,-460 96,-360! 50,-310! -16,-284! -82,-310! -128,-360! -136,-460 -102,-540"),
      look.main, kBulk);
  sheet.Flat(
      Silhouette("-118,-470! -16,-424! 86,-470! 80,-400! 14,-384! 2,-310! -34,-310! -46,-384! -112,-400!"),
      kInk);
  GlowingEyes(sheet, {-72, -424}, {40, -424}, 24, look.eye);
  for (double x : {-84., -64., 30., 50.})
    sheet.Line(Silhouette("0,0! 4,40!", false).translated(x, -370), kInk, 8);
  sheet.Shape(Silhouette("-30,-570! -16,-590! -2,-570! 0,-440! -16,-410! -32,-440!"), look.accent, kPart);
}

}  // namespace Tessera::Art
