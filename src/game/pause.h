// The system puts the game to sleep and wakes it.
#pragma once

namespace Tessera {

namespace AppPauseSystem {
// Pausing saves the player on this device and rests all periodic work; resuming takes it up again. Nothing
// happens before play has begun.
void OnApplicationPause(bool isPaused);
}  // namespace AppPauseSystem

}  // namespace Tessera
