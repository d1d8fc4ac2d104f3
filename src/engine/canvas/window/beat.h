// The beat of a window: after each step of the game its animations move on, and a picture is drawn if
// something that can be seen has changed. Nothing else makes it draw, so a still window rests.
#pragma once

#include <QAnimationDriver>
#include <QObject>

class QQuickWindow;

namespace Tessera {

class Beat final : public QObject {
 public:
  explicit Beat(QQuickWindow& window);

  // Hands over what the player has done since the last step. Before each step.
  void TakeTouches();
  // After each step.
  void Draw();

  bool eventFilter(QObject* object, QEvent* event) override;

 private:
  QQuickWindow& window_;
  QAnimationDriver animations_;
};

}  // namespace Tessera
