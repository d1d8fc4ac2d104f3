// The beat of a window: after a step of the game its animations move on, and a picture is drawn if something
// that can be seen has changed. Nothing else makes it draw, so a still window rests.
#pragma once

#include <QAnimationDriver>
#include <QObject>
#include <atomic>

class QQuickWindow;

namespace Tessera {

class Beat final : public QObject {
 public:
  explicit Beat(QQuickWindow& window);

  // Hands over what the player has done since the last step. Before each step.
  void TakeTouches();
  // After a step, or once the last picture has arrived.
  void Draw();
  // Whether the last picture is still on its way to the screen: Qt brings it there in a thread of its own.
  bool IsDrawing() const { return isDrawing_; }

  bool eventFilter(QObject* object, QEvent* event) override;

 private:
  QQuickWindow& window_;
  QAnimationDriver animations_;
  std::atomic<bool> isDrawing_ = false;
};

}  // namespace Tessera
