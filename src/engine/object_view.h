// The interface through which a window is notified of an object's changes.
#pragma once

#include "engine/vec2.h"

namespace Tessera {

class SceneObject;

// Shows an object of the user interface on the screen. If the game runs without a window, objects have no
// view and only keep their state.
class ObjectView {
 public:
  virtual ~ObjectView() = default;
  virtual void OnChanged(SceneObject&) {}      // active or veiled flag, position, scale, rotation or opacity
  virtual void OnTreeChanged(SceneObject&) {}  // parent or order among its siblings
  virtual Vec2 Size() const { return {}; }     // in canvas pixels
  virtual void SetSize(Vec2) {}
};

}  // namespace Tessera
