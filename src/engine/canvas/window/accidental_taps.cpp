#include "engine/canvas/window/accidental_taps.h"

#include <QPointer>
#include <QPointerEvent>
#include <algorithm>
#include <ranges>
#include <utility>

#include "engine/canvas/irreversible.h"
#include "engine/canvas/widgets.h"
#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/slot_parent_item.h"
#include "engine/canvas/window/touch_items.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

// Seconds. It takes the player at least kReactionTime to react to what he sees. A button that appears at the
// place of the last tap ignores taps until kNewButtonDelay after that tap. If the player keeps tapping, the
// button ignores taps for kRepeatedTapDelay. Before something irreversible, taps up to kSeriesPause apart
// also count as one series. After a payment, the player has to pause for kPaymentPause before a new button at
// that place can take money.
constexpr double kReactionTime = .3, kNewButtonDelay = .45, kSeriesPause = .7, kRepeatedTapDelay = 2,
                 kPaymentPause = 3;

struct LastTap {
  QPointer<ButtonItem> item;
  QPointF place;
  double at = 0;
  double touchedAt = 0;  // time of the last tap, even if it was ignored
  bool hasPaid = false;  // this tap took money, or an earlier one did and the player hasn't paused since
  int heldBy = -1;       // finger that is still down, though the button it held was hidden; -1 if none

  // Returns when the tapped button was hidden, which uncovered what is below it. Returns -1 if the button is
  // still visible, and the time of the tap if it no longer exists.
  double LeftAt() const { return !item ? at : item->isVisible() ? -1 : item->ShownOrHiddenAt; }
};

// The area of the last large button that was hidden, such as the background of a window.
struct LastCover {
  QRectF area;
  double goneAt = -kReactionTime;
};

const QQuickItem* EntryOf(const QQuickItem* item) {
  while (item && !qobject_cast<const SlotParentItem*>(item->parentItem())) item = item->parentItem();
  return item;
}

// Whether the player continues with another entry of the same list. When an entry disappears, the next one
// takes its place, and a player who claims one after another means to tap there. The buttons may differ: a
// mail that plays an advertisement may be followed by one that is simply claimed.
bool IsInNextEntry(const ButtonItem& item, const ButtonItem* last) {
  const QQuickItem *entry = EntryOf(&item), *before = EntryOf(last);
  if (!entry || !before || entry->parentItem() != before->parentItem()) return false;
  return last->objectName() == item.objectName() || !before->isVisible();
}

// Whether the tap may be an unintended repetition of the last one, which was at `last`. A hasty finger comes
// down up to kFinger canvas pixels away from there. But if it is at least kTremble away, on a button that
// doesn't reach to `last`, the player has aimed at that button. For example, he goes from the close button of
// one window to the close button of the next.
bool IsUnaimed(const ButtonItem& item, QPointF place, QPointF last) {
  constexpr double kTremble = 60, kFinger = 110;
  const double way = (place - last).manhattanLength();
  return way < kTremble || (way < kFinger && item.contains(item.mapFromItem(GameCanvas().screens, last)));
}

// Returns the frontmost visible button in the item at `place`, or nullptr if there is none.
const ButtonItem* FrontButtonAt(const QQuickItem& item, QPointF place) {
  if (!item.isVisible() || !item.isEnabled()) return nullptr;
  const bool isInside = item.contains(item.mapFromItem(GameCanvas().screens, place));
  if (item.clip() && !isInside) return nullptr;
  for (const QQuickItem* child : std::views::reverse(item.childItems()))
    if (const ButtonItem* button = FrontButtonAt(*child, place)) return button;
  return isInside ? qobject_cast<const ButtonItem*>(&item) : nullptr;
}

// Whether a screen or window is in front of the button at this place. The tap still reaches the button if the
// finger came down before the screen opened. Besides, a new screen isn't painted until its pictures are
// loaded. Until then, the player still sees the screen below, and could buy something there by mistake.
bool IsBelowNewScreen(const ButtonItem& item, QPointF place) {
  for (const QQuickItem* layer : {GameCanvas().overlay, GameCanvas().screens})
    for (const QQuickItem* screen : std::views::reverse(layer->childItems())) {
      const ButtonItem* front = FrontButtonAt(*screen, place);
      if (screen->isAncestorOf(&item)) return front && front != &item && front->HasAppearedSince(item);
      if (front) return true;
    }
  return false;
}

// Whether the button is in a new tab or window whose pictures are still loading. The player still sees what
// was there before, and would press a button that he can't see yet. Whole screens don't count: if one is
// refilled, for example after the player has claimed a reward, he may go on tapping.
bool IsInUnseenTab(const ButtonItem& item) {
  const CanvasItems& canvas = GameCanvas();
  return canvas.isPartMissing && std::ranges::any_of(canvas.newParts, [&](const QQuickItem* part) {
           const QQuickItem* around = part ? part->parentItem() : nullptr;
           const bool isTab = around && around != canvas.screens && around != canvas.overlay;
           return isTab && part->isAncestorOf(&item);
         });
}

// Whether the button was below a window that has just closed by itself. The player was aiming at the window
// and couldn't yet see the button.
bool WasJustUncovered(QPointF place, double now, double lastTapAt) {
  const auto& cover = RunData<LastCover>();
  const bool hasClosedByItself = cover.goneAt > lastTapAt + kReactionTime;
  return hasClosedByItself && now - cover.goneAt < kReactionTime && cover.area.contains(place);
}

}  // namespace

void OnFinger(const QPointerEvent& event) {
  const double now = GameClock().RealTime();
  auto& last = RunData<LastTap>();
  for (const QEventPoint& finger : event.points()) {
    // The system didn't report the release of the last finger with this number. This is a new touch.
    if (finger.state() == QEventPoint::Pressed && finger.id() == last.heldBy) last.heldBy = -1;
    // If a button was hidden while the finger held it, lifting the finger counts as a tap at this place.
    if (finger.state() == QEventPoint::Released && finger.id() == last.heldBy)
      last = {.place = GameCanvas().screens->mapFromScene(finger.position()),
              .at = now,
              .touchedAt = now,
              .hasPaid = last.hasPaid};
  }
}

void OnButtonHidden(const ButtonItem& item, bool isHeld) {
  const QQuickItem* canvas = GameCanvas().screens;  // nullptr without a window, as when a tool checks layouts
  if (!canvas || !item.isEnabled()) return;
  // Hiding the lowest screen, usually the joystick, uncovers no button.
  const QQuickItem* lowest = canvas->childItems().value(0);
  if (lowest && lowest->isAncestorOf(&item)) return;
  if (isHeld) RunData<LastTap>().heldBy = item.Finger();
  const QRectF area = item.mapRectToItem(canvas, item.boundingRect());
  if (area.width() >= canvas->width() && area.height() > canvas->height() / 2)
    RunData<LastCover>() = {area, GameClock().RealTime()};
}

bool IsAccidentalTap(const Button& button, ButtonItem& item, QPointF place) {
  const double now = GameClock().RealTime(), seenUntil = GameCanvas().seenUntil;
  auto& last = RunData<LastTap>();
  const double touchedAt = std::exchange(last.touchedAt, now);
  const bool isSame = last.item == &item || IsInNextEntry(item, last.item);
  const double changedAt = button.ActionChangedAt();
  const double shownAt = isSame ? changedAt : std::max(changedAt, item.ShownOrHiddenAt);
  // Nothing counts that the player can't have seen yet.
  if (now - changedAt < kReactionTime || changedAt >= item.PressedAt || shownAt >= seenUntil ||
      IsInUnseenTab(item) || IsBelowNewScreen(item, place) || WasJustUncovered(place, now, last.at))
    return true;

  // A quick series of taps at one place belongs to the button on which it began. A new one there has to wait.
  const double newSince = isSame ? shownAt : std::max(shownAt, last.LeftAt()), sinceNew = now - newSince;
  // How long the player has seen this button and hasn't tapped anything.
  const double pause = newSince < seenUntil ? now - std::max(newSince, touchedAt) : 0;
  const auto* irreversible = button.Object().Get<Irreversible>();
  const bool takesMoney = irreversible && irreversible->TakesMoney;
  const bool hasPaid = last.hasPaid && pause < kPaymentPause;
  const auto isTooSoon = [&] {
    // Real money waits for a pause wherever the player taps. So does anything irreversible that was below the
    // window he has just closed.
    if ((takesMoney || (irreversible && last.LeftAt() >= last.at)) && pause < kReactionTime) return true;
    // The player has aimed at another place.
    if (!IsUnaimed(item, place, last.place)) return false;
    // The button has only just appeared.
    if (now - item.ShownOrHiddenAt < kReactionTime) return true;
    // Real money: require a pause, and a longer one between two payments.
    if (takesMoney && pause < (hasPaid ? kPaymentPause : kSeriesPause)) return true;
    // Closing one window after another at the same place is harmless, so a short delay is enough.
    if (item.IsCross() && last.item && last.item->IsCross()) return sinceNew < kReactionTime;
    // The window that covered the button has closed, but may still be on the screen.
    if (newSince >= seenUntil) return true;
    const bool isInSeries = pause < (irreversible ? kSeriesPause : kReactionTime);
    return isInSeries ? sinceNew < kRepeatedTapDelay : now - last.at < kNewButtonDelay;
  };
  if (newSince >= last.at && isTooSoon()) return true;
  last = {.item = &item, .place = place, .at = now, .touchedAt = now, .hasPaid = takesMoney || hasPaid};
  return false;
}

}  // namespace Tessera
