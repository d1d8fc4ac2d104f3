#include "art/items/goods.h"

#include <array>

#include "art/items/things.h"

namespace Tessera::Art {

namespace {

using Plain = void (*)(const Pen&);

// --- Working materials

void Log(const Pen& pen) {
  auto log = [](const Pen& at) {
    at.Shape("-30,-14! 30,-14! 36,0 30,14! -30,14! -24,0", kWood, kSolid);
    at.Shape(Ellipse(-31, 0, 9, 14), "#ffd9a0", {.1, .0, 2.6});
    at.Line(Ellipse(-31, 0, 4, 7), "#b9804a", 2.4);
  };
  log(pen.At(-2, 22, 1, -12));
  log(pen.At(6, -12, 1, -12));
}

void Planks(const Pen& pen) {
  for (int i = 0; i < 3; ++i)
    pen.At(0, 22 - i * 20, 1, i % 2 ? 10 : -8)
        .Shape(RoundedBox(-44, -9, 88, 18, 3), i == 1 ? QColor("#e0a868") : QColor("#cf8f52"), kSolid);
  for (double x : {-32., 32.}) pen.Flat(Ellipse(x, -18 - x * .14, 3, 3), kInk);
}

void IronOre(const Pen& pen) {
  DrawOre(pen, "#9a6a58", "#d8e8fa");
}

void Ingots(const Pen& pen) {
  DrawIngot(pen.At(1, -9, .9), "#b9c8e0");
  for (double x : {-34., 34.}) pen.Shape(RoundedBox(x - 9, 30, 18, 16, 3), Dark(kWood, .8), kSmall);
  pen.Shape(RoundedBox(-50, 20, 100, 14, 4), kWood);
}

void ClothRoll(const Pen& pen) {
  pen.Shape("-34,-10! 26,-34! 40,-18! 44,22! -14,44! -34,30", "#f28aa8", kBroad);
  pen.Shape(Ellipse(-28, 10, 16, 22, -20), "#ffc0d0", kSmall);
  pen.Line("-26,2 -20,10 -28,18 -34,10", "#c24a70", 3.4);
  pen.Line("-4,30! 36,14!", "#fff0b0", 4);
}

void Hide(const Pen& pen) {
  pen.Shape(
      "-14,-36! -34,-46! -30,-24! -26,10 -42,34! -18,36! 0,30 18,36! 42,34! 26,10 30,-24! 34,-46! 14,-36! "
      "0,-30",
      "#c07a48", kBroad);
  for (const char* stitch : {"-14,-10! 14,-10!", "-16,4! 16,4!"}) pen.Line(stitch, "#8a4f30", 3);
}

void Spool(const Pen& pen) {
  pen.Cord("26,-6! 44,4 30,22 46,34!", "#52b8ff", 3.5);
  pen.Shape(RoundedBox(-24, -26, 48, 54, 4), "#52b8ff", kSolid);
  for (double y : {-14., -2., 10., 22.}) pen.Line(QString("-22,%1! 22,%2!").arg(y).arg(y - 6), "#2a78c8", 3);
  for (double y : {-42., 26.}) pen.Shape(RoundedBox(-33, y, 66, 16, 7), "#e0a868", kSolid);
}

void Rope(const Pen& pen) {
  for (double y : {18., 2., -14.}) pen.Cord(Ellipse(0, y, 34, 16), "#e6c07a", 11);
  pen.Cord("26,24! 42,30 40,46!", "#e6c07a", 9);
}

void Nails(const Pen& pen) {
  for (int i = 0; i < 3; ++i) {
    const Pen nail = pen.At(-22 + i * 22, 0, 1, -28 + i * 28);
    nail.Shape("-5,-32! 5,-32! 4,28! 0,42! -4,28!", kSteel, kSolid);
    nail.Shape(RoundedBox(-13, -42, 26, 12, 5), kSteel, kSmall);
  }
}

void Vial(const Pen& pen) {
  const Pen turned = pen.At(0, 0, 1, 24);
  turned.Shape(RoundedBox(-14, -30, 28, 76, 14), "#dff4ff", kSolid);
  turned.Flat(RoundedBox(-10, 0, 20, 42, 10), "#6fe08a");
  turned.Flat(Ellipse(0, 1, 10, 3.4), QColor("#c8ffd0"));
  turned.Shape(RoundedBox(-10, -46, 20, 20, 5), kWood, kSmall);
  turned.Line("-7,-20! -7,26!", WithAlpha(Qt::white, .8), 3.4);
}

void Paper(const Pen& pen) {
  pen.At(-6, 2, 1, -14).Shape(RoundedBox(-28, -36, 56, 72, 3), "#f0d9ae", kSolid);
  const Pen front = pen.At(6, 2, 1, 8);
  front.Shape("-28,-38! 14,-38! 28,-24! 28,38! -28,38!", "#fff6e2", kSolid);
  front.Shape("14,-38! 28,-24! 14,-24!", "#e6c99a", {0, 0, 2});
  for (double y : {-10., 4., 18.}) front.Line(QString("-17,%1! 17,%1!").arg(y), "#d8b98c", 3.4);
}

void Coal(const Pen& pen) {
  DrawFlame(pen.At(0, -10, .8), "#ff6a2a", "#ffd23f");
  for (const Point& at : {Point(-24, 22), Point(24, 24), Point(0, 32)})
    DrawOre(pen.At(at.x(), at.y(), .5), "#4a4260", "#ff9a3a");
}

void OilJar(const Pen& pen) {
  pen.Cord("22,-20! 46,-18 34,10!", "#b8603a", 6);
  pen.Shape("-14,-32! 14,-32! 34,-4 26,34 14,44! -14,44! -26,34 -34,-4", "#d8794a", kBroad);
  pen.Shape("-33,-2! 0,6 33,-2! 31,12! 0,20 -31,12!", "#ffe0a8", kSmall);
  pen.Shape(RoundedBox(-18, -42, 36, 11, 5), "#b8603a", kSmall);
}

void GemDust(const Pen& pen) {
  pen.Shape("-46,12! 46,12! 30,40 0,46 -30,40", "#8e79c9", kBroad);
  pen.Glow(0, -6, 44, "#ff8af0", .8);
  pen.Shape("-36,12! -18,-8 -6,-26 4,-34! 14,-18 36,12! 0,20", "#ff9af0", kSolid);
  for (const Point& at : {Point(-24, -24), Point(24, -30), Point(2, -8)})
    pen.Sparkle(at.x(), at.y(), 8, "#ffd0ff");
}

void Gears(const Pen& pen) {
  auto gear = [&](const Pen& at, QColor colour) {
    Path wheel = Ellipse(0, 0, 24, 24);
    for (int i = 0; i < 8; ++i) wheel = wheel.united(Moved(RoundedBox(-6, -33, 12, 20, 3), 0, 0, i * 45));
    at.Shape(wheel.subtracted(Ellipse(0, 0, 9, 9)), colour, kSolid);
  };
  gear(pen.At(-12, 12), "#d8955a");
  gear(pen.At(22, -22, .7), kSteel);
}

// --- Festival things

void Candy(const Pen& pen) {
  const Pen turned = pen.At(0, 0, 1, -28);
  turned.Pair("18,0! 46,-24! 40,0! 46,24!", "#ff9ac0", kSolid);
  const Path ball = Ellipse(0, 0, 27, 27);
  turned.Shape(ball, "#ff5f8e", kSolid);
  turned.Inside(ball, [](const Pen& inside) {
    for (double x : {-16., 4., 24.})
      inside.Line(QString("%1,30! %2,-30!").arg(x - 12).arg(x + 4), "#fff4f8", 8);
  });
  turned.Line(ball, kInk, 2.4);
}

void Pumpkin(const Pen& pen) {
  pen.Cord("0,-24! 2,-40 14,-46!", "#4e9f4c", 8);
  for (double x : {-24., 24., 0.}) pen.Shape(Ellipse(x, 8, x == 0 ? 21 : 22, 33), "#ff9a2e", kSolid);
  pen.Flat("-24,-2! -8,4! -22,10!", kInk);
  pen.Flat("24,-2! 8,4! 22,10!", kInk);
  pen.Flat("-22,18! -10,22! -4,17! 6,22! 22,18! 12,32 -12,32", kInk);
}

void Snowflake(const Pen& pen) {
  DrawSnowflake(pen, "#c8f0ff");
}

void Balloons(const Pen& pen) {
  for (const char* thread : {"-18,-2! -4,20 0,48!", "20,-10! 6,18 0,48!"}) pen.Line(thread, kInk, 3);
  pen.Shape("-18,2! -40,-16 -34,-44 -10,-44 -2,-22", "#ff5f6e", {.12, .06, 2.8, .9});
  pen.Shape("20,4! -2,-16 6,-46 32,-46 42,-20", "#4ab0ff", {.12, .06, 2.8, .9});
}

void GingerMan(const Pen& pen) {
  pen.Shape(
      "-14,-14! -42,-16 -42,2 -16,4 -26,38 -10,46 0,24! 10,46 26,38 16,4 42,2 42,-16 14,-14! 18,-42 0,-50 "
      "-18,-42",
      "#d08a4a", kBroad);
  for (int side : {-1, 1}) pen.Flat(Ellipse(side * 7, -32, 3, 3.6), kInk);
  pen.Line("-7,-23 0,-19 7,-23", "#fff4e0", 3);
  for (double y : {-6., 7.}) pen.Flat(Ellipse(0, y, 4, 4), QColor("#ff5f6e"));
  for (int side : {-1, 1}) pen.Line(QString("%1,-13! %1,1!").arg(side * 32), "#fff4e0", 3.4);
}

void Lantern(const Pen& pen) {
  pen.Glow(0, 0, 60, "#ffb03a", .8);
  pen.Cord("0,-34! 0,-50!", kGold, 4);
  pen.Shape("-18,-30! 18,-30! 36,0 18,28! -18,28! -36,0", "#f2484a", kBroad);
  for (double x : {-14., 14.}) pen.Line(QString("%1,-28 %2,0 %1,27").arg(x * .7).arg(x * 1.3), "#b82a3c", 3);
  for (double y : {-37., 26.}) pen.Shape(RoundedBox(-20, y, 40, 10, 4), kGold, kSmall);
  for (double x : {-8., 0., 8.}) pen.Line(QString("%1,36! %1,50!").arg(x), kGold, 4);
}

void Clover(const Pen& pen) {
  pen.Cord("0,6! 6,30 20,46!", "#3c9a4c", 6);
  for (int i = 0; i < 4; ++i)
    pen.At(0, -4, 1, i * 90 + 45).Shape("0,0! -20,-18 -14,-38 0,-31! 14,-38 20,-18", "#5fd06a", kSolid);
}

void PaintedEgg(const Pen& pen) {
  const Path shell = Silhouette("0,-48 24,-26 35,10 20,41 0,46 -20,41 -35,10 -24,-26");
  pen.Shape(shell, "#ffe07a", kBroad);
  pen.Inside(shell, [](const Pen& inside) {
    inside.Line("-40,-10! -20,-20! 0,-10! 20,-20! 40,-10!", "#ff6f9a", 7);
    inside.Line("-40,24! 40,24!", "#52b8ff", 9);
    for (double x : {-20., 0., 20.}) inside.Flat(Ellipse(x, 6, 5, 5), QColor("#7fd86a"));
  });
  pen.Line(shell, kInk, 2.6);
}

void Stocking(const Pen& pen) {
  pen.Shape("-24,-26! 14,-26! 14,12 40,20 36,44 -12,42 -26,24", "#e8404c", kBroad);
  pen.Shape("22,15 40,20 36,44! 20,43!", "#5fbf5a", kSmall);
  pen.Shape(RoundedBox(-30, -44, 50, 21, 9), "#fffaf0", kSolid);
}

void CandyCane(const Pen& pen) {
  QPainterPathStroker stroker;
  stroker.setWidth(18);
  stroker.setCapStyle(Qt::RoundCap);
  const Path cane =
      stroker.createStroke(Silhouette("-2,44! -10,-8 -22,-36 8,-44 26,-26 20,-12!", false)).simplified();
  pen.Shape(cane, "#fffaf0", {0, 0, 3});
  pen.Inside(cane, [](const Pen& inside) {
    for (const char* stripe : {"-16,38! 14,22!", "-22,14! 8,-2!", "-30,-10! 4,-24!", "-34,-40! -4,-28!",
                               "-2,-60! 6,-30!", "16,-30! 40,-38!"})
      inside.Line(stripe, "#f0404e", 8);
  });
  pen.Line(cane, kInk, 2.6);
  pen.Shape("-6,18! -34,8 -34,32! -6,24! 20,34! 22,10", "#4fbf5a", kSmall);
}

void MoonCake(const Pen& pen) {
  Path cake;
  for (int i = 0; i < 8; ++i) cake = cake.united(Moved(Ellipse(0, -27, 15, 15), 0, 0, i * 45));
  pen.At(0, 8).Shape(cake.united(Ellipse(0, 0, 30, 30)), "#b8703a", kSolid);
  pen.Shape(cake.united(Ellipse(0, 0, 30, 30)), "#f0b060", kBroad);
  pen.At(0, 0, .5).Line(Star(0, 0, 40, 8, .5), "#b8703a", 7);
}

void SeaShell(const Pen& pen) {
  pen.Shape("-12,40! -46,6 -36,-24 -18,-38 0,-44 18,-38 36,-24 46,6 12,40! 14,48! -14,48!", "#ffb0a8",
            kBroad);
  for (double x : {-30., -15., 0., 15., 30.})
    pen.Line(QString("%1,38! %2,-26!").arg(x * .2).arg(x), "#e0706e", 3.4);
}

void Melon(const Pen& pen) {
  pen.Shape("-48,-14! 48,-14! 36,24 0,42 -36,24", "#4fbf5a", kBroad);
  pen.Flat("-40,-13! 40,-13! 28,16 0,31 -28,16", "#fff4e0");
  pen.Flat("-36,-13! 36,-13! 24,12 0,26 -24,12", "#ff5a64");
  for (const Point& at : {Point(-16, -2), Point(0, 10), Point(16, -2)})
    pen.Flat(Ellipse(at.x(), at.y(), 3, 5), kInk);
}

void IceCream(const Pen& pen) {
  pen.Shape("-24,4! 24,4! 0,50!", "#f0b060", kSolid);
  for (const char* line : {"-14,6! 10,28!", "14,6! -10,28!"}) pen.Line(line, "#b8703a", 3);
  pen.Shape(Ellipse(-14, -8, 19, 18), "#ff9ac0", kSolid);
  pen.Shape(Ellipse(15, -8, 19, 18), "#9fe8c8", kSolid);
  pen.Shape(Ellipse(0, -28, 20, 18), "#fff0c8", kSolid);
  pen.Shape(Ellipse(4, -46, 7, 7), "#f0404e", kJewel);
}

void Firework(const Pen& pen) {
  const Pen turned = pen.At(-6, 8, 1, 30);
  turned.Cord("0,10! 0,50!", kWood, 5);
  turned.Shape(RoundedBox(-13, -22, 26, 44, 3), "#4a8cff", kSolid);
  turned.Flat(RoundedBox(-12, -8, 24, 10, 0), kGold);
  turned.Shape("-19,-20! 0,-50! 19,-20!", "#ff5f6e", kSolid);
  pen.Sparkle(-26, -30, 12, "#ffd45e");
  pen.Sparkle(-34, 0, 8, "#ff8af0");
  pen.Sparkle(34, 16, 10, "#7df3ff");
}

void Ribbon(const Pen& pen) {
  pen.Pair("2,4! 26,20 28,46! 16,36! 6,44!", Dark("#ff6f9a", .5), kSolid);
  pen.Pair("0,-6! 18,-36 46,-30 42,6 18,14", "#ff6f9a", kSolid);
  pen.Shape(RoundedBox(-11, -14, 22, 24, 8), "#ff9ac0", kSolid);
}

void PartyMask(const Pen& pen) {
  pen.Shape("30,-8! 44,-50! 50,-24 42,2", "#52b8ff", kSolid);
  pen.Shape("-48,-20! -20,-22 0,-12 20,-22 48,-20! 40,16 14,24 0,10! -14,24 -40,16", "#a05cf0", kBroad);
  for (int side : {-1, 1}) pen.Flat(Ellipse(side * 22, -2, 11, 7, side * -12), kInk);
  pen.Shape("0,-24! 8,-12 0,0! -8,-12", kGold, kJewel);
}

void Cake(const Pen& pen) {
  pen.Shape(RoundedBox(-42, 4, 84, 38, 8), "#ffcf8a", kBroad);
  pen.Shape("-44,-2! -30,-12 30,-12 44,-2! 42,18 30,12 18,22 6,12 -8,22 -20,12 -32,20 -42,14", "#ff9ac0",
            kSolid);
  for (double x : {-20., 0., 20.}) {
    pen.Shape(RoundedBox(x - 4, -32, 8, 24, 2), "#7fd0ff", kSmall);
    pen.Shape(QString("%1,-50! %2,-38 %1,-32 %3,-38").arg(x).arg(x + 6).arg(x - 6), "#ffb52e", {0, 0, 2});
  }
}

void Kite(const Pen& pen) {
  pen.Cord("-14,26! -2,38 -18,42 -8,52!", "#ffd45e", 3);
  const Pen turned = pen.At(4, -8, 1, 24);
  turned.Shape("0,-44! 30,-8! 0,42! -30,-8!", "#ff6f5a", kSolid);
  turned.Flat("0,-42! 0,40! 29,-8!", "#ffc23a");
  turned.Flat("0,-8! 28,-8! 0,40!", "#4ab0ff");
  turned.Line("0,-44! 0,42!", kInk, 2.6);
  turned.Line("-30,-8! 30,-8!", kInk, 2.6);
}

void ValentineHeart(const Pen& pen) {
  DrawHeart(pen, "#ff5f8e");
  pen.Line("-46,24! 46,-26!", kInk, 9);
  pen.Line("-46,24! 46,-26!", kGold, 4.4);
  pen.Shape("32,-32! 54,-34! 44,-12!", kGold, kSmall);
}

void LoveLetter(const Pen& pen) {
  pen.Shape(RoundedBox(-44, -30, 88, 62, 8), "#fff2d8");
  pen.Shape("-42,-28! 42,-28! 6,10 -6,10", "#ffd9dd", {.06, .04, 2.8});
  DrawHeart(pen.At(0, 6, .36), "#ff4d6e");
}

void LuckyCoin(const Pen& pen) {
  pen.Cord("0,10! 0,34!", "#e8404c", 6);
  for (double x : {-8., 0., 8.}) pen.Line(QString("%1,36! %2,52!").arg(x * .5).arg(x), "#e8404c", 5);
  pen.Shape(Ellipse(0, -8, 36, 36).subtracted(RoundedBox(-10, -18, 20, 20, 2)), "#ffd04a", kBroad);
  for (int i = 0; i < 4; ++i) pen.At(0, -8, 1, i * 90).Line("-7,-24! 7,-24!", "#b8741e", 5);
}

void MapleLeaf(const Pen& pen) {
  pen.Cord("0,18! 2,34 10,48!", "#a8502e", 5);
  pen.Shape(
      "0,-48! 10,-26! 24,-34! 22,-12! 46,-12! 32,8! 38,16! 10,26! 0,24! -10,26! -38,16! -32,8! -46,-12! "
      "-22,-12! -24,-34! -10,-26!",
      "#ff7a3a", kBroad);
  for (const char* vein : {"0,20! 0,-32!", "0,18! 30,-6!", "0,18! -30,-6!"}) pen.Line(vein, "#c8432a", 3);
}

void FestivalBell(const Pen& pen) {
  DrawBell(pen.At(-12, 4, .76, 14), kGold);
  DrawBell(pen.At(16, 8, .72, -16), "#ffd86a");
  Ribbon(pen.At(2, -28, .5));
}

void Drum(const Pen& pen) {
  pen.Cord("-8,-26! -44,-48!", "#e0a868", 6);
  pen.Cord("8,-26! 44,-48!", "#e0a868", 6);
  pen.Shape("-38,-14! 38,-14! 34,32 0,44 -34,32", "#e8404c", kBroad);
  pen.Line("-36,-4! -22,32! -8,2! 0,38! 10,2! 22,32! 36,-4!", kGold, 3.6);
  pen.Shape(Ellipse(0, -14, 40, 14), "#fff2d8", kSmall);
}

void Snowman(const Pen& pen) {
  pen.Cord("-26,12! -46,-2!", kWood, 4);
  pen.Cord("26,12! 46,-2!", kWood, 4);
  pen.Shape(Ellipse(0, 22, 30, 25), "#f4faff", kBroad);
  pen.Shape(Ellipse(0, -14, 22, 21), "#f4faff", kSolid);
  pen.Shape("-20,-2! 0,4 20,-2! 20,8! 0,14 -20,8!", "#f0404e", kSmall);
  for (int side : {-1, 1}) pen.Flat(Ellipse(side * 8, -18, 3, 3.8), kInk);
  pen.Shape("0,-12! 20,-7! 0,-5!", "#ff9a2e", {0, 0, 1.8});
  pen.Shape("-14,-34! -12,-54! 12,-54! 14,-34! 24,-30! -24,-30!", "#4a3a6a", kSmall);
}

// --- Artifacts

void Chalice(const Pen& pen) {
  pen.Glow(0, -24, 44, "#ff5a7a");
  pen.Shape(RoundedBox(-6, 6, 12, 28, 3), kGold, kSmall);
  pen.Shape("-28,46! -14,32 14,32 28,46!", kGold, kSolid);
  pen.Shape("-34,-36! 34,-36! 28,0 10,14 -10,14 -28,0", kGold, kBroad);
  pen.Flat(Ellipse(0, -36, 31, 8), QColor("#c8204a"));
  pen.Line(Ellipse(0, -36, 33, 9), kInk, 2.6);
  pen.Shape("0,-22! 9,-11 0,2! -9,-11", "#43c8ff", kJewel);
}

void OldHourglass(const Pen& pen) {
  pen.Glow(0, 0, 58, "#ffd45e");
  DrawHourglass(pen, "#ffb03a");
  for (double y : {-42., 42.}) pen.Shape(Ellipse(0, y, 7, 6), "#ff5f7e", kJewel);
}

void Compass(const Pen& pen) {
  pen.Glow(0, 4, 58, "#ffe07a", .8);
  pen.Shape(Ellipse(0, -43, 10, 10), kGold, kSmall);
  pen.Shape(Ellipse(0, 4, 42, 42), kGold, kBroad);
  pen.Shape(Ellipse(0, 4, 32, 32), "#2a4a9a", {.08, 0, 2.4});
  const Pen rose = pen.At(0, 4);
  for (int i = 0; i < 4; ++i) rose.At(0, 0, 1, 45 + i * 90).Flat("-4,0! 0,-20! 4,0!", QColor("#7fb8ff"));
  for (int i = 0; i < 4; ++i) rose.At(0, 0, 1, i * 90).Flat("-5,0! 0,-28! 5,0!", QColor("#d8ecff"));
  const Pen needle = rose.At(0, 0, 1, 32);
  needle.Shape("-8,0! 0,-30! 8,0!", "#ff4a5c", kSmall);
  needle.Shape("-8,0! 0,30! 8,0!", "#fff6e2", kSmall);
  rose.Shape(Ellipse(0, 0, 6, 6), kGold, kSmall);
}

void Ring(const Pen& pen) {
  pen.Glow(0, -26, 44, "#7dff9a", .8);
  pen.Shape(Ellipse(0, 14, 34, 32).subtracted(Ellipse(0, 16, 22, 20)), kGold, kBroad);
  DrawRuby(pen.At(0, -26, .5), "#3fd88a");
}

void Amulet(const Pen& pen) {
  pen.Cord("-4,0! -40,-20 -20,-50!", kGold, 4);
  pen.Cord("4,0! 40,-20 20,-50!", kGold, 4);
  pen.Glow(0, 18, 46, "#b46bff", .8);
  pen.Shape("0,-12! 28,4 24,34 0,50! -24,34 -28,4", kGold, kSolid);
  pen.Shape("0,0! 16,10 14,28 0,38! -14,28 -16,10", "#a45cff", kJewel);
}

void Lamp(const Pen& pen) {
  pen.Cord("-28,2! -50,-10 -44,22 -22,20!", kGold, 6);
  pen.Shape("-36,2! 8,-8 30,-14 50,-34! 46,-4 24,24 -24,26", kGold, kBroad);
  pen.Shape("-20,44! -8,24! 8,24! 20,44!", Dark(kGold, .4), kSmall);
  pen.Shape("-20,-4! -8,-20 0,-28! 8,-20 16,-8!", Light(kGold), kSmall);
  pen.Shape(Ellipse(0, -31, 5, 5), "#ff5f7e", kJewel);
  pen.Glow(46, -42, 22, "#7df3ff", 1);
}

void Mirror(const Pen& pen) {
  const Pen turned = pen.At(0, 0, 1, 14);
  pen.Glow(4, -12, 54, "#ff9af0", .8);
  turned.Shape(RoundedBox(-6, 18, 12, 34, 5), kGold, kSmall);
  turned.Pair("24,-40! 46,-44 40,-24 32,-18!", "#ff8ad8", kSolid);
  turned.Shape(Ellipse(0, -14, 34, 38), kGold, kBroad);
  const Path glass = Ellipse(0, -14, 24, 28);
  turned.Shape(glass, "#8fdcff", {.0, .05, 2.4});
  turned.Inside(glass, [](const Pen& inside) {
    inside.Flat("-30,-10! 6,-50! 18,-50! -30,6!", WithAlpha(Qt::white, .7));
    inside.Flat("-14,18! 30,-34! 30,-24! -4,20!", WithAlpha(Qt::white, .5));
  });
  // The mirror has a sceptical face.
  for (int side : {-1, 1}) turned.Flat(Ellipse(side * 9, -15, 3.6, 5), kInk);
  turned.Line("-15,-25! -5,-24!", kInk, 3);
  turned.Line("5,-28! 15,-31!", kInk, 3);
  turned.Line("-6,-2! 7,-5!", kInk, 3);
  turned.Shape(Ellipse(0, -53, 7, 7), "#ff5f7e", kJewel);
}

void Tablet(const Pen& pen) {
  pen.Glow(0, 0, 62, "#5ff2ff", .9);
  pen.Shape("-34,44! -36,-20 -20,-44 4,-48! 10,-38! 22,-42 36,-20 34,44! 8,40! 0,46!", "#6a74b8", kBroad);
  pen.Line("-26,-18 -14,-36 2,-39!", Light("#6a74b8"), 3);
  DrawStar(pen.At(0, -14, .34), "#9dfcff");
  for (int row = 0; row < 3; ++row) {
    const double y = 9 + row * 11;
    pen.Line(QString("-22,%1! %2,%1!").arg(y).arg(-4 + row % 2 * 8), "#9dfcff", 4.4);
    pen.Line(QString("%2,%1! 22,%1!").arg(y).arg(8 + row % 2 * 6), "#9dfcff", 4.4);
  }
  pen.Pair("14,46! 36,46! 36,26! 28,38!", kGold, kSmall);
}

void Lyre(const Pen& pen) {
  pen.Glow(0, -4, 56, "#9ac8ff", .9);
  for (double x : {-13., -4.5, 4.5, 13.})
    pen.Line(QString("%1,-30! %2,26!").arg(x).arg(x * .8), "#d8f4ff", 3);
  pen.Cord("-14,30! -44,4 -20,-20 -36,-46!", kGold, 9);
  pen.Cord("14,30! 44,4 20,-20 36,-46!", kGold, 9);
  pen.Shape(RoundedBox(-30, -36, 60, 9, 4), Light(kGold), kSmall);
  pen.Shape("-26,20! 26,20! 17,44 -17,44", kGold, kSolid);
  pen.Shape(Ellipse(0, 32, 8, 7), "#5a8cff", kJewel);
  DrawStar(pen.At(0, -44, .36), "#fff2a0");
}

// --- Crafted keepsakes

void Totem(const Pen& pen) {
  pen.Pair("18,-26! 46,-40! 44,-16! 20,-8!", "#52b8ff", kSolid);
  for (int i = 2; i >= 0; --i) {
    pen.Shape(RoundedBox(-22, -48 + i * 31, 44, 33, 6),
              std::array{QColor("#ff7a5a"), QColor("#ffc23a"), QColor("#6cc153")}[i], kSolid);
    for (int side : {-1, 1}) pen.Flat(Ellipse(side * 9, -34 + i * 31, 4, 5), kInk);
  }
  for (double y : {-23., 8., 39.}) pen.Line(QString("-8,%1! 8,%1!").arg(y), kInk, 3);
}

void Banner(const Pen& pen) {
  pen.Shape("-28,-34! 28,-34! 28,42! 0,26! -28,42!", "#5a6ff0", kBroad);
  DrawStar(pen.At(0, -6, .42), kGold);
  pen.Shape(RoundedBox(-42, -46, 84, 12, 6), kWood, kSolid);
  for (int side : {-1, 1}) pen.Shape(Ellipse(side * 44, -40, 8, 8), kGold, kSmall);
}

void Statue(const Pen& pen) {
  pen.Shape("-18,24! -24,-6 -10,-16! -16,-40 0,-50 16,-40 10,-16! 24,-6 18,24!", "#c9cde4", kBroad);
  pen.Pair("14,-10! 44,-34! 40,-8! 18,10!", "#dfe3f6", kSolid);
  pen.Shape(RoundedBox(-32, 24, 64, 20, 4), "#8a8fb0", kSolid);
}

void Globe(const Pen& pen) {
  pen.Shape("-22,46! -12,32 12,32 22,46!", kWood, kSmall);
  pen.Cord("24,-40 46,-2 18,34", kGold, 6);
  const Path ball = Ellipse(-2, -6, 33, 33);
  pen.Shape(ball, "#4ab0ff", kBroad);
  pen.Inside(ball, [](const Pen& inside) {
    inside.Flat("-40,-20 -14,-34 0,-14 -14,0 -10,18 -28,10", "#6cd06a");
    inside.Flat("10,-8 30,-16 36,8 14,22 4,8", "#6cd06a");
  });
  for (const Point& at : {Point(-18, -12), Point(14, -16), Point(14, 8)})
    DrawStar(pen.At(at.x(), at.y(), .2), kGold);
  pen.Line(ball, kInk, 2.6);
}

void Clock(const Pen& pen) {
  pen.Pair("16,-34! 24,-52 44,-46 40,-26!", kGold, kSmall);
  pen.Pair("16,36! 32,48! 30,30!", Dark(kGold, .5), kSmall);
  pen.Shape(Ellipse(0, 0, 39, 39), "#ff7a5a", kBroad);
  pen.Shape(Ellipse(0, 0, 29, 29), "#fffaf0", {.08, 0, 2.2});
  pen.Line("0,-19! 0,0! 13,7!", kInk, 5);
}

void Wreath(const Pen& pen) {
  for (int i = 0; i < 12; ++i)
    pen.At(0, 0, 1, i * 30)
        .Shape("-14,-26! -6,-48 16,-42! 8,-24", i % 2 ? QColor("#5fbf5a") : QColor("#3f9f58"), kSolid);
  for (int i = 0; i < 4; ++i) pen.At(0, 0, 1, i * 90 + 40).Shape(Ellipse(0, -34, 7, 7), "#f0404e", kJewel);
  Ribbon(pen.At(0, 32, .5));
}

void Painting(const Pen& pen) {
  pen.Shape(RoundedBox(-46, -38, 92, 76, 6), kGold, kBroad);
  const Path canvas = RoundedBox(-35, -27, 70, 54, 2);
  pen.Flat(canvas, QColor("#9be2f7"));
  pen.Inside(canvas, [](const Pen& inside) {
    inside.Flat(Ellipse(18, -12, 9, 9), QColor("#fff0a0"));
    inside.Flat("-40,28! -16,-12! 4,16! 18,0! 40,28!", "#6a7fd0");
    inside.Flat("-40,14 -10,10 40,20 40,40! -40,40!", "#6cc153");
    inside.Flat("-7,0! -7,-9! -1,-9! -1,0!", kInk);
    inside.Flat(Ellipse(-3, -14, 4, 3), QColor("#ffffff"));
    inside.Flat(Ellipse(1, -20, 6, 4), QColor("#ffffff"));
    inside.Flat(RoundedBox(-21, 6, 22, 15, 0), QColor("#fff4d8"));
    inside.Flat("-26,7! -10,-7! 6,7!", "#e0604a");
  });
  pen.Line(canvas, kInk, 2.6);
}

}  // namespace

void DrawWorkingMaterial(const Pen& pen, int which) {
  static constexpr std::array<Plain, kWorkingMaterials> kList = {Log,   Planks, IronOre, Ingots,  ClothRoll,
                                                                 Hide,  Spool,  Rope,    Nails,   Vial,
                                                                 Paper, Coal,   OilJar,  GemDust, Gears};
  kList.at(which)(pen);
}

void DrawFestivalThing(const Pen& pen, int which) {
  static constexpr std::array<Plain, kFestivalThings> kList = {
      Candy,     Pumpkin,        Snowflake,  Balloons,  GingerMan, Lantern,      Clover, PaintedEgg, Stocking,
      CandyCane, MoonCake,       SeaShell,   Melon,     IceCream,  Firework,     Ribbon, PartyMask,  Cake,
      Kite,      ValentineHeart, LoveLetter, LuckyCoin, MapleLeaf, FestivalBell, Drum,   Snowman};
  kList.at(which)(pen);
}

void DrawArtifact(const Pen& pen, int which) {
  static constexpr std::array<Plain, kArtifacts> kList = {Chalice, OldHourglass, Compass, Ring, Amulet,
                                                          Lamp,    Mirror,       Tablet,  Lyre};
  kList.at(which)(pen);
}

void DrawKeepsake(const Pen& pen, int which) {
  static constexpr std::array<Plain, kKeepsakes> kList = {Totem, Banner, Statue,  Globe,
                                                          Clock, Wreath, Painting};
  kList.at(which)(pen);
}

}  // namespace Tessera::Art
