// Free places for all pictures that stand on one field: none hides the face of another.
//
//   Seats seats;
//   seats.Take(hero, at, at);         // who comes first moves for nobody
//   seats.Take(friend, own, before);  // the next takes what is left near his own place
#pragma once

#include <limits>
#include <vector>

#include "battle/show/fight_look.h"
#include "engine/vec2.h"

namespace Tessera {

// A picture, and what it needs to be seen. Units of the field.
struct Seat {
  Vec2 at;                                                    // its feet
  double half = 0, height = 0;                                // half as wide, and as high, as it is
  double farthest = std::numeric_limits<double>::infinity();  // its feet from the middle, to be seen whole
  double face = FightLook::kFaceFrom;  // the share of its height above which nobody may stand before it
  double air = 0;                      // that it keeps around itself
  double slides = FightLook::kSlides;  // what each unit costs that it moves from where it was
  int order = 0;                       // above 0 before all others, below 0 behind them

  // The nearest to that place where it is seen whole.
  Vec2 InSight(Vec2 place) const;
};

class Seats {
 public:
  // Its place is the cheapest between the one that is `wanted` and the `last` one, where it wouldn't move.
  Vec2 Take(Seat seat, Vec2 wanted, Vec2 last);

  // Nobody takes that one, though nobody has it.
  void Keep(const Seat& seat) { taken_.push_back(seat); }

 private:
  std::vector<Vec2> PlacesFor(const Seat& seat, Vec2 wanted, Vec2 last) const;
  // What it costs to hide others and to be hidden there; may stop counting at `most`.
  double Hidden(const Seat& seat, double most) const;

  std::vector<Seat> taken_;
};

}  // namespace Tessera
