// How a window learns of an object's changes.
#pragma once

#include "engine/vec2.h"

namespace Tessera {

class SceneObject;

// What shows an object of the interface on the screen. Without one, when the game runs without a window, the
// object's state is all there is.
class ObjectView {
 public:
  virtual ~ObjectView() = default;
  virtual void OnChanged(SceneObject&) {}      // active flag, place, scale, rotation or opacity
  virtual void OnTreeChanged(SceneObject&) {}  // parent or order among its siblings
  virtual Vec2 Size() const { return {}; }     // in canvas pixels
  virtual void SetSize(Vec2) {}
};

}  // namespace Tessera
