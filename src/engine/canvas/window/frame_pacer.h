// Makes a window render in step with the game: Draw() advances the animations, and renders a frame if
// anything visible has changed. Qt's own requests for frames are ignored.
#pragma once

#include <QAnimationDriver>
#include <QObject>
#include <atomic>

class QQuickWindow;

namespace Tessera {

class FramePacer final : public QObject {
 public:
  explicit FramePacer(QQuickWindow& window);

  // Call after each step, unless the last frame is still being rendered (IsDrawing).
  void Draw();
  // Whether the last frame is still on its way to the screen. Qt usually renders in a separate thread.
  bool IsDrawing() const { return isDrawing_; }

  bool eventFilter(QObject* object, QEvent* event) override;

 private:
  QQuickWindow& window_;
  QAnimationDriver animations_;
  std::atomic<bool> isDrawing_ = false;
};

}  // namespace Tessera
