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
  const std::string goal = EventNoviceInfoSystem::GetValueText(type, mission.Condition_Count);
  TextUIDic[TextEnum::Set_Title].Set(GetWord::Key(mission.Name_Language_Key, {goal}));
  TextUIDic[TextEnum::Set_Progress_Count].Set(EventNoviceInfoSystem::GetValueText(type, value) + "/" + goal);
  ImageUIic[ImageEnum::Set_Progress_Gauge].SetFill(value / std::max(1., mission.Condition_Count));
  constexpr size_t kMostRewards = 4;
  ItemSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Reward],
      ItemPackSystem::GetItemPackOriginList(mission.Reward_Key) | std::views::take(kMostRewards),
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
  RestartRoutine(follow_, Follow(), this);
}

void EventNoviceUIManager::OnCloseUI() {
  follow_.Stop();
  HideScreen(*this);
}

void EventNoviceUIManager::OnChangeTab(const std::string& groupKey) {
  SelectedNoviceKey = groupKey;
  const EventNoviceInfo* group = EventNoviceInfoSystem::GetNoviceEventInfo(groupKey);
  if (!group) return;
  ImageUIic[ImageEnum::Set_Banner].Set(group->Banner_Address);
  TextUIDic[TextEnum::Set_Event_Title].Set(GetWord::Key(group->Name_Language_Key));
  if (auto* scroll = GetObjectUIDic[GetObjectEnum::Get_List_Scroll_View].Get<ScrollView>())
    scroll->SetPosition({0, 1});
  OnRefreshUI();
}

// The fight goes on behind the list.
Routine EventNoviceUIManager::Follow() {
  for (;;) {
    co_await Seconds(1);
    OnRefreshUI();
  }
}

void EventNoviceUIManager::OnRefreshUI() {
  using Tab = EventNoviceTabSlotUIEntity;
  for (size_t i = 0; i < TabSlotList.Count(); ++i) {
    Tab& tab = TabSlotList[i];
    tab.GetObjectUIDic[Tab::GetObjectEnum::Get_Active].SetActive(tab.EventKey == SelectedNoviceKey);
  }
  std::vector<std::string> missions;
  for (const auto& [key, mission] : EventSTO::GetInstance().EventNoviceConditionInfoDic)
    if (mission.Info_Key == SelectedNoviceKey) missions.push_back(key);
  ListSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List], missions,
                    [](EventNoviceSlotUIEntity& slot, const std::string& key) { slot.Show(key); });

  Text& count = TextUIDic[TextEnum::Set_Current_Count];
  if (std::ranges::all_of(missions, EventNoviceCheckSystem::IsEventCleared))
    return count.Set(GetWord::Key("Lang_Event_Novice_UI_Claim_Complete"));
  const auto type = EventNoviceInfoSystem::GetNoviceEventInfo(SelectedNoviceKey)->Condition_Type;
  const std::string value =
      EventNoviceInfoSystem::GetValueText(type, EventNoviceInfoSystem::GetCurrentValue(type));
  count.Set(GetWord::Key(type == EventNoviceConditionEnum::PlayTime ? "Lang_Event_Novice_UI_Current_N_Minutes"
                                                                    : "Lang_Event_Novice_UI_Current_N",
                         {value}));
}

void EventNoviceUIManager::OnEventClaimButtonClick(const std::string& missionKey) {
  const std::optional<ItemList> reward = EventNoviceRecordSystem::OnClaim(missionKey);
  if (!reward) return;
  Alert::ItemGet::ToastList(*reward);
  OnRefreshUI();
}

}  // namespace Tessera
