// Touches the game's window like a player's hand, for tests and simulated players. As on a phone, a finger
// touches whatever is in front.
#pragma once

#include <QQuickItem>
#include <QQuickWindow>
#include <algorithm>
#include <vector>

#include "engine/canvas/window/touch_items.h"
#include "engine/qt_private/drawing.h"
#include "engine/qt_private/touch_screen.h"

namespace Tessera {

class Hand {
 public:
  explicit Hand(QQuickWindow& window) : window_(window) {}

  void Press(QPointF place, int finger = 0) { SendTouch(window_, finger, QEventPoint::Pressed, place); }
  void Move(QPointF place, int finger = 0) { SendTouch(window_, finger, QEventPoint::Updated, place); }
  void Release(QPointF place, int finger = 0) { SendTouch(window_, finger, QEventPoint::Released, place); }
  void Tap(QPointF place) {
    Press(place);
    Release(place);
  }

  // The visible buttons, from back to front. Ignores the `z` of items.
  std::vector<ButtonItem*> Buttons() const {
    PlaceItems(window_);
    std::vector<ButtonItem*> buttons;
    Collect(*window_.contentItem(), buttons);
    return buttons;
  }
  // The visible buttons that have no other button in front of their centre.
  std::vector<ButtonItem*> ReachableButtons() const {
    const std::vector<ButtonItem*> all = Buttons();
    std::vector<ButtonItem*> reachable;
    for (auto button = all.begin(); button != all.end(); ++button) {
      const QPointF middle = MiddleOf(**button);
      const bool isCovered = std::any_of(button + 1, all.end(), [&](const ButtonItem* other) {
        return other->contains(other->mapFromScene(middle));
      });
      if (!isCovered) reachable.push_back(*button);
    }
    return reachable;
  }
  static QPointF MiddleOf(const QQuickItem& item) {
    return item.mapToScene({item.width() / 2, item.height() / 2});
  }

 private:
  static void Collect(QQuickItem& item, std::vector<ButtonItem*>& buttons) {
    if (!item.isVisible() || !IsDrawn(item)) return;
    if (auto* button = qobject_cast<ButtonItem*>(&item)) buttons.push_back(button);
    for (QQuickItem* child : item.childItems()) Collect(*child, buttons);
  }

  QQuickWindow& window_;
};

}  // namespace Tessera
