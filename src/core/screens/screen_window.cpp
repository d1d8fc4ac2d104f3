#include "core/screens/screen_window.h"

#include <utility>

#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"

namespace Tessera {

void ScreenWindow::Open(SceneObject& window, Action close) {
  Close();
  window_ = &window;
  close_ = std::move(close);
  window.SetActive(true);
  ShowAsWhole(window);
  UIManager& screens = UIManager::GetInstance();
  screens.RaiseScreenOf(window, true);
  screens.AndroidBackButtonCloseSys.OnAddStack(close_);
}

void ScreenWindow::Close() {
  if (!IsOpen()) return;
  UIManager& screens = UIManager::GetInstance();
  screens.AndroidBackButtonCloseSys.OnRemoveStack(std::exchange(close_, {}));
  if (!window_) return;
  window_->SetActive(false);
  screens.RaiseScreenOf(*window_, false);
}

}  // namespace Tessera
