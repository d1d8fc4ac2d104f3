// The kraken, the floating eye and the spider, all bosses.
#include <cmath>

#include "art/monsters/bosses/boss.h"
#include "art/monsters/bosses/figures.h"

namespace Tessera::Art {

namespace {

// One kraken arm with its row of suckers along the inner side.
void SuckeredArm(Sheet& sheet, const char* points, double width, const Look& look, double side = 1) {
  const Path spine = Moved(Silhouette(points, false), 0, 0, 0, side, 1);
  const Point root = spine.pointAtPercent(0), tip = spine.pointAtPercent(1);
  const Path ends = Ellipse(root.x(), root.y(), width / 2, width / 2).united(Ellipse(tip.x(), tip.y(), 7, 7));
  sheet.Shape(Tapered(spine, width, 14).united(ends), look.main, {.05, .02, 5});
  const double inner = side * .3;
  sheet.Flat(Tapered(spine, width - 12, 8, std::min(inner, side), std::max(inner, side)),
             WithAlpha(look.second, .75));
  for (double along = .1; along < .95; along += .075) {
    const Point at = spine.pointAtPercent(along);
    const double angle = -spine.angleAtPercent(along) * M_PI / 180;
    const double half = (width + (14 - width) * along) / 2 * .52 * side;
    const double radius = width * (.2 - .14 * along);
    sheet.Shape(
        Ellipse(at.x() - std::sin(angle) * half, at.y() + std::cos(angle) * half, radius, radius * .85),
        look.accent, {.2, 0, 3});
  }
}

}  // namespace

void DrawKrakenArms(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.}) {
    SuckeredArm(sheet, "60,-90! 180,-100 240,-200 220,-320 200,-420 250,-510 330,-510 350,-450 310,-430!", 84,
                look, side);
    SuckeredArm(sheet, "60,-60! 200,-40 300,-90 330,-180 362,-260 406,-250 402,-200!", 76, look, side);
  }
}

void DrawKrakenBody(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.}) {
    auto place = [&](const char* points, bool closed = true) {
      return Moved(Silhouette(points, closed), -8 + side * 110, -480, 0, side, 1);
    };
    sheet.Shape(place("-20,-80! 50,-130 130,-150! 116,-100 124,-70! 146,-40 150,0! 110,0 96,20! 96,60 80,90! "
                      "40,60 0,60!"),
                look.second, kPart);
    for (const char* ray : {"10,-50! 60,-90 112,-128!", "20,-20! 80,-30 132,-14!", "14,10! 50,40 76,70!"})
      sheet.Line(place(ray, false), WithAlpha(Dark(look.second, 1.6), .8), 7);
  }
  sheet.Shape(
      Silhouette(
          "-6,-690! 60,-640 130,-560 166,-460 160,-360 136,-290 146,-190 160,-80 60,-30 -10,-20 -80,-30 "
          "-180,-80 -162,-190 -152,-290 -176,-360 -182,-460 -146,-560 -74,-640"),
      look.main, kBulk);
  for (const auto& [x, y, size] :
       {std::tuple(76., -560., 1.2), std::tuple(112., -500., .9), std::tuple(34., -606., .8),
        std::tuple(-90., -540., 1.), std::tuple(-126., -484., .7), std::tuple(-30., -500., .7),
        std::tuple(128., -430., .6)})
    sheet.Flat(Ellipse(x, y, 22 * size, 16 * size, 40), WithAlpha(look.second, .8));
  const Path lips = Silhouette("-10,-296 90,-280 130,-190 100,-90 -10,-56 -120,-90 -150,-190 -110,-280");
  sheet.Shape(lips, look.second, kPart);
  const Path throat = Ellipse(-10, -178, 106, 94);
  sheet.Flat(throat, kMaw);
  sheet.Glow(-10, -170, 84, "#ff4a6a", .9);
  for (int tooth = 0; tooth < 12; ++tooth) {
    const double degrees = tooth * 30, length = tooth % 2 ? 1 : 1.18;
    sheet.Flat(Moved(Silhouette("-9,-58! 9,-58! 0,-26!"), -10, -178, degrees + 15), QColor("#d89aa0"));
    sheet.Shape(Moved(Silhouette("-19,-102! 19,-102! 8,-70 0,-44!"), -10, -178, degrees, length, .96), kBone,
                {.1, 0, 3});
  }
  SlitEyes(sheet, {-96, -358}, {72, -358}, 38, look.eye, look.main);
}

void DrawKrakenGrasp(Sheet& sheet, const Look& look) {
  SuckeredArm(sheet, "120,-70! 190,-6 270,-4 350,-50 372,-140 326,-206 256,-190 250,-130 290,-120!", 92, look,
              -1);
  SuckeredArm(sheet, "100,-66! 160,-2 240,0 300,-60 296,-140 236,-170 196,-130 220,-96!", 86, look);
  SuckeredArm(sheet, "20,-46! 20,6 -40,24 -90,6 -92,-40 -56,-44!", 56, look);
}

void DrawGazerWings(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.}) BatWing(sheet, {side * 110, -310}, side, 1.85, look.second, look.main);
  Limb(sheet, "20,-150! 60,-70 10,-30 50,10!", 70, 8, look.main);
  struct Stalk {
    const char* spine;
    Point eye;
  };
  for (const Stalk& stalk :
       {Stalk{"-60,-430! -120,-510 -90,-570!", {-90, -580}}, Stalk{"0,-450! 10,-540 -10,-600!", {-12, -612}},
        Stalk{"60,-430! 130,-490 120,-560!", {118, -572}}}) {
    Limb(sheet, stalk.spine, 44, 24, look.main);
    sheet.Shape(Ellipse(stalk.eye.x(), stalk.eye.y(), 32, 30), "#fff4e0", kTip);
    sheet.Flat(Ellipse(stalk.eye.x() - 8, stalk.eye.y() + 3, 17, 18), look.eye);
    sheet.Flat(Ellipse(stalk.eye.x() - 9, stalk.eye.y() + 3, 5, 15), kInk);
  }
}

void DrawGazerBody(Sheet& sheet, const Look& look) {
  for (double degrees = 100; degrees <= 260; degrees += 32)
    sheet.Shape(Moved(Silhouette("-24,-140! 0,-216! 24,-140!"), 0, -290, degrees), kBone, kPart);
  sheet.Shape(Ellipse(0, -290, 176, 172), look.main, kBulk);
  for (Point wart : {Point(126, -250), Point(110, -200), Point(140, -310)})
    sheet.Shape(Ellipse(wart.x(), wart.y(), 15, 13), look.accent, kTip);
  ToothedMaw(sheet, {-14, -188}, 250, 100, 8);
}

void DrawGazerEye(Sheet& sheet, const Look& look) {
  const Path eye = Silhouette("-128,-330! -76,-388 -14,-404 52,-388 104,-330! 56,-278 -14,-262 -82,-278");
  sheet.Shape(eye, "#fff0dc", kBulk);
  for (const char* vein :
       {"94,-330! 66,-336! 56,-352!", "76,-304! 52,-312!", "-110,-322! -90,-312! -84,-296!"})
    sheet.Line(Silhouette(vein, false), "#e8405a", 4);
  sheet.Shape(Ellipse(-24, -332, 50, 56).intersected(eye), look.eye, kPart);
  sheet.Flat(Silhouette("-28,-388! -12,-332 -28,-276! -44,-332"), kInk);
  sheet.Flat(Ellipse(-48, -358, 11, 13), Qt::white);
  sheet.Glow(-24, -332, 110, look.eye, .4);
  sheet.Shape(Silhouette("-146,-350! -120,-420 -16,-446 100,-424 124,-350! 60,-372 -12,-354! -84,-372"),
              Dark(look.main, .5), kPart);
}

void DrawSpiderLegs(Sheet& sheet, const Look& look) {
  for (const char* leg : {"60,-200! 240,-500! 350,-300 390,-10!", "50,-190! 190,-410! 270,-240 300,0!"})
    for (double side : {-1., 1.}) Limb(sheet, leg, 54, 5, look.main, side);
  sheet.Shape(Silhouette("60,-250 50,-380 110,-480 210,-500 300,-420 310,-310 240,-220 140,-190"),
              look.second, kBulk);
  sheet.Shape(
      Silhouette(
          "160,-450! 200,-420 200,-390 182,-364! 210,-310! 160,-330 120,-300! 140,-364! 120,-390 120,-424"),
      look.accent, kPart);
}

void DrawSpiderBody(Sheet& sheet, const Look& look) {
  for (const char* leg : {"-40,-190! -230,-390! -320,-200 -360,0!", "-20,-160! -170,-290! -230,-130 -240,4!",
                          "60,-170! 150,-290! 200,-130 200,4!"}) {
    Limb(sheet, leg, 58, 5, look.main);
    const Path spine = Silhouette(leg, false);
    for (double along : {.6, .74}) {
      const Point at = spine.pointAtPercent(along);
      sheet.Flat(Ellipse(at.x(), at.y(), 14, 7, -70), look.accent);
    }
  }
  sheet.Shape(Silhouette("-70,-290 10,-310 90,-280 120,-200 70,-130 -20,-120 -90,-170"), look.main, kBulk);
}

void DrawSpiderHead(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("-40,-380! -10,-350! 20,-392! 40,-340 84,-290 80,-200 30,-140 -60,-120 -150,-140 "
                         "-200,-200 -204,-290 "
                         "-160,-340! -140,-392! -110,-350! -80,-400!"),
              look.main, kBulk);
  ToothedMaw(sheet, {-62, -170}, 150, 60, 6);
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("-20,-30! 30,-34 44,10 26,60 -16,100! 2,50 -4,14"), -62 + side * 62, -164, 0,
                      side, 1),
                kBone, kPart);
  SlitEyes(sheet, {-108, -256}, {-16, -256}, 28, look.eye, look.second);
  for (Point small : {Point(-164, -276), Point(42, -276), Point(-128, -318), Point(4, -318), Point(-82, -334),
                      Point(-42, -334), Point(-168, -230), Point(48, -230)}) {
    sheet.Shape(Ellipse(small.x(), small.y(), 13, 12), look.eye, kTip);
    sheet.Flat(Ellipse(small.x() - 4, small.y() - 4, 4, 3), Qt::white);
  }
}

}  // namespace Tessera::Art
