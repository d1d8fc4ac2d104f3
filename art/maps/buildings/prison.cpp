#include <array>

#include "art/maps/buildings/buildings.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

void Cage(Sheet& sheet, Point at, double size, const Palette& colours, double contrast) {
  const QColor iron = Mix(colours.bark, colours.skyHorizon, .4 * (1 - contrast));
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  Chain(sheet, {at.x(), -20}, at.y() - 190 * size, size, iron);
  sheet.Glow(at.x(), at.y() + 20 * size, 160 * size, colours.accent, .3);
  sheet.Flat(part(Ellipse(0, 0, 62, 15)), Dark(iron, .5));
  for (int bar = -2; bar <= 2; ++bar)
    sheet.Line(part(Silhouette(QString("%1,0! %1,-110 %2,-160 0,-184!").arg(bar * 28).arg(bar * 20), false)),
               bar < 0 ? Light(iron, contrast) : iron, 9 * size);
  Mass(sheet, part(Silhouette("-66,-8! 66,-8! 62,12 0,24 -62,12!")), iron, contrast);
  Mass(sheet, part(Silhouette("-62,-104! 62,-104! 60,-90 0,-84 -60,-90!")), iron, contrast);
  Mass(sheet, part(Ellipse(0, -186, 15, 12)), iron, contrast);
}

// A gate with horns and bars, and fire behind it.
void LastGate(Sheet& sheet, const Palette& colours) {
  Mass(
      sheet,
      Silhouette("150,690! 190,450! 250,390! 290,240! 340,380! 780,380! 830,240! 870,390! 930,450! 970,690!"),
      colours.ridgeNear, .8);
  const Path arch = Silhouette("400,690! 396,540 460,450 560,420 660,450 724,540 720,690!");
  sheet.Flat(arch, Downwards(420, 690, colours.accent, colours.secondAccent));
  sheet.Painter().save();
  sheet.Painter().setClipPath(arch);
  for (double x : {430., 500., 580., 650., 710.})
    Torchfire(sheet, {x, 700}, 1.3 + (x > 480 && x < 600), colours.accent);
  for (int x = 424; x < 720; x += 46) {
    sheet.Line(Silhouette(QString("%1,400! %1,700!").arg(x), false), colours.bark, 13);
    sheet.Line(Silhouette(QString("%1,400! %1,700!").arg(x - 3), false), Light(colours.bark, 1.4), 4);
  }
  for (int y : {500, 600}) sheet.Line(Silhouette(QString("390,%1! 730,%1!").arg(y), false), colours.bark, 12);
  sheet.Painter().restore();
  sheet.Line(arch, Light(colours.ridgeNear), 18);
  for (int side : {-1, 1})
    Mass(sheet,
         Moved(Silhouette("30,20! 90,10 140,-40 150,-120! 190,-40 150,50 50,64!"), 560, 400, 0, side, 1),
         "#d8c0b8", .8);
  auto skull = [](const Path& path) { return Moved(path, 560, 424, 0, 1.25, 1.25); };
  Mass(sheet, skull(Silhouette("-40,-30 0,-64 40,-30 40,6 24,22! 20,44! -20,44! -24,22! -40,6")), "#e4d0c4",
       .8);
  for (int side : {-1, 1}) {
    sheet.Flat(
        skull(Silhouette(
            QString("%1,-12! %2,0 %3,14! %4,10").arg(side * 32).arg(side * 8).arg(side * 12).arg(side * 30))),
        colours.ridgeNear);
    sheet.Glow(560 + side * 25, 426, 22, colours.accent, 1);
  }
  for (int tooth : {-12, 0, 12})
    sheet.Line(skull(Silhouette(QString("%1,30! %1,43!").arg(tooth), false)), colours.ridgeNear, 4);
}

}  // namespace

QImage DrawPrison(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {560, 520});
  for (auto [x, size] : {std::array{60., 2.2},
                         {210., 1.6},
                         {360., 1.1},
                         {740., 1.1},
                         {900., 1.7},
                         {1040., 2.2},
                         {-110., 2.4},
                         {1200., 2.5}})
    Rock(sheet, {x, 690}, size, Mix(colours.ridgeFar, colours.skyHorizon, .15), 2.6, .5);
  Cage(sheet, {330, 350}, .5, colours, .4);
  Cage(sheet, {812, 320}, .5, colours, .4);
  LastGate(sheet, colours);
  Haze(sheet, 676, 60, colours.accent, .3);

  Ground(sheet, colours);
  const Path floor = Silhouette("380,668! 740,668! 860,900 1000,1300 1090,1930! -10,1930! 80,1300 250,900");
  sheet.Flat(floor.translated(0, 8), WithAlpha(colours.accent, .5));
  sheet.Flat(floor, Downwards(kHorizon, kMapHeight, colours.pathFar, colours.pathNear));
  Paving(sheet, floor, Dark(colours.pathNear, .7), Light(colours.pathFar), 12);
  sheet.Glow(540, 1070, 560, colours.pathFar, .55, .62);
  Path whole;
  whole.addRect(kLand.left(), 668, kLand.width(), 1300);
  Patches(sheet, whole.subtracted(floor), colours.accent, colours.groundDeep, .16, 9);

  for (auto [x, y, size] :
       {std::array{250., 714., .75}, {862., 714., .75}, {56., 1000., 1.2}, {1028., 1000., 1.2}}) {
    Column(sheet, {x, y}, size * .7, colours.stone, .34, .8);
    Torchfire(sheet, {x, y - 76 * size}, size * 1.15, colours.accent);
  }
  for (auto [x, y, size] : {std::array{-40., 900., 1.3},
                            {1124., 890., 1.4},
                            {86., 716., .7},
                            {1010., 712., .7},
                            {-150., 960., 2.},
                            {1240., 950., 2.1}})
    Rock(sheet, {x, y}, size, colours.stone, 1.9, .8);
  Cage(sheet, {110, 640}, 1.05, colours, .8);
  Cage(sheet, {990, 600}, 1.05, colours, .8);
  return Finish(sheet, colours, 70);
}

}  // namespace Tessera::Art
