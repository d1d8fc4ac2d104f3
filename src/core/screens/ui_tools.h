// Tools that screens share: slot widgets, buttons that rest after a tap or repeat while held, lists that
// scroll to an entry, the pointer that shows the way.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

// Creates the entries of lists.
namespace SlotUISystem {
// A new slot at the end of `parent`.
SceneObject& GetSlotToContent(std::string_view layout, SceneObject& parent);
// The same with the class that fills it and names its layout.
template <class Entity>
Entity& GetSlotToContent(SceneObject& parent) {
  return GetSlotToContent(Entity::kLayout, parent).template Add<Entity>();
}
}  // namespace SlotUISystem

namespace UIDelayButtonSystem {
// Switches a button off for some seconds.
void OnDelaySetButton(Button& button, double seconds);
}  // namespace UIDelayButtonSystem

// Lets a short effect of the layout, which plays when it appears, play once more. Then it goes, or it would
// play again whenever its screen is opened.
void PlayAnew(SceneObject& effect);

// Switches the screens' drawing off, to save power; notices stay.
namespace UIFXCameraSystem {
void OnDisableFxCamera();
void OnEnableFxCamera();
}  // namespace UIFXCameraSystem

// The hand: it follows the widget that it points at, and goes with it.
class GuidePointerComponent : public Component {
 public:
  explicit GuidePointerComponent(SceneObject& target);
  void OnUpdate(double seconds) override;
  bool PointsAt(const SceneObject& widget) const;

 private:
  Handle<SceneObject> target_;
};

namespace UIPointerGuideSystem {
// Lets a pointer blink on a widget for three seconds.
void OnAddStartPointGuide(SceneObject& target);
}  // namespace UIPointerGuideSystem

namespace ButtonExtension {

void OnDelay(Button& button, double seconds);
// Each press switches the button off for some seconds.
void OnAddDelayOnClickEvent(Button& button, double seconds);
// Holding the button clicks it again and again; the list it lies in doesn't scroll meanwhile.
void OnAddButtonRepeat(Button& button, ScrollView* scroll = nullptr);
void OnAddClickSound(Button& button, std::string_view soundKey);

}  // namespace ButtonExtension

// On a button that repeats while it is held: keeps the list around it still meanwhile. A finger that moves
// before that scrolls, and presses nothing.
class ButtonRepeatComponent : public Component {
 public:
  void OnInit(Button& button, ScrollView* scroll);
  void OnHeld();
  // The button was let go or can't go on.
  void OnRelease();

 private:
  Handle<ScrollView> scroll_;
};

namespace ScrollRectExtension {

// Scrolls a vertical list until a child is in sight: at the lower edge (0), the upper one (1) or between.
// Gives the new position; a list that needs no scrolling stays, and gives 0.
double ScrollToCore(ScrollView& scroll, SceneObject& child, double align);

}  // namespace ScrollRectExtension

}  // namespace Tessera
