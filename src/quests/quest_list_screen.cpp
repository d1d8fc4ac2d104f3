#include "quests/quest_list_screen.h"

#include <algorithm>

#include "account/title/server_time.h"
#include "core/data/custom_log.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/scene_object.h"
#include "items/ad_pass.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"
#include "quests/achievements.h"
#include "quests/daily_quests.h"
#include "quests/quest_info.h"
#include "quests/quest_tracker.h"
#include "shop/ad_rewards.h"

namespace Tessera {

using ButtonEnum = QuestListUIManager::ButtonEnum;
using TextEnum = QuestListUIManager::TextEnum;
using TabContentEnum = QuestListUIManager::TabContentEnum;
using State = QuestListSlotUIEntity::State;

namespace {

const TabGroup<TabContentEnum>::Row kTabs[] = {{ButtonEnum::Tab_Daily, TabContentEnum::Tab_Content_Daily,
                                                QuestListUIManager::GetObjectEnum::Get_Tab_Daily},
                                               {ButtonEnum::Tab_Achieve, TabContentEnum::Tab_Content_Achieve,
                                                QuestListUIManager::GetObjectEnum::Get_Tab_Achieve}};

State StateOfDaily(std::string_view questKey) {
  const QuestCheckData* quest = QuestDailySystem::GetDailyQuestData(questKey);
  if (!quest || !quest->IsClear) return State::Open;
  if (!quest->IsClaim) return State::Ready;
  return quest->IsAdClaim ? State::Done : State::AdLeft;
}

bool IsAnyDailyReady() {
  return std::ranges::any_of(QuestDailySTO::GetInstance().InfoDic,
                             [](const auto& row) { return StateOfDaily(row.first) == State::Ready; });
}

bool IsAnyAchievementReady() {
  return std::ranges::any_of(QuestAchieveSTO::GetInstance().InfoDic, [](const auto& row) {
    return QuestAchieveSystem::IsClearAchieveQuest(row.first);
  });
}

void ShowAchievement(std::string_view questKey, QuestListSlotUIEntity& slot) {
  if (QuestAchieveSystem::IsMaxLevel(questKey)) {
    slot.ShowProgress(1, GetWord::Key("Lang_Default_UI_Max"), State::Open);
    slot.ImageUIic[QuestListSlotUIEntity::ImageEnum::Set_Progress_Gauge].Set("Kit/Gauge_Red");
  } else {
    const QuestConditionTargetEnum target =
        QuestDataInfoSystem::GetAchieveInfo(questKey)->Condition_Target_Type;
    const double count = QuestAchieveSystem::GetAchieveQuestCurrentCount(questKey),
                 goal = QuestAchieveSystem::GetAchieveQuestConditionCount(questKey);
    slot.ShowProgress(count / goal, QuestNumberText(target, count) + " / " + QuestNumberText(target, goal),
                      QuestAchieveSystem::IsClearAchieveQuest(questKey) ? State::Ready : State::Open);
  }
  slot.TextUIDic[QuestListSlotUIEntity::TextEnum::Set_Quest_Level].Set(
      GetWord::Key("Lang_Default_UI_Lv_Dot", {std::to_string(QuestAchieveSystem::GetQuestLevel(questKey))}));
}

}  // namespace

void ShowQuestDots(NewIconObjectEnum tab) {
  const QuestListUIManager* list = FindScreen<QuestListUIManager>();
  if (!list || list->IsOpenUI()) return;
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  dots.OnShow(tab);
  dots.OnShow(NewIconObjectEnum::MainIconQuest);
}

// --- Rows

void QuestListSlotUIEntity::OnInit(std::string_view name, std::string_view rewardPack,
                                   std::string_view adPack) {
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Quest_Name].Set(name);
  ShowPackLook(rewardPack, ImageUIic[ImageEnum::Set_Reward_Item_Icon],
               ImageUIic[ImageEnum::Set_Reward_Ground], TextUIDic[TextEnum::Set_Reward_Amount]);
  TextUIDic[TextEnum::Set_Reward_Amount].Set(std::to_string(ItemPackSystem::GetFirstItemAmount(rewardPack)));
  if (adPack.empty()) return;
  ImageUIic[ImageEnum::Set_Ad_Reward_Item_Icon].Set(ItemPackSystem::GetFirstItemIcon(adPack));
  TextUIDic[TextEnum::Set_Ad_Reward_Amount].Set(std::to_string(ItemPackSystem::GetFirstItemAmount(adPack)));
}

void QuestListSlotUIEntity::ShowProgress(double share, std::string_view text, State state) {
  ImageUIic[ImageEnum::Set_Progress_Gauge].SetFill(share);
  TextUIDic[TextEnum::Set_Progress_Count].Set(text);
  ButtonUIDic[ButtonEnum::Claim_Button].SetInteractable(state == State::Ready);
  ButtonUIDic[ButtonEnum::Claim_Button].SetActive(state != State::AdLeft);
  ButtonUIDic[ButtonEnum::Ad_Button].SetActive(state == State::AdLeft);
  ImageUIic[ImageEnum::Set_Layer_Claimed].SetActive(state == State::Done);
}

void QuestListDailyBonusSlotUIEntity::OnRefreshUI() {
  const QuestDailyBonusInfo* info = QuestDataInfoSystem::GetDailyBonusInfo(BonusKey);
  if (!info) return;
  const bool isEmpty = QuestDailyBonusSystem::IsClaimOrNew(BonusKey);
  const bool isReady = !isEmpty && QuestDailyBonusSystem::IsClear(BonusKey);
  TextUIDic[TextEnum::Set_Point].Set(std::to_string(info->Clear_Point));
  ImageUIic[ImageEnum::Set_Bonus_Icon].Set(isEmpty   ? info->Open_Icon_Address
                                           : isReady ? info->Clear_Icon_Address
                                                     : info->Close_Icon_Address);
  GetObjectUIDic[GetObjectEnum::Get_Ready].SetActive(isReady);
}

// --- Building

void QuestListUIManager::OnInit() {
  SetButtons();
  SetSlots();
}

void QuestListUIManager::SetButtons() {
  for (const ButtonEnum button : {ButtonEnum::BlackWall, ButtonEnum::Button_Close})
    ButtonUIDic[button].OnClick.Add({this, &QuestListUIManager::OnCloseUI});
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { OnTabChange(tab); });
  const struct {
    ButtonEnum button;
    bool (*isAnyReady)();
    int (*claimAll)();
    ButtonEnum tab;
    NewIconObjectEnum dot;
  } claims[] = {
      {ButtonEnum::Button_Daily_All_Claim, IsAnyDailyReady, QuestDailyAllClaimSystem::OnAllClaim,
       ButtonEnum::Tab_Daily, NewIconObjectEnum::Quest_Daily_Tab},
      {ButtonEnum::Button_Achieve_All_Claim, IsAnyAchievementReady, QuestAchieveAllClaimSystem::OnAllClaim,
       ButtonEnum::Tab_Achieve, NewIconObjectEnum::Quest_Archive_Tab}};
  for (const auto& claim : claims) {
    ButtonUIDic[claim.button].OnClick.Add(
        [this, claim] { OnAllClaimButtonClick(claim.button, claim.claimAll); });
    ButtonExtension::OnSetNeed(ButtonUIDic[claim.button], [isAnyReady = claim.isAnyReady] {
      return isAnyReady() ? "" : "Lang_Quest_Already_All_Claimed";
    });
    ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[claim.tab], claim.dot);
  }

  const std::pair<TextEnum, std::string_view> texts[] = {
      {TextEnum::Set_Lang_Quest_List_UI_Tab_Daily, "Lang_Quest_List_UI_Tab_Daily"},
      {TextEnum::Set_Lang_Quest_List_UI_Tab_Achieve, "Lang_Quest_List_UI_Tab_Achieve"},
      {TextEnum::Set_Lang_Quest_List_UI_Button_All_Claim, "Lang_Quest_List_UI_Button_All_Claim"},
      {TextEnum::Set_Lang_Quest_List_UI_Button_All_Claim_2, "Lang_Quest_List_UI_Button_All_Claim"}};
  for (const auto& [label, key] : texts) TextUIDic[label].Set(GetWord::Key(key));
}

QuestListSlotUIEntity& QuestListUIManager::AddSlot(SlotContentEnum list,
                                                   void (QuestListUIManager::*onClaim)(std::string_view),
                                                   SlotDic& slots, const std::string& questKey) {
  auto& slot = SlotUISystem::GetSlotToContent<QuestListSlotUIEntity>(SlotContentUIDic[list]);
  slots[questKey] = &slot;
  Button& claim = slot.ButtonUIDic[QuestListSlotUIEntity::ButtonEnum::Claim_Button];
  claim.OnClick.Add([this, onClaim, questKey] { (this->*onClaim)(questKey); });
  ButtonExtension::OnAddClickSound(claim, "Sound_Item_Upgrade");
  return slot;
}

void QuestListUIManager::SetSlots() {
  for (const auto& [key, info] : QuestDailySTO::GetInstance().InfoDic) {
    auto& slot = AddSlot(SlotContentEnum::Slot_Content_Daily, &QuestListUIManager::OnDailyClaimButtonClick,
                         DailySlotDic, key);
    slot.OnInit(QuestDataInfoSystem::GetDailyQuestNameText(key), info.Reward_Item_Pack_Key,
                info.Ad_Reward_Pack_Key);
    slot.ButtonUIDic[QuestListSlotUIEntity::ButtonEnum::Ad_Button].OnClick.Add(
        [this, key = key] { OnAdClaimButtonClick(key); });
  }
  for (const auto& [key, info] : QuestAchieveSTO::GetInstance().InfoDic)
    AddSlot(SlotContentEnum::Slot_Content_Achieve, &QuestListUIManager::OnAchieveClaimButtonClick,
            AchieveSlotDic, key)
        .OnInit(QuestDataInfoSystem::GetAchieveQuestNameText(key), info.Reward_Item_Pack_Key);
  for (const auto& [key, info] : QuestDailySTO::GetInstance().BonusDic) {
    auto& slot = SlotUISystem::GetSlotToContent<QuestListDailyBonusSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Daily_Bonus]);
    slot.BonusKey = key;
    DailyBonusSlotDic[key] = &slot;
    slot.ButtonUIDic[QuestListDailyBonusSlotUIEntity::ButtonEnum::Button_Claim].OnClick.Add(
        [this, key = key] { OnDailyBonusClaimButtonClick(key); });
  }
}

// --- Opening and closing

void QuestListUIManager::OnOpenUI() {
  QuestTracker::SetInTutorial(QuestConditionTargetEnum::Ui_Quest);
  if (TimerCompareSystem::IsClockOffAndNotice()) return;
  OnTabChange(TabContentEnum::Tab_Content_Daily);
  ShowScreen(*this);
}

void QuestListUIManager::OnCloseUI() {
  HideScreen(*this);
}

void QuestListUIManager::OnTabChange(TabContentEnum tab) {
  tabs_.Choose(tab);
  OnRefreshUI();
  for (const GetObjectEnum list :
       {GetObjectEnum::Get_Daily_Scroll_View, GetObjectEnum::Get_Achieve_Scroll_View})
    if (auto* scroll = GetObjectUIDic[list].Get<ScrollView>()) scroll->SetPosition({0, 1});
}

void QuestListUIManager::OnRefreshUI() {
  ShowAsWhole(Object());
  const bool isDaily = tabs_.Chosen() == TabContentEnum::Tab_Content_Daily;
  if (!isDaily) {
    for (const auto& [key, slot] : AchieveSlotDic) ShowAchievement(key, *slot);
    return;
  }
  for (const auto& [key, slot] : DailySlotDic) {
    const QuestDailyInfo& info = *QuestDataInfoSystem::GetDailyInfo(key);
    const QuestConditionTargetEnum target = info.Condition_Target_Type;
    const double count = Quest::FromNowOnSystem::GetDataCount(key), goal = info.Conditon_Count;
    slot->ShowProgress(count / goal, QuestNumberText(target, count) + " / " + QuestNumberText(target, goal),
                       StateOfDaily(key));
  }
  for (const auto& [key, slot] : DailyBonusSlotDic) slot->OnRefreshUI();
  const int points = QuestDailyBonusSystem::GetDailyBonusPoint();
  TextUIDic[TextEnum::Set_Daily_Get_Point].Set(
      GetWord::Key("Lang_Quest_List_UI_Daily_Point", {std::to_string(points)}));
  ImageUIic[ImageEnum::Set_Daily_Point_Gauge].SetFill(points * .01);
}

// --- Rewards

void QuestListUIManager::OnDailyClaimButtonClick(std::string_view questKey) {
  const std::optional<ItemList> items = QuestDailySystem::OnClaimReward(questKey);
  OnRefreshUI();
  if (items) Alert::ItemGet::ToastList(*items);
}

void QuestListUIManager::OnAchieveClaimButtonClick(std::string_view questKey) {
  const std::optional<ItemList> items = QuestAchieveSystem::OnClaimToLevelup(questKey);
  OnRefreshUI();
  if (items) Alert::ItemGet::ToastList(*items);
}

void QuestListUIManager::OnDailyBonusClaimButtonClick(std::string_view bonusKey) {
  const std::optional<ItemList> items = QuestDailyBonusSystem::OnClaimed(bonusKey);
  OnRefreshUI();
  if (items) Alert::ItemGet::ToastList(*items);
}

void QuestListUIManager::OnAllClaimButtonClick(ButtonEnum button, int (*claimAll)()) {
  ButtonExtension::OnDelay(ButtonUIDic[button], 3);
  claimAll();
  OnRefreshUI();
}

void QuestListUIManager::OnAdClaimButtonClick(std::string_view questKey) {
  if (QuestAdCheckSystem::IsDailyQuestAdClaimed(questKey)) return;
  if (ItemAdPassSystem::IsHaveAdPass()) return OnSetAdRewardClaim(questKey);
  AdManager::OnShowAd([this, key = std::string(questKey)] { OnSetAdRewardClaim(key); });
}

void QuestListUIManager::OnSetAdRewardClaim(std::string_view questKey) {
  if (QuestAdCheckSystem::IsDailyQuestAdClaimed(questKey))
    return CustomLog::ErrorStop("Bug OnSetAdRewardClaim Error : " + std::string(questKey));
  if (TimerCompareSystem::IsClockOffAndNotice()) return OnCloseUI();
  const std::optional<ItemList> items = QuestAdCheckSystem::OnClaimAdReward(questKey);
  OnRefreshUI();
  if (items) Alert::ItemGet::ToastList(*items);
}

}  // namespace Tessera
