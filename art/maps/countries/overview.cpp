#include "art/maps/countries/overview.h"

#include <QLinearGradient>
#include <algorithm>
#include <cmath>

namespace Tessera::Art {

void StandingThings::Place(Point at, Painter paint) {
  things_.push_back({at, std::move(paint)});
}

void StandingThings::Fill(const Path& area, double distance, unsigned seed, const Painter& paint) {
  Dice dice(seed);
  const QRectF box = area.boundingRect();
  std::vector<Point> taken;
  const int tries = int(6 * box.width() * box.height() / (distance * distance));
  for (int i = 0; i < tries; ++i) {
    const Point at(dice.Roll(box.left(), box.right()), dice.Roll(box.top(), box.bottom()));
    if (!area.contains(at)) continue;
    // Vertical distances count more, because the land is seen at a slant.
    const bool isTooClose = std::ranges::any_of(taken, [&](Point other) {
      return std::hypot(at.x() - other.x(), (at.y() - other.y()) * 1.5) < distance;
    });
    if (isTooClose) continue;
    taken.push_back(at);
    Place(at, paint);
  }
}

void StandingThings::Paint(Sheet& sheet) {
  std::ranges::stable_sort(things_, {}, [](const Thing& thing) { return thing.at.y(); });
  for (const Thing& thing : things_) thing.paint(sheet, thing.at);
}

Path Rugged(const Path& path, double depth, unsigned seed) {
  Dice dice(seed);
  const int steps = int(path.length() / (depth * 3));
  QString points;
  for (int i = 0; i < steps; ++i) {
    const Point at = path.pointAtPercent(double(i) / steps);
    points += QString("%1,%2 ").arg(at.x() + dice.Roll(-depth, depth)).arg(at.y() + dice.Roll(-depth, depth));
  }
  return Silhouette(points);
}

Path Strip(const Path& line, double width) {
  QPainterPathStroker stroker;
  stroker.setWidth(width);
  stroker.setCapStyle(Qt::RoundCap);
  stroker.setJoinStyle(Qt::RoundJoin);
  Path strip = stroker.createStroke(line);
  strip.setFillRule(Qt::WindingFill);
  return strip;
}

void Surf(Sheet& sheet, const Path& coast, QColor shallow, QColor foam) {
  for (double width : {150., 104., 64.}) sheet.Line(coast, WithAlpha(shallow, .30), width);
  sheet.Line(coast, WithAlpha(foam, .35), 30);
  sheet.Line(coast, foam, 13);
  QPen breakers(WithAlpha(foam, .6), 4, Qt::CustomDashLine, Qt::RoundCap, Qt::RoundJoin);
  breakers.setDashPattern({22, 13, 9, 17, 31, 15});
  sheet.Painter().strokePath(Strip(coast, 84), breakers);
}

void Cliff(Sheet& sheet, const Path& land, double height, QColor stone, unsigned seed) {
  for (double depth = height; depth > 0; depth -= 3)
    sheet.Flat(land.translated(0, depth), Mix(Light(stone, .6), Dark(stone, .9), depth / height));
  // Ledges and cracks, only where the rock is visible.
  Path face = land.translated(0, height).subtracted(land);
  Dice dice(seed);
  sheet.Painter().save();
  sheet.Painter().setClipPath(face, Qt::IntersectClip);
  const int cracks = int(land.length() / 26);
  for (int i = 0; i < cracks; ++i) {
    const Point edge = land.pointAtPercent(dice.Roll());
    const double wide = dice.Roll(7, 20);
    Path slab;
    slab.addPolygon(
        QPolygonF({edge + Point(-wide, -8), edge + Point(wide, -8),
                   edge + Point(wide * .5, height * dice.Roll(.5, 1)), edge + Point(-wide * .6, height)}));
    sheet.Flat(slab, WithAlpha(i % 2 ? Light(stone, 2) : Dark(stone, 1.3), .26));
  }
  sheet.Painter().restore();
}

void Track(Sheet& sheet, const Path& line, double width, QColor ground, QColor edge) {
  sheet.Line(line.translated(0, 3), WithAlpha(edge, .75), width + 7);
  sheet.Line(line, ground, width);
  sheet.Line(line.translated(-width * .06, -width * .08), WithAlpha(Light(ground, 2), .5), width * .45);
  QPen pebbles(WithAlpha(edge, .35), width * .13, Qt::CustomDashLine, Qt::RoundCap);
  for (double side : {-.26, .28}) {
    pebbles.setDashPattern({.01, side < 0 ? 9. : 13., .8, 17.});
    sheet.Painter().strokePath(line.translated(side * width, side * width), pebbles);
  }
}

void River(Sheet& sheet, const Path& line, double width, QColor water, QColor bank) {
  sheet.Line(line.translated(0, -2), WithAlpha(bank, .8), width + 9);
  sheet.Line(line, water, width);
  sheet.Line(line.translated(0, width * .16), Mix(water, Qt::white, .3), width * .5);
  QPen ripples(WithAlpha(Qt::white, .55), 2.5, Qt::CustomDashLine, Qt::RoundCap);
  for (double side : {-.2, .22}) {
    ripples.setDashPattern({side < 0 ? 5. : 3., 16, 2, 23});
    sheet.Painter().strokePath(line.translated(side * width, side * width), ripples);
  }
}

namespace {

void Bridge(Sheet& sheet, Point at, double length, double width, double degrees, QColor wood) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), degrees); };
  sheet.Flat(part(RoundedBox(-length / 2, -width / 2, length, width + 12, 6)).translated(0, 6),
             WithAlpha(Dark(wood, 2), .4));
  sheet.Flat(part(RoundedBox(-length / 2, -width / 2, length, width, 5)), wood);
  for (double x = -length / 2 + 8; x < length / 2; x += 11)
    sheet.Line(part(Silhouette(QString("%1,%2! %1,%3!").arg(x).arg(-width / 2).arg(width / 2), false)),
               WithAlpha(Dark(wood, 1.2), .6), 2);
  for (double side : {-width / 2, width / 2})
    sheet.Line(part(Silhouette(QString("%1,%3! %2,%3!").arg(-length / 2).arg(length / 2).arg(side), false)),
               side < 0 ? Light(wood, 1.6) : Dark(wood, .8), 6);
}

}  // namespace

void Bridges(Sheet& sheet, const Path& road, const Path& river, double width, double span, QColor wood) {
  constexpr double kStep = .002;
  const Path water = Strip(river, 12);
  for (double from = 0; from < 1; from += kStep) {
    if (!water.contains(road.pointAtPercent(from))) continue;
    double to = from;
    while (to < 1 && water.contains(road.pointAtPercent(to))) to += kStep;
    const double middle = (from + std::min(to, 1.)) / 2;
    Bridge(sheet, road.pointAtPercent(middle), span, width, -road.angleAtPercent(middle), wood);
    from = to;
  }
}

void Shade(Sheet& sheet, Point at, double width, double alpha) {
  sheet.Flat(Ellipse(at.x() + width * .1, at.y() + width * .02, width * .55, width * .13),
             WithAlpha("#2c2a6a", alpha));
}

void SmallTree(Sheet& sheet, Point at, double size, QColor leaves, QColor bark) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  Shade(sheet, at, 54 * size);
  sheet.Flat(part(Silhouette("-5,0! -4,-22! 4,-22! 6,0! 0,3")), Dark(bark, .4));
  const Path crown = Silhouette(
      "-22,-9! -37,-17 -36,-34! -38,-52 -23,-59! -9,-75 11,-68! 30,-65 32,-47! 42,-32 33,-18! 19,-5 4,-9! "
      "-9,-4");
  sheet.Flat(part(crown), Dark(leaves, .85));
  sheet.Flat(part(Moved(crown, -4, -10, 0, .8, .8)), leaves);
  sheet.Flat(part(Ellipse(-10, -51, 15, 11, -24)), WithAlpha(Light(leaves, 2), .5));
}

void Mountain(Sheet& sheet, Point at, double size, QColor rock, QColor cap, unsigned seed) {
  Dice dice(seed);
  const double lean = dice.Roll(-12, 12), wide = size * dice.Roll(.9, 1.12) * (seed % 2 ? -1 : 1);
  // Mirrored mountains vary the outline; their light still comes from the left.
  const bool isMirrored = wide < 0;
  auto part = [&](const QString& points) { return Moved(Silhouette(points), at.x(), at.y(), 0, wide, size); };
  const QString peak = QString("%1,-150! ").arg(lean);
  const QString left = "-104,4! -82,-34! -66,-44! -46,-88! -30,-98! ",
                right = "22,-112! 44,-72! 62,-64! 84,-22! 106,4! ";
  const QString ridge = QString("10,6! 26,-26! 6,-58! 18,-92! ");
  Shade(sheet, at, 190 * size, .24);
  sheet.Flat(part(left + peak + right + "0,14"), rock);
  const QColor lit = Light(rock, 1.5), dim = Dark(rock, .6);
  sheet.Flat(part(left + peak + "18,-92! 6,-58! 26,-26! 10,6!"), isMirrored ? dim : lit);
  sheet.Flat(part(peak + right + ridge), isMirrored ? lit : dim);
  sheet.Flat(part("-82,-34! -66,-44! -46,-88! -50,-40! -62,-6! -104,4!"), WithAlpha(Light(rock, 2), .35));
  const QString snow =
      "-46,-88! -30,-98! " + peak + "22,-112! 44,-72! 32,-82! 22,-66! 8,-86! -6,-62! -20,-82! -34,-70!";
  sheet.Flat(part(snow), cap);
  sheet.Flat(part(peak + "22,-112! 44,-72! 32,-82! 22,-66! 16,-90!"),
             isMirrored ? WithAlpha(Qt::white, .5) : WithAlpha(Dark(cap, .8), .55));
}

void Cottage(Sheet& sheet, Point at, double size, QColor wall, QColor roof) {
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  Shade(sheet, at, 60 * size);
  sheet.Flat(part("-26,0! -26,-28! -10,-46! 6,-28! 6,0!"), wall);
  sheet.Flat(part("6,0! 6,-28! 34,-28! 34,0!"), Dark(wall, .9));
  sheet.Flat(part("-10,-52! 22,-52! 40,-24! 8,-24!"), roof);
  sheet.Flat(part("-10,-52! -32,-24! -25,-20! -9,-41! 6,-21! 10,-25!"), Light(roof, 1.4));
  sheet.Flat(part("-15,0! -15,-14 -10,-19 -5,-14 -5,0!"), Dark(roof, 1.8));
  sheet.Flat(part("14,-9! 14,-18! 24,-18! 24,-9!"), QColor("#ffe08a"));
}

}  // namespace Tessera::Art
