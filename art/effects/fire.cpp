#include "art/effects/fire.h"

#include <array>
#include <cmath>

namespace Tessera::Art {

namespace {

struct FlamePoint {
  double x, y;
  bool isTip;
};

// A flame about 120 high. It sways in a wave that runs upwards and gets stronger towards the tips.
Path Flame(double share) {
  static constexpr FlamePoint kPoints[] = {
      {0, 4, false},     {-30, -4, false}, {-44, -34, false}, {-38, -78, true}, {-24, -52, true},
      {-22, -86, false}, {4, -122, true},  {4, -88, false},   {14, -62, true},  {26, -70, false},
      {34, -98, true},   {46, -52, false}, {44, -26, false},  {28, -2, false}};
  QString points;
  for (const FlamePoint& point : kPoints) {
    const double height = -point.y / 120;
    const double sway = 13 * height * std::sin(2 * M_PI * (height * .7 - share));
    const double lick = point.isTip ? 9 * std::sin(2 * M_PI * (share + point.x * .013)) : 0;
    points += QString("%1,%2%3 ").arg(point.x + sway).arg(point.y + lick).arg(point.isTip ? "!" : "");
  }
  return Silhouette(points.trimmed());
}

}  // namespace

void PaintFlame(Sheet& sheet, double share) {
  sheet.Glow(0, -48, 66, "#ff7a2a", .5);
  sheet.Flat(Flame(share), QColor("#f03a24"));
  sheet.Flat(Moved(Flame(share + .08), 0, 0, 0, .82, .84), QColor("#ff8a24"));
  sheet.Flat(Moved(Flame(share + .2), 1, 0, 0, .58, .62), QColor("#ffd23f"));
  sheet.Flat(Moved(Flame(share + .32), 1, 0, 0, .34, .36), QColor("#fffbe0"));
  // A small flame that has broken away and goes out.
  const double size = 1 - share;
  sheet.Flat(Moved(Silhouette("0,9 -7,2 2,-13! 7,2"), -20 + 8 * share, -92 - 32 * share, 0, size, size),
             QColor("#ff8a24"));
}

void PaintFallingStar(Sheet& sheet) {
  sheet.Glow(0, 0, 40, "#ffb03a", .9);
  sheet.Flat(
      Silhouette(
          "0,37 -35,16 -36,-20! -27,-52 -33,-86! -14,-70! -10,-98 6,-128! 7,-92 15,-66! 30,-78 33,-106! "
          "38,-60 37,-24! 35,16"),
      QColor("#f2502a"));
  sheet.Flat(Silhouette("0,35 -31,14 -28,-24! -20,-46 -21,-66! -10,-50! -6,-74 6,-104! 6,-70 13,-46! 23,-58 "
                        "26,-80! 30,-40 30,14"),
             QColor("#ffa02a"));
  sheet.Flat(Silhouette("0,34 -27,14 -20,-24! -12,-42! -5,-32! 4,-74! 8,-32! 18,-50! 21,-20 27,14"),
             QColor("#ffe98a"));
  const Path rock = Silhouette("-27,-8! -13,-27! 11,-28! 27,-11! 25,11! 9,27! -15,23!");
  sheet.Line(rock, kInk, 6);
  sheet.Shape(rock, "#8f6cb8", {.shadow = .2, .rim = .1, .line = 2});
  for (const auto& [x, y, size] : {std::array{-9., -9., 8.}, {12., -4., 7.}, {-1., 12., 8.}})
    sheet.Flat(Star(x, y, size, 5, .62, x), QColor("#ffd84a"));
}

}  // namespace Tessera::Art
