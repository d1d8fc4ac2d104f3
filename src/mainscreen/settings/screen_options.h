// The player's display options for the fight.
#pragma once

namespace Tessera {

// The options for damage numbers and for the item log are saved on this device and are on by default.
namespace GameSettingScreenSystem {
// Applies the saved options. Call when play begins.
void OnCheckStartScreen();
void OnSetShowDamage(bool isShown);
void OnSetShowGetItemLog(bool isShown);  // hides the log at once, shows it from the next stage on
}  // namespace GameSettingScreenSystem

}  // namespace Tessera
