#include "growth/abilities/ability_screen.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "growth/classes/class_grades.h"
#include "growth/classes/class_tab.h"
#include "items/item_holdings.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/world_manager.h"
#include "quests/growth_alarms.h"
#include "quests/new_icons.h"
#include "quests/padlocks.h"
#include "quests/unlocks.h"
#include "stats/player_level.h"

namespace Tessera {

using ButtonEnum = AbilityInventoryUIManager::ButtonEnum;
using TextEnum = AbilityInventoryUIManager::TextEnum;
using ImageEnum = AbilityInventoryUIManager::ImageEnum;
using GetObjectEnum = AbilityInventoryUIManager::GetObjectEnum;
using SlotContentEnum = AbilityInventoryUIManager::SlotContentEnum;
using TabContentEnum = AbilityInventoryUIManager::TabContentEnum;

namespace {

struct CountButton {
  ButtonEnum button;
  int count;
};
constexpr CountButton kCountButtons[] = {{ButtonEnum::Button_Gold_Up_Per_1, 1},
                                         {ButtonEnum::Button_Gold_Up_Per_10, 10},
                                         {ButtonEnum::Button_Gold_Up_Per_100, 100}};

const TabGroup<TabContentEnum>::Row kTabs[] = {
    {ButtonEnum::Tab_Gold_Button, TabContentEnum::Tab_Content_Gold, ImageEnum::Set_Gold_Button_Active},
    {ButtonEnum::Tab_Stat_Point_Button, TabContentEnum::Tab_Content_Stat_Point,
     ImageEnum::Set_Stat_Point_Button_Active},
    {ButtonEnum::Tab_Class_Challenge_Button, TabContentEnum::Tab_Content_Class_Challenge,
     ImageEnum::Set_Class_Challenge_Button_Active},
    {ButtonEnum::Tab_Button_Artifact, TabContentEnum::Tab_Content_Artifact,
     ImageEnum::Set_Artifact_Button_Active},
    {ButtonEnum::Tab_Button_Slate, TabContentEnum::Tab_Content_Slate, ImageEnum::Set_Slate_Button_Active},
    {ButtonEnum::Tab_Button_Partner, TabContentEnum::Tab_Content_Partner,
     ImageEnum::Set_Partner_Button_Active}};

int64_t StatPoints() {
  return ItemGetInventorySystem::GetItemAmount("Item_Stat_Point");
}

}  // namespace

ScrollView* AbilityInventoryUIManager::ListOf(bool isOfPoints) {
  return GetObjectUIDic[isOfPoints ? GetObjectEnum::Get_Stat_Point_Scroll_View
                                   : GetObjectEnum::Get_Gold_Scroll_View]
      .Get<ScrollView>();
}

// --- Building

void AbilityInventoryUIManager::OnInit() {
  SetKeyTexts(*this);
  SetButtons();
  SetSlots();
  SetPages();
  SetDots();
}

void AbilityInventoryUIManager::SetButtons() {
  Button& levelUp = ButtonUIDic[ButtonEnum::Set_Level_Up_Button];
  levelUp.OnClick.Add([this] { AbilityInventoryOnButtonSys.OnLevelUpButton(); });
  ButtonExtension::OnSetNeed(levelUp, AbilityInventoryOnButtonSystem::MissingForLevelUp);
  ButtonExtension::OnAddButtonRepeat(levelUp);
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { TabSys.OnTabChange(tab); });
  Padlocks::Add(ButtonUIDic[ButtonEnum::Tab_Button_Partner], "Partner");

  for (const CountButton& choice : kCountButtons)
    ButtonUIDic[choice.button].OnClick.Add([this, choice] { GoldUpgradePerCountSys.OnChoose(choice.count); });
  Button& reset = ButtonUIDic[ButtonEnum::Button_Stat_Point_Reset];
  reset.OnClick.Add([this] { StatPointResetButtonUISys.OnResetButtonClick(); });
  ButtonExtension::OnSetNeed(reset, StatPointResetButtonUISystem::MissingForReset);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &AbilityInventoryUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Tip_Character", Speaker::Bardo); });
}

void AbilityInventoryUIManager::SetSlots() {
  using OnPress = void (AbilityInventoryOnButtonSystem::*)(std::string_view);
  const auto build = [this](const OrderedMap<std::string, AbilityInfo>& rows, SlotContentEnum list,
                            GetObjectEnum scroll, OnPress onPress, auto& slots) {
    for (const auto& [key, info] : rows) {
      auto& slot = SlotUISystem::GetSlotToContent<AbilityInventorySlotUIEntity>(SlotContentUIDic[list]);
      slot.OnInit(key, info, [this, &slot] { GoldUpgradePerCountSys.OnRefused(slot); });
      slots[key] = &slot;
      Button& button = slot.UpgradeButton();
      button.OnClick.Add([this, onPress, &slot] { (AbilityInventoryOnButtonSys.*onPress)(slot.AbilityKey); });
      ButtonExtension::OnAddButtonRepeat(button, GetObjectUIDic[scroll].Get<ScrollView>());
    }
  };
  const AbilitySTO& table = AbilitySTO::GetInstance();
  build(table.GoldUpDic, SlotContentEnum::Slot_Content_Gold, GetObjectEnum::Get_Gold_Scroll_View,
        &AbilityInventoryOnButtonSystem::OnGoldAbilityUpgradeButton, GoldSlotEntityDic);
  build(table.StatPointUpDic, SlotContentEnum::Slot_Content_Stat_Point,
        GetObjectEnum::Get_Stat_Point_Scroll_View,
        &AbilityInventoryOnButtonSystem::OnStatPointAbilityUpgradeButton, StatPointSlotEntityDic);
}

// Subjects with a tab of their own. The tabs are hidden by now, so that a page first wakes when it is shown.
void AbilityInventoryUIManager::SetPages() {
  SlotUISystem::GetSlotToContent<AbilityClassTabUIEntity>(
      TabContentUIDic[TabContentEnum::Tab_Content_Class_Challenge])
      .OnInit();
  ArtifactInventorySetSys = &SlotUISystem::GetSlotToContent<ArtifactInventorySetSystem>(
      TabContentUIDic[TabContentEnum::Tab_Content_Artifact]);
  ArtifactInventorySetSys->OnInit();
  PartnerUIMgr =
      &SlotUISystem::GetSlotToContent<PartnerUIManager>(TabContentUIDic[TabContentEnum::Tab_Content_Partner]);
  PartnerUIMgr->OnInit();
}

void AbilityInventoryUIManager::SetDots() {
  using enum NewIconObjectEnum;
  const auto add = [this](ButtonEnum button, NewIconObjectEnum dot, NewIcon::Question chance,
                          TabContentEnum page) {
    ButtonExtension::OnAddNewIconArea(ButtonUIDic[button], {.dot = dot,
                                                            .way = GlobalMenu_Ability,
                                                            .chance = std::move(chance),
                                                            .isThere = WhileShown(TabContentUIDic[page])});
  };
  const auto canBuyIn = [](const auto& slots, int levels) {
    return [&slots, levels] {
      return std::ranges::any_of(slots, [levels](const auto& row) { return row.second->CanBuy(levels); });
    };
  };
  // Gold for one level is there again a moment after all was spent.
  add(ButtonEnum::Tab_Gold_Button, GlobalMenu_Ability_Tab_Gold, canBuyIn(GoldSlotEntityDic, 10),
      TabContentEnum::Tab_Content_Gold);
  add(ButtonEnum::Tab_Stat_Point_Button, GlobalMenu_Ability_Tab_Statpoint,
      canBuyIn(StatPointSlotEntityDic, 1), TabContentEnum::Tab_Content_Stat_Point);
  add(ButtonEnum::Tab_Class_Challenge_Button, GlobalMenu_Ability_Tab_Class,
      AbilityClassGradeCheckSystem::IsChallengeOpen, TabContentEnum::Tab_Content_Class_Challenge);
  add(ButtonEnum::Tab_Button_Artifact, GlobalMenu_Ability_Tab_Artifact, AlarmArtifactSystem::CanMerge,
      TabContentEnum::Tab_Content_Artifact);
  add(ButtonEnum::Tab_Button_Partner, GlobalMenu_Ability_Tab_Partner, AlarmPartnerSystem::CanRaise,
      TabContentEnum::Tab_Content_Partner);
  ButtonExtension::OnAddNewIconArea(
      ButtonUIDic[ButtonEnum::Set_Level_Up_Button],
      {.dot = Levelup_Button, .way = GlobalMenu_Ability, .chance = PlayerLevelSystem::IsLevelUp});
  for (const auto* slots : {&GoldSlotEntityDic, &StatPointSlotEntityDic})
    for (const auto& [key, slot] : *slots)
      if (const auto dot = EnumFromName<NewIconObjectEnum>(key))
        ButtonExtension::OnAddNewIconArea(
            slot->UpgradeButton(), {.dot = *dot, .chance = [slot = slot] { return slot->CanBuyNow(); }});
}

// --- Opening and closing

void AbilityInventoryUIManager::OnOpenUI() {
  ShowMenu(*this, GlobalMenuUIManager::ButtonEnum::AbilityUI_Button);
  TabSys.OnTabChange(TabContentEnum::Tab_Content_Gold);
  LevelAreaSettingUISys.OnRefreshUI();
  LevelAreaSettingUISys.OnStartLevelMonitoring();
}

void AbilityInventoryUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  HideMenu(*this, GlobalMenuUIManager::ButtonEnum::AbilityUI_Button);
  LevelAreaSettingUISys.OnStopMonitoring();
}

void AbilityInventoryUIManager::AbilityInventoryUITabSystem::OnTabChange(TabContentEnum tab) {
  using enum TabContentEnum;
  if (tab == Tab_Content_Partner && OpenCheckSystem::IsNotYetOpenAndNotice("Partner")) return;

  screen_.tabs_.Choose(tab);
  if (tab == Tab_Content_Slate) return;  // there is nothing on it yet
  screen_.SlotContentUIDic[SlotContentEnum::Slot_Content_LevelUp].SetActive(tab == Tab_Content_Gold ||
                                                                            tab == Tab_Content_Stat_Point);
  screen_.GoldUpgradePerCountSys.OnSetGoldPerUpgradeButtonSelectUpdate();
  if (tab == Tab_Content_Gold) {
    screen_.OnRefreshGoldAbilityInventory();
    screen_.ScrollToPayable(false);
    screen_.GoldUpgradePerCountSys.OnOpenList();
  } else if (tab == Tab_Content_Stat_Point) {
    screen_.OnRefreshStatPointAbilityInventory();
    screen_.OnHasStatpointAmountUIChange();
    screen_.ScrollToPayable(true);
    screen_.GoldUpgradePerCountSys.OnOpenList();
  } else if (tab == Tab_Content_Artifact) {
    screen_.OnRefreshArtifactUI();
  } else if (tab == Tab_Content_Partner) {
    screen_.PartnerUIMgr->OnOpenUI();
  }
}

bool AbilityInventoryUIManager::IsInSight(const AbilityInventorySlotUIEntity& slot) {
  const ScrollView* list = ListOf(!slot.IsGold());
  return !list || ScrollRectExtension::IsInSight(*list, slot.Object());
}

void AbilityInventoryUIManager::ScrollToPayable(bool isOfPoints) {
  constexpr double kMiddle = .5;
  SceneObject* first = nullptr;
  for (const auto& [key, slot] : isOfPoints ? StatPointSlotEntityDic : GoldSlotEntityDic) {
    if (!slot->CanBuy(1)) continue;
    if (IsInSight(*slot)) return;
    if (!first) first = &slot->Object();
  }
  if (first) ScrollRectExtension::ScrollToCore(*ListOf(isOfPoints), *first, kMiddle);
}

// --- Rows

void AbilityInventoryUIManager::OnRefreshGoldAbilityInventory(std::string_view abilityKey) {
  for (const auto& [key, slot] : GoldSlotEntityDic)
    if (abilityKey.empty() || key == abilityKey) slot->OnRefresh(UpgradePerCount);
}

void AbilityInventoryUIManager::OnRefreshStatPointAbilityInventory(std::string_view abilityKey) {
  for (const auto& [key, slot] : StatPointSlotEntityDic)
    if (abilityKey.empty() || key == abilityKey) slot->OnRefresh(PointsPerCount);
}

void AbilityInventoryUIManager::OnHasStatpointAmountUIChange() {
  const int64_t points = StatPoints();
  TextUIDic[TextEnum::Set_Stat_Point_Amount].Set(
      GetWord::Key("Lang_Ability_Inventory_UI_Goods_Statpoint", {std::to_string(points)}));
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::OnChoose(int count) {
  Ask({.chosen = count, .isLooking = true});
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::OnUpgradePerChange(int count) {
  Ask({.chosen = wishes_[IsOfPoints()].chosen, .guided = count});
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::OnGuideGoalReached() {
  for (const bool isOfPoints : {false, true})
    if (std::exchange(wishes_[isOfPoints].guided, 0) > 0) Fall(isOfPoints);
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::OnOpenList() {
  Wish wish = wishes_[IsOfPoints()];
  wish.isLooking = false;
  Ask(wish);
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::OnBought(
    const AbilityInventorySlotUIEntity& slot) {
  wishes_[!slot.IsGold()].isLooking = false;
  // Who holds the button goes on in smaller steps until nothing is left to pay with.
  Fall(!slot.IsGold(), UpdateManager::GetInstance().IsButtonRepeatPlay ? &slot : nullptr);
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::OnRefused(
    const AbilityInventorySlotUIEntity& slot) {
  wishes_[!slot.IsGold()].isLooking = false;
  Fall(!slot.IsGold(), &slot);
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::Ask(Wish wish) {
  wishes_[IsOfPoints()] = wish;
  Show(IsOfPoints(), wish.Count());
  OnRefresh();
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::Fall(bool isOfPoints,
                                                                const AbilityInventorySlotUIEntity* payer) {
  const Wish& wish = wishes_[isOfPoints];
  if (wish.isLooking) return;
  int count = std::min(CountOf(isOfPoints), wish.Count());
  while (count > 1 && !CanPay(isOfPoints, count, payer)) count /= 10;
  Show(isOfPoints, count);
}

bool AbilityInventoryUIManager::GoldUpgradePerCountSystem::CanPay(bool isOfPoints, int count,
                                                                  const AbilityInventorySlotUIEntity* payer) {
  if (payer) return payer->CanBuy(count);
  return std::ranges::any_of(
      isOfPoints ? screen_.StatPointSlotEntityDic : screen_.GoldSlotEntityDic,
      [&](const auto& row) { return row.second->CanBuy(count) && screen_.IsInSight(*row.second); });
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::Show(bool isOfPoints, int count) {
  if (count == CountOf(isOfPoints)) return;
  CountOf(isOfPoints) = count;
  OnSetGoldPerUpgradeButtonSelectUpdate();
  isOfPoints ? screen_.OnRefreshStatPointAbilityInventory() : screen_.OnRefreshGoldAbilityInventory();
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::OnSetGoldPerUpgradeButtonSelectUpdate() {
  for (const CountButton& choice : kCountButtons)
    screen_.ButtonUIDic[choice.button].SetInteractable(choice.count != CountOf(IsOfPoints()));
}

// --- The player's card

void AbilityInventoryUIManager::LevelAreaSettingUISystem::OnRefreshUI() {
  screen_.TextUIDic[TextEnum::Set_Lang_Ability_Inventory_UI_My_Level].Set(GetWord::Key(
      "Lang_Ability_Inventory_UI_My_Level", {std::to_string(GetData::PlayerTitleData()->Level)}));
}

void AbilityInventoryUIManager::LevelAreaSettingUISystem::OnStartLevelMonitoring() {
  shownPower_ = 0;
  RestartRoutine(levelHandle_, FollowPlayer(), &screen_);
}

Routine AbilityInventoryUIManager::LevelAreaSettingUISystem::FollowPlayer() {
  for (;;) {
    ShowExp();
    ShowBattlePower();
    screen_.GoldUpgradePerCountSys.OnRefresh();
    co_await Seconds(.3);
  }
}

void AbilityInventoryUIManager::LevelAreaSettingUISystem::ShowExp() {
  const double share = PlayerLevelSystem::GetExpGaugeFillAmount();
  screen_.ImageUIic[ImageEnum::Set_Level_Gauge].SetFill(share);
  const int hundredths = int(std::floor(share * 10000 + 1e-4));  // never full before it is
  const std::string fraction = std::to_string(100 + hundredths % 100).substr(1);
  screen_.TextUIDic[TextEnum::Set_Lang_Ability_Inventory_UI_Exp_Per].Set(
      GetWord::Key("Lang_Ability_Inventory_UI_Exp_Per", {std::to_string(hundredths / 100) + "." + fraction}));
}

void AbilityInventoryUIManager::LevelAreaSettingUISystem::ShowBattlePower() {
  const PlayerEntity* player = WorldManager::GetInstance().PlayerEnt;
  const double power = player ? player->BattleDataUse.BattlePower : 0;
  if (power == shownPower_) return;
  screen_.TextUIDic[TextEnum::Set_Battle_Power].Set(
      GetWord::Key("Lang_Battle_Power_UI_Power", {GetWord::ShortNumber(power)}));
  Text& gain = screen_.TextUIDic[TextEnum::Set_Battle_Power_Gain];
  gain.SetActive(false);
  if (shownPower_ > 0 && power > shownPower_) {
    gain.Set(GetWord::Key("Lang_Default_UI_Plus_N", {GetWord::ShortNumber(power - shownPower_)}));
    gain.SetActive(true);
  }
  shownPower_ = power;
}

}  // namespace Tessera
