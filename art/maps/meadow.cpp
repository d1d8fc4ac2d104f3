#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

void Castle(Sheet& sheet, const Palette& colours) {
  const QColor wall = Mix(colours.ridgeFar, colours.skyHorizon, .45), roof = Dark(colours.ridgeFar, .5);
  struct Tower {
    double x, top, width;
  };
  sheet.Flat(Silhouette("196,600! 200,500! 340,500! 346,600!"), Mix(wall, colours.ridgeFar, .3));
  for (Tower tower : {Tower{210, 440, 30}, Tower{258, 400, 38}, Tower{316, 460, 30}}) {
    const double left = tower.x - tower.width / 2;
    sheet.Flat(RoundedBox(left, tower.top, tower.width, 180, 2), wall);
    sheet.Flat(RoundedBox(tower.x + 4, tower.top, tower.width / 2 - 4, 180, 2), WithAlpha(roof, .25));
    sheet.Flat(
        Moved(Silhouette("-.7,.06! 0,-1.6! .7,.06! 0,.12"), tower.x, tower.top, 0, tower.width, tower.width),
        roof);
    sheet.Flat(RoundedBox(tower.x - 4, tower.top + 26, 8, 16, 4), QColor("#fff2b0"));
  }
}

void Fence(Sheet& sheet, QColor wood) {
  Point previous;
  for (double y : {716., 752., 800., 866., 950.}) {
    const Point at(400 - (y - 716) * 1.35, y);
    const double size = SizeAt(y) * 1.25;
    if (!previous.isNull())
      for (double height : {26., 48.}) {
        Path rail(previous - Point(0, height * SizeAt(previous.y()) * 1.25));
        rail.lineTo(at - Point(0, height * size));
        sheet.Line(rail, Dark(wood, .3), 9 * size);
        sheet.Line(rail.translated(0, -2 * size), Light(wood), 4 * size);
      }
    Mass(sheet, Moved(Silhouette("-8,4! -7,-62! 0,-70! 7,-62! 8,4!"), at.x(), at.y(), 0, size, size), wood,
         .8);
    previous = at;
  }
}

}  // namespace

QImage DrawMeadow(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {760, 330});
  Clouds(sheet, "#eef8ff");
  Hills(sheet, 500, 170, colours.ridgeFar, Mix(colours.ridgeFar, colours.skyHorizon, .7), 5);
  Castle(sheet, colours);
  Hills(sheet, 575, 90, colours.ridgeNear, Mix(colours.ridgeNear, colours.groundFar, .6), 11);

  Dice dice(78);
  for (int i = 0; i < 18; ++i)
    Crown(sheet, {i * 92. - 240, dice.Roll(595, 620)}, dice.Roll(54, 72), colours.growthFar, i, .45);
  for (double x : {-195., -90., 20., 150., 290., 730., 850., 985., 1110., 1240.})
    RoundTree(sheet, {x, dice.Roll(672, 684)}, dice.Roll(.68, .92), colours.growthMiddle,
              Mix(colours.bark, colours.skyHorizon, .25), unsigned(x), .7);
  sheet.Glow(520, 600, 360, colours.sun, .7, .5);

  Ground(sheet, colours);
  Path whole;
  whole.addRect(kLand.left(), 660, kLand.width(), 1300);
  Patches(sheet, whole, Light(colours.groundMiddle), colours.groundDeep, .13, 3);
  const Path road = Road();
  PaintRoad(sheet, road, colours);
  Fence(sheet, Mix(colours.bark, colours.pathFar, .4));
  Meadowland(sheet, colours, road);

  for (Point at : {Point(-170, 856), Point(-14, 800), Point(1090, 790), Point(1262, 870)}) {
    sheet.Flat(Ellipse(at.x(), at.y(), 150, 26), WithAlpha(Dark(colours.groundDeep, .6), .4));
    RoundTree(sheet, at, 1.7, colours.growthNear, colours.bark, unsigned(at.y()));
  }
  LightShafts(sheet, "#fffbd8");
  return Finish(sheet, colours);
}

}  // namespace Tessera::Art
