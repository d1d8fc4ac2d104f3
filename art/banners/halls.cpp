// Backgrounds of the summons for gear and relics: four items hover around the centre of a burst of light.
#include "art/banners/props.h"
#include "art/banners/scenes.h"
#include "art/banners/stage.h"
#include "art/effects/pieces.h"
#include "art/items/goods.h"
#include "art/items/things.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

constexpr Point kOrb{782, 116};

struct Light {
  const char *night, *dusk, *ray, *stone;
};

// `draw` paints one of the four items. Its second argument is the item's number, 0 to 3.
void PaintHall(Sheet& sheet, const Light& light, void (*draw)(const Pen&, int)) {
  Sky(sheet, light.night, light.dusk);
  Stars(sheet, {420, 8, 530, 120}, 24, 6);
  Beams(sheet, kOrb, 0, 360, 14, light.ray);
  for (const auto& [x, share] : {std::pair(520., .8), {600., 1.}, {944., 1.}})
    Column(sheet, {x, 196}, .44, light.stone, share, .7);
  Land(sheet, "-10,230! -10,204! 240,188 480,194 700,186 960,192! 960,230!", light.stone);
  ShadeForText(sheet, light.night);
  PutEffect(
      sheet, [&](Sheet& circle) { PaintCircle(circle, light.ray); }, {kOrb.x(), 198}, .95, .6);
  const Thing ring[] = {{With(draw, 0), {604, 156}, 66, -16},
                        {With(draw, 1), {644, 62}, 76, -8},
                        {With(draw, 2), {902, 160}, 84, 14},
                        {With(draw, 3), {908, 58}, 96, 10}};
  for (const Thing& thing : ring)
    sheet.Glow(thing.middle.x(), thing.middle.y(), thing.size * .7, light.ray, .6);
  PutThings(sheet, {std::begin(ring), std::end(ring)});
  Motes(sheet, {560, 20, 380, 160}, 22, light.ray, 8);
}

void PaintWeaponHall(Sheet& sheet) {
  PaintHall(sheet, {"#4c1038", "#d0506a", "#ffc08a", "#843458"}, DrawWeaponPiece);
}

void PaintArmorHall(Sheet& sheet) {
  PaintHall(sheet, {"#12286c", "#4a90e0", "#a8e8ff", "#34549c"}, DrawArmorPiece);
}

void PaintGloveHall(Sheet& sheet) {
  PaintHall(sheet, {"#0c3c48", "#3aa884", "#c0ffb0", "#28706c"}, DrawGlovePiece);
}

void PaintHelmetHall(Sheet& sheet) {
  PaintHall(sheet, {"#30146c", "#9060d8", "#f0b8ff", "#58389c"}, DrawHelmetPiece);
}

void PaintArtifactHall(Sheet& sheet) {
  PaintHall(sheet, {"#54240c", "#e0902c", "#fff0a0", "#94542c"}, DrawArtifact);
}

}  // namespace

std::vector<Scene> HallScenes() {
  return {
      {"Gacha/Item_Gacha_Weapon_Hall", "#ffb0a0", PaintWeaponHall},
      {"Gacha/Item_Gacha_Armor_Hall", "#a8d8ff", PaintArmorHall},
      {"Gacha/Item_Gacha_Glove_Hall", "#a8f4c0", PaintGloveHall},
      {"Gacha/Item_Gacha_Helmet_Hall", "#dcb8ff", PaintHelmetHall},
      {"Gacha/Item_Gacha_Artifact_Hall", "#ffd890", PaintArtifactHall},
  };
}

}  // namespace Tessera::Art
