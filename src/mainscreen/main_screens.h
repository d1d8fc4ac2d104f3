// The screens of the main screen.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class DamageUIManager : public PlainScreen {
 public:
  void OnShowDamage(double, Vec2, bool) {}
  void OnShowCriticalDamage(double, Vec2, bool) {}
  void OnShowSuperCriticalDamage(double, Vec2, bool) {}
  void OnShowHyperCriticalDamage(double, Vec2, bool) {}
};
class WorldEffectUIManager : public PlainScreen {};
class TopInfoUIManager : public PlainScreen {
 public:
  void OnNicknameUpdate() {}
};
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
class GameSettingUIManager : public PlainScreen {
 public:
  void OnOpenWindowAccountUI() {}
  void OnCloseWindowAccountUI() {}
};
class PlayerDieUIManager : public PlainScreen {
 public:
  void OnFadeInOutUITween(double, double, double) {}
};
class PowerSaveModeUIManager : public PlainScreen {};

}  // namespace Tessera
