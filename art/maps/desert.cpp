#include <array>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

// A dune with its lee side in the shade.
void Dune(Sheet& sheet, double x, double y, double width, double height, QColor colour) {
  auto part = [&](const char* points) {
    return Moved(Silhouette(points), x, y, 0, width / 100, height / 100);
  };
  sheet.Flat(part("-110,14! -70,-20 -30,-70 10,-100! 40,-66 70,-30 120,14!"), Light(colour, .7));
  sheet.Flat(part("10,-100! 40,-66 70,-30 120,14! -10,14! 20,-20 -6,-50"), Mix(colour, Dark(colour), .55));
}

void RockGate(Sheet& sheet, const Palette& colours) {
  const Path gate = Silhouette(
      "560,690! 566,560 556,470 590,396! 680,356! 790,350! 900,392! 936,470 930,580 960,690! 850,690! "
      "846,580 "
      "850,500 806,452 740,446 684,470 664,530 672,600 668,690!");
  Mass(sheet, gate, colours.ridgeNear, .8);
  sheet.Painter().save();
  sheet.Painter().setClipPath(gate);
  for (int layer = 0; layer < 9; ++layer) {
    const int y = 380 + layer * 36;
    sheet.Line(Silhouette(QString("540,%1! 680,%2 820,%1 980,%2!").arg(y).arg(y + 12), false),
               WithAlpha(layer % 2 ? Dark(colours.ridgeNear) : Light(colours.ridgeNear, 2), .28), 9);
  }
  sheet.Painter().restore();
}

void Skull(Sheet& sheet, Point at, double size) {
  const QColor bone("#f6ead0");
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), -6, size, size); };
  for (int side : {-1, 1})
    Mass(sheet,
         Moved(part(Silhouette("20,-44! 60,-52 84,-84 80,-110! 102,-70 76,-28 24,-24!")),
               side < 0 ? 2 * at.x() : 0, 0, 0, side, 1),
         Dark(bone, .5), .8);
  Mass(sheet, part(Silhouette("-34,-54 0,-66 34,-54 34,-26 18,2! 14,26! -14,26! -18,2! -34,-26")), bone, .8);
  for (int side : {-1, 1}) sheet.Flat(part(Ellipse(side * 16, -28, 9, 11)), QColor("#8a5a58"));
}

}  // namespace

QImage DrawDesert(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {300, 330});
  sheet.Flat(Ellipse(300, 330, 62, 62), WithAlpha("#fffdf0", .95));
  Cloud(sheet, {860, 250}, .9, "#fff6e4", .6);
  Cloud(sheet, {560, 300}, .5, "#fff6e4", .5);

  const QColor far = Mix(colours.ridgeFar, colours.skyHorizon, .3);
  for (auto [x, size] : {std::array{150., 190.}, {310., 130.}, {430., 90.}}) {
    sheet.Flat(Moved(Silhouette("-1,0! 0,-1! 1,0!"), x, 640, 0, size * .8, size), far);
    sheet.Flat(Moved(Silhouette("0,-1! 1,0! .3,0!"), x, 640, 0, size * .8, size), WithAlpha(Dark(far), .45));
  }
  for (auto [x, width, height] : {std::array{120., 260., 70.},
                                  {480., 240., 60.},
                                  {1010., 300., 90.},
                                  {-130., 280., 80.},
                                  {1230., 260., 70.}})
    Dune(sheet, x, 660, width, height, Mix(colours.groundFar, colours.skyHorizon, .4));
  RockGate(sheet, colours);
  sheet.Glow(760, 620, 180, colours.sun, .6, .8);
  Dune(sheet, -110, 700, 340, 80, colours.groundFar);
  Dune(sheet, 1260, 706, 300, 90, colours.groundFar);
  Dune(sheet, 330, 690, 330, 90, colours.groundFar);
  Dune(sheet, 900, 700, 360, 70, colours.groundFar);

  sheet.Flat(Silhouette("-230,680! -20,694 200,660 460,682 760,668 1100,700 1310,684! 1310,1930! -230,1930!"),
             GroundBrush(colours));
  // Ripples in the sand, wider towards the viewer.
  for (int i = 0; i < 30; ++i) {
    const double y = 720 + i * i * 1.35, bow = 10 + i * 1.4;
    const QString line =
        QString("-340,%3! -40,%1 240,%2 560,%1 860,%3 1120,%1 1420,%2!").arg(y).arg(y - bow).arg(y + bow);
    sheet.Line(Silhouette(line, false), WithAlpha(colours.pathNear, .12), 3 + i * .5);
    sheet.Line(Silhouette(line, false).translated(0, 4 + i * .4), WithAlpha(colours.pathFar, .15),
               2 + i * .3);
  }
  sheet.Glow(540, 1090, 560, colours.pathFar, .5, .6);

  Rock(sheet, {1046, 860}, 1.2, colours.stone, .8, .8);
  Rock(sheet, {30, 900}, .9, colours.stone, .8, .8);
  Cactus(sheet, {56, 856}, 1.35, colours.growthMiddle, colours.accent);
  Cactus(sheet, {1040, 838}, 1.05, colours.growthMiddle, colours.accent);
  Cactus(sheet, {-150, 900}, 1.1, colours.growthMiddle, colours.accent);
  Cactus(sheet, {1236, 930}, 1.5, colours.growthMiddle, colours.accent);
  Rock(sheet, {1180, 850}, 1.7, colours.stone, 1.1, .8);
  Cactus(sheet, {250, 716}, .5, colours.growthFar, colours.accent);
  Skull(sheet, {986, 884}, .66);
  Dice dice(14);
  int index = 0;
  Scatter(dice, 50, 760, 1880, [&](Point at, double size) {
    if (index++ % 4 == 0)
      Tuft(sheet, at, size, colours.growthNear);
    else
      Rock(sheet, at, dice.Roll(.1, .3) * size, colours.stone, .7, .6);
  });
  return Finish(sheet, colours, 20);
}

}  // namespace Tessera::Art
