// How the screens come to be.
#pragma once

#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"

namespace Tessera {

// Puts a screen's class on an object made from its layout, and makes it known.
template <class T>
T& AddScreen(SceneObject& object) {
  T& screen = object.Add<T>();
  theScreen<T> = &screen;
  return screen;
}

}  // namespace Tessera
