// Wide pictures behind a line of text: the left half stays calm, the things to win stand on the right.
#include <utility>
#include <vector>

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

struct Thing {
  Drawing draw;
  double x, y, size;
};

struct Banner {
  QString name;
  QColor bright, deep;
  Drawing large, small;
  // From back to front.
  std::vector<Thing> things = {{small, 80, 24, .7}, {small, 266, 26, .62}, {large, 174, 0, 1.14}};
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

    for (const Thing& thing : banner.things) {
      const double half = 64 * thing.size;
      sheet.Painter().drawImage(QRectF(thing.x - half, thing.y - half, half * 2, half * 2),
                                Outlined(thing.draw, kPixels * thing.size, 3));
    }
  });
  pen.Line(RoundedBox(-312, -67, 624, 134, 18), WithAlpha(Light(banner.bright, 2), .8), 3);
  pen.Line(frame, kInk, 5);
  return sheet.Take();
}

Drawing Weapon(WeaponKind kind, int grade) {
  return [=](const Pen& pen) { DrawWeapon(pen, kind, EquipmentFinish(grade, 3)); };
}

Drawing Partner(int which) {
  return [=](const Pen& pen) { DrawPartnerHead(pen, which); };
}

void SoulStone(const Pen& pen) {
  for (const auto& [radius, alpha] : {std::pair(64., .9), {40., .9}})
    pen.Glow(0, 0, radius, Mix("#5fe8ff", Qt::white, radius < 50 ? .6 : 0), alpha);
  pen.Shape("0,-48! 26,-28! 30,10! 0,46! -30,10! -26,-28!", "#4fd0f8", kJewel);
  pen.Flat("0,-46! -26,-28! -12,-14!", WithAlpha(Qt::white, .75));
  pen.Flat("0,-46! 12,-14! -12,-14!", WithAlpha(Qt::white, .45));
  pen.Flat("-12,-14! 12,-14! 0,44!", WithAlpha(Qt::white, .4));
  pen.Glow(0, -4, 26, Qt::white, .9);
  pen.Sparkle(26, -40, 13);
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
      {"Content/Content_Partner_Summon",
       "#6ad4ff",
       "#43186e",
       {},
       {},
       {{Partner(7), 94, 14, .86},
        {Partner(29), 254, 14, .82},
        {Partner(2), 174, -25, .78},
        {SoulStone, 174, 37, .6}}},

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
