#include <array>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

// The temple front: four columns and half a gable.
void Temple(Sheet& sheet, const Palette& colours) {
  const QColor stone = Mix(colours.stone, colours.skyHorizon, .38);
  Mass(sheet, Silhouette("300,676! 320,640! 800,640! 824,676!"), stone, .6);
  Mass(sheet, Silhouette("280,690! 292,668! 832,668! 844,690!"), stone, .6);
  for (auto [x, share] : {std::array{362., 1.}, {482., 1.}, {640., 1.}, {760., .52}})
    Column(sheet, {x, 644}, .62, stone, share, .6);
  Mass(sheet, Silhouette("314,396! 314,362! 700,362! 714,380! 690,396!"), stone, .6);
  Mass(sheet, Silhouette("308,362! 560,262! 640,292! 628,306! 668,318! 690,362!"), stone, .6);
  sheet.Flat(Silhouette("380,350! 556,282! 620,306! 640,350!"), WithAlpha(Dark(stone), .3));
  sheet.Flat(Star(536, 326, 22, 8, .5), WithAlpha(Light(stone, 2), .8));
}

void Ivy(Sheet& sheet, Point from, double length, double size, QColor colour) {
  Dice dice(unsigned(from.x()));
  for (double y = 0; y < length; y += 9 * size) {
    const double x = from.x() + dice.Roll(-13, 13) * size;
    sheet.Flat(Moved(Silhouette("-9,0! 0,-8 9,0! 0,12!"), x, from.y() + y, dice.Roll(-40, 40), size, size),
               dice.Roll() > .4 ? colour : Dark(colour, .6));
  }
}

void FallenDrum(Sheet& sheet, Point at, double size, QColor stone) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  sheet.Flat(part(Ellipse(6, 4, 96, 14)), WithAlpha(Dark(stone, 1.6), .3));
  Mass(sheet, part(Silhouette("-70,-70! 60,-76 60,2 -70,4!")), stone, .8);
  for (int y : {-52, -34, -16})
    sheet.Line(part(Silhouette(QString("-60,%1! 66,%1!").arg(y), false)), WithAlpha(Dark(stone), .4),
               4 * size);
  Mass(sheet, part(Ellipse(-70, -33, 20, 37)), Light(stone), .6);
  sheet.Line(part(Ellipse(-70, -33, 11, 22)), WithAlpha(Dark(stone), .35), 3 * size);
}

}  // namespace

QImage DrawRuins(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {640, 420});
  Clouds(sheet, Light(colours.skyHorizon));
  Hills(sheet, 560, 150, colours.ridgeFar, Mix(colours.ridgeFar, colours.skyHorizon, .7), 5);
  Hills(sheet, 620, 80, colours.ridgeNear, Mix(colours.ridgeNear, colours.groundFar, .6), 12);
  for (double x : {-170., -70., 40., 150., 930., 1040., 1150., 1260.})
    RoundTree(sheet, {x, 678}, .78, colours.growthFar, Mix(colours.bark, colours.skyHorizon, .3), unsigned(x),
              .6);

  Ground(sheet, colours);
  Temple(sheet, colours);
  Path whole;
  whole.addRect(kLand.left(), 690, kLand.width(), 1300);
  Patches(sheet, whole, Light(colours.groundFar), colours.groundDeep, .14, 3);
  const Path court = Silhouette("330,690! 790,690! 900,960 1010,1400 1090,1930! -10,1930! 70,1400 190,960");
  sheet.Flat(court.translated(0, 8), WithAlpha(colours.groundDeep, .5));
  sheet.Flat(court, Downwards(690, kMapHeight, colours.pathFar, colours.pathNear));
  Paving(sheet, court, Dark(colours.pathNear, .7), "#fff6e0", 7);
  sheet.Glow(560, 1060, 560, colours.pathFar, .4, .65);
  Meadowland(sheet, colours, court, 200);
  Dice dice(3);
  Scatter(dice, 50, 720, 1880, [&](Point at, double size) {
    Tuft(sheet, at, size * .9, Mix(colours.groundNear, colours.groundDeep, .3));
  });

  for (auto [x, y, size, share] : {std::array{150., 716., .92, .72}, {946., 712., .92, 1.}}) {
    sheet.Flat(Ellipse(x + 12, y + 4, 80 * size, 14 * size), WithAlpha(colours.groundDeep, .4));
    Column(sheet, {x, y}, size, colours.stone, share, .8);
    Ivy(sheet, {x - 20, y - 400 * size * share + 40}, 190, 1.1, colours.growthNear);
  }
  for (auto [x, y, size, share] : {std::array{16., 900., 1.5, 1.},
                                   {1066., 890., 1.5, .62},
                                   {-170., 1010., 1.9, .5},
                                   {1262., 1000., 1.9, 1.}}) {
    sheet.Flat(Ellipse(x + 16, y + 6, 90 * size, 15 * size), WithAlpha(colours.groundDeep, .4));
    Column(sheet, {x, y}, size, colours.stone, share, .9);
    Ivy(sheet, {x + (x < 500 ? 26 : -30), y - 400 * size * share + 60}, 300, 1.6, colours.growthNear);
  }
  FallenDrum(sheet, {1030, 940}, .8, colours.stone);
  for (Point at : {Point(110, 920), Point(980, 935), Point(1070, 926), Point(150, 730)})
    Tuft(sheet, at, 1.9, colours.growthNear);
  LightShafts(sheet, "#fff3c8", .24);
  return Finish(sheet, colours);
}

}  // namespace Tessera::Art
