// The system puts the game to sleep and wakes it.
#pragma once

namespace Tessera {

namespace AppPauseSystem {
// Pausing saves the player, here and on the server, and rests all periodic work. Resuming pays for the time
// away and takes the work up again. Nothing happens before play has begun.
void OnApplicationPause(bool isPaused);
}  // namespace AppPauseSystem

// Draws, boxes and spins that pay by themselves stop: the player is away, or the new day's gift lies over
// them.
void EndWhatGoesOn();

}  // namespace Tessera
