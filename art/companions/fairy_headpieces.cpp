#include "art/companions/fairy_headpieces.h"

#include "art/monsters/anatomy.h"

namespace Tessera::Art {

namespace {

const QColor kGold{"#ffc93c"};
const QColor kGreen{"#5cb84a"};

// A point near the top of the hair, where most headpieces sit.
constexpr Point kTop{4, -264};

void Place(Sheet& sheet, const char* points, Point at, QColor colour, double degrees = 0, double scale = 1,
           Shading shading = kSmall) {
  sheet.Shape(Moved(Silhouette(points), at.x(), at.y(), degrees, scale, scale), colour, shading);
}

void Petals(Sheet& sheet, Point centre, int count, double scale, QColor colour, double turn = 0) {
  for (int i = 0; i < count; ++i)
    Place(sheet, "-5,-2! -13,-24 0,-36 13,-24 5,-2!", centre, colour, turn + i * 360. / count, scale);
}

void Bead(Sheet& sheet, Point at, double radius, QColor colour) {
  sheet.Shape(Ellipse(at.x(), at.y(), radius, radius), colour, {.2, .1, 2.5, .7});
}

}  // namespace

void Marigold(Sheet& sheet) {
  const Point heart(-44, -250);
  Petals(sheet, heart, 10, 1.3, "#ff9a1e");
  Petals(sheet, heart, 8, .85, "#ffc22e", 20);
  Bead(sheet, heart, 12, "#c8561e");
}

void DaisyChain(Sheet& sheet) {
  for (Point daisy : {Point(-80, -212), Point(88, -212), Point(-46, -250), Point(54, -250), Point(4, -268)}) {
    Petals(sheet, daisy, 7, .74, Qt::white);
    Bead(sheet, daisy, 9, "#ffc22e");
  }
}

void Hyacinth(Sheet& sheet) {
  for (double side : {-1., 1.}) Leaf(sheet, kTop, side > 0 ? -4 : 4, .9, kGreen, side);
  const std::pair<int, double> rows[] = {{3, -278}, {2, -294}, {3, -308}, {2, -324}, {1, -338}};
  for (const auto& [count, y] : rows)
    for (int i = 0; i < count; ++i)
      sheet.Shape(Star(kTop.x() + (i - (count - 1) / 2.) * 21, y, 15, 5, .6, i * 30), "#ff9ae0",
                  {.15, .08, 2.5});
}

void RoseBloom(Sheet& sheet) {
  const Point heart(40, -262);
  Leaf(sheet, heart + Point(-20, 10), 20, 1, kGreen, -1);
  Leaf(sheet, heart + Point(22, 14), 10, .8, kGreen);
  const QColor red = "#f0344e";
  for (double degrees : {0., 72., 144., 216., 288.})
    Place(sheet, "-12,0! -30,-20 -16,-42 16,-42 30,-20 12,0!", heart, red, degrees, 1.05);
  Place(sheet, "0,-24 24,-12 22,14 0,24 -22,14 -24,-12", heart, Light(red));
  sheet.Line(Silhouette("26,-262! 32,-278 52,-274 52,-256 38,-250 34,-262 42,-264!", false), Dark(red, 1.6),
             4.5);
}

void Lotus(Sheet& sheet) {
  const QColor pink = "#ff8ac0";
  for (double degrees : {-76., 76., -42., 42., 0.})
    Place(sheet, "-10,6! -24,-30 0,-76! 24,-30 10,6!", kTop, degrees == 0 ? Light(pink, 2) : pink, degrees);
  Bead(sheet, kTop + Point(0, 2), 13, kGold);
}

void Sprig(Sheet& sheet) {
  sheet.Line(Silhouette("4,-258! 8,-276 4,-290!", false), kInk, 13);
  sheet.Line(Silhouette("4,-258! 8,-276 4,-290!", false), kGreen, 7);
  Leaf(sheet, {4, -286}, 0, 1.05, "#a8e05a");
  Leaf(sheet, {4, -286}, 0, 1.05, "#8ad04a", -1);
}

void Thistle(Sheet& sheet) {
  Place(sheet, "-16,0! -48,-42! -30,-40! -32,-74! -14,-52! 0,-82! 14,-52! 32,-74! 30,-40! 48,-42! 16,0!",
        kTop + Point(0, -2), "#e06af0");
  Place(sheet, "-22,10! -32,-14 -22,-30! -10,-20! 0,-32! 10,-20! 22,-30! 32,-14 22,10! 0,16", kTop, kGreen);
}

void BrambleCrown(Sheet& sheet) {
  const QColor bark = "#a8703f";
  const std::pair<Point, double> thorns[] = {
      {{-74, -232}, -48}, {{-42, -256}, -28}, {{-6, -268}, -6}, {{30, -266}, 12}, {{62, -250}, 34}};
  for (const auto& [thorn, lean] : thorns) Place(sheet, "-10,6! -4,-44! 12,4!", thorn, bark, lean);
  const Path twig = Silhouette("-92,-206! -60,-240 4,-260 66,-242 98,-206!", false);
  sheet.Line(twig, kInk, 20);
  sheet.Line(twig, bark, 13);
  for (Point berry : {Point(60, -246), Point(80, -232), Point(64, -224)}) Bead(sheet, berry, 14, "#d8347a");
}

void WillowStrands(Sheet& sheet) {
  const QColor leaf = "#6ab83a";
  for (double side : {-1., 1.}) {
    const auto at = [&](double x, double y) { return Point(4 + side * x, y); };
    for (const auto& [x, y, lean] :
         {std::tuple(112, -120, 14), std::tuple(116, -152, 6), std::tuple(108, -186, -8),
          std::tuple(90, -216, -26), std::tuple(62, -242, -46), std::tuple(30, -258, -66)})
      Place(sheet, "0,-12! 15,8 0,46! -15,8", at(x, y), x > 110 ? Light(leaf) : leaf, side * lean);
  }
  Place(sheet, "0,-22! 16,-4 0,14! -16,-4", kTop, Light(leaf));
}

void MapleLeaf(Sheet& sheet) {
  const Point at = kTop + Point(6, -14);
  Place(sheet,
        "-4,34! -8,12! -42,20! -34,0! -62,-20! -38,-24! -42,-48! -18,-36! 0,-68! 18,-36! 42,-48! 38,-24! "
        "62,-20! 34,0! 42,20! 8,12! 4,34!",
        at, "#ff5a2a", 12, 1, {.1, .05, 3});
  for (const char* vein : {"0,14! 0,-46!", "0,12! -40,-16!", "0,12! 40,-16!"})
    sheet.Line(Moved(Silhouette(vein, false), at.x(), at.y(), 12), "#ffc05a", 4);
}

void DewDrop(Sheet& sheet) {
  const char* drop = "0,-50! 18,-16 30,8 18,32 0,36 -18,32 -30,8 -18,-16";
  for (double side : {-1., 1.})
    Place(sheet, drop, kTop + Point(side * 54, 2), "#8ae0ff", side * 24, .62, {.13, .06, 2.5, .6});
  Place(sheet, drop, kTop + Point(0, -22), "#5ac8ff", 0, 1.05, {.13, .06, 3, .6});
}

void WaveCrest(Sheet& sheet) {
  const QColor water = "#3ac8e8";
  Place(sheet,
        "-88,46! -84,-14 -46,-60 10,-72 58,-54 72,-22! 66,-4 48,0! 50,-22 30,-34 10,-24 8,-4 30,12! 0,18 "
        "-44,22",
        kTop, water, 0, 1, {.1, .05, 3});
  sheet.Line(Moved(Silhouette("-66,6! -50,-30 -10,-52 34,-48!", false), kTop.x(), kTop.y()), Qt::white, 8);
  Bead(sheet, kTop + Point(88, -40), 10, Light(water));
}

void PearlShell(Sheet& sheet) {
  Place(sheet,
        "-12,14! -50,-6 -64,-34! -48,-48 -38,-46! -30,-64 -14,-62! 0,-74 14,-62! 30,-64 38,-46! 48,-48 "
        "64,-34! 50,-6 12,14!",
        kTop, "#ffe0c8", 0, 1, {.1, .05, 3});
  for (const char* rib : {"-6,4! -38,-44!", "-2,0! -14,-58!", "2,0! 14,-58!", "6,4! 38,-44!"})
    sheet.Line(Moved(Silhouette(rib, false), kTop.x(), kTop.y()), "#e88a9a", 4);
  Bead(sheet, kTop + Point(0, 2), 17, "#fffaff");
}

void MistCloud(Sheet& sheet) {
  Place(
      sheet,
      "-88,18 -98,-8 -76,-28! -74,-52 -44,-60 -28,-48! -14,-76 24,-78 38,-52! 66,-60 84,-38 78,-22! 102,-10 "
      "92,18 50,22 0,12 -50,22",
      kTop, "#f4f2ff", 0, 1, {.12, .05, 3});
}

void StormBolts(Sheet& sheet) {
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("-16,14! -22,-26! 0,-24! -8,-70! 40,-20! 16,-22! 22,8!"),
                      kTop.x() + side * 46, kTop.y() + 10, side * 22, side, 1),
                "#ffe02e", {.12, .06, 3});
}

void EmberHorns(Sheet& sheet) {
  Horns(sheet, {4, -246}, 44, .95, kBone);
}

void Campfire(Sheet& sheet) {
  Flame(sheet, kTop + Point(0, -2), .72, "#ff6a2a");
  for (double degrees : {-18., 18.})
    sheet.Shape(Moved(RoundedBox(-54, -9, 108, 18, 8), kTop.x(), kTop.y(), degrees), "#b0743f", kSmall);
}

void SparkFeelers(Sheet& sheet) {
  for (double side : {-1., 1.}) {
    const Path feeler = Moved(Silhouette("14,4! 18,-34 48,-50!", false), kTop.x(), kTop.y(), 0, side);
    sheet.Line(feeler, kInk, 14);
    sheet.Line(feeler, "#e8722a", 7);
    sheet.Shape(Star(kTop.x() + side * 56, kTop.y() - 50, 29, 8, .5), "#ffe84a", kSmall);
  }
}

void SweepsHat(Sheet& sheet) {
  const QColor felt = "#5a5478";
  const Point at = kTop + Point(14, 2);
  Place(sheet, "-38,4! -44,-70! 0,-78 44,-70! 38,4! 0,12", at, felt, 10, 1, {.1, .05, 3});
  Place(sheet, "-39,4! -41,-18! 0,-12 41,-18! 39,4! 0,12", at, "#e8483a", 10);
  Place(sheet, "-72,-4 -36,0 0,6 36,0 72,-4 62,16 0,26 -62,16", at, felt, 10);
}

void FlameCrown(Sheet& sheet) {
  for (double side : {-1., 1.}) Flame(sheet, kTop + Point(side * 50, 16), .56, "#ff7a2a");
  Flame(sheet, kTop + Point(0, 4), .78, "#ff4a2a");
}

void StarTiara(Sheet& sheet) {
  Place(sheet, "-84,40! -50,2 0,-14 50,2 84,40! 48,20 0,6 -48,20", kTop, kGold);
  sheet.Shape(Star(kTop.x(), kTop.y() - 26, 48, 4, .36), "#ffe87a", {.12, .06, 3});
  Bead(sheet, kTop + Point(0, -26), 10, "#5ac8ff");
}

void RisingSun(Sheet& sheet) {
  for (double degrees : {-84., -56., -28., 0., 28., 56., 84.})
    Place(sheet, "-11,-36! 0,-74! 11,-36!", kTop + Point(0, 8), "#ff9a2a", degrees);
  Place(sheet, "-46,14! -44,-18 0,-42 44,-18 46,14! 0,2", kTop + Point(0, 4), "#ffe04a", 0, 1,
        {.1, .06, 3, .5});
}

void CometTail(Sheet& sheet) {
  const Point head = kTop + Point(44, 2);
  Place(sheet, "10,-26! -50,-42 -126,-78! -92,-42! -140,-40! -92,-14! -118,4! -50,18 8,26!", head, "#7ae0ff",
        0, 1, {.1, .05, 3});
  sheet.Line(Moved(Silhouette("-16,-10! -84,-34!", false), head.x(), head.y()), Qt::white, 6);
  sheet.Shape(Star(head.x(), head.y(), 42, 5, .52, 12), "#ffe04a", {.12, .06, 3});
}

void StarRing(Sheet& sheet) {
  const Path ring = Ellipse(4, -292, 66, 17);
  sheet.Line(ring, kInk, 15);
  sheet.Line(ring, kGold, 9);
  for (const auto& [x, y, size] :
       {std::tuple(-64, -296, 25), std::tuple(72, -296, 25), std::tuple(4, -276, 29)})
    sheet.Shape(Star(x, y, size, 5, .52, x * .2), "#fff07a", kSmall);
}

void AuroraArch(Sheet& sheet) {
  const auto band = [&](double radius, QColor colour, double width) {
    const Path arch = Silhouette(QString("%1,-206! %2,-258 4,%3 %4,-258 %5,-206!")
                                     .arg(4 - radius)
                                     .arg(4 - radius * .8)
                                     .arg(-184 - radius)
                                     .arg(4 + radius * .8)
                                     .arg(4 + radius),
                                 false);
    sheet.Line(arch, colour, width);
  };
  band(100, kInk, 42);
  band(112, "#ff7ad8", 13);
  band(100, "#8a7aff", 13);
  band(88, "#5affc8", 13);
}

}  // namespace Tessera::Art
