// Hats that only partners wear.
#include "art/companions/partner_pieces.h"
#include "art/hero/hat_shading.h"
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

void Place(Sheet& sheet, const char* points, Point at, double degrees, QColor colour, double scale = 1,
           Shading shading = kMiddle) {
  sheet.Shape(Moved(Silhouette(points), at.x(), at.y(), degrees, scale, scale), colour, shading);
}

void Lines(Sheet& sheet, QColor colour, std::initializer_list<const char*> lines) {
  for (const char* line : lines) sheet.Line(Silhouette(line, false), WithAlpha(Dark(colour, 1.5), .6), 4);
}

}  // namespace

// A brush of horsehair from ear to ear over a helmet with cheek guards.
void CrestedHelmet(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("-138,-250! -178,-326 -160,-404 -88,-460 6,-478 100,-460 170,-404 188,-326 148,-250! "
                 "100,-300 4,-320 -92,-300"),
      outfit.main, kBig);
  Lines(sheet, outfit.main,
        {"-130,-310! -162,-350!", "-104,-330! -132,-396!", "-68,-344! -84,-436!", "-30,-352! -36,-456!",
         "6,-354! 6,-462!", "42,-352! 48,-456!", "80,-344! 96,-436!", "116,-330! 144,-396!",
         "142,-310! 174,-350!"});
  sheet.Shape(
      Silhouette("4,-362 84,-344 128,-276 132,-200 116,-120! 84,-140 96,-206! 60,-240 6,-214! -56,-240 "
                 "-70,-190 -44,-116! -92,-112 -128,-156 -136,-220 -118,-290 -76,-344"),
      outfit.second, kBig);
  sheet.Shape(Silhouette("-134,-262! -60,-290 6,-266 70,-290 132,-262! 130,-236! 66,-262 6,-216! -54,-262 "
                         "-136,-236!"),
              outfit.trim, kSmall);
  sheet.Shape(Silhouette("6,-300! 22,-274 6,-244! -10,-274"), outfit.jewel, kGem);
}

// A whole blossom, worn upside down.
void BlossomCap(Sheet& sheet, const Outfit& outfit) {
  const Point top(4, -372);
  for (double degrees : {64., -64., 36., -36., 0.})
    Place(sheet, "-14,0! -58,50 -62,112 -34,150 -14,138! 0,150 14,138! 34,150 62,112 58,50 14,0!", top,
          degrees, degrees == 0 ? Light(outfit.main, 1.4) : outfit.main, 1, kBig);
  for (double degrees : {-80., 80., -40., 40., 0.})
    Place(sheet, "-10,-10! -18,24 0,58! 18,24 10,-10!", top, degrees, outfit.backColour);
  const Path stem = Silhouette("4,-376! 0,-404 26,-426!", false);
  sheet.Line(stem, kInk, 24);
  sheet.Line(stem, outfit.backColour, 15);
}

// Small wings of a bat on a dark band.
void BatBand(Sheet& sheet, const Outfit& outfit) {
  for (int side : {-1, 1}) {
    const auto wing = [&](const char* points, bool closed) {
      return Moved(Silhouette(points, closed), side * 96 + 4, -282, 0, side * 1.15, 1.15);
    };
    sheet.Shape(wing("-14,18! -8,-34 14,-76! 28,-62 44,-96 104,-126! 96,-92 112,-58! 84,-66 82,-34! 58,-42 "
                     "50,-8! 30,-14 16,22!",
                     true),
                outfit.backColour, kMiddle);
    for (const char* bone : {"0,4! 40,-60 94,-114!", "4,6! 44,-40 78,-42!"})
      sheet.Line(wing(bone, false), outfit.trim, 5);
  }
  sheet.Shape(Silhouette("-120,-262! -80,-310 4,-332 88,-310 128,-262! 82,-288 4,-304 -74,-288"), outfit.main,
              kSmall);
  sheet.Shape(Silhouette("4,-346! 24,-318 4,-286! -16,-318"), outfit.trim, kGem);
}

// Golden leaves that rise towards the brow.
void LaurelWreath(Sheet& sheet, const Outfit& outfit) {
  const std::tuple<double, double, double> leaves[] = {
      {122, -214, 62}, {116, -254, 50}, {98, -290, 38}, {70, -316, 26}, {36, -332, 12}};
  for (const auto& [x, y, lean] : leaves)
    for (int side : {-1, 1})
      Place(sheet, "0,14! -24,-24 0,-86! 24,-24", {4 + side * x, y}, side * lean,
            x > 100 ? Dark(outfit.trim, .4) : outfit.trim);
  sheet.Shape(Star(4, -330, 44, 8, .6), outfit.second, kMiddle);
  sheet.Shape(Ellipse(4, -330, 17, 17), outfit.jewel, kGem);
}

// A close cap that carries the moon and a pearl of light.
void MoonCap(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Ellipse(4, -426, 82, 82).subtracted(Ellipse(4, -458, 66, 66)), outfit.trim, kMiddle);
  sheet.Shape(Ellipse(4, -440, 32, 32), outfit.jewel, kGem);
  sheet.Shape(Silhouette("-134,-236! -134,-300 -76,-352 4,-364 84,-352 140,-300 140,-236! 4,-262"),
              outfit.main, kBig);
  for (const auto& [x, y, size] :
       {std::tuple(-74, -300, 14), std::tuple(-16, -322, 10), std::tuple(78, -306, 13)})
    sheet.Flat(Star(x, y, size, 4, .35), Light(outfit.trim));
  sheet.Shape(Silhouette("-144,-252! 4,-286 150,-252! 146,-216! 4,-246 -142,-216!"), outfit.trim, kSmall);
}

// A tall hat of thick fur with flaps over the ears.
void FurHat(Sheet& sheet, const Outfit& outfit) {
  const QColor fur = outfit.main;
  for (int side : {-1, 1})
    sheet.Shape(Moved(Silhouette("-26,-20! 30,-30 50,10 46,60! 34,78! 22,72! 8,96! -6,74! -22,78! -34,40"),
                      side * 112 + 4, -222, 0, side, 1),
                fur, kMiddle);
  sheet.Shape(Silhouette("-116,-300! -128,-380 -96,-424 4,-438 104,-424 136,-380 124,-300!"), outfit.second,
              kBig);
  sheet.Shape(Silhouette("-146,-230! -172,-250 -158,-276! -176,-306 -144,-326! -136,-354 -96,-346! -70,-370 "
                         "-36,-354! -4,-376 26,-356! 62,-374 90,-350! 130,-360 142,-330! 180,-312 166,-282! "
                         "182,-254 152,-232! 80,-250 4,-256 -74,-248"),
              fur, kBig);
  sheet.Shape(Star(4, -306, 40, 8, .5), outfit.jewel, kSmall);
}

// A raven looks out over the brow.
void RavenHood(Sheet& sheet, const Outfit& outfit) {
  const QColor feathers = Light(outfit.main, .8);
  sheet.Shape(Silhouette("84,-344! 158,-348 212,-312 226,-242! 190,-272 96,-268!"), "#ffc04a", kMiddle);
  sheet.Line(Silhouette("104,-300! 160,-304 208,-274!", false), Dark("#ffc04a", 1.6), 5);
  sheet.Shape(
      Silhouette(
          "122,-250! 60,-268 -6,-272 -56,-252 -80,-200 -64,-112! -92,-96! -104,-122! -134,-106! -138,-144! "
          "-170,-138! -160,-178! -194,-186! -168,-218! -204,-240! -168,-262! -198,-296! -154,-302! "
          "-172,-348! -120,-340! -116,-388! -70,-366 0,-384 70,-374 120,-336 134,-290"),
      feathers, kBig);
  Lines(sheet, feathers,
        {"-120,-300! -96,-270 -92,-236!", "-130,-230! -108,-212 -102,-180!", "-84,-346! -56,-318 -50,-292!"});
  sheet.Shape(Ellipse(72, -318, 25, 25), "#fff4c8", {.1, .05, 4});
  sheet.Flat(Ellipse(80, -316, 11, 13), kInk);
  sheet.Line(Silhouette("40,-350! 104,-334!", false), kInk, 9);
}

// A witch's hat under a sunflower as large as a face.
void SunflowerHat(Sheet& sheet, const Outfit& outfit) {
  WitchHat(sheet, outfit);
  const Point heart(-74, -296);
  for (int petal = 0; petal < 12; ++petal)
    Place(sheet, "-10,-30! -22,-62 0,-92! 22,-62 10,-30!", heart, petal * 30, "#ffc82e");
  sheet.Shape(Ellipse(heart.x(), heart.y(), 42, 42), "#9a5a34", kMiddle);
  for (int seed = 0; seed < 7; ++seed)
    sheet.Flat(Moved(Ellipse(0, seed ? -23 : 0, 6, 6), heart.x(), heart.y(), seed * 60), QColor("#ffd98a"));
}

// A wide beret, pulled over one ear.
void Beret(Sheet& sheet, const Outfit& outfit) {
  const Path stalk = Silhouette("-44,-386! -40,-412 -20,-424!", false);
  sheet.Line(stalk, kInk, 22);
  sheet.Line(stalk, outfit.main, 13);
  sheet.Shape(
      Silhouette("-120,-250! -186,-262 -212,-310 -172,-366 -70,-398 50,-384 126,-334 138,-262! 60,-286 "
                 "-40,-276"),
      outfit.main, kBig);
  Lines(sheet, outfit.main, {"-60,-372! -130,-350 -168,-306!", "-20,-374! 50,-352 96,-304!"});
  sheet.Shape(Silhouette("-126,-262! -50,-288 50,-298 138,-274! 136,-244! 50,-268 -50,-258 -124,-232!"),
              outfit.second, kSmall);
  sheet.Shape(Star(74, -302, 40, 5, .56, 10), outfit.trim, kMiddle);
  sheet.Shape(Ellipse(74, -302, 12, 12), outfit.jewel, kGem);
}

// A hood under a great bow.
void BowHood(Sheet& sheet, const Outfit& outfit) {
  RangerHood(sheet, outfit);
  for (int side : {-1, 1})
    sheet.Shape(Moved(Silhouette("0,-8! 30,-56 96,-74 112,-20! 104,36 40,40 0,10!"), -30, -350, -12, side),
                outfit.trim, kMiddle);
  sheet.Shape(Ellipse(-30, -350, 26, 28), Dark(outfit.trim, .6), kSmall);
}

}  // namespace Tessera::Art
