// Pictures for individual screens, such as the summons, the world map, the wheel and the shop.
#include <array>
#include <iterator>
#include <utility>

#include "art/companions/heads.h"
#include "art/emblems/emblems.h"
#include "art/emblems/places.h"
#include "art/items/equipment.h"
#include "art/items/goods.h"
#include "art/items/things.h"

namespace Tessera::Art {

namespace {

struct Entry {
  const char* name;
  Drawing draw;
};

template <std::size_t N>
void AddAll(Catalogue& catalogue, const QString& folder, const char* family, const Entry (&entries)[N]) {
  for (const Entry& entry : entries) catalogue.push_back(Icon(folder + entry.name, family, entry.draw));
}

void AddSeries(Catalogue& catalogue, const QString& series, const char* family, int count,
               const std::function<void(const Pen&, int)>& draw) {
  for (int i = 0; i < count; ++i)
    catalogue.push_back(
        Icon(series + QString::number(i + 1), family, [draw, i](const Pen& pen) { draw(pen, i); }));
}

// The icon of a kind of summons: one of its prizes in a ball of light on a golden base.
Drawing SummonIcon(QColor colour, Drawing content) {
  return [=](const Pen& pen) {
    pen.Glow(0, -6, 62, colour, .9);
    pen.Shape("-30,28! 30,28! 40,48! -40,48!", kGold);
    pen.Shape(Ellipse(0, -7, 43, 43), Mix(colour, Qt::white, .25), {.10, .05, 3});
    pen.Flat(Ellipse(0, -7, 35, 35), Dark(colour, 1.2));
    pen.Glow(0, -7, 40, Light(colour, 2), .9);
    content(pen.At(0, -7, .72));
    pen.Flat(Ellipse(-22, -30, 9, 5, -40), WithAlpha(Qt::white, .8));
  };
}

// The icon of the partner summons that cost diamonds: a cut crystal on a silver base.
void DiamondSummonIcon(const Pen& pen) {
  const QColor blue("#3fb8ff");
  pen.Glow(0, -6, 62, blue, .9);
  pen.Pair("16,20! 34,-2! 50,6! 46,34! 28,44!", Mix(blue, "#5a5af0", .4), kJewel);
  pen.Shape("-26,28! 26,28! 36,48! -36,48!", kSteel);
  const Path cut = Silhouette("-18,-54! 18,-54! 43,-29! 43,7! 18,32! -18,32! -43,7! -43,-29!");
  pen.Shape(cut, Mix(blue, Qt::white, .35), {.10, .05, 3});
  pen.Flat("-18,-54! 18,-54! 13,-44! -13,-44!", WithAlpha(Qt::white, .7));
  pen.Flat("-43,-29! -18,-54! -13,-44! -33,-24!", WithAlpha(Qt::white, .45));
  pen.Flat("43,7! 18,32! 13,22! 33,2!", WithAlpha("#1a3ac0", .45));
  pen.Flat("-13,-44! 13,-44! 33,-24! 33,2! 13,22! -13,22! -33,2! -33,-24!", "#1c48b8");
  pen.Glow(0, -11, 40, "#8ff0ff", .9);
  DrawPartnerHead(pen.At(0, -11, .7), 6);
  DrawDiamond(pen.At(0, 36, .36), blue);
  pen.Sparkle(-32, -40, 12);
}

// The main picture of the partner summons: a large stone with smaller ones around it.
void CallingStone(const Pen& pen) {
  const QColor violet("#a87bff"), pink("#ff9be8"), blue("#6fc8ff");
  pen.Glow(0, 0, 64, violet, .9);
  const auto shard = [&](double x, double y, double size, double degrees, QColor colour) {
    const Pen at = pen.At(x, y, size, degrees);
    at.Shape("0,-24! 10,-8! 8,14! 0,24! -8,14! -10,-8!", colour, kJewel);
    at.Flat("0,-24! 0,24! -8,14! -10,-8!", WithAlpha(Qt::white, .28));
  };
  shard(-47, -12, .62, -16, blue);
  shard(47, -16, .66, 14, pink);
  shard(-40, 28, .42, 22, pink);
  shard(41, 27, .44, -20, blue);
  const Path stone = Silhouette("-15,-48! 15,-48! 33,-22! 27,18! 0,54! -27,18! -33,-22!");
  pen.Shape(stone, violet, {.08, .05, 2.4});
  pen.Inside(stone, [&](const Pen& in) {
    in.Flat("-15,-48! 15,-48! 11,-24! -11,-24!", WithAlpha(Qt::white, .72));
    in.Flat("-15,-48! -11,-24! -33,-22!", WithAlpha(blue, .85));
    in.Flat("15,-48! 33,-22! 11,-24!", WithAlpha(pink, .8));
    in.Flat("-33,-22! -11,-24! 0,54! -27,18!", WithAlpha(blue, .5));
    in.Flat("33,-22! 11,-24! 0,54! 27,18!", WithAlpha("#4a2ac8", .5));
    in.Flat("-11,-24! 11,-24! 0,54!", WithAlpha(Qt::white, .26));
    in.Glow(0, -4, 30, "#fff4ff", 1);
    in.Line("-11,-24! 11,-24!", WithAlpha(Qt::white, .7), 1);
    in.Line("-11,-24! 0,54!", WithAlpha(Qt::white, .6), 1);
    in.Line("11,-24! 0,54!", WithAlpha(Qt::white, .45), 1);
  });
  DrawStar(pen.At(0, -4, .3), "#fff6b8");
  pen.Sparkle(-20, -38, 10);
  pen.Sparkle(24, 6, 6);
  pen.Sparkle(0, -60, 5, "#ffe9ff");
}

void AddSummonIcons(Catalogue& catalogue) {
  const Finish finish = EquipmentFinish(4, 3);
  const Entry icons[] = {
      {"Item_Gacha_Weapon", SummonIcon("#f0605a", With(DrawWeapon, WeaponKind::OneHandSword, finish))},
      {"Item_Gacha_Armor", SummonIcon("#4a9cf0", With(DrawArmor, 1, finish))},
      {"Item_Gacha_Glove", SummonIcon("#4fc88a", With(DrawGlove, 1, finish))},
      {"Item_Gacha_Helmet", SummonIcon("#a06af0", With(DrawHelmet, 1, finish))},
      {"Item_Gacha_Artifact", SummonIcon("#f0a03a", With(DrawArtifact, 0))},
      {"Partner", SummonIcon("#f07ab0", With(DrawPartnerHead, 2))},
      {"Partner_Diamond", DiamondSummonIcon},
      {"PetFairy", SummonIcon("#5fd8c0", With(DrawFairyHead, 2))}};
  for (const Entry& icon : icons)
    catalogue.push_back(GrandIcon(QString("Gacha/") + icon.name, "Icons_Gacha", icon.draw));
  catalogue.push_back(GrandIcon("Gacha/Partner_Call", "Gacha.Partner_Call", CallingStone));
}

void AddWorldPoints(Catalogue& catalogue) {
  const Entry points[] = {{"InfiniteTower", With(DrawTower, "#a8b0d8")},
                          {"WorldBoss", With(DrawDragon, "#7a4ae0")},
                          {"Wanted", With(DrawWantedBill, With(DrawSkull, "#ffe8dc"))},
                          {"Arena", DrawArena},
                          {"Story", With(DrawBook, "#b8503a", With(DrawMoon, "#ffe0a8"))},
                          {"Stage", With(DrawSwords, "#eaf2ff")},
                          {"Dungeon", With(DrawGate, "#d76bff")},
                          {"Content", With(DrawTarget, "#ff7a4a")},
                          {"Town", With(DrawHouse, "#f0584a")},
                          {"UnExplored",
                           [](const Pen& pen) {
                             pen.Shape("-46,24 -40,-6 -20,-12 -4,-36 22,-28 30,-8 48,4 42,30 0,36 -30,36",
                                       "#c8cfe8", {.12, .06, 3});
                             for (double x : {-18., 0., 18.}) pen.Flat(Ellipse(x, 10, 5, 5), "#5a5a8a");
                           }},
                          {"MainCastle", With(DrawCastle, "#d8d0f0", "#5a6ff0", 3)},
                          {"TreasureBox", With(DrawTreasureChest, 7)},
                          {"Player", DrawHeroHead}};
  AddAll(catalogue, "World/", "Icons_World", points);
}

void AddWanted(Catalogue& catalogue) {
  static const std::pair<QColor, QColor> kCastles[] = {
      {"#e6c79a", "#e8584a"}, {"#c8d0e8", "#4a8cff"}, {"#b8d8a8", "#2f8a5a"},
      {"#f0d8a0", "#f09a2a"}, {"#d8b8e8", "#8a4fd0"}, {"#a8d8e8", "#1f9ab0"},
      {"#e8a898", "#a8283a"}, {"#8a86a8", "#3a2a5a"}, {"#fff4d0", "#ffc22e"}};
  AddSeries(catalogue, "Wanted/Castle_", "Icons_World", std::size(kCastles),
            [](const Pen& pen, int i) { DrawCastle(pen, kCastles[i].first, kCastles[i].second, i / 3 + 1); });
  static const Drawing kDeeds[] = {With(DrawPaw, "#b8643a"),    With(DrawSkull, "#fff0e0"),
                                   With(DrawSwords, "#eaf2ff"), With(DrawFlame, "#ff5a2a", "#ffd23f"),
                                   With(DrawEye, "#4fae5a"),    With(DrawShield, "#4a8cff", kSteel),
                                   With(DrawMoon, "#8a7af0"),   With(DrawTrophyOf, 8, 0),
                                   With(DrawTrophyOf, 18, 0),   With(DrawDragon, "#e8484a")};
  AddSeries(catalogue, "Wanted/Mission_", "Icons_World", std::size(kDeeds),
            [](const Pen& pen, int i) { DrawWantedBill(pen, kDeeds[i]); });
}

// One face of a die. It fills a square from -42 to 42, which `place` may tilt.
void DieFace(const Pen& pen, int number, const QTransform& place = {}, QColor colour = "#fff6ea") {
  static const std::vector<Point> kPips[] = {{{0, 0}},
                                             {{-1, -1}, {1, 1}},
                                             {{-1, -1}, {0, 0}, {1, 1}},
                                             {{-1, -1}, {1, -1}, {-1, 1}, {1, 1}},
                                             {{-1, -1}, {1, -1}, {0, 0}, {-1, 1}, {1, 1}},
                                             {{-1, -1}, {-1, 0}, {-1, 1}, {1, -1}, {1, 0}, {1, 1}}};
  pen.Shape(place.map(RoundedBox(-42, -42, 84, 84, 18)), colour, kBroad);
  for (const Point& pip : kPips[number])
    pen.Shape(place.map(Ellipse(pip.x() * 22, pip.y() * 22, number ? 9 : 14, number ? 9 : 14)),
              number ? QColor("#4a3a8a") : QColor("#f0304a"), {.2, 0, 1.6});
}

// The die in the air. Three of its faces are visible.
void RollingDie(const Pen& pen) {
  pen.Flat("-36,-30! -52,0 -42,38 -12,52! -37,32 -47,2", "#ffe9a0");
  pen.Flat("36,30! 52,0 42,-38 12,-52! 37,-32 47,-2", "#ffe9a0");
  const Pen turned = pen.At(0, 0, .84, 16);
  turned.Shape("0,-46! 40,-25! 40,21! 0,44! -40,21! -40,-25!", "#e6c4b4", kBroad);
  DieFace(turned, 0, {.47, .25, -.47, .25, 0, -24}, "#fffdf6");
  DieFace(turned, 1, {.47, .25, 0, .54, -20, 9}, "#fff0e0");
  DieFace(turned, 2, {.47, -.25, 0, .54, 20, 9}, "#ecd2d0");
}

void AddDiceAndWheels(Catalogue& catalogue) {
  for (int i = 0; i < 6; ++i)
    catalogue.push_back(
        GrandIcon("Dice/Face_" + QString::number(i + 1), "Dice", [i](const Pen& pen) { DieFace(pen, i); }));
  catalogue.push_back(GrandIcon("Dice/Rolling", "Dice", RollingDie));
  const Entry pieces[] = {{"Token", [](const Pen& pen) {
                             pen.Shape("-26,46! -14,12 -10,0! 10,0! 14,12 26,46!", "#4a8cff", kBroad);
                             DrawHeroHead(pen.At(0, -17, .68));
                           }}};
  AddAll(catalogue, "Dice/", "Icons_Event", pieces);

  // The parts of the wheel are larger than icons, because the wheel nearly fills the screen's width.
  auto part = [&](const QString& name, Drawing drawing) {
    constexpr double kPixelsPerUnit = 9.4;
    Picture picture;
    picture.name = "Spin/" + name;
    picture.family = picture.name;  // a page for each part, so that several threads read them at once
    picture.scale = kPixelsPerUnit;
    picture.origin = Point(64, 64) * picture.scale;
    picture.draw = [drawing = std::move(drawing)] { return Outlined(drawing, kPixelsPerUnit, 1.2); };
    catalogue.push_back(std::move(picture));
  };
  part("Rim_10", With(DrawWheelRim, 10));
  part("Sectors_10", With(DrawWheelSectors, 10));
  part("Hub", DrawWheelHub);
  catalogue.push_back(Icon("Spin/Pointer", "Icons_Event", [](const Pen& pen) {
    pen.Shape("0,46! -28,-10 -24,-36 0,-46 24,-36 28,-10", "#f0404e", kBroad);
    pen.Shape(Ellipse(0, -18, 12, 12), kGold, kJewel);
  }));
}

void AddRewards(Catalogue& catalogue) {
  // The daily quests' chests: still shut, ready to open, emptied.
  const Entry chests[] = {{"Chest_Close", With(DrawTreasureChest, 0)},
                          {"Chest_Clear",
                           [](const Pen& pen) {
                             pen.Glow(0, 0, 64, "#ffe25a", 1);
                             DrawTreasureChest(pen, 7);
                             pen.Sparkle(34, -38, 12, "#ffe98a");
                             pen.Sparkle(-40, -28, 9, "#ffe98a");
                           }},
                          {"Chest_Open", [](const Pen& pen) {
                             pen.Shape("-42,-22! -36,-50 -18,-56 18,-56 36,-50 42,-22!", "#8a6a5a", kSolid);
                             pen.Flat("-40,-22! 40,-22! 40,0! -40,0!", kInk);
                             pen.Shape("-42,-4! -42,38! 42,38! 42,-4!", "#a07a68", kBroad);
                             for (double x : {-30., 30.})
                               pen.Shape(RoundedBox(x - 6, -4, 12, 42, 2), "#9aa4ba", kSmall);
                           }}};
  AddAll(catalogue, "Quest/", "Icons_Menu", chests);

  // The shop calls these heaps of diamonds Pebble, Handful, Pocketful, Bootful and Sackful.
  const auto stones = [](const Pen& pen, std::initializer_list<Point> places, double size) {
    for (const Point& at : places) DrawDiamond(pen.At(at.x(), at.y(), size), "#3fb8ff");
  };
  const Drawing heaps[] = {[=](const Pen& pen) {
                             stones(pen, {{0, 0}}, .7);
                           },
                           [=](const Pen& pen) {
                             stones(pen, {{0, -16}, {-25, 14}, {25, 16}}, .56);
                           },
                           [=](const Pen& pen) {
                             stones(pen, {{2, -30}, {-21, -16}, {23, -14}}, .5);
                             pen.Shape("-36,-8! 36,-8! 33,28 0,44 -33,28", "#5a6ad8", kBroad);
                             pen.Shape(RoundedBox(-40, -14, 80, 15, 6), "#8a9af0", kSmall);
                             pen.Shape(Ellipse(0, 16, 6, 6), kGold, kJewel);
                           },
                           [=](const Pen& pen) {
                             stones(pen, {{-5, -47}, {-24, -40}, {15, -39}}, .42);
                             DrawBoot(pen.At(0, 8, 1.05), "#d0863c");
                             stones(pen, {{34, 6}, {-36, 38}}, .36);
                           },
                           [=](const Pen& pen) {
                             stones(pen, {{0, -38}, {-23, -28}, {22, -27}, {-2, -21}}, .44);
                             pen.Shape("-33,-17! 33,-17! 45,10 42,34 23,46 -23,46 -42,34 -45,10", "#7a4fd6",
                                       kBroad);
                             pen.Shape(RoundedBox(-38, -23, 76, 15, 7), "#a888ff", kSmall);
                             DrawDiamond(pen.At(0, 16, .46), "#8fe0ff");
                             stones(pen, {{-42, 38}, {43, 38}}, .32);
                           }};
  for (size_t i = 0; i < std::size(heaps); ++i)
    catalogue.push_back(GrandIcon("Shop/Diamond_" + QString::number(i + 1), "Icons_Packages", heaps[i]));
  static const std::pair<QColor, Drawing> kPackages[] = {{"#4fae6a", With(DrawLeaf, "#a8f07a")},
                                                         {"#4a8cff", With(DrawSwords, "#eaf2ff")},
                                                         {"#8a5bf0", With(DrawRuneStone, "#d88aff", 3)},
                                                         {"#f0603a", With(DrawFlame, "#ff5a2a", "#ffd23f")},
                                                         {"#ffb02e", With(DrawCrown, kGold)},
                                                         {"#f07ab0", With(DrawHeart, "#ff5f8e")},
                                                         {"#2fa8a0", With(DrawPaw, "#ffb45a")},
                                                         {"#5a4ab8", With(DrawStar, "#ffe25a")}};
  for (size_t i = 0; i < std::size(kPackages); ++i)
    catalogue.push_back(
        GrandIcon("Shop/Package_" + QString::number(i + 1), "Icons_Packages", [i](const Pen& pen) {
          DrawCrate(pen, kPackages[i].first, kPaleGold, kPackages[i].second);
          pen.At(0, -42, .5).Pair("0,0! 14,-26 44,-22 34,4", "#ff5f6e", kSmall);
        }));
}

}  // namespace

void AddGamePieces(Catalogue& catalogue) {
  AddSummonIcons(catalogue);
  AddWorldPoints(catalogue);
  AddWanted(catalogue);
  AddDiceAndWheels(catalogue);
  AddRewards(catalogue);
}

}  // namespace Tessera::Art
