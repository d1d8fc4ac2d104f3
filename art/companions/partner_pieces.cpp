#include "art/companions/partner_pieces.h"

#include "art/hero/hat_shading.h"
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

constexpr Shading kHairLight{.07, .035, 3.5, 0, 1, .6};
const QColor kGold = "#ffc83a";

// Thin lines in a darker shade of what they lie on: strands, folds, seams.
void Creases(Sheet& sheet, QColor colour, std::initializer_list<const char*> lines, double width = 3.5) {
  for (const char* line : lines) sheet.Line(Silhouette(line, false), WithAlpha(Dark(colour, 1.5), .6), width);
}

void Shine(Sheet& sheet, QColor colour, const char* stroke) {
  sheet.Atop([&](QPainter& painter) {
    painter.strokePath(Silhouette(stroke, false), QPen(WithAlpha(Mix(Light(colour, 2), Qt::white, .45), .75),
                                                       9, Qt::SolidLine, Qt::RoundCap));
  });
}

// The same shape on both sides of the head.
void Pair(Sheet& sheet, const char* points, double x, double y, QColor colour, Shading shading = kMiddle) {
  for (int side : {-1, 1})
    sheet.Shape(Moved(Silhouette(points), side * x + 4, y, 0, side, 1), colour, shading);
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
  Shine(sheet, heart, "-92,-256 -70,-288 -34,-306");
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

// --- Hats

void CookingPot(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-108,-318! -196,-364 -232,-362 -238,-342 -210,-328! -112,-284!"), "#9a5a3c",
              kMiddle);
  sheet.Shape(
      Silhouette("-116,-250! -118,-344 -100,-384 -70,-394! 6,-402 82,-394! 114,-384 130,-344 128,-250! "
                 "6,-230"),
      outfit.second, kBig);
  Shine(sheet, outfit.second, "-88,-350 -84,-310 -86,-290");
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
