// What the main screen covers of the canvas, in its pixels.
#pragma once

#include "engine/vec2.h"

namespace Tessera {

constexpr double kBars = 515;         // down to there names and the life of bosses
constexpr Vec2 kBlessings{342, 604};  // the upper left corner, down to there

}  // namespace Tessera
