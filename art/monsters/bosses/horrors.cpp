// Things from below: the kraken, the floating eye and the spider.
#include "art/monsters/bosses/boss.h"
#include "art/monsters/bosses/figures.h"

namespace Tessera::Art {

namespace {

// One kraken arm with its row of suckers.
void SuckeredArm(Sheet& sheet, const char* points, double width, const Look& look, double side = 1) {
  const Path spine = Moved(Silhouette(points, false), 0, 0, 0, side, 1);
  sheet.Shape(Tapered(spine, width, 10), look.main, {.05, .02, 5});
  for (double along = .12; along < .95; along += .1) {
    const Point at = spine.pointAtPercent(along);
    const double radius = width * (.24 - .17 * along);
    sheet.Shape(Ellipse(at.x(), at.y(), radius, radius * .8), look.accent, {.2, 0, 3});
  }
}

}  // namespace

void DrawKrakenArms(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.}) {
    SuckeredArm(sheet, "60,-90! 210,-120 250,-290 190,-400 250,-500 330,-450!", 76, look, side);
    SuckeredArm(sheet, "60,-60! 220,-30 330,-110 330,-240 400,-260!", 70, look, side);
  }
}

void DrawKrakenBody(Sheet& sheet, const Look& look) {
  for (double side : {-1., 1.})
    sheet.Shape(
        Moved(Silhouette("0,-60! 50,-90 120,-80! 96,-30 110,30! 60,20 0,40!"), side * 110, -470, 0, side, 1),
        look.second, kPart);
  sheet.Shape(
      Silhouette(
          "-10,-620! 80,-570 150,-450 160,-320 140,-190 150,-80 60,-30 -10,-20 -80,-30 -170,-80 -156,-190 "
          "-176,-320 -166,-450 -96,-570"),
      look.main, kBulk);
  for (Point spot : {Point(70, -510), Point(104, -460), Point(40, -550), Point(112, -400)})
    sheet.Flat(Ellipse(spot.x(), spot.y(), 20, 14, 40), WithAlpha(look.second, .8));
  const Path maw = Silhouette("-10,-290 90,-270 118,-180 80,-90 -10,-66 -100,-90 -138,-180 -110,-270");
  sheet.Shape(maw, look.second, kPart);
  const Path throat = Ellipse(-10, -178, 96, 84);
  sheet.Flat(throat, kMaw);
  sheet.Glow(-10, -170, 70, "#ff4a6a", .8);
  for (int tooth = 0; tooth < 14; ++tooth) {
    const double degrees = tooth * 360. / 14;
    sheet.Shape(Moved(Silhouette("-15,-94! 15,-94! 0,-48!"), -10, -178, degrees, 1, .92), kBone, {.1, 0, 3});
    sheet.Flat(Moved(Silhouette("-9,-56! 9,-56! 0,-28!"), -10, -178, degrees + 13), QColor("#d89aa0"));
  }
  SlitEyes(sheet, {-92, -356}, {68, -356}, 33, look.eye, look.main);
}

void DrawKrakenGrasp(Sheet& sheet, const Look& look) {
  SuckeredArm(sheet, "-110,-50! -200,10 -300,-20 -320,-130 -250,-180 -220,-120!", 78, look);
  SuckeredArm(sheet, "80,-50! 180,10 270,-10 270,-100 200,-120 196,-70!", 74, look);
  SuckeredArm(sheet, "-20,-50! -60,0 -140,6 -180,-40!", 60, look);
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
