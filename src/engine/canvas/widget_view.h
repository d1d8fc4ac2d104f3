// The interface through which a window displays the widgets of screens.
#pragma once

#include "engine/canvas/widgets.h"
#include "engine/object_view.h"

namespace Tessera {

// Displays the widgets of one object.
class WidgetView : public ObjectView {
 public:
  virtual void Show(const Text&) {}
  virtual void Show(const Image&) {}
  virtual void Show(const Button&) {}
  virtual void Show(const Slider&) {}
  virtual void Show(const ScrollView&) {}
  virtual void Show(const InputField&) {}
  virtual Vec2 ScrollContentSize() const { return {}; }
  virtual Vec2 PlaceInContent(const SceneObject&) const { return {}; }
  virtual Vec2 CanvasPlace() const { return {}; }
  virtual void LayOut() {}
  virtual void ShowAsWhole() {}
  virtual void Focus() {}
};

}  // namespace Tessera
