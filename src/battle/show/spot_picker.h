// Finds places for the pictures on a field, so that they hide each other's faces as little as possible.
//
//   SpotPicker picker;
//   picker.Take(hero, wanted, wanted);   // gets the visible place nearest to `wanted`: no other is taken yet
//   picker.Take(partner, wanted, last);  // gets a place near `wanted` or `last` where few faces are hidden
#pragma once

#include <limits>
#include <vector>

#include "battle/show/fight_look.h"
#include "engine/vec2.h"

namespace Tessera {

// A picture and the space it needs to be visible, in units of the field.
struct PictureSpot {
  Vec2 at;  // position of the feet
  double halfWidth = 0, height = 0;
  // Maximum horizontal distance of the feet from the middle of the field. Keeps the picture on the screen.
  double maxDistance = std::numeric_limits<double>::infinity();
  double face = FightLook::kFaceFrom;      // share of the height at which the face begins
  double margin = 0;                       // extra distance to others
  double moveCost = FightLook::kMoveCost;  // cost of each unit that it moves from its last place
  int order = 0;                           // above 0 in front of all others, below 0 behind them

  // Returns the place nearest to `place` at which the picture is visible, except for the heads of very tall
  // figures.
  Vec2 InSight(Vec2 place) const;
};

class SpotPicker {
 public:
  // Reserves the cheapest place and returns it. A place costs more the farther it is from the `wanted` and
  // the `last` one, and the more faces are hidden there.
  Vec2 Take(PictureSpot spot, Vec2 wanted, Vec2 last);

  // Makes later pictures avoid the place of `spot`.
  void Keep(const PictureSpot& spot) { taken_.push_back(spot); }

 private:
  std::vector<Vec2> PlacesFor(const PictureSpot& spot, Vec2 wanted, Vec2 last) const;
  // Returns the cost of hiding others and of being hidden at `spot`. Stops adding once the cost reaches
  // `most`.
  double Hidden(const PictureSpot& spot, double most) const;

  std::vector<PictureSpot> taken_;
};

}  // namespace Tessera
