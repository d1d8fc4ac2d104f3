#include "engine/canvas/window/touch_items.h"

#include <algorithm>
#include <cmath>

#include "engine/qt_private/input_items.h"

namespace Tessera {

namespace {

// Returns the list that contains the item. Empty if there is none.
ScrollItem ListAround(const QQuickItem& item) {
  QQuickItem* around = item.parentItem();
  while (around && !ScrollItem(around)) around = around->parentItem();
  return ScrollItem(around);
}

}  // namespace

ButtonItem::ButtonItem(QQuickItem* parent) : QQuickItem(parent) {
  setAcceptedMouseButtons(Qt::LeftButton);
  setAcceptTouchEvents(true);  // with mouse events, only one finger at a time could press
}

void ButtonItem::SetPoor(bool isPoor, bool isNoteMissed) {
  if (isPoor_ == isPoor && isNoteMissed_ == isNoteMissed) return;
  isPoor_ = isPoor;
  isNoteMissed_ = isNoteMissed;
  emit PoorChanged();
}

void ButtonItem::SetInteractable(bool isInteractable) {
  if (isInteractable_ == isInteractable) return;
  isInteractable_ = isInteractable;
  emit InteractableChanged();
}

void ButtonItem::SetPressed(bool isPressed) {
  if (isPressed_ == isPressed) return;
  isPressed_ = isPressed;
  emit PressedChanged();
  isPressed ? emit down() : emit up();
}

void ButtonItem::touchEvent(QTouchEvent* event) {
  if (event->type() == QEvent::TouchCancel || !isVisible()) return EndPress();
  bool isFree = false;
  const int lastShownAtPress = lastShownAtPress_;
  for (const QEventPoint& point : event->points()) {
    if (!isPressed_ && point.state() == QEventPoint::Pressed) {
      Press(point.position(), point.id());
    } else if (isPressed_ && point.id() == finger_) {
      isFree = point.state() == QEventPoint::Released;
      isFree ? Release(point.position()) : Drag(point.position());
    }
  }
  // A player who taps with two fingers in turn may put the second one down before he lifts the first. The
  // second press begins only now, but is dated back to the start of the first, because the player couldn't
  // yet see what the first tap has opened.
  if (!isFree || isPressed_ || !isVisible()) return;
  for (const QEventPoint& point : event->points()) {
    if (point.state() == QEventPoint::Released) continue;
    Press(point.position(), point.id());
    lastShownAtPress_ = lastShownAtPress;
    return;
  }
}

// Stops the mouse wheel at the areas that keep taps from what is behind them. Otherwise a list behind a popup
// would scroll. A button in a list leaves the wheel to the list.
void ButtonItem::wheelEvent(QWheelEvent* event) {
  event->setAccepted(!ListAround(*this));
}

// Ends the press when the button is hidden. Qt doesn't do that if another finger's tap has hidden it.
void ButtonItem::itemChange(ItemChange change, const ItemChangeData& value) {
  if (change == ItemVisibleHasChanged && !value.boolValue) EndPress();
  if (change == ItemVisibleHasChanged && value.boolValue) shownNumber_ = ++lastShown_;
  QQuickItem::itemChange(change, value);
}

void ButtonItem::Press(QPointF place, int finger) {
  // A tap on a moving list only stops it. The player isn't aiming at the button that happens to pass there.
  if (const ScrollItem list = ListAround(*this); list && list.IsMovingFast()) return;
  finger_ = finger;
  lastShownAtPress_ = lastShown_;
  SetPressed(true);
  Drag(place);
}

void ButtonItem::Drag(QPointF place) {
  emit dragged(place.x() - width() / 2, place.y() - height() / 2);
}

void ButtonItem::Release(QPointF place) {
  const bool isTap = isPressed_ && contains(place);
  // Takes the keyboard from a text field. A press doesn't: when a phone's keyboard closes, the window grows,
  // and the button would move away from the finger.
  if (isTap) forceActiveFocus(Qt::MouseFocusReason);
  SetPressed(false);
  if (isTap) emit tapped(place);
  EndPress();
}

// Forgets the press. Other items may pass their taps on to this button, as the items of a reward do, and this
// press mustn't count for those taps.
void ButtonItem::EndPress() {
  SetPressed(false);
  PressedAt = std::numeric_limits<double>::infinity();
  lastShownAtPress_ = std::numeric_limits<int>::max();
}

SliderItem::SliderItem(QQuickItem* parent) : QQuickItem(parent) {
  setAcceptedMouseButtons(Qt::LeftButton);
  setKeepMouseGrab(true);
  connect(this, &SliderItem::ValueChanged, this, &SliderItem::ShareChanged);
  connect(this, &SliderItem::RangeChanged, this, &SliderItem::ShareChanged);
}

void SliderItem::SetValue(double value) {
  if (value_ == value) return;
  value_ = value;
  emit ValueChanged();
}

void SliderItem::mousePressEvent(QMouseEvent* event) {
  const double middle = knobWidth_ / 2 + Share() * (width() - knobWidth_);
  pressedAt_ = event->position().x();
  const double away = pressedAt_ - middle;
  if (isByKnobOnly_ && std::abs(away) > knobWidth_) return event->ignore();
  grip_ = isByKnobOnly_ || std::abs(away) <= knobWidth_ / 2 ? away : 0;
  mouseMoveEvent(event);
}

void SliderItem::mouseMoveEvent(QMouseEvent* event) {
  const double place = event->position().x();
  // While the finger moves by three widths of the knob, the knob's middle catches up with it. Otherwise the
  // finger would have to move past the slider's end to reach the highest value.
  const double grip = grip_ * std::max(0., 1 - std::abs(place - pressedAt_) / (3 * knobWidth_));
  const double way = std::max(1., width() - knobWidth_);
  const double share = std::clamp((place - grip - knobWidth_ / 2) / way, 0., 1.);
  const double value = lowest + share * (highest - lowest);
  SetValue(wholeSteps ? std::round(value) : value);
}

}  // namespace Tessera
