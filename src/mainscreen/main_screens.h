// The screens of the main screen.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class DamageUIManager : public PlainScreen {};
class WorldEffectUIManager : public PlainScreen {};
class TopInfoUIManager : public PlainScreen {};
class GoodsUIManager : public PlainScreen {};
class StageInfoUIManager : public PlainScreen {};
class BattleBarUIManager : public PlainScreen {};
class PlayerBattleUIManager : public PlainScreen {};
class MainIconUIManager : public PlainScreen {};
class GlobalMenuUIManager : public PlainScreen {
 public:
  void OnMenuAllClose() {}
};
class StageListUIManager : public PlainScreen {};
class WorldMapUIManager : public PlainScreen {};
class PlayerInfoUIManager : public PlainScreen {};
class GameSettingUIManager : public PlainScreen {};
class PlayerDieUIManager : public PlainScreen {};
class PowerSaveModeUIManager : public PlainScreen {};

}  // namespace Tessera
