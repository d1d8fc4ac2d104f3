#include "art/maps/plants.h"

#include <QLinearGradient>
#include <cmath>

namespace Tessera::Art {

namespace {

QLinearGradient Across(double left, double right, QColor from, QColor to) {
  QLinearGradient across(left, 0, right, 0);
  across.setColorAt(0, from);
  across.setColorAt(1, to);
  return across;
}

// Overlapping discs that together fill a circle of about radius 1.
Path Lumps(unsigned seed) {
  Dice dice(seed);
  Path lumps;
  lumps.setFillRule(Qt::WindingFill);
  lumps.addEllipse(Point(0, 0), .8, .72);
  for (int i = 0; i < 11; ++i) {
    const double angle = 2 * M_PI * i / 11, radius = dice.Roll(.30, .42);
    lumps.addEllipse(Point(std::cos(angle) * .72, std::sin(angle) * .62), radius, radius * .94);
  }
  return lumps;
}

}  // namespace

void Crown(Sheet& sheet, Point at, double radius, QColor colour, unsigned seed, double contrast) {
  const Path lumps = Lumps(seed);
  auto layer = [&](double x, double y, double share) {
    return Moved(lumps, at.x() + x * radius, at.y() + y * radius, 0, radius * share, radius * share);
  };
  sheet.Flat(layer(0, 0, 1), Dark(colour, .95 * contrast));
  QLinearGradient body(0, at.y() - radius, 0, at.y() + radius);
  body.setColorAt(0, Light(colour, 1.2 * contrast));
  body.setColorAt(.6, colour);
  body.setColorAt(1, Dark(colour, .6 * contrast));
  sheet.Flat(layer(-.06, -.1, .88), body);
  sheet.Flat(layer(-.24, -.34, .52), WithAlpha(Light(colour, 2 * contrast), .5));
  sheet.Flat(layer(-.34, -.5, .25), WithAlpha(Light(colour, 3 * contrast), .5));

  Dice dice(seed + 1);
  for (int i = 0; i < 14; ++i) {
    const double angle = dice.Roll(0, 2 * M_PI), reach = radius * .75 * std::sqrt(dice.Roll());
    const double x = at.x() + std::cos(angle) * reach, y = at.y() + std::sin(angle) * reach * .85;
    Path leaf(Point(x - radius * .06, y));
    leaf.quadTo(x, y + radius * .08, x + radius * .06, y);
    sheet.Line(leaf, WithAlpha(y < at.y() ? Light(colour, 2.6) : Dark(colour, 1.4), .4 * contrast),
               radius * .02 + 1);
  }
}

void RoundTree(Sheet& sheet, Point at, double size, QColor leaves, QColor bark, unsigned seed,
               double contrast) {
  const Path trunk = Moved(Silhouette("-16,0! -10,-60 -12,-150! 12,-150! 10,-60 20,0! 34,8! 4,2 -30,8!"),
                           at.x(), at.y(), 0, size, size);
  sheet.Flat(trunk, Across(at.x() - 14 * size, at.x() + 14 * size, Light(bark, contrast),
                           Dark(bark, 1.2 * contrast)));
  Crown(sheet, at + Point(46, -150) * size, 62 * size, Dark(leaves, .3), seed + 3, contrast);
  Crown(sheet, at + Point(-50, -160) * size, 66 * size, leaves, seed + 5, contrast);
  Crown(sheet, at + Point(0, -220) * size, 92 * size, leaves, seed, contrast);
}

void PineTree(Sheet& sheet, Point at, double size, QColor needles, QColor snow, double contrast) {
  sheet.Flat(RoundedBox(at.x() - 10 * size, at.y() - 50 * size, 20 * size, 54 * size, 4), Dark(needles, 1.6));
  for (int tier = 0; tier < 4; ++tier) {
    const double wide = (118 - tier * 24) / 118.;
    const Path branches =
        Moved(Silhouette("0,-120! 42,-50 118,-4! 83,2 57,14! 28,2 0,18! -28,2 -57,14! -83,2 "
                         "-118,-4! -42,-50"),
              at.x(), at.y() - (20 + tier * 66) * size, 0, size * wide, size);
    sheet.Flat(branches, Across(at.x() - 70 * size, at.x() + 110 * size, Light(needles, contrast),
                                Dark(needles, 1.1 * contrast)));
    sheet.Flat(branches.subtracted(branches.translated(0, -9 * size)),
               WithAlpha(Dark(needles, 1.5 * contrast), .45));
    sheet.Flat(branches.subtracted(branches.translated(12 * size, 26 * size)),
               WithAlpha(snow, snow.alphaF() * (.5 + .35 * contrast)));
  }
}

void BareTree(Sheet& sheet, Point at, double size, QColor bark, QColor embers, unsigned seed,
              double contrast) {
  Dice dice(seed);
  const QColor lit = Light(bark, 1.8 * contrast), shaded = Dark(bark, .5 * contrast);
  std::function<void(Point, double, double, int)> grow = [&](Point from, double angle, double length,
                                                             int forks) {
    const Point way(std::cos(angle) * length, std::sin(angle) * length), to = from + way;
    const Point side = Point(-way.y(), way.x()) * .13, bow = from + way / 2 + Point(0, length * .05);
    Path branch(from + side);
    branch.quadTo(bow + side * .6, to + side * .55);
    branch.lineTo(to - side * .55);
    branch.quadTo(bow - side * .6, from - side);
    const double width = std::hypot(side.x(), side.y());
    sheet.Flat(branch, forks > 2 ? QBrush(Across(from.x() - width, from.x() + width, lit, shaded)) : shaded);
    sheet.Flat(Ellipse(to.x(), to.y(), width * .56, width * .56), shaded);
    if (forks == 0) {
      if (embers.alpha() > 0 && dice.Roll() > .55) sheet.Glow(to.x(), to.y(), 10 * size, embers, .9);
      return;
    }
    grow(to, angle - dice.Roll(.32, .67), length * .74, forks - 1);
    grow(to, angle + dice.Roll(.28, .68), length * .70, forks - 1);
  };
  grow(at, -M_PI / 2 + dice.Roll(-.08, .08), 104 * size, 5);
}

void PalmTree(Sheet& sheet, Point at, double size, QColor leaves, QColor bark) {
  const double high = std::abs(size);
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, high); };
  const Path trunk = part(Silhouette("-18,4! -4,-120 44,-290! 64,-284! 26,-120 20,4!"));
  Mass(sheet, trunk, bark, .8);
  for (int ring = 1; ring < 8; ++ring) {
    const double y = -ring * 36, x = 1 + ring * ring * .9;
    sheet.Line(part(Silhouette(
                   QString("%1,%2! %3,%4 %5,%2!").arg(x - 12).arg(y).arg(x).arg(y + 8).arg(x + 14), false)),
               WithAlpha(Dark(bark, 1.2), .4), 3 * high);
  }
  const Path frond =
      Silhouette("0,0! 50,-40 120,-34 190,40! 160,26 150,34! 130,12 118,22! 100,2 88,12! 66,-4 54,8! 30,0");
  struct Leaf {
    double degrees, side, length;
  };
  for (Leaf leaf : {Leaf{-58, 1, .8},
                    {-58, -1, .8},
                    {34, -1, .95},
                    {34, 1, .95},
                    {-22, -1, 1.1},
                    {-22, 1, 1.1},
                    {8, -1, 1.05},
                    {6, 1, 1.1}}) {
    const Path turned = Moved(frond, 0, 0, leaf.degrees, leaf.length, leaf.length);
    const Path placed = part(Moved(turned, 54, -288, 0, leaf.side, 1));
    Mass(sheet, placed, leaf.degrees > 20 ? Dark(leaves, .5) : leaves, .8);
  }
  for (Point nut : {Point(44, -276), Point(64, -272)})
    Mass(sheet, part(Ellipse(nut.x(), nut.y(), 13, 14)), Dark(bark, .8), .8);
}

void Tuft(Sheet& sheet, Point at, double size, QColor colour) {
  for (int i = -2; i <= 2; ++i) {
    const double foot = at.x() + i * 5 * size, lean = i * 6 * size;
    Path blade(Point(foot - 4 * size, at.y()));
    blade.quadTo(at.x() + lean - 2 * size, at.y() - 14 * size, at.x() + i * 11 * size,
                 at.y() - (26 - std::abs(i) * 6) * size);
    blade.quadTo(at.x() + lean + 3 * size, at.y() - 10 * size, foot + 4 * size, at.y());
    sheet.Flat(blade, i < 1 ? colour : Dark(colour, .5));
  }
}

void Flower(Sheet& sheet, Point at, double size, QColor colour) {
  const Point head = at - Point(0, 18 * size);
  Path stalk(at);
  stalk.lineTo(head);
  sheet.Line(stalk, "#4a9a4a", 2.4 * size);
  for (int i = 0; i < 5; ++i)
    sheet.Flat(Ellipse(head.x() + std::cos(i * 1.257) * 5 * size, head.y() + std::sin(i * 1.257) * 4.4 * size,
                       4 * size, 3.8 * size),
               colour);
  sheet.Flat(Ellipse(head.x(), head.y(), 2.8 * size, 2.8 * size), QColor("#ffd23f"));
}

void Mushroom(Sheet& sheet, Point at, double size, QColor cap) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  Mass(sheet, part(Silhouette("-9,0! -6,-26! 6,-26! 10,0! 0,4")), "#f0e2cc", .7);
  Mass(sheet, part(Silhouette("-30,-22! -24,-46 0,-56 24,-46 30,-22! 0,-16")), cap, .7);
  for (Point dot : {Point(-12, -38), Point(8, -44), Point(16, -30)})
    sheet.Flat(part(Ellipse(dot.x(), dot.y(), 4.5, 3.6)), WithAlpha(Qt::white, .75));
}

void Cactus(Sheet& sheet, Point at, double size, QColor colour, QColor bloom) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  sheet.Flat(part(Ellipse(14, 2, 62, 12)), WithAlpha(Dark(colour, 1.6), .25));
  Mass(sheet, part(Silhouette("-20,-90! -62,-92 -70,-112 -68,-160 -48,-160 -46,-122 -20,-120!")), colour, .8);
  Mass(sheet, part(Silhouette("18,-60! 62,-62 70,-82 68,-128 48,-128 46,-92 18,-90!")), colour, .8);
  Mass(sheet, part(Silhouette("-26,2! -28,-190 0,-222 28,-190 26,2! 0,8")), colour, .8);
  for (int x : {-12, 2, 15})
    sheet.Line(part(Silhouette(QString("%1,-8! %1,-186!").arg(x), false)), WithAlpha(Dark(colour, 1), .35),
               3 * size);
  for (Point flower : {Point(0, -218), Point(-58, -162), Point(58, -130)})
    sheet.Flat(part(Star(flower.x(), flower.y(), 13, 6, .55)), bloom);
}

void Reed(Sheet& sheet, Point at, double size, QColor colour) {
  for (int i = -2; i <= 2; ++i) {
    Path stalk(at + Point(i * 7 * size, 0));
    const Point tip = at + Point(i * 15 * size, -(96 - std::abs(i) * 18) * size);
    stalk.quadTo(at + Point(i * 7 * size, -50 * size), tip);
    sheet.Line(stalk, i < 1 ? colour : Dark(colour, .5), 4 * size);
    if (i % 2 == 0) sheet.Flat(Ellipse(tip.x(), tip.y(), 6 * size, 17 * size, i * 4), QColor("#8a5c48"));
  }
}

void Meadowland(Sheet& sheet, const Palette& colours, const Path& road, int count, bool flowers) {
  Dice dice(77);
  int index = 0;
  Scatter(dice, count, kHorizon + 40, kMapHeight - 20, [&](Point at, double size) {
    const int kind = index++ % 12;
    const bool isOnRoad = road.contains(at);
    if (kind == 0) {
      sheet.Flat(Ellipse(at.x() + 4, at.y() + 3 * size, 22 * size, 7 * size),
                 WithAlpha(Dark(colours.groundDeep), .3));
      Rock(sheet, at, .34 * size, colours.stone, .7, .7);
    } else if (!isOnRoad && kind < 3 && flowers) {
      Flower(sheet, at, size, kind == 1 ? colours.accent : colours.secondAccent);
    } else if (!isOnRoad) {
      const double depth = (at.y() - kHorizon) / (kMapHeight - kHorizon);
      Tuft(sheet, at, size, Mix(Light(colours.groundMiddle, .4), colours.groundDeep, depth));
    }
  });
}

}  // namespace Tessera::Art
