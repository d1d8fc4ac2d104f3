// Hats, helmets, ears and horns. They are painted over the hair.
#include "art/hero/headwear.h"
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

const QColor kGold = "#ffc83a";
const QColor kBone = "#fff0d6";

void Ears(Sheet& sheet, const char* outside, const char* inside, double x, double y, double lean,
          QColor colour, QColor lining) {
  for (int side : {-1, 1}) {
    sheet.Shape(Moved(Silhouette(outside), side * x, y, side * lean), colour, {.12, .06, 3.5});
    sheet.Flat(Moved(Silhouette(inside), side * x, y, side * lean), lining);
  }
}

// A hood that wraps the head and leaves a window for the face.
void Hood(Sheet& sheet, QColor colour, QColor edge) {
  sheet.Shape(
      Silhouette("-58,-108! -112,-112 -148,-170 -150,-250 -112,-324 -40,-364 34,-364 102,-328 140,-262 "
                 "142,-190 118,-126! 106,-160 110,-212 98,-250 60,-274 0,-282 -58,-266 -86,-222 -84,-166!"),
      colour, kBig);
  const Path window = Silhouette(
      "118,-126! 106,-160 110,-212 98,-250 60,-274 0,-282 -58,-266 -86,-222 -84,-166 "
      "-58,-108!",
      false);
  sheet.Line(window, Mix(Dark(edge, 1.6), kInk, .5), 17);
  sheet.Line(window, edge, 11);
}

// The animal face on the front of a hood.
void HoodFace(Sheet& sheet, QColor nose) {
  for (int x : {-42, 54}) {
    sheet.Flat(Ellipse(x, -312, 9, 11), kInk);
    sheet.Flat(Ellipse(x - 3, -316, 3.5, 3.5), Qt::white);
  }
  sheet.Shape(Silhouette("-10,-312 6,-316 22,-312 6,-296!"), nose, kSmall);
}

void Feather(Sheet& sheet, QColor colour, double x, double y, double degrees, double size = 1) {
  sheet.Shape(Moved(Silhouette("0,0! -22,-30 -26,-76 -4,-128! 20,-104 24,-64! 14,-62 20,-44! 16,-18"), x, y,
                    degrees, size, size),
              colour, kMiddle);
  sheet.Line(Moved(Silhouette("0,-4! -4,-50 -2,-104", false), x, y, degrees, size, size),
             WithAlpha(Dark(colour, 1.4), .7), 3);
}

}  // namespace

void WitchHat(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-98,-268 -84,-340 -58,-392 -86,-430 -140,-424! -104,-470 -30,-462 22,-400 72,-330 "
                         "100,-272 0,-250"),
              outfit.main, {.10, .05, 3.5});
  sheet.Line(Silhouette("-56,-390 -20,-384 12,-396", false), WithAlpha(Dark(outfit.main, 1.5), .7), 4);
  sheet.Shape(Silhouette("-96,-292 0,-270 96,-296 102,-268 0,-238 -102,-264"), outfit.trim, kSmall);
  sheet.Shape(Silhouette("-166,-252 -100,-274 0,-256 104,-276 164,-262 120,-226 0,-212 -120,-222"),
              outfit.main, {.2, .1, 3.5});
  sheet.Shape(Star(6, -264, 27, 5, .55, 6), outfit.jewel, kGem);
  for (const auto& [x, y, size] :
       {std::tuple(-44, -330, 9), std::tuple(22, -350, 12), std::tuple(-24, -428, 8)})
    sheet.Flat(Star(x, y, size, 4, .35), WithAlpha(Light(outfit.trim), .95));
}

void HornedHelmet(Sheet& sheet, const Outfit& outfit) {
  Pair(sheet, "-18,-4! 4,-40! 44,-44 62,-108! 86,-50 62,-2 8,24!", 92, -282, outfit.second, kMiddle);
  sheet.Shape(
      Silhouette("0,-344 84,-322 124,-256 126,-200 112,-150! 98,-164 98,-210! 52,-226 44,-200! 34,-226 "
                 "-54,-212! -58,-160 -44,-122! -92,-118 -126,-156 -134,-216 -116,-284 -74,-326"),
      outfit.main, kBig);
  sheet.Shape(Silhouette("-126,-236 -60,-248 40,-262 124,-246 124,-218 46,-232 -56,-216 -130,-204"),
              outfit.trim, kSmall);
  sheet.Shape(Silhouette("24,-352! 50,-300 52,-222! 40,-198! 30,-222! 18,-300"), outfit.trim, {.15, .1, 3});
  sheet.Shape(Silhouette("38,-282! 50,-262 38,-240! 27,-262"), outfit.jewel, kGem);
}

void KnightHelmet(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("10,-342! -4,-400 -50,-424 -110,-412 -158,-372 -176,-312 -162,-264! -142,-288 -122,-296! "
                 "-120,-276 -108,-262! -92,-300 -50,-330"),
      outfit.backColour, kBig);
  for (const char* strand : {"-4,-360! -60,-386 -122,-356 -148,-300", "-14,-348! -70,-352 -104,-316"})
    sheet.Line(Silhouette(strand, false), WithAlpha(Dark(outfit.backColour, 1.4), .6), 3);
  sheet.Shape(
      Silhouette("0,-346 86,-324 126,-258 128,-196 108,-130! 96,-150 100,-212! 60,-232 -50,-222! -66,-170 "
                 "-46,-112! -96,-114 -130,-156 -136,-218 -118,-286 -74,-328"),
      outfit.second, kBig);
  sheet.Shape(Silhouette("-134,-250! -60,-276 50,-284 130,-262! 136,-226! 60,-246 -50,-236 -140,-212!"),
              outfit.main, {.14, .07, 3.5});
  for (int x : {-30, 0, 30, 60}) sheet.Line(Silhouette(QString("%1,-264! %1,-248!").arg(x), false), kInk, 5);
  sheet.Shape(Ellipse(-112, -232, 17, 19), outfit.trim, {.2, .12, 3, .5});
  sheet.Shape(Silhouette("6,-352! 30,-340 34,-286! 20,-276! 8,-286!"), outfit.trim, kSmall);
}

void WingedHelmet(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("0,-352 84,-330 124,-266 126,-236! 60,-254 6,-232! -50,-250 -132,-226! -130,-276 -80,-330"),
      outfit.second, kBig);
  Pair(sheet,
       "0,26! -12,-10 4,-64 44,-118 92,-142! 92,-112 80,-92! 94,-96 108,-92! 102,-66 82,-54! 94,-54 102,-46! "
       "90,-18 62,-8! 50,20 24,34",
       100, -262, "#ffffff", {.09, .05, 3.5});
  Pair(sheet, "8,16! 8,-18 30,-60 66,-92! 62,-62 52,-46! 66,-46 70,-40! 58,-20 44,-14! 32,10 20,18", 100,
       -262, outfit.trim, {.14, .08, 2.5});
  sheet.Shape(
      Silhouette(
          "-134,-252! -60,-274 6,-256 64,-278 128,-262! 128,-236! 64,-252 6,-224! -56,-248 -134,-224!"),
      outfit.trim, kSmall);
  sheet.Shape(Silhouette("6,-290! 20,-266 6,-238! -8,-266"), outfit.jewel, kGem);
}

void SamuraiHelmet(Sheet& sheet, const Outfit& outfit) {
  Pair(sheet, "6,-22! 42,-34 60,-6 66,44 58,86! 36,78 16,58! 14,20", 88, -226, Dark(outfit.main, .3),
       kMiddle);
  for (int side : {-1, 1})
    for (int y : {8, 36})
      sheet.Line(Moved(Silhouette(QString("16,%1! 40,%2 62,%1!").arg(y).arg(y - 4), false), side * 88 + 4,
                       -226, 0, side, 1),
                 outfit.trim, 5);
  sheet.Shape(
      Silhouette("0,-352 84,-330 126,-266 130,-234! 66,-252 6,-258 -54,-250 -134,-224! -130,-276 -82,-330"),
      outfit.main, kBig);
  for (const char* seam :
       {"-60,-340 -84,-300 -90,-246", "-24,-350 -34,-300 -34,-256", "70,-336 92,-300 98,-250"})
    sheet.Line(Silhouette(seam, false), WithAlpha(Dark(outfit.main, 1.5), .7), 4);
  sheet.Shape(
      Silhouette("-142,-236! -70,-262 6,-272 74,-264 140,-244! 126,-222! 66,-238 6,-244 -60,-236 -130,-208!"),
      outfit.trim, kSmall);
  sheet.Shape(
      Silhouette("6,-268! -50,-292 -92,-346 -98,-428! -64,-368 -26,-330 6,-322! 38,-330 76,-368 110,-428! "
                 "104,-346 62,-292"),
      kGold, {.12, .07, 3.5});
  sheet.Shape(Ellipse(6, -286, 20, 20), outfit.jewel, kGem);
}

void FoxEars(Sheet& sheet, const Outfit& outfit) {
  Ears(sheet, "-36,18! -30,-44 0,-96! 30,-44 36,18!", "-18,8! -14,-34 0,-66! 14,-34 18,8!", 64, -304, 16,
       outfit.hairColour, "#ffc4cc");
}

void CatEars(Sheet& sheet, const Outfit& outfit) {
  Ears(sheet, "-40,16! -40,-30 -20,-72! 20,-44 42,16!", "-22,6! -24,-24 -14,-46! 10,-28 22,6!", 66, -310, 10,
       outfit.hairColour, "#ff9db4");
  sheet.Shape(Silhouette("-92,-318! -126,-342 -128,-300 -92,-304! -62,-296 -58,-340"), outfit.trim, kSmall);
  sheet.Shape(Ellipse(-92, -310, 13, 13), kGold, {.2, .1, 3, .7});
}

void RabbitHood(Sheet& sheet, const Outfit& outfit) {
  Ears(sheet, "-26,24! -40,-50 -26,-118 0,-132 26,-118 38,-50 24,24!",
       "-12,10! -22,-48 -12,-98 0,-108 12,-98 20,-48 12,10!", 52, -338, 14, outfit.main, outfit.trim);
  Hood(sheet, outfit.main, outfit.second);
  HoodFace(sheet, outfit.trim);
}

void BearHood(Sheet& sheet, const Outfit& outfit) {
  for (int x : {-92, 98}) {
    sheet.Shape(Ellipse(x, -344, 38, 38), outfit.main, kMiddle);
    sheet.Shape(Ellipse(x, -340, 20, 20), outfit.second, kSmall);
  }
  Hood(sheet, outfit.main, outfit.second);
  sheet.Shape(Ellipse(6, -298, 36, 22), outfit.second, kSmall);
  HoodFace(sheet, "#5a3040");
}

void WolfHood(Sheet& sheet, const Outfit& outfit) {
  Ears(sheet, "-38,20! -34,-40 -8,-100! 28,-44 38,20!", "-18,8! -18,-32 -6,-64! 12,-30 18,8!", 76, -326, 18,
       outfit.main, outfit.second);
  Hood(sheet, outfit.main, outfit.second);
  sheet.Shape(Silhouette("-46,-322! 6,-346 58,-322! 50,-280 6,-262 -38,-280"), Light(outfit.main, .7),
              kMiddle);
  for (const char* eye : {"-58,-326! -24,-314! -50,-306!", "70,-326! 36,-314! 62,-306!"})
    sheet.Flat(Silhouette(eye), outfit.jewel);
  sheet.Shape(Silhouette("-12,-292 6,-298 24,-292 6,-274!"), "#3a2440", kSmall);
  for (int x : {-52, -26, 36, 62})
    sheet.Shape(Moved(Silhouette("-9,-4! 9,-4! 0,22!"), x, -268), Qt::white, {.1, .1, 2.5});
}

void RangerHood(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-40,-358! -110,-368 -160,-344 -196,-290! -140,-300 -110,-270"), outfit.main,
              kMiddle);
  Hood(sheet, outfit.main, outfit.trim);
  for (const auto& [x, y, degrees] : {std::tuple(-62, -308, -46), std::tuple(-40, -322, 4)}) {
    sheet.Shape(Moved(Silhouette("0,8! -20,-16 -14,-46 0,-62! 14,-46 20,-16"), x, y, degrees), outfit.jewel,
                kSmall);
    sheet.Line(Moved(Silhouette("0,4! 0,-44!", false), x, y, degrees), WithAlpha(Dark(outfit.jewel, 1.4), .7),
               3);
  }
}

void DragonHorns(Sheet& sheet, const Outfit& outfit) {
  for (int side : {-1, 1}) {
    const double x = side * 72 + 4;
    sheet.Shape(Moved(Silhouette("-22,10! -20,-40 6,-76 52,-92 88,-124! 92,-76 72,-38 34,-18 22,10!"), x,
                      -306, 0, side),
                outfit.trim, kMiddle);
    for (const char* ring : {"-18,-18 2,-14 24,-12", "-6,-48 12,-38 36,-34", "22,-78 34,-62 52,-52"})
      sheet.Line(Moved(Silhouette(ring, false), x, -306, 0, side), WithAlpha(Dark(outfit.trim, 1.6), .65), 4);
  }
  for (const auto& [x, y, size] :
       {std::tuple(6, -326, 1.), std::tuple(-26, -326, .8), std::tuple(38, -324, .8)})
    sheet.Shape(Moved(Silhouette("-14,12! 0,-34! 14,12!"), x, y, 0, size, size), outfit.trim, kMiddle);
}

void Antlers(Sheet& sheet, const Outfit& outfit) {
  Pair(sheet,
       "-10,8! -8,-34 10,-62! -14,-84 -22,-116! 0,-106 18,-88! 26,-104 24,-136! 44,-116 46,-84! 64,-88 "
       "80,-106! "
       "80,-76 56,-54 30,-44 12,8!",
       56, -318, "#c98a5a", kMiddle);
  const QColor flowers[] = {outfit.trim, "#ffffff", outfit.jewel, outfit.trim, "#ffffff"};
  for (int i = 0; i < 5; ++i) {
    const double x = -98 + i * 50, y = -272 - 34 * std::sin((i + .4) * M_PI / 4.8);
    for (int side : {-1, 1})
      sheet.Shape(Moved(Silhouette("0,0! 16,-14 36,-6! 18,8"), x, y, side < 0 ? 160 : 20), "#59c24f", kSmall);
    sheet.Shape(Star(x, y, 22, 5, .68), flowers[i], {.12, .08, 3});
    sheet.Shape(Ellipse(x, y, 7, 7), kGold, {0, 0, 2});
  }
}

void KingsCrown(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-78,-300 -60,-356 6,-374 72,-356 88,-300 6,-280"), outfit.backColour, kMiddle);
  sheet.Shape(
      Silhouette("-88,-288! -112,-386! -62,-344! -36,-412! 4,-352! 44,-412! 72,-344! 122,-386! 98,-288! "
                 "6,-264"),
      kGold, {.10, .06, 3.5});
  for (const auto& [x, y] :
       {std::pair(-110, -388), std::pair(-36, -414), std::pair(44, -414), std::pair(120, -388)})
    sheet.Shape(Ellipse(x, y, 11, 11), outfit.jewel, kGem);
  sheet.Shape(Silhouette("-92,-304 6,-282 102,-304 98,-280 6,-256 -88,-280"), Light(kGold), kSmall);
  sheet.Shape(Ellipse(6, -272, 13, 14), outfit.jewel, kGem);
  for (int x : {-52, 64}) sheet.Shape(Ellipse(x, -282, 9, 9), "#5fd0ff", kGem);
}

void IceCrown(Sheet& sheet, const Outfit& outfit) {
  struct Shard {
    double x, height, degrees;
  };
  for (const Shard& shard :
       {Shard{-84, 92, -30}, {92, 92, 30}, {-46, 120, -14}, {54, 120, 14}, {4, 160, 0}}) {
    const auto at = [&](const char* points) {
      return Moved(Silhouette(points), shard.x, -286, shard.degrees, 1, shard.height / 100);
    };
    sheet.Shape(at("-20,8! -24,-56! 0,-100! 24,-56! 20,8!"), outfit.jewel, {.0, .0, 3.5});
    sheet.Flat(at("-18,6! -22,-55! 0,-97! -2,6!"), WithAlpha(Qt::white, .6));
    sheet.Flat(at("-22,-55! 0,-97! 22,-55! 0,-44!"), WithAlpha(Qt::white, .35));
  }
  sheet.Shape(Silhouette("-106,-286 6,-306 114,-288 108,-262 6,-276 -102,-258"), outfit.second, kSmall);
  sheet.Shape(Silhouette("6,-312! 20,-290 6,-266! -8,-290"), outfit.main, kGem);
}

void PirateHat(Sheet& sheet, const Outfit& outfit) {
  Feather(sheet, outfit.backColour, -92, -322, -44, 1.15);
  sheet.Shape(
      Silhouette(
          "-178,-262! -164,-330 -104,-366! -60,-412 6,-424 72,-412 116,-366! 168,-332 178,-264! 96,-288 "
          "6,-296 -92,-286"),
      outfit.main, kBig);
  const Path edge = Silhouette("-172,-268! -92,-292 6,-302 96,-294 172,-270!", false);
  sheet.Line(edge, Mix(Dark(outfit.trim, 1.6), kInk, .5), 15);
  sheet.Line(edge, outfit.trim, 9);
  sheet.Shape(Silhouette("6,-386 36,-376 40,-348 24,-338! 22,-326! -10,-326! -12,-338! -28,-348 -24,-376"),
              kBone, {.12, .08, 3});
  for (int x : {-9, 21}) sheet.Flat(Ellipse(x, -355, 7.5, 8.5), kInk);
  sheet.Flat(Silhouette("6,-346! 10,-339! 2,-339!"), kInk);
}

void PumpkinHat(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-14,-420! -24,-452 -52,-462! -40,-482! 0,-472 16,-446 22,-418!"), "#4fa04a",
              kMiddle);
  Pair(sheet, "-10,-6! 40,-88 104,-72 132,-10 106,44 30,50", 6, -322, outfit.main, kBig);
  Pair(sheet, "-10,-10! 24,-98 76,-88 90,-20 68,46 10,50", 4, -326, Light(outfit.main, .3), {.1, .05, 3.5});
  sheet.Shape(Ellipse(6, -330, 46, 66), Light(outfit.main, .5), {.1, .05, 3.5});
  for (const char* hole :
       {"-66,-326! -46,-368! -20,-330!", "34,-330! 60,-368! 80,-326!",
        "-70,-308! -40,-300! -28,-314! -8,-294! 8,-310! 24,-294! 44,-314! 56,-300! 84,-308! 50,-278 "
        "6,-272 -38,-278"}) {
    sheet.Flat(Silhouette(hole), QColor("#ffe45a"));
    sheet.Line(Silhouette(hole), QColor("#7a2a18"), 5);
  }
  sheet.Shape(Silhouette("14,-424! 46,-450 86,-436! 62,-414 30,-408"), "#68c255", kSmall);
}

void ChefHat(Sheet& sheet, const Outfit& outfit) {
  const QColor cloth = "#fffdf6";
  sheet.Shape(
      Silhouette("-80,-310! -128,-346 -126,-400 -72,-418! -56,-460 6,-474 62,-458 78,-418! 134,-402 136,-346 "
                 "90,-308! 6,-296"),
      cloth, kBig);
  for (const char* fold : {"-72,-418 -62,-392 -44,-382", "78,-418 70,-392 54,-382",
                           "-34,-322 -40,-350 -32,-374", "44,-322 50,-350 42,-374"})
    sheet.Line(Silhouette(fold, false), WithAlpha("#a08cb8", .7), 4);
  sheet.Shape(Silhouette("-92,-330! 6,-314 102,-330! 104,-278! 6,-258 -94,-274!"), cloth, kMiddle);
  sheet.Line(Silhouette("-88,-286! 6,-270 98,-288!", false), outfit.main, 8);
}

void WinterHat(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette(
          "-104,-278 -86,-350 -30,-402 40,-404 100,-372 150,-318! 172,-276 166,-236! 140,-266 118,-300 "
          "108,-272"),
      outfit.main, kBig);
  sheet.Line(Silhouette("104,-340 96,-312 106,-284", false), WithAlpha(Dark(outfit.main, 1.4), .7), 4);
  sheet.Shape(Ellipse(166, -226, 27, 27), "#ffffff", {.14, .06, 3.5});
  sheet.Shape(
      Silhouette(
          "-116,-290! -132,-262 -116,-236! -90,-230 -64,-236! -30,-240 4,-244! 40,-248 72,-244! 104,-240 "
          "124,-252! 138,-274 120,-298! 94,-306 64,-296! 30,-300 4,-296! -34,-302 -62,-290! -90,-300"),
      "#ffffff", {.14, .06, 3.5});
  for (int side : {-1, 1})
    sheet.Shape(Moved(Silhouette("0,0! 10,-24 40,-26! 36,-10 46,4! 18,12"), -66, -282, side < 0 ? 190 : -10),
                "#46b257", kSmall);
  sheet.Shape(Ellipse(-66, -278, 12, 12), "#ff4a58", kGem);
}

void TopHat(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-72,-284! -90,-438! -6,-452 84,-436! 84,-284! 6,-268"), outfit.main, kBig);
  sheet.Shape(Silhouette("-78,-330! 6,-314 86,-330! 86,-290! 6,-274 -74,-290!"), outfit.trim, kMiddle);
  sheet.Shape(Silhouette("-146,-280 -90,-296 6,-278 104,-298 156,-286 122,-256 6,-244 -110,-250"),
              outfit.main, {.2, .1, 3.5});
  for (int x : {-28, 44}) {
    sheet.Shape(Ellipse(x, -318, 33, 31), kGold, kMiddle);
    sheet.Shape(Ellipse(x, -318, 21, 20), outfit.jewel, {.15, .05, 3, 1});
  }
  sheet.Shape(RoundedBox(0, -324, 16, 12, 5), kGold, kSmall);
}

void FeatherCap(Sheet& sheet, const Outfit& outfit) {
  Feather(sheet, outfit.backColour, -66, -316, -52, 1.25);
  sheet.Shape(Silhouette("-118,-270 -98,-336 -36,-380 40,-372 96,-320 186,-268! 96,-272 0,-268"), outfit.main,
              kBig);
  sheet.Line(Silhouette("-30,-376 10,-340 70,-318", false), WithAlpha(Dark(outfit.main, 1.4), .6), 4);
  sheet.Shape(Silhouette("-138,-262! -112,-300 -30,-302 60,-294 188,-266! 90,-246 -10,-240 -110,-236"),
              outfit.second, kMiddle);
  sheet.Shape(Ellipse(-70, -278, 15, 15), outfit.trim, kGem);
}

void AcornCap(Sheet& sheet, const Outfit& outfit) {
  const QColor bark = "#a8683f";
  sheet.Shape(Silhouette("-10,-366! -22,-410 4,-448! 28,-438! 16,-406 26,-366!"), Dark(bark, .4), kSmall);
  sheet.Shape(Silhouette("22,-384! 34,-424 60,-420! 62,-450 92,-446! 102,-470 140,-462! 134,-430 112,-420! "
                         "114,-396 84,-396! 76,-374 44,-374!"),
              outfit.trim, kMiddle);
  const Path cap = Silhouette(
      "-140,-246! -158,-300 -104,-360 6,-382 116,-360 168,-300 150,-246! 76,-228 6,-222 "
      "-70,-228");
  sheet.Shape(cap, bark, kBig);
  sheet.Atop([&](QPainter& painter) {
    painter.setClipPath(cap, Qt::IntersectClip);
    painter.setPen(QPen(WithAlpha(Dark(bark, 1.6), .7), 4));
    for (int x = -260; x <= 270; x += 44) {
      painter.drawLine(x, -390, x + 130, -215);
      painter.drawLine(x, -390, x - 130, -215);
    }
  });
  sheet.Line(cap, Mix(Dark(bark, 1.9), kInk, .55), 3.5);
  sheet.Line(Silhouette("-138,-244 -70,-230 6,-224 78,-230 148,-244", false), Light(bark, 1.5), 8);
}

void ScholarCap(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-100,-330! 6,-318 108,-330! 118,-262! 66,-272 6,-262 -56,-268 -116,-248!"),
              outfit.main, kMiddle);
  sheet.Shape(Silhouette("-164,-352! 6,-418! 176,-356! 6,-300!"), Light(outfit.main, .4), {.07, .04, 3.5});
  sheet.Line(Silhouette("6,-360! 70,-342 128,-330 134,-272", false), kInk, 11);
  sheet.Line(Silhouette("6,-360! 70,-342 128,-330 134,-272", false), outfit.trim, 6);
  sheet.Shape(Silhouette("122,-280! 146,-280! 156,-218! 134,-226 114,-216!"), outfit.trim, kSmall);
  sheet.Shape(Ellipse(6, -360, 11, 8), outfit.trim, kSmall);
}

void Mitre(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-98,-272! -104,-352 -58,-416 6,-468! 68,-416 114,-352 106,-272! 6,-252"),
              outfit.second, kBig);
  sheet.Shape(Silhouette("-12,-450! 24,-450! 26,-270! 6,-262 -14,-270!"), outfit.trim, {.14, .08, 3});
  sheet.Shape(Silhouette("-102,-304! 6,-286 110,-304! 108,-264! 6,-244 -100,-264!"), outfit.main, kMiddle);
  sheet.Shape(Star(6, -358, 32, 4, .42), outfit.jewel, kGem);
}

void LeatherCap(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette(
          "-10,-376 84,-342 126,-270 126,-232! 60,-252 -10,-250 -76,-234! -82,-176 -70,-142! -108,-146 "
          "-138,-190 -138,-276 -98,-352"),
      outfit.trim, kBig);
  sheet.Line(Silhouette("8,-374 20,-310 20,-254", false), WithAlpha(Dark(outfit.trim, 1.5), .8), 5);
  sheet.Line(Silhouette("-56,-366 -70,-300 -74,-240", false), WithAlpha(Dark(outfit.trim, 1.5), .8), 5);
  sheet.Shape(
      Silhouette(
          "-136,-236! -70,-262 0,-270 66,-268 128,-252! 130,-228! 60,-246 -8,-246 -74,-232 -138,-206!"),
      outfit.second, kMiddle);
  for (int x : {-96, -48, 0, 48, 96})
    sheet.Shape(Ellipse(x, -249 + std::abs(x - 10) * .1, 6, 6), kGold, {0, 0, 2.5});
  sheet.Shape(Ellipse(-108, -190, 17, 19), outfit.second, kMiddle);
}

void Headband(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette(
          "-110,-246! -160,-262 -208,-236 -252,-254! -240,-222 -254,-196! -204,-204 -160,-222 -112,-222!"),
      outfit.trim, kMiddle);
  sheet.Shape(
      Silhouette(
          "-112,-240! -150,-226 -184,-186 -226,-176! -206,-156 -204,-134! -164,-156 -130,-196 -104,-214!"),
      outfit.trim, kMiddle);
  sheet.Shape(Silhouette("-128,-250! -60,-262 20,-268 122,-256! 126,-224! 20,-236 -60,-230 -130,-216!"),
              outfit.trim, kMiddle);
  sheet.Shape(Silhouette("-34,-272! 66,-278! 68,-230! -32,-226!"), "#dfe6f5", kMiddle);
  sheet.Shape(Silhouette("18,-268! 34,-252 18,-236! 2,-252"), outfit.jewel, kGem);
}

void Headphones(Sheet& sheet, const Outfit& outfit) {
  const Path band = Silhouette("-122,-222! -122,-316 -56,-364 6,-368 68,-364 130,-316 130,-222!", false);
  sheet.Line(band, kInk, 25);
  sheet.Line(band, outfit.second, 16);
  sheet.Line(Silhouette("-112,-290 -60,-352 0,-362", false), Qt::white, 4);
  for (int x : {-122, 130}) {
    sheet.Shape(Ellipse(x, -212, 28, 40), outfit.main, kMiddle);
    sheet.Shape(Ellipse(x, -212, 14, 23), outfit.jewel, kGem);
  }
  sheet.Shape(Star(44, -344, 44, 5, .55, 10), outfit.trim, {.12, .08, 3.5, .4});
}

void PharaohCloth(Sheet& sheet, const Outfit& outfit) {
  const Path cloth = Silhouette(
      "0,-358 84,-338 132,-270 158,-168 150,-96! 100,-92! 104,-160 102,-220! 62,-246 0,-252 "
      "-62,-236 -82,-204! -80,-150 -66,-84! -134,-78! -160,-166 -144,-266 -84,-338");
  sheet.Shape(cloth, outfit.trim, kBig);
  for (int i = 0; i < 6; ++i) {
    const double y = -330 + i * 46;
    const Path stripe = Silhouette(QString("-170,%1! 0,%2 170,%1! 170,%3! 0,%4 -170,%3!")
                                       .arg(y + 40)
                                       .arg(y - 14)
                                       .arg(y + 60)
                                       .arg(y + 6));
    sheet.Flat(stripe.intersected(cloth), WithAlpha(outfit.main, .9));
  }
  sheet.Line(cloth, Mix(Dark(outfit.main, 1.9), kInk, .55), 3.5);
  sheet.Shape(
      Silhouette("-128,-238! -64,-268 0,-280 66,-272 126,-250! 122,-222! 62,-246 0,-252 -62,-236 -124,-208!"),
      Light(kGold, .6), kSmall);
  sheet.Shape(Silhouette("-6,-262! -22,-306 -8,-346 16,-358 36,-344! 30,-330 18,-328! 30,-300 20,-260!"),
              kGold, kSmall);
  sheet.Shape(Ellipse(6, -300, 9, 13), outfit.jewel, kGem);
}

}  // namespace Tessera::Art
