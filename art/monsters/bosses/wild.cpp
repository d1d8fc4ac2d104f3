// The bosses of wood and ice: the treant and the yeti.
#include "art/monsters/bosses/boss.h"
#include "art/monsters/bosses/figures.h"

namespace Tessera::Art {

namespace {

// A bush of leaves with a jagged lower edge.
void Foliage(Sheet& sheet, Point at, double size, double side, QColor colour) {
  auto place = [&](const char* points, bool closed = true) {
    return Moved(Silhouette(points, closed), at.x(), at.y(), 0, size * side, size);
  };
  sheet.Shape(
      place("-104,30! -130,-10 -112,-44! -110,-84 -66,-92! -40,-130 4,-112! 50,-130 74,-90! 116,-80 110,-36! "
            "136,-4 108,26! 104,60 84,76! 70,50 56,44! 44,76 20,94! 12,60 -6,48! -24,74 -50,82! -52,54 "
            "-66,44! -84,52 -104,30!"),
      colour, {.1, .04, 5});
  for (const char* leaf :
       {"-70,-20! -50,-50 -16,-50! -30,-24 -70,-20!", "14,-56! 40,-76 68,-62! 46,-44 14,-56!",
        "20,6! 44,-20 80,-14! 60,10 20,6!", "-40,28! -22,6 8,10! -10,30 -40,28!"})
    sheet.Flat(place(leaf), Mix(colour, "#b8e85a", .42));
  for (const char* gap : {"-92,-4! -70,8 -50,0!", "-20,-84! 0,-74 12,-84!", "84,30! 64,34 52,24!"})
    sheet.Line(place(gap, false), WithAlpha(Dark(colour, 1.8), .7), 7);
}

}  // namespace

void DrawTreantCrown(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.})
    for (const char* branch : {"40,-400! 130,-480 150,-560!", "60,-380! 200,-400 270,-460!",
                               "250,-440! 320,-440 368,-500!", "20,-420! 40,-560 20,-650!"})
      Limb(sheet, branch, 52, 12, look.main, side);
  Foliage(sheet, {-296, -452}, .86, 1, Dark(look.second, .8));
  Foliage(sheet, {300, -430}, .8, -1, Dark(look.second, .8));
  Foliage(sheet, {-176, -528}, 1.1, -1, look.second);
  Foliage(sheet, {196, -528}, 1.14, 1, look.second);
  // The fruits glow like the eyes.
  for (const Point& fruit : {Point(-300, -368), Point(250, -438), Point(344, -360)}) {
    sheet.Line(Silhouette("0,-34! 3,-14 0,0!", false).translated(fruit), kInk, 6);
    sheet.Glow(fruit.x(), fruit.y() + 12, 44, look.eye, .8);
    sheet.Shape(Ellipse(fruit.x(), fruit.y() + 12, 16, 19), look.accent, kTip);
  }
}

void DrawTreantTrunk(Sheet& sheet, const Look& look) {
  sheet.Shape(
      Silhouette(
          "100,-320! 170,-330 230,-270 240,-180! 250,-130! 290,-70! 240,-96! 226,-40! 204,-98! 160,-60! "
          "174,-120! 190,-190 150,-230 100,-220!"),
      look.main, kPart);
  sheet.Shape(
      Silhouette(
          "-110,-470! -80,-440! -50,-500! -10,-450! 30,-510! 60,-446! 110,-480! 130,-380 124,-250 140,-120 "
          "180,-50 250,0! 170,-10! 130,14! 80,-16! 30,16! -20,-14! -80,16! -120,-16! -180,10! -250,0! "
          "-176,-56 -142,-130 -130,-250 -136,-380"),
      look.main, kBulk);
  for (const char* bark :
       {"90,-420! 96,-340 84,-280!", "100,-220! 96,-160 120,-80!", "-110,-160! -120,-90 -160,-40!",
        "-10,-440! -4,-410 -14,-380!", "20,-70! 30,-40 20,-14!"})
    sheet.Line(Silhouette(bark, false), WithAlpha(Dark(look.main, 1.7), .8), 9);
  const Path maw = Silhouette(
      "-110,-240! -70,-200! -40,-236! -10,-196! 24,-236! 50,-204! 84,-244! 80,-150 50,-100! 24,-128! "
      "-8,-84! -40,-126! -74,-96! -104,-150");
  sheet.Flat(maw, kInk);
  sheet.Glow(-12, -166, 110, look.eye, .75);
  sheet.Line(maw, Dark(look.main, 1.8), 9);
  for (double side : {-1., 1.})
    sheet.Flat(Moved(Silhouette("-62,-50! 40,-6! 44,34 0,46 -50,26"), -12 - side * 62, -320, 0, side, 1),
               kInk);
  GlowingEyes(sheet, {-72, -314}, {48, -314}, 28, look.eye);
  sheet.Shape(Silhouette("-12,-330! 14,-290 10,-254! -12,-262 -36,-254! -38,-290"), Light(look.main, .5),
              kPart);
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("-12,0! -60,-60 -130,-50! -124,-90 -50,-96 4,-40!"), -12 - side * -4, -326,
                      0, side, 1),
                look.second, kPart);
}

void DrawTreantClaw(Sheet& sheet, const Look& look) {
  sheet.Shape(
      Silhouette(
          "-128,-340! -180,-360 -250,-320 -290,-240! -360,-220! -320,-190! -390,-140! -316,-150! -346,-70! "
          "-276,-126! -264,-56! -232,-140! -180,-110! -214,-190! -220,-250 -170,-270 -128,-240!"),
      look.main, kBulk);
  sheet.Shape(
      Silhouette("-122,-346! -170,-384 -230,-350! -246,-300! -200,-320! -180,-290! -150,-320! -122,-300!"),
      look.second, kPart);
  for (Point cap : {Point(-250, -216), Point(-222, -262)}) {
    sheet.Shape(RoundedBox(cap.x() - 7, cap.y() - 10, 14, 22, 5), kBone, kTip);
    sheet.Shape(Silhouette("-24,0! -18,-22 0,-28 18,-22 24,0! 0,6").translated(cap.x(), cap.y() - 6),
                look.accent, kTip);
  }
}

void DrawYetiSpines(Sheet& sheet, const Look& look) {
  struct Spine {
    double x, y, degrees, size;
  };
  for (const Spine& spine : {Spine{-150, -340, -46, 1.1},
                             {150, -350, 40, 1.25},
                             {200, -270, 66, 1.1},
                             {80, -420, 18, 1.4},
                             {-80, -420, -20, 1.3},
                             {220, -190, 90, .9}}) {
    auto place = [&](const char* points) {
      return Moved(Silhouette(points), spine.x, spine.y, spine.degrees, spine.size, spine.size);
    };
    sheet.Shape(place("-36,30! -34,-70! 0,-150! 32,-60! 36,30!"), look.accent, {.0, .04, 5});
    sheet.Flat(place("2,-140! 30,-58! 32,26! 6,26!"), WithAlpha(Dark(look.accent, 1.3), .5));
  }
}

void DrawYetiBody(Sheet& sheet, const Look& look) {
  for (double x : {-80., 90.}) {
    sheet.Shape(Silhouette("-66,-130 0,-150 66,-130 74,-40 66,0! -76,0! -74,-50").translated(x, 0), look.main,
                kPart);
    Claws(sheet, {x - 54, -18}, {34, 0}, 4, .9);
  }
  sheet.Shape(Silhouette("-130,-390 0,-420 130,-390 180,-280 160,-160! 134,-140! 126,-90! 90,-110! 60,-66! "
                         "26,-100! -10,-60! "
                         "-44,-100! -80,-66! -110,-110! -140,-90! -146,-140! -174,-170! -186,-280"),
              look.main, kBulk);
  sheet.Shape(Silhouette("-100,-250 -10,-270 80,-250 90,-180 50,-130 -10,-116 -74,-130 -110,-180"),
              look.second, kPart);
  for (double x : {-44., -12., 20.})  // old claw marks
    sheet.Flat(Silhouette("14,-56! 6,0 -14,50! -6,-4").translated(x, -192), Light(look.accent, .4));
  for (double side : {-1., 1.}) {
    sheet.Shape(
        Moved(Silhouette(
                  "0,-390! 80,-400 150,-330 186,-210! 168,-204! 190,-150! 166,-150! 176,-100 130,-60 80,-70 "
                  "66,-120! 84,-130! 66,-170! 90,-180! 80,-250 0,-290!"),
              side * 96, 0, 0, side, 1),
        look.main, kBulk);
    sheet.Shape(Moved(Silhouette("66,-120 120,-140 184,-116 190,-60 150,-30 90,-34 62,-70"), side * 96, 0, 0,
                      side, 1),
                look.second, kPart);
    Claws(sheet, {side * 222 - 50, -50}, {32, 0}, 4, 1.25);
  }
}

void DrawYetiHead(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("-20,36! 30,20 90,30 130,-10 140,-90! 190,-20 160,70 80,96 -10,86!"),
                      -20 + side * 100, -480, 0, side, 1),
                "#5a5480", kPart);
  sheet.Shape(
      Silhouette(
          "-50,-590! -24,-566! 0,-612! 26,-562! 66,-580! 80,-530 130,-460! 108,-450! 140,-390! 104,-384! "
          "112,-330! 70,-336! 50,-280! 10,-306! -20,-262! -54,-306! -96,-280! -112,-336! -156,-330! "
          "-146,-384! -182,-390! -150,-450! -170,-460! -124,-530"),
      look.main, kBulk);
  sheet.Shape(
      Silhouette("-20,-500 40,-510 88,-460 82,-380 50,-320 -20,-302 -92,-320 -124,-380 -130,-460 -82,-510"),
      look.second, kPart);
  sheet.Flat(Silhouette("-20,-424! 0,-404 -10,-396! -30,-396! -40,-404"), kInk);
  ToothedMaw(sheet, {-20, -352}, 176, 84, 6);
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("-14,14! -12,-20 6,-66! 18,-20 14,14!"), -20 + side * 62, -332, 0, side, 1),
                kBone, kTip);
  SlitEyes(sheet, {-74, -438}, {34, -438}, 25, look.eye, look.second);
}

}  // namespace Tessera::Art
