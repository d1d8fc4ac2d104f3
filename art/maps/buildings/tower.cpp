// The open and the closed storeys of the tower. They can be stacked to any height: their pillars line up, and
// each storey begins in the shade of the ledge above.
#include <QLinearGradient>

#include "art/maps/buildings/buildings.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

constexpr double kWidth = 960, kHeight = 300;
// Both are y coordinates. The visible floor of the open storey begins 20 above kFloor. kLedge is the upper
// edge of the ledge.
constexpr double kFloor = 214, kLedge = 262;
const QColor kStone("#a99fd0"), kGold("#f0b84a"), kNight("#2a2258");

Path Box(double left, double top, double right, double bottom) {
  Path box;
  box.addRect(left, top, right - left, bottom - top);
  return box;
}

Path Arch(double x, double foot, double width, double height) {
  const double side = width / 2;
  Path arch(Point(x - side, foot));
  arch.lineTo(x - side, foot - height + side);
  arch.arcTo(x - side, foot - height, width, width, 180, -180);
  arch.lineTo(x + side, foot);
  arch.closeSubpath();
  return arch;
}

// The frame of both storeys: pillars at the sides, the ledge, and the shade of the ledge above.
void Frame(Sheet& sheet) {
  for (double x : {84., 876.}) {
    const Path pillar = Box(x - 44, 0, x + 44, kLedge + 4);
    Masonry(sheet, pillar, kStone, 34, unsigned(x), .9);
    QLinearGradient round(x - 44, 0, x + 44, 0);
    round.setColorAt(0, WithAlpha("#fff4e0", .45));
    round.setColorAt(.35, WithAlpha("#fff4e0", 0));
    round.setColorAt(1, WithAlpha("#30206a", .6));
    sheet.Flat(pillar, round);
    sheet.Line(Silhouette(QString("%1,0! %1,%2!").arg(x - 44).arg(kLedge), false), "#4a3c80", 4);
    sheet.Line(Silhouette(QString("%1,0! %1,%2!").arg(x + 44).arg(kLedge), false), "#4a3c80", 4);
  }
  sheet.Flat(Box(40, 0, 920, 30), Downwards(0, 30, WithAlpha("#1c1448", .6), WithAlpha("#1c1448", 0)));
  sheet.Shape(RoundedBox(22, kLedge + 14, 916, 22, 6), kStone, {.shadow = .3, .rim = .16});
  sheet.Shape(RoundedBox(8, kLedge, 944, 20, 7), kGold, {.shadow = .3, .rim = .18});
  for (double x = 60; x < 920; x += 60)
    sheet.Flat(Moved(Silhouette("-9,0! 9,0! 5,13! -5,13!"), x, kLedge + 20), WithAlpha("#4a3c80", .5));
}

void ArchedWindow(Sheet& sheet, double x, double foot, double width, double height) {
  sheet.Shape(Arch(x, foot + 8, width + 24, height + 20), Light(kStone, .6), {.shadow = .06, .rim = .03});
  sheet.Flat(Arch(x, foot, width, height), Downwards(foot - height, foot, "#4a8af0", "#c8f0ff"));
}

void Bars(Sheet& sheet, const Path& opening, double step, QColor iron) {
  const QRectF box = opening.boundingRect();
  sheet.Painter().save();
  sheet.Painter().setClipPath(opening);
  for (double y = box.top() + step; y < box.bottom(); y += step * 1.3)
    sheet.Line(Silhouette(QString("%1,%3! %2,%3!").arg(box.left()).arg(box.right()).arg(y), false),
               Dark(iron, .8), step * .22);
  for (double x = box.left() + step / 2; x < box.right(); x += step) {
    const Path bar = Silhouette(QString("%1,%2! %1,%3!").arg(x).arg(box.top()).arg(box.bottom()), false);
    sheet.Line(bar, Dark(iron, 1), step * .34);
    sheet.Line(bar.translated(-step * .06, 0), Light(iron, 1), step * .14);
  }
  sheet.Painter().restore();
}

void Ivy(Sheet& sheet, Point from, double length, unsigned seed) {
  Dice dice(seed);
  for (double y = 0; y < length; y += 8) {
    const Path leaf =
        Moved(Silhouette("-12,-2! 0,-10 12,-2! 0,15!"), from.x() + dice.Roll(-20, 20) * (1 - .6 * y / length),
              from.y() + y, dice.Roll(-40, 40));
    sheet.Flat(leaf.translated(2, 4), WithAlpha(kNight, .3));
    sheet.Flat(leaf, dice.Roll() > .5 ? QColor("#5cb47c") : QColor("#3f9470"));
  }
}

}  // namespace

QImage DrawOpenStorey() {
  Sheet sheet(QRectF(0, 0, kWidth, kHeight));
  const Path room = Box(100, 0, 860, kFloor);
  Masonry(sheet, room, "#a880b0", 36, 4, .6);
  sheet.Glow(480, 110, 460, "#ffdc94", .85, .6);
  for (double x : {310., 650.}) {
    ArchedWindow(sheet, x, 150, 74, 112);
    Cloud(sheet, {x - 2, x < 480 ? 136. : 112.}, .2, "#ffffff", .9);
  }
  // Floor boards run towards the viewer.
  sheet.Flat(Box(100, kFloor - 22, 860, kLedge + 4), Downwards(kFloor - 22, kLedge, "#b87c5c", "#f0be84"));
  for (int board = -8; board <= 8; ++board)
    sheet.Line(
        Silhouette(
            QString("%1,%2! %3,%4!").arg(480 + board * 34).arg(kFloor - 22).arg(480 + board * 44).arg(kLedge),
            false),
        WithAlpha("#7a4450", .4), 3);
  sheet.Flat(Box(100, kFloor - 30, 860, kFloor - 20), QColor("#5c4a94"));
  sheet.Flat(Silhouette("250,200! 710,200! 760,250! 200,250!"), QColor("#7a5ad8"));
  sheet.Line(Silhouette("260,206! 700,206! 742,244! 218,244!"), kGold, 4);
  for (double x : {168., 480., 792.}) Torch(sheet, {x, 96}, .5, "#ff9a3a");
  Frame(sheet);
  return sheet.Take();
}

QImage DrawClosedStorey() {
  Sheet sheet(QRectF(0, 0, kWidth, kHeight));
  Masonry(sheet, Box(100, 0, 860, kLedge + 4), Dark(kStone, .35), 36, 9, .9);
  sheet.Flat(Box(100, 0, 860, kLedge),
             Downwards(0, kLedge, WithAlpha("#3a2c78", .1), WithAlpha("#3a2c78", .42)));
  for (double x : {230., 730.}) {
    sheet.Shape(Arch(x, 176, 92, 128), Light(kStone, .5), {.shadow = .06, .rim = .03});
    const Path opening = Arch(x, 166, 66, 106);
    sheet.Flat(opening, kNight);
    Bars(sheet, opening, 22, "#8a88b8");
  }
  sheet.Shape(Arch(480, kLedge, 216, 226), Light(kStone, .5), {.shadow = .05, .rim = .025});
  const Path gate = Arch(480, kLedge, 172, 200);
  sheet.Flat(gate, Downwards(60, kLedge, "#1c1644", "#4a3a88"));
  Bars(sheet, gate, 29, "#8a88b8");
  sheet.Shape(Silhouette("462,30! 498,30! 494,70! 466,70!"), kGold);
  for (double x : {346., 614.}) Banner(sheet, {x, 40}, .62, "#6a50c8", kGold);
  Frame(sheet);
  Ivy(sheet, {150, 0}, 150, 5);
  Ivy(sheet, {112, 0}, 236, 6);
  Ivy(sheet, {826, 0}, 84, 7);
  return sheet.Take();
}

}  // namespace Tessera::Art
