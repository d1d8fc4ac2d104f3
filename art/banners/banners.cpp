// Wide pictures behind a line of text: the left half stays calm and dark, a scene opens on the right.
#include "art/banners/scenes.h"
#include "art/banners/stage.h"
#include "art/catalogue.h"

namespace Tessera::Art {

namespace {

constexpr double kPixels = 1.5;

struct Scene {
  QString name;
  QColor edge;
  void (*paint)(Sheet&);
};

QImage DrawBanner(const Scene& scene) {
  const QRectF area(0, 0, kBannerWidth, kBannerHeight);
  Sheet stage(area), sheet(area);
  scene.paint(stage);

  const Path frame = RoundedBox(4.5, 4.5, 951, 216, 33);
  sheet.Painter().save();
  sheet.Painter().setClipPath(frame);
  sheet.Painter().drawImage(0, 0, stage.Take());
  sheet.Painter().restore();
  sheet.Line(RoundedBox(12, 12, 936, 201, 27), WithAlpha(scene.edge, .8), 4.5);
  sheet.Line(frame, kInk, 7.5);
  return sheet.Take();
}

}  // namespace

void AddBanners(Catalogue& catalogue) {
  const QString content = "Content/Content_", event = "EventUI/ui_banner_event_";
  const Scene scenes[] = {
      {content + "General_Boss", "#ffa47a", PaintDragonInSmoke},
      {content + "Infinite_Tower", "#c4e8ff", PaintTowerFromBelow},
      {content + "Dungeon", "#c89aff", PaintDungeonGate},
      {content + "Duel", "#ffd08a", PaintDuel},
      {content + "Wanted", "#f4c890", PaintBanditLand},
      {content + "Story", "#a8f0d0", PaintLivingBook},

      {content + "Dungeon_Spirit_Temple", "#a0f4f0", PaintSpiritTemple},
      {content + "Dungeon_Enchant_Stone", "#e0a4ff", PaintCrystalCave},
      {content + "Dungeon_Mithril", "#9afae8", PaintMithrilMine},
      {content + "Dungeon_Skill_Stone", "#a0c8ff", PaintStormPeak},
      {content + "Dungeon_Stat_Dice", "#d0f890", PaintRollingDice},

      {event + "attendance_pass", "#d8b0ff", PaintDayPath},
      {event + "seven_day_attendance", "#a8e0ff", PaintSevenSteps},
      {event + "rotation_attendance", "#b0f0a8", PaintCirclingChests},
      {event + "exchange", "#ffd090", PaintLeafTrade},
      {event + "roulette", "#ffb8e0", PaintRisingWheel},
      {event + "board_roulette", "#a0f0e8", PaintPrizeBoard},

      {event + "novice_level", "#c8f4a0", PaintFloatingStairs},
      {event + "novice_battle_power", "#ffb48a", PaintSwordInRock},
      {event + "novice_play_time", "#b0c8ff", PaintCampfire},
      {event + "novice_summon", "#e0b8ff", PaintStarfall},
      {event + "novice_equipment_level", "#ffc890", PaintForge},
      {event + "novice_skill_level", "#a0bcff", PaintFlyingBooks},
      {event + "novice_class_level", "#ffe49a", PaintCrowning},

      {"Gacha/Item_Gacha_Weapon_Hall", "#ffb0a0", PaintWeaponHall},
      {"Gacha/Item_Gacha_Armor_Hall", "#a8d8ff", PaintArmorHall},
      {"Gacha/Item_Gacha_Glove_Hall", "#a8f4c0", PaintGloveHall},
      {"Gacha/Item_Gacha_Helmet_Hall", "#dcb8ff", PaintHelmetHall},
      {"Gacha/Item_Gacha_Artifact_Hall", "#ffd890", PaintArtifactHall},
  };
  for (const Scene& scene : scenes) {
    Picture picture;
    picture.name = scene.name;
    picture.family = scene.name;
    picture.scale = kPixels;
    picture.origin = Point(kBannerWidth, kBannerHeight) / 2;
    picture.draw = [scene] { return DrawBanner(scene); };
    catalogue.push_back(std::move(picture));
  }
  AddOpponents(catalogue);
  AddJournal(catalogue);
}

}  // namespace Tessera::Art
