// Lines of a list that appear at its end, stay for a while and fade away. Hidden lines are reused.
#pragma once

#include <functional>
#include <utility>
#include <vector>

#include "core/screens/ui_tools.h"
#include "engine/scene_object.h"
#include "engine/tween.h"

namespace Tessera {

template <class Entity>
class FadingSlots {
 public:
  FadingSlots(double secondsShown, double fade) : secondsShown_(secondsShown), fade_(fade) {}

  // Adds a line at the end of `list` and returns it, to be filled at once. `onGone` runs after it has faded.
  Entity& Show(SceneObject& list, std::function<void()> onGone = {}) {
    Entity& slot = idle_.empty() ? SlotUISystem::GetSlotToContent<Entity>(list) : *idle_.back();
    if (!idle_.empty()) idle_.pop_back();
    slot.Object().SetAsLastSibling();
    slot.SetActive(true);
    SceneObject& object = slot.Object();
    object.SetOpacity(1);
    GameTweens().Start(object, 1, 0, fade_, [&object](double opacity) { object.SetOpacity(opacity); },
                       {.delay = secondsShown_, .onComplete = [this, &slot, onGone = std::move(onGone)] {
                          slot.SetActive(false);
                          idle_.push_back(&slot);
                          if (onGone) onGone();
                        }});
    return slot;
  }

 private:
  double secondsShown_, fade_;
  std::vector<Entity*> idle_;
};

}  // namespace Tessera
