// The signs over the fight: words, lists and names that show themselves. They rest while there is no room for
// them, and stand higher where something lies below. When and where is a row of game/signs.cpp for each.
#pragma once

#include <span>

namespace Tessera {

class SceneObject;

// What the player looks at.
using Sights = unsigned;
namespace Sight {
constexpr Sights Content = 1;    // a fight that was entered, and counts
constexpr Sights Boss = 2;       // somebody whose life is shown
constexpr Sights Dark = 4;       // between two stages
constexpr Sights Sheet = 8;      // a menu, with a strip of the fight above it
constexpr Sights Window = 16;    // a popup, a full screen, a talk
constexpr Sights MenuBar = 32;   // the buttons at the lower edge
constexpr Sights Town = 64;      // where nobody fights
constexpr Sights Skills = 128;   // a content's fight with nothing before it, above the bar of skills
constexpr Sights Summon = 256;   // what a draw brings, above its buttons
constexpr Sights Words = 512;    // a window that says more than that the server is awaited
constexpr Sights Title = 1024;   // before the first fight
constexpr Sights Notice = 2048;  // the operator's words, which run by
}  // namespace Sight

struct SignRule {
  // Each place has room for one, and above a sheet there is but one place.
  enum class Place { Free, Sky, Middle };

  SceneObject& (*sign)();  // what is hidden while it rests
  Sights waitsFor = 0;
  Place place = Place::Free;
  double width = 0;  // of a list that finds less room in some places
  struct Rise {
    Sights during = 0;  // when all of them are seen
    double by = 0;      // canvas pixels
    double right = 0;   // further to the right, and with that width
    double width = 0;
  } rises[7];  // where it stands higher; the first that holds counts
};

// The more important rows come first.
void SetSigns(std::span<const SignRule> rows, Sights (*look)());

namespace SignSystem {
// After each frame: what has just opened would be seen for one picture before it rests.
void OnArrange();
}  // namespace SignSystem

}  // namespace Tessera
