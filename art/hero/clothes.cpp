// The body and its clothes: each armour with the sleeve that goes with it.
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

constexpr Shading kCloth{.16, .07, 3};
constexpr Shading kTrim{.2, .1, 3};
constexpr Shading kGem{.2, 0, 2.5, .9};

void Belt(Sheet& sheet, QColor strap, QColor buckle, double y) {
  sheet.Shape(RoundedBox(-42, y, 84, 13, 6), strap, {.25, .12, 3});
  sheet.Shape(RoundedBox(-5, y - 4, 22, 21, 6), buckle, {.22, .12, 3, .5});
}

}  // namespace

void PaintArm(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-13,0 0,-12 13,0 13,34 0,44 -13,34"), outfit.skin);
  sheet.Shape(Ellipse(0, 44, 15, 14), outfit.skin);
}

void PaintBody(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-34,-112 0,-122 34,-112 42,-76 40,-36 0,-28 -40,-36 -42,-76"),
              Mix(outfit.main, kInk, .35));
}

void KnightArmour(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-38,-60! -50,-24 -22,-30! 0,-18 22,-30! 50,-24 38,-60!"), outfit.main, kCloth);
  sheet.Shape(Silhouette("-44,-110 0,-122 44,-110 48,-84 38,-56 0,-48 -38,-56 -48,-84"), outfit.second,
              {.2, .08, 3});
  sheet.Shape(Silhouette("-24,-114! -20,-88 6,-70! 30,-88 34,-114! 6,-104"), outfit.main, {.14, .08, 2.5});
  sheet.Shape(RoundedBox(-41, -60, 82, 14, 6), outfit.trim, {.25, .15, 3});
  sheet.Shape(Ellipse(6, -53, 11, 10), outfit.trim, {.25, .12, 3, .6});
  sheet.Shape(Ellipse(6, -88, 8, 9), outfit.jewel, kGem);
}

void KnightSleeve(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(RoundedBox(-17, 14, 34, 24, 8), outfit.second, kCloth);
  sheet.Shape(Silhouette("-28,6 -24,-18 0,-26 24,-18 28,6 0,12"), outfit.second, kTrim);
  sheet.Line(Silhouette("-24,3 0,8 24,3", false), outfit.trim, 5);
}

void PlateArmour(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-40,-58! -60,-18 -30,-10! -14,-28! 0,-8 16,-28! 32,-10! 60,-18 40,-58!"),
              Dark(outfit.main, .5), kCloth);
  sheet.Shape(Silhouette("-48,-112 0,-124 48,-112 54,-82 38,-54 0,-44 -38,-54 -54,-82"), outfit.main,
              {.2, .08, 3});
  sheet.Shape(Silhouette("-30,-112! 6,-92! 42,-112! 30,-70 6,-52! -18,-70"), outfit.trim, {.16, .08, 2.5});
  sheet.Shape(Silhouette("6,-92! 17,-78 6,-62! -5,-78"), outfit.jewel, {.2, .1, 2.5, .8});
}

void PlateSleeve(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(RoundedBox(-17, 14, 34, 24, 8), outfit.main, kCloth);
  sheet.Shape(Silhouette("-30,8 -30,-20! -8,-28 20,-24 30,6 0,13"), outfit.main, kTrim);
  sheet.Line(Silhouette("-26,4 0,9 26,3", false), outfit.trim, 5);
}

void Robe(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-36,-112 0,-122 36,-112 46,-74 64,-22! 34,-12 0,-8 -34,-12 -64,-22! -46,-74"),
              outfit.main, {.12, .05, 3});
  sheet.Shape(Silhouette("-4,-116! 18,-116! 26,-60 34,-14! 6,-9 -14,-12! -4,-60"), outfit.second,
              {.1, .05, 2.5});
  sheet.Line(Silhouette("-60,-26 -30,-18 0,-14 30,-18 60,-26", false), outfit.trim, 6);
  sheet.Shape(RoundedBox(-42, -70, 84, 12, 6), outfit.trim, kTrim);
  sheet.Shape(Silhouette("-40,-112 0,-126 42,-112 30,-94 6,-88! -26,-96"), outfit.trim, kTrim);
  sheet.Shape(Ellipse(6, -96, 9, 10), outfit.jewel, kGem);
}

void RobeSleeve(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-16,-4 0,-16 16,-4 30,38! 0,46 -30,38!"), outfit.main, {.16, .08, 3});
  sheet.Line(Silhouette("-26,36 0,42 26,36", false), outfit.trim, 5);
}

void Leather(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("-42,-112 0,-122 42,-112 46,-76 40,-38! 46,-18! 14,-26 0,-18! -16,-26 -46,-18! -40,-38! "
                 "-46,-76"),
      outfit.main, kCloth);
  sheet.Shape(Silhouette("-36,-112! -12,-114! 44,-52! 36,-40!"), outfit.trim, {.2, .1, 2.5});
  Belt(sheet, outfit.second, outfit.trim, -56);
}

void LeatherSleeve(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(RoundedBox(-16, 12, 32, 24, 8), outfit.second, kCloth);
  sheet.Shape(Ellipse(0, -2, 19, 15), outfit.main, kCloth);
}

void Coat(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-30,-112! 34,-112! 36,-30! -32,-30!"), outfit.second, kCloth);
  for (int y : {-92, -76}) sheet.Flat(Ellipse(8, y, 3.5, 3.5), outfit.trim);
  sheet.Shape(Silhouette("-40,-114! -12,-116! -10,-60 -18,-12! -44,-8 -66,-16! -50,-66"), outfit.main,
              {.14, .07, 3});
  sheet.Shape(Silhouette("44,-114! 24,-116! 28,-60 34,-12! 50,-10 64,-18! 50,-66"), outfit.main,
              {.14, .07, 3});
  sheet.Line(Silhouette("-12,-108! -10,-60 -18,-16", false), outfit.trim, 5);
  sheet.Line(Silhouette("25,-108! 28,-60 34,-16", false), outfit.trim, 5);
  Belt(sheet, Dark(outfit.main), outfit.trim, -60);
}

void CoatSleeve(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-17,-4 0,-16 17,-4 21,30! -21,30!"), outfit.main, {.16, .08, 3});
  sheet.Shape(RoundedBox(-23, 20, 46, 17, 7), outfit.trim, kTrim);
  sheet.Shape(Silhouette("-24,2 -20,-16 0,-23 20,-16 24,2 0,8"), outfit.trim, kTrim);
}

void Dress(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("-34,-66! -72,-24! -48,-14 -30,-22! -16,-8 2,-20! 20,-8 34,-22! 50,-14 74,-24! 36,-66!"),
      outfit.second, {.12, .06, 3});
  sheet.Shape(
      Silhouette("-34,-70! -62,-36! -42,-28 -26,-36! -12,-24 2,-34! 18,-24 30,-36! 46,-28 64,-36! 36,-70!"),
      outfit.main, {.14, .07, 3});
  sheet.Shape(Silhouette("-38,-110 0,-121 38,-110 42,-86 34,-62 0,-56 -34,-62 -42,-86"), outfit.main, kCloth);
  sheet.Shape(Silhouette("4,-94! -26,-112 -30,-82! 4,-90! 38,-82 34,-112"), outfit.trim, kTrim);
  sheet.Shape(Ellipse(4, -93, 9, 9), outfit.jewel, kGem);
}

void PuffSleeve(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(RoundedBox(-15, 22, 30, 14, 6), outfit.trim, kTrim);
  sheet.Shape(Silhouette("-24,2 -18,-18 0,-24 18,-18 24,2 14,14 -14,14"), outfit.second, kTrim);
}

void Furs(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("-42,-112 0,-122 42,-112 46,-76 44,-44! 52,-20! 34,-28! 22,-10! 8,-26! -8,-8! -20,-26! "
                 "-38,-12! -40,-30! -54,-20! -44,-48! -46,-76"),
      outfit.main, kCloth);
  Belt(sheet, "#7a4a36", outfit.trim, -62);
  sheet.Shape(
      Silhouette("-52,-108! -32,-122 0,-126 34,-122 54,-108! 46,-98! 42,-84! 28,-92! 18,-74! 6,-88! -8,-74! "
                 "-18,-92! -34,-82! -38,-98!"),
      outfit.second, kCloth);
}

void FurSleeve(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(RoundedBox(-16, 14, 32, 22, 8), "#7a4a36", kCloth);
  sheet.Shape(Silhouette("-27,0 -20,-20 0,-26 20,-20 27,0! 18,4! 14,14! 2,8! -10,16! -16,6!"), outfit.second,
              kTrim);
}

}  // namespace Tessera::Art
