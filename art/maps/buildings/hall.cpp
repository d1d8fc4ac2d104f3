#include <algorithm>
#include <array>

#include "art/maps/buildings/buildings.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

Path Arch(double x, double foot, double width, double height) {
  return Moved(Silhouette("-50,0! -50,-64 0,-100 50,-64 50,0!"), x, foot, 0, width / 100, height / 100);
}

void Bars(Sheet& sheet, const Path& opening, double gap, QColor iron) {
  const QRectF box = opening.boundingRect();
  sheet.Painter().save();
  sheet.Painter().setClipPath(opening);
  for (double x = box.left() + gap / 2; x < box.right(); x += gap) {
    sheet.Line(Silhouette(QString("%1,%2! %1,%3!").arg(x).arg(box.top()).arg(box.bottom()), false), iron,
               gap * .24);
    sheet.Line(
        Silhouette(QString("%1,%2! %1,%3!").arg(x - gap * .05).arg(box.top()).arg(box.bottom()), false),
        Light(iron, 1.6), gap * .07);
  }
  for (double y = box.top() + gap * 1.4; y < box.bottom(); y += gap * 2.4)
    sheet.Line(Silhouette(QString("%1,%2! %3,%2!").arg(box.left()).arg(y).arg(box.right()), false), iron,
               gap * .2);
  sheet.Painter().restore();
}

}  // namespace

QImage DrawHall(const Palette& colours, Windows windows) {
  Sheet sheet(kLand);
  const bool isOpen = windows == Windows::Open;
  SkyAndSun(sheet, colours, {620, 440});
  if (isOpen)
    for (auto [x, y, size] : {std::array{420., 520., 1.1},
                              {700., 480., .9},
                              {560., 620., 1.5},
                              {260., 600., 1.2},
                              {860., 600., 1.4}})
      Cloud(sheet, {x, y}, size, "#ffffff", .9);

  // The far wall with its openings.
  Path wall;
  wall.addRect(kLand.left() - 20, -20, kLand.width() + 40, 700);
  const double foot = isOpen ? 640 : 676;
  const std::array openings{Arch(560, foot, 190, 330),
                            Arch(350, isOpen ? 630 : 520, isOpen ? 130 : 76, isOpen ? 270 : 110),
                            Arch(770, isOpen ? 630 : 520, isOpen ? 130 : 76, isOpen ? 270 : 110)};
  for (const Path& opening : openings) wall = wall.subtracted(opening);
  Masonry(sheet, wall, colours.ridgeFar, 34, 3, .55);
  for (const Path& opening : openings) {
    if (!isOpen) Bars(sheet, opening, 27, colours.bark);
    sheet.Line(opening, Light(colours.ridgeFar, 1.1), 13);
  }
  sheet.Glow(560, 560, 380, colours.sun, .5);

  Ground(sheet, colours);
  Path floor;
  floor.addRect(kLand.left() - 20, 668, kLand.width() + 40, 1300);
  Paving(sheet, floor, colours.groundDeep, Light(colours.groundFar), 5);
  const Path carpet = Silhouette("480,664! 640,664! 860,1930! 220,1930!");
  sheet.Flat(carpet, Downwards(kHorizon, kMapHeight, colours.pathFar, colours.pathNear));
  for (const char* border : {"494,664! 256,1930!", "626,664! 824,1930!"})
    sheet.Line(Silhouette(border, false), WithAlpha(colours.secondAccent, .7), 8);
  sheet.Glow(540, 1070, 560, colours.sun, .3, .62);

  struct Pair {
    double inset, foot, size;
  };
  for (Pair pair : {Pair{250, 716, .95}, Pair{140, 722, 1.3}, Pair{-10, 900, 2.}, Pair{-180, 1070, 2.7}})
    for (int side : {-1, 1}) {
      const double x = side < 0 ? pair.inset : kMapWidth + 20 - pair.inset;
      const double contrast = .5 + pair.size * .2;
      sheet.Flat(Ellipse(x + 14, pair.foot + 4, 72 * pair.size, 13 * pair.size),
                 WithAlpha(colours.groundDeep, .5));
      Column(sheet, {x, pair.foot}, pair.size,
             Mix(colours.stone, colours.ridgeFar, std::max(0., 2 - pair.size) * .4), 1, contrast);
      const Point hook(x, pair.foot - 250 * pair.size);
      if (isOpen)
        Banner(sheet, hook - Point(0, 70 * pair.size), .62 * pair.size, colours.accent, colours.secondAccent);
      else
        Torch(sheet, hook, .66 * pair.size, colours.accent);
    }
  Dice dice(9);
  if (!isOpen) {
    for (double x : {290., 830.}) Chain(sheet, {x, -10}, 420, 1.1, colours.bark);
    Scatter(dice, 46, 730, 1880,
            [&](Point at, double size) { Rock(sheet, at, dice.Roll(.1, .3) * size, colours.stone, .7, .6); });
  } else {
    LightShafts(sheet, "#fffbe8", .26);
  }
  return Finish(sheet, colours, 34);
}

}  // namespace Tessera::Art
