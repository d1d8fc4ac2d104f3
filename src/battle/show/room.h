// Keeps the hero in sight. Monsters arrive and stand beside him; the picture of a monster or a rival that
// comes too near all the same moves aside, without a change for the fight. So do partners who strike one
// person together with the hero, or would hide each other.
#pragma once

#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

// A place for a monster to arrive at: not upon the hero.
Vec2 ArrivalBeside(Vec2 place);
// Whether somebody standing there would hide him.
bool IsOverHero(Vec2 place);

class RoomForHero : public Component {
 public:
  void OnUpdate(double seconds) override;
};

}  // namespace Tessera
