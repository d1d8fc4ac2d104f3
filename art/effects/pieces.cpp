#include "art/effects/pieces.h"

#include <QLinearGradient>
#include <QRadialGradient>
#include <array>
#include <cmath>

namespace Tessera::Art {

namespace {

// A star whose tips differ in length, so that it looks irregular.
Path Jagged(double radiusX, double radiusY, int tips, double depth) {
  Path star;
  for (int i = 0; i < tips * 2; ++i) {
    const double angle = M_PI * i / tips + .2, uneven = .82 + .18 * std::sin(i * 2.4 + 1);
    const double reach = i % 2 ? depth : uneven;
    const Point corner(std::cos(angle) * radiusX * reach, std::sin(angle) * radiusY * reach);
    i == 0 ? star.moveTo(corner) : star.lineTo(corner);
  }
  star.closeSubpath();
  return star;
}

void PaintWave(Sheet& sheet, QColor colour, double flatness) {
  const Path wave = Ellipse(0, 0, 100, 100 * flatness);
  sheet.Line(wave, WithAlpha(colour, .3), 22 * (flatness + .3) / 1.3);
  sheet.Line(wave, WithAlpha(colour, .9), 10 * (flatness + .3) / 1.3);
  sheet.Line(wave, Mix(colour, Qt::white, .8), 4 * (flatness + .3) / 1.3);
}

}  // namespace

void PaintGlow(Sheet& sheet, QColor colour) {
  sheet.Glow(0, 0, 64, colour, .9);
  sheet.Glow(0, 0, 30, Mix(colour, Qt::white, .8), .8);
}

void PaintSpark(Sheet& sheet, QColor colour) {
  sheet.Glow(0, 0, 26, colour, .7);
  sheet.Flat(Star(0, 0, 33, 4, .17), colour);
  sheet.Flat(Star(0, 0, 22, 4, .22), Mix(colour, Qt::white, .85));
}

void PaintStreak(Sheet& sheet, QColor colour) {
  sheet.Flat(Silhouette("-68,0! -10,-7 68,0! -10,7"), WithAlpha(colour, .75));
  sheet.Flat(Silhouette("-60,0! -12,-3.4 40,0! -12,3.4"), Mix(colour, Qt::white, .85));
}

void PaintRing(Sheet& sheet, QColor colour) {
  PaintWave(sheet, colour, 1);
}

void PaintGroundRing(Sheet& sheet, QColor colour) {
  PaintWave(sheet, colour, .36);
}

void PaintBurst(Sheet& sheet, QColor colour) {
  sheet.Flat(Jagged(82, 82, 9, .44), Mix(colour, Dark(colour), .2));
  sheet.Flat(Jagged(66, 66, 9, .44), Mix(colour, Qt::white, .55));
  sheet.Flat(Jagged(48, 48, 9, .5), Qt::white);
}

void PaintCircle(Sheet& sheet, QColor colour) {
  sheet.Glow(0, 0, 160, colour, .35, .38);
  const QColor bright = Mix(colour, Qt::white, .7);
  const double flat = .38;
  for (double radius : {156., 140., 92.}) {
    sheet.Line(Ellipse(0, 0, radius, radius * flat), WithAlpha(colour, .35), 10);
    sheet.Line(Ellipse(0, 0, radius, radius * flat), bright, 3.4);
  }
  for (double degrees : {0., 60.})
    sheet.Line(Moved(Star(0, 0, 138, 3, .5, degrees), 0, 0, 0, 1, flat), WithAlpha(bright, .9), 3.4);
  for (int rune = 0; rune < 12; ++rune) {
    const double angle = 2 * M_PI * rune / 12 + .26;
    const Point at(std::cos(angle) * 116, std::sin(angle) * 116 * flat);
    sheet.Flat(Moved(Star(0, 0, 8, 4, .4), at.x(), at.y(), 0, 1, .6), bright);
  }
}

void PaintPillar(Sheet& sheet, QColor colour) {
  constexpr int kLayers = 18;
  for (int layer = 0; layer < kLayers; ++layer) {
    const double share = layer / (kLayers - 1.), half = 58 - 42 * share;
    const QColor light = Mix(colour, Qt::white, share * .95);
    QLinearGradient rising(0, 0, 0, -430);
    rising.setColorAt(0, WithAlpha(light, .05 + .17 * share));
    rising.setColorAt(.5, WithAlpha(light, .035 + .11 * share));
    rising.setColorAt(1, WithAlpha(light, 0));
    Path column;
    column.moveTo(-half, -430);
    column.lineTo(-half, -half * .16);
    column.quadTo(0, half * .34, half, -half * .16);
    column.lineTo(half, -430);
    sheet.Flat(column, rising);
  }
}

void PaintThrust(Sheet& sheet, QColor colour) {
  auto fading = [](QColor tone) {
    QLinearGradient air(-150, 0, 150, 0);
    air.setColorAt(0, tone);
    air.setColorAt(1, WithAlpha(tone, 0));
    return air;
  };
  sheet.Flat(Silhouette("-148,0! -90,-38 20,-58 150,-58! 150,58! 20,58 -90,38"),
             fading(WithAlpha(colour, .3)));
  for (int side : {-1, 1}) {
    auto edge = [&](const char* points) { return Moved(Silhouette(points), 0, 0, 0, 1, side); };
    sheet.Flat(edge("-148,0! -90,-38 20,-58 150,-58! 20,-44 -80,-20 -118,0!"), fading(colour));
    sheet.Flat(edge("-140,0! -92,-28 -10,-45 90,-46! -14,-36 -84,-14 -116,0!"), fading(Qt::white));
  }
}

void PaintSmoke(Sheet& sheet, QColor colour) {
  Path puff;
  puff.setFillRule(Qt::WindingFill);
  puff.addEllipse(Point(0, 0), 32, 30);
  for (int i = 0; i < 7; ++i)
    puff.addEllipse(Point(std::cos(i * .9) * 25, std::sin(i * .9) * 24), 14 + i % 3 * 3, 14 + i % 3 * 3);
  sheet.Flat(puff, Dark(colour, .55));
  sheet.Flat(Moved(puff, -4, -5, 0, .84, .84), colour);
  sheet.Flat(Moved(puff, -10, -13, 0, .45, .45), WithAlpha(Light(colour, 1.5), .8));
}

void PaintChip(Sheet& sheet, QColor colour) {
  sheet.Shape(Silhouette("-13,4! -6,-11! 8,-9! 13,3! 2,11!"), colour, {.shadow = .24, .rim = .1, .line = 2});
}

void PaintConfetti(Sheet& sheet, QColor colour) {
  sheet.Flat(Silhouette("-14,-6! 10,-9! 14,6! -10,9!"), colour);
  sheet.Flat(Silhouette("-14,-6! 10,-9! 11,-3! -13,0!"), Light(colour, 2));
}

void PaintConfettiEdge(Sheet& sheet, QColor colour) {
  sheet.Flat(Silhouette("-14,-2! 12,-4! 14,1! -11,3!"), Dark(colour, .6));
}

void PaintRays(Sheet& sheet, QColor colour) {
  QRadialGradient fading(Point(0, 0), 480);
  fading.setColorAt(0, WithAlpha(Mix(colour, Qt::white, .6), .75));
  fading.setColorAt(.35, WithAlpha(colour, .5));
  fading.setColorAt(1, WithAlpha(colour, 0));
  Path rays;
  for (int i = 0; i < 12; ++i) {
    const double angle = 2 * M_PI * i / 12, half = i % 2 ? .06 : .11;
    rays.moveTo(0, 0);
    rays.lineTo(std::cos(angle - half) * 480, std::sin(angle - half) * 480);
    rays.lineTo(std::cos(angle + half) * 480, std::sin(angle + half) * 480);
    rays.closeSubpath();
  }
  sheet.Flat(rays, fading);
}

void PaintShadow(Sheet& sheet, QColor colour) {
  QRadialGradient fading(Point(0, 0), 100);
  fading.setColorAt(0, WithAlpha(colour, .55));
  fading.setColorAt(.55, WithAlpha(colour, .42));
  fading.setColorAt(1, WithAlpha(colour, 0));
  sheet.Painter().save();
  sheet.Painter().scale(1, .24);
  sheet.Flat(Ellipse(0, 0, 100, 100), fading);
  sheet.Painter().restore();
}

void PaintDanger(Sheet& sheet, QColor colour) {
  const double flat = .55;
  sheet.Flat(Ellipse(0, 0, 100, 100 * flat), WithAlpha(colour, .5));
  sheet.Flat(Ellipse(0, 0, 66, 66 * flat), WithAlpha(Mix(colour, Qt::white, .3), .3));
  // Red-green colour-blind players can't tell the red from the sand. The dark edge shows them the area.
  sheet.Line(Ellipse(0, 0, 97, 97 * flat), kInk, 15);
  sheet.Line(Ellipse(0, 0, 97, 97 * flat), Mix(colour, Qt::white, .25), 7);
}

}  // namespace Tessera::Art
