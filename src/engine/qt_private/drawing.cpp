#include "engine/qt_private/drawing.h"

#include <private/qabstractanimation_p.h>
#include <private/qquickitem_p.h>
#include <private/qquickwindow_p.h>
#include <private/qsgrenderloop_p.h>

#include <QAnimationDriver>
#include <QCoreApplication>
#include <QEvent>
#include <algorithm>

namespace Tessera {

namespace {

// Neither the game nor a screen that covers everything hides the item.
bool IsShown(const QQuickItem* item) {
  for (; item; item = item->parentItem())
    if (!IsSetVisible(*item) || !IsDrawn(*item)) return false;
  return true;
}

bool HasVisibleChange(QQuickItem* item) {
  // Whoever has just been hidden was there in the last picture.
  const bool cameOrWent = QQuickItemPrivate::get(item)->dirtyAttributes &
                          (QQuickItemPrivate::Visible | QQuickItemPrivate::HideReference);
  return IsShown(cameOrWent ? item->parentItem() : item);
}

}  // namespace

bool IsSetVisible(const QQuickItem& item) {
  return QQuickItemPrivate::get(&item)->explicitVisible;
}

bool IsDrawn(const QQuickItem& item) {
  return !QQuickItemPrivate::get(&item)->culled;
}

void SetDrawn(QQuickItem& item, bool isDrawn) {
  QQuickItemPrivate::get(&item)->setCulled(!isDrawn);
}

bool HasVisibleChange(const QQuickWindow& window) {
  const auto* state = QQuickWindowPrivate::get(const_cast<QQuickWindow*>(&window));
  for (QQuickItem* item = state->dirtyItemList; item; item = QQuickItemPrivate::get(item)->nextDirtyItem)
    if (HasVisibleChange(item)) return true;
  return std::ranges::any_of(state->itemsToPolish, IsShown);
}

std::vector<QQuickItem*> TakeChanges(QQuickWindow& window) {
  std::vector<QQuickItem*> changed;
  while (QQuickItem* item = QQuickWindowPrivate::get(&window)->dirtyItemList) {
    QQuickItemPrivate::get(item)->removeFromDirtyList();
    changed.push_back(item);
  }
  return changed;
}

void PlaceItems(QQuickWindow& window) {
  QQuickWindowPrivate::get(&window)->polishItems();
}

void DeliverTouches(QQuickWindow& window) {
  QQuickWindowPrivate::get(&window)->deliveryAgentPrivate()->flushFrameSynchronousEvents(&window);
}

void MoveAnimations(double seconds) {
  QUnifiedTimer* timer = QUnifiedTimer::instance();
  timer->setConsistentTiming(true);
  timer->setTimingInterval(int(seconds * 1000));
  timer->updateAnimationTimers();
  QCoreApplication::sendPostedEvents(nullptr, QEvent::MetaCall);  // begins those that have just been started
}

void StopDrivingAnimations() {
  if (QAnimationDriver* own = QSGRenderLoop::instance()->animationDriver()) own->uninstall();
}

}  // namespace Tessera
