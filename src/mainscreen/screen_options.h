// What the player wants to see while playing, and the rest for the battery.
#pragma once

namespace Tessera {

// Both options are kept on this device and are on until the player says otherwise.
class GameSettingScreenSystem {
 public:
  // Applies the stored options, when play begins.
  void OnCheckStartScreen();
  void OnSetShowDamage(bool isShown);
  void OnSetShowGetItemLog(bool isShown);
};

class PowerSaveModeSystem {
 public:
  void OnPowerSaveMode();
  void OnPowerSaveModeOff();
};

}  // namespace Tessera
