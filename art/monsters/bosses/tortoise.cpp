// The tortoise that carries a volcano.
#include "art/monsters/bosses/boss.h"

namespace Tessera::Art {

namespace {

// The distance by which the shell is lifted off the ground.
constexpr double kLift = 38;

void Leg(Sheet& sheet, Point foot, double size, QColor colour, const Look& look) {
  auto place = [&](const char* points) {
    return Moved(Silhouette(points), foot.x(), foot.y(), 0, size, size);
  };
  sheet.Shape(place("-50,-108! 50,-108! 52,-66 44,-46 62,0! -72,0! -50,-44 -58,-80"), colour, kPart);
  for (const char* scale :
       {"-36,-84! -8,-92 16,-80! 12,-56 -10,-48! -32,-58", "12,-50! 30,-62 46,-52! 44,-34 24,-30!"})
    sheet.Shape(place(scale), Dark(look.second, .2), kTip);
  Claws(sheet, foot + Point(-50, -20) * size, Point(46, 0) * size, 3, 1.25 * size);
}

void Spike(Sheet& sheet, Point at, double degrees, double size) {
  sheet.Shape(
      Moved(Silhouette("-30,16! -18,-26 4,-84! 20,-30 30,16! 0,24"), at.x(), at.y(), degrees, size, size),
      kBone, kPart);
}

}  // namespace

void DrawTortoiseShell(Sheet& sheet, const Look& look) {
  sheet.Painter().translate(0, -kLift);
  sheet.Glow(70, -470, 170, look.accent, .85);
  for (const char* burst :
       {"20,-420! 0,-500 -60,-548 -136,-540! -96,-572 -30,-570 30,-530! 20,-600 62,-652! 92,-620 96,-540! "
        "140,-600 210,-600 252,-556! 190,-560 140,-510 124,-420!"})
    sheet.Shape(Silhouette(burst), look.accent, kPart);
  sheet.Shape(Silhouette("40,-420! 36,-500 66,-610! 90,-510 104,-420!"), "#ffe27a", {0, 0, 0});
  for (const auto& [x, y, size] : {std::tuple(-170., -500., 17.), std::tuple(-20., -610., 14.),
                                   std::tuple(146., -630., 18.), std::tuple(284., -506., 15.)})
    sheet.Shape(Ellipse(x, y, size, size * 1.2), look.accent, kTip);
  for (const auto& [x, y, lean] : {std::tuple(-160., -246., -50.), std::tuple(-84., -336., -32.),
                                   std::tuple(246., -316., 34.), std::tuple(322., -210., 58.)})
    Spike(sheet, {x, y}, lean, 1.15);
  // Rock plates float on the glowing dome.
  sheet.Shape(
      Silhouette("-200,-108! -194,-220 -124,-320 -50,-352! -22,-446! 30,-430 90,-436 158,-446! 200,-344! "
                 "270,-284 334,-190 346,-108! 70,-76"),
      look.accent, {.04, 0, 5});
  for (const char* plate :
       {"-190,-124! -184,-206! -150,-232! -98,-210! -92,-116!",
        "-78,-114! -84,-212! -30,-240! 32,-222! 36,-100!", "50,-100! 48,-224! 110,-244! 168,-222! 166,-102!",
        "180,-104! 184,-224! 236,-236! 284,-202! 272,-112!", "286,-114! 298,-190! 320,-176! 334,-120!",
        "-146,-246! -108,-304! -60,-336! -36,-254! -90,-226!",
        "-22,-256! -46,-342! 20,-356! 66,-336! 76,-254! 38,-236!",
        "92,-256! 82,-338! 140,-354! 190,-330! 178,-236! 112,-258!",
        "192,-236! 204,-328! 256,-288! 296,-214! 240,-250!",
        "-42,-356! -14,-436! 22,-398! 60,-428! 100,-400! 150,-438! 188,-344! 140,-368! 72,-350! 20,-370!"})
    sheet.Shape(Silhouette(plate), look.second, {.12, .07, 4});
  for (const char* drip : {"-16,-440! 30,-426 20,-396 14,-350! 2,-340 -6,-352! -8,-392",
                           "96,-434! 152,-444! 158,-400 156,-318! 144,-304 132,-318! 130,-380 112,-400"})
    sheet.Shape(Silhouette(drip), Light(look.accent, .8), kTip);
}

void DrawTortoiseBody(Sheet& sheet, const Look& look) {
  Limb(sheet, "270,-80! 330,-70 380,-24!", 60, 8, look.main);
  for (double x : {-10., 140.}) Leg(sheet, {x, -16}, .86, Dark(look.main, 1), look);
  for (double x : {-116., 250.}) Leg(sheet, {x, 4}, 1.2, look.main, look);
  // The shell's lower edge.
  sheet.Painter().translate(0, -kLift);
  sheet.Shape(
      Silhouette("-226,-136! -150,-118 70,-92 270,-108 366,-132! 350,-84 230,-56 70,-46 -100,-58 -206,-90"),
      Light(look.second, .5), kPart);
  for (double x = -160; x < 320; x += 66)
    sheet.Flat(Silhouette("-3,-12! 5,-12! 2,24! -4,24!").translated(x, -84),
               WithAlpha(Dark(look.second, 1.5), .8));
}

void DrawTortoiseHead(Sheet& sheet, const Look& look) {
  sheet.Painter().translate(0, -kLift);
  sheet.Shape(Silhouette("-110,-220 -190,-270 -260,-240 -270,-140 -200,-80 -120,-90"), Dark(look.main, .6),
              kPart);
  for (const char* fold : {"-150,-236! -134,-170 -150,-96!", "-176,-250! -160,-170 -176,-86!"})
    sheet.Line(Silhouette(fold, false), WithAlpha(Dark(look.main, 2), .8), 7);

  auto place = [](const char* points) { return Silhouette(points).translated(-250, -230); };
  sheet.Shape(place("20,-70! 60,-110 110,-110 150,-180! 168,-100 130,-40 60,-20!"), Dark(kBone, .8), kPart);
  const Path maw = place("70,40! -20,10 -140,20! -120,110 -20,110 50,90!");
  sheet.Flat(maw, kMaw);
  sheet.Glow(-270, -166, 84, look.accent, 1);
  sheet.Shape(place("60,36! 94,90 50,146 -30,154 -110,138 -146,96! -120,102 -60,104 0,84 26,56!"), look.main,
              kPart);
  for (double x : {-350., -318., -286.})
    sheet.Shape(Moved(Silhouette("-13,6! 13,6! 0,-32!"), x, -128), kBone, kTip);
  sheet.Shape(place("84,50! 106,-20 70,-90 0,-110 -70,-94 -130,-50 -150,20! -90,30 -30,30 20,66"), look.main,
              kBulk);
  sheet.Shape(place("-66,-84! -130,-62 -172,0 -164,84! -140,44 -96,30 -50,34! -64,-10"), kBone, kPart);
  sheet.Flat(place("-122,-30! -104,-40 -96,-26! -110,-20"), kInk);
  sheet.Glow(-250, -262, 70, look.eye, .6);
  sheet.Flat(place("-56,-42! -10,-62 44,-46! 24,-10 -26,-8"), kInk);
  sheet.Flat(place("-46,-38! -10,-50 34,-42! 18,-18 -22,-16"), look.eye);
  sheet.Flat(place("-16,-52! -6,-34 -14,-14! -24,-34"), kInk);
  sheet.Shape(place("-92,-66! -40,-96 40,-108 96,-70! 60,-46 10,-56 -50,-40!"), look.second, kPart);
  sheet.Shape(place("-20,-86! 0,-136 44,-150 70,-216! 100,-140 84,-86 40,-68!"), kBone, kPart);
}

}  // namespace Tessera::Art
