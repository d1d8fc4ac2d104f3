// Tools shared by the screens, such as list entries, buttons that are disabled after a tap or repeat while
// held, lists that scroll to an entry, and the guide's pointer.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

// Creates the entries of lists.
namespace SlotUISystem {
// Creates a slot at the end of `parent`.
SceneObject& GetSlotToContent(std::string_view layout, SceneObject& parent);
// Creates a slot and adds the class Entity, which fills the slot and names its layout.
template <class Entity>
Entity& GetSlotToContent(SceneObject& parent) {
  return GetSlotToContent(Entity::kLayout, parent).template Add<Entity>();
}
}  // namespace SlotUISystem

namespace UIDelayButtonSystem {
// Disables a button for `seconds`.
void OnDelaySetButton(Button& button, double seconds);
}  // namespace UIDelayButtonSystem

// Plays a short effect of the layout again. Such an effect plays whenever it becomes visible, so it is hidden
// afterwards. Otherwise it would play each time its screen opens.
void Replay(SceneObject& effect);

// Stops and resumes the drawing of the screens, to save power. Notices and the power-save screen stay
// visible.
namespace UIFXCameraSystem {
void OnDisableFxCamera();
void OnEnableFxCamera();
}  // namespace UIFXCameraSystem

// The pointing hand. It follows its target and disappears with it.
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
// Disables the button for `seconds` after each press.
void OnAddDelayOnClickEvent(Button& button, double seconds);
// Ignores taps that begin within 0.35 s of the last one. Otherwise a double click or a trembling finger would
// undo what the first tap did.
void OnIgnoreSecondTap(Button& button);
// Clicks the button repeatedly while it is held. `scroll`, the list around it, doesn't scroll meanwhile.
void OnAddButtonRepeat(Button& button, ScrollView* scroll = nullptr);
void OnAddClickSound(Button& button, std::string_view soundKey);

}  // namespace ButtonExtension

// Repeats the click of a button while it is held. The list around the button doesn't scroll meanwhile.
class ButtonRepeatComponent : public Component {
 public:
  void OnInit(Button& button, ScrollView* scroll);
  void OnHeld();
  // Lets the list scroll again.
  void OnRelease();

 private:
  Handle<ScrollView> scroll_;
};

namespace ScrollRectExtension {

// Scrolls a vertical list until a child is visible, at the lower edge (`align` 0), at the upper edge (1) or
// between. Returns the new scroll position, or 0 if the whole list fits.
double ScrollToCore(ScrollView& scroll, SceneObject& child, double align);

}  // namespace ScrollRectExtension

}  // namespace Tessera
