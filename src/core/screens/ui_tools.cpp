#include "core/screens/ui_tools.h"

#include <algorithm>
#include <memory>

#include "core/events/update_manager.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/canvas/layouts.h"
#include "engine/clock.h"
#include "engine/object_view.h"
#include "engine/routine.h"
#include "engine/scene_object.h"
#include "engine/tween.h"

namespace Tessera {

SceneObject& SlotUISystem::GetSlotToContent(std::string_view layout, SceneObject& parent) {
  return Layouts::Create(layout, &parent);
}

void UIDelayButtonSystem::OnDelaySetButton(Button& button, double seconds) {
  button.SetResting(true);
  StartRoutine(
      [](Handle<Button> button, double seconds) -> Routine {
        co_await Seconds(seconds);
        if (button) button->SetResting(false);
      }(&button, seconds),
      button);
}

void Replay(SceneObject& effect) {
  constexpr double kLongest = .5;
  effect.SetActive(false);
  effect.SetActive(true);
  GameTweens().Stop(effect);
  GameTweens().Start(effect, 0, 1, kLongest, [](double) {},
                     {.onComplete = [&effect] { effect.SetActive(false); }});
}

void UIFXCameraSystem::OnDisableFxCamera() {
  Layouts::SetLayerShown(CanvasLayer::Screens, false);
}

void UIFXCameraSystem::OnEnableFxCamera() {
  Layouts::SetLayerShown(CanvasLayer::Screens, true);
}

GuidePointerComponent::GuidePointerComponent(SceneObject& target) : target_(&target) {}

bool GuidePointerComponent::PointsAt(const SceneObject& widget) const {
  return target_.Get() == &widget;
}

void GuidePointerComponent::OnUpdate(double) {
  if (!target_ || !target_->IsActive()) return Object().Destroy();
  const Vec2 size = target_->View() ? target_->View()->Size() : Vec2();
  Object().SetPosition(CanvasPlace(*target_) + size * .5);
}

// Fades out, in and out again. After each fade there is a pause of the same length.
static Routine Blink(SceneObject& pointer) {
  constexpr double kBeat = .5;
  for (const double opacity : {0., 1., 0.}) {
    GameTweens().Start(pointer, 1 - opacity, opacity, kBeat,
                       [&pointer](double now) { pointer.SetOpacity(now); });
    co_await Seconds(2 * kBeat);
  }
  pointer.Destroy();
}

void UIPointerGuideSystem::OnAddStartPointGuide(SceneObject& target) {
  SceneObject& pointer = UIManager::GetInstance().CreateInFrontOf(target, "GuidePointer");
  pointer.Add<GuidePointerComponent>(target).OnUpdate(0);
  StartRoutine(Blink(pointer), pointer);
}

void ButtonExtension::OnDelay(Button& button, double seconds) {
  UIDelayButtonSystem::OnDelaySetButton(button, seconds);
}

void ButtonExtension::OnAddDelayOnClickEvent(Button& button, double seconds) {
  button.OnPress.Add([&button, seconds] { OnDelay(button, seconds); });
}

void ButtonExtension::OnIgnoreSecondTap(Button& button) {
  const auto lastTapAt = std::make_shared<double>(-1);
  button.OnPress.Add([lastTapAt] { *lastTapAt = GameClock().RealTime(); });
  button.OnPointerDown.Add([&button, lastTapAt] {
    const double now = GameClock().RealTime();
    const bool isSecondTap = now - *lastTapAt < .35;
    if (isSecondTap) *lastTapAt = now;     // a trembling finger can tap more than twice
    button.SetClickedByHold(isSecondTap);  // if true, the release of the finger doesn't click
  });
}

void ButtonExtension::OnAddButtonRepeat(Button& button, ScrollView* scroll) {
  button.Object().Add<ButtonRepeatComponent>().OnInit(button, scroll);
}

void ButtonExtension::OnAddClickSound(Button& button, std::string_view soundKey) {
  button.OnPress.Add(
      [key = std::string(soundKey)] { SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(key); });
}

void ButtonRepeatComponent::OnInit(Button& button, ScrollView* scroll) {
  scroll_ = scroll;
  button.OnPointerDown.Add([&button] { UpdateManager::GetInstance().ButtonRepeatSys.OnStartRepeat(button); });
  button.OnPointerUp.Add([&button] { UpdateManager::GetInstance().ButtonRepeatSys.OnRelease(button); });
}

void ButtonRepeatComponent::OnHeld() {
  if (scroll_) scroll_->SetEnabled(false);
}

void ButtonRepeatComponent::OnRelease() {
  if (scroll_) scroll_->SetEnabled(true);
}

double ScrollRectExtension::ScrollToCore(ScrollView& scroll, SceneObject& child, double align) {
  LayOutNow(scroll.Object());  // a list that was never shown has no height yet
  const double content = scroll.ContentSize().y, viewport = scroll.ViewportSize().y;
  if (content <= viewport) return 0;
  const double height = child.View() ? child.View()->Size().y : 0;
  // y of the child's lower edge, counted upwards from the content's upper edge, so negative
  const double bottom = -scroll.PlaceInContent(child).y - height;
  const double value =
      std::clamp((content + bottom + height * align - viewport * align) / (content - viewport), 0., 1.);
  scroll.SetPosition({scroll.Position().x, value});
  return value;
}

}  // namespace Tessera
