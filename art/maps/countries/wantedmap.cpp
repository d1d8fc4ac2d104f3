// The borderland of the bandits: a painted sheet with burnt edges, nailed to a table. A dashed trail joins
// the nine places where the game puts their castles.
#include <array>
#include <cmath>

#include "art/maps/countries/countries.h"
#include "art/maps/countries/landmarks.h"
#include "art/maps/countries/overview.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

const QColor kWood("#54304a"), kPaper("#efcf98"), kScorch("#4a2434"), kInkTrail("#b03a48"), kTrunk("#5c3a48");

constexpr std::array<Point, 9> kCastles{{{216, 1590},
                                         {610, 1640},
                                         {872, 1430},
                                         {520, 1350},
                                         {196, 1190},
                                         {460, 1030},
                                         {868, 1070},
                                         {846, 742},
                                         {350, 560}}};

void Table(Sheet& sheet) {
  sheet.Painter().fillRect(QRectF(0, 0, kMapWidth, kMapHeight), kWood);
  Dice dice(3);
  for (int plank = 0; plank < 6; ++plank) {
    const double x = plank * 180;
    sheet.Painter().fillRect(QRectF(x, 0, 180, kMapHeight),
                             WithAlpha(plank % 2 ? Light(kWood, 1.5) : Dark(kWood), .3));
    sheet.Painter().fillRect(QRectF(x, 0, 5, kMapHeight), Dark(kWood, 1.6));
    for (int grain = 0; grain < 16; ++grain) {
      const double at = x + dice.Roll(12, 170), top = dice.Roll(-100, 1900);
      sheet.Line(
          Silhouette(QString("%1,%2! %3,%4 %1,%5!").arg(at).arg(top).arg(at + 6).arg(top + 90).arg(top + 200),
                     false),
          WithAlpha(Dark(kWood, 1.4), .45), 3);
    }
  }
}

Path Parchment() {
  return Rugged(
      Silhouette(
          "44,60! 300,44 560,56 800,42 1036,64! 1046,360 1030,700 1044,1000 1028,1300 1044,1600 1030,1866! "
          "780,1878 540,1862 300,1880 48,1862! 36,1560 52,1240 34,900 50,560 36,300"),
      9, 12);
}

void Washes(Sheet& sheet) {
  struct Wash {
    const char* area;
    const char* colour;
    double height = 0;
  };
  for (const Wash& wash :
       {Wash{"40,1280 400,1260 700,1480 1060,1300 1060,1900 20,1900", "#b4b468"},
        {"20,900 300,920 440,1080 420,1300 240,1400 20,1340", "#dca866"},
        {"660,860 1060,820 1060,1560 860,1580 700,1420 640,1100", "#a8a070"},
        {"-20,40 1100,40 1100,880 900,900 760,850 560,880 420,800 200,780 -20,800", "#c49088", 34}}) {
    const Path area = Rugged(Silhouette(wash.area), 14, 3);
    if (wash.height > 0) Cliff(sheet, area, wash.height, "#8a5c70", 5);
    sheet.Flat(area, QColor(wash.colour));
    sheet.Line(area, WithAlpha(Dark(wash.colour), .3), 5);
  }
}

Path Stream() {
  return Silhouette(
      "640,300! 690,420 610,560 600,700 680,860 690,1000 680,1150 600,1216 420,1240 350,1340 400,1480 "
      "420,1640 "
      "380,1760 400,1900!",
      false);
}

Path Trail() {
  QString points;
  for (Point castle : kCastles) points += QString("%1,%2 ").arg(castle.x()).arg(castle.y() + 50);
  return Silhouette(points, false);
}

void PaintTrail(Sheet& sheet, const Path& trail) {
  sheet.Line(trail, WithAlpha(kPaper, .5), 30);
  QPen dashes(kInkTrail, 10, Qt::CustomDashLine, Qt::RoundCap);
  dashes.setDashPattern({2.4, 2.2});
  sheet.Painter().strokePath(trail, dashes);
}

// The ground of a castle: a trodden mound with a fence of stakes along its far edge.
void CastleGround(Sheet& sheet, Point castle) {
  const Point at = castle + Point(0, 62);
  const QColor soil("#dcb27c"), stake("#8a5448");
  sheet.Flat(Ellipse(at.x() + 4, at.y() + 9, 108, 42), WithAlpha(kScorch, .4));
  sheet.Flat(Ellipse(at.x(), at.y(), 106, 40), Dark(soil, .5));
  sheet.Flat(Ellipse(at.x(), at.y() - 3, 102, 36), soil);
  sheet.Flat(Ellipse(at.x() - 6, at.y() - 6, 76, 24), WithAlpha(Light(soil, 2), .6));
  for (int i = 0; i <= 16; ++i) {
    const double angle = M_PI + M_PI * i / 16;
    const Point foot = at + Point(std::cos(angle) * 98, std::sin(angle) * 33);
    sheet.Flat(Moved(Silhouette("-6,3! -6,-24! 0,-35! 6,-24! 6,3!"), foot.x(), foot.y()), stake);
    sheet.Flat(Moved(Silhouette("-6,3! -6,-24! 0,-35! -1,3!"), foot.x(), foot.y()), Light(stake, 1.6));
  }
}

void Tent(Sheet& sheet, Point at, double size, QColor cloth) {
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  Shade(sheet, at, 90 * size);
  sheet.Flat(part("-48,0! -6,-66! 14,6!"), cloth);
  sheet.Flat(part("-6,-66! 50,-4! 14,6!"), Dark(cloth, .9));
  sheet.Flat(part("-24,2! -6,-50! 2,4!"), Dark(cloth, 2));
  sheet.Flat(part("-6,-66! -4,-88! 22,-80! -3,-72!"), QColor("#ffc04a"));
}

void Watchtower(Sheet& sheet, Point at, double size) {
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  const QColor wood("#94604c");
  Shade(sheet, at, 80 * size);
  for (const char* post : {"-28,0! -20,-90!", "28,0! 20,-90!", "-26,-16! 22,-70!", "26,-16! -22,-70!"})
    sheet.Line(Moved(Silhouette(post, false), at.x(), at.y(), 0, size, size), Dark(wood, .5), 6 * size);
  Mass(sheet, part("-34,-84! -34,-112! 34,-112! 34,-84!"), wood);
  sheet.Glow(at.x(), at.y() - 122 * size, 40 * size, "#ffc04a", .9);
  Mass(sheet, part("-44,-126! 0,-164! 44,-126!"), "#a84458");
  for (const char* post : {"-28,-112! -28,-126!", "28,-112! 28,-126!"})
    sheet.Line(Moved(Silhouette(post, false), at.x(), at.y(), 0, size, size), wood, 6 * size);
}

void Compass(Sheet& sheet, Point at, double radius) {
  const QColor ink("#7a4450");
  sheet.Line(Ellipse(at.x(), at.y(), radius * .78, radius * .78), WithAlpha(ink, .7), 4);
  sheet.Line(Ellipse(at.x(), at.y(), radius * .66, radius * .66), WithAlpha(ink, .5), 2);
  sheet.Flat(Star(at.x(), at.y(), radius * .66, 4, .22, 45), WithAlpha(ink, .7));
  for (int point = 0; point < 4; ++point)
    for (int side : {-1, 1})
      sheet.Flat(Moved(Silhouette(QString("0,-1! %1,-.2! 0,0!").arg(side * .2)), at.x(), at.y(), point * 90,
                       radius, radius),
                 side < 0 ? QColor("#fff0cc")
                 : point  ? ink
                          : kInkTrail);
}

// The wall with towers along the old border.
void BorderWall(StandingThings& things) {
  struct Part {
    Point at;
    bool isTower;
  };
  for (const Part& part : {Part{{70, 760}, true},
                           {{126, 766}, false},
                           {{182, 770}, true},
                           {{238, 774}, false},
                           {{430, 796}, true},
                           {{486, 812}, false},
                           {{540, 826}, true}})
    things.Place(part.at, [isTower = part.isTower](Sheet& sheet, Point at) {
      const QColor stone("#a890b4");
      auto shape = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y()); };
      if (!isTower) {
        sheet.Flat(shape("-32,6! -32,-36! -20,-36! -20,-28! -8,-28! -8,-36! 6,-36! 6,-28! 18,-28! 18,-36! "
                         "32,-36! 32,6!"),
                   stone);
        sheet.Flat(shape("-32,6! -32,-8! 32,-8! 32,6!"), WithAlpha(Dark(stone, 1.2), .5));
        return;
      }
      Shade(sheet, at, 60);
      Mass(sheet,
           shape("-22,8! -20,-54! -27,-60! -27,-78! -15,-78! -15,-70! -6,-70! -6,-78! 6,-78! 6,-70! 15,-70! "
                 "15,-78! 27,-78! 27,-60! 20,-54! 22,8! 0,12"),
           stone);
      sheet.Flat(shape("-5,-26! -5,-40 0,-45 5,-40 5,-26!"), kScorch);
    });
}

void PlaceCountry(StandingThings& things, const Path& free) {
  int seed = 0;
  for (auto [x, y, size] : {std::array{110., 330., 1.},
                            {230., 290., 1.2},
                            {350., 330., .9},
                            {480., 300., 1.15},
                            {130., 440., .85},
                            {620., 310., .95},
                            {760., 290., 1.2},
                            {880., 350., 1.3},
                            {1000., 420., 1.},
                            {790., 420., .8},
                            {930., 520., .85},
                            {100., 600., .8}}) {
    ++seed;
    things.Place({x, y}, [size, seed](Sheet& sheet, Point at) {
      Mountain(sheet, at, size, "#a0708c", "#ffe2bc", unsigned(seed));
    });
  }
  using Leaves = std::array<const char*, 3>;
  const Leaves dark{"#5c8468", "#4a7064", "#708c60"}, rusty{"#c8784c", "#a85c50", "#d89a54"};
  Path open = free;
  for (const auto& [area, leaves] : {std::pair{"500,1210 1020,1200 1020,1320 940,1330 600,1300", dark},
                                     {"700,1480 1020,1500 1020,1840 700,1840", dark},
                                     {"60,1340 330,1340 340,1480 60,1500", rusty},
                                     {"60,880 380,860 420,980 60,1080", rusty}}) {
    const Path wood = Silhouette(area);
    things.Fill(wood.intersected(free), 53, ++seed, [leaves](Sheet& sheet, Point at) {
      SmallTree(sheet, at, .95, leaves[size_t(at.x() + at.y()) % leaves.size()], kTrunk);
    });
    open = open.subtracted(wood);
  }
  things.Fill(Silhouette("440,480 1000,480 1000,860 440,820").intersected(free), 76, 8,
              [](Sheet& sheet, Point at) {
                if (int(at.x()) % 2)
                  BareTree(sheet, at, .26, kTrunk, QColor(0, 0, 0, 0), unsigned(at.x()));
                else
                  Rock(sheet, at, .42, "#a88490", .9, .9);
              });
  things.Fill(Silhouette("60,900 1020,900 1020,1840 60,1840").intersected(open), 84, 9,
              [](Sheet& sheet, Point at) { Tuft(sheet, at, .7, "#8c8450"); });
  BorderWall(things);
  things.Place({246, 700}, [](Sheet& sheet, Point at) { Tent(sheet, at, .9, "#d8604c"); });
  things.Place({160, 716}, [](Sheet& sheet, Point at) { Tent(sheet, at, .7, "#e8b85c"); });
  things.Place({980, 930}, [](Sheet& sheet, Point at) { Watchtower(sheet, at, .9); });
}

// Darkens the sheet towards its burnt edge.
void BurntRim(Sheet& sheet, const Path& paper) {
  for (double width = 190; width > 20; width -= 11) sheet.Line(paper, WithAlpha("#7a3c30", .06), width);
  sheet.Line(paper, WithAlpha(kScorch, .85), 16);
}

void Nail(Sheet& sheet, Point at) {
  sheet.Flat(Ellipse(at.x() + 8, at.y() + 12, 26, 22), WithAlpha(kScorch, .5));
  sheet.Shape(Ellipse(at.x(), at.y(), 24, 24), "#d8465a", {.gloss = .8});
}

void Rope(Sheet& sheet, Point from, Point to, double sag) {
  Path line(from);
  line.quadTo((from + to) / 2 + Point(0, sag), to);
  sheet.Line(line.translated(5, 10), WithAlpha(kScorch, .4), 13);
  sheet.Line(line, "#8a5a44", 14);
  sheet.Line(line, "#d8a868", 9);
  QPen twist(QColor("#9a6848"), 9, Qt::CustomDashLine, Qt::FlatCap);
  twist.setDashPattern({.35, 1.1});
  sheet.Painter().strokePath(line, twist);
}

// A dagger stabbed through the sheet.
void Dagger(Sheet& sheet, Point at) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 28); };
  sheet.Flat(part(Silhouette("0,6! -16,-60! 70,-100! 40,-20!")), WithAlpha(kScorch, .35));
  sheet.Flat(part(Ellipse(0, -4, 27, 7)), QColor("#2c1628"));
  sheet.Shape(part(Silhouette("-14,-5! -13,-74! 13,-74! 14,-5! 0,-1")), "#d4dcec");
  sheet.Shape(part(RoundedBox(-9, -142, 18, 60, 6)), "#a84458");
  sheet.Shape(part(RoundedBox(-34, -88, 68, 16, 8)), "#f0b040");
  sheet.Shape(part(Ellipse(0, -146, 13, 13)), "#f0b040");
}

}  // namespace

QImage DrawWantedMap() {
  Sheet sheet(QRectF(0, 0, kMapWidth, kMapHeight));
  Table(sheet);
  const Path paper = Parchment(), trail = Trail(), stream = Stream();
  sheet.Flat(paper.translated(10, 18), WithAlpha("#1c0c24", .5));
  sheet.Flat(paper, kPaper);
  sheet.Painter().save();
  sheet.Painter().setClipPath(paper);
  Washes(sheet);
  River(sheet, stream, 34, "#6aa8b8", "#8a6a68");
  PaintTrail(sheet, trail);
  Bridges(sheet, trail, stream, 46, 92, "#a8704c");
  for (Point castle : kCastles) CastleGround(sheet, castle);

  Path kept = Strip(trail, 60);
  kept.addPath(Strip(trail.translated(0, 40), 50));
  kept.addPath(Strip(stream, 80));
  kept.addPath(Strip(paper, 110));
  for (Point castle : kCastles) kept.addRoundedRect(castle.x() - 120, castle.y() - 40, 240, 220, 50, 50);
  StandingThings things;
  PlaceCountry(things, paper.subtracted(kept));
  things.Paint(sheet);
  Compass(sheet, {226, 1776}, 72);
  sheet.Glow(200, 200, 1100, "#ffb45c", .3);
  sheet.Glow(1000, 1800, 1000, "#4a2a7a", .3);
  BurntRim(sheet, paper);
  sheet.Painter().restore();
  sheet.Line(paper, "#2c1628", 5);

  Rope(sheet, {-20, 190}, {96, 110}, 30);
  Rope(sheet, {96, 110}, {984, 106}, 50);
  Rope(sheet, {984, 106}, {1100, 180}, 30);
  for (Point at : {Point(96, 110), Point(984, 106), Point(92, 1816)}) Nail(sheet, at);
  Dagger(sheet, {968, 1826});
  return sheet.Take();
}

}  // namespace Tessera::Art
