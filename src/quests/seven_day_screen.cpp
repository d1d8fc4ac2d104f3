#include "quests/seven_day_screen.h"

#include <algorithm>
#include <iterator>
#include <ranges>

#include "account/title/server_time.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"
#include "quests/quest_info.h"
#include "quests/seven_day_quests.h"

namespace Tessera {

namespace {

constexpr size_t kMaxQuestsOfADay = 11;

}  // namespace

// --- Entries

void SevenDayQuestListSlotUIEntity::Show(std::string_view questKey) {
  const SevenDayQuestInfo& info = QuestSevenDayInfoSystem::GetSevenDayQuestInfo(questKey);
  if (QuestKey != questKey) {
    QuestKey = questKey;
    TextUIDic[TextEnum::Set_Quest_Name].Set(
        QuestNameText(info.Name_Language_Key, info.Condition_Target_Type, info.Conditon_Count));
    ShowPackLook(info.Reward_Item_Pack_Key, ImageUIic[ImageEnum::Set_Reward_Item_Icon],
                 ImageUIic[ImageEnum::Set_Reward_Ground], TextUIDic[TextEnum::Set_Reward_Amount]);
  }
  const double count = QuestSevenDayGoalSystem::GetCurrentCount(questKey);
  ImageUIic[ImageEnum::Set_Progress_Gauge].SetFill(count / std::max(1, info.Conditon_Count));
  TextUIDic[TextEnum::Set_Progress_Count].Set(
      QuestNumberText(info.Condition_Target_Type, count) + "/" +
      QuestNumberText(info.Condition_Target_Type, info.Conditon_Count));
  QuestSevenDayGoalSystem::OnCheckGoalAndSetClear(questKey);
  ButtonUIDic[ButtonEnum::Claim_Button].SetInteractable(QuestSevenDayCheckSystem::IsGoal(questKey));
  GetObjectUIDic[GetObjectEnum::Get_Layer_Claimed].SetActive(
      QuestSevenDayCheckSystem::IsClaimedAndClear(questKey));
}

void SevenDayQuestBonusSlotUIEntity::Show(std::string_view bonusKey) {
  BonusKey = bonusKey;
  const SevenDayQuestBonusInfo& info = QuestSevenDayInfoSystem::GetSevenDayQuestBonusInfo(bonusKey);
  TextUIDic[TextEnum::Set_Bonus_Point].Set(std::to_string(info.Clear_Point));
  ShowPackLook(info.Reward_Item_Pack_Key, ImageUIic[ImageEnum::Set_Item_Icon],
               ImageUIic[ImageEnum::Set_Ground], TextUIDic[TextEnum::Set_Item_Amount]);
  const bool isClaimed = QuestSevenDayCheckSystem::IsClaimedBonus(bonusKey);
  GetObjectUIDic[GetObjectEnum::Get_Claimed_Layer].SetActive(isClaimed);
  GetObjectUIDic[GetObjectEnum::Get_Particle].SetActive(!isClaimed &&
                                                        QuestSevenDayCheckSystem::IsPossibleBonus(bonusKey));
}

// --- The screen

void SevenDayQuestUIManager::OnInit() {
  SetKeyTexts(*this);
  for (const ButtonEnum button : {ButtonEnum::BlackWall, ButtonEnum::Button_Close})
    ButtonUIDic[button].OnClick.Add({this, &SevenDayQuestUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_All_Claim].OnClick.Add(
      {this, &SevenDayQuestUIManager::OnAllClaimButtonClick});

  SetSlots();
}

void SevenDayQuestUIManager::SetSlots() {
  using Tab = SevenDayQuestTabSlotUIEntity;
  TabSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Days],
      std::views::iota(1, SettingSTO::SevenDayQuestTotalDays + 1), [this](Tab& slot, int day) {
        slot.TextUIDic[Tab::TextEnum::Set_Day].Set(GetWord::Key("Lang_Default_N_Day", {std::to_string(day)}));
        slot.ButtonUIDic[Tab::ButtonEnum::Button_Tab].OnClick.Add([this, day] { OnSelectTab(day); });
      });
  QuestSlotList.OnMade = [this](SevenDayQuestListSlotUIEntity& slot) {
    SetKeyTexts(slot);
    slot.ButtonUIDic[SevenDayQuestListSlotUIEntity::ButtonEnum::Claim_Button].OnClick.Add(
        [this, &slot] { OnClaimButtonClick(std::string(slot.QuestKey)); });
  };
  QuestSlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Quest_List], kMaxQuestsOfADay);
  BonusSlotList.OnMade = [this](SevenDayQuestBonusSlotUIEntity& slot) {
    slot.ButtonUIDic[SevenDayQuestBonusSlotUIEntity::ButtonEnum::Button_Claim].OnClick.Add(
        [this, &slot] { OnBonusButtonClick(slot.BonusKey); });
  };
}

void SevenDayQuestUIManager::OnOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice()) return;
  if (QuestSevenDayCheckSystem::IsOverEndDay()) return;
  OnSelectTab(SelectedTabDay > 0 ? SelectedTabDay : QuestSevenDayRecordSystem::GetCurrentPlayDay());
  ShowScreen(*this);
}

void SevenDayQuestUIManager::OnCloseUI() {
  HideScreen(*this);
}

void SevenDayQuestUIManager::OnSelectTab(int day) {
  if (TimerCompareSystem::IsClockOffAndNotice()) return OnCloseUI();
  if (!QuestSevenDayCheckSystem::IsDayCome(day))
    return Alert::FlowNotice::Key("Lang_Seven_Day_Quest_UI_Alert_Day_Not_Come");
  QuestSevenDayStartSystem::OnCheckSetDay();  // the day may have come while the screen was open
  SelectedTabDay = day;
  questKeys_.clear();
  for (const auto& [key, info] : SevenDayQuestSTO::GetInstance().InfoDic)
    if (info.Day == day) questKeys_.push_back(key);
  OnRefreshUI();
  if (auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Quest_Scroll_View].Get<ScrollView>())
    scroll->SetPosition({0, 1});
}

void SevenDayQuestUIManager::OnNewDay() {
  QuestSevenDayStartSystem::OnCheckSetDay();
  QuestSevenDayCheckSystem::IsOverEndDay() ? OnCloseUI() : OnRefreshUI();
}

void SevenDayQuestUIManager::OnProgress() {
  QuestSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Quest_List], questKeys_,
                     [](SevenDayQuestListSlotUIEntity& slot, const std::string& key) { slot.Show(key); });
  ButtonUIDic[ButtonEnum::Button_All_Claim].SetInteractable(
      std::ranges::any_of(questKeys_, [](const std::string& key) {
        return !QuestSevenDayCheckSystem::IsClaimedAndClear(key) && QuestSevenDayCheckSystem::IsGoal(key);
      }));
}

void SevenDayQuestUIManager::OnRefreshUI() {
  ShowAsWhole(Object());
  using Tab = SevenDayQuestTabSlotUIEntity;
  for (int day = 1; day <= SettingSTO::SevenDayQuestTotalDays; ++day) {
    auto& marks = TabSlotList[size_t(day - 1)].GetObjectUIDic;
    marks[Tab::GetObjectEnum::Get_Active].SetActive(day == SelectedTabDay);
    marks[Tab::GetObjectEnum::Get_Closed].SetActive(!QuestSevenDayCheckSystem::IsDayCome(day));
  }
  OnProgress();
  OnRefreshBonusUI();
  TextUIDic[TextEnum::Set_Remain_Time].Set(
      GetWord::Key("Lang_Seven_Day_Quest_UI_Remain_Time_N",
                   {GetDateTime::GetSecondsToDayHmsOrHms(QuestSevenDayRecordSystem::GetEndDateTime())}));
}

void SevenDayQuestUIManager::OnRefreshBonusUI() {
  constexpr int kMost = SettingSTO::SevenDayQuestBonusPointMax;
  const int points = QuestSevenDayRecordSystem::GetClearBonusPoint();
  if (auto* slider = GetObjectUIDic[GetObjectEnum::Get_Bonus_Slider].Get<Slider>())
    slider->Set(double(points) / kMost);
  TextUIDic[TextEnum::Set_Quest_Clear_Point].Set(GetWord::Key(
      "Lang_Seven_Day_Quest_UI_Quest_Point_N_N", {std::to_string(points), std::to_string(kMost)}));
  BonusSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Bonus],
                     SevenDayQuestSTO::GetInstance().BonusDic,
                     [](SevenDayQuestBonusSlotUIEntity& slot, const auto& row) { slot.Show(row.first); });
}

// --- Rewards

void SevenDayQuestUIManager::OnClaimButtonClick(std::string_view questKey) {
  const std::optional<ItemList> items = QuestSevenDayClaimSystem::OnClaim(questKey);
  OnRefreshUI();
  if (items) Alert::ItemGet::ToastList(*items);
}

void SevenDayQuestUIManager::OnAllClaimButtonClick() {
  ItemList all;
  for (const std::string& key : questKeys_)
    if (std::optional<ItemList> items = QuestSevenDayClaimSystem::OnClaim(key))
      std::ranges::move(*items, std::back_inserter(all));
  OnRefreshUI();
  if (!all.empty()) Alert::ItemGet::ToastPop(all);
}

void SevenDayQuestUIManager::OnBonusButtonClick(std::string_view bonusKey) {
  const std::optional<ItemList> items = QuestSevenDayClaimSystem::OnClaimBonus(bonusKey);
  OnRefreshBonusUI();
  if (items) Alert::ItemGet::ToastList(*items);
}

}  // namespace Tessera
