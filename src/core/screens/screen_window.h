// An inner window of a screen, which the back key closes before the screen itself:
//
//   use_.Open(WindowUIDic[WindowEnum::Window_Use], {this, &QuickIdleRewardUIManager::OnCloseUseWinUI});
//   use_.Close();  // within OnCloseUseWinUI
#pragma once

#include "engine/action.h"
#include "engine/component.h"

namespace Tessera {

class ScreenWindow {
 public:
  // `close` is the screen's own function, which must call Close().
  void Open(SceneObject& window, Action close);
  void Close();  // does nothing if it isn't open
  bool IsOpen() const { return bool(close_); }

 private:
  Handle<SceneObject> window_;
  Action close_;
};

}  // namespace Tessera
