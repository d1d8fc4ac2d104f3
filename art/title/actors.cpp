#include <QLinearGradient>
#include <QPolygonF>
#include <cmath>
#include <tuple>

#include "art/companions/partners.h"
#include "art/hero/pieces.h"
#include "art/maps/plants.h"
#include "art/monsters/monsters.h"
#include "art/title/title.h"

namespace Tessera::Art {

namespace {

const QRectF kCanvas(0, 0, kMapWidth, kMapHeight);

void Shadow(Sheet& sheet, Point at, double width) {
  sheet.Glow(at.x(), at.y(), width, kInk, .75, .2);
}

// Paints a finished picture with its point `ground` at `at`.
void Place(Sheet& sheet, const QImage& picture, Point ground, Point at, double size = 1, double degrees = 0) {
  QPainter& painter = sheet.Painter();
  painter.save();
  painter.translate(at);
  painter.rotate(degrees);
  painter.scale(size, size);
  painter.drawImage(-ground, picture);
  painter.restore();
}

struct Monster {
  const char* name;
  Point at;
  double size, degrees;
  double lift = 0;  // height above `at`, for a monster that jumps
};

void PlaceMonster(Sheet& sheet, const Monster& monster) {
  const Standing standing = StandingMonster(monster.name);
  Shadow(sheet, monster.at, 170 * monster.size);
  Place(sheet, standing.picture, standing.ground, monster.at - Point(0, monster.lift), monster.size,
        monster.degrees);
}

struct Partner {
  int which;
  const char* pose;
  Weapon weapon;
  Point at;
  double size;
};

// The path of a blade around `centre`, between the angles `from` and `to`, in degrees clockwise from the
// right. Trail() returns the trail of light behind the blade, which is `width` wide at the blade and ends in
// a point.
struct Swing {
  Point centre;
  double radius, from, to;

  Point At(double share, double reach) const {
    const double angle = (from + (to - from) * share) * M_PI / 180;
    return centre + Point(std::cos(angle) * reach, std::sin(angle) * reach * .92);
  }
  Path Trail(double width, double begin = 0) const {
    constexpr int kSteps = 60;
    QPolygonF outer, inner;
    for (int i = 0; i <= kSteps; ++i) {
      const double share = begin + (1 - begin) * i / kSteps;
      const double grown = std::pow(double(i) / kSteps, 1.3) * width;
      outer << At(share, radius);
      inner.prepend(At(share, radius - grown));
    }
    Path trail;
    trail.addPolygon(outer + inner);
    trail.closeSubpath();
    return trail;
  }
};

void PaintSwing(Sheet& sheet, const Swing& swing) {
  const Point tip = swing.At(1, swing.radius * .9);
  sheet.Glow(tip.x(), tip.y(), 260, "#7ae4ff", .6);
  sheet.Flat(swing.Trail(190), WithAlpha("#38a8ff", .42));
  sheet.Flat(swing.Trail(130, .08), WithAlpha("#74e0ff", .75));
  sheet.Flat(swing.Trail(78, .16), QColor("#d8f8ff"));
  sheet.Flat(swing.Trail(40, .1), Qt::white);
  Dice dice(31);
  for (int i = 0; i < 16; ++i) {
    const Point at = swing.At(dice.Roll(.25, 1.02), swing.radius * dice.Roll(1.03, 1.2));
    const double size = dice.Roll(8, 26);
    sheet.Glow(at.x(), at.y(), size * 1.3, "#ffe27a", .7);
    sheet.Flat(Star(at.x(), at.y(), size, 4, .2), QColor("#fffbe0"));
  }
}

void FlyingCape(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("20,-120! -60,-128 -130,-96 -200,-128 -286,-150! -262,-112 -276,-66! -226,-66 -216,-22! "
                 "-160,-40 -136,4! -80,-26 30,-34!"),
      outfit.backColour, {.10, .04, 3.5});
  for (const char* fold :
       {"-40,-104 -130,-76 -226,-92", "-40,-84 -120,-50 -180,-52", "-30,-60 -80,-44 -120,-22"})
    sheet.Line(Silhouette(fold, false), WithAlpha(Dark(outfit.backColour, 1.3), .6), 4);
}

// Dark bushes at one side, close to the viewer.
void PaintNearGrowth(Sheet& sheet, double x, double side) {
  for (const auto& [away, y, radius] : {std::tuple(0., 1310., 100.), {90., 1380., 90.}, {-20., 1420., 140.}})
    Crown(sheet, {x + side * away, y}, radius, "#1c2e5a", unsigned(y), .35);
}

}  // namespace

QImage DrawTitleDragon() {
  constexpr double kSize = 1.1;
  const Point ground(850, 1120);
  Sheet sheet(kCanvas);
  const auto place = [&](const char* part, double size, double degrees, Point moved = {}) {
    const Standing standing = StandingMonster(QString("Emberking/") + part);
    Place(sheet, standing.picture, standing.ground, ground + moved, size, degrees);
  };
  place("Back", kSize * 1.12, 0, {0, 30});
  place("Body", kSize, 0);
  place("Front", kSize * 1.04, -4, {-24, -4});
  // Haze between the dragon and the hero, and shade around the dragon's feet.
  sheet.Atop([](QPainter& painter) {
    QLinearGradient air(0, 420, 0, 1120);
    air.setColorAt(0, WithAlpha("#ffb070", .1));
    air.setColorAt(.4, WithAlpha("#5a3aa0", .2));
    air.setColorAt(1, WithAlpha("#2c1c6c", .62));
    painter.fillRect(kCanvas, air);
  });
  for (Point eye : {Point(704, 690), Point(856, 682)}) sheet.Glow(eye.x(), eye.y(), 70, "#ffc83a", .6);
  return sheet.Take();
}

QImage DrawTitleMonsters() {
  Sheet sheet(kCanvas);
  for (const Monster& monster : {Monster{"Buttoncap", {984, 1150}, .7, 9, 14},
                                 {"Mossling", {822, 1180}, .82, -10, 34},
                                 {"Nipfang", {602, 1190}, .78, 12, 30}})
    PlaceMonster(sheet, monster);
  PaintNearGrowth(sheet, kMapWidth, -1);
  return sheet.Take();
}

QImage DrawTitlePartners() {
  Sheet sheet(kCanvas);
  for (const Partner& partner : {Partner{5, "Attack", {Staff}, {82, 1112}, .62},
                                 {4, "Run", {Dagger}, {412, 1186}, .56},
                                 {1, "Run", {Hammer}, {232, 1206}, .64}}) {
    Outfit outfit = PartnerOutfit(partner.which);
    outfit.weapon = partner.weapon;
    Shadow(sheet, partner.at, 150 * partner.size);
    Place(sheet, PosedFigure(outfit, partner.pose, partner.size), kPosedOrigin * partner.size, partner.at);
  }
  PaintNearGrowth(sheet, 0, 1);
  return sheet.Take();
}

QImage DrawTitleHero() {
  constexpr double kSize = 1.16;
  Sheet sheet(kCanvas);
  Outfit outfit = HeroOutfit();
  outfit.back = FlyingCape;
  PaintSwing(sheet, {{345, 800}, 312, -140, 31});
  Place(sheet, PosedFigure(outfit, "Leap", kSize), kPosedOrigin * kSize, {330, 965});
  const Point glint(618, 948);
  sheet.Glow(glint.x(), glint.y(), 90, "#bff2ff", .8);
  sheet.Flat(Star(glint.x(), glint.y(), 74, 4, .1, 12), Qt::white);
  sheet.Flat(Star(glint.x(), glint.y(), 34, 4, .2, 57), Qt::white);
  return sheet.Take();
}

}  // namespace Tessera::Art
