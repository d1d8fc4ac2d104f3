// Rewards for the time since the game was last played, which the player gets when he comes back.
#pragma once

namespace Tessera {

namespace IdleRewardSystem {
// Rewards the player for the time since LastPlayDateTime, unless it is shorter than
// SettingSTO::IdleRewardMinimumMinutes. Call this as soon as the server's time is known, because the next
// pass of TimerSystem sets LastPlayDateTime to now.
void OnStartCheck();
void OnPlay();  // sets LastPlayDateTime to now
void OnPay(int minutes);
}  // namespace IdleRewardSystem

}  // namespace Tessera
