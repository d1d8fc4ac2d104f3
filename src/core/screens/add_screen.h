#pragma once

#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"

namespace Tessera {

// Adds the class T to the object and registers it for Screen<T>().
template <class T>
T& AddScreen(SceneObject& object) {
  T& screen = object.Add<T>();
  theScreen<T> = &screen;
  return screen;
}

}  // namespace Tessera
