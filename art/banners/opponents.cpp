// Large pictures of the opponents in each dungeon, without a background.
#include "art/banners/props.h"
#include "art/banners/scenes.h"
#include "art/banners/stage.h"
#include "art/catalogue.h"
#include "art/companions/partners.h"
#include "art/hero/pieces.h"
#include "art/items/things.h"

namespace Tessera::Art {

namespace {

constexpr double kWidth = 700, kHeight = 560;
constexpr double kScale = 1000 / kWidth;  // pixels per unit: pictures are shown up to 1000 pixels wide

void PaintGolems(Sheet& sheet) {
  PutMonster(sheet, "CragGolem/Grown", {{410, 544}, 1.25});
  PutMonster(sheet, "CragGolem", {{122, 552}, .62, -4});
  PutThings(sheet, {{With(DrawRuneStone, "#9a4af0", 3), {620, 496}, 110, 12}});
}

void PaintLecture(Sheet& sheet) {
  sheet.Shape(Silhouette("150,104! 90,104! 60,214! 104,214! 70,320! 196,184! 142,184!"), "#fff6a0",
              {0, .1, 3});
  sheet.Shape(Silhouette("610,10! 560,10! 532,96! 566,96! 544,176! 640,70! 598,70!"), "#fff6a0", {0, .1, 3});
  PutFigure(sheet, PartnerOutfit(15), "Cast", {{350, 556}, .98, 0, true});
  PutThings(sheet, {{With(DrawRuneStone, "#2f8af0", 4), {112, 460}, 130, -10}});
}

void PaintCart(Sheet& sheet) {
  PutMonster(sheet, "IronTusk/Grown", {{360, 544}, 1.35});
  PutThings(sheet, {{With(DrawIngot, "#7ff4e8"), {630, 120}, 80, 40},
                    {With(DrawIngot, "#a8fff4"), {70, 176}, 64, -20},
                    {With(DrawOre, "#5a7a9a", "#8ffcf0"), {60, 510}, 90, -8}});
}

void PaintGamblers(Sheet& sheet) {
  PutThings(sheet, {{With(DrawDie, "#8a5bf0", 1), {350, 120}, 200, -18}});
  PutMonster(sheet, "Buttoncap", {{350, 470}, 1, 0});
  PutMonster(sheet, "Mossling", {{170, 546}, 1.05, -6});
  PutMonster(sheet, "Thistlekin", {{540, 546}, 1.05, 6});
  PutThings(sheet, {{With(DrawDie, "#6fd84a", 2), {354, 510}, 74, 22}});
}

void PaintFairies(Sheet& sheet) {
  PutFairy(sheet, 0, {{130, 440}, .8, 8, true});
  PutFairy(sheet, 13, {{580, 430}, .8, -8, true});
  PutFairy(sheet, 4, {{350, 530}, 1.3, 0, true});
  PutThings(sheet, {{With(DrawDiamond, "#ff4a6a"), {180, 506}, 70, -14},
                    {With(DrawDiamond, "#ff4a6a"), {530, 510}, 56, 16}});
}

}  // namespace

void AddOpponents(Catalogue& catalogue) {
  const std::pair<const char*, void (*)(Sheet&)> groups[] = {{"Enchant_Stone", PaintGolems},
                                                             {"Skill_Stone", PaintLecture},
                                                             {"Mithril", PaintCart},
                                                             {"Stat_Dice", PaintGamblers},
                                                             {"Spirit_Temple", PaintFairies}};
  for (const auto& [dungeon, paint] : groups) {
    const QString name = QString("Content/Opponent_") + dungeon;
    catalogue.push_back({.name = name,
                         .family = name,
                         .draw =
                             [paint = paint] {
                               Sheet sheet({0, 0, kWidth, kHeight}, kScale);
                               paint(sheet);
                               return sheet.Take();
                             },
                         .origin = Point(kWidth / 2, kHeight) * kScale,
                         .scale = kScale,
                         .trim = false});
  }
}

}  // namespace Tessera::Art
