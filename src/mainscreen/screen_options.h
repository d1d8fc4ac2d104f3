// What the player wants to see while playing, and the rest for the battery.
#pragma once

namespace Tessera {

class GameSettingScreenSystem {
 public:
  // Applies the options stored on this device, when play begins.
  void OnCheckStartScreen();
};

class PowerSaveModeSystem {
 public:
  void OnPowerSaveMode();
  void OnPowerSaveModeOff();
};

}  // namespace Tessera
