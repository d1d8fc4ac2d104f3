// Banners of the daily gifts, the exchange and the roulettes.
#include <array>
#include <cmath>

#include "art/banners/scenes.h"
#include "art/banners/stage.h"
#include "art/companions/partners.h"
#include "art/emblems/places.h"
#include "art/items/things.h"
#include "art/maps/plants.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

const QColor kPapers[] = {"#ff5f7e", "#4ab0ff", "#ffc23a", "#6fd86a", "#b07aff", "#ff8a4a", "#4fe0d0"};

Drawing Gift(int which) {
  return With(DrawGift, kPapers[which % 7], which % 7 == 2 ? QColor("#ff5f7e") : QColor("#ffe25a"));
}

void PaintDayPath(Sheet& sheet) {
  Sky(sheet, "#6a48c8", "#f0a8e0");
  Cloud(sheet, {560, 66}, .5, "#f4d0f8", .8);
  Land(sheet, "-10,230! -10,130! 230,114 460,120 600,130 740,90 860,80 960,100! 960,230!", "#8c68d0");
  Land(sheet, "-10,230! -10,190! 230,174 460,180 600,160 740,130 860,100 960,110! 960,230!", "#7a54c4");
  // Each stone of the path is a day. The stones up to the hero are golden.
  const Path way = Silhouette("520,196 600,206 690,200 770,178 764,150 800,128 874,132", false);
  for (int day = 0; day < 8; ++day) {
    const Point at = way.pointAtPercent(day / 7.);
    const double size = 1.1 - day * .09;
    sheet.Shape(Ellipse(at.x(), at.y() + 5, 34 * size, 14 * size), day < 4 ? "#e8a83a" : "#9a90c8");
    sheet.Flat(Ellipse(at.x(), at.y(), 32 * size, 12 * size), QColor(day < 4 ? "#ffe27a" : "#d8d0f4"));
  }
  sheet.Glow(890, 80, 120, "#fff0a0", 1);
  ShadeForText(sheet, "#3c1c70");
  PutThings(sheet, {{With(DrawTreasureChest, 12), {880, 80}, 108, 4}});
  PutFigure(sheet, HeroOutfit(), "Run", {{682, 202}, .33});
}

void PaintSevenSteps(Sheet& sheet) {
  Sky(sheet, "#3a80e0", "#b8ecff");
  sheet.Glow(900, 30, 200, "#fff8c0", 1);
  Cloud(sheet, {620, 74}, .56, "#f4fcff", .9);
  for (int day = 0; day < 7; ++day) {
    const double x = 530 + day * 58, top = 204 - day * 17.;
    Land(sheet, qPrintable(QString("%1,%2! %3,%2! %3,230! %1,230!").arg(x).arg(top).arg(x + 60)),
         Mix("#6a90e8", "#ffffff", day * .08), .8);
  }
  ShadeForText(sheet, "#1a3c88");
  for (int day = 0; day < 7; ++day)
    PutThings(sheet,
              {{Gift(day + 3), {558. + day * 58, 183 - day * 18.5}, 38. + day * 7, day % 2 ? 5. : -5.}});
}

void PaintCirclingChests(Sheet& sheet) {
  Sky(sheet, "#1f8068", "#a0e890");
  const Point middle(762, 116);
  sheet.Glow(middle.x(), middle.y(), 220, "#f0ffb0", .9, .7);
  const auto orbit = [&](double degrees) {
    const double angle = degrees * M_PI / 180;
    return middle + Point(std::cos(angle) * 128, std::sin(angle) * 58 + std::cos(angle) * 10);
  };
  Path ring;
  for (int degrees = 0; degrees <= 360; degrees += 6)
    degrees ? ring.lineTo(orbit(degrees)) : ring.moveTo(orbit(degrees));
  sheet.Line(ring, WithAlpha("#fffbc0", .5), 14);
  sheet.Line(ring, WithAlpha(Qt::white, .8), 4);
  ShadeForText(sheet, "#125444");
  PutThings(sheet, {{With(DrawTreasureChest, 2), orbit(215), 54, -8},
                    {With(DrawTreasureChest, 5), orbit(300), 62, 8},
                    {With(DrawCalendar, "#3fa860"), middle, 132, -7},
                    {With(DrawTreasureChest, 8), orbit(15), 84, 8},
                    {With(DrawTreasureChest, 12), orbit(112), 92, -4}});
}

// The market stall of the exchange. On its counter, the screen shows the item with which the player pays.
void PaintMarketStall(Sheet& sheet) {
  Sky(sheet, "#7a3fb0", "#ffb08a");
  Beams(sheet, {800, 250}, 195, 345, 9, "#fff0c0");
  sheet.Glow(800, 120, 190, "#fff0b0", 1);
  ShadeForText(sheet, "#5a2390");
  const QColor stripes[] = {"#ff5f7e", "#fff6e6"};
  for (int i = 0; i < 9; ++i) {
    const double x = 560 + i * 46;
    sheet.Shape(Silhouette(QString("%1,-12! %2,-12! %2,30! %3,50 %1,30!").arg(x).arg(x + 46).arg(x + 23)),
                stripes[i % 2]);
  }
  Land(sheet, "540,230! 540,186! 970,186! 970,230!", "#b06a3a");
}

void PaintRisingWheel(Sheet& sheet) {
  Sky(sheet, "#8c2a98", "#ff9ac0");
  Beams(sheet, {770, 210}, 180, 360, 13, "#fff0b8");
  ShadeForText(sheet, "#681c60");
  PutThings(sheet, {{With(DrawWheel, 8), {770, 212}, 340, 12}});
  sheet.Shape(Silhouette("752,18! 788,18! 770,64!"), "#fff4d0");
  PutThings(sheet, {{With(DrawCoin, kGold), {590, 84}, 46, -18},
                    {With(DrawCoin, kGold), {648, 40}, 32, 24},
                    {With(DrawDiamond, "#4ac8ff"), {900, 50}, 50, 18}});
}

// The board roulette. Its light has just stopped on the slot in the middle. Slots whose prize was won before
// are empty.
void PaintPrizeBoard(Sheet& sheet) {
  Sky(sheet, "#1a6c90", "#7ae0d0");
  sheet.Glow(770, 112, 270, "#d8fff0", .8, .8);
  ShadeForText(sheet, "#0f4860");
  constexpr double kTilt = -8, kTile = 64, kStep = 72;
  const Point middle(768, 116);
  const QTransform tilt = QTransform().translate(middle.x(), middle.y()).rotate(kTilt);
  sheet.Shape(tilt.map(RoundedBox(-2.5 * kStep - 8, -1.5 * kStep - 8, 5 * kStep + 16, 3 * kStep + 16, 20)),
              "#f6ead2", {0, .1, 4});
  const Drawing diamond = With(DrawDiamond, "#4ac8ff"), coin = With(DrawCoin, kGold), taken;
  const Drawing prizes[3][5] = {{coin, taken, Gift(4), diamond, coin},
                                {Gift(3), diamond, Gift(0), taken, Gift(1)},
                                {taken, coin, taken, coin, diamond}};
  std::vector<Thing> things;
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 5; ++column) {
      const Drawing& prize = prizes[row][column];
      const Point at((column - 2) * kStep, (row - 1) * kStep);
      const bool isLit = row == 1 && column == 2;
      sheet.Shape(tilt.map(RoundedBox(at.x() - kTile / 2, at.y() - kTile / 2, kTile, kTile, 12)),
                  isLit   ? "#ffd84a"
                  : prize ? "#3f7ad8"
                          : "#cdbda4",
                  {0, .1, 3});
      if (prize && !isLit) things.push_back({prize, tilt.map(at), 48, kTilt});
    }
  PutThings(sheet, things);
  sheet.Glow(middle.x(), middle.y(), 110, "#fff6a0", 1);
  PutThings(sheet, {{prizes[1][2], middle, 86, 6}});
}

}  // namespace

std::vector<Scene> GiftScenes() {
  return {
      {"EventUI/ui_banner_event_attendance_pass", "#d8b0ff", PaintDayPath},
      {"EventUI/ui_banner_event_seven_day_attendance", "#a8e0ff", PaintSevenSteps},
      {"EventUI/ui_banner_event_rotation_attendance", "#b0f0a8", PaintCirclingChests},
      {"EventUI/ui_banner_event_exchange", "#ffd090", PaintMarketStall},
      {"EventUI/ui_banner_event_roulette", "#ffb8e0", PaintRisingWheel},
      {"EventUI/ui_banner_event_board_roulette", "#a0f0e8", PaintPrizeBoard},
  };
}

}  // namespace Tessera::Art
