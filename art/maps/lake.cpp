#include <array>
#include <cmath>

#include "art/maps/landscapes.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

void BankTree(Sheet& sheet, Point at, double size, const Palette& colours, Banks banks, double air) {
  const QColor leaves = Mix(air > .3 ? colours.growthFar : colours.growthNear, colours.skyHorizon, air * .5);
  const QColor bark = Mix(colours.bark, colours.skyHorizon, air * .6);
  switch (banks) {
    case Banks::Round:
    case Banks::Reeds:
      return RoundTree(sheet, at, size, leaves, bark, unsigned(at.x() + 60), 1 - air);
    case Banks::Palms:
      return PalmTree(sheet, at, at.x() < 540 ? size : -size, leaves, bark);
    case Banks::Pines:
      return PineTree(sheet, at, size, leaves, "#ffffff", 1 - air);
    case Banks::Charred:
      return BareTree(sheet, at, size, bark, colours.accent, unsigned(at.x() + 60), 1 - air);
  }
}

void Jetty(Sheet& sheet, QColor wood) {
  auto middle = [](double y) { return 690 + (y - 660) * .16; };
  auto half = [](double y) { return 40 + (y - 660) * .22; };
  auto post = [&](double y, int side) {
    const double size = .55 + (y - 660) * .004;
    Mass(sheet, Moved(RoundedBox(-10, -44, 20, 96, 6), middle(y) + side * half(y), y, 0, size, size),
         Dark(wood, .5), .8);
  };
  for (double y : {672., 740., 820.}) {
    post(y, 1);
    post(y, -1);
  }
  for (double y = 660; y < 884;) {
    const double high = 7 + (y - 660) * .045;
    Path board;
    board.addPolygon(QPolygonF({{middle(y) - half(y), y},
                                {middle(y) + half(y), y},
                                {middle(y + high) + half(y + high), y + high},
                                {middle(y + high) - half(y + high), y + high}}));
    board.closeSubpath();
    sheet.Flat(board.translated(0, 5), Dark(wood, 1.1));
    sheet.Flat(board, Mix(wood, Light(wood, 1.4), std::fmod(y * .37, 1)));
    y += high + 2;
  }
}

void Boat(Sheet& sheet, Point at, double size, QColor hull, QColor wood) {
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  sheet.Flat(Ellipse(at.x(), at.y() + 30 * size, 112 * size, 11 * size), WithAlpha("#1a3a6a", .25));
  sheet.Flat(part("-112,-26! -60,-14 60,-14 112,-26! 60,0 -60,0"), Dark(wood, .9));
  sheet.Line(part("-30,-10! 50,-66!"), Light(wood), 6 * size);
  Mass(sheet, part("-116,-26! -60,-6 60,-6 116,-26! 92,18 60,32! -60,32! -92,18"), hull, .8);
}

void Ripples(Sheet& sheet, Point at, double size) {
  for (double ring : {1., .62, .28})
    sheet.Line(Ellipse(at.x(), at.y(), 60 * size * ring, 12 * size * ring),
               WithAlpha(Qt::white, .55 - ring * .25), 3);
}

}  // namespace

QImage DrawLake(const Palette& colours, Banks banks) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {360, 360});
  Clouds(sheet, Mix(colours.skyHorizon, colours.skyMiddle, .3));
  const bool isBarren = banks == Banks::Pines || banks == Banks::Charred;
  if (isBarren)
    Peaks(sheet, 600, 280, colours.ridgeFar, colours.skyHorizon, 9);
  else
    Hills(sheet, 500, 150, colours.ridgeFar, Mix(colours.ridgeFar, colours.skyHorizon, .7), 7);
  Hills(sheet, 560, 60, colours.ridgeNear, Mix(colours.ridgeNear, colours.skyHorizon, .4), 15);
  for (double x : {-180., -70., 30., 120., 230., 330., 760., 850., 950., 1050., 1150., 1260.})
    BankTree(sheet, {x, 598}, .42 + std::abs(x - 540) * .0004, colours, banks, .45);

  const QColor shore = Mix(colours.groundFar, colours.skyHorizon, .2);
  sheet.Flat(Silhouette("-230,590! 260,584 540,592 800,584 1310,590! 1310,640! -230,640!"), shore);
  QLinearGradient water(0, 600, 0, 880);
  water.setColorAt(0, Mix(colours.pathFar, colours.skyHorizon, .45));
  water.setColorAt(.4, colours.pathFar);
  water.setColorAt(1, colours.pathNear);
  const Path lake = Silhouette("-330,604! 200,606 500,612 820,604 1410,606! 1410,930! -330,930!");
  sheet.Flat(lake, water);
  sheet.Glow(360, 640, 230, colours.sun, .75, .3);
  Dice dice(16);
  for (int i = 0; i < 110; ++i) {
    const double near = dice.Roll(), y = 612 + near * 240, reach = 12 + 50 * near,
                 x = dice.Roll(kLand.left(), kLand.right());
    Path glint(Point(x - reach, y));
    glint.quadTo(x, y - 5 * near - 1, x + reach, y);
    sheet.Line(glint, WithAlpha(Qt::white, .15 + .25 * near), 1.5 + 2.5 * near);
  }
  Ripples(sheet, {470, 690}, 1);
  Boat(sheet, {420, 660}, .5, colours.accent, colours.bark);

  const Path bank = Silhouette(
      "-330,750! -110,730 120,700 300,716 520,726 760,714 920,690 1190,710 1410,730! 1410,2030! -330,2030!");
  sheet.Flat(bank.translated(0, -13), WithAlpha(Qt::white, .45));
  sheet.Flat(bank.translated(0, -5), Mix(colours.groundNear, colours.bark, .45));
  sheet.Flat(bank, GroundBrush(colours));
  Patches(sheet, bank.translated(0, 30), Light(colours.groundMiddle), colours.groundDeep, .15, 3);
  sheet.Glow(540, 1110, 540, colours.groundFar, .5, .6);
  sheet.Painter().save();
  sheet.Painter().setClipPath(bank);
  Meadowland(sheet, colours, {}, 230, !isBarren);
  sheet.Painter().restore();

  // Moves the jetty, the trees and the plants up to the edge of the water.
  sheet.Painter().save();
  sheet.Painter().translate(0, -140);
  Jetty(sheet, Mix(colours.bark, "#f0d0a0", .35));
  BankTree(sheet, {-186, 930}, 1.3, colours, banks, .1);
  BankTree(sheet, {1262, 920}, 1.35, colours, banks, .1);
  BankTree(sheet, {-4, 876}, 1.45, colours, banks, .1);
  BankTree(sheet, {1084, 862}, 1.5, colours, banks, .1);
  for (auto [x, y, size] : {std::array{150., 858., .8}, {200., 872., .5}, {960., 852., .7}})
    Rock(sheet, {x, y}, size, colours.stone, .7, .8);
  if (banks == Banks::Reeds || banks == Banks::Round)
    for (Point at : {Point(110, 866), Point(250, 884), Point(330, 880), Point(880, 862), Point(1000, 866)})
      Reed(sheet, at, banks == Banks::Reeds ? 1.3 : .8, colours.growthMiddle);
  sheet.Painter().restore();
  return Finish(sheet, colours, banks == Banks::Reeds ? 56 : 26);
}

}  // namespace Tessera::Art
