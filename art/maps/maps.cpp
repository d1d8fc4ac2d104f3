// The game's maps: the backgrounds of fights and screens, and two maps of whole countries. Most combine a
// drawing function with a palette of colours.
#include "art/catalogue.h"
#include "art/maps/buildings/buildings.h"
#include "art/maps/countries/countries.h"
#include "art/maps/landscapes.h"

namespace Tessera::Art {

namespace {

const Palette kGreenglade{"#3fa9ee", "#9be2f7", "#fdf6cf", "#fff3b8",   // sky, sun
                          "#8cc6e6", "#6fbfb8",                         // ridges
                          "#7fcaa0", "#55b779", "#36a25c", "#8a5a44",   // growth, bark
                          "#d7ee7c", "#a6dc5c", "#6cc153", "#2f8a55",   // ground
                          "#fff0b4", "#c99c68",                         // path
                          "#c3c7cc", "#ffffff", "#ff9ac4", "#fffbc0"};  // stone, accents, motes
const Palette kDuskmaple{"#8a4a9a", "#f2907a", "#ffe0a0", "#ffe9a0", "#a86fb8", "#8f5a9a", "#e8a070",
                         "#e0703e", "#cf5230", "#6a3f4e", "#f0c468", "#d89a50", "#b06a48", "#6a3a55",
                         "#ffdf9a", "#c08058", "#b8a0a0", "#ffd05a", "#ff9a7a", "#ffd98a"};
const Palette kPearlShore{"#2f9df0", "#8fe0fa", "#fff6d8", "#fff6c8", "#2f9fd8", "#4fd0d8", "#5fc08a",
                          "#4fc070", "#2fa468", "#a8744c", "#fff0c4", "#f8e0a4", "#e8c488", "#b88a6a",
                          "#fff4d0", "#c89a68", "#b4b8c8", "#ff8a70", "#ffc8d8", "#ffffff"};
const Palette kGlimmerdeep{"#1c1850", "#5a55c0", "#b8e8ff", "#c8f4ff", "#5a5aa8", "#3d3780", "#7fb8e0",
                           "#6a8ad0", "#5a6ac0", "#4a4080", "#8a92d0", "#7078b8", "#585c9c", "#2a2660",
                           "#b8c4f4", "#5a5ca0", "#6a6cae", "#5ce8f0", "#b78cff", "#a8f8ff"};
const Palette kGoldendune{"#2f8fe0", "#a8dcf4", "#fff0c8", "#fff4c0", "#d8a888", "#d88a5c", "#8fc08a",
                          "#5cae7a", "#a8a45c", "#a8744c", "#ffe4a0", "#f8d084", "#eab266", "#a86a4c",
                          "#fff0c0", "#b87a4c", "#d09a78", "#ff7aa0", "#ffd23f", "#fff4d0"};
const Palette kMirewood{"#2a5a6a", "#6ab09a", "#dcf0b0", "#f4f8c0", "#6aa898", "#4a9a98", "#6fae84",
                        "#5aa868", "#3a7a58", "#5c5068", "#a8c074", "#7fa264", "#5f8558", "#2c4a50",
                        "#c8b488", "#a8845e", "#8a9a94", "#ff9ad0", "#ffe27a", "#e8ff9a"};
const Palette kFrostpine{"#3a76de", "#8fd0ff", "#f0fbff", "#ffffff", "#8fb4e8", "#a4c8f0", "#a0cfec",
                         "#78bce0", "#4f96c8", "#8a6a78", "#ffffff", "#e4f3ff", "#b4d6f4", "#5a8ad0",
                         "#d4e8fa", "#8aa8dc", "#8a9cc8", "#ff9a8a", "#ffd23f", "#ffffff"};
const Palette kSunkenCourt{"#4a8ad8", "#a8d8e8", "#ffeec0", "#fff0b0", "#9ac0d0", "#86b8a8", "#9cc49a",
                           "#78b088", "#4f9468", "#8a6a5c", "#cfe08a", "#a0c870", "#74a860", "#3c6a58",
                           "#f4e4c4", "#a8927c", "#d4c8b8", "#ffffff", "#ffb07a", "#fff4c0"};
const Palette kCinderHollow{"#2a1038", "#8a2a48", "#ff8a4a", "#ffb04a", "#5a2850", "#4a2040", "#4a2440",
                            "#4a2242", "#c8603a", "#4a2a48", "#a85a48", "#80444a", "#5c3048", "#2a1636",
                            "#d88a5c", "#6a3444", "#6a4a62", "#ff7a2e", "#ffd860", "#ffb04a"};
const Palette kSkyreach{"#4a8af0", "#9fdcff", "#fff0fa", "#ffffff", "#b8d8ff", "#c8e4ff", "#8fdcb0",
                        "#6fcf98", "#48b884", "#9a7060", "#d8f48c", "#a4e070", "#70c864", "#3a9870",
                        "#fff4d4", "#d0ac88", "#b8a4c0", "#ffc83a", "#ff9ac8", "#ffffff"};
const Palette kTown{"#4aa4f0", "#a4e0fa", "#fff4d8", "#fff4c0", "#94cbe4", "#6f86c8", "#8ccfa4",
                    "#5ab880", "#3fa068", "#8a5c50", "#cfea84", "#a4d868", "#74c060", "#3a8a5c",
                    "#f8e8cc", "#b89a86", "#c8bccc", "#e8705c", "#ffc84a", "#fff4c0"};
const Palette kDungeon{"#1c1a3c", "#2e2c5c", "#4a5a9c", "#8ab0f0", "#56527e", "#45406c", "#5a6a8a",
                       "#5a6a8a", "#5a6a8a", "#4a4668", "#8a84ac", "#78729c", "#625c88", "#2c2850",
                       "#9a5a74", "#5a3050", "#8078a0", "#ff9a3a", "#e8b860", "#ffc070"};
const Palette kDragon{"#251c54", "#7a4a9c", "#f8a890", "#ffe8c0", "#6a4a8c", "#54407c", "#6ab0a0",
                      "#5ac8b0", "#3a9a8c", "#7a5460", "#b894a0", "#9a7a94", "#775f84", "#352a5a",
                      "#f4e0cc", "#a08090", "#80708c", "#f0607c", "#ffcc4a", "#ffd890"};
const Palette kTower{"#3a8af0", "#90d4ff", "#fff4e4", "#fffbe0", "#c4bcdc", "#a89ccc", "#8ccfa4",
                     "#5ab880", "#3fa068", "#8a7a9c", "#f0e8f4", "#d8d0e8", "#b8b0d4", "#5c5490",
                     "#8f9cf0", "#4c54b0", "#e8e0f0", "#6a7ae8", "#ffd060", "#ffffff"};
const Palette kHell{"#1c0c2c", "#6a1c3c", "#f06a3a", "#ffa04a", "#4a2444", "#40283c", "#5a2c48",
                    "#5a2c48", "#5a2c48", "#3c3048", "#9a4a40", "#743a40", "#54303f", "#241430",
                    "#a8707a", "#5a3850", "#64506a", "#ff7630", "#ffd45a", "#ffa040"};
const Palette kWorldBoss{"#5a3a9c", "#e88a8c", "#ffe0a8", "#fff0b8", "#a070b0", "#6a62b8", "#8ab08c",
                         "#6aa48c", "#4a8a7c", "#7a5460", "#fbe2a8", "#f0cc8c", "#dcae78", "#8a5a60",
                         "#fff0c8", "#b88464", "#c8b0b0", "#d84a60", "#ffc84a", "#ffb04a"};
const Palette kArena{"#2f8fe6", "#9adcf8", "#fff2cc", "#fff4c0", "#8cc0e4", "#e0705c", "#8ccf9c",
                     "#5ab87c", "#3fa068", "#8a5c50", "#ffe9b4", "#f6d494", "#e8b878", "#a06a5c",
                     "#fff4d0", "#c08a60", "#d8c8bc", "#3f7ae0", "#ffcc4a", "#fff4c0"};
const Palette kWillowLake{"#4aa8ee", "#a4e4f8", "#fff8d8", "#fff4c0", "#90c8e4", "#7cc4b4", "#84cca0",
                          "#5ab87c", "#3aa064", "#8a5c48", "#d4ec80", "#a8dc64", "#70c258", "#308858",
                          "#5cc0e8", "#3a90d0", "#bcc4cc", "#ff8a70", "#ffffff", "#fffbd0"};
const Palette kCoralLagoon{"#7a5ad0", "#ff9aa0", "#ffe4a8", "#fff0b0", "#b080c0", "#a888c0", "#7ab08c",
                           "#58b080", "#3a9470", "#9a6450", "#ffe8bc", "#f8d49c", "#e4b080", "#96645c",
                           "#e89ab0", "#7a78c8", "#b8a8b8", "#ff7a6a", "#ffe08a", "#fff0c0"};
const Palette kMirrorIce{"#4a84dc", "#a4dcff", "#f4fcff", "#ffffff", "#98bce8", "#b4d4f0", "#90c4e4",
                         "#6cb0d8", "#4a90c4", "#806a80", "#ffffff", "#e4f2ff", "#b8d8f4", "#5c8cd0",
                         "#90d8f4", "#5ca0dc", "#98a8d0", "#ff8a8a", "#c8d8ff", "#ffffff"};
const Palette kFireflyMere{"#18204c", "#34588c", "#8ac0b8", "#f0f8c8", "#40688c", "#3c6c80", "#4a8c84",
                           "#4a9a78", "#2c7060", "#50486c", "#84b884", "#5f9c78", "#447c6c", "#1c3850",
                           "#4a88a8", "#28587c", "#78889c", "#f0a060", "#b0a0f0", "#e8ff90"};
const Palette kEmberPool{"#2c1440", "#a03c50", "#ffb070", "#ffd080", "#6a3458", "#5c3454", "#58304c",
                         "#6c3850", "#4a2c48", "#4a3048", "#c47c5c", "#a0605a", "#744458", "#301c3c",
                         "#ff9a48", "#e0583c", "#786078", "#ff8a3a", "#ffd45a", "#ffb860"};

}  // namespace

void AddMaps(Catalogue& catalogue) {
  auto add = [&](const QString& name, std::function<QImage()> draw) {
    catalogue.push_back({.name = "Map/" + name, .family = name, .draw = std::move(draw), .trim = false});
  };
  add("Map_01", [] { return DrawMeadow(kGreenglade); });
  add("Map_02", [] { return DrawGlade(kDuskmaple); });
  add("Map_03", [] { return DrawShore(kPearlShore); });
  add("Map_04", [] { return DrawCave(kGlimmerdeep); });
  add("Map_05", [] { return DrawDesert(kGoldendune); });
  add("Map_06", [] { return DrawSwamp(kMirewood); });
  add("Map_07", [] { return DrawPass(kFrostpine); });
  add("Map_08", [] { return DrawRuins(kSunkenCourt); });
  add("Map_09", [] { return DrawVolcano(kCinderHollow); });
  add("Map_10", [] { return DrawIslands(kSkyreach); });
  add("Map_Town", [] { return DrawTown(kTown); });
  add("Map_Dungeon", [] { return DrawHall(kDungeon, Windows::Barred); });
  add("Map_Dragon", [] { return DrawNest(kDragon); });
  add("Map_Tower", [] { return DrawHall(kTower, Windows::Open); });
  for (int step = 1; step <= 10; ++step)
    add(QString("Map_Tower_%1").arg(step), [step] { return DrawTowerRoom(step); });
  add("Map_Hell", [] { return DrawPrison(kHell); });
  add("Map_Arena", [] { return DrawArena(kArena); });
  add("Map_World_Boss", [] { return DrawArena(kWorldBoss); });
  add("Map_Fishing_01", [] { return DrawLake(kWillowLake, Banks::Round); });
  add("Map_Fishing_02", [] { return DrawLake(kCoralLagoon, Banks::Palms); });
  add("Map_Fishing_03", [] { return DrawLake(kMirrorIce, Banks::Pines); });
  add("Map_Fishing_04", [] { return DrawLake(kFireflyMere, Banks::Reeds); });
  add("Map_Fishing_05", [] { return DrawLake(kEmberPool, Banks::Charred); });
  const auto addScene = [&](const QString& name, std::function<QImage()> draw) {
    catalogue.push_back(
        {.name = name, .family = QString(name).replace('/', '_'), .draw = std::move(draw), .trim = false});
  };
  addScene("World/Map", DrawWorldMap);
  addScene("Wanted/Map", DrawWantedMap);
  addScene("Content/Tower_Open", DrawOpenStorey);
  addScene("Content/Tower_Closed", DrawClosedStorey);
}

}  // namespace Tessera::Art
