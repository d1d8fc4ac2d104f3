// Pays for the time since the game was last played, once, when the player comes back.
#pragma once

namespace Tessera {

namespace IdleRewardSystem {
// Measures up to the time that the server told last. Comes before the ticker's next pass, which moves the
// time of the last play.
void OnStartCheck();
void OnPlay();  // from now on an absence is measured from here
void OnPay(int minutes);
}  // namespace IdleRewardSystem

}  // namespace Tessera
