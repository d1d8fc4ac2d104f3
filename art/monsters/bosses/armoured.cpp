// The undead bosses: the lich and the empty suit of armour.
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
  const QColor steel = Light(look.main, .5), shaded = Dark(look.main, .4);
  for (double side : {1., -1.}) {
    auto place = [&](const char* points) { return Moved(Silhouette(points), side * 70, 0, 0, side, 1); };
    sheet.Shape(place("-40,-190! 40,-190! 62,-110 44,-70! -30,-70!"), shaded, kPart);
    sheet.Shape(place("-30,-100! 48,-100! 60,-50 50,-20! -30,-20!"), look.main, kPart);
    sheet.Shape(place("-24,-84! 14,-140! 66,-90! 22,-60!"), steel, kPart);
  }
  // Both feet point at the hero.
  for (double x : {84., -84.}) {
    sheet.Shape(Silhouette("-92,0! -70,-34 -30,-50 50,-46! 54,0!").translated(x, 0), look.main, kPart);
    for (double plate : {-50., -16.})
      sheet.Line(Silhouette("0,-42! 10,-20 6,-4!", false).translated(x + plate, 0), Dark(look.main, 1.8), 5);
  }
  sheet.Shape(Silhouette("-70,-240! 70,-240! 84,-150! 0,-130 -84,-150!"), shaded, kPart);
  for (double y : {-212., -184.})
    sheet.Line(Silhouette("-76,-6! 0,10 76,-6!", false).translated(0, y), Dark(look.main, 1.9), 7);
  sheet.Shape(Silhouette("-138,-378! 0,-400 138,-378! 132,-290 84,-226! 0,-206 -84,-226! -134,-290"),
              look.main, kBulk);
  // A fire burns in place of the heart.
  sheet.Shape(Silhouette("-84,-340! -12,-300! 60,-340! 50,-280 -12,-216! -74,-280"), steel, kPart);
  sheet.Flat(Silhouette("-52,-306! -22,-286! -12,-304! -2,-286! 30,-306! 14,-266! -12,-232! -38,-266!"),
             look.eye);
  sheet.Glow(-12, -276, 100, look.eye, .75);

  sheet.Shape(Silhouette("-44,-166! 0,-150 44,-166! 56,-70! 30,-84! 10,-40! -12,-80! -40,-50! -56,-84!"),
              look.second, kPart);
  for (double side : {-1., 1.}) {
    sheet.Shape(Moved(Silhouette("36,-176! 92,-180! 128,-84! 84,-66! 50,-92!"), 0, 0, 0, side, 1), look.main,
                kPart);
    sheet.Line(Moved(Silhouette("54,-98! 86,-76! 122,-92!", false), 0, 0, 0, side, 1), look.accent, 8);
  }
  sheet.Shape(Silhouette("-88,-186! 0,-168 88,-186! 92,-154! 0,-136 -92,-154!"), "#6a3a44", kPart);
  sheet.Shape(Silhouette("0,-188! 34,-160! 0,-124! -34,-160!"), look.accent, kPart);

  Limb(sheet, "130,-330! 204,-260 196,-180!", 80, 62, shaded);
  sheet.Shape(Silhouette("-48,-60! 40,-66! 48,0 34,14! -40,14!").translated(196, -160), look.main, kPart);
  for (int finger = 0; finger < 4; ++finger)
    sheet.Shape(
        Moved(Silhouette("-13,-10! 13,-12! 14,20 -8,60! -15,24"), 162 + finger * 23, -142, 12 - finger * 3),
        steel, kTip);

  // The greatsword points to the upper left. Its blade has two notches.
  Tendril(sheet, Silhouette("-196,-216! -112,-88!", false), "#6a3a44", 20);
  sheet.Shape(Ellipse(-106, -80, 22, 22), look.accent, kTip);
  sheet.Shape(
      Silhouette("-182,-256! -212,-304! -196,-322! -232,-338! -272,-402! -256,-420! -294,-436! -352,-540! "
                 "-420,-600! -424,-508! -250,-216!"),
      "#c8d0e4", kPart);
  sheet.Line(Silhouette("-222,-246! -396,-556!", false), look.eye, 9);
  sheet.Shape(
      Silhouette("-292,-190! -262,-240! -216,-236! -172,-266! -126,-270! -146,-218! -196,-206! -240,-176!"),
      look.accent, kPart);
  Limb(sheet, "-130,-330! -214,-270 -170,-176!", 80, 62, look.main);
  sheet.Shape(Silhouette("-44,-30! 0,-44 44,-30! 44,24 0,40 -44,24").translated(-160, -160), look.main,
              kPart);
  for (int finger = 0; finger < 4; ++finger)
    sheet.Shape(Moved(RoundedBox(-26, -10, 46, 21, 9), -178 + finger * 13, -180 + finger * 19, -32), steel,
                kTip);

  for (double side : {-1., 1.}) {
    auto place = [&](const char* points, bool closed = true) {
      return Moved(Silhouette(points, closed), side * 140, -350, 0, side, 1);
    };
    for (double lean : {12., 42., 72.})
      sheet.Shape(
          Moved(Silhouette("-20,0! -8,-60 6,-134! 14,-56 20,0!"), side * 144, -354, side * lean, side, 1),
          kBone, kTip);
    sheet.Shape(place("-40,60! 20,40 90,70! 80,10 0,-10"), shaded, kPart);
    sheet.Shape(place("-76,20! -64,-44 0,-74 70,-44 92,36! 10,16"), look.main, kPart);
    sheet.Line(place("-68,10! 10,4 84,24!", false), look.accent, 9);
  }
}

void DrawKnightHelm(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("-30,36! 20,10 70,-10 80,-60 60,-150! 130,-90 138,-10 90,50 -10,70!"),
                      -16 + side * 84, -450, 0, side, 1),
                kBone, kPart);
  sheet.Shape(Silhouette("-6,-540! 0,-640 90,-690 190,-660 250,-570! 214,-584 190,-574! 224,-520 216,-450! "
                         "184,-490 150,-496! 156,-460 140,-430! 100,-500 40,-520!"),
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
