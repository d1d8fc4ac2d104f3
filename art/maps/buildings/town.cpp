#include <array>

#include "art/maps/buildings/buildings.h"
#include "art/maps/plants.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

// A timbered house with its gable to the street, about 280 wide and 340 high at size 1.
void House(Sheet& sheet, Point at, double size, QColor wall, QColor roof, QColor timber, double contrast) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  auto beam = [&](const char* points) {
    sheet.Line(part(Silhouette(points, false)), Mix(timber, wall, .15), 9 * size);
  };
  sheet.Flat(part(Ellipse(12, 2, 140, 16)), WithAlpha(Dark(timber, 1.4), .25));
  Mass(sheet, part(RoundedBox(56, -330, 30, 90, 2)), Mix(timber, "#c0a8a0", .5), contrast);
  Mass(sheet, part(Silhouette("-104,0! -104,-180! 0,-306! 104,-180! 104,0!")), wall, contrast * .8);
  Mass(sheet, part(RoundedBox(-104, -26, 208, 28, 3)), Mix(wall, "#8a86a0", .6), contrast);
  beam("-104,-150! 104,-150!");
  beam("-100,-28! -100,-176!");
  beam("100,-28! 100,-176!");
  beam("-36,-150! -36,-28!");
  beam("-98,-34! -40,-146!");
  beam("0,-152! 0,-290!");
  for (Point window : {Point(-26, -236), Point(36, -112)}) {
    const Path frame = part(RoundedBox(window.x(), window.y(), 52, 58, 8));
    sheet.Flat(frame, QColor("#ffe08a"));
    sheet.Flat(part(Silhouette(QString("%1,%2! %3,%2! %1,%4!")
                                   .arg(window.x() + 4)
                                   .arg(window.y() + 4)
                                   .arg(window.x() + 40)
                                   .arg(window.y() + 44))),
               WithAlpha("#fffbe0", .7));
    sheet.Line(frame, timber, 6 * size);
    sheet.Line(
        part(Silhouette(QString("%1,%2! %1,%3!").arg(window.x() + 26).arg(window.y()).arg(window.y() + 58),
                        false)),
        timber, 4 * size);
  }
  Mass(sheet, part(Silhouette("-92,0! -92,-84 -68,-104 -44,-84 -44,0!")), Dark(timber, .2), contrast);
  sheet.Flat(part(Ellipse(-54, -44, 4, 4)), QColor("#ffd23f"));
  const Path tiles = part(Silhouette("-140,-158! -126,-146! 0,-286! 126,-146! 140,-158! 6,-344! -6,-344!"));
  Mass(sheet, tiles, roof, contrast);
}

// The town gate: an arch between two towers.
void Gate(Sheet& sheet, const Palette& colours) {
  const QColor stone = Mix(colours.stone, colours.skyHorizon, .2);
  Path wall;
  wall.addRect(kLand.left() - 20, 500, kLand.width() + 40, 176);
  Masonry(sheet, wall, Mix(stone, colours.skyHorizon, .25), 26, 4, .4);
  for (int x = -218; x < kLand.right(); x += 52)
    sheet.Flat(RoundedBox(x, 480, 30, 26, 2), Mix(stone, colours.skyHorizon, .25));
  Path front;
  front.addRect(470, 420, 180, 256);
  const Path arch = Silhouette("500,690! 500,560 560,500 620,560 620,690!");
  Masonry(sheet, front.subtracted(arch), stone, 26, 9, .6);
  sheet.Line(Silhouette("500,680! 500,560 560,500 620,560 620,680!", false), Light(stone, 1.2), 12);
  for (int x = 466; x < 650; x += 38) sheet.Flat(RoundedBox(x, 396, 24, 30, 2), stone);
  for (double x : {436., 684.}) {
    Path tower;
    tower.addRect(x - 46, 380, 92, 298);
    Masonry(sheet, tower, stone, 26, unsigned(x), .6);
    sheet.Flat(RoundedBox(x + 14, 380, 32, 298, 0), WithAlpha(Dark(stone), .22));
    Mass(sheet, Moved(Silhouette("-62,6! 0,-130! 62,6! 0,18"), x, 382), colours.accent, .7);
    sheet.Flat(Silhouette(QString("%1,252! %2,238! %1,222!").arg(x).arg(x + 40)), colours.secondAccent);
    sheet.Line(Silhouette(QString("%1,262! %1,218!").arg(x), false), colours.bark, 4);
    sheet.Flat(Moved(Silhouette("-8,0! -8,-30 0,-40 8,-30 8,0!"), x, 476), QColor("#5a4a70"));
  }
  Banner(sheet, {560, 428}, .42, colours.accent, colours.secondAccent);
}

void Well(Sheet& sheet, Point at, double size, const Palette& colours) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  sheet.Flat(part(Ellipse(8, 2, 96, 18)), WithAlpha(colours.groundDeep, .4));
  for (int x : {-66, 54}) Mass(sheet, part(RoundedBox(x, -190, 12, 150, 2)), colours.bark, .8);
  Masonry(sheet, part(Silhouette("-80,-60! 80,-60! 76,0 0,14 -76,0!")), colours.stone, 22 * size, 6, .8);
  Mass(sheet, part(Ellipse(0, -60, 82, 18)), Light(colours.stone), .7);
  sheet.Flat(part(Ellipse(0, -59, 62, 12)), QColor("#3a6a9c"));
  sheet.Line(part(Silhouette("0,-176! 0,-92!", false)), QColor("#e8d0a0"), 4 * size);
  Mass(sheet, part(Silhouette("-15,-98! 15,-98! 11,-68! -11,-68!")), colours.bark, .8);
  Mass(sheet, part(Silhouette("-100,-168! -60,-226! 60,-226! 100,-168!")), colours.accent, .8);
}

void Lantern(Sheet& sheet, Point at, double size, QColor iron) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  Mass(sheet, part(Silhouette("-12,4! -5,-14! -4,-190! 4,-190! 5,-14! 12,4!")), iron, .8);
  sheet.Glow(at.x(), at.y() - 214 * size, 110 * size, "#ffe08a", .65);
  sheet.Flat(part(Silhouette("-18,-236! 18,-236! 13,-192! -13,-192!")), QColor("#fff0a8"));
  Mass(sheet, part(Silhouette("-24,-234! 0,-258! 24,-234!")), iron, .8);
}

void Bunting(Sheet& sheet, Point from, Point to, double sag, const Palette& colours) {
  Path line(from);
  line.quadTo((from + to) / 2 + Point(0, sag), to);
  sheet.Line(line, WithAlpha(colours.bark, .7), 3);
  for (int flag = 1; flag < 12; ++flag) {
    const Point at = line.pointAtPercent(flag / 12.);
    sheet.Flat(Moved(Silhouette("-13,0! 13,0! 0,30!"), at.x(), at.y()),
               std::array{colours.accent, colours.secondAccent, QColor("#6ac8f0")}[flag % 3]);
  }
}

}  // namespace

QImage DrawTown(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {760, 300});
  Clouds(sheet, "#ffffff");
  Hills(sheet, 520, 150, colours.ridgeFar, Mix(colours.ridgeFar, colours.skyHorizon, .7), 5);
  Gate(sheet, colours);
  Ground(sheet, colours);
  sheet.Glow(560, 640, 200, colours.sun, .5, .6);

  const Path street = Silhouette(
      "470,664! 650,664! 760,800 900,1060 1010,1400 1090,1930! -10,1930! 70,1400 180,1060 350,800");
  sheet.Flat(street.translated(0, 8), WithAlpha(colours.groundDeep, .4));
  sheet.Flat(street, Downwards(kHorizon, kMapHeight, colours.pathFar, colours.pathNear));
  Paving(sheet, street, Dark(colours.pathNear, .6), "#fffbf0", 5);
  sheet.Glow(540, 1070, 560, colours.pathFar, .45, .62);
  Meadowland(sheet, colours, street, 170);

  const QColor cream("#fbeed2"), rose("#f6d8c8"), sky("#d8e4f0");
  House(sheet, {300, 704}, .62, cream, colours.ridgeNear, colours.bark, .6);
  House(sheet, {830, 700}, .62, rose, colours.accent, colours.bark, .6);
  House(sheet, {120, 716}, .88, sky, colours.accent, colours.bark, .7);
  House(sheet, {996, 714}, .88, cream, colours.ridgeNear, colours.bark, .7);
  Bunting(sheet, {230, 470}, {890, 466}, 150, colours);
  House(sheet, {-96, 770}, .95, cream, colours.secondAccent, colours.bark, .7);
  House(sheet, {1206, 764}, .95, rose, colours.growthNear, colours.bark, .7);
  House(sheet, {-190, 960}, 1.5, sky, colours.ridgeNear, colours.bark, .8);
  House(sheet, {1280, 950}, 1.5, cream, colours.accent, colours.bark, .8);
  House(sheet, {-44, 862}, 1.3, rose, colours.growthNear, colours.bark, .8);
  House(sheet, {1126, 856}, 1.3, sky, colours.secondAccent, colours.bark, .8);
  Lantern(sheet, {96, 868}, .95, "#5c5078");
  Lantern(sheet, {984, 862}, .95, "#5c5078");
  Well(sheet, {14, 1016}, .92, colours);
  for (Point bush : {Point(1034, 900), Point(1086, 916)})
    Crown(sheet, bush - Point(0, 20), 44, colours.growthMiddle, unsigned(bush.x()), .8);
  for (Point at : {Point(1014, 930), Point(1048, 944), Point(1084, 950), Point(20, 1050), Point(110, 1040)})
    Flower(sheet, at, 1.7, colours.accent);
  return Finish(sheet, colours, 20);
}

}  // namespace Tessera::Art
