// Weapons, painted upright around the hand at (0,0).
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

constexpr Shading kBlade{.14, .08, 3};
constexpr Shading kSmall{.22, .12, 3};
constexpr Shading kGem{.22, .1, 3, .8};
const QColor kWood = "#9a5a3c";

void Grip(Sheet& sheet, QColor colour, QColor knob) {
  sheet.Shape(RoundedBox(-6, -20, 12, 34, 5), colour, {.2, 0, 3});
  for (int y : {-10, 0})
    sheet.Line(Silhouette(QString("-5,%1! 5,%2!").arg(y + 3).arg(y - 2), false), WithAlpha(kInk, .5), 2.5);
  sheet.Shape(Ellipse(0, 17, 9, 9), knob, kGem);
}

void Pole(Sheet& sheet, double top, QColor colour = kWood) {
  sheet.Shape(RoundedBox(-6, top, 12, 60 - top, 6), colour, {.25, .15, 3});
}

// Shades the right half of a blade and paints its edge.
void Edge(Sheet& sheet, const Path& blade, QColor colour) {
  Path right;
  right.addRect(0, -300, 100, 320);
  sheet.Flat(blade.intersected(right), WithAlpha(Dark(colour, 1.2), .42));
  sheet.Line(blade, Mix(Dark(colour, 1.9), kInk, .55), 3);
}

}  // namespace

void Sword(Sheet& sheet, const Weapon& weapon) {
  const Path blade = Silhouette("-14,-30! -17,-100 -15,-158 0,-190! 15,-158 17,-100 14,-30!");
  sheet.Shape(blade, weapon.blade, {0, 0, 3});
  Edge(sheet, blade, weapon.blade);
  sheet.Line(Silhouette("-9,-44 -11,-100 -9,-150", false), WithAlpha(Qt::white, .9), 3.5);
  sheet.Line(Silhouette("0,-40! 0,-140!", false), weapon.jewel, 5);
  Grip(sheet, "#8a4b3a", weapon.guard);
  sheet.Shape(Silhouette("-36,-38! -30,-22 0,-18 30,-22 36,-38! 16,-32 0,-36 -16,-32"), weapon.guard, kSmall);
  sheet.Shape(Ellipse(0, -28, 7, 8), weapon.jewel, kGem);
}

void Greatsword(Sheet& sheet, const Weapon& weapon) {
  sheet.Glow(0, -130, 90, weapon.jewel, .55, 1.4);
  const Path blade = Silhouette(
      "-18,-34! -20,-60! -34,-74! -24,-96! -30,-170 0,-236! 30,-170 24,-96! 34,-74! 20,-60! 18,-34!");
  sheet.Shape(blade, weapon.blade, {0, 0, 3.5});
  Edge(sheet, blade, weapon.blade);
  sheet.Shape(Silhouette("-7,-60! -8,-140 0,-190! 8,-140 7,-60!"), weapon.jewel, {.1, .1, 2.5, .4});
  sheet.Line(Silhouette("-19,-104 -22,-160 -12,-194", false), WithAlpha(Qt::white, .9), 4);
  Grip(sheet, "#5a3a6a", weapon.guard);
  sheet.Shape(Silhouette("-52,-52! -38,-28 0,-20 38,-28 52,-52! 24,-42 0,-50 -24,-42"), weapon.guard, kSmall);
  sheet.Shape(Silhouette("0,-50! 12,-35 0,-20! -12,-35"), weapon.jewel, kGem);
}

void Katana(Sheet& sheet, const Weapon& weapon) {
  sheet.Shape(Silhouette("-8,-28! -6,-110 8,-176 32,-218! 30,-150 16,-90 8,-28!"), weapon.blade, {.2, .1, 3});
  sheet.Line(Silhouette("0,-40 4,-110 20,-180", false), weapon.jewel, 4);
  sheet.Shape(RoundedBox(-6, -22, 12, 52, 5), weapon.guard, {.2, 0, 3});
  for (int y : {-10, 2, 14})
    sheet.Shape(Silhouette(QString("0,%1! 5,%2! 0,%3! -5,%2!").arg(y - 5).arg(y).arg(y + 5)), Qt::white,
                {0, 0, 1.5});
  sheet.Shape(Ellipse(0, -26, 20, 7), "#ffc83a", kSmall);
}

void Dagger(Sheet& sheet, const Weapon& weapon) {
  sheet.Shape(Silhouette("-10,-24! -18,-76 2,-136! 16,-84 10,-24!"), weapon.blade, {.2, .1, 3});
  sheet.Line(Silhouette("0,-34! 0,-92!", false), weapon.jewel, 5);
  sheet.Shape(RoundedBox(-22, -30, 44, 12, 5), weapon.guard, kSmall);
  sheet.Shape(RoundedBox(-5, -20, 10, 30, 5), "#5a3a6a", {.2, 0, 3});
}

void Axe(Sheet& sheet, const Weapon& weapon) {
  Pole(sheet, -150);
  for (int side : {-1, 1})
    sheet.Shape(Moved(Silhouette("6,-132! 40,-176! 74,-150 78,-104 44,-64! 34,-88 6,-92!"), 0, 0, 0, side),
                weapon.blade, kBlade);
  sheet.Shape(Ellipse(0, -112, 15, 15), weapon.jewel, kGem);
  sheet.Shape(Silhouette("-9,-150! 0,-184! 9,-150!"), weapon.guard, {.1, .1, 3});
}

void Staff(Sheet& sheet, const Weapon& weapon) {
  Pole(sheet, -130);
  sheet.Glow(0, -160, 62, weapon.jewel, .65);
  sheet.Shape(
      Silhouette(
          "-30,-128 -40,-164 -22,-196! -24,-164 -12,-142 0,-136 12,-142 24,-164 22,-196! 40,-164 30,-128 "
          "0,-116"),
      weapon.guard, kBlade);
  sheet.Shape(Silhouette("0,-196! 17,-168 0,-138! -17,-168"), weapon.jewel, kGem);
}

void Hammer(Sheet& sheet, const Weapon& weapon) {
  Pole(sheet, -160);
  sheet.Shape(RoundedBox(-62, -188, 124, 70, 14), weapon.blade, kBlade);
  for (int x : {-66, 44}) sheet.Shape(RoundedBox(x, -194, 24, 82, 9), weapon.guard, kSmall);
  sheet.Shape(Star(0, -152, 25, 5, .52), weapon.jewel, kGem);
}

void Trident(Sheet& sheet, const Weapon& weapon) {
  Pole(sheet, -150, weapon.guard);
  sheet.Shape(
      Silhouette("-8,-130! -36,-134 -46,-160 -40,-204! -54,-186! -40,-236! -24,-188! -30,-166 -10,-158! "
                 "-10,-206! -20,-200! 0,-258! 20,-200! 10,-206! 10,-158! 30,-166 24,-188! 40,-236! 54,-186! "
                 "40,-204! 46,-160 36,-134 8,-130!"),
      weapon.blade, kBlade);
  sheet.Shape(Ellipse(0, -140, 13, 13), weapon.jewel, kGem);
}

void Scythe(Sheet& sheet, const Weapon& weapon) {
  sheet.Glow(40, -180, 80, weapon.jewel, .5);
  Pole(sheet, -200, weapon.guard);
  sheet.Shape(Silhouette("-18,-178! -12,-214 40,-236 98,-206 122,-140! 92,-170 48,-182 -6,-166!"),
              weapon.blade, kBlade);
  sheet.Line(Silhouette("4,-176 50,-190 92,-174 110,-154", false), weapon.jewel, 5);
  sheet.Shape(Ellipse(-2, -186, 16, 16), weapon.jewel, kGem);
}

void Broom(Sheet& sheet, const Weapon& weapon) {
  Pole(sheet, -120);
  sheet.Shape(
      Silhouette(
          "-14,-112! -40,-150 -46,-214! -28,-204! -22,-224! -8,-208! 0,-230! 10,-208! 24,-224! 28,-204! "
          "46,-214! 40,-150 14,-112!"),
      weapon.blade, kBlade);
  for (const char* straw : {"-10,-126 -26,-160 -28,-196", "0,-126 0,-160 0,-200", "10,-126 26,-160 28,-196"})
    sheet.Line(Silhouette(straw, false), WithAlpha(Dark(weapon.blade, 1.4), .7), 3);
  sheet.Shape(RoundedBox(-20, -128, 40, 16, 7), weapon.jewel, kSmall);
  sheet.Shape(Silhouette("0,-118! -34,-136 -32,-100! 0,-116! 34,-136 32,-100!"), weapon.jewel, kSmall);
}

void CandyCane(Sheet& sheet, const Weapon& weapon) {
  const Path cane = Silhouette("0,46! 0,-130 8,-178 44,-190 66,-160 62,-134", false);
  QPainterPathStroker stroker(QPen(kInk, 25, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
  const Path body = stroker.createStroke(cane).simplified();
  sheet.Shape(body, Qt::white, {.06, .05, 0});
  for (int y = 60; y > -230; y -= 40)
    sheet.Flat(Silhouette(QString("-40,%1! 90,%2! 90,%3! -40,%4!").arg(y).arg(y - 60).arg(y - 42).arg(y + 18))
                   .intersected(body),
               weapon.blade);
  sheet.Line(Silhouette("-6,30 -6,-130 4,-176", false), WithAlpha(Qt::white, .7), 4);
  sheet.Line(body, Mix(Dark(weapon.blade, 1.9), kInk, .55), 3.5);
  sheet.Shape(Silhouette("0,-70! -40,-96 -38,-48! 0,-66! 40,-96 38,-48!"), weapon.guard, kSmall);
  sheet.Shape(Ellipse(0, -69, 10, 11), weapon.jewel, kGem);
}

void Fish(Sheet& sheet, const Weapon& weapon) {
  sheet.Shape(Silhouette("0,-8! -40,26! -12,30 0,20! 12,30 40,26!"), weapon.guard, kBlade);
  sheet.Shape(Silhouette("30,-80! 62,-100 60,-140! 34,-130"), weapon.guard, kBlade);
  sheet.Shape(Silhouette("0,0! -24,-44 -38,-110 -26,-172 4,-204! 32,-168 40,-110 22,-44"), weapon.blade,
              {.12, .06, 3.5});
  sheet.Flat(Silhouette("-2,-10! -20,-50 -31,-110 -22,-160! -10,-120 -4,-60"), WithAlpha(Qt::white, .55));
  for (int y : {-118, -92, -66})
    sheet.Line(Silhouette(QString("2,%1 14,%2 26,%1").arg(y).arg(y + 10), false),
               WithAlpha(Dark(weapon.blade, 1.5), .7), 3.5);
  sheet.Shape(Ellipse(8, -160, 10, 11), Qt::white, {0, 0, 3});
  sheet.Flat(Ellipse(9, -161, 5, 6), kInk);
  sheet.Line(Silhouette("-8,-194 0,-186 14,-188", false), kInk, 3.5);
}

void FryingPan(Sheet& sheet, const Weapon& weapon) {
  sheet.Shape(RoundedBox(-8, -110, 16, 140, 7), kWood, {.2, .12, 3});
  sheet.Shape(Ellipse(0, -156, 64, 64), weapon.blade, {.09, .05, 3.5});
  sheet.Shape(Ellipse(0, -156, 50, 50), Dark(weapon.blade, .8), {0, 0, 3});
  sheet.Shape(Silhouette("-36,-160 -22,-192 12,-188 36,-166 30,-136 2,-124 -24,-130"), "#fffdf4",
              {.1, .05, 2.5});
  sheet.Shape(Ellipse(0, -158, 16, 15), weapon.jewel, kGem);
}

void GiantKey(Sheet& sheet, const Weapon& weapon) {
  sheet.Shape(RoundedBox(-9, -190, 18, 180, 6), weapon.blade, {.25, .14, 3});
  sheet.Shape(Silhouette("6,-194! 52,-194! 52,-170! 38,-170! 38,-158! 52,-158! 52,-134! 6,-134!"),
              weapon.blade, kBlade);
  const Path bow = Ellipse(0, 2, 34, 30).subtracted(Ellipse(0, 2, 17, 14));
  sheet.Shape(bow, weapon.guard, {.1, .06, 3});
  sheet.Shape(RoundedBox(-20, -46, 40, 15, 6), weapon.guard, kSmall);
  sheet.Shape(Silhouette("0,-224! 14,-204 0,-186! -14,-204"), weapon.jewel, kGem);
}

void Guitar(Sheet& sheet, const Weapon& weapon) {
  sheet.Shape(RoundedBox(-9, -40, 18, 80, 4), kWood, {.2, .1, 3});
  sheet.Shape(Silhouette("-16,36! 16,36! 20,62! -20,62!"), weapon.guard, kSmall);
  sheet.Shape(
      Silhouette("-10,-50! -44,-38! -58,-76 -40,-110 -62,-148 -48,-202! -14,-176 14,-180 52,-214! 60,-150 "
                 "40,-112 58,-70 44,-34! 12,-52!"),
      weapon.blade, kBlade);
  sheet.Shape(Silhouette("-28,-66 -20,-110 -34,-148 0,-160 32,-146 20,-110 30,-66 0,-60"), weapon.guard,
              kBlade);
  sheet.Shape(Ellipse(0, -110, 16, 16), "#3a2440", {0, 0, 3});
  sheet.Shape(RoundedBox(-18, -148, 36, 11, 4), weapon.jewel, kSmall);
  for (int x : {-4, 0, 4})
    sheet.Line(Silhouette(QString("%1,-144! %1,40!").arg(x), false), WithAlpha(Qt::white, .85), 1.6);
}

void Carrot(Sheet& sheet, const Weapon& weapon) {
  for (const auto& [x, degrees] : {std::pair(-8, -34), std::pair(8, 34), std::pair(0, 0)})
    sheet.Shape(Moved(Silhouette("0,0! -14,20 -10,44 0,62! 10,44 14,20"), x, -6, degrees), weapon.guard,
                kSmall);
  sheet.Shape(Silhouette("-30,-16 0,-4 30,-16 34,-60 18,-150 0,-208! -18,-150 -34,-60"), weapon.blade,
              {.12, .06, 3.5});
  for (const char* ring : {"-30,-70 -16,-64 -4,-68", "6,-104 16,-100 24,-104", "-18,-136 -8,-132 0,-136",
                           "12,-44 22,-40 32,-46"})
    sheet.Line(Silhouette(ring, false), WithAlpha(Dark(weapon.blade, 1.4), .75), 4);
}

}  // namespace Tessera::Art
