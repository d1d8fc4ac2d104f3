// Banners of the events for new players.
#include "art/banners/props.h"
#include "art/banners/scenes.h"
#include "art/banners/stage.h"
#include "art/companions/partners.h"
#include "art/effects/pieces.h"
#include "art/hero/pieces.h"
#include "art/items/things.h"
#include "art/maps/countries/landmarks.h"
#include "art/maps/plants.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

void PaintFloatingStairs(Sheet& sheet) {
  Sky(sheet, "#3aa0d8", "#d0f8c8");
  Cloud(sheet, {900, 180}, .8, "#f4fff4", .9);
  for (const auto& [at, size] :
       {std::pair(Point(566, 176), .36), {Point(676, 146), .42}, {Point(870, 92), .56}})
    FloatingIsland(sheet, at, size, "#7cd05a", "#a88494");
  ShadeForText(sheet, "#1c5a48");
  PutThings(sheet, {{With(DrawArrowUp, "#6fe84a"), {902, 52}, 58, 12},
                    {With(DrawArrowUp, "#b0f45a"), {830, 40}, 44, -10}});
  PutFigure(sheet, HeroOutfit(), "Leap", {{752, 150}, .33, -12});
}

void PaintSwordInRock(Sheet& sheet) {
  Sky(sheet, "#6a1c38", "#f07848");
  Beams(sheet, {800, 60}, 0, 360, 12, "#ffe0a0");
  Land(sheet, "-10,230! -10,206! 240,190 480,196! 600,204! 700,190! 960,200! 960,230!", "#8a3444");
  sheet.Glow(800, 110, 170, "#ffd86a", 1);
  ShadeForText(sheet, "#5c1830");
  PutThings(sheet, {{DrawGreatsword, {800, 106}, 138, 135}});
  Rock(sheet, {800, 216}, 1.4, "#9a6470", .7);
  PutFigure(sheet, HeroOutfit(), "Run", {{634, 212}, .36});
  Motes(sheet, {680, 10, 250, 170}, 18, "#ffd06a", 5);
}

void PaintCampfire(Sheet& sheet) {
  Sky(sheet, "#1c2a70", "#6a6ac8");
  Stars(sheet, {420, 10, 530, 110}, 30, 4);
  ShadeForText(sheet, "#1c2460");
  PutThings(sheet, {{With(DrawMoon, "#ffe89a"), {900, 52}, 64, -8}});
  for (double x : {520., 580., 940.}) PineTree(sheet, {x, 184}, .44, "#28487c", "#4a6aa0", .6);
  Land(sheet, "-10,230! -10,194! 240,178 480,184 660,176 820,184 960,176! 960,230!", "#34588c");
  sheet.Glow(730, 170, 190, "#ffb04a", .9, .8);
  PutFigure(sheet, HeroOutfit(), "Idle", {{640, 206}, .37});
  Torchfire(sheet, {734, 200}, .7, "#ff8a2a");
  for (double side : {-1., 1.})
    sheet.Line(Silhouette(QString("%1,208! %2,194!").arg(734 - side * 28).arg(734 + side * 24), false),
               "#8a5040", 10);
  PutThings(sheet, {{With(DrawHourglass, "#ffc24a"), {834, 156}, 104, 9}});
}

void PaintStarfall(Sheet& sheet) {
  Sky(sheet, "#30146c", "#a860d8");
  Stars(sheet, {420, 10, 530, 140}, 26, 9);
  struct Fall {
    Point at;
    double size;
  };
  ShadeForText(sheet, "#38186c");
  for (const Fall& fall : {Fall{{590, 120}, 44}, {{676, 56}, 56}, {{902, 64}, 48}}) {
    const Path tail = Silhouette("0,-.3! 2.6,-1.9! .3,.2!");
    sheet.Flat(Moved(tail, fall.at.x(), fall.at.y(), 0, fall.size, fall.size), WithAlpha("#ffe8a0", .6));
    PutThings(sheet, {{With(DrawStar, "#ffd45e"), fall.at, fall.size, -20}});
  }
  Land(sheet, "-10,230! -10,206! 250,190 500,196 700,184 960,192! 960,230!", "#5c2c94");
  PutEffect(
      sheet, [](Sheet& circle) { PaintCircle(circle, "#e07aff"); }, {790, 192}, .85, .6);
  PutThings(sheet, {{With(DrawRuneStone, "#9a5af0", 4), {790, 124}, 126, 10}});
}

void PaintForge(Sheet& sheet) {
  Path wall;
  wall.addRect(-10, 0, 980, 190);
  Sky(sheet, "#4c2c3c", "#4c2c3c");
  Masonry(sheet, wall, "#7c4c54", 46, 5, .6);
  sheet.Glow(900, 130, 210, "#ff9a3a", 1);
  Torchfire(sheet, {906, 186}, 1.5, "#ff7a2a");
  Land(sheet, "-10,230! -10,198! 200,182 400,188! 960,188! 960,230!", "#5c3444");
  ShadeForText(sheet, "#3c2434");
  PutThings(sheet, {{DrawBreastplate, {570, 156}, 104, -6}, {DrawAnvil, {796, 168}, 120}});
  sheet.Glow(790, 140, 70, "#fff0a0", 1);
  Outfit smith = PartnerOutfit(30);
  smith.weapon = {Hammer};
  PutFigure(sheet, smith, "Attack", {{676, 210}, .41});
  PutEffect(
      sheet, [](Sheet& burst) { PaintBurst(burst, "#ffb83a"); }, {800, 138}, .4, .4);
  Motes(sheet, {750, 50, 130, 90}, 18, "#ffd85a", 3);
}

void PaintFlyingBooks(Sheet& sheet) {
  Sky(sheet, "#28308c", "#7a9cf0");
  sheet.Glow(740, 110, 250, "#c0e0ff", .7);
  Land(sheet, "-10,230! -10,210! 240,194 480,200 700,192 960,200! 960,230!", "#343c90");
  const auto book = [](const char* cover, const Drawing& sign) { return With(DrawBook, cover, sign); };
  ShadeForText(sheet, "#1a1e68");
  PutThings(sheet, {{book("#e0506a", With(DrawFlame, "#ff8a2a", "#ffe25a")), {574, 56}, 62, -24},
                    {book("#4fae5a", With(DrawLeaf, "#c8f45a")), {760, 52}, 64, 16},
                    {book("#3f7bea", With(DrawBolt, "#fff07a")), {862, 122}, 142, 13}});
  PutFigure(sheet, PartnerOutfit(38), "Cast", {{672, 214}, .36});
  PutThings(sheet, {{With(DrawBolt, "#fff07a"), {766, 150}, 46, 20},
                    {With(DrawBolt, "#fff07a"), {920, 44}, 44, -14}});
}

void PaintCrowning(Sheet& sheet) {
  Sky(sheet, "#a8602c", "#ffd080");
  Beams(sheet, {790, -30}, 50, 130, 5, "#fffbe0");
  for (double x : {590., 930.}) Column(sheet, {x, 196}, .5, "#e8b878", 1, .7);
  Land(sheet, "-10,230! -10,206! 200,190 400,196! 960,196! 960,230!", "#b06a3c");
  Land(sheet, "690,206! 700,186! 880,186! 890,206!", "#d84a5c", .8);
  ShadeForText(sheet, "#6a3c1c");
  PutFigure(sheet, HeroOutfit(), "Cast", {{786, 206}, .35});
  PutThings(sheet, {{With(DrawCrown, kGold), {798, 44}, 64, 8},
                    {With(DrawMedal, kGold, "#a457ee"), {664, 158}, 82, -12}});
}

}  // namespace

std::vector<Scene> NoviceScenes() {
  return {
      {"EventUI/ui_banner_event_novice_level", "#c8f4a0", PaintFloatingStairs},
      {"EventUI/ui_banner_event_novice_battle_power", "#ffb48a", PaintSwordInRock},
      {"EventUI/ui_banner_event_novice_play_time", "#b0c8ff", PaintCampfire},
      {"EventUI/ui_banner_event_novice_summon", "#e0b8ff", PaintStarfall},
      {"EventUI/ui_banner_event_novice_equipment_level", "#ffc890", PaintForge},
      {"EventUI/ui_banner_event_novice_skill_level", "#a0bcff", PaintFlyingBooks},
      {"EventUI/ui_banner_event_novice_class_level", "#ffe49a", PaintCrowning},
  };
}

}  // namespace Tessera::Art
