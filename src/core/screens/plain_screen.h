// A screen that only opens and closes. Stands in the screen table until the screen has a behaviour of its
// own.
#pragma once

#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class PlainScreen : public UIBase {
 public:
  void OnInit() {}
  void OnOpenUI() { ShowScreen(*this); }
  void OnCloseUI() { HideScreen(*this); }
};

// Whether a screen has a behaviour of its own yet.
template <class Screen>
constexpr bool kStands = !std::is_base_of_v<PlainScreen, Screen>;

// For what opens by itself: a screen without a behaviour of its own stays away.
template <class Screen>
void OpenOrLeaveOut(Screen& screen) {
  if constexpr (kStands<Screen>) screen.OnOpenUI();
}

// For buttons that lead to screens: a screen without a behaviour of its own has nothing to show yet.
template <class Screen>
void OpenOrSayNotYet(Screen& screen) {
  if constexpr (kStands<Screen>) {
    screen.OnOpenUI();
  } else {
    Alert::FlowNotice::Key("Lang_Default_Not_Yet");
  }
}

// The same as an operation, for tables of buttons.
template <class T>
constexpr void (*Opens)() = [] { OpenOrSayNotYet(Screen<T>()); };

}  // namespace Tessera
