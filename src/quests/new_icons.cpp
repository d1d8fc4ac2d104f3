#include "quests/new_icons.h"

#include "core/data/custom_log.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/scene_object.h"
#include "quests/alarm_manager.h"

namespace Tessera {

namespace {

// Dots that only their conditions put out: the passes', those in the menu window and on the way there, and
// those of all that is raised press by press.
bool IsLeftByTouch(NewIconObjectEnum value) {
  using enum NewIconObjectEnum;
  const std::string_view name = EnumName(value);
  return value == StagePassTab || value == LevelPassTab || value == Levelup_Button || value == MainIconMenu ||
         name.starts_with("MainMenu") || name.starts_with("Ability_") ||
         name.starts_with("GlobalMenu_Ability_Artifact_");
}

}  // namespace

SceneObject* AlarmNewIconAreaSystem::DotOf(NewIconObjectEnum value) {
  const Handle<SceneObject>* dot = dots_.Find(value);
  return dot ? dot->Get() : nullptr;
}

void AlarmNewIconAreaSystem::OnAddNewObject(SceneObject& carrier, NewIconObjectEnum value) {
  if (DotOf(value))
    return CustomLog::ErrorStop("OnAddNewObject Duplicate Key " + std::string(EnumName(value)));
  SceneObject& dot = SlotUISystem::GetSlotToContent("NewIconSlotUI", carrier);
  dot.SetActive(false);
  dots_[value] = dot;
}

void AlarmNewIconAreaSystem::OnShow(NewIconObjectEnum value) {
  if (SceneObject* dot = DotOf(value)) return dot->SetActive(true);
  CustomLog::DevelopWarning("OnShow Fault Key : " + std::string(EnumName(value)));
}

void AlarmNewIconAreaSystem::OnHide(NewIconObjectEnum value) {
  if (SceneObject* dot = DotOf(value)) return dot->SetActive(false);
  CustomLog::DevelopWarning("OnHide Fault Key : " + std::string(EnumName(value)));
}

void AlarmNewIconAreaSystem::OnStartTouchAction(NewIconObjectEnum value) {
  if (IsLeftByTouch(value)) return;
  OnHide(value);
  if (value == NewIconObjectEnum::MainIconQuest) OnHide(NewIconObjectEnum::Quest_Daily_Tab);
}

void ButtonExtension::OnAddNewIconAreaThenOnClickEvent(Button& button, NewIconObjectEnum value) {
  button.OnClick.Add([value] { AlarmManager::GetInstance().NewIconAreaSys.OnStartTouchAction(value); });
  AlarmManager::GetInstance().NewIconAreaSys.OnAddNewObject(button.Object(), value);
}

}  // namespace Tessera
