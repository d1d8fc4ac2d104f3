#include <array>
#include <cmath>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

// A bent rib that rises from the ground; `side` -1 leans in from the left.
void Rib(Sheet& sheet, Point foot, double side, double size, QColor bone, double contrast) {
  Mass(sheet,
       Moved(Silhouette("-26,10! -60,-150 -40,-340 60,-480 190,-540! 110,-440 34,-320 14,-160 26,10! 0,18"),
             foot.x(), foot.y(), 0, -side * size, size),
       bone, contrast);
}

void Egg(Sheet& sheet, Point at, double size, QColor shell, QColor spots, double degrees) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), degrees, size, size); };
  const Path egg = part(Silhouette("0,6 -46,-10 -54,-60 -30,-116 0,-136 30,-116 54,-60 46,-10"));
  sheet.Glow(at.x(), at.y() - 60 * size, 130 * size, spots, .4);
  Mass(sheet, egg, shell, .9);
  sheet.Painter().save();
  sheet.Painter().setClipPath(egg);
  for (auto [x, y, radius] : {std::array{-28., -84., 13.},
                              {14., -108., 10.},
                              {30., -62., 15.},
                              {-8., -44., 12.},
                              {-40., -30., 10.},
                              {16., -14., 14.}})
    sheet.Flat(part(Ellipse(x, y, radius, radius * 1.15)), WithAlpha(spots, .75));
  sheet.Painter().restore();
  sheet.Flat(part(Ellipse(-20, -104, 9, 16, 24)), WithAlpha(Qt::white, .6));
}

void Branches(Sheet& sheet, Point at, double width, double height, QColor wood, unsigned seed) {
  Dice dice(seed);
  for (int i = 0; i < 90; ++i) {
    const double angle = dice.Roll(0, M_PI), x = at.x() - std::cos(angle) * width * dice.Roll(.82, 1.05);
    const double y = at.y() + std::sin(angle) * height * dice.Roll(.3, 1);
    const double reach = dice.Roll(40, 90), tilt = dice.Roll(-.35, .35) + (x - at.x()) / width * -.3;
    Path twig(Point(x - reach, y + reach * tilt));
    twig.quadTo(x, y + dice.Roll(-10, 16), x + reach, y - reach * tilt);
    const QColor tone = Mix(Light(wood, 1.2), Dark(wood, .9), dice.Roll());
    sheet.Line(twig, Dark(tone, .8), 13);
    sheet.Line(twig.translated(-1, -3), tone, 7);
  }
}

void Hoard(Sheet& sheet, Point at, double width, double height, const Palette& colours) {
  const QColor gold = colours.secondAccent;
  sheet.Glow(at.x(), at.y() - height * .5, width * 1.5, gold, .35);
  const Path heap = Moved(Silhouette("-100,8! -70,-34 -40,-60 -10,-100 30,-78 62,-40 100,8! 0,18"), at.x(),
                          at.y(), 0, width / 100, height / 100);
  Mass(sheet, heap, gold, .8);
  sheet.Painter().save();
  sheet.Painter().setClipPath(heap);
  Dice dice(unsigned(at.x()) + 4);
  for (int coin = 0; coin < 120; ++coin) {
    const double x = at.x() + dice.Roll(-width, width), y = at.y() - dice.Roll(-.1, 1) * height;
    const Path disc = Ellipse(x, y, 13, 7, dice.Roll(-30, 30));
    sheet.Flat(disc.translated(0, 3), Dark(gold, .8));
    sheet.Flat(disc, Mix(gold, "#fff8c8", dice.Roll(0, .6)));
  }
  sheet.Painter().restore();
  struct Gem {
    double x;
    QColor colour;
  };
  for (const Gem& gem : {Gem{-.5, colours.accent}, Gem{.1, "#6ae0ff"}, Gem{.55, "#a8f08a"}})
    sheet.Flat(Moved(Silhouette("-13,0! -7,-11! 7,-11! 13,0! 0,16!"), at.x() + gem.x * width,
                     at.y() - height * .32, gem.x * 20),
               gem.colour);
}

}  // namespace

QImage DrawNest(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {560, 400});
  sheet.Flat(Ellipse(560, 400, 128, 128), WithAlpha(Light(colours.sun), .9));
  for (auto [x, y, radius] :
       {std::array{520., 360., 22.}, {600., 440., 30.}, {610., 350., 14.}, {510., 450., 13.}})
    sheet.Flat(Ellipse(x, y, radius, radius * .9), WithAlpha(Dark(colours.sun, .7), .3));
  Cloud(sheet, {170, 300}, 1.1, colours.ridgeFar);
  Cloud(sheet, {900, 250}, .9, colours.ridgeFar);
  Peaks(sheet, 680, 330, colours.ridgeFar, colours.skyHorizon, 5);
  Haze(sheet, 640, 90, colours.skyHorizon, .5);
  Peaks(sheet, 690, 190, colours.ridgeNear, Mix(colours.ridgeNear, colours.skyHorizon, .5), 19);

  Ground(sheet, colours);
  Path whole;
  whole.addRect(kLand.left(), 655, kLand.width(), 1300);
  Patches(sheet, whole, Light(colours.groundFar), colours.groundDeep, .2, 3);
  sheet.Glow(540, 1090, 600, colours.pathFar, .55, .62);

  const QColor farBone = Mix(colours.pathFar, colours.skyHorizon, .35);
  Rib(sheet, {270, 700}, -1, .62, farBone, .6);
  Rib(sheet, {850, 700}, 1, .62, farBone, .6);
  Hoard(sheet, {250, 752}, 170, 84, colours);
  Hoard(sheet, {880, 748}, 180, 96, colours);
  sheet.Flat(Ellipse(560, 752, 300, 40), WithAlpha(colours.groundDeep, .5));
  sheet.Flat(Ellipse(560, 700, 236, 40), Dark(colours.bark, 1.2));
  Egg(sheet, {462, 722}, 1.05, colours.accent, colours.secondAccent, -12);
  Egg(sheet, {664, 724}, 1.05, colours.growthMiddle, colours.motes, 11);
  Egg(sheet, {560, 732}, 1.3, "#f4ecff", colours.accent, 2);
  Branches(sheet, {560, 700}, 236, 62, colours.bark, 4);

  Rib(sheet, {120, 800}, -1, .98, colours.pathFar, .8);
  Rib(sheet, {980, 796}, 1, .98, colours.pathFar, .8);
  Rib(sheet, {-170, 1060}, -1, 1.7, colours.pathFar, .9);
  Rib(sheet, {1256, 1056}, 1, 1.7, colours.pathFar, .9);
  Rib(sheet, {10, 930}, -1, 1.4, colours.pathFar, .9);
  Rib(sheet, {1074, 926}, 1, 1.4, colours.pathFar, .9);
  for (auto [x, y, size] :
       {std::array{30., 950., 1.1}, {1050., 946., 1.2}, {140., 812., .7}, {960., 808., .7}})
    Rock(sheet, {x, y}, size, colours.stone, .7, .8);
  Dice dice(12);
  int index = 0;
  Scatter(dice, 70, 800, 1880, [&](Point at, double size) {
    if (index++ % 4 == 0)
      sheet.Flat(Ellipse(at.x(), at.y(), 8 * size, 4 * size), colours.secondAccent);
    else
      Rock(sheet, at, dice.Roll(.1, .32) * size, colours.stone, .7, .6);
  });
  return Finish(sheet, colours, 46);
}

}  // namespace Tessera::Art
