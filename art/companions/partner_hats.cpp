// Hats that only partners wear. Some are built on the hero's hats (art/hero/hats.cpp).
#include "art/companions/partner_pieces.h"
#include "art/hero/headwear.h"
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

const QColor kGold = "#ffc83a";

void Place(Sheet& sheet, const char* points, Point at, double degrees, QColor colour, double scale = 1,
           Shading shading = kMiddle) {
  sheet.Shape(Moved(Silhouette(points), at.x(), at.y(), degrees, scale, scale), colour, shading);
}

void Rose(Sheet& sheet, double x, double y, double size, QColor colour) {
  sheet.Shape(Moved(Star(0, 0, 30, 6, .82), x, y, 12, size, size), colour, kMiddle);
  sheet.Shape(Moved(Star(0, 0, 19, 5, .8), x, y, 40, size, size), Light(colour, .5), kSmall);
  sheet.Line(Moved(Silhouette("-8,2 0,-8 8,0 2,7 -3,2", false), x, y, 0, size, size), Dark(colour, 1.6), 3);
}

void Bell(Sheet& sheet, double x, double y) {
  sheet.Shape(Ellipse(x, y, 17, 17), kGold, kGem);
  sheet.Line(Silhouette(QString("%1,%3! %2,%3!").arg(x - 9).arg(x + 9).arg(y + 4), false), kInk, 3.5);
}

}  // namespace

void CookingPot(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-108,-318! -196,-364 -232,-362 -238,-342 -210,-328! -112,-284!"), "#9a5a3c",
              kMiddle);
  sheet.Shape(
      Silhouette("-116,-250! -118,-344 -100,-384 -70,-394! 6,-402 82,-394! 114,-384 130,-344 128,-250! "
                 "6,-230"),
      outfit.second, kBig);
  Shine(sheet, outfit.second, {"-88,-350 -84,-310 -86,-290"});
  sheet.Shape(Silhouette("-130,-268! 6,-250 142,-268! 142,-236! 6,-214 -130,-236!"), Light(outfit.second, .5),
              kMiddle);
  sheet.Shape(Ellipse(-106, -304, 13, 15), outfit.trim, kGem);
  Creases(sheet, outfit.second, {"56,-356! 70,-340! 62,-326!", "70,-340! 90,-336!"}, 4);
}

void Bandana(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-112,-262! -160,-306 -214,-304! -202,-278 -218,-250! -164,-246 -112,-244!"),
              outfit.backColour, kMiddle);
  sheet.Shape(
      Silhouette("-112,-254! -150,-236 -180,-190 -212,-182! -186,-158 -182,-136! -140,-164 -104,-232!"),
      outfit.backColour, kMiddle);
  const Path cloth =
      Silhouette("-130,-226! -134,-296 -84,-346 6,-356 92,-336 130,-266 130,-232! 60,-258 -10,-260 -70,-248");
  sheet.Shape(cloth, outfit.backColour, kBig);
  for (const auto& [x, y] : {std::pair(-92, -286), std::pair(-44, -322), std::pair(-30, -276),
                             std::pair(18, -314), std::pair(54, -280), std::pair(88, -312)})
    sheet.Flat(Ellipse(x, y, 10, 9).intersected(cloth), outfit.second);
  sheet.Shape(Ellipse(-114, -250, 18, 20), outfit.backColour, kSmall);
}

void Veil(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("0,-356 88,-334 134,-264 142,-190 132,-112 146,-58! 106,-72! 106,-150 106,-212 60,-262 "
                 "0,-270 -58,-252 -84,-204 -80,-140 -68,-62! -104,-36! -136,-60! -166,-40! -152,-150 "
                 "-148,-250 -92,-336"),
      outfit.second, kBig);
  Creases(sheet, outfit.second, {"-102,-60 -112,-140 -112,-220", "-134,-70 -136,-160 -126,-240"}, 4);
  const Path edge = Silhouette("106,-100! 106,-212 60,-262 0,-270 -58,-252 -84,-204 -78,-110!", false);
  sheet.Line(edge, Mix(Dark(outfit.trim, 1.6), kInk, .5), 15);
  sheet.Line(edge, outfit.trim, 9);
  sheet.Shape(Star(6, -282, 30, 4, .42), outfit.jewel, kGem);
}

void Goggles(Sheet& sheet, const Outfit& outfit) {
  const Path strap = Silhouette("-130,-246! -64,-290 6,-296 76,-290 126,-252!", false);
  sheet.Line(strap, kInk, 25);
  sheet.Line(strap, "#8a5238", 17);
  for (int x : {-30, 52}) {
    sheet.Shape(Ellipse(x, -296, 44, 40), outfit.trim, kMiddle);
    sheet.Shape(Ellipse(x, -296, 30, 27), outfit.jewel, {.15, .05, 3, 1});
  }
  sheet.Shape(RoundedBox(2, -304, 18, 15, 6), outfit.trim, kSmall);
}

void AviatorCap(Sheet& sheet, const Outfit& outfit) {
  LeatherCap(sheet, outfit);
  sheet.Shape(Silhouette("-134,-210! -70,-214! -56,-160 -74,-110 -104,-96 -136,-122 -146,-168"), "#fff2dc",
              kMiddle);
  Goggles(sheet, outfit);
}

void SedgeHat(Sheet& sheet, const Outfit& outfit) {
  sheet.Line(Silhouette("-104,-250 -96,-150 -20,-112", false), outfit.trim, 7);
  const Path hat = Silhouette("6,-438! 60,-380 214,-262! 120,-236 6,-230 -110,-236 -202,-262! -48,-380");
  const QColor straw = "#f2cc78";
  sheet.Shape(hat, straw, kBig);
  Creases(sheet, straw,
          {"6,-430! -130,-244!", "6,-430! -66,-236!", "6,-430! 0,-232!", "6,-430! 70,-236!",
           "6,-430! 140,-244!"});
  Creases(sheet, straw, {"-116,-316 6,-300 128,-316", "-58,-366 6,-354 70,-366"});
  sheet.Shape(Silhouette("-30,-396! 6,-386 42,-396! 6,-446!"), outfit.trim, kMiddle);
}

void Turban(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-104,-280! -150,-250 -172,-180 -160,-96! -134,-116 -112,-100! -92,-160 -88,-240!"),
              outfit.second, kMiddle);
  sheet.Shape(Moved(Silhouette("0,0! -30,-40 -34,-96 -4,-150! 34,-116 36,-70 14,-20"), 12, -350, 14),
              outfit.backColour, kMiddle);
  sheet.Shape(Silhouette("-134,-236! -166,-300 -122,-372 6,-398 130,-372 168,-304 138,-236! 70,-262 6,-256 "
                         "-64,-254"),
              outfit.second, kBig);
  Creases(sheet, outfit.second,
          {"-150,-290 -70,-290 6,-262", "-136,-340 -50,-340 6,-288", "-70,-384 -20,-360 6,-320",
           "160,-290 76,-290 10,-262", "146,-342 60,-340 10,-288", "84,-384 34,-360 10,-320"},
          4.5);
  sheet.Shape(Silhouette("6,-352! 32,-312 6,-272! -20,-312"), outfit.trim, kMiddle);
  sheet.Shape(Ellipse(6, -312, 14, 17), outfit.jewel, kGem);
}

void JesterCap(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-44,-330! -40,-400 0,-452 66,-464! 44,-420 46,-380 58,-330!"), outfit.second,
              kMiddle);
  sheet.Shape(Silhouette("-130,-240! -140,-290 -176,-322 -218,-290! -226,-362 -162,-408 -90,-390 -30,-360 "
                         "6,-336! 6,-250 -60,-256"),
              outfit.main, kBig);
  sheet.Shape(Silhouette("138,-244! 148,-290 184,-322 226,-290! 234,-362 170,-408 98,-390 38,-360 6,-336! "
                         "6,-250 68,-258"),
              outfit.trim, kBig);
  for (const auto& [x, y] : {std::pair(-218, -278), std::pair(226, -278), std::pair(72, -462)})
    Bell(sheet, x, y);
  sheet.Shape(Silhouette("-134,-258! -66,-278 6,-282 72,-278 138,-260! 132,-228! 104,-212! 84,-248! 46,-222! "
                         "22,-256! -14,-222! -36,-254! -74,-218! -94,-244! -130,-206!"),
              outfit.second, kMiddle);
}

void BellHelmet(Sheet& sheet, const Outfit& outfit) {
  const Path loop = Ellipse(6, -416, 24, 24);
  sheet.Line(loop, kInk, 20);
  sheet.Line(loop, outfit.trim, 12);
  sheet.Shape(Silhouette("-156,-236! -122,-262 -112,-326 -76,-386 6,-404 90,-386 124,-326 134,-262 168,-236! "
                         "90,-220 6,-214 -80,-220"),
              outfit.trim, {.08, .04, 3.5, .35});
  for (const char* band : {"-120,-270 6,-252 132,-270", "-112,-328 6,-312 122,-328"}) {
    sheet.Line(Silhouette(band, false), Dark(outfit.trim, 1.4), 9);
    sheet.Line(Silhouette(band, false), Light(outfit.trim, 1.5), 4);
  }
  for (int x : {-64, 6, 76}) sheet.Shape(Star(x, x == 6 ? -284 : -290, 15, 4, .5), outfit.jewel, kSmall);
}

void RoseHat(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-90,-280! -96,-350 -60,-396 6,-404 76,-394 108,-350 102,-280! 6,-262"), outfit.main,
              kBig);
  sheet.Shape(Silhouette("-94,-318! 6,-300 106,-318! 104,-280! 6,-262 -92,-280!"), outfit.second, kMiddle);
  sheet.Shape(
      Silhouette("-216,-236 -170,-284 -90,-296 6,-276 104,-298 180,-290 222,-250 160,-230 90,-244 6,-230 "
                 "-80,-240 -150,-206"),
      outfit.main, kMiddle);
  for (int side : {-1, 1})
    sheet.Shape(Moved(Silhouette("0,0! 20,-22 50,-12! 26,10"), -70, -302, side < 0 ? 170 : -40, 1.2, 1.2),
                "#4fae4a", kSmall);
  Rose(sheet, -106, -306, .95, outfit.trim);
  Rose(sheet, -58, -318, 1.35, outfit.trim);
  Rose(sheet, -10, -300, .85, Light(outfit.trim, 1.2));
}

void PlumedHat(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-84,-284! -82,-364 6,-384 96,-364 100,-284! 6,-268"), outfit.main, kBig);
  sheet.Shape(Silhouette("-88,-322! 6,-304 102,-322! 102,-282! 6,-264 -88,-282!"), outfit.trim, kMiddle);
  sheet.Shape(Silhouette("-192,-236! -170,-286 -90,-292 6,-268 110,-286 170,-330 222,-322! 212,-262 130,-226 "
                         "6,-224 -90,-244"),
              outfit.main, kMiddle);
  sheet.Shape(Silhouette("70,-300! 60,-380 -10,-440 -110,-446 -196,-398 -232,-310! -204,-326 -190,-318! "
                         "-194,-296 -178,-274! -160,-314 -136,-318! -136,-300 -122,-288! -104,-336 -70,-340! "
                         "-62,-322 -50,-314! -30,-346 0,-330 40,-290"),
              outfit.backColour, kBig);
  Creases(sheet, outfit.backColour, {"60,-306 30,-370 -50,-402 -130,-390 -196,-340"}, 4.5);
  sheet.Shape(Ellipse(62, -302, 19, 19), outfit.jewel, kGem);
}

// A helmet with cheek guards and a crest of horsehair from ear to ear.
void CrestedHelmet(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("-138,-250! -178,-326 -160,-404 -88,-460 6,-478 100,-460 170,-404 188,-326 148,-250! "
                 "100,-300 4,-320 -92,-300"),
      outfit.main, kBig);
  Creases(sheet, outfit.main,
          {"-130,-310! -162,-350!", "-104,-330! -132,-396!", "-68,-344! -84,-436!", "-30,-352! -36,-456!",
           "6,-354! 6,-462!", "42,-352! 48,-456!", "80,-344! 96,-436!", "116,-330! 144,-396!",
           "142,-310! 174,-350!"},
          4);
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

// A crown of golden leaves with a jewel above the brow.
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

// A close-fitting cap with a crescent moon and a shining pearl.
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

// A hood shaped like a raven that looks out over the forehead.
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
  Creases(
      sheet, feathers,
      {"-120,-300! -96,-270 -92,-236!", "-130,-230! -108,-212 -102,-180!", "-84,-346! -56,-318 -50,-292!"},
      4);
  sheet.Shape(Ellipse(72, -318, 25, 25), "#fff4c8", {.1, .05, 4});
  sheet.Flat(Ellipse(80, -316, 11, 13), kInk);
  sheet.Line(Silhouette("40,-350! 104,-334!", false), kInk, 9);
}

// A witch's hat with a large sunflower.
void SunflowerHat(Sheet& sheet, const Outfit& outfit) {
  WitchHat(sheet, outfit);
  const Point heart(-74, -296);
  for (int petal = 0; petal < 12; ++petal)
    Place(sheet, "-10,-30! -22,-62 0,-92! 22,-62 10,-30!", heart, petal * 30, "#ffc82e");
  sheet.Shape(Ellipse(heart.x(), heart.y(), 42, 42), "#9a5a34", kMiddle);
  for (int seed = 0; seed < 7; ++seed)
    sheet.Flat(Moved(Ellipse(0, seed ? -23 : 0, 6, 6), heart.x(), heart.y(), seed * 60), QColor("#ffd98a"));
}

// A wide beret that leans to one side.
void Beret(Sheet& sheet, const Outfit& outfit) {
  const Path stalk = Silhouette("-44,-386! -40,-412 -20,-424!", false);
  sheet.Line(stalk, kInk, 22);
  sheet.Line(stalk, outfit.main, 13);
  sheet.Shape(
      Silhouette("-120,-250! -186,-262 -212,-310 -172,-366 -70,-398 50,-384 126,-334 138,-262! 60,-286 "
                 "-40,-276"),
      outfit.main, kBig);
  Creases(sheet, outfit.main, {"-60,-372! -130,-350 -168,-306!", "-20,-374! 50,-352 96,-304!"}, 4);
  sheet.Shape(Silhouette("-126,-262! -50,-288 50,-298 138,-274! 136,-244! 50,-268 -50,-258 -124,-232!"),
              outfit.second, kSmall);
  sheet.Shape(Star(74, -302, 40, 5, .56, 10), outfit.trim, kMiddle);
  sheet.Shape(Ellipse(74, -302, 12, 12), outfit.jewel, kGem);
}

// A hood with a large ribbon bow.
void BowHood(Sheet& sheet, const Outfit& outfit) {
  RangerHood(sheet, outfit);
  for (int side : {-1, 1})
    sheet.Shape(Moved(Silhouette("0,-8! 30,-56 96,-74 112,-20! 104,36 40,40 0,10!"), -30, -350, -12, side),
                outfit.trim, kMiddle);
  sheet.Shape(Ellipse(-30, -350, 26, 28), Dark(outfit.trim, .6), kSmall);
}

}  // namespace Tessera::Art
