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
}

}  // namespace Tessera::Art
