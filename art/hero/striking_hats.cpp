// Headgear shaped like a deep-sea fish, a dragon and the sun, and the hood of a ninja.
#include "art/hero/headwear.h"
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

// Outline of a cap that covers the skull and leaves the face open.
const char* const kSkullcap =
    "0,-352 84,-330 126,-264 130,-200 112,-136! 96,-160 100,-214! 50,-238 -54,-224! -62,-170 -44,-112! "
    "-96,-112 -130,-156 -138,-220 -120,-288 -76,-336";

// Teeth that hang from the front edge of a helmet shaped like an animal's head.
void BrowTeeth(Sheet& sheet, std::initializer_list<Point> roots) {
  for (Point root : roots)
    sheet.Shape(Moved(Silhouette("-13,-6! 13,-6! 2,30!"), root.x(), root.y()), "#fff6e0", kSmall);
}

}  // namespace

// A helmet shaped like a deep-sea fish with a lantern.
void AnglerHelmet(Sheet& sheet, const Outfit& outfit) {
  const QColor fin = Mix(outfit.trim, outfit.main, .25);
  sheet.Shape(
      Silhouette("10,-330! -20,-400 -76,-446! -84,-414 -100,-402! -136,-414 -168,-402! -156,-372 "
                 "-164,-350! -196,-338 -214,-306! -180,-296 -168,-270! -190,-244 -190,-214! -110,-220"),
      fin, kBig);
  for (const char* bone : {"-20,-340! -76,-432!", "-56,-320! -156,-394!", "-90,-280! -200,-306!"})
    sheet.Line(Silhouette(bone, false), WithAlpha(Dark(fin, 1.6), .7), 5);
  const Path stalk = Silhouette("20,-336! 40,-430 110,-452 150,-400!", false);
  sheet.Line(stalk, kInk, 22);
  sheet.Line(stalk, outfit.second, 13);
  sheet.Glow(152, -376, 74, outfit.jewel, .7);
  sheet.Shape(Ellipse(152, -376, 33, 33), outfit.jewel, kGem);
  BrowTeeth(sheet, {{-34, -232}, {-4, -238}, {26, -240}, {56, -240}, {86, -230}});
  sheet.Shape(Silhouette(kSkullcap), outfit.main, kBig);
  sheet.Shape(Ellipse(70, -290, 27, 27), "#fff6c8", {.1, .05, 4});
  sheet.Flat(Ellipse(78, -288, 10, 12), kInk);
  sheet.Shape(Silhouette("-72,-232! -90,-276 -50,-300 -20,-262! -40,-238!"), fin, kMiddle);
}

// A helmet shaped like the upper jaw of a dragon, with horns that are swept back.
void DragonHelmet(Sheet& sheet, const Outfit& outfit) {
  const char* horn = "30,24! -30,6 -96,-14 -150,-66! -152,-2 -96,48 -10,62!";
  sheet.Shape(Moved(Silhouette(horn), -70, -270, 0, .8, .8), Dark(outfit.trim, .6), kMiddle);
  sheet.Shape(Moved(Silhouette(horn), -56, -336, 8, 1.1, 1.1), outfit.trim, kMiddle);
  for (const auto& [x, y, lean] :
       {std::tuple(-30, -346, -22), std::tuple(14, -350, 0), std::tuple(56, -338, 18)})
    sheet.Shape(Moved(Silhouette("-20,14! -6,-52! 22,12!"), x, y, lean), outfit.jewel, kMiddle);
  BrowTeeth(sheet, {{-30, -232}, {10, -236}, {52, -236}, {92, -232}, {132, -236}});
  sheet.Shape(Silhouette("0,-354 70,-342 112,-306! 150,-308 176,-280 170,-240! 100,-236 -54,-226! -62,-170 "
                         "-44,-112! -96,-112 -130,-156 -138,-220 -120,-288 -76,-336"),
              outfit.main, kBig);
  sheet.Flat(Ellipse(150, -280, 8, 6), kInk);
  sheet.Shape(Silhouette("36,-300! 66,-312 98,-282! 62,-270"), outfit.jewel, kGem);
  sheet.Line(Silhouette("26,-318! 106,-290!", false), kInk, 10);
}

// A cloth wound around the head and knotted behind it.
void NinjaHood(Sheet& sheet, const Outfit& outfit) {
  for (double lean : {-34., 10.})
    sheet.Shape(Moved(Silhouette("14,10! -30,-14 -70,-62 -124,-76! -112,-46! -136,-26! -80,-4 -30,24!"), -108,
                      -284, lean),
                outfit.trim, kMiddle);
  sheet.Shape(Ellipse(-116, -284, 25, 27), Dark(outfit.trim, .5), kSmall);
  sheet.Shape(Silhouette(kSkullcap), outfit.main, kBig);
  for (const char* fold : {"-110,-260! -40,-320 60,-328!", "-122,-210! -96,-250 -60,-270!"})
    sheet.Line(Silhouette(fold, false), WithAlpha(Light(outfit.main, 3), .5), 5);
  sheet.Shape(Silhouette("-26,-292! 92,-292! 100,-238! -30,-232!"), "#dfe6f5", kMiddle);
  sheet.Shape(Star(34, -264, 25, 4, .4), outfit.jewel, kSmall);
}

// Rays that rise from a narrow band.
void SunCrown(Sheet& sheet, const Outfit& outfit) {
  for (int ray = -3; ray <= 3; ++ray)
    sheet.Shape(Moved(Silhouette("-22,-80! 0,-196! 22,-80!"), 4, -230, ray * 25, 1, ray % 2 ? .84 : 1),
                ray % 2 ? outfit.trim : QColor("#ffd84a"), kMiddle);
  sheet.Shape(Silhouette("-116,-262! -82,-316 4,-340 90,-316 124,-262! 84,-284 4,-302 -76,-284"), "#ffd84a",
              kSmall);
  sheet.Shape(Ellipse(4, -322, 25, 25), outfit.jewel, kGem);
}

}  // namespace Tessera::Art
