#include "engine/canvas/window/beat.h"

#include <private/qquickitem_p.h>
#include <private/qquickwindow_p.h>
#include <private/qsgrenderloop_p.h>

#include <QEvent>
#include <algorithm>

namespace Tessera {

namespace {

// Neither the game nor a screen that covers everything hides the item.
bool IsShown(const QQuickItem* item) {
  for (; item; item = item->parentItem()) {
    const auto* state = QQuickItemPrivate::get(item);
    if (!state->explicitVisible || state->culled) return false;
  }
  return true;
}

bool HasVisibleChange(QQuickItem* item) {
  // Whoever has just been hidden was there in the last picture.
  const auto* state = QQuickItemPrivate::get(item);
  const bool cameOrWent =
      state->dirtyAttributes & (QQuickItemPrivate::Visible | QQuickItemPrivate::HideReference);
  return IsShown(cameOrWent ? item->parentItem() : item);
}

}  // namespace

Beat::Beat(QQuickWindow& window) : window_(window) {
  // Qt's own driver draws as fast as the screen allows while anything moves.
  if (QAnimationDriver* own = QSGRenderLoop::instance()->animationDriver()) own->uninstall();
  animations_.install();
  window_.installEventFilter(this);
}

bool Beat::eventFilter(QObject*, QEvent* event) {
  return event->type() == QEvent::UpdateRequest;
}

bool Beat::HasChanged() const {
  const auto* window = QQuickWindowPrivate::get(&window_);
  for (QQuickItem* item = window->dirtyItemList; item; item = QQuickItemPrivate::get(item)->nextDirtyItem)
    if (HasVisibleChange(item)) return true;
  return std::ranges::any_of(window->itemsToPolish, IsShown);
}

void Beat::TakeTouches() {
  QQuickWindowPrivate::get(&window_)->deliveryAgentPrivate()->flushFrameSynchronousEvents(&window_);
}

void Beat::Draw() {
  if (animations_.isRunning()) animations_.advance();
  if (HasChanged()) QSGRenderLoop::instance()->handleUpdateRequest(&window_);
}

}  // namespace Tessera
