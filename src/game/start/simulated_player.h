// Goes through the screens of the start as a new player would, for games without a window.
#pragma once

namespace Tessera {

// Touches what the start is waiting for, if anything. Once a frame.
void TapThroughStart();

}  // namespace Tessera
