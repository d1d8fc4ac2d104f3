#include <cmath>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

// A trunk that leaves the picture at the top, with roots that grip the ground.
void OldTrunk(Sheet& sheet, Point at, double size, QColor bark, double contrast) {
  const double height = std::max(size, at.y() / 1000);
  const Path trunk =
      Moved(Silhouette("-36,-1000! -30,-420 -40,-110 -72,-26 -124,10! -70,6 -44,24! -8,8 20,28! "
                       "48,8 112,14! 66,-24 40,-110 32,-420 40,-1000!"),
            at.x(), at.y(), 0, size, height);
  Mass(sheet, trunk, bark, contrast);
  for (int groove = 0; groove < 5; ++groove)
    sheet.Line(Moved(Silhouette(QString("%1,-960! %2,-500 %1,-200 %3,-20!")
                                    .arg(groove * 13 - 24)
                                    .arg(groove * 12 - 30)
                                    .arg(groove * 22 - 44),
                                false),
                     at.x(), at.y(), 0, size, height),
               WithAlpha(groove % 2 ? Light(bark, 1.6) : Dark(bark, 1.2), .35 * contrast), 5 * size);
}

void FallenLeaf(Sheet& sheet, Point at, double size, QColor colour, double degrees) {
  sheet.Flat(Moved(Silhouette("-10,0! 0,-5 11,0! 0,5"), at.x(), at.y(), degrees, size, size * .7), colour);
}

}  // namespace

QImage DrawGlade(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {560, 470});
  Dice dice(21);

  // Each row of trunks is nearer, darker and wider apart than the previous one. The near rows leave the
  // middle open.
  const QColor air = colours.skyHorizon;
  for (int i = -4; i < 21; ++i)
    OldTrunk(sheet, {i * 66. + dice.Roll(-16, 16), 652}, .2, Mix(colours.bark, air, .72), .4);
  for (int i = -2; i < 14; ++i)
    Crown(sheet, {i * 100. - 10, dice.Roll(610, 640)}, dice.Roll(36, 56), Mix(colours.growthFar, air, .25),
          unsigned(i + 5), .4);
  for (double x : {-190., -70., 40., 170., 300., 770., 900., 1030., 1150., 1270.})
    OldTrunk(sheet, {x, 676}, .42, Mix(colours.bark, air, .42), .6);
  for (int i = -2; i < 11; ++i)
    Crown(sheet, {i * 140. - 20, 250 + 60 * std::abs(i - 4) * -.4 + dice.Roll(-30, 30)}, dice.Roll(100, 130),
          colours.growthFar, unsigned(i + 40), .5);
  sheet.Glow(560, 560, 400, colours.sun, .75, .8);

  Ground(sheet, colours);
  Path whole;
  whole.addRect(kLand.left(), 655, kLand.width(), 1300);
  Patches(sheet, whole, Light(colours.groundMiddle), colours.groundDeep, .16, 3);
  const Path clearing = Ellipse(540, 1130, 470, 330);
  sheet.Glow(540, 1110, 620, colours.pathFar, .85, .72);
  Patches(sheet, clearing, colours.pathFar, colours.pathNear, .2, 8);
  Meadowland(sheet, colours, clearing, 200);

  int index = 0;
  Scatter(dice, 150, 690, 1900, [&](Point at, double size) {
    FallenLeaf(sheet, at, size, index++ % 2 ? colours.growthMiddle : colours.accent, dice.Roll(-60, 60));
  });
  for (Point at : {Point(86, 862), Point(116, 882), Point(986, 850), Point(94, 1090), Point(1010, 1070)})
    Mushroom(sheet, at, SizeAt(at.y()) * 1.2, colours.growthNear);

  OldTrunk(sheet, {-176, 930}, 1.3, colours.bark, .8);
  OldTrunk(sheet, {1268, 900}, 1.25, colours.bark, .8);
  OldTrunk(sheet, {30, 850}, 1.15, colours.bark, .8);
  OldTrunk(sheet, {1062, 836}, 1.2, colours.bark, .8);
  for (double x : {-210., -120., -20., 130., 270., 820., 950., 1090., 1200., 1300.})
    Crown(sheet, {x, 150 + dice.Roll(0, 60) + std::abs(x - 540) * .22}, dice.Roll(130, 165),
          colours.growthNear, unsigned(x + 50), .85);
  LightShafts(sheet, "#fff3c8", .3);
  return Finish(sheet, colours, 34);
}

}  // namespace Tessera::Art
