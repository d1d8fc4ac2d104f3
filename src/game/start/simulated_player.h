// Taps through the start screens as a new player would, for runs without a player.
#pragma once

namespace Tessera {

// Confirms the start screens that are open, if any. Call once per frame.
void TapThroughStart();

}  // namespace Tessera
