#include <cmath>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

constexpr double kSeaLine = 520;

void Sea(Sheet& sheet, const Palette& colours) {
  QLinearGradient water(0, kSeaLine, 0, 860);
  water.setColorAt(0, colours.ridgeFar);
  water.setColorAt(.45, colours.ridgeNear);
  water.setColorAt(1, Mix(colours.ridgeNear, colours.groundFar, .55));
  sheet.Painter().fillRect(QRectF(kLand.left(), kSeaLine, kLand.width(), 400), water);
  Dice dice(6);
  for (int i = 0; i < 125; ++i) {
    const double y = kSeaLine + 6 + std::pow(dice.Roll(), 1.4) * 300, near = (y - kSeaLine) / 300;
    const double x = dice.Roll(kLand.left(), kLand.right()), length = 14 + 60 * near;
    Path wave(Point(x - length, y));
    wave.quadTo(x, y - 7 * near - 2, x + length, y);
    sheet.Line(wave, WithAlpha(Qt::white, .2 + .25 * near), 1.5 + 3 * near);
  }
}

void Sail(Sheet& sheet, Point at, double size, QColor cloth, QColor hull) {
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  sheet.Flat(part("-6,-8! -6,-96! -58,-14!"), cloth);
  sheet.Flat(part("2,-8! 2,-110! 52,-60 44,-12!"), Mix(cloth, Qt::white, .5));
  sheet.Flat(part("-60,-6! 66,-6! 44,16! -40,16!"), hull);
}

void Starfish(Sheet& sheet, Point at, double size, QColor colour) {
  sheet.Flat(Moved(Star(0, 0, 20, 5, .48, 20), at.x(), at.y(), 0, size, size * .65), colour);
  sheet.Flat(Moved(Star(-1, -2, 11, 5, .48, 20), at.x(), at.y(), 0, size, size * .65),
             WithAlpha(Light(colour, 2), .6));
}

void Shell(Sheet& sheet, Point at, double size, QColor colour) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), -14, size, size * .8); };
  Mass(sheet, part(Silhouette("-5,6! -20,-8 -14,-22 0,-27 14,-22 20,-8 5,6!")), colour, .7);
  for (int x : {-9, 0, 9})
    sheet.Line(part(Silhouette(QString("0,4! %1,-20!").arg(x), false)), Dark(colour), 1.6 * size);
}

}  // namespace

QImage DrawShore(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {700, 380});
  Clouds(sheet, "#ffffff");
  Cloud(sheet, {420, 505}, 1.1, "#ffffff", .7);
  Sea(sheet, colours);
  sheet.Glow(700, kSeaLine + 30, 260, colours.sun, .8, .35);

  const QColor island = Mix(colours.growthFar, colours.skyHorizon, .35);
  sheet.Flat(Silhouette("70,528! 110,486 160,470 190,420 236,408 270,452 330,474 390,528!"), island);
  sheet.Flat(Silhouette("236,408 270,452 330,474 390,528! 250,528! 262,470"), WithAlpha(Dark(island), .3));
  Sail(sheet, {858, 560}, .8, colours.accent, colours.bark);
  Sail(sheet, {560, 536}, .35, colours.skyHorizon, colours.bark);

  // The surf: bands of foam and shallow water that follow the edge of the beach.
  const Path beach = Silhouette(
      "-330,720! -90,742 140,700 330,722 520,690 720,706 900,674 1150,696 1410,674! 1410,2030! -330,2030!");
  sheet.Flat(beach.translated(0, -26), WithAlpha(Qt::white, .55));
  sheet.Flat(beach.translated(0, -12), Mix(colours.ridgeNear, colours.groundFar, .6));
  sheet.Flat(beach.translated(0, -3), WithAlpha(Qt::white, .9));
  sheet.Flat(beach, GroundBrush(colours));
  sheet.Painter().save();
  sheet.Painter().setClipPath(beach);
  sheet.Line(beach, WithAlpha(colours.pathNear, .45), 70);
  sheet.Line(beach, WithAlpha(colours.pathNear, .3), 30);
  sheet.Painter().restore();
  Patches(sheet, beach.translated(0, 46), Light(colours.groundFar), colours.pathNear, .2, 4);

  Dice dice(8);
  int index = 0;
  Scatter(dice, 44, 850, 1880, [&](Point at, double size) {
    const int kind = index++ % 5;
    if (kind == 0) Starfish(sheet, at, size, colours.accent);
    if (kind == 1) Shell(sheet, at, size, colours.secondAccent);
    if (kind == 2) Rock(sheet, at, .3 * size, colours.stone, .7, .7);
    if (kind > 2) sheet.Flat(Ellipse(at.x(), at.y(), 5 * size, 3 * size), WithAlpha(colours.pathNear, .7));
  });
  Rock(sheet, {1064, 760}, 1.5, colours.stone, .9, .8);
  Rock(sheet, {1006, 790}, .8, colours.stone, .7, .8);
  Rock(sheet, {30, 822}, 1.1, colours.stone, .7, .8);
  Rock(sheet, {-120, 846}, 1.6, colours.stone, .8, .8);
  PalmTree(sheet, {-196, 900}, 1.5, colours.growthNear, colours.bark);
  PalmTree(sheet, {1256, 880}, -1.3, colours.growthMiddle, colours.bark);
  PalmTree(sheet, {26, 852}, 1.35, colours.growthMiddle, colours.bark);
  PalmTree(sheet, {1070, 846}, -1.55, colours.growthNear, colours.bark);
  for (Point at : {Point(14, 872), Point(70, 880), Point(1050, 870), Point(1010, 860), Point(-150, 914),
                   Point(1210, 900)})
    Tuft(sheet, at, 2.2, colours.growthNear);
  LightShafts(sheet, "#fffbd8", .18);
  return Finish(sheet, colours);
}

}  // namespace Tessera::Art
