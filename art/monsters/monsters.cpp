// The common monsters by name: each is a species in four colours, with at most one addition.
#include "art/monsters/monsters.h"

#include <algorithm>

#include "art/catalogue.h"
#include "art/monsters/bosses/bosses.h"
#include "art/monsters/grown/grown.h"
#include "art/monsters/species.h"

namespace Tessera::Art {

namespace {

const Species kSlime{DrawSlime, {{-2, -150}, .95, {0, -80}}};
const Species kJelly{DrawJelly,
                     {{0, -216}, 1, {0, -150}},
                     {{0, -216}, {-13, -140}, {-14, -104}, {-90, -50}, {80, -50}, {0, -200}, 1}};
const Species kGhost{DrawGhost,
                     {{0, -212}, .9, {0, -120}},
                     {{0, -212}, {-8, -146}, {-10, -94}, {-116, -116}, {112, -112}, {0, -200}, .85}};
const Species kMushroom{DrawMushroom, {{0, -210}, 1, {0, -70}}};
const Species kFlower{DrawFlower,
                      {{-16, -250}, .7, {0, -100}},
                      {{-16, -292}, {-19, -216}, {-18, -164}, {-78, -70}, {120, -68}, {10, -120}, .95}};
const Species kCactus{DrawCactus,
                      {{0, -204}, .95, {0, -100}},
                      {{0, -204}, {-6, -112}, {-8, -62}, {-104, -146}, {106, -168}, {20, -190}, .85}};
const Species kStump{DrawStump,
                     {{-4, -168}, .9, {0, -100}},
                     {{0, -176}, {-7, -98}, {-8, -48}, {-76, -110}, {120, -180}, {0, -170}, .9}};
const Species kPumpkin{DrawPumpkin,
                       {{0, -160}, 1.05, {0, -90}},
                       {{-4, -158}, {-10, -104}, {-8, -36}, {-116, -70}, {116, -80}, {50, -150}, 1.05}};
const Species kBoar{DrawBoar,
                    {{-58, -148}, .8, {10, -110}},
                    {{-58, -148}, {-72, -112}, {-104, -60}, {-130, -30}, {110, -60}, {40, -140}, .8}};
const Species kHedgehog{DrawHedgehog,
                        {{-52, -112}, .7, {30, -100}},
                        {{-44, -112}, {-64, -77}, {-100, -26}, {-110, -20}, {110, -50}, {50, -140}, .7}};
const Species kWolf{DrawWolf,
                    {{-42, -186}, .8, {30, -80}},
                    {{-42, -180}, {-54, -136}, {-56, -82}, {-120, -30}, {90, -60}, {50, -100}, .8}};
const Species kLizard{DrawLizard,
                      {{-4, -198}, .75, {10, -100}},
                      {{0, -200}, {-15, -164}, {-60, -120}, {-96, -78}, {57, -70}, {30, -110}, .75},
                      DrawSpear};
const Species kBat{DrawBat, {{0, -150}, .72, {0, -90}}};
const Species kOwl{DrawOwl,
                   {{0, -198}, .85, {0, -110}},
                   {{0, -198}, {-5, -146}, {-6, -100}, {-120, -80}, {120, -80}, {0, -190}, .85}};
const Species kHornet{DrawHornet,
                      {{-48, -172}, .75, {20, -110}},
                      {{-52, -172}, {-52, -122}, {-52, -82}, {-70, -30}, {90, -90}, {50, -130}, .75}};
const Species kBeetle{DrawBeetle,
                      {{46, -152}, .9, {40, -110}},
                      {{-62, -120}, {-64, -78}, {-66, -42}, {-120, -40}, {120, -50}, {46, -150}, .7}};
const Species kCrab{DrawCrab,
                    {{-6, -124}, .62, {0, -90}},
                    {{-6, -166}, {-6, -150}, {-8, -72}, {-150, -170}, {140, -170}, {0, -116}, .7}};
const Species kSnail{DrawSnail,
                     {{40, -172}, .9, {40, -100}},
                     {{-80, -176}, {-86, -170}, {-100, -70}, {-120, -40}, {120, -40}, {38, -170}, .6}};
const Species kPuffer{DrawPuffer,
                      {{-20, -196}, .9, {0, -110}},
                      {{-14, -196}, {-21, -125}, {-26, -70}, {-100, -60}, {90, -100}, {10, -190}, .9}};
const Species kGolem{DrawGolem,
                     {{10, -194}, 1, {0, -120}},
                     {{0, -194}, {-20, -130}, {-20, -104}, {-130, -40}, {110, -30}, {30, -190}, .9}};
const Species kCandle{DrawCandle,
                      {{0, -176}, .8, {0, -110}},
                      {{0, -176}, {-6, -96}, {-8, -50}, {-118, -130}, {116, -134}, {0, -150}, .8}};
const Species kSnowman{DrawSnowman,
                       {{0, -216}, .95, {0, -110}},
                       {{0, -212}, {-15, -166}, {-12, -122}, {-124, -140}, {124, -140}, {0, -200}, .95}};
const Species kMimic{DrawMimic,
                     {{0, -224}, 1, {0, -140}},
                     {{0, -222}, {-5, -172}, {0, -95}, {-105, -60}, {105, -60}, {0, -222}, 1}};
const Species kCastle{DrawCastle, {}};

const Monster kMonsters[] = {
    {"Mossling", kSlime, {"#3ecf6a", "#2a9c78", "#c8f05a", "#ffb51f"}, Addition::Leaves},
    {"Dewdrop", kSlime, {"#a6ecff", "#4c9fe0", "#f4fdff", "#3f7de8"}, Addition::Spikes},
    {"Magmalump", kSlime, {"#d83a20", "#8c2036", "#ffb02e", "#ffe14a"}, Addition::Horns},
    {"Murkwing", kSlime, {"#5b3a9c", "#3a2470", "#d08cff", "#c8ff5a"}, Addition::Wings},

    {"Pollywisp", kJelly, {"#ffa8d0", "#e0609c", "#fff0f8", "#8a4ae0"}, Addition::Bow},
    {"Tidebloom", kJelly, {"#2a6fd0", "#4cc8e8", "#8cf0ff", "#ffd23f"}, Addition::Crown},
    {"Brinelight", kJelly, {"#e8f27a", "#8ac44a", "#ffffff", "#e85a2a"}, Addition::Spikes},

    {"Sheetsie", kGhost, {"#f2f0ff", "#b8a8e8", "#ff9ac0", "#ff5a7a"}, Addition::Bow},
    {"Gloomkin", kGhost, {"#4a4a8c", "#2a2a5c", "#7af0e0", "#7affd8"}, Addition::WitchHat},
    {"Emberwraith", kGhost, {"#f08040", "#a83a2a", "#ffd23f", "#ffe27a"}, Addition::Flame},

    {"Buttoncap", kMushroom, {"#ee4a3f", "#ffe6c2", "#fff6e0", "#5a8cff"}},
    {"Gloomcap", kMushroom, {"#3c4cc0", "#c8c8e8", "#8cf0ff", "#e84a6a"}, Addition::Crystals},
    {"Sungill", kMushroom, {"#ffb52e", "#f4d6a8", "#c8441e", "#3f7de8"}, Addition::Horns},
    {"Rotbonnet", kMushroom, {"#5c7a4a", "#b8b890", "#c8e05a", "#c84ae0"}, Addition::Feather},

    {"Snapbloom", kFlower, {"#ff5fa2", "#4fb848", "#ffd23f", "#e85a2a"}},
    {"Frostpetal", kFlower, {"#8cc8ff", "#3a8c8c", "#f0f8ff", "#4a6ae0"}, Addition::Crystals},
    {"Nightfang", kFlower, {"#5a2a7c", "#3a6a4a", "#c870e0", "#e8ff5a"}, Addition::Horns},

    {"Pricklepip", kCactus, {"#5cc05a", "#3a8c4a", "#ff6fae", "#ffb51f"}, Addition::Blossom},
    {"SheriffSpine", kCactus, {"#c8d06a", "#8a5a34", "#e84a3a", "#e8622a"}, Addition::WitchHat},
    {"Duneking", kCactus, {"#1f7c78", "#14505a", "#ffd23f", "#ffd23f"}, Addition::Crown},

    {"Stumpling", kStump, {"#a86c42", "#f0cf94", "#78c84a", "#ffb51f"}},
    {"Rimestump", kStump, {"#8090b0", "#e4f0ff", "#f4faff", "#3f9ae8"}, Addition::Crystals},
    {"Grimroot", kStump, {"#5a3a54", "#b88ca0", "#a84ac8", "#a8ff5a"}, Addition::Antlers},

    {"Jackgrin", kPumpkin, {"#ff8f2a", "#5a9c3a", "#7ac84a", "#ffe84a"}},
    {"Hexgourd", kPumpkin, {"#6a4a9c", "#3a2a5c", "#a8e05a", "#8aff6a"}, Addition::WitchHat},
    {"Palegourd", kPumpkin, {"#f0e8d0", "#8c7a4a", "#c8b86a", "#ff5a4a"}, Addition::Crown},

    {"Bristleback", kBoar, {"#b9744a", "#5b3550", "#ffb39a", "#ffb51f"}},
    {"IronTusk", kBoar, {"#5f6c8a", "#3a3f60", "#e8a88c", "#e84a4a"}, Addition::Helmet},
    {"Snowsnout", kBoar, {"#e4ecfa", "#8cb4e0", "#ffb8c0", "#3f8ae8"}, Addition::Horns},

    {"Thistlekin", kHedgehog, {"#f4d0a0", "#8a5a4a", "#e89a7a", "#8a5ae0"}},
    {"Sparkquill", kHedgehog, {"#fff0b0", "#e8b020", "#ff8f4a", "#3f7de8"}, Addition::Bow},
    {"Thornbeard", kHedgehog, {"#a0b4c8", "#2f4a7c", "#6a8cb0", "#ff6a3a"}, Addition::Horns},

    {"Nipfang", kWolf, {"#8c98b4", "#e08ca0", "#f2f0f4", "#ffb51f"}},
    {"Drifthowl", kWolf, {"#e8f4ff", "#90b8f0", "#a8d4f8", "#3f8ae8"}, Addition::Crystals},
    {"Cinderpup", kWolf, {"#5a3444", "#ff7a3a", "#ff9a4a", "#ffe14a"}, Addition::Flame},

    {"Scalespear", kLizard, {"#5cb85a", "#d8564a", "#ffb02e", "#ffb51f"}},
    {"Dunelancer", kLizard, {"#e8b45a", "#3a78a8", "#c85a34", "#4aa0e8"}, Addition::Helmet},
    {"Mirewarden", kLizard, {"#3a4a6c", "#7c4aa0", "#5ae0c0", "#c8ff5a"}, Addition::Horns},

    {"Duskwing", kBat, {"#8a5be0", "#5a3aa8", "#ff9ac0", "#ffb51f"}},
    {"Bloodwing", kBat, {"#c83444", "#6c1c3c", "#ffb08c", "#ffd23f"}, Addition::Horns},
    {"Palewing", kBat, {"#e8e0f0", "#8c90c0", "#ffa8c0", "#e84a6a"}, Addition::Crown},

    {"Hootenanny", kOwl, {"#b8824a", "#7c5034", "#f6e0b0", "#ffb51f"}},
    {"Snowhoot", kOwl, {"#f0f4fc", "#a8c0e4", "#c8dcf4", "#3fa0e8"}, Addition::Halo},
    {"ProfessorGloom", kOwl, {"#4a4078", "#2c2850", "#a898d8", "#ff8a3a"}, Addition::WitchHat},

    {"Buzzbrand", kHornet, {"#ffc82e", "#4a3048", "#a8e4ff", "#e8622a"}},
    {"Venomhum", kHornet, {"#7ac83a", "#2a4448", "#e8ff9a", "#c84ae0"}, Addition::Horns},
    {"DuchessSting", kHornet, {"#f06a9c", "#5c2450", "#ffd0f0", "#8a5ae0"}, Addition::Crown},

    {"Jewelback", kBeetle, {"#28b8a0", "#2a4a6c", "#ffc93c", "#ffb51f"}},
    {"Lavascarab", kBeetle, {"#4a3040", "#6a3a3c", "#ff7a2a", "#ffe14a"}, Addition::Spikes},
    {"Petalhorn", kBeetle, {"#f8a0c0", "#a84a7c", "#fff0c0", "#5a8ce8"}, Addition::Blossom},

    {"Pinchbeck", kCrab, {"#f05a3c", "#ffd8a8", "#ffb08c", "#ffb51f"}},
    {"Reefclaw", kCrab, {"#2f80b8", "#a8e0e8", "#8af0d8", "#ffd23f"}, Addition::Spikes},
    {"Bonepincher", kCrab, {"#ece0c8", "#b89c88", "#d86a6a", "#d83a4a"}, Addition::Crown},

    {"Swirlshell", kSnail, {"#f09a4a", "#f4dca8", "#ffe8b0", "#5a9ce8"}},
    {"Bogcoil", kSnail, {"#4a5a8c", "#8cb86a", "#a8c0f0", "#e8622a"}, Addition::Spikes},
    {"Glacierhorn", kSnail, {"#b0ecf8", "#c8b8f0", "#ffffff", "#7a4ae0"}, Addition::Crystals},

    {"Pufflet", kPuffer, {"#ffd04a", "#ff8f3a", "#fff0b0", "#3f8ae8"}},
    {"Deepspike", kPuffer, {"#3a5094", "#28c0c0", "#8ce8f0", "#ffd23f"}, Addition::Horns},
    {"Coralburr", kPuffer, {"#f08ca0", "#b84a8c", "#fff4e8", "#7a4ae0"}, Addition::Bow},

    {"CragGolem", kGolem, {"#8e93b4", "#6cc04a", "#4fd8ff", "#5ff0ff"}, Addition::Crystals},
    {"EmberGolem", kGolem, {"#5a3f48", "#ff8a2a", "#ffb02e", "#ffb02e"}, Addition::Flame},
    {"Sandhulk", kGolem, {"#dcb878", "#b87844", "#e85a4a", "#ff5a3a"}, Addition::Feather},

    {"Wickling", kCandle, {"#fff0d0", "#c88c3a", "#ff7a2a", "#e8622a"}},
    {"Hexwick", kCandle, {"#6c4a90", "#8c90a8", "#5ae0a0", "#8aff6a"}, Addition::Horns},
    {"Bloodwick", kCandle, {"#d84450", "#5a4050", "#ffa02a", "#ffd23f"}, Addition::Spikes},

    {"Snowgrump", kSnowman, {"#f4f8ff", "#e8444a", "#ff8f2a", "#3f7de8"}, Addition::Feather},
    {"Icebaron", kSnowman, {"#98d0f4", "#5a4ab0", "#e4f8ff", "#ffd23f"}, Addition::Crown},
    {"Sootflake", kSnowman, {"#6c6c8c", "#c8b03a", "#ff6a3a", "#ff8a3a"}, Addition::WitchHat},

    {"Hoardjaw", kMimic, {"#b8703c", "#ffc93c", "#ff4f6e", "#ffb51f"}},
    {"RoyalHoardjaw", kMimic, {"#8c3ab8", "#ffd45e", "#5ff2ff", "#5ae0ff"}, Addition::Crown},
    {"Rusthoard", kMimic, {"#4a7078", "#b8a08c", "#ff8a3a", "#ff6a3a"}, Addition::Spikes},

    {"Castle", kCastle, {"#a49cc0", "#c83c54", "#ffc93c", "#ffd84a"}},
};

// Room for the widest wings and the tallest hats.
const QRectF kRoom{-270, -460, 540, 490};
constexpr double kOversampling = 2;  // drawn larger and halved, so that edges become clean
constexpr double kContour = 5;
const QSizeF kInAlbum{208, 172}, kOnPoster{760, 432};

QImage DrawOversampled(const Monster& monster) {
  Sheet sheet(kRoom, kOversampling);
  DrawFigure(sheet, monster);
  return Outline(sheet.Take(), kContour * kOversampling);
}

QImage DrawMonster(const Monster& monster) {
  return Resized(DrawOversampled(monster), 1 / kOversampling);
}

// Cuts off the empty border and scales the rest to fit into `room`.
QImage FitInto(QSizeF room, const QImage& whole) {
  const QImage seen = whole.copy(VisibleArea(whole));
  return Resized(seen, std::min(room.width() / seen.width(), room.height() / seen.height()));
}

}  // namespace

const Monster& CommonMonster(const QString& name) {
  const auto found = std::ranges::find(kMonsters, name, [](const Monster& monster) { return monster.name; });
  if (found == std::end(kMonsters)) qFatal("art: there is no monster %s", qPrintable(name));
  return *found;
}

void DrawFigure(Sheet& sheet, const Monster& monster, bool hasHat, bool hasTool) {
  const Addition addition = hasHat || monster.addition == Addition::Wings ? monster.addition : Addition::None;
  DrawAdditionBehind(sheet, addition, monster.species.anchors, monster.look);
  if (monster.species.drawTool && hasTool) monster.species.drawTool(sheet);
  monster.species.draw(sheet, monster.look);
  DrawAdditionInFront(sheet, addition, monster.species.anchors, monster.look);
}

void AddMonsters(Catalogue& catalogue) {
  for (const Monster& monster : kMonsters) {
    const QString name = QString("Monster/") + monster.name;
    catalogue.push_back({name, name, [&monster] { return DrawMonster(monster); }, -kRoom.topLeft()});
    // All small pictures share one family, because the album shows them together.
    catalogue.push_back(
        {name + "/Small", "Icons_Album", [&monster] { return FitInto(kInAlbum, DrawMonster(monster)); }});
    // Posters show the larger "Grown" picture of a monster if there is one.
    if (HasGrownForm(monster.name)) continue;
    catalogue.push_back({name + "/Poster", QString("Poster.") + monster.name,
                         [&monster] { return FitInto(kOnPoster, DrawOversampled(monster)); }});
  }
  AddGrownMonsters(catalogue);
  AddBosses(catalogue);
}

Standing StandingMonster(const QString& name) {
  static const Catalogue monsters = [] {
    Catalogue all;
    AddMonsters(all);
    return all;
  }();
  const auto found = std::ranges::find(monsters, "Monster/" + name, &Picture::name);
  if (found == monsters.end()) qFatal("art: there is no monster %s", qPrintable(name));
  return {found->draw(), found->origin};
}

}  // namespace Tessera::Art
