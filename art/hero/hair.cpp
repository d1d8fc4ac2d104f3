// Hair is locks: notch, convex point, tip, convex point, notch; all tips sweep one way.
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

constexpr Shading kHairLight{.07, .035, 3.5, 0, 1, .6};

void Lock(Sheet& sheet, const Outfit& outfit, const char* points) {
  sheet.Shape(Silhouette(points), outfit.hairColour, kHairLight);
}

void Strands(Sheet& sheet, const Outfit& outfit, std::initializer_list<const char*> strands) {
  for (const char* strand : strands)
    sheet.Line(Silhouette(strand, false), WithAlpha(Dark(outfit.hairColour, 1.5), .6), 3);
}

// The broken stroke of light on the crown of the head.
void Shine(Sheet& sheet, const Outfit& outfit, std::initializer_list<const char*> strokes) {
  const QColor light = WithAlpha(Mix(Light(outfit.hairColour, 2), Qt::white, .45), .75);
  sheet.Atop([&](QPainter& painter) {
    for (const char* stroke : strokes)
      painter.strokePath(Silhouette(stroke, false), QPen(light, 9, Qt::SolidLine, Qt::RoundCap));
  });
}

}  // namespace

void SpikyHair(Sheet& sheet, const Outfit& outfit) {
  Lock(
      sheet, outfit,
      "-70,-140! -108,-122 -152,-118! -136,-144 -130,-166! -156,-162 -190,-176! -166,-208 -146,-224! "
      "-172,-230 "
      "-200,-258! -164,-290 -134,-292! -152,-312 -166,-348! -118,-352 -84,-336! -84,-358 -100,-394! -20,-388 "
      "50,-360 106,-316 132,-262 128,-216 108,-180! 108,-222 96,-246! 88,-226 66,-208! 66,-228 54,-250! "
      "34,-220 "
      "-2,-202! 8,-226 4,-246! -22,-214 -62,-200! -60,-176 -64,-160! -72,-164");
  Strands(sheet, outfit,
          {"4,-248! 0,-300 -50,-342", "54,-252! 54,-300 8,-350", "-66,-206! -84,-250 -130,-288",
           "96,-248! 96,-290 60,-334", "-70,-160! -96,-190 -142,-222", "-84,-336! -70,-328 -60,-318"});
  Shine(sheet, outfit, {"-104,-262 -80,-290 -44,-310", "-22,-318 -8,-320"});
}

void WildHair(Sheet& sheet, const Outfit& outfit) {
  Lock(
      sheet, outfit,
      "-66,-146! -96,-128 -134,-130! -122,-156 -120,-176! -146,-182 -174,-206! -146,-226 -134,-240! "
      "-156,-262 "
      "-170,-298! -136,-300 -112,-308! -122,-344 -114,-386! -78,-368 -58,-346! -50,-388 -16,-424! 2,-386 "
      "14,-356! 38,-388 78,-404! 76,-362 80,-332! 106,-342 136,-336! 122,-300 126,-262 124,-216 108,-184! "
      "108,-222 98,-244! 88,-224 68,-208! 68,-228 56,-248! 36,-222 2,-204! 8,-226 4,-244! -20,-216 -60,-202! "
      "-58,-180 -62,-160");
  Strands(sheet, outfit,
          {"4,-246! 4,-290 -14,-340", "56,-250! 54,-296 32,-340", "-62,-204! -84,-250 -112,-280",
           "98,-246! 98,-280 84,-310", "-58,-346! -46,-326 -40,-310", "14,-356! 16,-340 12,-322"});
  Shine(sheet, outfit, {"-98,-262 -78,-288 -48,-306", "-28,-314 -14,-317"});
}

void ShortHair(Sheet& sheet, const Outfit& outfit) {
  Lock(sheet, outfit,
       "20,-344 88,-324 124,-264 126,-210 110,-172! 106,-206 98,-234! 86,-222 62,-214! 64,-232 56,-250! "
       "22,-218 "
       "-22,-206! -10,-224 -8,-242! -34,-214 -68,-204! -64,-176 -74,-148! -104,-142 -120,-150! -134,-186 "
       "-134,-236 -120,-282 -78,-322 -46,-336! -50,-352 -70,-362! -30,-366");
  Strands(sheet, outfit,
          {"56,-250! 40,-292 -6,-322", "-8,-242! -26,-280 -62,-304", "98,-236! 92,-280 50,-326",
           "-68,-204! -92,-226 -114,-236"});
  Shine(sheet, outfit, {"-102,-252 -84,-282 -50,-302", "-30,-310 -16,-313"});
}

void BobHair(Sheet& sheet, const Outfit& outfit) {
  Lock(
      sheet, outfit,
      "0,-336 78,-322 122,-262 126,-200 112,-146 92,-128! 98,-170 94,-214! 84,-232 70,-214! 60,-214 44,-238! "
      "20,-212 -20,-208! -14,-220 -10,-236! -34,-212 -62,-206! -68,-160 -52,-112! -92,-106 -124,-128 "
      "-136,-190 "
      "-126,-262 -82,-318");
  Strands(sheet, outfit,
          {"44,-240! 42,-280 20,-326", "-10,-238! -6,-280 14,-326", "-66,-206! -76,-260 -30,-318",
           "-94,-120! -112,-180 -100,-240"});
  Shine(sheet, outfit, {"-104,-246 -78,-284 -30,-304", "-8,-308 6,-308"});
}

void LongHair(Sheet& sheet, const Outfit& outfit) {
  Lock(sheet, outfit,
       "0,-338 76,-326 120,-268 126,-200 116,-120 124,-72! 96,-96 92,-150 94,-216! 78,-220 62,-250! 30,-222 "
       "-4,-206! 4,-226 0,-246! -30,-214 -62,-200! -72,-150 -62,-96 -84,-34! -96,-60 -112,-30! -126,-66 "
       "-150,-50! -144,-110 -146,-190 -130,-268 -82,-322");
  Strands(sheet, outfit,
          {"62,-252! 56,-290 22,-328", "0,-248! 2,-290 14,-328", "-64,-200! -80,-262 -24,-322",
           "-90,-50! -110,-120 -102,-220", "-118,-70! -130,-140 -122,-210"});
  Shine(sheet, outfit, {"-108,-244 -82,-284 -30,-306", "-6,-309 8,-309"});
}

void Ponytail(Sheet& sheet, const Outfit& outfit) {
  Lock(
      sheet, outfit,
      "-84,-318! -130,-372 -196,-366 -234,-310 -238,-236 -214,-170 -222,-118! -192,-134 -176,-162! -172,-138 "
      "-150,-120! -146,-180 -160,-230 -142,-270 -100,-286!");
  Strands(sheet, outfit,
          {"-110,-306! -170,-320 -200,-260 -196,-180", "-112,-296! -158,-290 -178,-240 -170,-180"});
  BobHair(sheet, outfit);
  sheet.Shape(Ellipse(-104, -302, 17, 22, 34), outfit.trim, {.2, .12, 3, .4});
}

void Bunches(Sheet& sheet, const Outfit& outfit) {
  for (int side : {-1, 1}) {
    const Path bunch = Silhouette(
        "0,10! 26,-30 72,-26 96,20 92,84 70,134 76,172! 46,156 32,128! 26,146 10,154! 14,100 16,50");
    const double x = side < 0 ? -100 : 104;
    sheet.Shape(Moved(bunch, x, -296, 0, side, 1), outfit.hairColour, kHairLight);
    sheet.Line(Moved(Silhouette("22,6! 60,20 66,70 54,120", false), x, -296, 0, side, 1),
               WithAlpha(Dark(outfit.hairColour, 1.5), .6), 3);
  }
  BobHair(sheet, outfit);
  for (const auto& [x, degrees] : {std::pair(-104, 30), std::pair(106, -30)})
    sheet.Shape(Moved(Star(0, 0, 22, 5, .55), x, -292, degrees), outfit.trim, {.15, .1, 3, .4});
}

void HairUnderHat(Sheet& sheet, const Outfit& outfit) {
  Lock(
      sheet, outfit,
      "110,-262 122,-200 110,-140 98,-124! 96,-170 94,-214! 78,-214 62,-240! 30,-214 -4,-206! 4,-220 0,-238! "
      "-30,-210 -62,-200! -70,-150 -58,-92! -96,-92 -126,-120 -136,-190 -124,-262 0,-300");
  Strands(sheet, outfit,
          {"-84,-110! -106,-160 -100,-220", "-64,-200! -74,-230 -70,-250", "62,-240! 62,-255 56,-268"});
}

}  // namespace Tessera::Art
