#include <array>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

void Cone(Sheet& sheet, const Palette& colours) {
  for (auto [x, y, size] :
       {std::array{596., 330., 1.5}, {660., 250., 1.9}, {760., 170., 2.3}, {900., 110., 2.6}})
    Cloud(sheet, {x, y}, size * .8, Mix(colours.ridgeFar, colours.skyMiddle, .3), .75);
  sheet.Glow(560, 372, 260, colours.accent, .95);
  const Path cone = Silhouette(
      "150,680! 330,560 450,420 500,366! 530,378! 566,370! 604,380! 630,364! 690,430 800,560 990,680!");
  Mass(sheet, cone, colours.ridgeNear, .8);
  sheet.Painter().save();
  sheet.Painter().setClipPath(cone);
  for (const char* stream :
       {"534,360! 520,420 556,470 520,540 560,600 540,690!", "590,366! 620,430 600,480 660,560 650,690!",
        "508,366! 470,440 440,500 400,600 330,690!"}) {
    const Path way = Silhouette(stream, false);
    sheet.Line(way, WithAlpha(colours.accent, .35), 34);
    sheet.Line(way, colours.accent, 15);
    sheet.Line(way, colours.secondAccent, 6);
  }
  sheet.Painter().restore();
  sheet.Flat(Ellipse(566, 371, 62, 8), colours.secondAccent);
}

// A stream of lava between dark banks.
void Stream(Sheet& sheet, const char* points, const Palette& colours) {
  const Path lava = Silhouette(points);
  sheet.Line(lava, WithAlpha(colours.accent, .16), 60);
  sheet.Flat(lava.translated(0, -9), colours.groundNear);
  sheet.Line(lava, Mix(colours.groundNear, colours.accent, .2), 10);
  sheet.Flat(lava, colours.accent);
  sheet.Painter().save();
  sheet.Painter().setClipPath(lava);
  Dice dice(11);
  const QRectF box = lava.boundingRect();
  for (int i = 0; i < 40; ++i) {
    const double y = dice.Roll(box.top(), box.bottom()), size = SizeAt(y);
    sheet.Flat(Ellipse(dice.Roll(box.left(), box.right()), y, dice.Roll(16, 60) * size, 6 * size),
               i % 3 ? WithAlpha(colours.secondAccent, .8) : WithAlpha(Dark(colours.accent, .8), .7));
  }
  sheet.Painter().restore();
}

void Crack(Sheet& sheet, Dice& dice, Point at, double size, const Palette& colours) {
  QString points = QString("%1,%2! ").arg(at.x()).arg(at.y());
  for (int i = 1; i < 5; ++i)
    points += QString("%1,%2! ").arg(at.x() + i * 30 * size).arg(at.y() + dice.Roll(-11, 11) * size);
  const Path crack = Silhouette(points, false);
  sheet.Line(crack, WithAlpha(colours.accent, .2), 15 * size);
  sheet.Line(crack, WithAlpha(colours.accent, .8), 4 * size);
  sheet.Line(crack, colours.secondAccent, 1.6 * size);
}

}  // namespace

QImage DrawVolcano(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {560, 430});
  Peaks(sheet, 680, 240, colours.ridgeFar, Mix(colours.ridgeFar, colours.skyHorizon, .3), 8);
  Cone(sheet, colours);
  Haze(sheet, 660, 90, colours.skyHorizon, .5);
  for (double x : {-170., -60., 50., 190., 300., 850., 950., 1080., 1210.})
    BareTree(sheet, {x, 682}, .62, colours.growthFar, colours.accent, unsigned(x + 2), .5);

  Ground(sheet, colours);
  Path whole;
  whole.addRect(kLand.left(), 655, kLand.width(), 1300);
  Patches(sheet, whole, Light(colours.groundMiddle), colours.groundDeep, .2, 3);
  PaintRoad(sheet, Road(), colours);
  Stream(sheet,
         "210,668! 260,668! 176,706 96,770 84,880 -40,1000 -260,1050! -260,860! -80,780 30,722 170,692",
         colours);
  Stream(sheet,
         "820,668! 870,668! 920,706 984,770 1000,880 1110,970 1340,1010! 1340,830! 1170,780 1050,722 910,692",
         colours);
  Dice dice(12);
  for (Point at : {Point(240, 990), Point(660, 930), Point(760, 1230), Point(120, 1180), Point(420, 1340),
                   Point(900, 1060), Point(560, 1490), Point(90, 1420), Point(880, 1440)})
    Crack(sheet, dice, at, SizeAt(at.y()), colours);
  int index = 0;
  Scatter(dice, 80, 760, 1880, [&](Point at, double size) {
    if (index++ % 3 == 0)
      Tuft(sheet, at, size, colours.growthNear);
    else
      Rock(sheet, at, dice.Roll(.15, .35) * size, colours.stone, .8, .7);
  });

  for (auto [x, y, size, height] : {std::array{-6., 850., 1.7, 2.6},
                                    {40., 868., 1.1, 1.5},
                                    {1090., 830., 1.8, 2.7},
                                    {1036., 850., 1., 1.4},
                                    {1070., 1060., 1.1, .9},
                                    {10., 1080., 1.2, .9},
                                    {-150., 850., 1.9, 2.4},
                                    {1240., 830., 1.9, 2.2}})
    Rock(sheet, {x, y}, size, colours.stone, height, .8);
  BareTree(sheet, {60, 846}, 1.3, colours.bark, colours.accent, 4, .8);
  BareTree(sheet, {1030, 832}, 1.3, colours.bark, colours.accent, 17, .8);
  return Finish(sheet, colours, 60);
}

}  // namespace Tessera::Art
