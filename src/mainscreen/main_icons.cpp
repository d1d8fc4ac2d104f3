#include "mainscreen/main_icons.h"

#include "battle/stage/stage_manager.h"
#include "battle/stage/stage_start.h"
#include "contents/content_screens.h"
#include "core/data/resource_load_system.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "events/event_screens.h"
#include "mainscreen/main_screens.h"
#include "quests/quest_screens.h"
#include "shop/shop_screens.h"
#include "social/social_screens.h"

namespace Tessera {

namespace {

using ButtonEnum = MainIconUIManager::ButtonEnum;

struct Shortcut {
  ButtonEnum button;
  void (*open)(UIManager&);
};

template <auto Field>
constexpr void (*Opens)(UIManager&) = [](UIManager& screens) { OpenOrSayNotYet(*(screens.*Field)); };

constexpr Shortcut kShortcuts[] = {
    {ButtonEnum::Quest_Button, Opens<&UIManager::QuestListUIMgr>},
    {ButtonEnum::Postbox_Button, Opens<&UIManager::PostBoxUIMgr>},
    {ButtonEnum::Setting_Button, Opens<&UIManager::GameSettingUIMgr>},
    {ButtonEnum::Pass_Button, Opens<&UIManager::GamePassUIMgr>},
    {ButtonEnum::Ranking_Button, Opens<&UIManager::RankingUIMgr>},
    {ButtonEnum::Gold_King_Button, Opens<&UIManager::SpinKingUIMgr>},
    {ButtonEnum::Chat_Button, Opens<&UIManager::ChatUIMgr>},
    {ButtonEnum::Shop_Button, Opens<&UIManager::ShopInventoryUIMgr>},
    {ButtonEnum::Roulette_Button, Opens<&UIManager::RouletteUIMgr>},
    {ButtonEnum::Exchange_Event_Button, Opens<&UIManager::ExchangeUIMgr>},
    {ButtonEnum::Board_Roulette_Event_Button, Opens<&UIManager::BoardRouletteUIMgr>},
    {ButtonEnum::Attendance_Pass_Event_Button, Opens<&UIManager::AttendancePassUIMgr>},
    {ButtonEnum::Seven_Day_Event_Button, Opens<&UIManager::AttendanceSevenDayUIMgr>},
    {ButtonEnum::Button_Event_Shop, Opens<&UIManager::EventShopUIMgr>},
    {ButtonEnum::Button_Event_Dice_Marble, Opens<&UIManager::DiceMarbleUIMgr>},
    {ButtonEnum::Button_Seven_Day_Quest, Opens<&UIManager::SevenDayQuestUIMgr>},
    {ButtonEnum::Button_Novice_Event, Opens<&UIManager::EventNoviceUIMgr>},
    {ButtonEnum::Helper_Button, Opens<&UIManager::HelperPopupUIMgr>},
    {ButtonEnum::Town_Button, [](UIManager&) { StageStartSystem::OnStart(StageEnum::HomeTown); }},
    {ButtonEnum::Battle_Field_Button, [](UIManager&) { StageStartSystem::OnStart(StageEnum::MainWorld); }},
    {ButtonEnum::Menu_Button, [](UIManager& screens) { screens.MainIconUIMgr->OnOpenMenuWindowUI(); }},
    {ButtonEnum::Button_Menu_Close, [](UIManager& screens) { screens.MainIconUIMgr->OnCloseMenuWindowUI(); }},
};

struct Destination {
  std::string_view menuKey;
  void (*open)(UIManager&);
};

constexpr Destination kDestinations[] = {
    {"Content_Inventory", Opens<&UIManager::ContentInventoryUIMgr>},
    {"Ranking", Opens<&UIManager::RankingUIMgr>},
    {"Content_World_Boss", Opens<&UIManager::WorldBossUIMgr>},
    {"World_Map", Opens<&UIManager::WorldMapUIMgr>},
    {"Attendance_Month", Opens<&UIManager::RotationAttendanceUIMgr>},
    {"Power_Save", Opens<&UIManager::PowerSaveModeUIMgr>},
    {"Game_Setting", Opens<&UIManager::GameSettingUIMgr>},
};

}  // namespace

void MainIconUIManager::OnInit() {
  for (const Shortcut& shortcut : kShortcuts)
    ButtonUIDic[shortcut.button].OnClick.Add([open = shortcut.open] {
      SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
      open(UIManager::GetInstance());
    });
  SetKeyTexts(*this);
  SetMenuSlots();
  WindowUIDic[WindowEnum::Window_Menu].SetActive(false);
}

void MainIconUIManager::OnOpenUI() {
  OnCloseMenuWindowUI();
  Object().SetActive(true);
}

void MainIconUIManager::SetTown(bool isTown) {
  OnShowButton(ButtonEnum::Town_Button, !isTown);
  OnShowButton(ButtonEnum::Battle_Field_Button, isTown);
}

// --- The menu window

void MainIconUIManager::SetMenuSlots() {
  SceneObject& list = SlotContentUIDic[SlotContentEnum::Slot_Content_Menu];
  for (const auto& [key, info] : MainMenuSTO::GetInstance().MainMenuInfoDic) {
    auto& slot =
        SlotUISystem::GetSlotToContent<MainIconMenuSlotUIEntity>(UISlotPrefabs::MainIconMenuSlotUI, list);
    slot.ImageUIic["Set_Menu_Icon"].Set(GetSprite::Path(info.Icon_Address));
    slot.TextUIDic["Set_Menu_Text"].Set(GetWord::Key(info.Name_Language_Key));
    slot.ButtonUIDic["Button_Go"].OnClick.Add([this, key = key] { OnGoButton(key); });
  }
}

void MainIconUIManager::OnOpenMenuWindowUI() {
  UIManager& screens = UIManager::GetInstance();
  screens.GlobalMenuUIMgr->OnMenuAllClose();
  OnCloseMenuWindowUI();
  screens.BringToFront(Object());
  WindowUIDic[WindowEnum::Window_Menu].SetActive(true);
  IsMenuWindowOpen = true;
  screens.AndroidBackButtonCloseSys.OnAddStack({this, &MainIconUIManager::OnCloseMenuWindowUI});
}

void MainIconUIManager::OnCloseMenuWindowUI() {
  WindowUIDic[WindowEnum::Window_Menu].SetActive(false);
  IsMenuWindowOpen = false;
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnRemoveStack(
      {this, &MainIconUIManager::OnCloseMenuWindowUI});
}

void MainIconUIManager::OnGoButton(const std::string& menuKey) {
  OnCloseMenuWindowUI();
  for (const Destination& destination : kDestinations)
    if (destination.menuKey == menuKey) destination.open(UIManager::GetInstance());
}

}  // namespace Tessera
