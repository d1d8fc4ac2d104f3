#include <array>
#include <cmath>

#include "art/maps/buildings/buildings.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

// The stands are rings around the sand. `rise` is the height of a ring; 0 is the edge of the sand.
Path Ring(double rise) {
  return Ellipse(540, 1240 - rise, 780 + rise * .5, 540);
}

Point OnRing(double rise, double degrees) {
  const double angle = degrees * M_PI / 180;
  return Point(540 + std::cos(angle) * (780 + rise * .5), 1240 - rise - std::sin(angle) * 540);
}

void Crowd(Sheet& sheet, double rise, const Palette& colours) {
  Dice dice(unsigned(rise) + 5);
  const QColor air = colours.skyHorizon;
  const std::array clothes{colours.accent, colours.secondAccent, colours.growthMiddle, colours.ridgeNear,
                           colours.stone};
  for (double degrees = 14; degrees < 167; degrees += 2.1) {
    const Point at = OnRing(rise - 14, degrees + dice.Roll(-.5, .5)) - Point(0, dice.Roll(0, 9));
    const QColor cloth = Mix(clothes[size_t(dice.Roll(0, 4.99))], air, .35);
    sheet.Flat(Moved(Silhouette("-15,18! -13,-4 0,-11 13,-4 15,18!"), at.x(), at.y()), Dark(cloth, .3));
    sheet.Flat(Ellipse(at.x(), at.y() - 19, 10, 11), Mix("#f8d0b0", air, .25));
    sheet.Flat(Moved(Silhouette("-11,-17! -9,-31 9,-31 11,-17! 0,-23"), at.x(), at.y()), Dark(cloth, 1));
    if (dice.Roll() > .8)
      sheet.Line(Moved(Silhouette("12,0! 18,-26!", false), at.x(), at.y()), Mix("#f8d0b0", air, .25), 6);
  }
}

void Throne(Sheet& sheet, Point at, double size, const Palette& colours) {
  const QColor gold = colours.secondAccent;
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  sheet.Glow(at.x(), at.y() - 130 * size, 260 * size, colours.sun, .6);
  Mass(sheet, part("-170,40! -150,0! 150,0! 170,40!"), colours.stone, .8);
  Mass(sheet, part("-120,4! -106,-26! 106,-26! 120,4!"), Light(colours.stone), .8);
  for (int x : {-150, 134})
    Mass(sheet, Moved(RoundedBox(x, -290, 16, 292, 3), at.x(), at.y(), 0, size, size), gold, .8);
  Mass(sheet, part("-62,-24! -66,-200! -44,-232! -30,-204! 0,-262! 30,-204! 44,-232! 66,-200! 62,-24!"), gold,
       .9);
  Mass(sheet, part("-42,-70! -44,-180 0,-206 44,-180 42,-70!"), colours.accent, .8);
  Mass(sheet, part("-78,-24! -78,-84! -54,-88! -50,-62! 50,-62! 54,-88! 78,-84! 78,-24!"), gold, .8);
  Mass(sheet, part("-52,-52! -52,-74 0,-80 52,-74 52,-52!"), Light(colours.accent), .8);
  Mass(sheet,
       part("-180,-284! -120,-340! 120,-340! 180,-284! 150,-250 120,-276! 90,-246 60,-276! 30,-246 0,-276! "
            "-30,-246 -60,-276! -90,-246 -120,-276! -150,-250"),
       colours.accent, .8);
  sheet.Line(part("-172,-290! 172,-290!"), gold, 7 * size);
}

}  // namespace

QImage DrawArena(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {540, 260});
  Clouds(sheet, colours.skyHorizon);
  for (int mast = 0; mast < 7; ++mast) {
    const Point top = OnRing(300, 45 + mast * 15) - Point(0, 130);
    sheet.Line(Silhouette(QString("%1,%2! %1,%3!").arg(top.x()).arg(top.y()).arg(top.y() + 200), false),
               Mix(colours.bark, colours.skyHorizon, .3), 7);
    sheet.Flat(Moved(Silhouette("2,0! 40,10 76,2! 60,22! 78,42! 40,48 2,40!"), top.x(), top.y()),
               Mix(mast % 2 ? colours.accent : colours.secondAccent, colours.skyHorizon, .2));
  }
  for (double rise = 320; rise > 110; rise -= 52) {
    const QColor step = Mix(colours.stone, colours.skyHorizon, rise / 900);
    sheet.Flat(Ring(rise), Dark(step, .35));
    sheet.Flat(Ring(rise - 8), Light(step, .4));
    sheet.Flat(Ring(rise - 20), Dark(step, .55));
    Crowd(sheet, rise - 10, colours);
  }
  Masonry(sheet, Ring(112), colours.stone, 34, 3, .6);
  sheet.Line(Ring(112), Light(colours.stone), 16);
  for (double degrees : {52., 66., 114., 128.}) {
    const Point at = OnRing(98, degrees);
    Banner(sheet, at, .54, degrees < 90 ? colours.accent : colours.ridgeNear, colours.secondAccent);
  }
  Throne(sheet, OnRing(84, 90) + Point(0, 24), .78, colours);

  const Path sand = Ring(0);
  Path below;
  below.addRect(kLand.left() - 20, 1240, kLand.width() + 40, 700);
  sheet.Flat(sand.translated(0, -9), WithAlpha(colours.groundDeep, .5));
  sheet.Flat(sand.united(below), GroundBrush(colours));
  Patches(sheet, sand.united(below), Light(colours.groundFar), colours.pathNear, .2, 3);
  sheet.Glow(540, 1080, 560, colours.pathFar, .6, .6);
  sheet.Line(Ellipse(540, 1110, 440, 250), WithAlpha(colours.pathFar, .5), 14);
  sheet.Line(Ellipse(540, 1110, 405, 228), WithAlpha(colours.pathFar, .35), 5);

  for (auto [x, y] : {std::array{60., 930.}, {1020., 930.}}) {
    Column(sheet, {x, y}, .62, colours.stone, .6, .8);
    Torchfire(sheet, {x, y - 150}, 1.1, colours.motes);
  }
  Dice dice(6);
  Scatter(dice, 36, 800, 1880,
          [&](Point at, double size) { Rock(sheet, at, dice.Roll(.08, .22) * size, colours.stone, .7, .6); });
  return Finish(sheet, colours, 30);
}

}  // namespace Tessera::Art
