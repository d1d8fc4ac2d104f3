#include "mainscreen/main_icons.h"

#include <algorithm>

#include "battle/stage/stage_start.h"
#include "companions/pets/pet_screen.h"
#include "contents/content_inventory.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/data/resource_load_system.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/screens/web_page.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "events/attendance/attendance_pass.h"
#include "events/attendance/attendance_pass_screen.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/attendance/seven_day_attendance.h"
#include "events/attendance/seven_day_attendance_screen.h"
#include "events/board_roulette/board_roulette_rules.h"
#include "events/board_roulette/board_roulette_screen.h"
#include "events/dice/dice_rules.h"
#include "events/dice/dice_screen.h"
#include "events/exchange/exchange_rules.h"
#include "events/exchange/exchange_screen.h"
#include "events/novice/novice_rules.h"
#include "events/novice/novice_screen.h"
#include "events/roulette/roulette_rules.h"
#include "events/roulette/roulette_screen.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/settings/game_setting.h"
#include "mainscreen/settings/power_save_mode.h"
#include "mainscreen/world_map.h"
#include "quests/new_icons.h"
#include "quests/padlocks.h"
#include "quests/quest_list_screen.h"
#include "quests/seven_day_quests.h"
#include "quests/seven_day_screen.h"
#include "quests/unlocks.h"
#include "shop/event_shop.h"
#include "shop/passes/game_pass_screen.h"
#include "shop/shop_screen.h"
#include "social/chat/chat_screen.h"
#include "social/helpers/helper_popup.h"
#include "social/mail/mailbox_screen.h"
#include "social/ranking/ranking_screen.h"

namespace Tessera {

namespace {

using ButtonEnum = MainIconUIManager::ButtonEnum;

// --- The menu window

struct Destination {
  std::string_view menuKey;
  void (*open)();
  std::string_view openKey = {};  // unlock key; empty if never locked
};

constexpr Destination kDestinations[] = {
    {"Banner", [] { OpenWebPage("Lang_Main_Menu_UI_Banner_Url"); }},
    {"Content_Inventory", Opens<ContentInventoryUIManager>},
    {"Ranking", Opens<RankingUIManager>, "Menu_Ranking"},
    {"Content_World_Boss", Opens<WorldBossUIManager>, "Content_World_Boss"},
    {"World_Map", Opens<WorldMapUIManager>},
    {"Attendance_Month", [] { Screen<RotationAttendanceUIManager>().OnForceOpenUI(); }},
    {"Power_Save", Opens<PowerSaveModeUIManager>},
    {"Game_Setting", Opens<GameSettingUIManager>},
};

const Destination* DestinationOf(std::string_view menuKey) {
  const auto* found = std::ranges::find(kDestinations, menuKey, &Destination::menuKey);
  return found == std::end(kDestinations) ? nullptr : found;
}

// --- The buttons

struct Shortcut {
  ButtonEnum button;
  void (*open)();
  bool (*isDue)() = nullptr;  // for buttons that come and go: whether to show this one
  NewIconObjectEnum dot = NewIconObjectEnum::None;
};

constexpr Shortcut kShortcuts[] = {
    {.button = ButtonEnum::Quest_Button,
     .open = Opens<QuestListUIManager>,
     .dot = NewIconObjectEnum::MainIconQuest},
    {.button = ButtonEnum::Postbox_Button,
     .open = Opens<PostBoxUIManager>,
     .dot = NewIconObjectEnum::MainIconPostBox},
    {ButtonEnum::Setting_Button, Opens<GameSettingUIManager>},
    {.button = ButtonEnum::Pass_Button,
     .open = Opens<GamePassUIManager>,
     .dot = NewIconObjectEnum::MainIconGamePass},
    {ButtonEnum::Ranking_Button, Opens<RankingUIManager>},
    {ButtonEnum::Gold_King_Button, Opens<SpinKingUIManager>},
    {ButtonEnum::Chat_Button, Opens<ChatUIManager>},
    {.button = ButtonEnum::Shop_Button,
     .open = Opens<ShopInventoryUIManager>,
     .dot = NewIconObjectEnum::MainIconShop},
    {ButtonEnum::Button_Event_Shop, Opens<EventShopUIManager>},
    {ButtonEnum::Pet_Button, Opens<PetUIManager>},
    {ButtonEnum::Town_Button, [] { StageStartSystem::OnStart(StageEnum::HomeTown); }},
    {ButtonEnum::Battle_Field_Button, [] { StageStartSystem::OnStart(StageEnum::MainWorld); }},
    {ButtonEnum::Menu_Button, [] { Screen<MainIconUIManager>().OnOpenMenuWindowUI(); }},
    {ButtonEnum::Button_Menu_Close, [] { Screen<MainIconUIManager>().OnCloseMenuWindowUI(); }},

    {.button = ButtonEnum::Button_Seven_Day_Quest,
     .open = Opens<SevenDayQuestUIManager>,
     .isDue = [] { return !QuestSevenDayCheckSystem::IsOverEndDay(); },
     .dot = NewIconObjectEnum::MainIconSevenDayQuest},
    {ButtonEnum::Helper_Button, Opens<HelperPopupUIManager>,
     [] { return OpenCheckSystem::IsOpen("Menu_Helper"); }},
    {ButtonEnum::Button_Novice_Event, Opens<EventNoviceUIManager>,
     [] { return !EventNoviceCheckSystem::IsEventAllClear(); }},
    {ButtonEnum::Attendance_Pass_Event_Button, Opens<AttendancePassUIManager>,
     AttendancePassCheckSystem::IsPlayEvent},
    {.button = ButtonEnum::Seven_Day_Event_Button,
     .open = Opens<AttendanceSevenDayUIManager>,
     .isDue = [] { return !EventAttendanceSevenDaySystem::IsAllClearClaim(); },
     .dot = NewIconObjectEnum::MainIconSevenDayEvent},
    {ButtonEnum::Button_Event_Dice_Marble, Opens<DiceMarbleUIManager>, DiceMarbleCheckSystem::IsPlayEvent},
    {ButtonEnum::Exchange_Event_Button, Opens<ExchangeUIManager>, ExchangeCheckSystem::IsPlayingEvent},
    {ButtonEnum::Roulette_Button, Opens<RouletteUIManager>, RouletteCheckSystem::IsPlayingRouletteEvent},
    {ButtonEnum::Board_Roulette_Event_Button, Opens<BoardRouletteUIManager>,
     BoardRouletteCheckSystem::IsPlayEvent},
};

}  // namespace

void MainIconUIManager::OnInit() {
  for (const Shortcut& shortcut : kShortcuts) {
    Button& button = ButtonUIDic[shortcut.button];
    button.OnClick.Add([&shortcut] {
      SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
      shortcut.open();
    });
    if (shortcut.dot != NewIconObjectEnum::None)
      ButtonExtension::OnAddNewIconAreaThenOnClickEvent(button, shortcut.dot);
  }
  Padlocks::AddInTurn(ButtonUIDic[ButtonEnum::Ranking_Button], "Menu_Ranking");
  Padlocks::AddInTurn(ButtonUIDic[ButtonEnum::Gold_King_Button], "Content_Spin_King");
  Padlocks::AddInTurn(ButtonUIDic[ButtonEnum::Chat_Button], "Menu_Chat");
  SetKeyTexts(*this);
  SetTown(false);
  SetMenuSlots();
}

void OpenStartUISystem::OnStartCheck() {
  for (const Shortcut& shortcut : kShortcuts)
    if (shortcut.isDue) Screen<MainIconUIManager>().OnShowButton(shortcut.button, shortcut.isDue());
  const std::pair<NewIconObjectEnum, bool> waiting[] = {
      {NewIconObjectEnum::MainIconSevenDayEvent, EventAttendanceSevenDaySystem::IsRemainTodayClaimReward()},
      {NewIconObjectEnum::MainIconSevenDayQuest, QuestSevenDayCheckSystem::IsHavePossibleClaim()}};
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  for (const auto& [dot, isWaiting] : waiting) isWaiting ? dots.OnShow(dot) : dots.OnHide(dot);
}

void MainIconUIManager::OnOpenUI() {
  OpenStartUISystem::OnStartCheck();
  OnCloseMenuWindowUI();
  SetActive(true);
  HelperTimerUISystem::OnStartTimerAndCounterRefresh();
}

void MainIconUIManager::OnCloseUI() {
  HelperTimerUISystem::OnStopTimer();
  SetActive(false);
}

void MainIconUIManager::SetTown(bool isTown) {
  OnShowButton(ButtonEnum::Town_Button, !isTown);
  OnShowButton(ButtonEnum::Battle_Field_Button, isTown);
}

// --- The menu window

void MainIconUIManager::SetMenuSlots() {
  SceneObject& list = SlotContentUIDic[SlotContentEnum::Slot_Content_Menu];
  for (const auto& [key, info] : MainMenuSTO::GetInstance().MainMenuInfoDic) {
    auto& slot = SlotUISystem::GetSlotToContent<MainIconMenuSlotUIEntity>(list);
    slot.ImageUIic["Set_Menu_Icon"].Set(GetSprite::Path(info.Icon_Address));
    slot.TextUIDic["Set_Menu_Text"].Set(GetWord::Key(info.Name_Language_Key));
    Button& go = slot.ButtonUIDic["Button_Go"];
    go.OnClick.Add([this, key = key] { OnGoButton(key); });
    if (const Destination* destination = DestinationOf(key); destination && !destination->openKey.empty())
      Padlocks::Add(go, destination->openKey);
  }
}

void MainIconUIManager::OnOpenMenuWindowUI() {
  Screen<GlobalMenuUIManager>().OnMenuAllClose();
  menu_.Open(WindowUIDic[WindowEnum::Window_Menu], {this, &MainIconUIManager::OnCloseMenuWindowUI});
}

void MainIconUIManager::OnGoButton(const std::string& menuKey) {
  OnCloseMenuWindowUI();
  if (const Destination* destination = DestinationOf(menuKey)) destination->open();
}

}  // namespace Tessera
