// The gift box that hops across the screen for the player to catch: upright, and squashed when it lands.
#include <array>
#include <utility>

#include "art/emblems/emblems.h"
#include "art/items/things.h"

namespace Tessera::Art {

namespace {

constexpr double kPixels = 2.18;
const QColor kPaper{"#38b6f4"}, kRibbon{"#ff6fa4"}, kBlush{"#ff86bc"};

void Paper(const Pen& pen, const Path& box) {
  pen.Shape(box, kPaper, kBroad);
  pen.Inside(box, [](const Pen& inside) {
    for (const Point& at : {Point(-29, -5), Point(-24, 36), Point(31, -7), Point(25, 38)})
      inside.Flat(Star(at.x(), at.y(), 7, 5, .5, at.x()), WithAlpha("#d8f6ff", .75));
  });
}

void Standing(const Pen& pen) {
  for (const auto& [x, y, turn] : {std::array{-18., 51., 8.}, {20., 48., -14.}})
    pen.At(x, y, 1, turn).Shape("-11,6! -12,-4 -4,-9 8,-9! 9,6!", kRibbon, kSmall);
  // Light shines out under the lid.
  pen.Glow(6, -20, 46, "#fff08a", .9);
  pen.Flat("-33,-10! -36,-22! 37,-34! 35,-10!", "#ffe86a");
  Paper(pen, Silhouette("-37,-12! 38,-14! 36,37 32,45 -30,45 -35,37"));
  for (int side : {-1, 1}) {
    pen.Flat(Ellipse(side * 14, 5, 6.8, 9.4), kInk);
    pen.Flat(Ellipse(side * 14 - 2, 1, 2.8, 3.6), Qt::white);
    pen.Flat(Ellipse(side * 26, 16, 6.5, 4.5), kBlush);
  }
  pen.Flat("-10,14! 0,16 10,14! 8,26 0,31 -8,26", kInk);
  pen.Flat("-5,25 0,20 5,25 0,29", "#ff6a7a");
  const Pen lid = pen.At(2, -28, 1, -9);
  lid.Shape(RoundedBox(-43, -9, 86, 17, 6), Light(kPaper, .8));
  lid.Shape(RoundedBox(-8, -9, 16, 17, 2), kRibbon, kSmall);
  lid.Pair("0,-8! 8,-20 24,-26 34,-18 26,-8", kRibbon);
  lid.Shape(Ellipse(0, -11, 8, 7), Light(kRibbon), kSmall);
}

void Squashed(const Pen& pen) {
  for (int side : {-1, 1}) pen.Shape(Ellipse(side * 29, 50, 13, 7), kRibbon, kSmall);
  Paper(pen, Silhouette("-36,4! 36,4! 42,30 38,47 -38,47 -42,30"));
  for (int side : {-1, 1}) {
    pen.Line(Moved(Silhouette("-6,3! 0,-5 6,3!", false), side * 21, 20), kInk, 4.4);
    pen.Flat(Ellipse(side * 31, 31, 6.5, 4), kBlush);
  }
  pen.Flat("-10,24! 0,26 10,24! 7,34 0,38 -7,34", kInk);
  pen.Flat("-5,33 0,29 5,33 0,36", "#ff6a7a");
  pen.Shape("-42,-6 0,-11 42,-6 43,9 0,5 -43,9", Light(kPaper, .8));
  pen.Shape("-9,-10! 9,-10! 9,6! -9,6!", kRibbon, kSmall);
  pen.Pair("0,-8! 14,-24 35,-22 39,-8 24,-2", kRibbon);
  pen.Shape(Ellipse(0, -10, 9, 7), Light(kRibbon), kSmall);
}

}  // namespace

void AddHiddenGift(Catalogue& catalogue) {
  const std::pair<const char*, Drawing> poses[] = {{"Stand", Standing}, {"Squash", Squashed}};
  for (const auto& [name, pose] : poses) {
    Picture picture;
    picture.name = QString("Gift/Hidden_") + name;
    picture.family = "Gift";
    picture.scale = kPixels;
    picture.origin = Point(64, 64 + 60) * kPixels;  // the ground under the gift
    picture.draw = [pose] { return Outlined(pose, kPixels, 2); };
    catalogue.push_back(std::move(picture));
  }
}

}  // namespace Tessera::Art
