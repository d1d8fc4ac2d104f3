#include "growth/abilities/ability_screen.h"

#include <algorithm>
#include <cstdio>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/world_manager.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/run_data.h"
#include "growth/classes/class_tab.h"
#include "growth/relics/artifact_table.h"
#include "items/item_holdings.h"
#include "mainscreen/global_menu.h"
#include "quests/ability_alarms.h"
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

// --- Building

void AbilityInventoryUIManager::OnInit() {
  SetKeyTexts(*this);
  SetButtons();
  SetSlots();
  SetPages();
}

void AbilityInventoryUIManager::SetButtons() {
  Button& levelUp = ButtonUIDic[ButtonEnum::Set_Level_Up_Button];
  levelUp.OnClick.Add([this] { AbilityInventoryOnButtonSys.OnLevelUpButton(); });
  ButtonExtension::OnSetNeed(levelUp, AbilityInventoryOnButtonSystem::MissingForLevelUp);
  ButtonExtension::OnAddButtonRepeat(levelUp);
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { TabSys.OnTabChange(tab); });
  for (const auto& [button, dot] :
       {std::pair{ButtonEnum::Set_Level_Up_Button, NewIconObjectEnum::Levelup_Button},
        {ButtonEnum::Tab_Gold_Button, NewIconObjectEnum::GlobalMenu_Ability_Tab_Gold},
        {ButtonEnum::Tab_Stat_Point_Button, NewIconObjectEnum::GlobalMenu_Ability_Tab_Statpoint},
        {ButtonEnum::Tab_Button_Artifact, NewIconObjectEnum::GlobalMenu_Ability_Tab_Artifact}})
    ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[button], dot);
  Padlocks::Add(ButtonUIDic[ButtonEnum::Tab_Button_Partner], "Partner");

  for (const CountButton& choice : kCountButtons)
    ButtonUIDic[choice.button].OnClick.Add(
        [this, choice] { GoldUpgradePerCountSys.OnUpgradePerChange(choice.count); });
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
      slot.OnInit(key, info);
      slots[key] = &slot;
      Button& button = slot.UpgradeButton();
      button.OnClick.Add([this, onPress, &slot] { (AbilityInventoryOnButtonSys.*onPress)(slot.AbilityKey); });
      ButtonExtension::OnAddClickSound(button, "Sound_Effect_Stat_Up_Button");
      ButtonExtension::OnAddButtonRepeat(button, GetObjectUIDic[scroll].Get<ScrollView>());
      AlarmAbilityAddNewIconAreaSystem::OnSetAbilityButton(button, key);
    }
  };
  const AbilitySTO& table = AbilitySTO::GetInstance();
  build(table.GoldUpDic, SlotContentEnum::Slot_Content_Gold, GetObjectEnum::Get_Gold_Scroll_View,
        &AbilityInventoryOnButtonSystem::OnGoldAbilityUpgradeButton, GoldSlotEntityDic);
  build(table.StatPointUpDic, SlotContentEnum::Slot_Content_Stat_Point,
        GetObjectEnum::Get_Stat_Point_Scroll_View,
        &AbilityInventoryOnButtonSystem::OnStatPointAbilityUpgradeButton, StatPointSlotEntityDic);
}

// Creates the pages of classes, relics and partners. The parts of the screen that hold them are already
// hidden, so that no page is enabled before it is shown.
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

// --- Opening and closing

void AbilityInventoryUIManager::OnOpenUI() {
  ShowMenu(*this, GlobalMenuUIManager::ButtonEnum::AbilityUI_Button);
  TabSys.OnTabChange(TabContentEnum::Tab_Content_Gold);
  LevelAreaSettingUISys.OnRefreshUI();
  LevelAreaSettingUISys.OnStartLevelMonitoring();
  RunData<AlarmAbilityMinGoldSystem>().OnStopAbilityUpgradeNewIconCheckGlobalAndTab();
  RestartRoutine(levelUpDot_, FollowLevelUp(), this);
  ShowTabDots();
}

void AbilityInventoryUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  HideMenu(*this, GlobalMenuUIManager::ButtonEnum::AbilityUI_Button);
  auto& goldWatch = RunData<AlarmAbilityMinGoldSystem>();
  goldWatch.OnStopAbilityGoldSlotListNewIcon();
  goldWatch.OnStartAbilityUpgradeNewIconCheckGlobalAndTab();
  levelUpDot_.Stop();
  LevelAreaSettingUISys.OnStopMonitoring();
}

void AbilityInventoryUIManager::ShowTabDots() {
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  if (std::ranges::any_of(ArtifactSTO::GetInstance().Dic,
                          [](const auto& relic) { return ItemGetInventorySystem::IsHaveItem(relic.first); }))
    dots.OnShow(NewIconObjectEnum::GlobalMenu_Ability_Tab_Artifact);
  if (StatPoints() > 0) dots.OnShow(NewIconObjectEnum::GlobalMenu_Ability_Tab_Statpoint);
}

Routine AbilityInventoryUIManager::FollowLevelUp() {
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  for (;;) {
    co_await Seconds(.5);
    PlayerLevelSystem::IsLevelUp() ? dots.OnShow(NewIconObjectEnum::Levelup_Button)
                                   : dots.OnHide(NewIconObjectEnum::Levelup_Button);
  }
}

void AbilityInventoryUIManager::AbilityInventoryUITabSystem::OnTabChange(TabContentEnum tab) {
  using enum TabContentEnum;
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  if (tab == Tab_Content_Partner && OpenCheckSystem::IsNotYetOpenAndNotice("Partner")) return;

  screen_.tabs_.Choose(tab);
  if (tab == Tab_Content_Slate) return;  // this tab has no function yet
  screen_.SlotContentUIDic[SlotContentEnum::Slot_Content_LevelUp].SetActive(tab == Tab_Content_Gold ||
                                                                            tab == Tab_Content_Stat_Point);
  screen_.GoldUpgradePerCountSys.OnSetGoldPerUpgradeButtonSelectUpdate();
  if (tab == Tab_Content_Gold) {
    dots.OnHide(NewIconObjectEnum::GlobalMenu_Ability_Tab_Gold);
    RunData<AlarmAbilityMinGoldSystem>().OnStartAbilityGoldSlotListNewIcon();
    screen_.OnRefreshGoldAbilityInventory();
  } else if (tab == Tab_Content_Stat_Point) {
    dots.OnHide(NewIconObjectEnum::GlobalMenu_Ability_Tab_Statpoint);
    screen_.OnRefreshStatPointAbilityInventory();
    screen_.OnHasStatpointAmountUIChange();
  } else if (tab == Tab_Content_Artifact) {
    dots.OnHide(NewIconObjectEnum::GlobalMenu_Ability_Tab_Artifact);
    screen_.OnRefreshArtifactUI();
  } else if (tab == Tab_Content_Partner) {
    screen_.PartnerUIMgr->OnOpenUI();
  }
}

// --- Rows

void AbilityInventoryUIManager::OnRefreshGoldAbilityInventory(std::string_view abilityKey) {
  for (const auto& [key, slot] : GoldSlotEntityDic)
    if (abilityKey.empty() || key == abilityKey) slot->OnRefresh(UpgradePerCount);
}

void AbilityInventoryUIManager::OnRefreshStatPointAbilityInventory(std::string_view abilityKey) {
  for (const auto& [key, slot] : StatPointSlotEntityDic)
    if (abilityKey.empty() || key == abilityKey) slot->OnRefresh(UpgradePerCount);
}

void AbilityInventoryUIManager::OnHasStatpointAmountUIChange() {
  const int64_t points = StatPoints();
  TextUIDic[TextEnum::Set_Stat_Point_Amount].Set(
      GetWord::Key("Lang_Ability_Inventory_UI_Goods_Statpoint", {std::to_string(points)}));
  if (points > 0) return;
  for (const auto& [key, slot] : StatPointSlotEntityDic) AlarmAbilityAddNewIconAreaSystem::OnHide(key);
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::OnUpgradePerChange(int count) {
  screen_.UpgradePerCount = count;
  OnSetGoldPerUpgradeButtonSelectUpdate();
  screen_.OnRefreshGoldAbilityInventory();
  screen_.OnRefreshStatPointAbilityInventory();
}

void AbilityInventoryUIManager::GoldUpgradePerCountSystem::OnSetGoldPerUpgradeButtonSelectUpdate() {
  for (const CountButton& choice : kCountButtons)
    screen_.ButtonUIDic[choice.button].SetInteractable(choice.count != screen_.UpgradePerCount);
}

// --- The player's card

void AbilityInventoryUIManager::LevelAreaSettingUISystem::OnRefreshUI() {
  screen_.TextUIDic[TextEnum::Set_Lang_Ability_Inventory_UI_My_Level].Set(
      GetWord::Key("Lang_Default_UI_Lv_Dot", {std::to_string(GetData::PlayerTitleData()->Level)}));
  ShowExp();
}

void AbilityInventoryUIManager::LevelAreaSettingUISystem::OnStartLevelMonitoring() {
  shownPower_ = 0;
  RestartRoutine(levelHandle_, FollowPlayer(), &screen_);
}

Routine AbilityInventoryUIManager::LevelAreaSettingUISystem::FollowPlayer() {
  for (;;) {
    ShowExp();
    ShowBattlePower();
    co_await Seconds(.3);
  }
}

void AbilityInventoryUIManager::LevelAreaSettingUISystem::ShowExp() {
  const double share = PlayerLevelSystem::GetExpGaugeFillAmount();
  screen_.ImageUIic[ImageEnum::Set_Level_Gauge].SetFill(share);
  char percent[16];
  std::snprintf(percent, sizeof percent, "%.2f%%", share * 100);
  screen_.TextUIDic[TextEnum::Set_Lang_Ability_Inventory_UI_Exp_Per].Set(percent);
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
