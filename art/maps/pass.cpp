#include <array>
#include <cmath>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

// A cliff of stacked stone with snow on every ledge. `side` is -1 for the left of the picture, 1 for the
// right.
void Cliff(Sheet& sheet, double side, double reach, double foot, const Palette& colours, double air) {
  const QColor stone = Mix(colours.stone, colours.skyMiddle, air);
  const double edge = side < 0 ? kLand.left() - 40 : kLand.right() + 40;
  Dice dice(unsigned(reach + side * 7 + 90));
  for (int ledge = 0; ledge < 6; ++ledge) {
    const double y = 60 + (foot - 60) * ledge / 5;
    const double x = edge - side * (reach - kLand.left()) * (.45 + .11 * ledge + dice.Roll(-.06, .06));
    const double high = (foot - 60) / 5 + 90;
    Path block = Silhouette("0,-100! 60,-96! 92,-84! 100,-40! 88,10! 96,20! 0,30!");
    block = Moved(block, edge, y, 0, -side * std::abs(x - edge) / 100, high / 100);
    Mass(sheet, block, stone, .8 - air);
    Path snow = Silhouette(
        "0,-112! 40,-110 78,-104 98,-82! 90,-72 82,-78! 74,-62 62,-80! 46,-66 34,-84! 16,-70 0,-82!");
    snow = Moved(snow, edge, y, 0, -side * std::abs(x - edge) / 100, high / 100);
    sheet.Flat(snow.translated(0, 7), WithAlpha(Dark(stone), .35));
    sheet.Flat(snow, Mix(colours.groundFar, colours.skyMiddle, air * .6));
  }
}

void Signpost(Sheet& sheet, Point at, double size, QColor wood, QColor snow) {
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  Mass(sheet, part("-7,6! -7,-130! 7,-130! 7,6!"), Dark(wood, .4), .8);
  Mass(sheet, part("-56,-116! 44,-120! 66,-100! 44,-80! -56,-76!"), wood, .8);
  Mass(sheet, part("-44,-64! -64,-48! -44,-32! 40,-30! 40,-62!"), wood, .8);
  sheet.Flat(part("-58,-114! -40,-130 0,-126 30,-132 50,-118! 30,-112 10,-116 -20,-108"), snow);
  sheet.Flat(part("-34,4! -20,-12 14,-14 34,4! 0,10"), snow);
}

}  // namespace

QImage DrawPass(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {600, 340});
  Clouds(sheet, "#ffffff");
  Peaks(sheet, 660, 400, colours.ridgeFar, "#ffffff", 5);
  Haze(sheet, 640, 130, colours.skyHorizon, .7);
  Peaks(sheet, 680, 200, colours.ridgeNear, "#ffffff", 13);
  Haze(sheet, 660, 70, colours.skyHorizon, .6);
  Cliff(sheet, -1, 330, 640, colours, .45);
  Cliff(sheet, 1, 350, 640, colours, .45);
  for (double x : {250., 330., 420., 700., 790.})
    PineTree(sheet, {x, 682}, .5 + std::abs(x - 560) * .0006, colours.growthFar, "#ffffff", .5);
  sheet.Glow(560, 610, 320, colours.sun, .7, .5);

  Ground(sheet, colours);
  Path whole;
  whole.addRect(kLand.left(), 655, kLand.width(), 1300);
  Patches(sheet, whole, "#ffffff", colours.groundNear, .3, 3);
  PaintRoad(sheet, Road(), colours);

  Cliff(sheet, -1, 190, 760, colours, .1);
  Cliff(sheet, 1, 190, 750, colours, .1);
  for (auto [x, y, size] : {std::array{150., 770., .95},
                            {950., 756., 1.},
                            {20., 850., 1.35},
                            {1064., 846., 1.4},
                            {-150., 900., 1.6},
                            {1236., 890., 1.5}}) {
    sheet.Flat(Ellipse(x, y + 4, 110 * size, 18 * size), WithAlpha(colours.groundDeep, .35));
    PineTree(sheet, {x, y}, size, colours.growthNear, "#ffffff");
  }
  Signpost(sheet, {300, 836}, .95, colours.bark, colours.groundFar);
  Dice dice(31);
  int index = 0;
  Scatter(dice, 60, 740, 1880, [&](Point at, double size) {
    const double drift = dice.Roll(16, 50) * size;
    if (index++ % 3 == 0) {
      Rock(sheet, at, .32 * size, colours.stone, .7, .6);
      sheet.Flat(Ellipse(at.x() - 2, at.y() - 13 * size, 12 * size, 5 * size), QColor("#ffffff"));
    } else {
      sheet.Flat(Ellipse(at.x(), at.y() + 3 * size, drift, drift * .2), WithAlpha(colours.groundDeep, .16));
      sheet.Flat(Ellipse(at.x(), at.y(), drift, drift * .2), WithAlpha(Qt::white, .5));
    }
  });
  for (int flake = 0; flake < 180; ++flake) {
    const double size = dice.Roll(2, 6);
    sheet.Flat(Ellipse(dice.Roll(kLand.left(), kLand.right()), dice.Roll(200, 1500), size, size),
               WithAlpha(Qt::white, .75));
  }
  return Finish(sheet, colours, 10);
}

}  // namespace Tessera::Art
