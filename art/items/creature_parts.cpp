#include <array>

#include "art/items/goods.h"
#include "art/items/things.h"

namespace Tessera::Art {

namespace {

const QColor kBone{"#fff0d2"};

void Fang(const Pen& pen, QColor colour) {
  pen.Shape("-22,-34 0,-42 24,-32 22,4 -8,46! -16,8", colour, kBroad);
  pen.Shape("-26,-30! -14,-48 14,-48 28,-30! 8,-22 -8,-22", "#e8707c", kSolid);
}

void Talons(const Pen& pen, QColor colour) {
  for (int i = 0; i < 3; ++i)
    pen.At(-22 + i * 22, 10, 1, 16 - i * 16).Shape("-9,-8! 9,-8! 9,18 -2,40! -8,16", kBone, kSolid);
  pen.Shape(
      "-12,-46! 12,-46! 16,-16 36,-2 38,18 24,14 22,24 10,22 0,30 -10,22 -22,24 -24,14 -38,18 -36,-2 -16,-16",
      colour, kBroad);
  for (double y : {-34., -22.}) pen.Line(QString("-9,%1! 9,%1!").arg(y), Dark(colour, 1.2), 3.4);
}

void Horn(const Pen& pen, QColor colour) {
  pen.Shape("-40,16! -16,40! 20,26 40,-8 30,-48! 18,-18 -8,-2", colour, kBroad);
  for (double t : {0., 1., 2.})
    pen.Line(QString("%1,%2 %3,%4").arg(-28 + t * 16).arg(10 - t * 7).arg(-6 + t * 15).arg(32 - t * 12),
             Dark(colour, 1.3), 4);
}

void Feather(const Pen& pen, QColor colour) {
  pen.Shape("-26,26! -30,-8 -4,-40 38,-46! 36,-14! 28,-12! 26,4! 14,6! 6,24 -18,32", colour, kBroad);
  pen.Line("-42,44! -16,16 26,-34!", Mix(colour, Qt::white, .7), 4.5);
}

void Jelly(const Pen& pen, QColor colour) {
  pen.Shape("0,-46! 12,-22 38,0 40,26 22,42 -22,42 -40,26 -38,0 -12,-22", colour, {.12, .06, 3, .7});
  for (int side : {-1, 1}) pen.Flat(Ellipse(side * 12, 14, 4.5, 7), kInk);
  pen.Line("-6,26 0,30 6,26", kInk, 3);
}

void EyeBall(const Pen& pen, QColor colour) {
  pen.Cord("-10,-30! -22,-44 -36,-42!", "#e8707c", 6);
  pen.Shape(Ellipse(2, 4, 38, 38), "#fff6ea", kBroad);
  pen.Shape(Ellipse(6, 8, 21, 21), colour, kSmall);
  pen.Flat(Ellipse(7, 9, 10, 10), kInk);
  pen.Flat(Ellipse(0, 0, 6, 6), Qt::white);
}

void Bone(const Pen& pen, QColor colour) {
  const Pen turned = pen.At(0, 0, 1, 42);
  const Path ends = Ellipse(-9, -36, 12, 12)
                        .united(Ellipse(9, -36, 12, 12))
                        .united(Ellipse(-9, 36, 12, 12))
                        .united(Ellipse(9, 36, 12, 12));
  turned.Shape(ends.united(RoundedBox(-8, -34, 16, 68, 4)), colour, {.2, .08, 3});
}

void Scales(const Pen& pen, QColor colour) {
  const char* const scale = "-20,-22! 0,-28 20,-22! 20,6 0,30! -20,6";
  pen.At(-19, 14).Shape(scale, Dark(colour, .5), kSolid);
  pen.At(19, 14).Shape(scale, Dark(colour, .3), kSolid);
  pen.At(0, -14, 1.15).Shape(scale, colour, {.14, .09, 2.8, .6});
}

void SnailShell(const Pen& pen, QColor colour) {
  pen.Shape("-44,34! -40,-6 -16,-38 20,-38 42,-8 40,22 20,38", colour, kBroad);
  pen.Line("-24,28 -26,-4 0,-24 24,-10 24,14 6,22 -6,10 4,0", Dark(colour, 1.4), 6);
}

void Toadstool(const Pen& pen, QColor colour) {
  pen.Shape("-14,-4! 14,-4! 19,40 0,45 -19,40", kBone, kSolid);
  pen.Shape("-46,2! -38,-30 0,-48 38,-30 46,2! 0,12", colour, kBroad);
  for (const Point& at : {Point(-18, -20), Point(14, -30), Point(26, -8), Point(-4, -4)})
    pen.Flat(Ellipse(at.x(), at.y(), 7, 6), QColor("#fffaf0"));
}

void BatWing(const Pen& pen, QColor colour) {
  pen.Shape("-40,-30! -8,-46 44,-24! 34,-6 34,16! 20,8 10,28! 0,14 -16,40! -18,4", colour, kBroad);
  for (const char* rib :
       {"-36,-28 0,-34 42,-24", "-32,-26 8,-14 33,14", "-32,-26 -2,2 10,26", "-34,-26 -22,6 -16,38"})
    pen.Line(rib, Dark(colour, 1.5), 3.4);
}

void Tail(const Pen& pen, QColor colour) {
  pen.Cord("-38,36! -8,38 10,20 4,-6 14,-18!", colour, 10);
  pen.Shape("2,-10 6,-34 34,-50! 44,-24 34,-4 16,2", Dark(colour, .7), kSolid);
}

void Fur(const Pen& pen, QColor colour) {
  pen.Shape(
      "-40,-26! -20,-40! -6,-36! 10,-46! 22,-34! 42,-26! 36,-6! 46,10! 32,20! 30,38! 12,32! 0,46! -12,32! "
      "-32,38! "
      "-32,18! -46,6! -34,-8!",
      colour, kBroad);
  for (const char* tuft : {"-16,-14 -10,-4 -14,6", "8,-18 14,-6 10,4", "-4,8 2,18 -2,26"})
    pen.Line(tuft, Dark(colour, 1.2), 3.4);
}

void Root(const Pen& pen, QColor colour) {
  pen.Pair("2,-30! 14,-52 32,-46! 20,-32", "#6cc153", kSolid);
  pen.Shape("-20,-28 0,-36 20,-28 28,0 14,22 6,48! -2,24 -24,32! -18,14 -28,0", colour, kBroad);
  for (const char* ring : {"-18,-8! -4,-6!", "6,2! 20,0!", "-12,12! 0,13!"})
    pen.Line(ring, Dark(colour, 1.2), 3.2);
}

void Egg(const Pen& pen, QColor colour) {
  const Path shell = Silhouette("0,-46 22,-26 34,10 20,40 0,45 -20,40 -34,10 -22,-26");
  pen.Shape(shell, Mix(colour, Qt::white, .55), {.12, .06, 3, .5});
  pen.Inside(shell, [&](const Pen& inside) {
    for (const Point& at : {Point(-16, 2), Point(14, -16), Point(16, 24), Point(-10, 32), Point(-6, -30)})
      inside.Flat(Ellipse(at.x(), at.y(), 8, 7, 20), colour);
  });
}

void Tentacle(const Pen& pen, QColor colour) {
  pen.Shape("-40,42! -34,4 -4,-14 6,-34 -10,-36! 4,-52 30,-40 30,-8 10,14 12,42!", colour, kBroad);
  for (const Point& at : {Point(17, -28), Point(14, -10), Point(0, 6), Point(-8, 24)})
    pen.Shape(Ellipse(at.x(), at.y(), 6, 5.4), Light(colour, 2.4), {.1, 0, 2});
}

void Beak(const Pen& pen, QColor colour) {
  pen.Shape("-34,8! 0,2 30,14! 10,36 -22,36", Dark(colour, .7), kSolid);
  pen.Shape("-38,10! -36,-26 -8,-40 26,-26 44,22! 22,8 0,6", colour, kBroad);
  pen.Flat(Ellipse(-14, -14, 6, 3.4, -24), kInk);
}

void Antlers(const Pen& pen, QColor colour) {
  for (const Pen& side : {pen.Mirrored(), pen}) {
    side.Cord("4,44! 10,14 34,0 34,-42!", colour, 8);
    side.Cord("28,4! 14,-12 14,-28!", colour, 7);
    side.Cord("35,-12! 46,-18 48,-30!", colour, 6);
  }
  pen.Shape(Ellipse(0, 40, 14, 9), Dark(colour, .8), kSmall);
}

void Silk(const Pen& pen, QColor colour) {
  pen.Cord("22,14! 40,24 34,44!", colour, 4);
  const Path ball = Ellipse(-2, -2, 38, 38);
  pen.Shape(ball, colour, kBroad);
  pen.Inside(ball, [&](const Pen& inside) {
    for (double x : {-24., -8., 8., 24.}) {
      inside.Line(Ellipse(-2 + x, -2, 26, 46, 34), Dark(colour, 1), 2.6);
    }
  });
}

void Stinger(const Pen& pen, QColor colour) {
  for (int i = 0; i < 3; ++i)
    pen.Shape(Ellipse(-24 + i * 15, 28 - i * 15, 16 - i, 15 - i), i % 2 ? QColor("#3c2a50") : colour, kSolid);
  pen.Shape("-2,-14 16,-30 22,-26! 46,-46! 32,-12 16,2", Dark(colour, .6), kSolid);
}

void HeartOfStone(const Pen& pen, QColor colour) {
  DrawHeart(pen, "#8d87a8");
  pen.Line("-10,-20! 2,-4! -8,8! 6,26!", colour, 6);
  pen.Line("2,-4! 20,-8!", colour, 4.5);
}

void Bud(const Pen& pen, QColor colour) {
  pen.Cord("0,46! 2,24 0,10!", "#4e9f4c", 7);
  pen.Shape("2,36! 18,16 40,16! 30,36 14,42", "#6cc153", kSolid);
  pen.Shape("-28,-4 -22,-34! -8,-24! 0,-48! 8,-24! 22,-34! 28,-4 16,18 -16,18", colour, kBroad);
  pen.Shape("-26,2! 0,10 26,2! 14,24 -14,24", "#4e9f4c", kSmall);
}

void Ear(const Pen& pen, QColor colour) {
  pen.Shape("-30,30! -36,0 -20,-22 42,-48! 36,-6 18,26 -4,44!", colour, kBroad);
  pen.Flat("-18,22! -22,2 -10,-12 26,-32! 20,-4 6,18 -6,30!", "#ffa9a4");
  pen.Line("-14,16! -6,0 10,-12", "#e0707c", 3.4);
  pen.Line(Ellipse(-20, 34, 7, 7), kInk, 7);
  pen.Line(Ellipse(-20, 34, 7, 7), kGold, 3.4);
}

void Skull(const Pen& pen, QColor colour) {
  DrawSkull(pen, Mix(colour, kBone, .7));
  pen.Pair("30,-24! 48,-28 46,-50! 30,-46 22,-36!", colour, kSmall);
}

struct Trophy {
  void (*draw)(const Pen&, QColor);
  QColor common, rich, royal;
};

const std::array<Trophy, kTrophies>& Trophies() {
  static const std::array<Trophy, kTrophies> kTrophyList = {
      {{Jelly, "#6fdc5a", "#45a8ff", "#ffb02e"},       {Toadstool, "#ff5f5a", "#9a5cf0", "#4fd8c0"},
       {Fang, "#fff0d2", "#ffd87a", "#8ff0ff"},        {Feather, "#8fd0ff", "#ff8a5c", "#c86aff"},
       {Fur, "#c98a58", "#e6ecff", "#ff8a4a"},         {Bone, "#fff0d2", "#c9b6ff", "#ff8a7a"},
       {Talons, "#ffb02e", "#5a6ab8", "#4fd86a"},      {SnailShell, "#ffb45a", "#ff8fc4", "#6a8cff"},
       {BatWing, "#8a5bd0", "#d8404f", "#ff9a2e"},     {Root, "#e8a45c", "#b0744a", "#ff6a8a"},
       {EyeBall, "#45b8ff", "#ff5a4a", "#a84af0"},     {Horn, "#e6c79a", "#7a6f9a", "#ff7a5a"},
       {Scales, "#4fd08a", "#ff6a4a", "#ffc83a"},      {Silk, "#eef0ff", "#ffd45e", "#ff8ad8"},
       {Stinger, "#ffc83a", "#ff7a5a", "#5fd8ff"},     {Bud, "#ff8fc4", "#6fb8ff", "#ffd23f"},
       {Egg, "#6fc8a8", "#b46bff", "#ff6a5a"},         {Tail, "#ffa04a", "#a9b4cc", "#6ae0a0"},
       {Tentacle, "#e06ac0", "#4a9ad8", "#8fd84a"},    {Beak, "#ffb52e", "#ff6f4a", "#5a9aff"},
       {Antlers, "#c99a6a", "#9fe0c8", "#ffd25a"},     {Ear, "#9fcf6a", "#b78ad8", "#ff9a6a"},
       {Skull, "#c9a27c", "#e0505a", "#7a8cff"},       {HeartOfStone, "#ff8a3a", "#5ff2ff", "#ff4ad0"},
       {DrawCrystals, "#5ad8ff", "#ff6ad0", "#ffb03a"}}};
  return kTrophyList;
}

}  // namespace

void DrawTrophyOf(const Pen& pen, int creature, int worth) {
  const Trophy& trophy = Trophies().at(creature);
  if (worth == 0) {
    trophy.draw(pen.At(0, 0, .92), trophy.common);
  } else if (worth == 1) {
    trophy.draw(pen.At(-17, -15, .62, -16), Dark(trophy.rich, .5));
    trophy.draw(pen.At(11, 11, .76, 8), trophy.rich);
  } else {
    pen.Glow(0, 0, 62, trophy.royal, .9);
    pen.Pair("24,22! 46,8 52,-18! 56,18 34,44!", kGold, kSmall);
    trophy.draw(pen.At(0, -8, .82), trophy.royal);
    pen.Shape("-34,24! 0,34 34,24! 30,44! 0,52 -30,44!", kGold, kSmall);
    pen.Shape("0,28! 9,39 0,50! -9,39", "#ff5f7e", kJewel);
    pen.Sparkle(-30, -30, 10, Light(trophy.royal, 2));
  }
}

}  // namespace Tessera::Art
