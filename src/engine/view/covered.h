// Parts of the main screen that cover the fight, in pixels of a window of 1080 x 1920.
#pragma once

#include "engine/vec2.h"

namespace Tessera {

constexpr double kBars = 515;         // the first row of names and HP bars at the top ends about here
constexpr Vec2 kBlessings{342, 604};  // lower right corner of the blessings at the screen's upper left

}  // namespace Tessera
