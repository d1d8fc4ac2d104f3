// Where fairies are called: two small enchanted places with room for an orb in their middle.
#include <array>
#include <cmath>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

constexpr double kWidth = 960, kHeight = 440;

struct Magic {
  QColor night, air, light;    // from the edges to the middle
  QColor leaves, far, ground;  // what grows, near and far
  QColor gem, spark;
};

const Magic kRuby{"#4a0c3c", "#d03a68", "#ffc09c", "#e0365c", "#a02858", "#8c2454", "#ff4a6a", "#ffe08a"};
const Magic kDiamond{"#141c5c", "#3a80e4", "#c8f6ff", "#58b4f0", "#3460bc", "#3460b8", "#7ae4ff", "#ffffff"};

void Air(Sheet& sheet, const Magic& magic) {
  QRadialGradient air(Point(480, 210), 560);
  air.setColorAt(0, Mix(magic.air, magic.light, .7));
  air.setColorAt(.3, magic.air);
  air.setColorAt(1, magic.night);
  sheet.Painter().fillRect(QRectF(0, 0, kWidth, kHeight), air);
}

// Trunks fade into the light in the middle.
void Woods(Sheet& sheet, const Magic& magic) {
  Dice dice(5);
  for (int i = 0; i < 18; ++i) {
    const double x = 20 + i * 54 + dice.Roll(-14, 14), near = std::abs(x - 480) / 480;
    const QColor bark = Mix(Mix(magic.air, magic.light, .3), magic.far, .25 + .6 * near);
    sheet.Flat(Moved(Silhouette("-16,340! -8,240 -9,100 -22,-10! 22,-10! 9,100 9,240 20,340!"), x, 0, 0,
                     .5 + near, 1),
               bark);
  }
  for (int i = 0; i < 13; ++i) {
    const double x = i * 80, near = std::abs(x - 480) / 480;
    Crown(sheet, {x, 20 - 34 * (1 - near)}, 60 + 34 * near, Mix(magic.air, magic.far, .3 + .6 * near),
          unsigned(i + 3), .5);
  }
}

// Needles of ice under the stars, lower towards the middle.
void Spires(Sheet& sheet, const Magic& magic) {
  Dice dice(17);
  for (int i = 0; i < 60; ++i)
    sheet.Flat(Star(dice.Roll(0, kWidth), dice.Roll(0, 210), dice.Roll(2, 6), 4, .3),
               WithAlpha(magic.spark, .7));
  for (int row : {0, 1})
    for (int i = 0; i < 15; ++i) {
      const double x = i * 70 + row * 34 + dice.Roll(-16, 16), near = std::abs(x - 480) / 480;
      const QColor ice = Mix(Mix(magic.air, magic.light, .4), magic.far, row * .3 + .5 * near);
      const double size = (.5 + .62 * near) * dice.Roll(.8, 1.15) * (row ? .8 : 1.1);
      auto part = [&](const char* points) {
        return Moved(Silhouette(points), x, 344, dice.Roll(-.1, .1) + (x - 480) * .016, size, size);
      };
      sheet.Flat(part("-40,0! -32,-190! -4,-270! 26,-180! 40,0!"), ice);
      sheet.Flat(part("-40,0! -32,-190! -4,-270! -10,-170! -8,0!"), WithAlpha(Light(ice, 2), .5));
      sheet.Flat(part("14,0! 10,-176! -4,-270! 26,-180! 40,0!"), WithAlpha(Dark(ice, 1), .4));
    }
  sheet.Glow(480, 230, 330, magic.light, .6, .8);
}

void Clearing(Sheet& sheet, const Magic& magic) {
  sheet.Flat(Silhouette("-20,336! 200,312 480,302 760,312 980,336! 980,460! -20,460!"),
             Downwards(300, kHeight, Mix(magic.ground, magic.air, .7), Dark(magic.ground, .8)));
  sheet.Glow(480, 360, 330, magic.light, .8, .26);
  for (auto [width, alpha] : {std::array{226., .35}, {190., .6}})
    sheet.Line(Ellipse(480, 364, width, width * .22), WithAlpha(magic.light, alpha), 4);
}

// The old tree whose crown frames the place; `side` is -1 on the left and 1 on the right.
void OldTree(Sheet& sheet, double side, const Magic& magic, unsigned seed) {
  auto part = [&](const char* points) {
    return Moved(Silhouette(points), side < 0 ? 0 : kWidth, 0, 0, -side, 1);
  };
  const QColor bark = Mix(Dark(magic.far, .9), "#5a3050", .5);
  sheet.Flat(part("-30,460! -30,60! 60,20! 84,60 70,130 78,240 100,330 150,400 210,460!"), bark);
  sheet.Flat(part("-30,460! -30,60! 20,40! 40,130 40,260 60,360 110,460!"), WithAlpha(Dark(bark), .6));
  sheet.Line(Moved(Silhouette("30,90! 22,200 40,320!", false), side < 0 ? 0 : kWidth, 0, 0, -side, 1),
             WithAlpha(Dark(bark, 1.2), .5), 6);
  const double x = side < 0 ? 0 : kWidth;
  Crown(sheet, {x - side * 176, 34}, 78, Dark(magic.leaves, .25), seed, .9);
  Crown(sheet, {x - side * 20, 60}, 112, magic.leaves, seed + 1, .9);
  Crown(sheet, {x - side * 96, 16}, 96, magic.leaves, seed + 2, .9);
}

void Lantern(Sheet& sheet, Point at, double length, const Magic& magic) {
  sheet.Line(Silhouette(QString("%1,0! %1,%2!").arg(at.x()).arg(length), false), WithAlpha(magic.spark, .5),
             2);
  sheet.Glow(at.x(), length + 16, 60, magic.spark, .8);
  sheet.Flat(Moved(Silhouette("0,0! 13,13 9,30 0,36 -9,30 -13,13"), at.x(), length),
             Mix(magic.gem, magic.spark, .35));
  sheet.Flat(Moved(Silhouette("-3,7 4,12 2,22 -6,18"), at.x(), length), WithAlpha(Qt::white, .8));
}

void Sparks(Sheet& sheet, const Magic& magic) {
  Dice dice(31);
  for (int i = 0; i < 46; ++i) {
    const Point at(dice.Roll(20, kWidth - 20), dice.Roll(30, 410));
    const double size = dice.Roll(3, 9);
    sheet.Glow(at.x(), at.y(), size * 2.4, magic.spark, .6);
    if (i % 4 == 0) sheet.Flat(Star(at.x(), at.y(), size * 1.3, 4, .22), magic.spark);
  }
}

void Fountain(Sheet& sheet, Point at, double size, const Magic& magic) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  const QColor stone("#c4cdf0");
  sheet.Glow(at.x(), at.y() - 90 * size, 170 * size, magic.light, .6);
  Mass(sheet, part(Silhouette("-112,-38! -96,4 -50,18 50,18 96,4 112,-38!")), stone);
  sheet.Flat(part(Ellipse(0, -38, 112, 22)), Light(stone));
  sheet.Flat(part(Ellipse(0, -36, 96, 16)), magic.gem);
  Mass(sheet, part(Silhouette("-14,-34! -9,-112! 9,-112! 14,-34! 0,-28")), stone);
  Mass(sheet, part(Silhouette("-56,-128! -40,-104 -12,-98! 12,-98! 40,-104 56,-128!")), stone);
  sheet.Flat(part(Ellipse(0, -128, 56, 11)), Light(magic.gem, 1.4));
  for (double side : {-1., 1.})
    for (double reach : {50., 74.}) {
      Path jet(Point(0, -132));
      jet.cubicTo(side * reach * .3, -200, side * reach, -170, side * reach, -40);
      sheet.Line(part(jet), WithAlpha("#f4ffff", .75), 7 * size);
    }
  Crystal(sheet, at - Point(0, 128 * size), .52 * size, magic.gem);
}

}  // namespace

QImage DrawRubyGlade() {
  Sheet sheet(QRectF(0, 0, kWidth, kHeight));
  Air(sheet, kRuby);
  Woods(sheet, kRuby);
  sheet.Glow(480, 230, 330, kRuby.light, .55, .8);
  Clearing(sheet, kRuby);
  OldTree(sheet, -1, kRuby, 3);
  OldTree(sheet, 1, kRuby, 8);
  for (auto [x, length] : {std::array{232., 96.}, {300., 40.}, {716., 70.}, {784., 120.}})
    Lantern(sheet, {x, 0}, length, kRuby);
  // The ring that fairies dance in: far mushrooms first.
  for (int i = 0; i < 10; ++i) {
    const double angle = -M_PI / 2 + (i % 2 ? 1 : -1) * M_PI * (i / 2 + .5) / 5;
    const double depth = std::sin(angle);
    Mushroom(sheet, {480 + std::cos(angle) * 268, 376 + depth * 46}, .62 + depth * .22,
             i % 3 ? "#ff4a6a" : "#ffb04a");
  }
  for (auto [x, y, size] :
       {std::array{150., 404., .7}, {196., 424., .46}, {820., 400., .74}, {768., 424., .5}})
    Crystal(sheet, {x, y}, size, kRuby.gem, x < 480 ? -12 : 12);
  Sparks(sheet, kRuby);
  return sheet.Take();
}

QImage DrawDiamondSpring() {
  Sheet sheet(QRectF(0, 0, kWidth, kHeight));
  Air(sheet, kDiamond);
  Spires(sheet, kDiamond);
  Clearing(sheet, kDiamond);
  OldTree(sheet, -1, kDiamond, 13);
  Fountain(sheet, {800, 372}, 1.1, kDiamond);
  for (auto [x, length] : {std::array{40., 170.}, {118., 150.}, {196., 130.}})
    Lantern(sheet, {x, 0}, length, kDiamond);
  for (auto [x, y, size] : {std::array{212., 398., .9}, {256., 414., .6}, {166., 424., .7}, {640., 424., .4}})
    Crystal(sheet, {x, y}, size, kDiamond.gem, x < 480 ? -10 : 12);
  for (auto [x, y] : {std::array{320., 408.}, {350., 424.}, {690., 424.}, {600., 432.}, {410., 434.}})
    Flower(sheet, {x, y}, 1.5, "#f4fcff");
  Sparks(sheet, kDiamond);
  return sheet.Take();
}

}  // namespace Tessera::Art
