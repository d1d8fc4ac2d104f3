#include "core/screens/screen_window.h"

#include <utility>

#include "core/screens/ui_manager.h"

namespace Tessera {

void ScreenWindow::Open(SceneObject& window, Action close) {
  Close();
  window_ = &window;
  close_ = std::move(close);
  window.SetActive(true);
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnAddStack(close_);
}

void ScreenWindow::Close() {
  if (!IsOpen()) return;
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnRemoveStack(std::exchange(close_, {}));
  if (window_) window_->SetActive(false);
}

}  // namespace Tessera
