#include "quests/new_icons.h"

#include <algorithm>
#include <string>

#include "core/data/custom_log.h"
#include "core/screens/ui_tools.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

using enum NewIconObjectEnum;

// Ranges, from first to last, of the dots that disappear when their button is pressed. All others disappear
// only when a feature hides them.
constexpr std::pair<NewIconObjectEnum, NewIconObjectEnum> kDotsClearedByPress[] = {
    {GachaLevelRewardWeapon, MainIconSevenDayQuest},
    {Quest_Daily_Tab, Quest_Archive_Tab},
    {GlobalMenu_Ability, GlobalMenu_Skill},
    {GlobalMenu_Collection, GlobalMenu_Collection},
    {GlobalMenu_Pet, GlobalMenu_Equipment_Tab_ConsumeItemInventory},
    {GlobalMenu_Skill_Tab_Passive, Collection_Equipment_Tab_Helmet}};

}  // namespace

void AlarmNewIconAreaSystem::OnAddNewObject(SceneObject& carrier, NewIconObjectEnum dot) {
  AlarmNewIconObjectEntity& entity = newIconObjectRefDic_[dot];
  if (entity.NewIconObject)
    return CustomLog::ErrorStop("OnAddNewObject Duplicate Key " + std::string(EnumName(dot)));
  SceneObject& icon = SlotUISystem::GetSlotToContent("NewIconSlotUI", carrier);
  icon.SetActive(false);
  entity = {.NewIconObject = &icon, .TouchAction = GetTouchAction(dot)};
}

void AlarmNewIconAreaSystem::Set(NewIconObjectEnum dot, bool isOn, std::string_view operation) {
  AlarmNewIconObjectEntity* entity = newIconObjectRefDic_.Find(dot);
  if (!entity || !entity->NewIconObject)
    return CustomLog::DevelopWarning(std::string(operation) + " Fault Key : " + std::string(EnumName(dot)));
  if (entity->IsOn == isOn) return;
  entity->IsOn = isOn;
  entity->NewIconObject->SetActive(isOn);
}

bool AlarmNewIconAreaSystem::IsOn(NewIconObjectEnum dot) const {
  const AlarmNewIconObjectEntity* entity = newIconObjectRefDic_.Find(dot);
  return entity && entity->IsOn;
}

Action AlarmNewIconAreaSystem::GetTouchAction(NewIconObjectEnum dot) {
  if (std::ranges::none_of(kDotsClearedByPress,
                           [dot](const auto& range) { return range.first <= dot && dot <= range.second; }))
    return {};
  return [this, dot] {
    OnHide(dot);
    if (dot == MainIconQuest) OnHide(Quest_Daily_Tab);  // the quest list opens on this tab
  };
}

void AlarmNewIconAreaSystem::OnStartTouchAction(NewIconObjectEnum dot) {
  if (const AlarmNewIconObjectEntity* entity = newIconObjectRefDic_.Find(dot)) entity->TouchAction();
}

void ButtonExtension::OnAddNewIconAreaThenOnClickEvent(Button& button, NewIconObjectEnum dot) {
  button.OnClick.Add([dot] { AlarmManager::GetInstance().NewIconAreaSys.OnStartTouchAction(dot); });
  AlarmManager::GetInstance().NewIconAreaSys.OnAddNewObject(button.Object(), dot);
}

}  // namespace Tessera
