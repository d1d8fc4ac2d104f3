#include "engine/canvas/window/touch_items.h"

#include <algorithm>
#include <cmath>

namespace Tessera {

ButtonItem::ButtonItem(QQuickItem* parent) : QQuickItem(parent) {
  setAcceptedMouseButtons(Qt::LeftButton);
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

void ButtonItem::mousePressEvent(QMouseEvent* event) {
  forceActiveFocus(Qt::MouseFocusReason);  // away from a line somebody wrote in
  SetPressed(true);
  mouseMoveEvent(event);
}

void ButtonItem::mouseMoveEvent(QMouseEvent* event) {
  emit dragged(event->position().x() - width() / 2, event->position().y() - height() / 2);
}

void ButtonItem::mouseReleaseEvent(QMouseEvent* event) {
  const bool isTap = isPressed_ && contains(event->position());
  SetPressed(false);
  if (isTap) emit tapped(event->position());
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
  if (isByKnobOnly_ && std::abs(event->position().x() - middle) > knobWidth_) return event->ignore();
  mouseMoveEvent(event);
}

void SliderItem::mouseMoveEvent(QMouseEvent* event) {
  const double way = std::max(1., width() - knobWidth_);
  const double share = std::clamp((event->position().x() - knobWidth_ / 2) / way, 0., 1.);
  const double value = lowest + share * (highest - lowest);
  SetValue(wholeSteps ? std::round(value) : value);
}

}  // namespace Tessera
