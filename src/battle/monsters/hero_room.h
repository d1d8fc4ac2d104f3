// The ground around the hero that belongs to him: no monster arrives or goes where it would hide him.
#pragma once

#include "engine/vec2.h"

namespace Tessera {

// A place for a monster to arrive at: not upon the hero.
Vec2 ArrivalBeside(Vec2 place);
// Whether somebody standing there would hide him.
bool IsOverHero(Vec2 place);

}  // namespace Tessera
