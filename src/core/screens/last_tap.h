// The tap that comes a moment too late, when something else already stands where the finger is:
//
//   ButtonExtension::OnAddClickOnceSeen(close, {this, &GachaUIManager::OnCloseUI});  // "Skip" was there
#pragma once

#include "engine/action.h"
#include "engine/clock.h"

namespace Tessera {

class Button;

class LastTap {
 public:
  void Now() { at_ = GameClock().RealTime(); }
  bool IsTooSoon() const { return GameClock().RealTime() - at_ < kLate; }

 private:
  static constexpr double kLate = .7;
  double at_ = -kLate;
};

namespace ButtonExtension {
// For a button that appears where another one is pressed: a tap too many on that one does nothing.
void OnAddClickOnceSeen(Button& button, Action onClick);
}  // namespace ButtonExtension

}  // namespace Tessera
