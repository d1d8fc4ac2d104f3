#include "art/emblems/places.h"

#include <cmath>

#include "art/items/things.h"

namespace Tessera::Art {

void DrawHouse(const Pen& pen, QColor roof) {
  pen.Shape(RoundedBox(18, -40, 14, 26, 2), "#b9786a", kSmall);
  pen.Shape("-32,-4! 32,-4! 32,42! -32,42!", "#ffe9c8", kBroad);
  pen.Shape("0,-46! 48,-2! 38,8! -38,8! -48,-2!", roof, kSolid);
  pen.Shape("-10,42! -10,20 0,12 10,20 10,42!", "#8a5634", kSmall);
  for (double x : {-22., 22.}) pen.Shape(RoundedBox(x - 6, 16, 12, 12, 2), "#ffe25a", kSmall);
}

void DrawCastle(const Pen& pen, QColor wall, QColor roof, int towers) {
  auto turret = [&](double x, double top) {
    pen.Shape(RoundedBox(x - 9, top, 18, 42 - top, 1), wall, kSmall);
    pen.Shape(QString("%1,%2! %3,%4! %5,%4!").arg(x).arg(top - 24).arg(x + 14).arg(top + 2).arg(x - 14), roof,
              kSmall);
    pen.Flat(RoundedBox(x - 2.5, top + 10, 5, 9, 2), kInk);
  };
  if (towers >= 2) turret(-36, -4);
  if (towers >= 3) turret(36, -4);
  pen.Shape("-28,-2! -16,-2! -16,6! -6,6! -6,-2! 6,-2! 6,6! 16,6! 16,-2! 28,-2! 28,42! -28,42!",
            Light(wall, .6), kBroad);
  turret(0, -20);
  pen.Shape("-11,42! -11,26 0,17 11,26 11,42!", "#5a3a4a", kSmall);
  pen.Cord("0,-44! 0,-52!", "#8a5634", 2);
}

void DrawTower(const Pen& pen, QColor stone) {
  for (int storey = 0; storey < 3; ++storey) {
    const double width = 34 - storey * 8, y = 18 - storey * 24;
    pen.Shape(RoundedBox(-width, y, width * 2, 26, 3), storey % 2 ? Light(stone) : stone, kSolid);
    pen.Shape(RoundedBox(-width - 5, y - 3, width * 2 + 10, 8, 3), kGold, kSmall);
    pen.Flat(RoundedBox(-5, y + 9, 10, 13, 5), storey == 2 ? QColor("#ffe25a") : kInk);
  }
  pen.Shape("0,-60! 18,-32! -18,-32!", "#e8584a", kSmall);
}

void DrawGate(const Pen& pen, QColor light) {
  pen.Shape("-42,42! -42,-10 -28,-38 0,-48 28,-38 42,-10 42,42!", "#8e93b4", {.08, .05, 3});
  const Path opening = Silhouette("-26,42! -26,-4 -16,-24 0,-30 16,-24 26,-4 26,42!");
  pen.Flat(opening, "#3a1a6a");
  pen.Inside(opening, [&](const Pen& inside) {
    inside.Glow(0, 12, 42, light, 1);
    inside.Glow(0, 12, 18, Qt::white, .9);
  });
  pen.Line(opening, kInk, 3);
  for (int side : {-1, 1})
    pen.Line(QString("%1,8! %2,8!").arg(side * 28).arg(side * 41), WithAlpha(kInk, .5), 2.4);
  pen.Shape("-9,-50! 9,-50! 7,-30! -7,-30!", kGold, kSolid);
}

void DrawArena(const Pen& pen) {
  pen.Shape("-48,-10 0,-28 48,-10 44,34 0,46 -44,34", "#e6c79a", kBroad);
  pen.Flat(Ellipse(0, -8, 38, 12), "#b8744a");
  for (int i = -2; i <= 2; ++i)
    pen.Shape(RoundedBox(i * 17 - 5, 14 + (2 - std::abs(i)) * 3, 10, 17, 5), "#5a3a4a", {0, 0, 2});
  DrawSwords(pen.At(0, -22, .62), "#f4f8ff");
}

void DrawMap(const Pen& pen) {
  const char* const sheets[] = {"-46,-28! -16,-38! -16,30! -46,40!", "-16,-38! 16,-28! 16,40! -16,30!",
                                "16,-28! 46,-38! 46,30! 16,40!"};
  for (int i = 0; i < 3; ++i) pen.Shape(sheets[i], i == 1 ? QColor("#e8c98a") : kParchment, {0, .06, 2.6});
  pen.Flat("-40,10 -24,2 -22,20 -38,26", "#7fc86a");
  pen.Flat("20,-16 38,-24 40,-6 24,0", "#6ab8e8");
  for (const char* step : {"-32,-8! -24,-12!", "-14,-14! -6,-8!", "2,-2! 8,6!", "16,12! 24,12!"})
    pen.Line(step, "#d8504a", 5);
  pen.Shape("30,18! 18,0 22,-18 38,-18 42,0", "#f0404e", kSmall);
  pen.Flat(Ellipse(30, -6, 5, 5), Qt::white);
}

void DrawCalendar(const Pen& pen, QColor colour) {
  pen.Shape(RoundedBox(-40, -34, 80, 78, 9), "#fffaf0", kBroad);
  pen.Shape("-40,-26 -32,-35! 32,-35! 40,-26 40,-10! -40,-10!", colour, kSmall);
  for (double x : {-20., 20.}) pen.Shape(RoundedBox(x - 5, -46, 10, 22, 5), kSteel, kSmall);
  for (int i = 0; i < 8; ++i) {
    const QRectF day(-31 + i % 4 * 16.5, i < 4 ? -1 : 19, 12, 13);
    pen.Flat(RoundedBox(day.x(), day.y(), day.width(), day.height(), 3),
             i < 5 ? Mix(colour, Qt::white, .35) : QColor("#e6d6c0"));
  }
}

void DrawQuestBoard(const Pen& pen) {
  pen.Shape(RoundedBox(-32, -38, 64, 82, 8), "#a8683f");
  pen.Shape(RoundedBox(-25, -28, 50, 64, 4), "#fff2d8", {.05, 0, 2});
  pen.Shape(RoundedBox(-15, -47, 30, 16, 6), kGold);
  for (int i = 0; i < 3; ++i) {
    const Pen row = pen.At(0, -11 + i * 17);
    row.Line("-18,0! -14,4! -7,-5!", "#37b457", 4.6);
    row.Line("2,0! 18,0!", "#c9a27c", 4.6);
  }
}

void DrawWantedBill(const Pen& pen, const Drawing& sign) {
  pen.Shape("-36,-42! -12,-46! 14,-42! 37,-45! 34,-10! 38,20! 34,46! 6,42! -16,46! -38,42! -34,8!",
            kParchment, kBroad);
  pen.Line("-22,-31! 22,-31!", "#a8502e", 7);
  pen.Line("-18,36! 18,36!", "#c9a27c", 5);
  sign(pen.At(0, 3, .56));
  pen.Shape(Ellipse(0, -44, 6, 6), "#f0404e", kJewel);
}

void DrawDragon(const Pen& pen, QColor colour) {
  pen.Pair("12,-26! 20,-50 40,-58! 40,-34 28,-14!", kPaleGold);
  pen.Pair("26,-8! 54,-22! 46,-2! 54,14! 28,16!", Dark(colour, .5));
  pen.Shape("-32,-6 -22,-34 0,-40 22,-34 32,-6 24,22 18,42 -18,42 -24,22", colour, kBroad);
  for (const Pen& side : {pen.Mirrored(), pen}) {
    side.Flat("5,0! 24,-14! 23,2 12,8", "#ffe25a");
    side.Flat(Ellipse(14, -1, 3, 5), kInk);
    side.Flat(Ellipse(8, 26, 3, 4), kInk);
    side.Shape("6,36! 16,34! 11,50!", "#fff6ea", {0, 0, 2});
  }
  pen.Shape("0,-42! 7,-24 0,-10! -7,-24", kGold, kJewel);
}

void DrawWheelRim(const Pen& pen, int lamps) {
  pen.Shape(Ellipse(0, 0, 48, 48), kGold, {.04, .03, 3});
  for (int i = 0; i < lamps; ++i) {
    const double angle = (360. / lamps * (i + .5) - 90) * M_PI / 180;
    pen.Flat(Ellipse(std::cos(angle) * 44.5, std::sin(angle) * 44.5, 1.9, 1.9), "#fffbe0");
  }
}

void DrawWheelSectors(const Pen& pen, int sectors) {
  static const QColor kColours[] = {"#ff5f6e", "#ffd04a", "#4ab0ff", "#6fd86a", "#b07aff"};
  const double step = 360. / sectors;
  for (int i = 0; i < sectors; ++i) {
    Path sector;
    sector.arcTo(-41, -41, 82, 82, 90 - step * (i + .5), step);
    sector.closeSubpath();
    pen.Flat(sector, kColours[i % std::size(kColours)]);
    pen.Line(sector, Light(kGold, 2), 1.2);
  }
  pen.Glow(0, 0, 41, Qt::white, .5);
  pen.Line(Ellipse(0, 0, 41, 41), kInk, 2);
}

void DrawWheelHub(const Pen& pen) {
  pen.Shape(Ellipse(0, 0, 9, 9), kGold, kSmall);
  pen.Shape(Star(0, 0, 5.5, 5, .5), "#fffbe0", {0, 0, 0});
}

void DrawWheel(const Pen& pen, int sectors) {
  DrawWheelRim(pen, sectors);
  DrawWheelSectors(pen, sectors);
  DrawWheelHub(pen);
}

void DrawBoard(const Pen& pen) {
  for (int cell = 0; cell < 4; ++cell)
    pen.At(cell % 2 ? 21 : -21, cell / 2 ? 21 : -21)
        .Shape(RoundedBox(-19, -19, 38, 38, 6), QColor(cell == 0 || cell == 3 ? "#ffc23a" : "#5ab0f0"),
               kSolid);
  DrawDie(pen.At(2, 0, .6), "#f0506a", 1);
}

void DrawGear(const Pen& pen, QColor colour) {
  Path wheel = Ellipse(0, 0, 34, 34);
  for (int i = 0; i < 8; ++i) wheel = wheel.united(Moved(RoundedBox(-9, -46, 18, 30, 5), 0, 0, i * 45));
  pen.Shape(wheel.subtracted(Ellipse(0, 0, 13, 13)), colour, {.08, .05, 3});
}

}  // namespace Tessera::Art
