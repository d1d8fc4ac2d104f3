// Arranges the signs over the fight, such as notices, tips and the boss's life bar. A sign is hidden while
// there is no room for it, and moves if something else is in its place. Each sign has a row with its rules in
// game/signs.cpp.
#pragma once

#include <span>

namespace Tessera {

class SceneObject;

// A set of flags: what is on the screen.
using Sights = unsigned;
namespace Sight {
constexpr Sights Content = 1;    // a fight other than the main stage
constexpr Sights Boss = 2;       // a boss's life bar, the list of fighters, or a boss about to appear
constexpr Sights Dark = 4;       // a stage that is ending, or the black wall between two stages
constexpr Sights Sheet = 8;      // a menu, with a strip of the fight above it
constexpr Sights Window = 16;    // a window, a full screen or the loading screen
constexpr Sights MenuBar = 32;   // the buttons at the lower edge
constexpr Sights Town = 64;      // the town, without fights
constexpr Sights Skills = 128;   // the skill bar; counts only in `Content` fights without an open window
constexpr Sights Summon = 256;   // the results of a summon, with buttons below them
constexpr Sights Words = 512;    // a window or a story dialogue, but not the loading screen alone
constexpr Sights Title = 1024;   // the title, before the first fight
constexpr Sights Defeat = 2048;  // the message after a defeat
constexpr Sights Speech = 4096;  // the guide's speech or a story dialogue, even while it is hidden
}  // namespace Sight

struct SignRule {
  // `Sky` and `Middle` have room for one sign each, `Free` for any number. Above a menu (`Sheet`), `Middle`
  // is the same place as `Sky`.
  enum class Place { Free, Sky, Middle };

  SceneObject& (*sign)();  // the object to hide and move
  Sights waitsFor = 0;
  Place place = Place::Free;
  double width = 0;  // normal width of the sign; needed only if some `rises` have a width
  struct Rise {
    Sights during = 0;  // applies if all of these are on the screen
    double by = 0;      // canvas pixels upwards
    double right = 0;   // canvas pixels to the right
    double width = 0;
  } rises[7];  // changed positions; the first one that applies is used
};

// Sets the rules, beginning with the most important sign. If two signs need the same place, the earlier row
// gets it. `look` returns what is on the screen.
void SetSigns(std::span<const SignRule> rows, Sights (*look)());

namespace SignSystem {
// Call after each frame. Otherwise a sign that has just opened would be visible for one frame before it is
// hidden.
void OnArrange();
}  // namespace SignSystem

}  // namespace Tessera
