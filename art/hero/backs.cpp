// Pieces behind and beside a figure: capes, wings, halos, tails, shields.
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

constexpr Shading kBig{.10, .04, 3.5};
constexpr Shading kSmall{.2, .1, 3};
const QColor kGold = "#ffc83a";

struct WingPlace {
  double x, y;
  int side;
  double size;

  Path operator()(const char* points, bool closed = true) const {
    return Moved(Silhouette(points, closed), x, y, 0, side * size, size);
  }
};

// A single wing. The farther wing of a pair is painted first, smaller and in another shade.
void FeatherWing(Sheet& sheet, const WingPlace& wing, QColor colour) {
  sheet.Shape(
      wing("0,16! 10,-40 50,-100 110,-142 186,-160! 186,-126 158,-104! 180,-100 190,-84! 172,-62 144,-58! "
           "160,-50 166,-36! 144,-18 116,-20! 128,-8 128,6! 100,16 80,10! 84,20 76,32! 40,34 0,16!"),
      colour, {.09, .05, 3.5});
  sheet.Shape(
      wing("0,12! 10,-34 46,-86 100,-120 148,-126! 130,-98 108,-88! 112,-72 98,-54! 84,-50! 80,-34 62,-20! "
           "50,-22! 40,0 0,12!"),
      Light(colour, .6), {.12, .06, 2.5});
  for (const char* quill :
       {"158,-104! 130,-92 108,-88!", "144,-58! 120,-52 98,-54!", "116,-20! 90,-18 62,-20!"})
    sheet.Line(wing(quill, false), WithAlpha(Dark(colour, 1.6), .6), 2.5);
}

void BatWing(Sheet& sheet, const WingPlace& wing, QColor colour) {
  sheet.Shape(
      wing(
          "0,0! 40,-70 96,-128! 150,-120 186,-84! 168,-62 164,-24! 134,-34 112,10! 84,-8 58,30! 40,12 0,20!"),
      colour, kBig);
  for (const char* bone : {"10,-4! 50,-66 96,-124", "14,0! 70,-60 160,-26", "12,4! 60,-30 110,6"})
    sheet.Line(wing(bone, false), Dark(colour, 1.4), 4);
}

void FairyWing(Sheet& sheet, const WingPlace& wing, QColor colour) {
  sheet.Shape(wing("0,0! 30,20 66,60 116,66 134,36 104,6 40,-6"), Light(colour, .8), {.1, .06, 3.5});
  sheet.Shape(wing("0,4! 20,-60 70,-134 146,-164 194,-132 180,-72 110,-16 40,0"), colour, {.1, .05, 3.5});
  sheet.Flat(wing("40,-36 80,-98 140,-126 156,-104 128,-62 80,-34"), WithAlpha(Qt::white, .42));
  sheet.Flat(wing("44,18 80,42 106,44 96,24"), WithAlpha(Qt::white, .42));
  for (const auto& [x, y, size] :
       {std::tuple(170, -116, 9.), std::tuple(164, -84, 7.), std::tuple(118, 46, 6.)})
    sheet.Flat(Ellipse(wing.x + wing.side * wing.size * x, wing.y + wing.size * y, size, size), Qt::white);
}

}  // namespace

void Cape(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette(
          "-30,-118! 30,-118! 46,-70 40,-22! 10,-30 -14,-12! -44,-24 -74,-6! -88,-24 -112,-18! -98,-56 "
          "-64,-96"),
      outfit.backColour, kBig);
  for (const char* fold : {"-40,-100 -62,-60 -70,-16", "-14,-100 -22,-60 -18,-24"})
    sheet.Line(Silhouette(fold, false), WithAlpha(Dark(outfit.backColour, 1.3), .6), 4);
}

void RoyalCape(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-40,-118! 44,-118! 76,-70 92,-4! 40,-12 -10,0! -70,-10 -136,2! -128,-50 -86,-100"),
              outfit.backColour, kBig);
  for (const char* fold : {"-50,-100 -84,-60 -96,-20", "-14,-100 -30,-60 -30,-20", "40,-100 56,-60 58,-24"})
    sheet.Line(Silhouette(fold, false), WithAlpha(Dark(outfit.backColour, 1.3), .6), 4);
  sheet.Shape(Silhouette("-140,-14! -70,-26 -10,-14! 40,-26 94,-18! 98,4! 40,-2 -10,10! -70,0 -146,12!"),
              "#fffaf0", {.2, .08, 3});
  for (int x : {-112, -76, -36, 6, 44, 76}) sheet.Flat(Ellipse(x, -4 + (x % 3), 3.5, 6), kInk);
  sheet.Shape(Silhouette("-66,-118 -40,-134 0,-138 44,-134 66,-116 40,-96 -40,-96"), "#fffaf0", {.2, .08, 3});
}

void Scarf(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("-20,-126! -70,-130 -110,-108 -160,-128! -150,-92 -170,-70! -118,-74 -70,-88 -20,-92!"),
      outfit.backColour, {.14, .06, 3.5});
}

void FeatherWings(Sheet& sheet, const Outfit& outfit) {
  FeatherWing(sheet, {70, -112, 1, .9}, Mix(outfit.backColour, "#c9c2ea", .4));
  FeatherWing(sheet, {-60, -112, -1, 1.1}, outfit.backColour);
}

void BatWings(Sheet& sheet, const Outfit& outfit) {
  BatWing(sheet, {44, -100, 1, 1}, Mix(outfit.backColour, kInk, .2));
  BatWing(sheet, {-44, -100, -1, 1.1}, outfit.backColour);
}

void FairyWings(Sheet& sheet, const Outfit& outfit) {
  FairyWing(sheet, {40, -90, 1, .9}, Mix(outfit.backColour, "#b8a8ff", .3));
  FairyWing(sheet, {-40, -90, -1, 1.05}, outfit.backColour);
}

void GiftSack(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-36,-130! -80,-140 -142,-118 -172,-66 -152,-14 -92,-4 -40,-20 -20,-70"),
              outfit.backColour, {.12, .05, 3.5});
  sheet.Shape(Silhouette("-112,-122! -156,-104! -136,-146! -98,-152!"), outfit.trim, kSmall);
  sheet.Line(Silhouette("-130,-90 -136,-60 -122,-32", false), WithAlpha(Dark(outfit.backColour, 1.4), .6), 4);
  sheet.Shape(Star(-92, -58, 24, 5, .55), outfit.trim, kSmall);
}

void Halo(Sheet& sheet, const Outfit&) {
  sheet.Glow(0, -388, 90, "#ffe27a", .7, .4);
  const Path ring = Ellipse(0, -388, 62, 18);
  sheet.Line(ring, Mix("#b86a10", kInk, .3), 15);
  sheet.Line(ring, "#ffd23f", 9);
  sheet.Line(Silhouette("-50,-396 -20,-405 20,-405", false), "#fff7cf", 4);
}

void SunDisc(Sheet& sheet, const Outfit& outfit) {
  sheet.Glow(0, -250, 210, outfit.jewel, .5);
  for (int i = 0; i < 16; ++i) {
    const char* ray = i % 2 ? "-11,-150! 0,-176! 11,-150!" : "-15,-150! 0,-204! 15,-150!";
    sheet.Shape(Moved(Silhouette(ray), 0, -250, i * 22.5), kGold, kSmall);
  }
  const Path ring = Ellipse(0, -250, 154, 154).subtracted(Ellipse(0, -250, 136, 136));
  sheet.Shape(ring, kGold, {.02, .02, 3});
}

void BushyTail(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("-20,-40! -70,-20 -140,-40 -186,-110 -170,-176! -130,-150 -96,-120 -60,-90 -20,-66!"),
      outfit.tailColour, {.12, .06, 3.5});
  sheet.Shape(Silhouette("-170,-176! -188,-120 -172,-92! -150,-100 -142,-116! -132,-120 -122,-142"),
              Mix(outfit.tailColour, "#fff6ea", .85), {.12, .06, 3});
}

void DevilTail(Sheet& sheet, const Outfit& outfit) {
  const Path tail = Silhouette("-20,-40 -70,-16 -112,-40 -120,-84", false);
  sheet.Line(tail, kInk, 15);
  sheet.Line(tail, outfit.tailColour, 9);
  sheet.Shape(Silhouette("-120,-132! -146,-92! -120,-80 -94,-92!"), outfit.tailColour, {.2, .1, 3.5});
}

void CatTail(Sheet& sheet, const Outfit& outfit) {
  const Path tail = Silhouette("-20,-40 -74,-14 -124,-32 -138,-80 -112,-118 -88,-104", false);
  sheet.Line(tail, Mix(Dark(outfit.tailColour, 1.9), kInk, .6), 27);
  sheet.Line(tail, outfit.tailColour, 20);
  sheet.Line(Silhouette("-58,-26 -112,-42 -126,-80", false), WithAlpha(Light(outfit.tailColour, 2), .6), 4);
  sheet.Line(Silhouette("-112,-118 -92,-106", false), Mix(outfit.tailColour, Qt::white, .8), 18);
}

void DragonTail(Sheet& sheet, const Outfit& outfit) {
  for (const auto& [x, y, degrees] :
       {std::tuple(-84, -52, -8), std::tuple(-122, -62, -24), std::tuple(-154, -86, -46)})
    sheet.Shape(Moved(Silhouette("-14,6! -4,-26! 14,6!"), x, y, degrees), outfit.trim, kSmall);
  sheet.Shape(
      Silhouette("-16,-72! -70,-56 -130,-62 -168,-98 -190,-142! -196,-80 -168,-30 -110,-8 -50,-14 -16,-26!"),
      outfit.tailColour, {.12, .06, 3.5});
}

void KiteShield(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("64,-120! 96,-108 124,-112! 128,-70 98,-18! 66,-60"), outfit.trim, {.12, .05, 3.5});
  sheet.Shape(Silhouette("71,-108! 96,-98 117,-102! 119,-70 98,-34! 74,-64"), outfit.main, {.14, .07, 2.5});
  sheet.Shape(Silhouette("96,-94! 106,-74 97,-50! 86,-74"), outfit.second, {.2, .1, 2.5, .5});
}

void RoundShield(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Ellipse(86, -64, 40, 46), outfit.trim, {.14, .07, 3.5});
  sheet.Shape(Ellipse(87, -64, 30, 36), outfit.main, {.16, .07, 2.5});
  sheet.Shape(Ellipse(88, -64, 11, 13), outfit.trim, {.2, .1, 3, .7});
}

}  // namespace Tessera::Art
