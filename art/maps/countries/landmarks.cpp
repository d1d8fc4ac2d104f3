#include "art/maps/countries/landmarks.h"

#include <array>

#include "art/maps/countries/overview.h"
#include "art/maps/plants.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

// Moves the parts of a drawing to its position on the map and scales them to its size.
struct Placement {
  Point at;
  double size;
  Path operator()(const QString& points) const { return (*this)(Silhouette(points)); }
  Path operator()(const Path& path) const { return Moved(path, at.x(), at.y(), 0, size, size); }
};

}  // namespace

void Windmill(Sheet& sheet, Point at, double size) {
  const Placement part{at, size};
  Shade(sheet, at, 90 * size);
  Mass(sheet, part("-30,0! -20,-92! 20,-92! 30,0! 0,8"), "#fbeed2", .9);
  sheet.Flat(part("-10,2! -10,-20 0,-28 10,-20 10,2!"), QColor("#8a5a4a"));
  sheet.Flat(part(RoundedBox(-6, -62, 12, 16, 4)), QColor("#7a8ac0"));
  Mass(sheet, part("-27,-88! 0,-126! 27,-88! 0,-80"), "#e8604c", .9);
  for (int sail = 0; sail < 4; ++sail) {
    const double degrees = 24 + sail * 90;
    sheet.Flat(part(Moved(Silhouette("2,-8! 22,-12! 22,-74! 2,-74!"), 0, -92, degrees)), QColor("#fffaf0"));
    sheet.Flat(part(Moved(Silhouette("12,-10! 22,-12! 22,-74! 12,-74!"), 0, -92, degrees)),
               QColor("#dcd4ec"));
    sheet.Line(part(Moved(Silhouette("0,0! 0,-78!", false), 0, -92, degrees)), "#8a5a4a", 5 * size);
  }
  sheet.Flat(part(Ellipse(0, -92, 7, 7)), QColor("#ffc84a"));
}

void Lighthouse(Sheet& sheet, Point at, double size) {
  const Placement part{at, size};
  Rock(sheet, at + Point(6, 12) * size, .8 * size, "#9a94b4", .5, .9);
  const Path tower = part("-17,-8! -11,-104! 11,-104! 17,-8! 0,-2");
  Mass(sheet, tower, "#fff6ea", .9);
  for (double y : {-84., -48.})
    sheet.Flat(part(QString("-20,%1! 20,%1! 20,%2! -20,%2!").arg(y).arg(y + 18)).intersected(tower),
               QColor("#e8604c"));
  sheet.Glow(at.x(), at.y() - 114 * size, 56 * size, "#fff0a0", .9);
  sheet.Flat(part("-10,-104! -9,-124! 9,-124! 10,-104!"), QColor("#fff2a8"));
  Mass(sheet, part("-16,-122! 0,-144! 16,-122!"), "#e8604c", .9);
  sheet.Flat(part(RoundedBox(-16, -107, 32, 6, 3)), QColor("#5c5078"));
}

void SailingShip(Sheet& sheet, Point at, double size, QColor sail) {
  const Placement part{at, size};
  sheet.Flat(part(Ellipse(8, 14, 74, 12)), WithAlpha("#1c4a9a", .3));
  Mass(sheet, part("-58,-16! -40,12! 40,12! 66,-22! 34,-10 -20,-8"), "#a8683c", .9);
  sheet.Line(part(Silhouette("-48,-2! 52,-4!", false)), "#ffcf6a", 4 * size);
  sheet.Line(part(Silhouette("0,-8! 0,-112!", false)), "#7a4a3a", 6 * size);
  Mass(sheet, part("-6,-24! -44,-30! -34,-58 -6,-100!"), Light(sail, .6), .9);
  Mass(sheet, part("6,-20! 50,-28! 46,-62 6,-104!"), sail, .9);
  sheet.Flat(part("0,-112! -26,-106! 0,-98!"), QColor("#ff6a5a"));
  sheet.Line(part(Silhouette("-70,18! -20,22 40,18 74,20!", false)), WithAlpha(Qt::white, .8), 5 * size);
}

void CrystalGrotto(Sheet& sheet, Point at, double size, QColor rock, QColor crystal, QColor second) {
  const Placement part{at, size};
  Shade(sheet, at, 210 * size);
  Crystal(sheet, at + Point(-66, -70) * size, .62 * size, second, -18);
  Crystal(sheet, at + Point(64, -84) * size, .7 * size, crystal, 16);
  Mass(sheet, part("-116,4! -100,-46! -74,-84! -40,-128! 6,-146! 46,-122! 78,-82! 104,-40! 118,4! 0,16"),
       rock);
  sheet.Flat(part("-74,-84! -40,-128! 6,-146! -6,-108! -40,-88!"), WithAlpha(Light(rock, 2.4), .5));
  sheet.Flat(part("46,-122! 78,-82! 104,-40! 118,4! 74,8! 66,-60!"), WithAlpha(Dark(rock, 1.3), .5));
  const Path mouth = part("-52,8! -54,-44 -28,-84 4,-92 36,-80 56,-40 54,8!");
  sheet.Flat(mouth, QColor("#2c2468"));
  sheet.Glow(at.x(), at.y() - 22 * size, 62 * size, Light(crystal), 1);
  Crystal(sheet, at + Point(-30, 6) * size, .4 * size, crystal, -14);
  Crystal(sheet, at + Point(30, 6) * size, .44 * size, second, 14);
  Crystal(sheet, at + Point(0, 8) * size, .58 * size, crystal, 2);
}

void RockGate(Sheet& sheet, Point at, double size, QColor rock) {
  const Placement part{at, size};
  Shade(sheet, at, 190 * size);
  const Path gate = part(
      "-100,4! -96,-60 -104,-104 -70,-138! -20,-152! 50,-146! 92,-114! 98,-60 104,4! 52,6! 50,-50 "
      "34,-88 0,-96 -34,-84 -48,-46 -44,6!");
  Mass(sheet, gate, rock);
  sheet.Painter().save();
  sheet.Painter().setClipPath(gate);
  for (int layer = 0; layer < 6; ++layer)
    sheet.Line(
        part(Silhouette(
            QString("-110,%1! -30,%2 40,%1 110,%2!").arg(-130 + layer * 25).arg(-120 + layer * 25), false)),
        WithAlpha(layer % 2 ? Dark(rock, 1.2) : Light(rock, 2), .34), 8 * size);
  sheet.Painter().restore();
}

void Pyramid(Sheet& sheet, Point at, double size, QColor stone) {
  const Placement part{at, size};
  Shade(sheet, at, 110 * size);
  sheet.Flat(part("-66,0! -4,-92! 16,10!"), Light(stone, 1.1));
  sheet.Flat(part("-4,-92! 70,-4! 16,10!"), Dark(stone, .9));
  for (int row = 1; row < 5; ++row) {
    const double y = -92 + row * 20.4, left = -4 - row * 12.4, right = -4 + row * 14.8;
    sheet.Line(part(Silhouette(QString("%1,%2! %3,%4! %5,%6!")
                                   .arg(left)
                                   .arg(y - row * 2)
                                   .arg(-4 + row * 4)
                                   .arg(y)
                                   .arg(right)
                                   .arg(y - row * 2.8),
                               false)),
               WithAlpha(Dark(stone, 1.3), .35), 2 * size);
  }
}

void Temple(Sheet& sheet, Point at, double size, QColor stone) {
  const Placement part{at, size};
  Shade(sheet, at, 210 * size);
  Mass(sheet, part("-112,6! -104,-10! 104,-10! 112,6! 0,12"), stone, .9);
  sheet.Flat(part("-84,-12! -80,-92! 34,-92! 40,-12!"), WithAlpha("#4a4a86", .45));
  int index = 0;
  for (auto [x, height] : {std::array{-84., 86.}, {-44., 86.}, {-4., 86.}, {36., 86.}, {80., 44.}}) {
    const QString post =
        ++index == 5 ? "%1,-10! %1,%3! %4,%5! %2,%3! %2,-10!" : "%1,-10! %1,%3! %2,%3! %2,-10!";
    const Path column = part(index == 5 ? post.arg(x - 11).arg(x + 11).arg(-height).arg(x).arg(-height + 14)
                                        : post.arg(x - 11).arg(x + 11).arg(-height - 10));
    Mass(sheet, column, stone, 1);
  }
  Mass(sheet, part("-102,-94! -102,-112! 52,-112! 60,-102! 50,-94!"), stone, .9);
  Mass(sheet, part("-106,-112! -24,-154! 20,-130! 14,-122! 34,-112!"), stone, .9);
  sheet.Flat(part(Star(-28, -126, 9, 4, .4)), QColor("#ffc84a"));
  sheet.Flat(part("-104,-112! -80,-116 -60,-108 -66,-98 -78,-84 -86,-98! -98,-78 -106,-96"),
             QColor("#6cb06a"));
}

void SmokingCone(Sheet& sheet, Point at, double size, QColor rock, QColor lava) {
  const Placement part{at, size};
  for (auto [x, y, puff] : {std::array{16., -206., .34}, {50., -244., .46}, {104., -282., .6}})
    Cloud(sheet, at + Point(x, y) * size, puff * size, "#8a6a90", .8);
  Shade(sheet, at, 260 * size, .34);
  sheet.Glow(at.x(), at.y() - 176 * size, 110 * size, lava, .9);
  const Path cone = part(
      "-150,6! -104,-50 -64,-112 -38,-170! -20,-162! 2,-168! 22,-160! 40,-170! 66,-112 108,-48 156,6! 0,20");
  Mass(sheet, cone, rock, 1.1);
  sheet.Painter().save();
  sheet.Painter().setClipPath(cone);
  for (const char* stream : {"-16,-176! -30,-130 -8,-100 -30,-50 -14,30!",
                             "16,-172! 40,-126 26,-90 70,-40 84,20!", "-30,-172! -56,-110 -72,-70!"}) {
    const Path way = part(Silhouette(stream, false));
    sheet.Line(way, WithAlpha(lava, .4), 24 * size);
    sheet.Line(way, lava, 12 * size);
    sheet.Line(way, Light(lava, 3), 5 * size);
  }
  sheet.Painter().restore();
  sheet.Flat(part("-38,-170! -20,-162! 2,-168! 22,-160! 40,-170! 0,-178"), Light(lava, 3));
}

void FloatingIsland(Sheet& sheet, Point at, double size, QColor grass, QColor rock) {
  const Placement part{at, size};
  Mass(sheet, part("-124,0! -96,42! -72,46! -48,98! -26,106! 0,156! 20,108! 46,92! 60,50! 96,38! 124,0!"),
       rock);
  sheet.Flat(part("-40,10! -26,106! 0,156! 4,60!"), WithAlpha(Light(rock, 2), .4));
  const Path fall = part("58,0! 84,-4! 92,60 88,166! 56,166! 62,70");
  Mass(sheet,
       part("-130,2 -104,-30 -40,-46 40,-46 104,-30 130,2! 104,16! 84,28! 60,14! 30,20! 10,32! -14,16! "
            "-50,18! -66,32! -88,16!"),
       grass, .9);
  Waterfall(sheet, fall);
}

}  // namespace Tessera::Art
