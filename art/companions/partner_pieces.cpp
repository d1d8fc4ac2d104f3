#include "art/companions/partner_pieces.h"

#include "art/hero/headwear.h"
#include "art/hero/pieces.h"

namespace Tessera::Art {

// --- Hair and beards

void Braids(Sheet& sheet, const Outfit& outfit) {
  BobHair(sheet, outfit);
  for (const auto& [x, lean] : {std::pair(-104, -5), std::pair(112, 4)}) {
    sheet.Shape(Moved(Silhouette("-14,-4! 14,-4! 22,34! 4,26! -18,36!"), x + lean * 4, -30),
                outfit.hairColour, kMiddle);
    for (int i = 3; i >= 0; --i)
      sheet.Shape(Ellipse(x + lean * i, -128 + i * 27, 25 - i * 2, 20, i % 2 ? 18 : -18), outfit.hairColour,
                  kMiddle);
    sheet.Shape(RoundedBox(x + lean * 4 - 17, -40, 34, 15, 6), outfit.trim, kSmall);
  }
}

void HairBuns(Sheet& sheet, const Outfit& outfit) {
  for (int x : {-84, 92}) {
    sheet.Shape(Ellipse(x, -344, 48, 46), outfit.hairColour, kBig);
    sheet.Line(
        Silhouette(
            QString("%1,-350 %2,-372 %3,-352 %4,-334 %2,-340").arg(x - 26).arg(x).arg(x + 24).arg(x + 8),
            false),
        WithAlpha(Dark(outfit.hairColour, 1.5), .6), 3.5);
  }
  BobHair(sheet, outfit);
  for (int side : {-1, 1}) {
    const double x = side * 76 + 4;
    sheet.Line(Moved(Silhouette("0,0 16,24 14,54", false), x + side * 14, -306, 0, side), kInk, 10);
    sheet.Line(Moved(Silhouette("0,0 16,24 14,54", false), x + side * 14, -306, 0, side), outfit.trim, 5);
    sheet.Shape(Star(x, -308, 24, 5, .7), outfit.trim, kSmall);
    sheet.Shape(Ellipse(x, -308, 8, 8), outfit.jewel, kGem);
  }
}

void LionMane(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("-60,-120! -96,-84 -134,-96! -136,-114 -134,-130! -168,-126 -192,-152! -172,-172 "
                 "-166,-190! -196,-200 -214,-236! -186,-246 -174,-262! -196,-286 -196,-326! -160,-322 "
                 "-146,-328! -144,-364 -118,-392! -92,-374 -74,-370! -54,-404 -16,-420! 2,-392 "
                 "16,-380! 48,-404 88,-400! 88,-374 96,-356! 128,-362 160,-342! 146,-318 142,-300! "
                 "168,-288 182,-256! 160,-246 150,-232! 166,-208 162,-176! 140,-180 130,-178! "
                 "134,-148 112,-116! 104,-150 102,-206! 84,-226 62,-250! 30,-222 -4,-206! 4,-226 "
                 "0,-246! -30,-214 -62,-200! -72,-160"),
      outfit.hairColour, kHairLight);
  const QColor heart = Light(outfit.hairColour, 1.3);
  sheet.Shape(
      Silhouette("-62,-200! -112,-170 -122,-210! -118,-270 -72,-326 0,-344 76,-326 118,-270 120,-210! "
                 "112,-190 104,-204! 84,-226 62,-250! 30,-222 -4,-206! 4,-226 0,-246! -30,-214"),
      heart, kHairLight);
  Creases(sheet, heart,
          {"62,-252! 56,-290 26,-324", "0,-248! 2,-290 10,-324", "-64,-204! -86,-250 -60,-304"});
  Shine(sheet, heart, {"-92,-256 -70,-288 -34,-306"});
}

void FlameHair(Sheet& sheet, const Outfit& outfit) {
  sheet.Glow(0, -330, 190, outfit.hairColour, .5);
  sheet.Shape(Silhouette("-62,-150! -100,-140 -132,-170! -118,-196 -122,-216! -160,-236 -160,-296! -138,-276 "
                         "-124,-272! -140,-330 -98,-396! -92,-350 -74,-332! -74,-400 -8,-478! -14,-410 "
                         "14,-372! 34,-400 34,-444! 84,-396 74,-336! 94,-350 106,-392! 140,-320 124,-262! "
                         "136,-270 146,-296! 156,-230 108,-170! 106,-210 96,-238! 86,-220 66,-208! 66,-228 "
                         "54,-248! 34,-220 0,-204! 6,-226 2,-244! -22,-214 -60,-202!"),
              outfit.hairColour, kHairLight);
  const QColor heart = Mix(outfit.hairColour, "#ffe14a", .75);
  sheet.Shape(Silhouette("-60,-204! -104,-216 -112,-270! -96,-262 -88,-260! -96,-300 -72,-340! -64,-306 "
                         "-48,-296! -44,-350 -12,-396! -8,-340 16,-316! 34,-336 42,-366! 66,-326 62,-290! "
                         "78,-298 92,-320! 108,-270 96,-238! 86,-220 66,-208! 66,-228 54,-248! 34,-220 "
                         "0,-204! 6,-226 2,-244! -22,-214"),
              heart, {.05, .03, 3, 0, 1, .3});
  sheet.Flat(Silhouette("-30,-236! -64,-262 -48,-300! -34,-276 -16,-268! -6,-296 4,-312! 30,-270 10,-246!"),
             WithAlpha("#fff6c0", .9));
}

void CloudHair(Sheet& sheet, const Outfit& outfit) {
  Path cloud = Ellipse(0, -288, 96, 50);
  for (const auto& [x, y, radius] :
       {std::tuple(-104, -146, 30.), std::tuple(-116, -196, 38.), std::tuple(-124, -256, 46.),
        std::tuple(-82, -318, 54.), std::tuple(-6, -350, 60.), std::tuple(74, -324, 52.),
        std::tuple(118, -264, 42.), std::tuple(122, -206, 26.), std::tuple(-56, -256, 42.),
        std::tuple(16, -268, 42.), std::tuple(76, -262, 36.)})
    cloud = cloud.united(Ellipse(x, y, radius, radius * .96));
  sheet.Shape(cloud, outfit.hairColour, {.06, .03, 3.5, 0, 1, .8});
  Creases(sheet, outfit.hairColour,
          {"-128,-222 -104,-216 -92,-236", "-100,-284 -72,-274 -54,-292", "-28,-318 0,-304 26,-322",
           "62,-296 86,-286 106,-302", "-70,-346 -58,-336 -44,-338"},
          5);
}

void BoltHair(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-62,-150! -116,-126! -106,-174! -176,-164! -134,-214! -208,-238! -144,-264! "
                         "-194,-334! -118,-312! -124,-398! -62,-342! -34,-446! 8,-352! 64,-426! 70,-338! "
                         "138,-372! 114,-300! 176,-280! 124,-240! 154,-194! 108,-180! 100,-238! 66,-208! "
                         "56,-250! 0,-204! 2,-246! -60,-202!"),
              outfit.hairColour, kHairLight);
  Creases(sheet, outfit.hairColour,
          {"56,-252! 40,-296! 54,-340!", "2,-248! -6,-300! -24,-350!", "-62,-206! -90,-256! -128,-276!"});
  sheet.Shape(Silhouette("-66,-316! -20,-334! -36,-298! -10,-300! -66,-242! -56,-280! -84,-276!"), "#ffffff",
              {.1, 0, 3});
}

void Mohawk(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-74,-176! -110,-160 -124,-214 -108,-282 -50,-326 20,-326 84,-296 110,-240! 40,-268 "
                         "-50,-250"),
              Mix(outfit.hairColour, outfit.skin, .45), {.06, 0, 3});
  sheet.Shape(Silhouette("56,-246! 92,-300 116,-368! 78,-354 58,-354! 62,-396 40,-440! 8,-404 -10,-394! "
                         "-26,-430 -72,-448! -72,-406 -78,-384! -114,-400 -156,-388! -134,-350 -130,-330! "
                         "-160,-320 -184,-286! -136,-286 -112,-256! -84,-300 -40,-314 0,-302 30,-276"),
              outfit.hairColour, kHairLight);
  Creases(sheet, outfit.hairColour,
          {"34,-282! 60,-320 66,-350", "6,-304! 16,-350 10,-392", "-34,-316! -46,-360 -62,-396",
           "-76,-302! -100,-334 -122,-350"});
}

void BlossomHair(Sheet& sheet, const Outfit& outfit) {
  for (int i : {-5, 5, -3, 3, -4, 4, -1, 1, -2, 2, 0}) {
    const QColor petal = i % 2 ? outfit.trim : Light(outfit.trim, .8);
    sheet.Shape(
        Moved(Silhouette("-22,-80! -52,-140 -34,-196 0,-186! 34,-196 52,-140 22,-80!"), 2, -214, i * 25.),
        petal, kMiddle);
  }
  BobHair(sheet, outfit);
}

void GreatBeard(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-106,-190! -64,-146 -20,-150 20,-148! 46,-152 72,-150! 100,-156 112,-184! 126,-130 "
                         "108,-94! 104,-74 90,-52! 70,-68 58,-66! 48,-40 26,-18! 12,-46 0,-54! -20,-34 "
                         "-46,-28! -46,-56 -54,-70! -80,-66 -106,-72! -96,-96 -102,-116! -118,-140"),
              outfit.hairColour, kHairLight);
  Creases(sheet, outfit.hairColour,
          {"-60,-130 -70,-100 -84,-84", "-20,-120 -22,-80 -34,-52", "26,-116 30,-80 26,-44",
           "70,-124 76,-96 84,-74"});
  sheet.Shape(Silhouette("46,-156! 14,-166 -24,-146 -44,-120! -6,-118 30,-122 46,-136! 62,-122 88,-118 "
                         "116,-128! 100,-150 72,-164"),
              Light(outfit.hairColour, .7), kMiddle);
}

// --- Ears, horns and lights

void RamHorns(Sheet& sheet, const Outfit& outfit) {
  Pair(sheet, "-30,-30! -6,-78 54,-84 92,-40 94,24 54,64 6,50 -4,16! 14,28 40,24 50,0 42,-26 18,-30 -10,-4!",
       92, -270, outfit.second, kMiddle);
  for (int side : {-1, 1})
    for (const char* ring : {"2,-74 12,-52 14,-32", "46,-84 40,-58 34,-32", "86,-52 66,-38 46,-22",
                             "98,-4 74,-2 52,-4", "84,44 62,30 46,16"})
      sheet.Line(Moved(Silhouette(ring, false), side * 92 + 4, -270, 0, side),
                 WithAlpha(Dark(outfit.second, 1.6), .6), 4);
}

void DogEars(Sheet& sheet, const Outfit& outfit) {
  Pair(sheet, "-34,6! -20,-46 30,-58 72,-22 92,46 84,112 52,128 28,88 20,36", 84, -300, outfit.hairColour,
       kMiddle);
  for (int side : {-1, 1})
    sheet.Flat(Moved(Silhouette("34,0 60,10 72,58 66,96 48,86 40,40"), side * 84 + 4, -300, 0, side),
               WithAlpha(Dark(outfit.hairColour, 1.2), .45));
}

void ElfEars(Sheet& sheet, const Outfit& outfit) {
  Pair(sheet, "-6,-12! 36,-46 108,-92! 96,-30 54,20 -4,12!", 108, -196, outfit.skin, kMiddle);
  for (int side : {-1, 1})
    sheet.Flat(Moved(Silhouette("10,-12 44,-28 84,-62! 70,-18 40,10"), side * 108 + 4, -196, 0, side),
               WithAlpha(Dark(outfit.skin, 1.6), .5));
  const Path circlet = Silhouette("-124,-246! -60,-272 6,-276 74,-270 122,-250!", false);
  sheet.Line(circlet, kInk, 15);
  sheet.Line(circlet, outfit.trim, 8);
  for (int i : {-2, 2, -1, 1, 0})
    sheet.Shape(Moved(Silhouette("0,6! -15,-20 0,-58! 15,-20"), 6 + i * 24, -274, i * 20.), outfit.jewel,
                kSmall);
}

void FinEars(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(
      Silhouette("-70,-322! -104,-376 -100,-420! -66,-402 -50,-404! -36,-440 0,-458! 14,-424 28,-414! "
                 "52,-430 78,-424! 74,-384 66,-330! 0,-316"),
      outfit.jewel, kMiddle);
  Creases(sheet, outfit.jewel,
          {"-50,-326 -68,-370 -78,-396", "-8,-326 -10,-380 -6,-430", "40,-328 52,-370 62,-406"}, 4.5);
  Pair(sheet,
       "-10,-10! 24,-74 84,-104! 84,-72 74,-56! 98,-50 122,-28! 98,-14 86,-8! 98,10 100,36! 60,34 -8,10!",
       108, -206, outfit.jewel, kMiddle);
  for (int side : {-1, 1})
    for (const char* bone : {"6,-24 40,-56 70,-80", "10,-8 50,-22 100,-28", "6,8 50,12 84,24"})
      sheet.Line(Moved(Silhouette(bone, false), side * 108 + 4, -206, 0, side),
                 WithAlpha(Dark(outfit.jewel, 1.5), .6), 4.5);
}

void MoonHalo(Sheet& sheet, const Outfit& outfit) {
  sheet.Glow(0, -270, 220, outfit.jewel, .5);
  sheet.Shape(Moved(Ellipse(0, 0, 186, 186).subtracted(Ellipse(0, 62, 152, 152)), 0, -268, -24), outfit.trim,
              {.05, .03, 3.5});
  for (const auto& [x, y, size] :
       {std::tuple(-176, -130, 20), std::tuple(178, -300, 16), std::tuple(-206, -330, 13)})
    sheet.Shape(Star(x, y, size, 4, .4), outfit.trim, kSmall);
}

}  // namespace Tessera::Art
