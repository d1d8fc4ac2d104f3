#include "art/banners/props.h"
#include "art/banners/scenes.h"
#include "art/banners/stage.h"
#include "art/companions/partners.h"
#include "art/effects/films.h"
#include "art/hero/pieces.h"
#include "art/items/things.h"
#include "art/maps/countries/landmarks.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

void PaintSpiritTemple(Sheet& sheet) {
  Sky(sheet, "#14285c", "#3aa0a8");
  Stars(sheet, {420, 10, 530, 90}, 26, 6);
  sheet.Glow(700, 50, 150, "#e8fff0", .8);
  sheet.Flat(Ellipse(700, 56, 34, 34), QColor("#f4fff0"));
  sheet.Flat(Ellipse(711, 49, 27, 27), WithAlpha("#c8ecdc", .6));
  for (double x : {500., 566., 930.}) PineTree(sheet, {x, 176}, .42, "#1f6070", "#3a8c90", .6);
  Land(sheet, "-10,230! -10,188! 190,172 380,178! 960,170! 960,230!", "#3a94a8", .5);
  sheet.Flat(RoundedBox(650, 192, 80, 5, 2), WithAlpha("#e8fff0", .7));
  sheet.Flat(RoundedBox(668, 206, 44, 4, 2), WithAlpha("#e8fff0", .5));
  Land(sheet, "620,190 680,168 770,160 860,168 930,184 880,204 760,208 660,204", "#4aa880", .9);
  Temple(sheet, {786, 184}, 1, "#c8e8f0");
  sheet.Glow(760, 140, 90, "#8affec", .8);
  ShadeForText(sheet, "#10284c");
  PutFairy(sheet, 13, {{604, 138}, .38, -10});
  PutFairy(sheet, 0, {{716, 206}, .34, 8, true});
  PutFairy(sheet, 4, {{888, 134}, .38, 8, true});
  Motes(sheet, {560, 40, 380, 150}, 26, "#c8ffe0", 8);
}

void PaintCrystalCave(Sheet& sheet) {
  Sky(sheet, "#2c1458", "#7a38a8");
  sheet.Glow(720, 100, 280, "#f08aff", .9, .8);
  Land(
      sheet,
      "380,0! 960,0! 960,60! 920,90! 890,40! 820,54! 790,24! 690,30! 660,70! 630,26! 540,40! 510,84! 480,30!",
      "#3c1c6c", .8);
  Land(sheet, "-10,230! -10,200! 230,184 460,190! 560,196! 640,178! 760,184! 860,170! 960,160! 960,230!",
       "#54308c");
  Crystal(sheet, {120, 206}, .9, "#b070ff", -10);
  Crystal(sheet, {176, 210}, .6, "#ff8ae8", 16);
  Crystal(sheet, {400, 208}, .7, "#c87aff", 8);
  Crystal(sheet, {560, 200}, .7, "#b070ff", -16);
  Crystal(sheet, {590, 206}, .46, "#ff8ae8", 14);
  Crystal(sheet, {916, 186}, 1.1, "#c87aff", 8);
  ShadeForText(sheet, "#2c1050");
  PutMonster(sheet, "CragGolem", {{836, 208}, .66});
  Land(sheet, "626,214! 640,176! 726,176! 740,214!", "#8a68c0", .9);
  sheet.Glow(682, 100, 110, "#f8c0ff", 1);
  PutThings(sheet, {{With(DrawRuneStone, "#9a4af0", 3), {682, 100}, 128, -8}});
}

void PaintMithrilMine(Sheet& sheet) {
  Sky(sheet, "#0e3448", "#1f6a70");
  sheet.Glow(690, 100, 260, "#7affe8", .7);
  Land(sheet, "-10,-10! 960,-10! 960,30! 880,20! 800,34! 700,14! 600,36! 500,20! 380,60! 200,30! -10,50!",
       "#123c50");
  for (const auto& [x, y, lean] : {std::tuple(556., 112., 12.), {590., 120., -14.}, {914., 200., 12.}})
    Crystal(sheet, {x, y}, .4, "#6af0e0", lean);
  Land(sheet, "-10,230! -10,90! 240,96 460,104 560,126 700,160 840,196 960,206! 960,230!", "#1c5460");
  // The rails run downhill to the right.
  const Path rail = Silhouette("440,106 600,146 740,188 970,214", false);
  for (int tie = 0; tie < 15; ++tie) {
    const Point at = rail.pointAtPercent(tie / 14.);
    sheet.Line(Moved(Silhouette("-6,16! 6,-6!", false), at.x(), at.y()), "#a8685c", 8);
  }
  for (double lower : {-2., 12.}) sheet.Line(rail.translated(0, lower), "#c0e4ec", 4.5);
  ShadeForText(sheet, "#0c3440");
  PutFigure(sheet, PartnerOutfit(8), "Idle", {{758, 142}, .31, 12});
  PutThings(sheet, {{With(DrawIngot, "#7ff4e8"), {822, 124}, 54, 8},
                    {With(DrawIngot, "#a8fff4"), {846, 134}, 44, 30},
                    {DrawMineCart, {790, 158}, 130, 16},
                    {With(DrawIngot, "#7ff4e8"), {898, 66}, 46, 40},
                    {With(DrawOre, "#5a7a9a", "#8ffcf0"), {612, 196}, 52, -8}});
  for (const char* wind : {"580,60! 664,84!", "600,92! 676,114!"})
    sheet.Line(Silhouette(wind, false), WithAlpha("#d8fff8", .6), 4);
}

void PaintStormPeak(Sheet& sheet) {
  Sky(sheet, "#1c2468", "#6a8ad8");
  Land(sheet, "-10,230! -10,180! 120,120! 220,190! 360,110! 500,196! 620,96! 720,190! 960,130! 960,230!",
       "#3f4f9c");
  Land(sheet, "620,230! 690,190! 730,194! 770,160! 880,160! 906,186! 960,204! 960,230!", "#7a8ad0", 1);
  Land(sheet, "764,166! 780,152! 872,152! 892,172! 862,166! 842,182! 816,166! 794,178!", "#f0f6ff", .4);
  sheet.Glow(824, 96, 200, "#a0e8ff", 1);
  sheet.Shape(Silhouette("752,10! 712,10! 692,68! 718,68! 700,124! 772,52! 742,52!"), "#fff6a0", {0, .1, 3});
  sheet.Shape(Silhouette("868,2! 826,2! 804,44! 826,44! 814,86! 876,30! 848,30!"), "#fff6a0", {0, .1, 3});
  Smoke(sheet, {640, 14}, 150, "#48549c");
  Smoke(sheet, {768, -4}, 170, "#3c468c");
  Smoke(sheet, {910, 4}, 160, "#48549c");
  ShadeForText(sheet, "#141c50");
  PutThings(sheet, {{With(DrawRuneStone, "#2f8af0", 4), {826, 118}, 100, 6}});
  Land(sheet, "470,230! 520,198! 600,204! 660,196! 710,230!", "#56649c", 1);
  PutFigure(sheet, PartnerOutfit(15), "Cast", {{604, 218}, .36});
}

void PaintRollingDice(Sheet& sheet) {
  Sky(sheet, "#4ac0e0", "#d8f8c0");
  Cloud(sheet, {650, 70}, .52, "#f0fff4", .9);
  Land(sheet, "-10,230! -10,180! 220,164 440,170 540,160 640,170 760,140 960,90! 960,230!", "#6ac078");
  Land(sheet, "-10,230! -10,218! 240,202 480,208 620,206 740,184 850,130 960,60! 960,230!", "#8cdc5a", .8);
  ShadeForText(sheet, "#14483c");
  PutThings(sheet, {{With(DrawDie, "#6fd84a", 2), {906, 50}, 58, 32}});
  for (const char* wake : {"860,60! 874,44!", "884,112! 902,96!"})
    sheet.Line(Silhouette(wake, false), WithAlpha(Qt::white, .7), 5);
  PutThings(sheet, {{With(DrawDie, "#8a5bf0", 1), {806, 96}, 160, -22}});
  PutMonster(sheet, "Mossling", {{574, 204}, .42, -8});
  PutMonster(sheet, "Buttoncap", {{664, 176}, .36, -24});
  PutMonster(sheet, "Thistlekin", {{690, 216}, .36, 6});
}

}  // namespace

std::vector<Scene> DungeonScenes() {
  return {
      {"Content/Content_Dungeon_Spirit_Temple", "#a0f4f0", PaintSpiritTemple},
      {"Content/Content_Dungeon_Enchant_Stone", "#e0a4ff", PaintCrystalCave},
      {"Content/Content_Dungeon_Mithril", "#9afae8", PaintMithrilMine},
      {"Content/Content_Dungeon_Skill_Stone", "#a0c8ff", PaintStormPeak},
      {"Content/Content_Dungeon_Stat_Dice", "#d0f890", PaintRollingDice},
  };
}

}  // namespace Tessera::Art
