#include <algorithm>
#include <array>

#include "art/items/things.h"

namespace Tessera::Art {

void DrawCoin(const Pen& pen, QColor metal) {
  pen.Shape(Ellipse(0, 0, 40, 40), metal, kBroad);
  pen.Shape(Ellipse(0, 0, 29, 29), Dark(metal, .35), {0, 0, 2});
  pen.Shape(Star(0, 0, 21, 5, .52), Light(metal, 2), {.12, 0, 2});
}

void DrawCoinPile(const Pen& pen) {
  pen.Glow(0, 0, 50, "#ffd23f", .5);
  for (const Point& at : {Point(-18, 20), Point(22, 22), Point(2, 8)}) {
    pen.Shape(Ellipse(at.x(), at.y() + 7, 24, 15), Dark(kGold, .9), {0, 0, 2.8});
    pen.Shape(Ellipse(at.x(), at.y(), 24, 15), kGold, {.12, .1, 2.8});
  }
  DrawCoin(pen.At(2, -14, .74), kGold);
  pen.Sparkle(-20, -32, 9, "#ffe98a");
}

void DrawDiamond(const Pen& pen, QColor colour) {
  const char* const outline = "-24,-30! 24,-30! 44,-6! 0,42! -44,-6!";
  pen.Glow(0, 0, 54, colour);
  pen.Shape(outline, colour, {0, 0, 3});
  pen.Flat("-24,-30! 24,-30! 18,-8! -18,-8!", Mix(colour, Qt::white, .75));
  pen.Flat("-24,-30! -18,-8! -44,-6!", Mix(colour, Qt::white, .5));
  pen.Flat("24,-30! 44,-6! 18,-8!", Mix(colour, Qt::white, .22));
  pen.Flat("-18,-8! 18,-8! 0,42!", Mix(colour, Qt::white, .34));
  pen.Flat("18,-8! 44,-6! 0,42!", Dark(colour, .7));
  pen.Line(Silhouette(outline), kInk, 3);
  pen.Sparkle(-22, -26, 11, "#c8f5ff");
}

void DrawRuby(const Pen& pen, QColor colour) {
  const char* const outline = "-18,-42! 18,-42! 38,-20! 38,20! 18,42! -18,42! -38,20! -38,-20!";
  pen.Glow(0, 0, 56, colour);
  pen.Shape(outline, colour, {0, 0, 3});
  pen.Flat("-18,-42! 18,-42! 11,-22! -11,-22!", Mix(colour, Qt::white, .6));
  pen.Flat("-18,-42! -11,-22! -21,-11! -38,-20!", Mix(colour, Qt::white, .45));
  pen.Flat("-38,-20! -21,-11! -21,11! -38,20!", Mix(colour, Qt::white, .2));
  pen.Flat("38,-20! 21,-11! 21,11! 38,20!", Dark(colour, .5));
  pen.Flat("38,20! 21,11! 11,22! 18,42!", Dark(colour, 1.1));
  pen.Flat("-18,42! 18,42! 11,22! -11,22!", Dark(colour, .8));
  pen.Shape("-11,-22! 11,-22! 21,-11! 21,11! 11,22! -11,22! -21,11! -21,-11!", Light(colour, .8),
            {.2, .1, 1.6, .6});
  pen.Sparkle(-20, -26, 10, Light(colour, 2));
}

void DrawCrystals(const Pen& pen, QColor colour) {
  pen.Glow(0, 4, 54, colour);
  auto crystal = [&](const Pen& at, QColor tone) {
    at.Shape("-11,34! -13,-20! 0,-40! 13,-20! 11,34!", tone, {0, .05, 2.8});
    at.Flat("-11,33! -12,-19! 0,-38! -2,33!", Mix(tone, Qt::white, .42));
    at.Flat("5,33! 5,-26! 12,-19! 10,33!", Dark(tone, .7));
  };
  crystal(pen.At(-18, 12, .8, -30), Dark(colour, .3));
  crystal(pen.At(20, 14, .74, 32), Dark(colour, .2));
  crystal(pen.At(1, -6, 1.1, 3), colour);
  pen.Shape("-34,36 -20,26 0,30 20,26 34,36 20,46 -20,46", "#6f6488", kSmall);
  pen.Sparkle(-10, -26, 9, Light(colour, 2));
}

void DrawCrystalBloom(const Pen& pen, QColor colour) {
  pen.Glow(0, 0, 56, colour);
  for (int i = 0; i < 6; ++i) {
    const Pen petal = pen.At(0, 0, 1, i * 60);
    petal.Shape("0,0! -16,-26! 0,-48! 16,-26!", i % 2 ? colour : Light(colour, 1.2), {0, .05, 2.8});
    petal.Flat("0,-6! -13,-26! 0,-44!", WithAlpha(Qt::white, .4));
  }
  pen.Shape(Ellipse(0, 0, 11, 11), "#fff0b0", kJewel);
}

void DrawRuneStone(const Pen& pen, QColor colour, int tips) {
  pen.Glow(0, 0, 56, colour, .7);
  pen.Shape(tips == 4 ? "-4,-52! 8,-50! 50,-4! 48,8! 8,52! -6,50! -48,8! -48,-4!"
                      : "-4,-46! 26,-30! 38,4! 22,38! -16,44! -38,16! -32,-22!",
            colour, kBroad);
  pen.Flat("-4,-44! 24,-29! 4,-10!", WithAlpha(Qt::white, .35));
  pen.Flat("-4,-44! 4,-10! -30,-20!", WithAlpha(Qt::white, .2));
  const QColor light = Mix(Light(colour, 2), Qt::white, .6);
  pen.Line(Star(1, 4, 17, tips, tips == 3 ? .4 : .5), light, 4.6);
  pen.Line(Ellipse(1, 4, 22, 22), light, 3);
}

void DrawIngot(const Pen& pen, QColor colour) {
  auto bar = [&](const Pen& at) {
    at.Shape("-30,-10! 22,-10! 34,14! -22,14!", Light(colour, .6), {.0, .12, 2.6});
    at.Shape("-22,14! 34,14! 36,30! -26,30!", Dark(colour, .5), {.1, 0, 2.6});
    at.Shape("-30,-10! -22,14! -26,30! -38,8!", colour, {0, .1, 2.6});
  };
  bar(pen.At(-10, 12, .84));
  bar(pen.At(16, 18, .84));
  bar(pen.At(2, -16, .94));
  pen.Sparkle(-14, -26, 9, Light(colour, 2));
}

void DrawOre(const Pen& pen, QColor rock, QColor vein) {
  pen.Shape("-42,22! -34,-14! -10,-36! 22,-30! 42,-2! 36,30! 4,40! -30,38!", rock, kBroad);
  pen.Flat("-34,-14! -10,-36! -2,-12! -20,4!", WithAlpha(Qt::white, .22));
  for (const Point& at : {Point(-14, 12), Point(12, -10), Point(18, 20)})
    pen.At(at.x(), at.y()).Shape("-9,-4! 1,-12! 11,-2! 5,9! -7,8!", vein, {.2, .12, 2.2, .5});
  pen.Sparkle(14, -14, 8, Light(vein, 2));
}

void DrawDie(const Pen& pen, QColor colour, int pips) {
  pen.Shape("0,-44! 38,-24! 38,20! 0,44! -38,20! -38,-24!", colour, {0, 0, 3});
  pen.Flat("0,-43! 37,-24! 0,-4! -37,-24!", Mix(colour, Qt::white, .5));
  pen.Flat("38,-24! 38,20! 0,43! 0,-4!", Dark(colour, .55));
  pen.Line("-38,-24! 0,-4! 38,-24!", WithAlpha(Qt::white, .7), 2.6);
  pen.Line("0,-4! 0,42!", WithAlpha(Qt::white, .5), 2.6);
  // Pale dice have dark pips, others pale ones. The pip of a 1 is larger and coloured.
  const bool isPale = colour.lightnessF() > .9;
  const QColor dot = isPale ? "#5a3a7a" : "#fffaf0", single = isPale ? "#f0304a" : "#ffe25a";
  static const std::vector<Point> kPlaces[] = {
      {{0, 0}}, {{-1, -1}, {1, 1}}, {{-1, -1}, {0, 0}, {1, 1}}, {{-1, -1}, {1, -1}, {-1, 1}, {1, 1}}};
  // The three visible faces show consecutive numbers. There are only four patterns, so a 5 has one pip, too.
  auto face = [&](int number, Point middle, Point right, Point down) {
    for (const Point& place : kPlaces[(number - 1) % 4]) {
      const Point at = middle + right * place.x() + down * place.y();
      pen.Flat(Ellipse(at.x(), at.y(), number == 1 ? 7 : 4.6, number == 1 ? 6 : 4.4),
               number == 1 ? single : dot);
    }
  };
  face(pips, {-19, 10}, {10, 5}, {0, 11});
  face(pips + 1, {19, 10}, {10, -5}, {0, 11});
  face(pips + 2, {0, -24}, {9, 4.5}, {-9, 4.5});
}

void DrawKey(const Pen& pen, QColor colour) {
  const Pen turned = pen.At(0, 0, 1, 40);
  pen.Glow(0, 0, 50, colour, .45);
  turned.Shape("-6,-8! 6,-8! 6,30! 22,30! 22,38! 16,38! 16,44! 6,44! 6,50! -6,50!", colour);
  turned.Shape(Ellipse(0, -24, 24, 22).subtracted(Ellipse(0, -24, 10, 9)), colour, kBroad);
  turned.Shape(Ellipse(0, -24, 9, 9), "#43c8ff", kJewel);
  turned.Shape(RoundedBox(-11, -5, 22, 9, 4), kPaleGold, kSolid);
}

void DrawTreasureChest(const Pen& pen, int rank) {
  struct Material {
    QColor body, band, gem;
  };
  static const std::array<Material, 5> kMaterials = {{{"#a8583a", "#9aa4ba", "#ffd45e"},
                                                      {"#5f7f9e", "#c9d6ea", "#7dff9a"},
                                                      {"#2f7fd8", "#ffd45e", "#7df3ff"},
                                                      {"#8a3fd0", "#ffc22e", "#ff8af0"},
                                                      {"#d8344a", "#fff0b0", "#5ff2ff"}}};
  // Five materials in three stages: plain, then crowned and with a gem, then open and full of gold.
  const Material& material = kMaterials[std::clamp(rank / 3, 0, 4)];
  const int stage = rank % 3;
  if (stage == 2) pen.Glow(0, -10, 60, material.gem, .9);
  if (stage >= 1) pen.Pair("34,-6! 50,-26 46,-2 50,14! 36,22!", material.band, kSmall);
  pen.Shape("-42,-6! -42,38! 42,38! 42,-6!", Dark(material.body, .3), kBroad);
  if (stage == 2) {
    pen.Shape("-42,-22! -36,-48 -18,-54 18,-54 36,-48 42,-22!", material.body, kSolid);
    pen.Flat("-40,-22! 40,-22! 40,-4! -40,-4!", Mix(material.gem, Qt::white, .6));
    for (double x : {-24., -2., 20.}) pen.Shape(Ellipse(x, -9, 13, 11), kGold, kSmall);
  } else {
    pen.Shape("-44,-4! -40,-32 -20,-40 20,-40 40,-32 44,-4!", material.body, kSolid);
  }
  for (double x : {-30., 30.})
    pen.Shape(RoundedBox(x - 6, stage == 2 ? -2 : -38, 12, stage == 2 ? 40 : 76, 2), material.band, kSolid);
  pen.Shape(RoundedBox(-45, stage == 2 ? -2 : -10, 90, 11, 4), material.band, kSolid);
  pen.Shape("-13,-10! 13,-10! 13,12 0,22 -13,12", kPaleGold, kSolid);
  if (stage == 0) {
    pen.Flat(Ellipse(0, 2, 4, 4), kInk);
    pen.Flat("-2,4! 2,4! 3,13! -3,13!", kInk);
  } else {
    pen.Shape("0,-7! 8,4 0,15! -8,4", material.gem, kJewel);
  }
  if (stage == 1)
    pen.At(0, -42, .34).Shape("-36,24! -40,-20! -16,0! 0,-34! 16,0! 40,-20! 36,24!", material.band, kSolid);
}

void DrawCrate(const Pen& pen, QColor colour, QColor trim, const Drawing& content) {
  pen.Shape("-44,-24! -30,-42! 30,-42! 44,-24!", Light(colour, .8), {.0, .1, 2.8});
  pen.Shape(RoundedBox(-44, -26, 88, 68, 7), colour, kBroad);
  pen.Shape("-8,-42! 8,-42! 11,-24! -11,-24!", trim, {0, .1, 2.2});
  for (int side : {-1, 1})
    for (int end : {-1, 1}) pen.At(side * 38, 8 + end * 28).Shape(Ellipse(0, 0, 9, 9), trim, kSmall);
  pen.Flat(Ellipse(0, 8, 30, 30), Dark(colour, 1.4));
  pen.Line(Ellipse(0, 8, 30, 30), trim, 3.4);
  content(pen.At(0, 8, .56));
}

void DrawOpenCrate(const Pen& pen, QColor colour, QColor trim, const Drawing& content) {
  pen.Shape("-46,8! -36,-12! 36,-12! 46,8! 40,20! -40,20!", Dark(colour, 1.8), kSmall);
  content(pen.At(0, -13, .8));
  pen.Shape(RoundedBox(-46, 8, 92, 40, 7), colour, kBroad);
  pen.Shape(RoundedBox(-50, 4, 100, 12, 5), trim, kSmall);
  for (int side : {-1, 1}) pen.Shape(RoundedBox(side * 30 - 6, 15, 12, 33, 3), trim, kSmall);
  pen.Shape("0,20! 11,31 0,43! -11,31", trim, kJewel);
}

void DrawTicket(const Pen& pen, QColor colour, const Drawing& content) {
  const Pen turned = pen.At(0, 0, 1, -14);
  turned.Shape(
      RoundedBox(-48, -31, 96, 62, 8).subtracted(Ellipse(-48, 0, 9, 9)).subtracted(Ellipse(48, 0, 9, 9)),
      colour, kBroad);
  turned.Line(RoundedBox(-36, -24, 72, 48, 5), WithAlpha(Qt::white, .7), 2.4);
  for (int side : {-1, 1})
    for (double y : {-14., 0., 14.}) turned.Flat(Ellipse(side * 29, y, 2.6, 2.6), Qt::white);
  content(pen.At(0, 0, .52));
}

void DrawPotion(const Pen& pen, QColor liquid) {
  pen.Glow(0, 10, 50, liquid, .5);
  pen.Shape("-10,-30! 10,-30! 11,-12 34,6 34,32 14,44 -14,44 -34,32 -34,6 -11,-12", "#dff4ff", kBroad);
  pen.Shape("-30,12! 0,17 30,12! 30,30 13,40 -13,40 -30,30", liquid, {.14, 0, 1.5});
  pen.Flat(Ellipse(0, 13, 28, 5), Light(liquid, 2));
  for (const Point& at : {Point(8, 26), Point(-6, 32), Point(14, 18)})
    pen.Flat(Ellipse(at.x(), at.y(), 4, 4), WithAlpha(Qt::white, .6));
  pen.Shape(RoundedBox(-13, -34, 26, 10, 5), kGold);
  pen.Shape(RoundedBox(-9, -46, 18, 14, 4), kWood);
  pen.Flat(Ellipse(-20, 8, 5, 13, 24), WithAlpha(Qt::white, .85));
}

void DrawBook(const Pen& pen, QColor cover, const Drawing& sign) {
  const Pen turned = pen.At(0, 0, 1, -8);
  turned.Shape(RoundedBox(-30, -36, 70, 82, 6), "#fff2d8", {.1, .0, 2.6});
  turned.Shape(RoundedBox(-36, -42, 70, 82, 8), cover);
  turned.Shape(RoundedBox(-36, -42, 14, 82, 5), Dark(cover, .8), kSmall);
  for (double y : {-38., 32.}) turned.Shape(RoundedBox(24, y, 12, 10, 3), kGold, kSmall);
  turned.Shape(Ellipse(7, -2, 22, 22), kGold, kSmall);
  turned.Flat(Ellipse(7, -2, 17, 17), Dark(cover, 1.2));
  sign(turned.At(7, -2, .36, 8));
}

void DrawScroll(const Pen& pen, QColor seal) {
  const Pen turned = pen.At(0, 0, 1, -10);
  turned.Shape("-26,-26! 26,-26! 24,0 28,28! -26,28! -22,0", kParchment);
  for (int i = 0; i < 3; ++i)
    turned.Line(QString("-15,%1! %2,%1!").arg(-12 + i * 10).arg(i == 2 ? 4 : 15), "#c08a5a", 3.2);
  for (double y : {-30., 30.}) {
    turned.Shape(RoundedBox(-34, y - 8, 68, 16, 8), "#f2c887");
    for (int side : {-1, 1}) turned.Shape(RoundedBox(side * 38 - 5, y - 6, 10, 12, 4), seal);
  }
  pen.Shape(Ellipse(16, 16, 12, 12), seal, kJewel);
}

void DrawSack(const Pen& pen, QColor cloth, const Drawing& sign) {
  pen.Pair("6,-26! 18,-48 26,-40! 18,-22!", Light(cloth, .5));
  pen.Shape("-14,-24! 14,-24! 38,6 42,32 22,45 -22,45 -42,32 -38,6", cloth, kBroad);
  pen.Shape(RoundedBox(-19, -29, 38, 10, 5), kGold, kSmall);
  sign(pen.At(0, 13, .5));
}

void DrawGift(const Pen& pen, QColor paper, QColor ribbon) {
  pen.Shape(RoundedBox(-36, -10, 72, 50, 6), paper);
  pen.Shape(RoundedBox(-42, -22, 84, 20, 6), Light(paper, .8));
  pen.Shape(RoundedBox(-8, -22, 16, 62, 2), ribbon);
  pen.Pair("0,-22! 10,-46 32,-44 28,-26", ribbon);
  pen.Shape(Ellipse(0, -24, 8, 7), Light(ribbon));
}

}  // namespace Tessera::Art
