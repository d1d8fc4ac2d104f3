// The maps of the game: a composition and a row of colours each.
#include "art/catalogue.h"
#include "art/maps/landscapes.h"

namespace Tessera::Art {

namespace {

const Palette kGreenglade{"#3fa9ee", "#9be2f7", "#fdf6cf", "#fff3b8",             // sky, sun
                          "#8cc6e6", "#6fbfb8",                                   // ridges
                          "#7fcaa0", "#55b779", "#36a25c", "#8a5a44",             // growth, bark
                          "#d7ee7c", "#a6dc5c", "#6cc153", "#2f8a55",             // ground
                          "#fff0b4", "#c99c68",                                   // path
                          "#c3c7cc", "#ffffff", "#ff9ac4", "#fffbc0"};            // stone, accents, motes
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
}

}  // namespace Tessera::Art
