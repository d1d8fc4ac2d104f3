// Backgrounds of the summons for gear and relics. The summon buttons cover the right two thirds, so no items
// are painted there: only parts of them would be visible between the buttons.
#include "art/banners/scenes.h"
#include "art/banners/stage.h"

namespace Tessera::Art {

namespace {

void PaintHall(Sheet& sheet, const char* night, const char* dusk) {
  Sky(sheet, night, dusk);
  ShadeForText(sheet, night);
}

void PaintWeaponHall(Sheet& sheet) {
  PaintHall(sheet, "#4c1038", "#d0506a");
}

void PaintArmorHall(Sheet& sheet) {
  PaintHall(sheet, "#12286c", "#4a90e0");
}

void PaintGloveHall(Sheet& sheet) {
  PaintHall(sheet, "#0c3c48", "#3aa884");
}

void PaintHelmetHall(Sheet& sheet) {
  PaintHall(sheet, "#30146c", "#9060d8");
}

void PaintArtifactHall(Sheet& sheet) {
  PaintHall(sheet, "#54240c", "#e0902c");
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
