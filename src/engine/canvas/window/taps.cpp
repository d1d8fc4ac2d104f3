#include "engine/canvas/window/taps.h"

#include <QPointer>
#include <QPointerEvent>
#include <algorithm>
#include <ranges>
#include <utility>

#include "engine/canvas/takes_money.h"
#include "engine/canvas/widgets.h"
#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/slot_parent_item.h"
#include "engine/canvas/window/touch_items.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

// Seconds. Nobody sees and acts within a glance; and whoever taps on and on hasn't looked up yet.
constexpr double kTogether = .05, kGlance = .3, kLate = .7, kOnAndOn = 2, kPaid = 3;

struct LastTap {
  QPointer<ButtonItem> item;
  QPointF place;
  double at = 0, refusedAt = -kGlance;
  double touchedAt = 0;  // also by a tap that wasn't heard
  bool hasPaid = false;  // by this tap, or by one since which the finger hasn't rested
  int heldBy = -1;       // the finger that still lies where a button went that it held

  // When the tapped button left its place to others; before the tap while it is still there.
  double LeftAt() const { return !item ? at : item->isVisible() ? -1 : item->ShownOrHiddenAt; }
};

// What lay over the canvas until a moment ago.
struct LastCover {
  QRectF area;
  double goneAt = -kGlance;
};

const QQuickItem* EntryOf(const QQuickItem* item) {
  while (item && !qobject_cast<const SlotParentItem*>(item->parentItem())) item = item->parentItem();
  return item;
}

// Where an entry of a list goes, the next one takes its place. Who claims one after the other means it, also
// when the buttons differ: after the mail that plays an advertisement comes one that is simply claimed.
bool IsInNextEntry(const ButtonItem& item, const ButtonItem* last) {
  const QQuickItem *entry = EntryOf(&item), *before = EntryOf(last);
  if (!entry || !before || entry->parentItem() != before->parentItem()) return false;
  return last->objectName() == item.objectName() || !before->isVisible();
}

// A hurried finger comes down up to a finger's breadth away. Whoever has left for a button that wasn't below
// it aims there: from the cross of one window to that of the next.
bool IsUnaimed(const ButtonItem& item, QPointF place, QPointF last) {
  constexpr double kTremble = 60, kFinger = 110;
  const double way = (place - last).manhattanLength();
  return way < kTremble || (way < kFinger && item.contains(item.mapFromItem(GameCanvas().screens, last)));
}

// Whether one can be seen there; with `pressed`, one that has come into sight since that was pressed.
bool HasButtonAt(const QQuickItem& item, QPointF place, const ButtonItem* pressed = nullptr) {
  if (!item.isVisible() || !item.isEnabled()) return false;
  const bool isInside = item.contains(item.mapFromItem(GameCanvas().screens, place));
  if (item.clip() && !isInside) return false;
  const auto* button = qobject_cast<const ButtonItem*>(&item);
  if (isInside && button && (!pressed || button->HasComeIntoSightSince(*pressed))) return true;
  return std::ranges::any_of(item.childItems(),
                             [&](const QQuickItem* child) { return HasButtonAt(*child, place, pressed); });
}

// Whether a window of its own screen has opened over it since it was pressed.
bool IsBelowNewWindow(const ButtonItem& item, const QQuickItem& screen, QPointF place) {
  for (const QQuickItem* part = &item; part != &screen; part = part->parentItem()) {
    const QList<QQuickItem*> all = part->parentItem()->childItems();
    const auto above = std::ranges::find(all, part) + 1;
    if (std::any_of(above, all.end(),
                    [&](const QQuickItem* other) { return HasButtonAt(*other, place, &item); }))
      return true;
  }
  return false;
}

// A finger that came down before a screen opened would press what now lies below it. And a screen is drawn
// once its pictures are there: on a slow device one still sees the one below, and would buy that, too.
bool IsBelowWhatOpens(const ButtonItem& item, QPointF place) {
  for (const QQuickItem* layer : {GameCanvas().overlay, GameCanvas().screens})
    for (const QQuickItem* screen : std::views::reverse(layer->childItems())) {
      if (screen->isAncestorOf(&item)) return IsBelowNewWindow(item, *screen, place);
      if (HasButtonAt(*screen, place)) return true;
    }
  return false;
}

// The same with a new tab: one still sees the last, and would press what lies at that place in the next.
// Where a whole screen shows others, as a list after a claim, the finger may go on.
bool IsInUnseenTab(const ButtonItem& item) {
  const CanvasItems& canvas = GameCanvas();
  return canvas.isPartMissing && std::ranges::any_of(canvas.newParts, [&](const QQuickItem* part) {
           const QQuickItem* around = part ? part->parentItem() : nullptr;
           const bool isTab = around && around != canvas.screens && around != canvas.overlay;
           return isTab && part->isAncestorOf(&item);
         });
}

// Whoever still meant a window that has closed without him sees too late what lay below it.
bool IsBelowWhatClosed(QPointF place, double now, double lastTapAt) {
  const auto& cover = RunData<LastCover>();
  const bool hasClosedByItself = cover.goneAt > lastTapAt + kGlance;
  return hasClosedByItself && now - cover.goneAt < kGlance && cover.area.contains(place);
}

// Two fingers come down together, and the first closes the window that both meant.
bool IsBelowWhatWentWith(const ButtonItem* tapped, QPointF place, double now) {
  if (!tapped || now - tapped->ShownOrHiddenAt > kTogether) return false;
  const auto wasThere = [place](const QQuickItem* item) {
    return qobject_cast<const ButtonItem*>(item) &&
           item->contains(item->mapFromItem(GameCanvas().screens, place));
  };
  for (const QQuickItem* gone = tapped; gone && !gone->isVisible(); gone = gone->parentItem())
    if (std::ranges::any_of(gone->childItems(), wasThere)) return true;
  return false;
}

}  // namespace

void OnFinger(const QPointerEvent& event) {
  const double now = GameClock().RealTime();
  auto& last = RunData<LastTap>();
  for (const QEventPoint& finger : event.points()) {
    // The system took that finger away without a word, and this is the next one.
    if (finger.state() == QEventPoint::Pressed && finger.id() == last.heldBy) last.heldBy = -1;
    // To let go of a button that has left its place counts as a tap there.
    if (finger.state() == QEventPoint::Released && finger.id() == last.heldBy)
      last = {.place = GameCanvas().screens->mapFromScene(finger.position()),
              .at = now,
              .touchedAt = now,
              .hasPaid = last.hasPaid};
  }
}

void OnButtonGone(const ButtonItem& item, bool isHeld) {
  const QQuickItem* canvas = GameCanvas().screens;  // none while layouts are only read
  if (!canvas || !item.isEnabled()) return;
  // The lowest screen uncovers nothing when it goes, as the joystick does with each stage.
  const QQuickItem* lowest = canvas->childItems().value(0);
  if (lowest && lowest->isAncestorOf(&item)) return;
  if (isHeld) RunData<LastTap>().heldBy = item.Finger();
  const QRectF area = item.mapRectToItem(canvas, item.boundingRect());
  if (area.width() >= canvas->width() && area.height() > canvas->height() / 2)
    RunData<LastCover>() = {area, GameClock().RealTime()};
}

bool IsTapTooMany(const Button& button, ButtonItem& item, QPointF place) {
  const double now = GameClock().RealTime(), seenUntil = GameCanvas().seenUntil;
  auto& last = RunData<LastTap>();
  const double touchedAt = std::exchange(last.touchedAt, now);
  const bool isSame = last.item == &item || IsInNextEntry(item, last.item);
  const double changedAt = button.AnotherSince();
  const double shownAt = isSame ? changedAt : std::max(changedAt, item.ShownOrHiddenAt);
  // The button changed its action while the finger was on it: the player meant the old action.
  const bool hasJustChanged = now - changedAt < kGlance || changedAt >= item.PressedAt;
  // Refuse taps on anything that the player can't have seen yet.
  if (hasJustChanged || shownAt >= seenUntil || IsInUnseenTab(item) || IsBelowWhatOpens(item, place) ||
      IsBelowWhatClosed(place, now, last.at) || IsBelowWhatWentWith(last.item, place, now))
    return true;

  const double newSince = isSame ? shownAt : std::max(shownAt, last.LeftAt());
  const bool takesMoney = button.Object().Get<TakesMoney>();
  const bool hasPaid = last.hasPaid && now - std::max(newSince, touchedAt) < kPaid;
  // Decides about a button that has appeared under the finger since the last tap. The first rule that applies
  // wins.
  const auto isTooSoon = [&] {
    const double sinceNew = now - newSince, sinceRefused = now - last.refusedAt;
    // The button has just reappeared.
    if (now - item.ShownOrHiddenAt < kGlance) return true;
    // Closing one window after another at the same place is harmless, so a short delay is enough.
    if (item.IsCross() && last.item && last.item->IsCross()) return sinceNew < kGlance;
    // The window that covered the button has closed, but is still on the screen.
    if (newSince >= seenUntil) return true;
    // Real money: require a pause after a payment, and after taps that were refused.
    if (takesMoney && (hasPaid || sinceRefused < kLate)) return true;
    return sinceNew < (sinceRefused < kGlance ? kOnAndOn : kLate);
  };
  if (newSince >= last.at && IsUnaimed(item, place, last.place) && isTooSoon()) {
    last.refusedAt = now;
    return true;
  }
  last = {.item = &item, .place = place, .at = now, .touchedAt = now, .hasPaid = takesMoney || hasPaid};
  return false;
}

}  // namespace Tessera
