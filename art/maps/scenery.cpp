#include "art/maps/scenery.h"

#include <QLinearGradient>
#include <algorithm>
#include <array>
#include <cmath>

namespace Tessera::Art {

double Dice::Roll(double from, double to) {
  state_ = state_ * 1664525u + 1013904223u;
  return from + (to - from) * (state_ >> 8) / 16777216.;
}

double SizeAt(double y) {
  return .35 + 1.25 * (y - kHorizon) / (kMapHeight - kHorizon);
}

void Scatter(Dice& dice, int count, double top, double bottom,
             const std::function<void(Point at, double size)>& place) {
  std::vector<Point> places;
  for (int i = 0; i < count * kLand.width() / kMapWidth; ++i)
    places.emplace_back(dice.Roll(kLand.left() - 20, kLand.right() + 20),
                        top + std::pow(dice.Roll(), 1.3) * (bottom - top));
  std::ranges::sort(places, {}, [](const Point& at) { return at.y(); });
  for (const Point& at : places) place(at, SizeAt(at.y()));
}

void Mass(Sheet& sheet, const Path& path, QColor colour, double contrast) {
  const QRectF box = path.boundingRect();
  QLinearGradient body(box.topLeft(), box.bottomRight());
  body.setColorAt(0, Light(colour, .9 * contrast));
  body.setColorAt(.5, colour);
  body.setColorAt(1, Dark(colour, .7 * contrast));
  sheet.Flat(path, body);
  const double depth = std::min(box.width(), box.height()) * .13;
  sheet.Flat(path.subtracted(path.translated(-depth, -depth * .6)),
             WithAlpha(Dark(colour, 1.1), .42 * contrast));
  sheet.Flat(path.subtracted(path.translated(depth * .35, depth * .4)),
             WithAlpha(Light(colour, 1.8), .45 * contrast));
}

void Rock(Sheet& sheet, Point at, double size, QColor colour, double height, double contrast) {
  auto plane = [&](const char* points) {
    return Moved(Silhouette(points), at.x(), at.y(), 0, size, size * height);
  };
  sheet.Flat(plane("-52,2! -46,-34! -20,-60! 16,-64! 42,-38! 54,0! 22,9! -26,9!"), colour);
  sheet.Flat(plane("-46,-34! -20,-60! 16,-64! 6,-36! -22,-24!"),
             Mix(colour, Light(colour, 1.6), .8 * contrast));
  sheet.Flat(plane("42,-38! 54,0! 22,9! 12,-12! 6,-36! 16,-64!"),
             Mix(colour, Dark(colour, .9), .8 * contrast));
  sheet.Flat(plane("-52,2! -46,-34! -22,-24! -14,9! -26,9!"), Mix(colour, Light(colour), .5 * contrast));
}

void Crystal(Sheet& sheet, Point at, double size, QColor colour, double degrees) {
  sheet.Glow(at.x(), at.y() - 50 * size, 120 * size, colour, .32);
  auto plane = [&](const char* points) {
    return Moved(Silhouette(points), at.x(), at.y(), degrees, size, size);
  };
  sheet.Flat(plane("-20,0! -24,-78! -4,-120! 22,-84! 20,0! 0,8!"), colour);
  sheet.Flat(plane("-20,0! -24,-78! -4,-120! -6,-74! -4,6!"), Light(colour, 1.6));
  sheet.Flat(plane("8,4! 8,-80! -4,-120! 22,-84! 20,0!"), Dark(colour, .7));
  sheet.Flat(plane("-17,-14! -20,-72! -14,-80! -12,-16!"), WithAlpha(Qt::white, .55));
}

void Waterfall(Sheet& sheet, const Path& path) {
  const QRectF box = path.boundingRect();
  sheet.Flat(path, Downwards(box.top(), box.bottom(), WithAlpha("#f4ffff", .95), WithAlpha("#d8f6ff", 0)));
}

void Cloud(Sheet& sheet, Point at, double size, QColor colour, double alpha) {
  Path puffs;
  puffs.setFillRule(Qt::WindingFill);
  for (auto [x, y, radius] : {std::array{-84., 4., 34.},
                              {-40., -18., 46.},
                              {16., -34., 56.},
                              {66., -8., 42.},
                              {108., 10., 26.},
                              {0., 8., 46.}})
    puffs.addEllipse(Point(x, y), radius, radius * .82);
  Path above;
  above.addRect(-200, -200, 400, 224);
  const Path cloud = Moved(puffs.intersected(above), at.x(), at.y(), 0, size, size);
  sheet.Flat(cloud, Downwards(at.y() - 80 * size, at.y() + 26 * size, WithAlpha(Light(colour), alpha),
                              WithAlpha(colour, alpha * .5)));
}

void SkyAndSun(Sheet& sheet, const Palette& colours, Point sun) {
  QLinearGradient sky(0, 0, 0, kHorizon);
  sky.setColorAt(0, colours.skyTop);
  sky.setColorAt(.55, colours.skyMiddle);
  sky.setColorAt(1, colours.skyHorizon);
  sheet.Painter().fillRect(kLand, sky);
  sheet.Glow(sun.x(), sun.y(), 480, colours.sun, .9);
  sheet.Glow(sun.x(), sun.y(), 130, Light(colours.sun), .9);
}

void Clouds(Sheet& sheet, QColor colour) {
  Cloud(sheet, {190, 280}, 1.25, colour);
  Cloud(sheet, {880, 215}, .95, colour);
  Cloud(sheet, {560, 390}, .7, colour, .7);
  Cloud(sheet, {60, 450}, .55, colour, .6);
  Cloud(sheet, {-130, 380}, .8, colour, .8);
  Cloud(sheet, {1190, 330}, 1.1, colour, .8);
}

void Hills(Sheet& sheet, double y, double height, QColor top, QColor foot, unsigned seed) {
  Dice dice(seed);
  QString points = QString("-360,%1! ").arg(kHorizon + 80);
  std::array<double, 9> tops;
  for (double& top : tops) top = y - dice.Roll() * height;
  for (int i = -2; i < 11; ++i) points += QString("%1,%2 ").arg(i * 150 - 60).arg(tops[size_t(i + 9) % 9]);
  points += QString("1480,%1!").arg(kHorizon + 80);
  sheet.Flat(Silhouette(points), Downwards(y - height, kHorizon + 30, top, foot));
}

void Peaks(Sheet& sheet, double y, double height, QColor colour, QColor cap, unsigned seed) {
  Dice dice(seed);
  for (int i : {0, 1, 2, 3, 4, 5, -1, 6, 7}) {
    const double x = 80 + i * 190 + dice.Roll(-50, 50);
    const double tall = height * dice.Roll(.55, 1), wide = tall * dice.Roll(.65, .85);
    auto face = [&](const char* points) {
      return Moved(Silhouette(points), x, y, 0, wide / 100, tall / 100);
    };
    const QBrush body = Downwards(y - tall, y, colour, Mix(colour, cap, .35));
    sheet.Flat(face("-100,0! -46,-52! -34,-50! 0,-100! 26,-70! 40,-66! 100,0!"), body);
    sheet.Flat(face("0,-100! 26,-70! 40,-66! 100,0! 22,0! 34,-30! 8,-52!"), WithAlpha(Dark(colour, .8), .32));
    sheet.Flat(face("0,-100! 26,-70! 18,-62! 9,-70! -2,-56! -14,-66! -24,-60!"), WithAlpha(cap, .85));
  }
}

void Haze(Sheet& sheet, double y, double height, QColor colour, double alpha) {
  QLinearGradient band(0, y - height, 0, y + height);
  band.setColorAt(0, WithAlpha(colour, 0));
  band.setColorAt(.5, WithAlpha(colour, alpha));
  band.setColorAt(1, WithAlpha(colour, 0));
  sheet.Painter().fillRect(QRectF(kLand.left(), y - height, kLand.width(), height * 2), band);
}

QLinearGradient GroundBrush(const Palette& colours) {
  QLinearGradient ground(0, kHorizon, 0, kMapHeight);
  ground.setColorAt(0, colours.groundFar);
  ground.setColorAt(.16, colours.groundMiddle);
  ground.setColorAt(.5, colours.groundNear);
  ground.setColorAt(1, colours.groundDeep);
  return ground;
}

void Ground(Sheet& sheet, const Palette& colours) {
  sheet.Flat(Silhouette("-230,676! 0,666 200,650 460,640 760,648 1080,663 1310,672! 1310,1930! -230,1930!"),
             GroundBrush(colours));
}

Path Road() {
  return Silhouette(
      "500,644! 560,644! 610,720 560,810 700,960 900,1160 960,1500 1010,1930! 90,1930! 150,1500 190,1200 "
      "330,980 440,820 520,720");
}

void PaintRoad(Sheet& sheet, const Path& road, const Palette& colours) {
  sheet.Flat(road.translated(0, 7), WithAlpha(Dark(colours.groundNear, .6), .5));
  sheet.Flat(road, Downwards(kHorizon, kMapHeight, colours.pathFar, colours.pathNear));
  Patches(sheet, road, Light(colours.pathFar), Dark(colours.pathNear, .6), .17, 5);
  sheet.Painter().save();
  sheet.Painter().setClipPath(road);
  sheet.Line(road, WithAlpha(Dark(colours.pathNear, .5), .3), 16);
  sheet.Painter().restore();
}

void Patches(Sheet& sheet, const Path& area, QColor light, QColor dark, double alpha, unsigned seed) {
  Dice dice(seed);
  sheet.Painter().save();
  sheet.Painter().setClipPath(area);
  for (int i = 0; i < 150; ++i) {
    const double y = kHorizon + 30 + std::pow(dice.Roll(), .8) * 1230, size = SizeAt(y);
    const Path spot =
        Ellipse(dice.Roll(kLand.left(), kLand.right()), y, dice.Roll(24, 90) * size, dice.Roll(5, 15) * size);
    sheet.Flat(spot, WithAlpha(i % 2 ? light : dark, alpha));
  }
  sheet.Painter().restore();
}

void Paving(Sheet& sheet, const Path& area, QColor joint, QColor light, unsigned seed) {
  Dice dice(seed);
  sheet.Painter().save();
  sheet.Painter().setClipPath(area);
  const double vanishing = kHorizon - 260;
  int row = 0;
  for (double y = kHorizon; y < kMapHeight; ++row) {
    const double next = y + 26 * SizeAt(y) + 12;
    const double near = (next - vanishing) / 1000, far = (y - vanishing) / 1000;
    for (int column = -20; column <= 20; ++column) {
      const double left = (column + row % 2 * .5) * 150, right = left + 150;
      Path stone;
      stone.addPolygon(QPolygonF({{540 + left * far, y},
                                  {540 + right * far, y},
                                  {540 + right * near, next},
                                  {540 + left * near, next}}));
      stone.closeSubpath();
      const double tone = dice.Roll(-1, 1);
      sheet.Flat(stone, WithAlpha(tone > 0 ? light : joint, std::abs(tone) * .16));
      sheet.Line(stone, WithAlpha(joint, .3), 2.5 * SizeAt(y) + 1);
    }
    y = next;
  }
  sheet.Painter().restore();
}

void LightShafts(Sheet& sheet, QColor colour, double alpha) {
  for (int i = 0; i < 5; ++i) {
    const double x = 620 + i * 90, foot = x - 480 + i * 40;
    Path shaft;
    shaft.addPolygon(QPolygonF({{x, -20}, {x + 50, -20}, {foot + 70, 1250}, {foot - 80, 1250}}));
    sheet.Flat(shaft, Downwards(0, 1250, WithAlpha(colour, alpha), WithAlpha(colour, 0)));
  }
}

QImage Finish(Sheet& sheet, const Palette& colours, int motes) {
  Dice dice(99);
  for (int i = 0; i < motes * 7 / 5; ++i)
    sheet.Glow(dice.Roll(kLand.left(), kLand.right()), dice.Roll(420, 1350), dice.Roll(6, 15), colours.motes,
               .8);
  return sheet.Take();
}

}  // namespace Tessera::Art
