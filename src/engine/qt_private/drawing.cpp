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

// Whether the item and all its parents are set to visible and drawn.
bool IsShown(const QQuickItem* item) {
  for (; item; item = item->parentItem())
    if (!IsSetVisible(*item) || !IsDrawn(*item)) return false;
  return true;
}

bool HasVisibleChange(QQuickItem* item) {
  // Showing or hiding an item is a visible change, unless one of its parents is hidden.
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

void MoveAnimations(double seconds) {
  QUnifiedTimer* timer = QUnifiedTimer::instance();
  timer->setConsistentTiming(true);
  timer->setTimingInterval(int(seconds * 1000));
  timer->updateAnimationTimers();
  // Qt starts new animations in a queued call. Deliver it now, so that they don't start late.
  QCoreApplication::sendPostedEvents(nullptr, QEvent::MetaCall);
}

void StopDrivingAnimations() {
  if (QAnimationDriver* own = QSGRenderLoop::instance()->animationDriver()) own->uninstall();
}

}  // namespace Tessera
