#include "mainscreen/main_icons.h"

#include <algorithm>

#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "companions/pets/pet_screen.h"
#include "companions/pets/pets.h"
#include "contents/content_inventory.h"
#include "contents/wheel/wheel_rules.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_day.h"
#include "contents/world_boss/world_boss_screen.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/data/resource_load_system.h"
#include "core/data/setting_sto.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/screens/web_page.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "engine/view/world_view.h"
#include "events/attendance/attendance_pass.h"
#include "events/attendance/attendance_pass_screen.h"
#include "events/attendance/rotation_attendance.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/attendance/seven_day_attendance.h"
#include "events/attendance/seven_day_attendance_screen.h"
#include "events/board_roulette/board_roulette_rules.h"
#include "events/board_roulette/board_roulette_screen.h"
#include "events/dice/dice_rules.h"
#include "events/dice/dice_screen.h"
#include "events/event_table.h"
#include "events/event_windows.h"
#include "events/exchange/exchange_rules.h"
#include "events/exchange/exchange_screen.h"
#include "events/novice/novice_rules.h"
#include "events/novice/novice_screen.h"
#include "events/roulette/roulette_rules.h"
#include "events/roulette/roulette_screen.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/settings/game_setting.h"
#include "mainscreen/settings/power_save_mode.h"
#include "mainscreen/world_manager.h"
#include "mainscreen/world_map.h"
#include "quests/new_icons.h"
#include "quests/padlocks.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_tracker.h"
#include "quests/seven_day_quests.h"
#include "quests/seven_day_screen.h"
#include "quests/unlocks.h"
#include "shop/event_shop.h"
#include "shop/passes/game_pass_screen.h"
#include "shop/purchases/purchase_records.h"
#include "shop/shop_screen.h"
#include "social/chat/chat_screen.h"
#include "social/helpers/helper_popup.h"
#include "social/helpers/helper_summon.h"
#include "social/mail/mailbox_screen.h"
#include "social/ranking/ranking_screen.h"
#include "social/ranking/tier_rewards.h"

namespace Tessera {

namespace {

using ButtonEnum = MainIconUIManager::ButtonEnum;

// --- The menu window

struct Door {
  void (*open)();
  bool (*isOpen)() = nullptr;
};

template <class T>
constexpr Door kTo{Opens<T>, [] { return Screen<T>().IsOpenUI(); }};

struct Destination {
  std::string_view menuKey;
  Door door;
  std::string_view openKey = {};  // of what opens later
  // Of what has no other door.
  NewIconObjectEnum dot = NewIconObjectEnum::None;
  bool (*gift)() = nullptr;
  bool (*chance)() = nullptr;
};

bool IsWorldBossWaiting() {
  return OpenCheckSystem::IsOpen("Content_World_Boss") && !WorldBossCheckSystem::IsSeasonOut() &&
         WorldBossCheckSystem::IsRemainFreeCount();
}

bool IsMonthsGiftWaiting() {
  return RotationAttendanceCheckSystem::IsPlayingEvent() &&
         RotationAttendanceCheckSystem::IsPossibleClaimTodayReward();
}

bool IsFestivalGiftWaiting() {
  return PurchaseCheckSystem::IsFreeWaiting(&ShopSTO::ShopEventDic);
}

constexpr Destination kDestinations[] = {
    {"Banner", {[] { OpenWebPage("Lang_Main_Menu_UI_Banner_Url"); }}},
    {"Content_Inventory", kTo<ContentInventoryUIManager>, "Content_Dungeon"},
    {"Ranking", kTo<RankingUIManager>, "Menu_Ranking"},
    {.menuKey = "Content_World_Boss",
     .door = kTo<WorldBossUIManager>,
     .openKey = "Content_World_Boss",
     .dot = NewIconObjectEnum::MainMenuWorldBoss,
     .chance = IsWorldBossWaiting},
    {"World_Map", kTo<WorldMapUIManager>},
    {.menuKey = "Attendance_Month",
     .door = {[] { Screen<RotationAttendanceUIManager>().OnForceOpenUI(); },
              kTo<RotationAttendanceUIManager>.isOpen},
     .dot = NewIconObjectEnum::MainMenuAttendance,
     .gift = IsMonthsGiftWaiting},
    {.menuKey = "Event_Shop",
     .door = kTo<EventShopUIManager>,
     .dot = NewIconObjectEnum::MainMenuEventShop,
     .gift = IsFestivalGiftWaiting},
    {"Power_Save", kTo<PowerSaveModeUIManager>},
    {"Game_Setting", kTo<GameSettingUIManager>},
};

const Destination* DestinationOf(std::string_view menuKey) {
  const auto* found = std::ranges::find(kDestinations, menuKey, &Destination::menuKey);
  return found == std::end(kDestinations) ? nullptr : found;
}

// --- The buttons

struct Shortcut {
  ButtonEnum button;
  Door door;
  bool (*isDue)() = nullptr;  // of a button that comes and goes, as events do: whether it is there
  NewIconObjectEnum dot = NewIconObjectEnum::None;
  bool (*gift)() = nullptr;
  bool (*chance)() = nullptr;
  QuestConditionTargetEnum guideTarget = QuestConditionTargetEnum::None;
};

// Whether the goods in the bag pay a play of the event that `GetRunning` names.
template <auto GetRunning>
bool IsPlayPaid() {
  const auto* info = GetRunning();
  return info && ItemGetInventorySystem::IsEnoughItem(info->Need_Item_Key, info->Need_Item_Amount);
}

// What the event's goods buy, they buy today or never.
bool IsLastDay(const DiceMarbleInfo& event) {
  return event.End_Date_UTC_Time.AddDays(-1) <= GetDateTime::GetServerTime();
}
bool IsLastDay(const RouletteInfo& event) {
  return event.End_Date_Local_Time.AddDays(-1) <= GetDateTime::GetServerLocalTime();
}

template <auto GetRunning>
bool IsPlayEnding() {
  return IsPlayPaid<GetRunning>() && IsLastDay(*GetRunning());
}

// A new pet. Treats and leaves are made of what comes by itself.
bool IsPetWaiting() {
  return std::ranges::any_of(PetSTO::GetInstance().PetMakerInfoDic, [](const auto& row) {
    return row.second.Is_Once && !PetCheckSystem::IsOnceThenHave(row.first) &&
           ItemGetInventorySystem::IsEnoughItemList(
               ItemPackSystem::GetItemPackOriginList(row.second.Recipe_Pack_Key));
  });
}

bool IsExchangeWaiting() {
  return std::ranges::any_of(ExchangeDataInfoSystem::GetPlayingExchangeKeys(),
                             [](const std::string& line) { return !MissingForExchange(line); });
}

bool IsExchangeEnding() {
  const auto* event = EventDataInfoSystem::GetRunning(EventEnum::Exchange);
  return event && event->second.End_Date_UTC_Time.AddDays(-1) <= GetDateTime::GetServerTime() &&
         IsExchangeWaiting();
}

// Time would be lost.
bool IsWheelFull() {
  return OpenCheckSystem::IsOpen("Content_Spin_King") && SpinKingCheckSystem::IsPointMax();
}

bool IsRankingRewardWaiting() {
  return OpenCheckSystem::IsOpen("Menu_Ranking") && RankingStageTierRewardSystem::GetTodayRewardInfo();
}

constexpr Shortcut kShortcuts[] = {
    {.button = ButtonEnum::Quest_Button,
     .door = kTo<QuestListUIManager>,
     .dot = NewIconObjectEnum::MainIconQuest,
     .guideTarget = QuestConditionTargetEnum::Ui_Quest},
    {.button = ButtonEnum::Postbox_Button,
     .door = kTo<PostBoxUIManager>,
     .dot = NewIconObjectEnum::MainIconPostBox,
     .gift = IsMailWaiting,
     .guideTarget = QuestConditionTargetEnum::Ui_Post},
    {ButtonEnum::Setting_Button, kTo<GameSettingUIManager>},
    {.button = ButtonEnum::Pass_Button,
     .door = kTo<GamePassUIManager>,
     .dot = NewIconObjectEnum::MainIconGamePass},
    {.button = ButtonEnum::Ranking_Button,
     .door = kTo<RankingUIManager>,
     .dot = NewIconObjectEnum::MainIconRanking,
     .gift = IsRankingRewardWaiting},
    {.button = ButtonEnum::Gold_King_Button,
     .door = kTo<SpinKingUIManager>,
     .dot = NewIconObjectEnum::MainIconSpinKing,
     .chance = IsWheelFull},
    {ButtonEnum::Chat_Button, kTo<ChatUIManager>},
    {ButtonEnum::Shop_Button, kTo<ShopInventoryUIManager>},
    {ButtonEnum::Button_Event_Shop, kTo<EventShopUIManager>},
    {ButtonEnum::Town_Button, {[] { StageStartSystem::OnStart(StageEnum::HomeTown); }}},
    {ButtonEnum::Battle_Field_Button, {[] { StageStartSystem::OnStart(StageEnum::MainWorld); }}},
    {.button = ButtonEnum::Menu_Button,
     .door = {[] { Screen<MainIconUIManager>().OnOpenMenuWindowUI(); },
              [] { return Screen<MainIconUIManager>().IsMenuWindowOpen(); }},
     .dot = NewIconObjectEnum::MainIconMenu},
    {ButtonEnum::Button_Menu_Close, {[] { Screen<MainIconUIManager>().OnCloseMenuWindowUI(); }}},

    {.button = ButtonEnum::Button_Seven_Day_Quest,
     .door = kTo<SevenDayQuestUIManager>,
     .isDue = [] { return !QuestSevenDayCheckSystem::IsOverEndDay(); },
     .dot = NewIconObjectEnum::MainIconSevenDayQuest,
     .gift = QuestSevenDayCheckSystem::IsHavePossibleClaim},
    {.button = ButtonEnum::Helper_Button,
     .door = kTo<HelperPopupUIManager>,
     .isDue = [] { return OpenCheckSystem::IsOpen("Menu_Helper"); },
     .dot = NewIconObjectEnum::MainIconHelper,
     .chance = HelperCheckSystem::IsPointMax},
    {.button = ButtonEnum::Pet_Button,
     .door = kTo<PetUIManager>,
     .isDue =
         [] { return StageDataInfoSystem::GetMaxPlayStage() >= SettingSTO::PetExchangeStageLevelCondition; },
     .dot = NewIconObjectEnum::MainIconPet,
     .chance = IsPetWaiting},
    {.button = ButtonEnum::Button_Novice_Event,
     .door = kTo<EventNoviceUIManager>,
     .isDue = [] { return !EventNoviceCheckSystem::IsEventAllClear(); },
     .dot = NewIconObjectEnum::MainIconNovice,
     .gift = [] { return EventNoviceCheckSystem::IsRewardWaiting(); }},
    {.button = ButtonEnum::Attendance_Pass_Event_Button,
     .door = kTo<AttendancePassUIManager>,
     .isDue = AttendancePassCheckSystem::IsPlayEvent,
     .dot = NewIconObjectEnum::MainIconAttendancePass,
     .gift = AttendancePassCheckSystem::IsWaiting},
    {.button = ButtonEnum::Seven_Day_Event_Button,
     .door = kTo<AttendanceSevenDayUIManager>,
     .isDue = [] { return !EventAttendanceSevenDaySystem::IsAllClearClaim(); },
     .dot = NewIconObjectEnum::MainIconSevenDayEvent,
     .gift = EventAttendanceSevenDaySystem::IsRemainTodayClaimReward},
    {.button = ButtonEnum::Button_Event_Dice_Marble,
     .door = kTo<DiceMarbleUIManager>,
     .isDue = DiceMarbleCheckSystem::IsPlayEvent,
     .dot = NewIconObjectEnum::MainIconDiceMarble,
     .gift = IsPlayEnding<DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo>,
     .chance = IsPlayPaid<DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo>},
    {.button = ButtonEnum::Exchange_Event_Button,
     .door = kTo<ExchangeUIManager>,
     .isDue = ExchangeCheckSystem::IsPlayingEvent,
     .dot = NewIconObjectEnum::MainIconExchange,
     .gift = IsExchangeEnding,
     .chance = IsExchangeWaiting},
    {.button = ButtonEnum::Roulette_Button,
     .door = kTo<RouletteUIManager>,
     .isDue = RouletteCheckSystem::IsPlayingRouletteEvent,
     .dot = NewIconObjectEnum::MainIconRoulette,
     .gift = IsPlayEnding<RouletteDataInfoSystem::GetPlayingInfo>,
     .chance = IsPlayPaid<RouletteDataInfoSystem::GetPlayingInfo>},
    {.button = ButtonEnum::Board_Roulette_Event_Button,
     .door = kTo<BoardRouletteUIManager>,
     .isDue = BoardRouletteCheckSystem::IsPlayEvent,
     .dot = NewIconObjectEnum::MainIconBoardRoulette,
     .gift = IsPlayEnding<BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfo>,
     .chance = IsPlayPaid<BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfo>},
};

}  // namespace

void MainIconUIManager::OnInit() {
  for (const Shortcut& shortcut : kShortcuts) {
    Button& button = ButtonUIDic[shortcut.button];
    button.OnClick.Add([&shortcut] {
      SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
      shortcut.door.open();
      if (shortcut.guideTarget != QuestConditionTargetEnum::None)
        QuestTracker::SetInTutorial(shortcut.guideTarget);
    });
    if (shortcut.dot != NewIconObjectEnum::None)
      ButtonExtension::OnAddNewIconArea(button, {.dot = shortcut.dot,
                                                 .gift = shortcut.gift,
                                                 .chance = shortcut.chance,
                                                 .isThere = shortcut.door.isOpen});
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
}

void MainIconUIManager::OnOpenUI() {
  OpenStartUISystem::OnStartCheck();
  OnCloseMenuWindowUI();
  SetActive(true);
  RestartRoutine(follow_, Follow(), this);
  HelperTimerUISystem::OnStartTimerAndCounterRefresh();
}

Routine MainIconUIManager::Follow() {
  for (;;) {
    co_await Seconds(2);
    OpenStartUISystem::OnStartCheck();
  }
}

void MainIconUIManager::OnCloseUI() {
  follow_.Stop();
  HelperTimerUISystem::OnStopTimer();
  SetActive(false);
}

void MainIconUIManager::OnUpdate(double seconds) {
  constexpr double kReach = 300;            // canvas pixels from the middle
  constexpr double kThin = .3, kFades = 4;  // opacity; by how much it changes in a second
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  const double side = hero && hero->Object().IsActive()
                          ? WorldToCanvas(hero->Object().WorldPosition()).x - kCanvasWidth / 2
                          : 0;
  const auto fade = [&](WindowEnum window, bool isCovering) {
    SceneObject& icons = WindowUIDic[window];
    const double step = seconds * (isCovering ? -kFades : kFades), opacity = icons.Opacity();
    const double wanted = std::clamp(opacity + step, kThin, 1.);
    if (wanted != opacity) icons.SetOpacity(wanted);
  };
  fade(WindowEnum::Window_Left_Icons, side < -kReach);
  fade(WindowEnum::Window_Right_Icons, side > kReach);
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
    const Destination* destination = DestinationOf(key);
    if (!destination) continue;
    if (destination->dot != NewIconObjectEnum::None)
      ButtonExtension::OnAddNewIconArea(go, {.dot = destination->dot,
                                             .way = NewIconObjectEnum::MainIconMenu,
                                             .gift = destination->gift,
                                             .chance = destination->chance,
                                             .isThere = destination->door.isOpen});
    if (!destination->openKey.empty()) Padlocks::Add(go, destination->openKey);
  }
}

void MainIconUIManager::OnOpenMenuWindowUI() {
  Screen<GlobalMenuUIManager>().OnMenuAllClose();
  menu_.Open(WindowUIDic[WindowEnum::Window_Menu], {this, &MainIconUIManager::OnCloseMenuWindowUI});
}

void MainIconUIManager::OnGoButton(const std::string& menuKey) {
  OnCloseMenuWindowUI();
  if (const Destination* destination = DestinationOf(menuKey)) destination->door.open();
}

}  // namespace Tessera
