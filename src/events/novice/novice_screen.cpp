#include "events/novice/novice_screen.h"

#include <algorithm>
#include <ranges>
#include <vector>

#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "events/event_table.h"
#include "events/novice/novice_rules.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "mainscreen/main_icons.h"

namespace Tessera {

void EventNoviceSlotUIEntity::OnInit() {
  SetKeyTexts(*this);
  ItemSlotList.OnMade = [](MiniItemSlotUIEntity& item) { item.ExplainOnTap(); };
}

void EventNoviceSlotUIEntity::Show(std::string_view missionKey) {
  ConditionInfoKey = missionKey;
  const EventNoviceConditionInfo& mission = *EventNoviceInfoSystem::GetConditionInfo(missionKey);
  const EventNoviceConditionEnum type =
      EventNoviceInfoSystem::GetNoviceEventInfo(mission.Info_Key)->Condition_Type;
  const double value = std::min(EventNoviceInfoSystem::GetCurrentValue(type), mission.Condition_Count);
  const std::string goal = EventNoviceInfoSystem::GetGoalText(type, mission.Condition_Count);
  TextUIDic[TextEnum::Set_Title].Set(GetWord::Key(mission.Name_Language_Key, {goal}));
  TextUIDic[TextEnum::Set_Progress_Count].Set(EventNoviceInfoSystem::GetGoalText(type, value) + "/" + goal);
  ImageUIic[ImageEnum::Set_Progress_Gauge].SetFill(value / std::max(1., mission.Condition_Count));
  constexpr size_t kMaxRewards = 4;
  ItemSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Reward],
                    ItemPackSystem::GetItemPackList(mission.Reward_Key) | std::views::take(kMaxRewards),
                    [](MiniItemSlotUIEntity& slot, const ItemInventoryData& item) {
                      slot.OnInitUI(item.ItemKey, item.Amount);
                    });
  GetObjectUIDic[GetObjectEnum::Get_Claim_Layer].SetActive(
      EventNoviceCheckSystem::IsEventCleared(missionKey));
  ButtonUIDic[ButtonEnum::Button_Claim].SetInteractable(
      EventNoviceCheckSystem::IsConditionPass(missionKey, type));
}

// --- The screen

void EventNoviceUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &EventNoviceUIManager::OnCloseUI});
  using Tab = EventNoviceTabSlotUIEntity;
  TabSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Tab], EventSTO::GetInstance().EventNoviceInfoDic,
      [this](Tab& slot, const auto& row) {
        const auto& [key, group] = row;
        slot.EventKey = key;
        slot.TextUIDic[Tab::TextEnum::Set_Name].Set(GetWord::Key(group.Name_Language_Key));
        slot.ImageUIic[Tab::ImageEnum::Set_Icon].Set(group.Icon_Address);
        slot.ButtonUIDic[Tab::ButtonEnum::Button_Go].OnClick.Add([this, key = key] { OnChangeTab(key); });
      });
  ListSlotList.OnMade = [this](EventNoviceSlotUIEntity& slot) {
    slot.OnInit();
    slot.ButtonUIDic[EventNoviceSlotUIEntity::ButtonEnum::Button_Claim].OnClick.Add(
        [this, &slot] { OnEventClaimButtonClick(std::string(slot.ConditionInfoKey)); });
  };
}

void EventNoviceUIManager::OnOpenUI() {
  if (EventNoviceCheckSystem::IsEventAllClear()) {
    Alert::FlowNotice::Key("Lang_Default_Alert_Event_End");
    return Screen<MainIconUIManager>().OnShowButton(MainIconUIManager::ButtonEnum::Button_Novice_Event,
                                                    false);
  }
  OnChangeTab("Novice_Level");
  ShowScreen(*this);
}

void EventNoviceUIManager::OnCloseUI() {
  HideScreen(*this);
}

void EventNoviceUIManager::OnChangeTab(const std::string& groupKey) {
  using Tab = EventNoviceTabSlotUIEntity;
  const EventNoviceInfo* group = EventNoviceInfoSystem::GetNoviceEventInfo(groupKey);
  if (!group) return;
  SelectedNoviceKey = groupKey;
  for (size_t i = 0; i < TabSlotList.Count(); ++i)
    TabSlotList[i].GetObjectUIDic[Tab::GetObjectEnum::Get_Active].SetActive(TabSlotList[i].EventKey ==
                                                                            groupKey);
  if (auto* scroll = GetObjectUIDic[GetObjectEnum::Get_List_Scroll_View].Get<ScrollView>())
    scroll->SetPosition({0, 1});
  OnRefreshUI();
  SetHeader(*group);
  ShowAsWhole(Object());
}

void EventNoviceUIManager::OnRefreshUI() {
  std::vector<std::string> missions;
  for (const auto& [key, mission] : EventSTO::GetInstance().EventNoviceConditionInfoDic)
    if (mission.Info_Key == SelectedNoviceKey) missions.push_back(key);
  ListSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List], missions,
                    [](EventNoviceSlotUIEntity& slot, const std::string& key) { slot.Show(key); });
}

void EventNoviceUIManager::OnProgress() {
  // Once all missions of a tab are claimed, its header changes only when the tab is selected again.
  if (IsTabClaimed()) return;
  OnRefreshUI();
  SetHeader(*EventNoviceInfoSystem::GetNoviceEventInfo(SelectedNoviceKey));
}

bool EventNoviceUIManager::IsTabClaimed() const {
  for (size_t i = 0; i < ListSlotList.Count(); ++i)
    if (!EventNoviceCheckSystem::IsEventCleared(ListSlotList[i].ConditionInfoKey)) return false;
  return true;
}

void EventNoviceUIManager::SetHeader(const EventNoviceInfo& group) {
  ImageUIic[ImageEnum::Set_Banner].Set(group.Banner_Address);
  TextUIDic[TextEnum::Set_Event_Title].Set(GetWord::Key(group.Name_Language_Key));
  Text& count = TextUIDic[TextEnum::Set_Current_Count];
  if (IsTabClaimed()) return count.Set(GetWord::Key("Lang_Event_Novice_UI_Claim_Complete"));
  const double value = EventNoviceInfoSystem::GetCurrentValue(group.Condition_Type);
  count.Set(group.Condition_Type == EventNoviceConditionEnum::PlayTime
                ? GetWord::Key("Lang_Event_Novice_UI_Current_N_Minutes",
                               {EventNoviceInfoSystem::GetGoalText(group.Condition_Type, value)})
                : GetWord::Key("Lang_Event_Novice_UI_Current_N", {GetWord::ShortNumber(value)}));
}

void EventNoviceUIManager::OnEventClaimButtonClick(const std::string& missionKey) {
  const std::optional<ItemList> reward = EventNoviceRecordSystem::OnClaim(missionKey);
  if (!reward) return;
  Alert::ItemGet::ToastList(*reward);
  OnRefreshUI();
}

}  // namespace Tessera
