// How often the player drew.
#pragma once

namespace Tessera {

// Draws for an advertisement are given anew each day.
void ResetDailyDraws();

}  // namespace Tessera
