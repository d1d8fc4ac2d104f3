// Pauses and resumes the game when the system asks for it.
#pragma once

namespace Tessera {

namespace AppPauseSystem {
// Pausing saves the player's progress, here and on the server, and stops the ticker and the automatic saves.
// Resuming restarts both and pays the rewards for the time away, unless the account was continued on another
// device. Until this has been checked, another pause saves nothing. Does nothing before play has begun.
void OnApplicationPause(bool isPaused);
}  // namespace AppPauseSystem

// Stops automatic summons, box openings and roulette plays. Called when the game is paused and when a new day
// begins.
void StopAutoRepeats();

}  // namespace Tessera
