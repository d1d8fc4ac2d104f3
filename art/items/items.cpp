#include <array>
#include <iterator>

#include "art/catalogue.h"
#include "art/companions/fairies.h"
#include "art/companions/heads.h"
#include "art/hero/figure.h"
#include "art/items/equipment.h"
#include "art/items/goods.h"
#include "art/items/skills.h"
#include "art/items/things.h"

namespace Tessera::Art {

namespace {

// Adds icons of one family to the catalogue, by item key without the prefix "Item_".
class Shelf {
 public:
  Shelf(Catalogue& catalogue, QString family) : catalogue_(catalogue), family_(std::move(family)) {}

  void Add(const QString& key, Drawing drawing) {
    catalogue_.push_back(Icon("Items/Item_" + key, family_, std::move(drawing)));
  }

  // Adds `count` icons. Their keys are `series` and a number with at least `digits` digits, counted from
  // `first`. `draw` gets the index, which begins at 0.
  void AddSeries(const QString& series, int digits, int count,
                 const std::function<void(const Pen&, int)>& draw, int first = 1) {
    for (int i = 0; i < count; ++i)
      Add(series + QString::number(first + i).rightJustified(digits, '0'),
          [draw, i](const Pen& pen) { draw(pen, i); });
  }

 private:
  Catalogue& catalogue_;
  QString family_;
};

// Adds a weapon as a figure holds it: the drawing of its icon, upright and without sparkles.
void AddHeldWeapon(Catalogue& catalogue, const QString& key, WeaponKind kind, Finish finish) {
  finish.sparkles = 0;
  AddHeld(catalogue, "Weapon/" + key,
          [=](Sheet& sheet) { DrawWeapon(Pen(sheet).At(0, -62, 1.75, -40), kind, finish); });
}

// Adds large icons. Each is a family of its own, so that the game needn't read all of them to show one.
void AddGrandSeries(Catalogue& catalogue, const QString& series, int count,
                    const std::function<void(const Pen&, int)>& draw) {
  for (int i = 0; i < count; ++i) {
    const QString item = QString("Item_%1%2").arg(series).arg(i + 1, 2, 10, QChar('0'));
    catalogue.push_back(
        GrandIcon("Grand/" + item, "Grand." + item, [draw, i](const Pen& pen) { draw(pen, i); }));
  }
}

// Equipment keys are numbered by grade, then by stars: 01 to 04 are the pieces of the first grade with one to
// four stars, 05 to 08 those of the second, and so on.
void AddEquipment(Catalogue& catalogue) {
  // The kind of weapon for each number of stars, 1 to 4. The two rows alternate from grade to grade.
  static constexpr WeaponKind kKinds[2][4] = {
      {WeaponKind::OneHandSword, WeaponKind::Axe, WeaponKind::Spear, WeaponKind::TwoHandSword},
      {WeaponKind::Dagger, WeaponKind::Club, WeaponKind::Staff, WeaponKind::Hammer}};
  constexpr int kPieces = kGrades * 4;
  auto finish = [](int i) { return EquipmentFinish(i / 4, i % 4 + 1); };
  const auto add = [&](const QString& kind, const std::function<void(const Pen&, int)>& draw) {
    Shelf(catalogue, "Icons_" + kind).AddSeries(kind + "_", 2, kPieces, draw);
    AddGrandSeries(catalogue, kind + "_", kPieces, draw);
  };
  add("Weapon", [=](const Pen& pen, int i) { DrawWeapon(pen, kKinds[i / 4 % 2][i % 4], finish(i)); });
  for (int i = 0; i < kPieces; ++i)
    AddHeldWeapon(catalogue, QString("Item_Weapon_%1").arg(i + 1, 2, 10, QChar('0')),
                  kKinds[i / 4 % 2][i % 4], finish(i));
  add("Armor", [=](const Pen& pen, int i) { DrawArmor(pen, i % 4, finish(i)); });
  add("Helmet", [=](const Pen& pen, int i) { DrawHelmet(pen, i % 4, finish(i)); });
  add("Glove", [=](const Pen& pen, int i) { DrawGlove(pen, i % 4, finish(i)); });
}

// Partner weapons cycle through the eight kinds. Each cycle has its own material and sign.
void AddPartnerWeapons(Catalogue& catalogue) {
  struct Forge {
    Finish finish;
    Drawing sign;
  };
  static const std::array<Forge, 11> kForges = {
      {{{"#c9a06a", "#4f8a3a", "#b8f07a", 0}, With(DrawLeaf, "#7fd84a")},
       {{"#e88a52", "#7a4a3a", "#ffe0a8", 1}, With(DrawPaw, "#ffb45a")},
       {{"#6ab8e8", "#2a5ab8", "#d0f4ff", 1}, With(DrawDrop, "#4ab8ff")},
       {{"#f0a8c8", "#b83a7a", "#fff0a0", 2}, With(DrawFlower, "#ff8ac8", kGold)},
       {{"#f0e08a", "#8a6a1a", "#fffbe0", 3}, With(DrawBolt, "#fff07a")},
       {{"#6fd8a8", "#1f6a6a", "#f0ff8a", 3}, With(DrawWhirl, "#d8fff0")},
       {{"#b8ecff", "#5a7ae8", "#ffffff", 4}, With(DrawSnowflake, "#e4f8ff")},
       {{"#ff8a4a", "#8a2030", "#ffe04a", 4}, With(DrawFlame, "#ff5a2a", "#ffd23f")},
       {{"#8a7ac8", "#3a2a6a", "#ff5ad0", 5}, With(DrawSkull, "#fff0e0")},
       {{"#6a78d8", "#e8b84a", "#fff0a0", 5}, With(DrawMoon, "#ffe89a")},
       {{"#fff4e0", "#ffb02e", "#ff5f6e", 6}, With(DrawSun, "#ffd23f")}}};
  Shelf(catalogue, "Icons_PartnerWeapon")
      .AddSeries("Partner_Weapon_", 3, kForges.size() * kWeaponKinds, [](const Pen& pen, int i) {
        const Forge& forge = kForges[i / kWeaponKinds];
        DrawWeapon(pen.At(-3, -3, .95), WeaponKind(i % kWeaponKinds), forge.finish);
        forge.sign(pen.At(29, 29, .43));
      });
  for (int i = 0; i < int(kForges.size()) * kWeaponKinds; ++i)
    AddHeldWeapon(catalogue, QString("Item_Partner_Weapon_%1").arg(i + 1, 3, 10, QChar('0')),
                  WeaponKind(i % kWeaponKinds), kForges[i / kWeaponKinds].finish);
}

void AddCurrencies(Catalogue& catalogue) {
  Shelf shelf(catalogue, "Icons_Currency");
  shelf.Add("Gold", DrawCoinPile);
  shelf.Add("Stage_Gold", [](const Pen& pen) {
    DrawSwords(pen, "#eaf2ff");
    DrawCoin(pen.At(0, 2, .62), kGold);
  });
  shelf.Add("Gold_Stage_Level", Marked(With(DrawCoin, kGold), With(DrawArrowUp, "#6fe84a")));
  shelf.Add("Diamond", With(DrawDiamond, "#3fb8ff"));
  shelf.Add("Ruby", With(DrawRuby, "#f0304a"));
  shelf.Add("Mileage", With(DrawCoin, "#b07aff"));
  shelf.Add("Fame", With(DrawMedal, kGold, "#4a8cff"));
  shelf.Add("PvP_Point", With(DrawMedal, "#c9d6ea", "#e8404c"));
  shelf.Add("Exp", [](const Pen& pen) {
    pen.Glow(0, 0, 56, "#6fe0ff", .9);
    pen.Shape(Ellipse(0, 0, 38, 38), "#3f9cf0", {.12, .06, 3, .9});
    DrawStar(pen.At(0, 0, .54), "#fff07a");
  });
  shelf.Add("Stat_Point", [](const Pen& pen) {
    DrawStar(pen, "#6fd84a");
    pen.Flat(RoundedBox(-5, -12, 10, 32, 3), Qt::white);
    pen.Flat(RoundedBox(-16, -1, 32, 10, 3), Qt::white);
  });
  shelf.Add("Leaves", [](const Pen& pen) {
    DrawLeaf(pen.At(-14, 8, .76, -40), "#3f9f58");
    DrawLeaf(pen.At(12, -4, .86), "#7fd84a");
  });
  shelf.Add("Monster_Power", Marked(With(DrawSkull, "#ffe0d0"), With(DrawFlame, "#ff5a2a", "#ffd23f")));
  shelf.Add("Title_Level_Up", Marked(With(DrawCrown, kGold), With(DrawArrowUp, "#6fe84a")));
  shelf.Add("Equipment", [](const Pen& pen) {
    DrawShield(pen.At(0, 4, .86), "#4a8cff", kSteel);
    DrawSwords(pen.At(0, 0, .98), "#eaf2ff");
  });
}

void AddStones(Catalogue& catalogue) {
  Shelf shelf(catalogue, "Icons_Stone");
  shelf.Add("Enchant_Stone", With(DrawRuneStone, "#7a4fe0", 3));
  shelf.Add("Skill_Stone", With(DrawRuneStone, "#2f9ae8", 4));
  shelf.Add("Soul_Stone", [](const Pen& pen) {
    DrawDrop(pen, "#6ff0d8");
    DrawSkull(pen.At(0, 12, .36), "#f0fff8");
  });
  shelf.Add("Moon_Stone", With(DrawMoon, "#ffe89a"));
  shelf.Add("Obsidian", With(DrawOre, "#3a3058", "#a06aff"));
  shelf.Add("Mithril_S", With(DrawIngot, "#7fe8e0"));
  shelf.Add("Summon_Decomposition1", With(DrawCrystals, "#6fe88a"));
  shelf.Add("Summon_Decomposition2", With(DrawCrystalBloom, "#ff8ad0"));
  // Stones of transcendence: jewels, the higher ones with more wings.
  static const QColor kRising[] = {"#8fd86a", "#4ab8ff", "#a86aff", "#ffb03a", "#ff5a6a", "#5ff2e8"};
  shelf.AddSeries("Transcendence_", 2, 6, [](const Pen& pen, int i) {
    if (i == 0) pen.Shape("14,4! 34,-22 56,-34! 50,-6 32,16!", "#fff6ff", kSmall);
    for (int wing = 0; wing < (i + 1) / 2; ++wing)
      pen.At(0, 8 + wing * 12, 1 - wing * .14)
          .Pair("14,4! 34,-22 56,-34! 50,-6 32,16!", i >= 4 ? kGold : QColor("#fff6ff"), kSmall);
    (i % 2 ? DrawRuby : DrawDiamond)(pen.At(0, 2, .62 + i * .03), kRising[i]);
  });
  shelf.Add("Transcendence_Middle", [](const Pen& pen) {
    pen.Glow(0, 0, 60, "#ffe98a", .9);
    pen.Shape(Star(0, 0, 48, 8, .62), kGold, kSolid);
    DrawRuby(pen.At(0, 0, .52), "#b05cff");
  });
}

// An open crate for each slot of equipment, in three grades.
void AddEquipmentBoxes(Shelf& shelf) {
  struct Content {
    const char* name;
    Drawing draw;
  };
  struct Make {
    const char* suffix;
    QColor body, trim;
    int grade;
  };
  static const Make kMakes[] = {{"_Box", "#4a8cd8", "#d8e4f6", 2},
                                {"_Epic_Box", "#8a4fe0", "#ffb0f4", 3},
                                {"_Legend_Box", "#f0982a", "#fff0a0", 4}};
  for (const Make& make : kMakes) {
    const Finish finish = EquipmentFinish(make.grade, 3);
    const Content contents[] = {
        {"Weapon", [=](const Pen& pen) { DrawWeapon(pen.At(0, 0, .96, -36), WeaponKind::Axe, finish); }},
        {"Armor", [=](const Pen& pen) { DrawArmor(pen, 1, finish); }},
        {"Glove", [=](const Pen& pen) { DrawGlove(pen, 1, finish); }},
        {"Helmet", [=](const Pen& pen) { DrawHelmet(pen, 1, finish); }}};
    for (const Content& content : contents)
      shelf.Add(QString(content.name) + make.suffix, With(DrawOpenCrate, make.body, make.trim, content.draw));
  }
}

void AddBoxes(Catalogue& catalogue) {
  Shelf shelf(catalogue, "Icons_Box");
  AddEquipmentBoxes(shelf);
  shelf.AddSeries("Treasure_box_Tier", 1, 15, DrawTreasureChest);
  shelf.Add("Box_Key", With(DrawKey, kGold));
  shelf.Add("Gold_Box", With(DrawSack, "#c98a4a", With(DrawCoin, kGold)));
  shelf.Add("Exp_Box", With(DrawSack, "#4a8cd8", With(DrawStar, "#fff07a")));
  shelf.Add("Enchant_Stone_Box", With(DrawSack, "#8a5bd0", With(DrawRuneStone, "#d88aff", 3)));
  shelf.Add("Mithril_Box", With(DrawSack, "#3a9a9a", With(DrawIngot, "#9ff8f0")));
  shelf.Add("Event_Day_Lucky_Bag", With(DrawSack, "#e8404c", With(DrawLeaf, "#8fe05a")));
}

void AddTickets(Catalogue& catalogue) {
  Shelf shelf(catalogue, "Icons_Ticket");
  auto ticket = [&](const char* key, QColor colour, Drawing sign) {
    shelf.Add(key, With(DrawTicket, colour, std::move(sign)));
  };
  ticket("Dungeon_Ticket_Box", "#b8744a", With(DrawTreasureChest, 3));
  ticket("Dungeon_Ticket_Dice", "#f06a9a", With(DrawDie, "#fff0f4", 1));
  ticket("Dungeon_Ticket_Elemental_Stone", "#f2793a", With(DrawFlame, "#ff4a2a", "#ffe04a"));
  ticket("Dungeon_Ticket_Enchant_Stone", "#8a5bf0", With(DrawRuneStone, "#d88aff", 3));
  ticket("Dungeon_Ticket_Exp", "#3f9cf0", With(DrawStar, "#fff07a"));
  ticket("Dungeon_Ticket_Gold", "#ffb52e", With(DrawCoin, "#ffe07a"));
  ticket("Dungeon_Ticket_Mithril", "#2fb0a8", With(DrawIngot, "#b8fff8"));
  ticket("Dungeon_Ticket_Pet", "#ff9a7a", With(DrawPaw, "#8a4a3a"));
  ticket("Dungeon_Ticket_Skill_Stone", "#3a6ae0", With(DrawRuneStone, "#6fd8ff", 4));
  ticket("Dungeon_Ticket_Spirit_Temple", "#6a5ab8", With(DrawTemple, "#7df3ff"));
  ticket("Content_Pvp_Ticket", "#e0404e", With(DrawSwords, "#f4f8ff"));
  ticket("Ticket_Dispatch", "#5fae5a", With(DrawBoot, "#c98a4a"));
  ticket("Skin_Maker_Ticket", "#e07ad8", [](const Pen& pen) { DrawArmor(pen, 0, EquipmentFinish(1, 4)); });
  ticket("Ad_Pass", "#4a4a8a", [](const Pen& pen) {
    pen.Shape(RoundedBox(-46, -34, 92, 68, 14), "#ff4d5e", kSolid);
    pen.Flat("-14,-20! 22,0! -14,20!", Qt::white);
  });
  shelf.Add("Party_Raid_Key", [](const Pen& pen) {
    DrawKey(pen, "#f0506a");
    DrawSkull(pen.At(15, -18, .66), "#fff0e0");
  });
}

void AddDice(Catalogue& catalogue) {
  Shelf shelf(catalogue, "Icons_Dice");
  static const QColor kColours[] = {"#4a9cf0", "#f0506a", "#ffb02e"};
  shelf.AddSeries("Event_Dice_", 2, 3, [](const Pen& pen, int i) { DrawDie(pen, kColours[i], i + 1); });
  shelf.Add("Stat_Dice", [](const Pen& pen) {
    DrawDie(pen.At(-14, -10, .68, -12), "#6fd84a", 2);
    DrawDie(pen.At(16, 14, .74, 10), "#8a5bf0", 1);
  });
}

// Buffs: a round badge with a sign and an arrow up.
void AddBuffs(Catalogue& catalogue) {
  Shelf shelf(catalogue, "Icons_Buff");
  auto buff = [&](const char* key, QColor bright, QColor deep, Drawing sign) {
    shelf.Add(key, [=](const Pen& pen) {
      pen.Shape(Ellipse(0, 0, 47, 47), Light(bright), kSmall);
      DrawField(pen, Ellipse(0, 0, 40, 40), bright, deep);
      sign(pen.At(-4, -3, .66));
      DrawArrowUp(pen.At(29, 26, .44), "#6fe84a");
    });
  };
  buff("Buff", "#ff8a5a", "#7a1a3a", With(DrawSwords, "#f4f8ff"));
  buff("Buff_Enemy", "#b06af0", "#2a1058", With(DrawSkull, "#ffe8dc"));
  buff("Buff_EquipLvup", "#5ac8ff", "#1a3a8a", With(DrawShield, "#4a8cff", kSteel));
  buff("Buff_Exp", "#6fe0c8", "#0f4a6a", With(DrawStar, "#fff07a"));
  buff("Buff_Gold", "#ffd45e", "#9a4a12", With(DrawCoin, kGold));
  buff("Buff_Icon", "#8fe05a", "#1f5a48", With(DrawPotion, "#ff5f8e"));
}

void AddGoods(Catalogue& catalogue) {
  Shelf(catalogue, "Icons_Artifact").AddSeries("Artifact_", 2, kArtifacts, DrawArtifact);
  AddGrandSeries(catalogue, "Artifact_", kArtifacts, DrawArtifact);
  Shelf(catalogue, "Icons_Collection").AddSeries("Collection_Product_", 3, kKeepsakes, DrawKeepsake);
  Shelf(catalogue, "Icons_Making").AddSeries("Making_", 3, kWorkingMaterials, DrawWorkingMaterial);

  // MonsterA trophies: 22 kinds as single pieces, then the same kinds again as finer pairs. MonsterB trophies
  // are mounted in gold.
  constexpr int kCommon = 22;
  Shelf drops(catalogue, "Icons_MonsterDrop");
  drops.AddSeries("MonsterA_Drop_", 3, kCommon * 2,
                  [](const Pen& pen, int i) { DrawTrophyOf(pen, i % kCommon, i / kCommon); });
  drops.AddSeries("MonsterB_Drop_", 3, kTrophies, [](const Pen& pen, int i) { DrawTrophyOf(pen, i, 2); });

  // The item keys of the first events really are spelt "Envent".
  constexpr int kFirstEvents = 15;
  Shelf events(catalogue, "Icons_Event");
  events.AddSeries("Envent_", 3, kFirstEvents, DrawFestivalThing);
  events.AddSeries(
      "Event_", 3, kFestivalThings - kFirstEvents,
      [](const Pen& pen, int i) { DrawFestivalThing(pen, i + kFirstEvents); }, kFirstEvents + 1);
}

void AddSkills(Catalogue& catalogue) {
  Shelf shelf(catalogue, "Icons_Skill");
  shelf.AddSeries("Skill_Active_", 2, kActiveSkills, DrawActiveSkill);
  AddGrandSeries(catalogue, "Skill_Active_", kActiveSkills, DrawActiveSkill);
  AddGrandSeries(catalogue, "Skill_Passive_", kPassiveSkills, DrawPassiveSkill);
  shelf.AddSeries("Skill_Partner_", 2, kPartnerSkills, DrawPartnerSkill);
  shelf.AddSeries("Skill_Passive_", 2, kPassiveSkills, DrawPassiveSkill);
  shelf.Add("Skill_Enchant", With(DrawScroll, "#3a7ae8"));
  static const QColor kCovers[] = {"#3f9f58", "#3f7bea", "#b0409a"};
  shelf.AddSeries("Skill_Enchant_", 2, 3, [](const Pen& pen, int i) {
    static const Drawing kSigns[] = {With(DrawLeaf, "#b8f07a"), With(DrawBolt, "#fff07a"),
                                     With(DrawFlame, "#ff7a4a", "#ffe04a")};
    DrawBook(pen, kCovers[i], kSigns[i]);
  });
}

// A biscuit in the shape of a fish.
void DrawTreat(const Pen& pen) {
  const Pen fish = pen.At(0, 0, 1, -24);
  fish.Shape("14,0 34,-26 46,-30! 40,0 46,30! 34,26", "#f0a04a", kSolid);
  fish.Shape("-46,4 -34,-22 -8,-32 16,-20 26,0 16,20 -8,32 -34,24", "#f8b45c", kBroad);
  fish.Line("-20,-22 -12,0 -20,22", Dark("#f8b45c", 1.3), 4);
  fish.Flat(Ellipse(-31, -6, 4.5, 5.5), kInk);
  DrawPaw(fish.At(4, -1, .36), "#fff0d0");
}

void AddCompanionIcons(Catalogue& catalogue) {
  Shelf pets(catalogue, "Icons_Pet");
  pets.Add("Pet_Enchant", DrawTreat);
  pets.Add("Pet_Roulette_Bad_Choice", [](const Pen& pen) {
    DrawTrophyOf(pen, 5, 0);
    pen.Line("-38,-38! 38,38!", kInk, 13);
    pen.Line("-38,-38! 38,38!", "#f0404e", 7);
  });

  Shelf fairies(catalogue, "Icons_Fairy");
  fairies.AddSeries("Pet_Fairy_Piece_", 3, kFairyCount, DrawFairyShard);
  // Orbs, shards of the ranks R and Sr, and nectar in four strengths. Nothing in the game uses these items.
  auto orb = [](QColor colour, Drawing sign, bool isWinged = false) {
    return [=](const Pen& pen) {
      pen.Glow(0, -8, 56, colour, .8);
      if (isWinged) pen.Pair("24,14! 34,-34 57,-50! 55,-30! 58,-22! 52,-8! 54,4! 38,20!", kPaleGold);
      pen.Shape("-30,26! 30,26! 38,46! -38,46!", kGold);
      pen.Shape(Ellipse(0, -8, 38, 38), colour, {.12, .05, 3, .9});
      sign(pen.At(0, -6, .5));
    };
  };
  const Drawing wing = With(DrawWing, Qt::white);
  fairies.Add("Pet_Fairy_Gacha_All", orb("#5fc86a", With(DrawFlower, "#fff6ff", kGold)));
  fairies.Add("Pet_Fairy_Gacha_R", orb("#3f8ff0", wing));
  fairies.Add("Pet_Fairy_Gacha_Sr", orb("#a457ee", wing, true));
  fairies.Add("Pet_Fairy_Gacha_Special", orb("#ff7a5a", With(DrawStar, "#fff07a")));
  auto splinter = [](QColor colour) {
    return [=](const Pen& pen) {
      pen.Glow(0, 0, 58, colour, .7);
      pen.Shape("-14,-48! 30,-36! 40,8! 8,48! -34,28! -42,-14!", colour, kBroad);
      pen.Flat("-14,-46! 28,-35! 2,-6!", WithAlpha(Qt::white, .45));
      DrawWing(pen.At(0, 4, .5), Qt::white);
    };
  };
  fairies.Add("Pet_Fairy_Piece_R", splinter("#3f8ff0"));
  fairies.Add("Pet_Fairy_Piece_Sr", [=](const Pen& pen) {
    splinter("#c88aff")(pen.At(-20, -12, .7, -24));
    splinter("#a457ee")(pen.At(14, 10, .8, 14));
  });
  static const QColor kNectar[] = {"#7fd84a", "#4ab8ff", "#c86aff", "#ffb02e"};
  fairies.AddSeries("Pet_Fairy_Up_", 2, std::size(kNectar), [](const Pen& pen, int i) {
    if (i >= 2) pen.Pair("22,14! 44,-12 57,-18! 54,10 36,28!", Qt::white, kSmall);
    if (i % 2) pen.Shape("0,-10! 26,-34 46,-32! 40,-10 14,2!", "#8fe05a", kSmall);
    DrawPotion(pen.At(0, 0, i % 2 ? .94 : .74), kNectar[i]);
    if (i % 2) DrawStar(pen.At(0, 22, .26), "#fff07a");
  });
}

}  // namespace

void AddItems(Catalogue& catalogue) {
  AddEquipment(catalogue);
  AddPartnerWeapons(catalogue);
  AddCurrencies(catalogue);
  AddStones(catalogue);
  AddBoxes(catalogue);
  AddTickets(catalogue);
  AddDice(catalogue);
  AddBuffs(catalogue);
  AddGoods(catalogue);
  AddSkills(catalogue);
  AddCompanionIcons(catalogue);
}

}  // namespace Tessera::Art
