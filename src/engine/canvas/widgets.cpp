#include "engine/canvas/widgets.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/canvas/widget_view.h"
#include "engine/clock.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

WidgetView* ViewOf(const SceneObject& object) {
  return dynamic_cast<WidgetView*>(object.View());
}

template <class Widget>
void Show(const Widget& widget) {
  if (auto* view = ViewOf(widget.Object())) view->Show(widget);
}

// Stores the value and updates the view, if the value has changed. Returns whether it has.
template <class Widget, class Field, class Value>
bool Change(const Widget& widget, Field& field, const Value& value) {
  if (field == value) return false;
  field = value;
  Show(widget);
  return true;
}

}  // namespace

void Button::SetInteractable(bool isInteractable) {
  Change(*this, isInteractable_, isInteractable);
}

void Button::SetResting(bool isResting) {
  Change(*this, isResting_, isResting);
}

void Button::SetPoor(bool isPoor, bool isNoteMissed) {
  Change(*this, isPoor_, isPoor);
  Change(*this, isNoteMissed_, isNoteMissed);
}

void Button::MarkActionChanged() {
  actionChangedAt_ = GameClock().RealTime();
}

void Button::Tap() {
  if (!std::exchange(isClickedByHold_, false) && IsInteractable() && IsActive()) Click();
}

void Text::Set(std::string_view text) {
  Change(*this, text_, text);
}
void Text::SetColour(Colour colour) {
  Change(*this, colour_, colour);
}
void Text::SetVisibleCharacters(int count) {
  Change(*this, visibleCharacters_, count);
}

void Image::Set(std::string_view picture) {
  Change(*this, picture_, picture);
}
void Image::SetColour(Colour colour) {
  Change(*this, colour_, colour);
}
void Image::SetFill(double fill) {
  Change(*this, fill_, std::isnan(fill) ? 0. : std::clamp(fill, 0., 1.));
}

void Slider::Set(double value) {
  value = std::clamp(wholeSteps_ ? std::round(value) : value, lowest_, std::max(lowest_, highest_));
  if (Change(*this, value_, value)) OnChange.Raise(value);
}

void Slider::SetRange(double lowest, double highest) {
  lowest_ = lowest;
  highest_ = highest;
  Show(*this);
  Set(value_);
}

void ScrollView::SetPosition(Vec2 position) {
  position = {std::clamp(position.x, 0., 1.), std::clamp(position.y, 0., 1.)};
  Change(*this, position_, position);
}

void ScrollView::SetEnabled(bool isEnabled) {
  Change(*this, isEnabled_, isEnabled);
}

Vec2 ScrollView::ContentSize() const {
  const auto* view = ViewOf(Object());
  return view ? view->ScrollContentSize() : Vec2();
}

Vec2 ScrollView::ViewportSize() const {
  return Object().View() ? Object().View()->Size() : Vec2();
}

Vec2 ScrollView::PlaceInContent(const SceneObject& object) const {
  const auto* view = ViewOf(Object());
  return view ? view->PlaceInContent(object) : Vec2();
}

void InputField::Set(std::string_view text) {
  if (Change(*this, text_, text)) OnChange.Raise();
}

void InputField::SetLimit(int characters) {
  Change(*this, limit_, characters);
}

void InputField::Focus() {
  if (auto* view = ViewOf(Object())) view->Focus();
}

void LayOutNow(SceneObject& object) {
  if (auto* view = ViewOf(object)) view->LayOut();
}

void ShowAsWhole(SceneObject& part) {
  if (auto* view = ViewOf(part)) view->ShowAsWhole();
}

Vec2 CanvasPlace(const SceneObject& object) {
  const auto* view = ViewOf(object);
  return view ? view->CanvasPlace() : Vec2();
}

}  // namespace Tessera
