// Banners of the adventures and challenges.
#include <cmath>

#include "art/banners/scenes.h"
#include "art/banners/stage.h"
#include "art/companions/heads.h"
#include "art/companions/partners.h"
#include "art/effects/pieces.h"
#include "art/emblems/places.h"
#include "art/hero/pieces.h"
#include "art/items/things.h"
#include "art/maps/countries/landmarks.h"
#include "art/maps/plants.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

// A torch in a hand that reaches forward. The flame is rotated back, so that it points up.
void HeldTorch(Sheet& sheet, const Weapon&) {
  sheet.Shape(RoundedBox(-7, -104, 14, 140, 6), "#9a5a3c");
  sheet.Shape(Silhouette("-17,-126! 17,-126! 10,-94! -10,-94!"), "#6a5468");
  sheet.Painter().save();
  sheet.Painter().translate(0, -122);
  sheet.Painter().rotate(-70);
  Torchfire(sheet, {0, 10}, 1.1, "#ff9a3a");
  sheet.Painter().restore();
}

Outfit Armed(Outfit outfit, Weapon weapon) {
  outfit.weapon = weapon;
  return outfit;
}

void PaintEyesInTheDark(Sheet& sheet, Point at, double size) {
  for (double side : {-1., 1.})
    sheet.Flat(Moved(Silhouette("2,0! 14,-8! 13,2 7,5"), at.x(), at.y(), 0, side * size, size),
               QColor("#ffe25a"));
}

// Spectators in rows that rise towards the back.
void PaintStands(Sheet& sheet) {
  const QColor clothes[] = {"#d8685c", "#e8b45a", "#6a8ac8", "#b8709c"};
  Dice dice(8);
  for (int row = 0; row < 4; ++row) {
    const double y = 34 + row * 26;
    sheet.Flat(RoundedBox(-10, y, 990, 30, 0), Mix("#b8705a", "#7c3c48", row / 4.));
    for (double x = 318 + row % 2 * 14; x < 960; x += 28) {
      const QColor cloth = Mix(clothes[int(dice.Roll(0, 3.99))], "#a85a50", .35);
      const double jump = dice.Roll(0, 6);
      sheet.Flat(Ellipse(x, y + 2 - jump, 11, 13), cloth);
      sheet.Flat(Ellipse(x, y - 12 - jump, 7, 7), QColor("#e8b498"));
    }
  }
}

// A dark shelf of old books behind the living book.
void PaintShelf(Sheet& sheet) {
  const QColor covers[] = {"#2f7a78", "#6a5a6c", "#3c6a8c", "#7a6a4c"};
  Dice dice(7);
  for (double x = 20; x < 950;) {
    const double width = dice.Roll(16, 34), height = dice.Roll(96, 150);
    sheet.Flat(RoundedBox(x, 196 - height, width - 2, height, 3), covers[int(dice.Roll(0, 3.99))]);
    sheet.Flat(RoundedBox(x, 210 - height, width - 2, 6, 0), WithAlpha("#ffe0a0", .3));
    x += width;
  }
}

struct Storey {
  double x, y, half;
};

// Wall of one storey. Seen from below, the tower narrows upwards and its ledges curve.
Path StoreyWall(const Storey& low, const Storey& high) {
  Path wall(Point(low.x - low.half, low.y));
  wall.quadTo(low.x, low.y - low.half * .5, low.x + low.half, low.y);
  wall.lineTo(high.x + high.half, high.y);
  wall.quadTo(high.x, high.y - high.half * .5, high.x - high.half, high.y);
  wall.closeSubpath();
  return wall;
}

void PaintDragonInSmoke(Sheet& sheet) {
  Sky(sheet, "#5a1434", "#f07a40");
  SmokingCone(sheet, {560, 204}, .62, "#8a3c50", "#ffb04a");
  Land(sheet, "-10,230! -10,190! 160,150 300,196 430,176 520,196 640,186 760,200! 760,230!", "#5c2038");
  sheet.Glow(800, 110, 270, "#ffd06a", 1, .8);
  Smoke(sheet, {690, 110}, 170, "#a04858");
  Smoke(sheet, {930, 90}, 220, "#a04858");
  ShadeForText(sheet, "#3a0c28");
  PutMonster(sheet, "Emberking/Front", {{800, 324}, .52, -5});
  Smoke(sheet, {900, 206}, 210, "#84344c");
  Smoke(sheet, {668, 200}, 170, "#84344c");
  Smoke(sheet, {770, 240}, 180, "#6c2844");
  Motes(sheet, {560, 150, 380, 60}, 14, "#ffb84a", 4);
}

void PaintTowerFromBelow(Sheet& sheet) {
  Sky(sheet, "#3a84e8", "#bfeaff");
  sheet.Glow(880, 20, 260, "#fff4c0", 1);
  Cloud(sheet, {600, 70}, .6, "#e8f6ff", .9);
  Cloud(sheet, {930, 120}, .8, "#f4fbff", .9);
  const auto storey = [](double share) {
    return Storey{748 + 74 * share, 262 - 290 * share, 150 * std::pow(.36, share)};
  };
  constexpr int kStoreys = 6;
  for (int i = 0; i < kStoreys; ++i) {
    const Storey low = storey(double(i) / kStoreys), high = storey((i + 1.) / kStoreys);
    Mass(sheet, StoreyWall(low, high), i % 2 ? "#d4c8e8" : "#c0b4e0", .9);
    const double size = low.half / 100;
    for (double side : {-.52, 0., .52}) {
      const double x = low.x + side * low.half, y = low.y - low.half * (side == 0 ? .52 : .44);
      sheet.Flat(RoundedBox(x - 9 * size, y - 12 * size, 18 * size, 28 * size, 9 * size),
                 i % 2 == (side == 0) ? QColor("#ffe27a") : QColor("#5c5490"));
    }
    Storey ledge = high, under = high;
    ledge.half *= 1.14;
    under.half *= 1.14;
    under.y += 15 * size;
    Mass(sheet, StoreyWall(under, ledge), "#6a7ae0", .9);
  }
  Smoke(sheet, {910, 204}, 190, "#e8f4ff");
  Smoke(sheet, {620, 224}, 200, "#d8ecff");
  Smoke(sheet, {760, 236}, 180, "#f0f8ff");
  for (const auto& [x, width] : {std::pair(90., 260.), {290., 300.}, {470., 220.}})
    Smoke(sheet, {x, 224}, width, "#b8dcff");
  ShadeForText(sheet, "#16307a");
  PutMonster(sheet, "Duskwing", {{690, 82}, .26, 10});
  PutMonster(sheet, "Palewing", {{896, 92}, .28, -8});
  PutFigure(sheet, HeroOutfit(), "Leap", {{606, 188}, .28, -10});
}

void PaintDungeonGate(Sheet& sheet) {
  Path wall;
  wall.addRect(-10, 0, 980, 190);
  Sky(sheet, "#2a1a4c", "#2a1a4c");
  Masonry(sheet, wall, "#5c4c8c", 38, 3, .9);
  Land(sheet, "-10,230! -10,196! 200,180 400,186! 960,186! 960,230!", "#4a3a74");
  sheet.Glow(650, 110, 210, "#ffa04a", .75);

  Land(sheet, "712,192! 712,100 746,44 820,22 894,44 928,100 928,192!", "#8a80b8", .9);
  const Path opening = Silhouette("740,192! 740,108 768,66 820,50 872,66 900,108 900,192!");
  sheet.Flat(opening, QColor("#1c0c3c"));
  sheet.Glow(820, 176, 110, "#b04aff", .9, .7);
  for (const auto& [at, size] :
       {std::pair(Point(800, 82), 1.3), {Point(852, 112), .8}, {Point(780, 126), .7}, {Point(826, 142), .9}})
    PaintEyesInTheDark(sheet, at, size);
  for (int step = 0; step < 3; ++step)
    sheet.Flat(RoundedBox(730 - step * 12, 184 + step * 12, 180 + step * 24, 13, 3),
               Mix("#9a8cc8", "#5a4a8c", step / 3.));
  ShadeForText(sheet, "#1c1038");
  PutShadow(sheet, {620, 206}, 90);
  PutFigure(sheet, Armed(HeroOutfit(), {HeldTorch}), "Attack", {{612, 206}, .42});
}

void PaintDuel(Sheet& sheet) {
  Sky(sheet, "#ffb070", "#c86a4a");
  PaintStands(sheet);
  Land(sheet, "-10,138! 960,138! 960,158! -10,158!", "#e8b084");
  for (double x : {560., 760., 930.}) Banner(sheet, {x, 100}, .36, "#b83a4c", "#ffd060");
  Land(sheet, "-10,156! 960,156! 960,230! -10,230!", "#f0c084", .5);
  sheet.Flat(Ellipse(760, 204, 250, 30), WithAlpha("#fff0b8", .45));
  sheet.Glow(764, 106, 170, "#fff4b0", .9);
  ShadeForText(sheet, "#5a1c24");
  PutEffect(
      sheet, [](Sheet& burst) { PaintBurst(burst, "#ffb83a"); }, {750, 108}, .85, .85);
  PutShadow(sheet, {650, 208}, 110);
  PutShadow(sheet, {880, 212}, 90);
  PutFigure(sheet, Armed(HeroOutfit(), {Sword}), "Attack", {{634, 208}, .41});
  PutFigure(sheet, Armed(PartnerOutfit(21), {Axe, "#c8a8e8"}), "Leap", {{870, 196}, .39, 0, true});
}

void PaintBanditLand(Sheet& sheet) {
  Sky(sheet, "#7a4a8c", "#ffb878");
  sheet.Glow(640, 130, 240, "#ffe8a0", 1, .7);
  Land(sheet, "-10,230! -10,150! 235,134 470,140 560,150 640,120 740,132 830,100 960,130! 960,230!",
       "#b86c68");
  ShadeForText(sheet, "#40202c");
  PutMonster(sheet, "Castle", {{772, 166}, .27});
  Land(sheet, "-10,230! -10,186! 240,170 480,176 600,168 760,150 880,158 960,170! 960,230!", "#8c5054");
  Land(sheet, "-10,230! -10,214! 280,198 560,204 720,196 960,202! 960,230!", "#d89a68");
  PutThings(sheet,
            {{With(DrawCoin, kGold), {748, 196}, 22, 20}, {With(DrawCoin, kGold), {772, 208}, 20, -30}});
  Outfit thief = Armed(PartnerOutfit(3), {Dagger}), leader = Armed(PartnerOutfit(35), {Sword});
  thief.glasses = FaceMask;
  thief.back = GiftSack;
  leader.glasses = EyePatch;
  PutFigure(sheet, leader, "Run", {{606, 206}, .29, 0, true});
  PutFigure(sheet, thief, "Run", {{696, 214}, .29, 0, true});
  sheet.Shape(Silhouette("858,230! 862,20! 880,16! 884,230!"), "#8a5a44");
  PutThings(sheet, {{With(DrawWantedBill, [](const Pen& pen) { DrawPartnerHead(pen.At(0, 0, 1.2), 35); }),
                     {874, 116},
                     160,
                     7}});
}

void PaintLivingBook(Sheet& sheet) {
  Sky(sheet, "#143c50", "#2c6c70");
  PaintShelf(sheet);
  Beams(sheet, {760, 190}, 195, 345, 9, "#fff4b0");
  sheet.Glow(760, 150, 260, "#c8ffc0", .7, .7);
  Land(sheet, "-10,230! -10,214! 200,198 400,204! 960,204! 960,230!", "#7a4a44");
  sheet.Shape(Silhouette("556,214! 580,160! 940,160! 958,214! 770,220! 744,220!"), "#b8403c", {.1, .05, 3});
  sheet.Shape(Silhouette("574,204! 596,154 680,146 758,172! 758,212! 690,196 630,196"), "#fff0cc",
              {.1, .05, 3});
  sheet.Shape(Silhouette("942,204! 920,154 836,146 758,172! 758,212! 826,196 886,196"), "#fff0cc",
              {.1, .05, 3});
  for (double y : {186., 194.}) {
    sheet.Line(Silhouette(QString("600,%1 680,%2 740,%3").arg(y - 4).arg(y - 6).arg(y + 6), false), "#c8a08c",
               2.5);
    sheet.Line(Silhouette(QString("916,%1 836,%2 776,%3").arg(y - 4).arg(y - 6).arg(y + 6), false), "#c8a08c",
               2.5);
  }
  Land(sheet,
       "612,172 640,140 700,120 770,90 850,92 900,140 912,172! 840,180 780,188 758,190! 700,178 650,182!",
       "#7fd05c", .9);
  Land(sheet, "690,176 730,156 716,138 770,118 800,98! 812,98! 796,122 748,142 776,160 756,186!", "#fff0b0",
       .4);
  ShadeForText(sheet, "#0f3440");
  PutThings(sheet, {{With(DrawCastle, "#d8d0f0", "#6a78d8", 3), {826, 74}, 94}});
  for (const auto& [at, size] :
       {std::pair(Point(880, 148), .22), {Point(862, 162), .24}, {Point(668, 146), .24}})
    RoundTree(sheet, at, size, "#3a9c64", "#8a5a44", unsigned(at.x()));
  Windmill(sheet, {640, 166}, .5);
  PutFigure(sheet, HeroOutfit(), "Run", {{728, 172}, .2});
  Motes(sheet, {580, 20, 360, 120}, 22, "#fff2a0", 9);
}

}  // namespace

std::vector<Scene> ContentScenes() {
  return {
      {"Content/Content_General_Boss", "#ffa47a", PaintDragonInSmoke},
      {"Content/Content_Infinite_Tower", "#c4e8ff", PaintTowerFromBelow},
      {"Content/Content_Dungeon", "#c89aff", PaintDungeonGate},
      {"Content/Content_Duel", "#ffd08a", PaintDuel},
      {"Content/Content_Wanted", "#f4c890", PaintBanditLand},
      {"Content/Content_Story", "#a8f0d0", PaintLivingBook},
  };
}

}  // namespace Tessera::Art
