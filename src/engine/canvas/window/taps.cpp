#include "engine/canvas/window/taps.h"

#include <QPointer>
#include <algorithm>

#include "engine/canvas/window/slot_parent_item.h"
#include "engine/canvas/window/touch_items.h"
#include "engine/clock.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

struct LastTap {
  QPointer<ButtonItem> button;
  QPointF place;
  double at = 0;

  // When the tapped button left its place to others; before the tap while it is still there.
  double LeftAt() const { return !button ? at : button->isVisible() ? -1 : button->ChangedAt; }
};

const QQuickItem* ListOf(const QQuickItem* item) {
  while (item && !qobject_cast<const SlotParentItem*>(item)) item = item->parentItem();
  return item;
}

// Where an entry of a list goes, the next one takes its place. Who claims one after the other means it.
bool IsInNextEntry(const ButtonItem& button, const ButtonItem* last) {
  const QQuickItem* list = ListOf(&button);
  return last && list && ListOf(last) == list && last->objectName() == button.objectName();
}

}  // namespace

bool IsTapTooMany(ButtonItem& button, QPointF place) {
  constexpr double kFinger = 60, kSeconds = .7;
  const double now = GameClock().RealTime();
  auto& last = RunData<LastTap>();
  const bool isMeant = last.button == &button || IsInNextEntry(button, last.button);
  const double inReachSince = std::max(button.ChangedAt, last.LeftAt());
  const bool isNew = inReachSince >= last.at && now - inReachSince < kSeconds;
  if (!isMeant && isNew && (place - last.place).manhattanLength() < kFinger) return true;
  last = {&button, place, now};
  return false;
}

}  // namespace Tessera
