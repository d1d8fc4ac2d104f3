#include "art/effects/films.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace Tessera::Art {

namespace {

// The band of a slash between the angles `tail` and `head`. Just past its middle it is `width` wide; both
// ends are pointed.
Path Band(const SlashStyle& style, double tail, double head, double width) {
  Path outer, inner;
  for (int i = 0; i <= 24; ++i) {
    const double share = i / 24., angle = (tail + (head - tail) * share) * M_PI / 180;
    const double thick = width * std::sin(M_PI * std::pow(share, 1.3));
    const Point way(std::cos(angle), std::sin(angle));
    const Point outside = way * (style.radius + thick * .25), inside = way * (style.radius - thick * .75);
    i == 0 ? outer.moveTo(outside) : outer.lineTo(outside);
    i == 0 ? inner.moveTo(inside) : inner.lineTo(inside);
  }
  outer.connectPath(inner.toReversed());
  return Moved(Moved(outer, 0, 0, 0, 1, style.flatness), 0, 0, style.tilt);
}

}  // namespace

void PaintSlash(Sheet& sheet, const SlashStyle& style, double share) {
  // The head of the slash rushes ahead, its tail follows, and the band gets thinner.
  const double ahead = 1 - std::pow(1 - std::min(1., .25 + share * 1.3), 3);
  const double behind = std::pow(std::clamp((share - .2) / .8, 0., 1.), 1.5) * .92;
  const double head = style.from + style.span * ahead, tail = style.from + style.span * behind;
  const double width = style.width * (1 - .75 * std::pow(share, 2));
  sheet.Flat(Band(style, tail - style.span * .08, head, width * 1.35), WithAlpha(style.colour, .35));
  sheet.Flat(Band(style, tail, head, width), Mix(style.colour, Qt::white, .15));
  sheet.Flat(Band(style, tail + (head - tail) * .12, head - (head - tail) * .02, width * .6), Qt::white);
}

void PaintTornado(Sheet& sheet, QColor colour, double share) {
  constexpr int kLevels = 11;
  const double turn = share * 2 * M_PI;
  auto middle = [&](int level) { return std::sin(level * .7 - turn) * (2 + level * .8); };
  auto half = [](int level) { return 12 + level * level * .62 + level * 2; };
  Path funnel, back;
  for (int level = 0; level < kLevels; ++level) {
    const double y = -6 - level * 22;
    level == 0 ? funnel.moveTo(middle(level) - half(level), y)
               : funnel.lineTo(middle(level) - half(level), y);
    level == 0 ? back.moveTo(middle(level) + half(level), y) : back.lineTo(middle(level) + half(level), y);
  }
  funnel.connectPath(back.toReversed());
  sheet.Flat(funnel, WithAlpha(colour, .45));
  for (int level = 0; level < kLevels; ++level) {
    const double x = middle(level), y = -6 - level * 22, wide = half(level), high = wide * .28;
    const QRectF box(x - wide, y - high, wide * 2, high * 2);
    sheet.Flat(Ellipse(x, y, wide, high), WithAlpha(Dark(colour, .3), .22));
    for (auto [offset, length, white, width] :
         {std::array{0., 210., .1, 9.}, {20., 150., .9, 5.}, {200., 80., .6, 3.}}) {
      const double from = offset + level * 47 - share * 360;
      Path gust;
      gust.arcMoveTo(box, from);
      gust.arcTo(box, from, length);
      sheet.Line(gust, WithAlpha(Mix(colour, Qt::white, white), .9), width * (.5 + level * .06));
    }
  }
}

void PaintStars(Sheet& sheet, QColor colour, double share) {
  // The three stars are identical, so a third of a turn is a complete loop.
  std::array<double, 3> angles;
  for (int star = 0; star < 3; ++star) angles[star] = (star + share) * 2 * M_PI / 3;
  std::ranges::sort(angles, {}, [](double angle) { return std::sin(angle); });
  for (double angle : angles) {
    const double near = std::sin(angle) * .5 + .5;
    sheet.Shape(Star(std::cos(angle) * 54, std::sin(angle) * 15, 13 + 7 * near, 5, .52, std::cos(angle) * 14),
                Mix(Dark(colour, .5), colour, near), {.line = 2});
  }
}

}  // namespace Tessera::Art
