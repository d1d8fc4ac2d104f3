#include "art/maps/landscapes.h"
#include "art/maps/plants.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

// A floating meadow with the rock below it. `air` is the share of sky colour in its colours, from 0 to 1.
void Island(Sheet& sheet, Point at, double size, const Palette& colours, double air, unsigned seed) {
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  const QColor stone = Mix(colours.stone, colours.skyMiddle, air);
  const QColor grass = Mix(colours.groundMiddle, colours.skyMiddle, air);
  Mass(sheet, part("-120,0! -92,40! -70,44! -46,96! -24,104! 0,160! 18,110! 44,92! 58,50! 92,38! 120,0!"),
       stone, .9 - air);
  sheet.Flat(part("-40,10! -24,104! 0,160! 4,60!"), WithAlpha(Light(stone, 1.4), .35));
  Mass(sheet,
       part("-126,2 -90,-20 0,-28 90,-20 126,2! 96,12! 80,26! 60,10! 30,16! 10,30! -14,12! -50,14! -66,28! "
            "-84,12!"),
       grass, .9 - air);
  RoundTree(sheet, at + Point(-36, -14) * size, .42 * size, Mix(colours.growthMiddle, colours.skyMiddle, air),
            Mix(colours.bark, colours.skyMiddle, air), seed, .9 - air);
  const Path fall = part("52,-14! 74,-12! 80,40 78,170! 50,170! 56,40");
  Waterfall(sheet, fall);
}

void Rainbow(Sheet& sheet) {
  int band = 0;
  for (const char* colour : {"#ff9aa8", "#ffd09a", "#fff4a8", "#b0f0b8", "#a8d8ff", "#d0b8ff"}) {
    Path bow;
    const double radius = 430 - band++ * 13;
    bow.arcMoveTo(540 - radius, 660 - radius, radius * 2, radius * 2, 10);
    bow.arcTo(540 - radius, 660 - radius, radius * 2, radius * 2, 10, 160);
    sheet.Line(bow, WithAlpha(colour, .38), 14);
  }
}

}  // namespace

QImage DrawIslands(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {760, 300});
  Rainbow(sheet);
  Clouds(sheet, "#ffffff");
  Island(sheet, {420, 420}, .55, colours, .55, 3);
  Island(sheet, {720, 480}, .8, colours, .42, 5);
  Island(sheet, {220, 540}, 1.05, colours, .25, 9);
  Island(sheet, {930, 420}, .95, colours, .3, 14);
  Island(sheet, {-90, 470}, .8, colours, .4, 17);
  Island(sheet, {1200, 560}, 1.1, colours, .22, 20);
  QLinearGradient depth(0, 600, 0, 1500);
  depth.setColorAt(0, WithAlpha(colours.skyMiddle, 0));
  depth.setColorAt(.3, colours.skyMiddle);
  depth.setColorAt(1, colours.skyTop);
  sheet.Painter().fillRect(QRectF(kLand.left(), 600, kLand.width(), kMapHeight - 600), depth);
  Dice dice(41);
  for (int i = 0; i < 21; ++i)
    Cloud(sheet, {dice.Roll(-250, 1330), 610 + i * 8.}, dice.Roll(1, 1.7),
          Mix("#ffffff", colours.skyHorizon, .3), .8);
  for (int i = 0; i < 24; ++i)
    Cloud(sheet, {i % 2 ? dice.Roll(-270, 120) : dice.Roll(960, 1350), 780 + i * 48.}, dice.Roll(1.4, 2.2),
          "#ffffff", .85);

  // The island on which the fight takes place.
  const Path land = Silhouette(
      "100,700! 300,676 560,662 800,674 980,698! 1014,760 1036,850 1050,1010 1066,1250 1090,1930! "
      "-10,1930! 14,1250 30,1010 44,850 66,760");
  const Path rock = land.translated(0, 46);
  Mass(sheet, rock, colours.stone, .8);
  sheet.Flat(land.translated(0, 13), Dark(colours.groundNear, .7));
  sheet.Flat(land, GroundBrush(colours));
  Patches(sheet, land, Light(colours.groundMiddle), colours.groundDeep, .14, 3);
  const Path road = Silhouette(
      "510,664! 580,664! 640,760 720,940 850,1180 880,1500 920,1930! 180,1930! 220,1500 250,1180 "
      "380,940 460,760");
  PaintRoad(sheet, road, colours);
  sheet.Painter().save();
  sheet.Painter().setClipPath(land);
  Meadowland(sheet, colours, road, 220);
  sheet.Painter().restore();

  for (double x : {400., 690.}) Column(sheet, {x, 716}, .5, "#f0ecf4", 1, .7);
  Mass(sheet, Silhouette("366,520! 372,498! 720,498! 726,520!"), "#f0ecf4", .7);
  Mass(sheet, Silhouette("384,498! 545,440! 706,498!"), "#e4def0", .7);
  sheet.Flat(Star(545, 480, 15, 4, .4), colours.accent);
  RoundTree(sheet, {64, 900}, 1.05, colours.growthNear, colours.bark, 4, .9);
  RoundTree(sheet, {1024, 880}, 1., colours.growthNear, colours.bark, 12, .9);
  LightShafts(sheet, "#ffffff", .2);
  return Finish(sheet, colours, 30);
}

}  // namespace Tessera::Art
