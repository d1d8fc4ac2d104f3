#include "core/screens/screen_place.h"

#include <algorithm>

#include "engine/scene_object.h"

namespace Tessera {

void ScreenPlace::MoveTo(ScreenLayer layer) {
  layer_ = layer;
  ToFront();
}

void ScreenPlace::ToFront() {
  int place = 0;
  for (const SceneObject* screen : Object().Parent()->Children()) {
    const auto* other = screen->Get<ScreenPlace>();
    // The joystick has no ScreenPlace and stays behind all screens.
    if (other != this && (!other || other->layer_ <= layer_)) ++place;
  }
  Object().SetSiblingIndex(place);
}

bool ScreenPlace::IsAnyOpen(ScreenLayer layer) {
  return std::ranges::any_of(UIManager::GetInstance().Object().Children(),
                             [layer](const SceneObject* screen) {
                               const bool isSeen = screen->IsActive() && !screen->IsVeiled();
                               const auto* place = isSeen ? screen->Get<ScreenPlace>() : nullptr;
                               return place && place->layer_ == layer;
                             });
}

}  // namespace Tessera
