#include "art/items/things.h"

namespace Tessera::Art {

void DrawStar(const Pen& pen, QColor colour) {
  pen.Shape(Star(0, 3, 44, 5, .52), colour, {.10, .08, 3, .4});
}

void DrawHeart(const Pen& pen, QColor colour) {
  pen.Shape("0,40! -42,4 -36,-30 -15,-36 0,-18! 15,-36 36,-30 42,4", colour, {.12, .07, 3, .8});
}

void DrawArrowUp(const Pen& pen, QColor colour) {
  pen.Shape("0,-46! 40,-4! 18,-4! 18,40! -18,40! -18,-4! -40,-4!", colour, kBroad);
}

void DrawShield(const Pen& pen, QColor colour, QColor trim) {
  pen.Shape("0,-46! 16,-36 40,-36! 40,6 24,32 0,46! -24,32 -40,6 -40,-36! -16,-36", trim, kBroad);
  pen.Shape("0,-34! 14,-26 30,-26! 30,4 18,24 0,34! -18,24 -30,4 -30,-26! -14,-26", colour, {.12, .06, 2.2});
  pen.Flat("0,-32! 0,33! 18,23 29,4 29,-25! 14,-25", WithAlpha(Dark(colour, 1.2), .35));
}

void DrawSkull(const Pen& pen, QColor colour) {
  pen.Shape("-40,-4 -32,-34 0,-46 32,-34 40,-4 28,16! 24,38! -24,38! -28,16!", colour, kBroad);
  for (int side : {-1, 1}) pen.Flat(Ellipse(side * 16, -2, 11, 12, side * 14), kInk);
  pen.Flat("0,10! 6,20! -6,20!", kInk);
  for (double x : {-10., 0., 10.}) pen.Line(QString("%1,27! %1,37!").arg(x), kInk, 3);
}

void DrawPaw(const Pen& pen, QColor colour) {
  for (int i = 0; i < 4; ++i)
    pen.Shape(Ellipse(-31 + i * 20.6, i % 3 ? -28 : -8, 10.5, 14, -18 + i * 12), colour, kSolid);
  pen.Shape("0,-10 20,2 30,26 16,40 0,34 -16,40 -30,26 -20,2", colour, kSolid);
}

void DrawFlame(const Pen& pen, QColor outer, QColor inner) {
  pen.Shape("0,46 -32,30 -36,0 -21,-16! -14,-2! -14,-30 8,-50! 8,-26 22,-18 25,-34! 39,-6 32,28", outer,
            kBroad);
  pen.Shape("0,41 -18,28 -14,8 0,-12! 8,4 18,10 16,30", inner, {0, 0, 0});
  pen.Flat("0,39 -8,30 0,12! 9,28", Mix(inner, Qt::white, .8));
}

void DrawSnowflake(const Pen& pen, QColor colour) {
  for (const bool isContour : {true, false})
    for (int arm = 0; arm < 3; ++arm) {
      const Pen turned = pen.At(0, 0, 1, arm * 60);
      turned.Line("0,-42! 0,42!", isContour ? kInk : colour, isContour ? 12 : 6.5);
      for (int end : {-1, 1})
        turned.Line(QString("-12,%1! 0,%2! 12,%1!").arg(end * 35).arg(end * 23), isContour ? kInk : colour,
                    isContour ? 11 : 5.5);
    }
  pen.Flat(Star(0, 0, 14, 6, .5), Qt::white);
}

void DrawBolt(const Pen& pen, QColor colour) {
  pen.Shape("12,-50! -30,6! -6,6! -18,48! 32,-12! 7,-12! 28,-50!", colour, kBroad);
}

void DrawDrop(const Pen& pen, QColor colour) {
  pen.Shape("0,-48! 18,-18 34,14 22,40 0,46 -22,40 -34,14 -18,-18", colour, {.13, .06, 3, .5});
}

void DrawMoon(const Pen& pen, QColor colour) {
  pen.Shape("14,-44! -26,-36 -42,2 -22,38 22,42 40,18! 8,20 -10,-8 14,-44!", colour, kBroad);
  pen.Flat(Star(22, -12, 12, 5, .5), Light(colour, 2));
}

void DrawSun(const Pen& pen, QColor colour) {
  pen.Shape(Star(0, 0, 48, 10, .66), Dark(colour, .4), kSolid);
  pen.Shape(Ellipse(0, 0, 27, 27), colour, {.12, .08, 2.6, .5});
}

void DrawLeaf(const Pen& pen, QColor colour) {
  pen.Shape("-34,36! -38,-4 -8,-36 40,-42! 38,6 8,36", colour, kBroad);
  pen.Line("-42,44! -20,18 26,-28!", Dark(colour, 1.2), 4);
  for (double t : {0., 1., 2.})
    pen.Line(QString("%1,%2! %3,%4!").arg(-12 + t * 13).arg(10 - t * 13).arg(8 + t * 11).arg(14 - t * 13),
             Dark(colour, 1.1), 2.6);
}

void DrawFlower(const Pen& pen, QColor petals, QColor heart) {
  for (int i = 0; i < 6; ++i)
    pen.At(0, 0, 1, i * 60).Shape("0,0! -17,-22 -10,-45 10,-45 17,-22", petals, kSolid);
  pen.Shape(Ellipse(0, 0, 14, 14), heart, {.2, .1, 2.4, .6});
}

void DrawWhirl(const Pen& pen, QColor colour) {
  static const struct { double y, width; } kRings[] = {{34, 12}, {18, 22}, {0, 31}, {-20, 40}, {-38, 44}};
  for (const auto& ring : kRings)
    pen.At(ring.width * .12 - 3, ring.y)
        .Shape(Ellipse(0, 0, ring.width, 6 + ring.width * .16, -6), ring.y < -30 ? Light(colour) : colour,
               kSolid);
  pen.Flat(Ellipse(3, -39, 28, 7, -6), Dark(colour, 1.5));
}

void DrawPeak(const Pen& pen, QColor colour) {
  pen.Shape("-50,38! -24,-10! -14,2! 6,-44! 24,-8! 32,-16! 50,38!", colour, kBroad);
  pen.Flat("-8,-14! 6,-42! 19,-16! 10,-10! 5,-18! -1,-8!", Qt::white);
  pen.Flat("6,-42! 24,-8! 32,-16! 48,36! 16,36!", WithAlpha(Dark(colour, 1.4), .4));
}

void DrawEye(const Pen& pen, QColor iris) {
  pen.Shape("-48,2! -24,-24 0,-32 24,-24 48,2! 24,26 0,33 -24,26", "#fff6ea", kBroad);
  pen.Shape(Ellipse(0, 0, 22, 24), iris, {.1, .05, 2.4});
  pen.Flat(Ellipse(0, 0, 8, 19), kInk);
  pen.Flat(Ellipse(-9, -11, 6, 7), Qt::white);
}

void DrawWing(const Pen& pen, QColor colour) {
  pen.Shape("-36,32! -40,-6 -16,-34 44,-46! 38,-28! 44,-22! 32,-8! 36,0! 20,10! 20,18! 2,26! -8,40", colour,
            kBroad);
  for (double y : {0., 12., 24.})
    pen.Line(QString("%1,%2 %3,%4").arg(-20 + y * .2).arg(4 + y * .7).arg(34 - y * 1.1).arg(-24 + y * 1.45),
             WithAlpha(Dark(colour, 1.4), .6), 2.6);
}

void DrawSword(const Pen& pen, QColor metal) {
  pen.Shape("-9,18! -10,-36! 0,-52! 10,-36! 9,18!", metal, {.0, .0, 2.6});
  pen.Flat("0,17! 0,-50! 9,-36! 8,17!", WithAlpha(Dark(metal, 1.1), .5));
  pen.Shape(RoundedBox(-22, 14, 44, 10, 4), kGold, kSmall);
  pen.Shape(RoundedBox(-5, 22, 10, 18, 3), "#8a4b3a", kSmall);
  pen.Shape(Ellipse(0, 43, 7, 7), kGold, kSmall);
}

void DrawSwords(const Pen& pen, QColor metal) {
  DrawSword(pen.At(0, 0, 1, -42), metal);
  DrawSword(pen.At(0, 0, 1, 42), metal);
}

void DrawTarget(const Pen& pen, QColor colour) {
  pen.Shape(Ellipse(0, 0, 42, 42), colour, kBroad);
  pen.Flat(Ellipse(0, 0, 30, 30), Qt::white);
  pen.Flat(Ellipse(0, 0, 20, 20), colour);
  pen.Flat(Ellipse(0, 0, 9, 9), Qt::white);
}

void DrawCrown(const Pen& pen, QColor colour) {
  pen.Shape("-36,34! -44,-22! -20,0! 0,-40! 20,0! 44,-22! 36,34! 0,40", colour, kBroad);
  for (double x : {-44., 0., 44.}) pen.Shape(Ellipse(x, x == 0 ? -40 : -23, 7, 7), "#ff6f8a", kJewel);
  pen.Shape("0,10! 9,21 0,32! -9,21", "#43c8ff", kJewel);
}

void DrawHourglass(const Pen& pen, QColor sand) {
  pen.Shape("-24,-34! 24,-34! 24,-18 5,0 24,18 24,34! -24,34! -24,18 -5,0 -24,-18", "#dff4ff", kBroad);
  pen.Flat("-18,-18! 18,-18! 4,-2! -4,-2!", sand);
  pen.Flat("-20,32! -16,20 0,12 16,20 20,32!", sand);
  pen.Line("0,-2! 0,16!", sand, 3);
  for (double y : {-44., 32.}) pen.Shape(RoundedBox(-33, y, 66, 12, 5), kGold);
}

void DrawBoot(const Pen& pen, QColor colour) {
  pen.Shape("-22,-42! 14,-42! 12,4! 40,16 44,38! -24,38! -20,0!", colour, kBroad);
  pen.Shape(RoundedBox(-26, -46, 44, 14, 5), Light(colour, 1.4), kSmall);
  pen.Shape(RoundedBox(-28, 34, 74, 11, 4), Dark(colour, 1.4), kSmall);
}

void DrawMedal(const Pen& pen, QColor metal, QColor ribbon) {
  pen.Shape("-30,-48! -8,-48! 8,-6! -10,0!", ribbon);
  pen.Shape("30,-48! 8,-48! -8,-6! 10,0!", Dark(ribbon, .5));
  DrawCoin(pen.At(0, 16, .76), metal);
}

void DrawBell(const Pen& pen, QColor colour) {
  pen.Shape(Ellipse(0, 36, 11, 10), Dark(colour, .6), kSmall);
  pen.Shape(Ellipse(0, -40, 8, 8), Dark(colour, .4), kSmall);
  pen.Shape("-40,32! -30,12 -28,-20 -14,-36 14,-36 28,-20 30,12 40,32!", colour, kBroad);
  pen.Shape(RoundedBox(-42, 22, 84, 11, 5), Light(colour, .8), kSmall);
}

void DrawTemple(const Pen& pen, QColor light) {
  pen.Shape(RoundedBox(-42, 32, 84, 12, 3), "#b9b3d8", kSmall);
  pen.Flat(RoundedBox(-34, -14, 68, 48, 2), kInk);
  pen.Glow(0, 12, 28, light, 1);
  for (double x : {-30., 0., 30.}) pen.Shape(RoundedBox(x - 7, -16, 14, 50, 3), "#eae6ff", kSmall);
  pen.Shape("-48,-14! 0,-46! 48,-14!", "#cfc8f0", kSolid);
  pen.Shape(Ellipse(0, -25, 7, 7), light, kJewel);
}

}  // namespace Tessera::Art
