// What the player wants to see while playing.
#pragma once

namespace Tessera {

// Both options are kept on this device and are on until the player says otherwise.
namespace GameSettingScreenSystem {
// Applies the stored options, when play begins.
void OnCheckStartScreen();
void OnSetShowDamage(bool isShown);
void OnSetShowGetItemLog(bool isShown);  // goes at once, comes back with the next stage
}  // namespace GameSettingScreenSystem

}  // namespace Tessera
