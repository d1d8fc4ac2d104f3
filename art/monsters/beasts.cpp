// The boar, the hedgehog, the wolf and the lizard.
#include "art/monsters/species.h"

namespace Tessera::Art {

void DrawBoar(Sheet& sheet, const Look& look) {
  for (double x : {-36., 74.})
    sheet.Shape(Moved(Silhouette("-18,-44! 18,-44! 17,0! -19,0!"), x, 0), Dark(look.main), {.2, 0, 3.5});
  sheet.Shape(Moved(Silhouette("-4,0 20,-20 36,-8 30,12! 18,2 6,10!"), 118, -96), look.accent, kSmall);
  sheet.Shape(
      Silhouette("-80,-120! -60,-178! -34,-150! -6,-190! 14,-156! 46,-182! 62,-144! 96,-160! 108,-112! "
                 "60,-90 -40,-90"),
      look.second, kMass);
  for (double x : {-62., 46.}) {
    sheet.Shape(Moved(Silhouette("-21,-50! 21,-50! 21,-14! -23,-14!"), x, 0), look.main, {.2, 0, 3.5});
    sheet.Shape(RoundedBox(x - 25, -18, 48, 18, 6), Dark(look.second), kSmall);
  }
  sheet.Shape(Silhouette("-60,-130 0,-150 70,-144 116,-106 122,-62 96,-30 30,-22 -40,-26 -84,-60"), look.main,
              kMass);
  sheet.Shape(Silhouette("-34,-142! -18,-190 8,-186! 14,-156 0,-128!"), look.main, kLimb);
  sheet.Flat(Silhouette("-20,-146! -10,-174 2,-172! 4,-152!"), look.accent);
  sheet.Shape(Silhouette("-60,-156 -16,-140 4,-96 -12,-50 -60,-34 -112,-40 -132,-68 -118,-110"), look.main,
              kMass);
  sheet.Shape(Silhouette("-138,-88 -112,-98 -88,-84 -84,-58 -104,-42 -136,-46 -148,-66"), look.accent, kLimb);
  for (double x : {-126., -105.}) sheet.Flat(Ellipse(x, -70, 6, 9), kInk);
  const Path tusk = Silhouette("12,10! -14,6 -26,-14 -20,-44! -6,-18 16,-8!");
  sheet.Shape(Moved(tusk, -72, -44, 14, 1.15, 1.15), kBone, kSmall);
  sheet.Shape(Moved(tusk, -134, -44, -10, .9, .9), kBone, kSmall);
  AngryEyes(sheet, {-94, -112}, {-50, -112}, 13, look.eye, look.main);
}

void DrawHedgehog(Sheet& sheet, const Look& look) {
  sheet.Shape(
      Silhouette("-56,-110! -64,-158! -26,-142! -18,-190! 16,-156! 46,-192! 58,-148! 100,-164! 94,-120! "
                 "136,-114! 110,-80! 144,-56! 108,-42! 122,-8! 60,-4 -20,-10"),
      look.second, kMass);
  for (Point quill : {Point(-4, -128), Point(40, -134), Point(72, -100), Point(30, -94), Point(78, -56)})
    sheet.Shape(Moved(Silhouette("-13,12! 6,-30! 13,12!"), quill.x(), quill.y(), quill.x() * .5),
                Light(look.second, .8), kSmall);
  for (double x : {-44., 44.}) sheet.Shape(Ellipse(x, -8, 26, 13), look.accent, kSmall);
  sheet.Shape(Ellipse(-14, -112, 20, 22, 12), look.accent, kSmall);
  sheet.Shape(Silhouette("-32,-120 -80,-106 -104,-76 -140,-58 -138,-40 -98,-22 -50,-8 6,-12 32,-44 18,-94"),
              look.main, kMass);
  sheet.Shape(Ellipse(-140, -54, 14, 12), "#4a2a4a", {.2, .1, 3, .8});
  AngryEyes(sheet, {-88, -76}, {-40, -78}, 15, look.eye, look.main);
  FangedMouth(sheet, {-82, -36}, .72);
}

void DrawWolf(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("62,-54! 110,-70 116,-118 92,-160! 136,-152 164,-112 156,-62 122,-28 70,-20!"),
              look.main, kMass);
  sheet.Shape(Silhouette("92,-160! 136,-152 156,-128! 138,-132 132,-116! 122,-130 108,-126!"), look.accent,
              kSmall);
  for (double x : {-22., 66.}) sheet.Shape(RoundedBox(x - 16, -50, 32, 50, 12), Dark(look.main, .8), kLimb);
  sheet.Shape(Silhouette("-50,-96 10,-108 74,-96 96,-56 74,-20 0,-16 -52,-30"), look.main, kMass);
  for (double x : {-46., 38.}) {
    sheet.Shape(RoundedBox(x - 18, -52, 38, 52, 14), look.main, kLimb);
    sheet.Shape(Ellipse(x - 2, -8, 23, 10), look.accent, kSmall);
  }
  for (double side : {-1., 1.}) {
    sheet.Shape(Moved(Silhouette("-24,26! -10,-26 16,-72! 36,-28 34,26!"), -42 + side * 48, -166, 0, side, 1),
                look.main, kLimb);
    sheet.Flat(Moved(Silhouette("-6,14! 2,-20 16,-48! 24,-16 22,14!"), -42 + side * 48, -166, 0, side, 1),
               look.second);
  }
  sheet.Shape(
      Silhouette("-42,-194 10,-182 38,-140! 62,-124! 34,-112! 46,-84! 14,-84! 4,-58! -24,-68! -44,-50! "
                 "-62,-68! -92,-58! -98,-84! -130,-84! -118,-112! -144,-124! -120,-140! -94,-182"),
      look.main, kMass);
  sheet.Shape(Silhouette("-50,-122 -18,-112 -14,-82 -44,-66 -80,-68 -102,-86 -88,-114"), look.accent, kLimb);
  sheet.Shape(Ellipse(-62, -112, 15, 11), "#3a2348", {.2, .1, 3, .9});
  AngryEyes(sheet, {-88, -136}, {-20, -136}, 17, look.eye, look.main);
  FangedMouth(sheet, {-56, -82}, .66);
}

void DrawSpear(Sheet& sheet) {
  sheet.Line(Silhouette("-98,2! -90,-214!", false), kInk, 16);
  sheet.Line(Silhouette("-98,0! -90,-212!", false), "#a8693e", 9);
  sheet.Shape(Silhouette("-110,-206! -88,-262! -68,-204! -88,-192!"), "#d8e4f4", kLimb);
}

void DrawLizard(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("20,-50! 74,-56 110,-30 146,-52! 150,-18 110,4 50,4 14,-8!"), look.main, kMass);
  for (double x : {-26., 32.}) {
    sheet.Shape(RoundedBox(x - 18, -44, 38, 40, 12), look.main, kLimb);
    sheet.Shape(Silhouette("-30,0! -26,-16 0,-20 24,-12 24,0!").translated(x - 4, 0), Dark(look.main, .6),
                kSmall);
  }
  sheet.Shape(Silhouette("-42,-112 0,-118 46,-108 54,-60 36,-26 0,-22 -38,-28 -50,-66"), look.main, kMass);
  sheet.Shape(Silhouette("-44,-106! 0,-96 46,-106! 52,-62! 0,-50 -50,-62!"), look.second, kLimb);
  sheet.Shape(Silhouette("-40,-94 -74,-100 -102,-88 -104,-68 -78,-66 -38,-68"), look.main, kLimb);
  sheet.Shape(Silhouette("20,-196! 52,-222! 54,-188! 84,-196! 74,-162! 100,-156! 74,-132! 30,-130!"),
              look.accent, kLimb);
  sheet.Shape(
      Silhouette("-10,-206 44,-194 66,-152 46,-112 -6,-104 -56,-106 -88,-122 -92,-146 -60,-158 -44,-190"),
      look.main, kMass);
  sheet.Flat(Ellipse(-80, -144, 4, 3), kInk);
  sheet.Line(Silhouette("-86,-126! -50,-124 -20,-130 4,-122!", false), kInk, 4.5);
  for (double x : {-70., -46., -22.})
    sheet.Flat(Silhouette("-6,0! 6,0! 0,12!").translated(x, -125), Qt::white);
  AngryEyes(sheet, {-38, -164}, {8, -164}, 15, look.eye, look.main);
  const Path shield = Silhouette("22,-98! 56,-106 92,-98! 94,-56 56,-14! 20,-56");
  sheet.Shape(shield, look.second, kLimb);
  sheet.Line(shield, "#ffc93c", 6);
  sheet.Shape(Star(57, -64, 20, 4, .4), "#ffe27a", kSmall);
}

}  // namespace Tessera::Art
