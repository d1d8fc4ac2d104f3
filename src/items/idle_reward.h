// Rewards for the time since the game was last played, which the player gets when he comes back.
#pragma once

namespace Tessera {

namespace IdleRewardSystem {
// Pays for the time between the last play and the server's time that was last received. Pays nothing for less
// than SettingSTO::IdleRewardMinimumMinutes. Call this as soon as the server's time is known, because the
// next pass of TimerSystem sets the last play to now.
void OnStartCheck();
void OnPlay();  // sets the last play to now
void OnPay(int minutes);
}  // namespace IdleRewardSystem

}  // namespace Tessera
