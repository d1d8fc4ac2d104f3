#include "art/items/equipment.h"

namespace Tessera::Art {

namespace {

const QColor kGrip{"#9a5c3c"};

// These functions draw weapons upright, with the tip at the top. DrawWeapon() turns them.
void Shaft(const Pen& pen, double top, double bottom, const Finish& finish) {
  // The shadow and the rim grow with the bounding box, which is far too wide for a thin shape that is turned.
  // So both are narrow here.
  constexpr Shading kThin{.03, .02, 2.2, 0, 1, 0};
  pen.Shape(RoundedBox(-4, top, 8, bottom - top, 3), finish.richness >= 4 ? QColor("#9a3a5a") : kGrip, kThin);
  for (double y = bottom - 20; y < bottom - 4; y += 6)
    pen.Line(QString("-3.5,%1! 3.5,%2!").arg(y + 2).arg(y), WithAlpha(kInk, .55), 2);
  pen.Shape(Ellipse(0, bottom, 6, 6), finish.trim, kSmall);
}

void Edge(const Pen& pen, const Path& blade, const Finish& finish) {
  pen.Shape(blade, finish.metal, {0, 0, 2.6});
  Path right;
  right.addRect(0, -80, 60, 160);
  pen.Flat(blade.intersected(right), WithAlpha(Dark(finish.metal, 1.1), .5));
}

void Rune(const Pen& pen, double top, double bottom, const Finish& finish) {
  if (finish.richness < 2) return;
  const QString line = QString("0,%1! 0,%2!").arg(bottom).arg(top);
  pen.Line(line, Dark(finish.gem, .8), 4.6);
  pen.Line(line, Light(finish.gem), 2);
}

void Gem(const Pen& pen, double y, double size, const Finish& finish) {
  if (finish.richness >= 1) pen.At(0, y, size).Shape("0,-9! 7,0 0,9! -7,0", finish.gem, kJewel);
}

void Guard(const Pen& pen, double y, const Finish& finish) {
  const Pen at = pen.At(0, y);
  if (finish.richness >= 6)
    at.Pair("3,4! 14,-14 34,-24! 32,-12 26,-6! 30,-2! 22,6 4,10!", Qt::white, kSmall);
  else if (finish.richness >= 3)
    at.Pair("0,-6! 12,-6 21,-18! 22,2 12,10 0,8!", finish.trim, kSmall);
  else
    at.Shape(RoundedBox(-15 - finish.richness * 2, -4, 30 + finish.richness * 4, 9, 4), finish.trim, kSmall);
}

void OneHandSword(const Pen& pen, const Finish& finish) {
  static const char* const kBlades[] = {
      "-7,14! -7,-34! 0,-44! 7,-34! 7,14!",
      "-8,14! -8,-36! 0,-50! 8,-36! 8,14!",
      "-8,14! -7,-10 -10,-34 0,-54! 10,-34 7,-10 8,14!",
      "-9,14! -8,-6! -14,-12! -10,-34 3,-58! 10,-38 9,-12! 14,-6! 9,14!",
      "-11,14! -10,-8 -14,-32 0,-60! 14,-32 10,-8 11,14!",
      "-10,14! -9,2! -17,-6! -10,-12! -18,-24! -11,-30! -12,-42 2,-62! 8,-46 15,-38! 11,-28! 18,-18! 10,-12! "
      "17,0! 9,6! 10,14!",
      "-9,14! -9,-4 -17,-20! -13,-40 0,-64! 13,-40 17,-20! 9,-4 9,14!"};
  Edge(pen, Silhouette(kBlades[finish.richness]), finish);
  Rune(pen, -34, 10, finish);
  Shaft(pen, 18, 42, finish);
  Guard(pen, 14, finish);
  Gem(pen, 14, 1, finish);
}

void TwoHandSword(const Pen& pen, const Finish& finish) {
  // Broad blades. The plainer ones have a slanted end, the richer ones steps or teeth along their edges.
  static const char* const kBlades[] = {
      "-13,8! -14,-46! 8,-58! 13,-46! 13,8!", "-13,8! -17,-14! -18,-56! 18,-46! 17,-14! 13,8!",
      "-13,8! -13,-6! -20,-12! -20,-58! 0,-48! 20,-58! 20,-12! 13,-6! 13,8!",
      "-13,8! -13,-4! -21,-10! -15,-18! -23,-26! -19,-58! 0,-50! 19,-62! 23,-26! 15,-18! 21,-10! 13,-4! "
      "13,8!"};
  const char* const blade = kBlades[(finish.richness + 1) / 2];
  Edge(pen, Silhouette(blade), finish);
  pen.Line("-3,2! -3,-40!", WithAlpha(Dark(finish.metal, 1.5), .6), 6);
  Rune(pen.At(-3, 0), -36, 0, finish);
  Shaft(pen, 12, 50, finish);
  Guard(pen, 9, finish);
  Gem(pen, 9, .9, finish);
}

void Dagger(const Pen& pen, const Finish& finish) {
  const Pen large = pen.At(0, 4, 1.16);
  // The blade is curved like a claw. From `richness` 3 on, it has a barb below the tip.
  Edge(large,
       Silhouette(finish.richness >= 3 ? "-9,8! -14,-12 -8,-34 14,-50! 8,-34 12,-22! 6,-18 9,8!"
                                       : "-8,8! -11,-14 -4,-34 12,-44! 10,-20 8,8!"),
       finish);
  Rune(large, -20, 4, finish);
  Shaft(large, 12, 34, finish);
  large.Shape(
      finish.richness >= 3 ? "-24,2! -10,8 10,8 24,2! 18,18 0,15 -18,18" : "-17,6! 17,6! 15,15! -15,15!",
      finish.trim, kSmall);
  Gem(large, 11, .8, finish);
}

void Axe(const Pen& pen, const Finish& finish) {
  Shaft(pen, -50, 48, finish);
  const char* const head = finish.richness == 2
                               ? "2,-44! 14,-42 24,-60! 30,-48! 42,-44! 40,-24 28,8! 16,-14 2,-14!"
                               : "2,-42! 16,-44 34,-56! 40,-30 32,-2! 18,-16 2,-16!";
  if (finish.richness >= 3) {
    pen.Pair(head, finish.metal, {.14, .08, 2.6});
  } else {
    pen.Shape(head, finish.metal, {.14, .08, 2.6});
    pen.Shape(
        finish.richness == 2 ? "-2,-42! -30,-46! -20,-30! -30,-14! -2,-18!" : "-2,-38! -18,-30! -2,-22!",
        Dark(finish.metal, .4), kSmall);
  }
  pen.Line("31,-50 36,-30 30,-8", WithAlpha(Qt::white, .8), 3);
  if (finish.richness >= 5) pen.Pair("16,-46! 20,-64! 28,-52!", finish.trim, kSmall);
  pen.Shape(RoundedBox(-8, -44, 16, 30, 4), finish.trim, kSmall);
  if (finish.richness >= 4) pen.Shape("-7,-46! 0,-64! 7,-46!", finish.metal, kSmall);
  Gem(pen, -29, 1, finish);
}

void Spear(const Pen& pen, const Finish& finish) {
  Shaft(pen, -20, 56, finish);
  if (finish.richness >= 4)
    pen.Pair("4,-14! 22,-22 20,-46! 30,-24 18,-4!", finish.trim, kSmall);
  else if (finish.richness >= 2)
    pen.Pair("2,-12! 20,-38! 24,-20! 14,-4!", finish.trim, kSmall);
  Edge(pen,
       Silhouette(finish.richness >= 3 ? "-6,-12! -14,-34 0,-66! 14,-34 6,-12!"
                                       : "-5,-14! -11,-30 0,-56! 11,-30 5,-14!"),
       finish);
  pen.Shape(RoundedBox(-8, -16, 16, 10, 4), finish.trim, kSmall);
  // A pennant makes the spear recognisable even when its tip is small.
  pen.Shape("4,-4! 24,0 20,8! 26,18 4,12!", finish.richness >= 1 ? finish.gem : QColor("#d8584a"), kSmall);
  Rune(pen, -44, -20, finish);
}

void Staff(const Pen& pen, const Finish& finish) {
  Shaft(pen, -20, 52, finish);
  pen.Glow(0, -36, 34, finish.gem, .7);
  if (finish.richness >= 6)
    pen.Pair("8,-22! 22,-32 28,-50! 34,-32 28,-18! 18,-10!", Qt::white, kSmall);
  else if (finish.richness >= 3)
    pen.Pair("0,-14! 20,-18 22,-50! 34,-24 16,-4 0,-6!", finish.trim, kSmall);
  else
    pen.Cord("-3,-16! -18,-24 -17,-46 2,-54 16,-44", finish.trim, 6);
  pen.Shape(finish.richness >= 4 ? Silhouette("0,-62! 14,-40 0,-18! -14,-40") : Ellipse(0, -36, 12, 12),
            finish.gem, {.15, .08, 2.6, .9});
}

void Club(const Pen& pen, const Finish& finish) {
  Shaft(pen, 0, 46, finish);
  const QColor body = finish.richness < 2 ? kWood : finish.metal;
  pen.Shape("-7,12! -14,-20 -17,-44 0,-56 17,-44 14,-20 7,12!", body, kSolid);
  for (int row = 0; row < 3; ++row) {
    const double y = -44 + row * 15, x = 17 - row * 2;
    const double length = 5 + finish.richness * 1.7;
    pen.Pair(QString("%1,%2! %3,%4! %1,%5!").arg(x - 3).arg(y - 5).arg(x + length).arg(y).arg(y + 5),
             finish.trim, kSmall);
    pen.Shape(Ellipse(row % 2 ? 4 : -4, y + 3, 4, 4), finish.richness >= 3 ? finish.gem : finish.trim,
              {.2, .1, 1.8});
  }
  pen.Shape(RoundedBox(-10, 6, 20, 8, 4), finish.trim, kSmall);
}

void Hammer(const Pen& pen, const Finish& finish) {
  Shaft(pen, -44, 48, finish);
  const bool rich = finish.richness >= 3;
  if (finish.richness >= 5) pen.Pair("26,-54! 37,-59! 37,-45!", finish.trim, kSmall);
  pen.Shape(rich ? "-34,-56! -20,-50! 20,-50! 34,-56! 38,-32 34,-8! 20,-14! -20,-14! -34,-8! -38,-32"
                 : "-28,-50! 28,-50! 28,-16! -28,-16!",
            finish.metal, {.13, .07, 2.8});
  for (int side : {-1, 1})
    pen.Shape(RoundedBox(side * 23 - 4, rich ? -53 : -52, 8, rich ? 42 : 38, 3), finish.trim, kSmall);
  pen.Shape(Ellipse(0, -32, 11, 11), finish.trim, kSmall);
  Gem(pen, -32, .9, finish);
}

}  // namespace

Finish EquipmentFinish(int grade, int star) {
  const Grade& colours = GradeColours(grade);
  Finish finish{colours.metal, grade >= 4 ? kGold : colours.trim, colours.gem, grade, 0};
  if (star == 1) finish.metal = Dark(finish.metal, .45);
  if (star == 2) finish.metal = Dark(finish.metal, .2);
  if (star == 4) finish.metal = Light(finish.metal, .5);
  finish.sparkles = star == 4 ? 2 : grade >= 5 ? 1 : 0;
  return finish;
}

void DrawWeapon(const Pen& pen, WeaponKind kind, const Finish& finish) {
  if (finish.richness >= 4) pen.Glow(8, -8, 56, finish.gem, finish.richness >= 5 ? .75 : .5);
  const bool isBroad =
      kind == WeaponKind::Axe || kind == WeaponKind::Hammer || kind == WeaponKind::TwoHandSword;
  const Pen turned = pen.At(isBroad ? -5 : -2, isBroad ? 5 : 2,
                            isBroad                     ? .94
                            : kind == WeaponKind::Staff ? 1
                                                        : 1.1,
                            40);
  switch (kind) {
    case WeaponKind::TwoHandSword:
      TwoHandSword(turned, finish);
      break;
    case WeaponKind::Staff:
      Staff(turned, finish);
      break;
    case WeaponKind::Axe:
      Axe(turned, finish);
      break;
    case WeaponKind::Spear:
      Spear(turned, finish);
      break;
    case WeaponKind::Dagger:
      Dagger(turned, finish);
      break;
    case WeaponKind::Club:
      Club(turned, finish);
      break;
    case WeaponKind::OneHandSword:
      OneHandSword(turned, finish);
      break;
    case WeaponKind::Hammer:
      Hammer(turned, finish);
      break;
  }
  if (finish.sparkles >= 1) pen.Sparkle(30, -30, 9, finish.gem);
  if (finish.sparkles >= 2) pen.Sparkle(-22, -12, 6, finish.gem);
}

}  // namespace Tessera::Art
