// Wide pictures behind a line of text: the left half stays calm, the things to win stand on the right.
#include <utility>

#include "art/companions/heads.h"
#include "art/emblems/emblems.h"
#include "art/emblems/places.h"
#include "art/items/equipment.h"
#include "art/items/skills.h"
#include "art/items/things.h"

namespace Tessera::Art {

namespace {

constexpr double kPixels = 1.5;
const QRectF kBannerArea(-320, -75, 640, 150);

struct Banner {
  QString name;
  QColor bright, deep;
  Drawing large, small;
};

QImage DrawBanner(const Banner& banner) {
  Sheet sheet(kBannerArea, kPixels);
  const Pen pen(sheet);
  const Path frame = RoundedBox(-317, -72, 634, 144, 22);
  pen.Flat(frame, banner.deep);
  pen.Inside(frame, [&](const Pen& inside) {
    const Pen stage = inside.At(174, 6);
    stage.Glow(0, 0, 330, banner.bright, .9);
    stage.Glow(0, 0, 170, Light(banner.bright, 2), .8);
    for (int ray = 0; ray < 14; ++ray)
      stage.At(0, 0, 6, ray * 360. / 14).Flat("0,0! 90,-7! 90,9!", WithAlpha(Qt::white, .09));
    // Hills at the foot keep the things from floating.
    inside.Flat("-330,80! -330,48 -200,34 -60,58 80,44 220,62 330,42! 330,80!",
                WithAlpha(Dark(banner.deep, .6), .55));
    for (const Point& at :
         {Point(-250, -44), Point(-120, -20), Point(20, -50), Point(88, 18), Point(290, -42)})
      inside.Flat(Star(at.x(), at.y(), 8, 4, .25), WithAlpha(Qt::white, .5));

    auto place = [&](const Drawing& thing, double x, double y, double size) {
      const double half = 64 * size;
      sheet.Painter().drawImage(QRectF(x - half, y - half, half * 2, half * 2),
                                Outlined(thing, kPixels * size, 3));
    };
    place(banner.small, 80, 24, .7);
    place(banner.small, 266, 26, .62);
    place(banner.large, 174, 0, 1.14);
  });
  pen.Line(RoundedBox(-312, -67, 624, 134, 18), WithAlpha(Light(banner.bright, 2), .8), 3);
  pen.Line(frame, kInk, 5);
  return sheet.Take();
}

Drawing Weapon(WeaponKind kind, int grade) {
  return [=](const Pen& pen) { DrawWeapon(pen, kind, EquipmentFinish(grade, 3)); };
}

void OpenChest(const Pen& pen) {
  DrawTreasureChest(pen, 8);
}

}  // namespace

void AddBanners(Catalogue& catalogue) {
  const Drawing gift = With(DrawGift, "#ff5f7e", "#ffe25a"), coin = With(DrawCoin, kGold),
                diamond = With(DrawDiamond, "#3fb8ff");
  const Drawing swords = With(DrawSwords, "#eaf2ff"), skull = With(DrawSkull, "#ffe8dc"),
                star = With(DrawStar, "#ffd45e");
  const QString event = "EventUI/ui_banner_event_";
  const Banner banners[] = {
      {event + "attendance_pass", "#b07af0", "#3a1a6a", With(DrawCalendar, "#8a5bd0"), diamond},
      {event + "month_attendance", "#ff8a9a", "#7a1a4a", With(DrawCalendar, "#f0506a"), gift},
      {event + "seven_day_attendance", "#5ac0ff", "#1a3a8a", With(DrawCalendar, "#4a9cf0"), gift},
      {event + "rotation_attendance", "#7fe08a", "#0f5a4a", With(DrawCalendar, "#4fae5a"), OpenChest},
      {event + "exchange", "#ffb05a", "#8a3a1a", gift, With(DrawLeaf, "#ff7a3a")},
      {event + "roulette", "#ff8ad0", "#6a1a6a", With(DrawWheel, 8), coin},
      {event + "board_roulette", "#6ad8d0", "#0f4a6a", DrawBoard, diamond},
      {event + "dice_marble", "#ff7a7a", "#6a1030", With(DrawDie, "#f0506a", 1), With(DrawDie, "#4a9cf0", 2)},
      {event + "hot_time", "#ffa03a", "#8a1a1a", With(DrawHourglass, "#ff7a3a"),
       With(DrawFlame, "#ff5a2a", "#ffd23f")},
      {event + "novice_level", "#9ae06a", "#1f5a38", DrawHeroHead, With(DrawArrowUp, "#6fe84a")},
      {event + "novice_battle_power", "#ff8a5a", "#7a1a2a", Weapon(WeaponKind::TwoHandSword, 4),
       With(DrawFlame, "#ff5a2a", "#ffd23f")},
      {event + "novice_play_time", "#8ab0ff", "#24307a", With(DrawHourglass, "#ffb03a"),
       With(DrawMoon, "#ffe89a")},
      {event + "novice_summon", "#c88aff", "#3a186a", With(DrawRuneStone, "#9a5af0", 4), star},
      {event + "novice_equipment_level", "#7ac8f0", "#1a3a6a",
       [](const Pen& pen) { DrawArmor(pen, 1, EquipmentFinish(4, 3)); }, Weapon(WeaponKind::Hammer, 2)},
      {event + "novice_skill_level", "#6a9aff", "#181c6a",
       With(DrawBook, "#3f7bea", With(DrawBolt, "#fff07a")), With(DrawBolt, "#fff07a")},
      {event + "novice_class_level", "#ffd45e", "#7a4a1a", With(DrawCrown, kGold),
       With(DrawMedal, kGold, "#a457ee")},

      {"Content/Content_General_Boss", "#ff7a6a", "#5a1030", With(DrawDragon, "#e8484a"), skull},
      {"Content/Content_World_Boss", "#a87aff", "#24104a", With(DrawDragon, "#7a4ae0"),
       With(DrawCrown, kGold)},
      {"Content/Content_Infinite_Tower", "#8ac8ff", "#1a2a6a", With(DrawTower, "#a8b0d8"), star},
      {"Content/Content_Dungeon", "#d07aff", "#2a1050", With(DrawGate, "#d76bff"), With(DrawKey, kGold)},
      {"Content/Content_Duel", "#ffb05a", "#7a2a1a", DrawArena, swords},
      {"Content/Content_Wanted", "#e8b878", "#5a3420", With(DrawWantedBill, skull), coin},
      {"Content/Content_Story", "#7ad8c0", "#14485a", With(DrawBook, "#b8503a", With(DrawMoon, "#ffe0a8")),
       With(DrawScroll, "#e2404c")},
      {"Content/Content_Spin_King", "#ffd45e", "#8a3a12", With(DrawWheel, 10), With(DrawCrown, kGold)},

      {"Content/Content_Dungeon_Spirit_Temple", "#7ae8f0", "#1a2a6a", With(DrawTemple, "#7df3ff"),
       With(DrawFairyHead, 7)},
      {"Content/Content_Dungeon_Enchant_Stone", "#b88aff", "#2a1460", With(DrawRuneStone, "#8a5bf0", 3),
       With(DrawCrystals, "#c88aff")},
      {"Content/Content_Dungeon_Mithril", "#7ff0e0", "#0f4a5a", With(DrawIngot, "#7fe8e0"),
       With(DrawOre, "#5a6a8a", "#8ffcf0")},
      {"Content/Content_Dungeon_Skill_Stone", "#6ab0ff", "#14206a", With(DrawRuneStone, "#2f9ae8", 4),
       With(DrawBolt, "#fff07a")},
      {"Content/Content_Dungeon_Stat_Dice", "#9ae86a", "#1a5a3a", With(DrawDie, "#8a5bf0", 1),
       With(DrawDie, "#6fd84a", 2)},
  };
  for (const Banner& banner : banners) {
    Picture picture;
    picture.name = banner.name;
    picture.family = banner.name;
    picture.scale = kPixels;
    picture.origin = -kBannerArea.topLeft() * kPixels;
    picture.draw = [banner] { return DrawBanner(banner); };
    catalogue.push_back(std::move(picture));
  }
}

}  // namespace Tessera::Art
