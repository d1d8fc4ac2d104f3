#include <array>
#include <cmath>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

void Pool(Sheet& sheet, Point at, double width, double height, const Palette& colours) {
  const Path pool = Moved(Silhouette("-100,6 -66,-70 0,-96 54,-78 100,-10 70,70 6,92 -60,74"), at.x(), at.y(),
                          0, width / 100, height / 100);
  sheet.Flat(pool.translated(0, -7), WithAlpha(Dark(colours.groundNear, 1.3), .7));
  sheet.Flat(pool, Downwards(at.y() - height, at.y() + height, Mix(colours.ridgeNear, colours.skyHorizon, .5),
                             Dark(colours.ridgeNear, .5)));
  for (int i = -1; i < 2; ++i)
    sheet.Flat(Ellipse(at.x() + i * width * .3, at.y() + i * height * .35, width * .3, 3),
               WithAlpha(Qt::white, .25));
}

void LilyPad(Sheet& sheet, Point at, double size, const Palette& colours, bool blooms) {
  Path pad;
  pad.moveTo(0, 0);
  pad.arcTo(-34, -34, 68, 68, 20, 320);
  pad.closeSubpath();
  Mass(sheet, Moved(pad, at.x(), at.y(), 0, size, size * .4), colours.growthMiddle, .8);
  if (!blooms) return;
  for (int petal = -2; petal <= 2; ++petal)
    sheet.Flat(Moved(Silhouette("0,0! -8,-16 0,-34! 8,-16"), at.x(), at.y() - 2, petal * 34, size, size),
               petal % 2 ? colours.accent : Light(colours.accent, 1.4));
}

void Moss(Sheet& sheet, Point at, double length, QColor colour) {
  for (int i = 0; i < 6; ++i) {
    const double x = at.x() + i * 15, reach = length * (.5 + .5 * std::sin(i * 2.1 + at.x()));
    sheet.Flat(Moved(Silhouette("-8,0! -5,50 0,100! 5,50 8,0!"), x, at.y(), 0, 1, reach / 100), colour);
  }
}

void Planks(Sheet& sheet, QColor wood) {
  Dice dice(5);
  for (double y = 690; y < 1930;) {
    const double size = SizeAt(y), middle = 560 - std::sin((y - 640) / 260) * 46;
    const double half = 84 + (y - 690) * .36;
    const double high = 20 * size + 7, tilt = dice.Roll(-2, 2) * size;
    Path plank;
    plank.addPolygon(QPolygonF({{middle - half - dice.Roll(0, 16), y + tilt},
                                {middle + half + dice.Roll(0, 16), y - tilt},
                                {middle + half + dice.Roll(4, 20), y - tilt + high},
                                {middle - half - dice.Roll(4, 20), y + tilt + high}}));
    plank.closeSubpath();
    const QColor tone = Mix(wood, Dark(wood), dice.Roll(0, .35));
    sheet.Flat(plank.translated(0, 7 * size), WithAlpha(Dark(wood, 1.2), .5));
    sheet.Flat(plank, tone);
    Path edge(plank.elementAt(0));
    edge.lineTo(plank.elementAt(1));
    sheet.Line(edge, WithAlpha(Light(wood, 2), .3), 2.5 * size);
    y += high + 5 * size;
  }
}

}  // namespace

QImage DrawSwamp(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {600, 430});
  sheet.Flat(Ellipse(600, 430, 58, 58), WithAlpha(Light(colours.sun), .85));
  const QColor air = colours.skyHorizon;
  Dice dice(9);
  for (int i = 0; i < 18; ++i)
    Crown(sheet, {i * 92. - 240, dice.Roll(590, 620)}, dice.Roll(54, 78), Mix(colours.growthFar, air, .35), i,
          .35);
  for (double x : {-130., 60., 250., 420., 790., 960., 1170.})
    BareTree(sheet, {x, 672}, .62, Mix(colours.bark, air, .5), Qt::transparent, unsigned(x), .5);
  Haze(sheet, 620, 110, air, .75);
  for (double x : {-40., 140., 330., 880., 1240.})
    BareTree(sheet, {x, 700}, .9, Mix(colours.bark, air, .22), Qt::transparent, unsigned(x + 3), .7);

  Ground(sheet, colours);
  Path whole;
  whole.addRect(kLand.left(), 655, kLand.width(), 1300);
  Patches(sheet, whole, Light(colours.groundFar), colours.groundDeep, .16, 3);
  for (auto [x, y, width, height] : {std::array{230., 696., 190., 22.},
                                     {850., 696., 230., 22.},
                                     {-100., 930., 210., 62.},
                                     {1180., 960., 210., 70.},
                                     {-50., 1330., 160., 90.},
                                     {1120., 1420., 150., 100.},
                                     {-160., 1130., 130., 60.},
                                     {1250., 1180., 140., 70.}})
    Pool(sheet, {x, y}, width, height, colours);
  Planks(sheet, colours.pathNear);
  Haze(sheet, 700, 60, air, .4);

  int index = 0;
  for (Point at : {Point(190, 696), Point(280, 702), Point(800, 698), Point(920, 702), Point(-20, 930),
                   Point(50, 952), Point(1030, 950), Point(1090, 990), Point(40, 1330), Point(1050, 1400)})
    LilyPad(sheet, at, SizeAt(at.y()) * 1.05, colours, index++ % 3 == 0);
  Scatter(dice, 110, 700, 1880, [&](Point at, double size) {
    if (std::abs(at.x() - 540) < 170 + (at.y() - 690) * .4) return;
    Tuft(sheet, at, size * 1.2, colours.groundFar);
  });
  for (Point at : {Point(76, 800), Point(60, 850), Point(1000, 806), Point(1034, 870), Point(80, 1010),
                   Point(1046, 1090)})
    Reed(sheet, at, SizeAt(at.y()) * 1.6, colours.growthNear);
  BareTree(sheet, {-180, 960}, 1.9, colours.bark, Qt::transparent, 21, .8);
  BareTree(sheet, {1266, 950}, 1.8, colours.bark, Qt::transparent, 25, .8);
  BareTree(sheet, {-6, 880}, 2., colours.bark, Qt::transparent, 8, .8);
  BareTree(sheet, {1092, 868}, 2.1, colours.bark, Qt::transparent, 12, .8);
  for (double x : {-190., -90., -10., 70., 170., 800., 900., 1000., 1110., 1210.})
    Moss(sheet, {x, 330 + std::abs(x - 540) * .1}, 200, WithAlpha(colours.growthNear, .75));
  for (double x : {-200., -100., 0., 120., 230., 850., 960., 1080., 1180., 1290.})
    Crown(sheet, {x, 270 + dice.Roll(-30, 30)}, dice.Roll(90, 120), colours.growthNear, unsigned(x), .7);
  return Finish(sheet, colours, 60);
}

}  // namespace Tessera::Art
