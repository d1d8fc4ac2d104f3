#include "mainscreen/main_icons.h"

#include <algorithm>
#include <array>
#include <utility>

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
#include "engine/run_data.h"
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
#include "quests/alarm_manager.h"
#include "quests/padlocks.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_tracker.h"
#include "quests/seven_day_quests.h"
#include "quests/seven_day_screen.h"
#include "quests/unlocks.h"
#include "shop/event_shop.h"
#include "shop/passes/game_pass_screen.h"
#include "shop/passes/game_passes.h"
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

struct Destination {
  std::string_view menuKey;
  void (*open)();
  std::string_view openKey = {};  // of what opens later
  // Of what has no other door.
  NewIconObjectEnum dot = NewIconObjectEnum::None;
  bool (*isWaiting)() = nullptr;
};

bool IsWorldBossWaiting() {
  return OpenCheckSystem::IsOpen("Content_World_Boss") && !WorldBossCheckSystem::IsSeasonOut() &&
         WorldBossCheckSystem::IsRemainFreeCount();
}

bool IsMonthsGiftWaiting() {
  return RotationAttendanceCheckSystem::IsPlayingEvent() &&
         RotationAttendanceCheckSystem::IsPossibleClaimTodayReward();
}

constexpr Destination kDestinations[] = {
    {"Banner", [] { OpenWebPage("Lang_Main_Menu_UI_Banner_Url"); }},
    {"Content_Inventory", Opens<ContentInventoryUIManager>, "Content_Dungeon"},
    {"Ranking", Opens<RankingUIManager>, "Menu_Ranking"},
    {"Content_World_Boss", Opens<WorldBossUIManager>, "Content_World_Boss",
     NewIconObjectEnum::MainMenuWorldBoss, IsWorldBossWaiting},
    {"World_Map", Opens<WorldMapUIManager>},
    {"Attendance_Month",
     [] { Screen<RotationAttendanceUIManager>().OnForceOpenUI(); },
     {},
     NewIconObjectEnum::MainMenuAttendance,
     IsMonthsGiftWaiting},
    {"Event_Shop",
     Opens<EventShopUIManager>,
     {},
     NewIconObjectEnum::MainMenuEventShop,
     [] { return PurchaseCheckSystem::IsFreeWaiting(&ShopSTO::ShopEventDic); }},
    {"Power_Save", Opens<PowerSaveModeUIManager>},
    {"Game_Setting", Opens<GameSettingUIManager>},
};

const Destination* DestinationOf(std::string_view menuKey) {
  const auto* found = std::ranges::find(kDestinations, menuKey, &Destination::menuKey);
  return found == std::end(kDestinations) ? nullptr : found;
}

// Its dots and the one that leads to them.
bool LookIntoMenu() {
  bool isAnyWaiting = false;
  for (const Destination& destination : kDestinations) {
    if (!destination.isWaiting) continue;
    const bool isWaiting = destination.isWaiting();
    AlarmManager::GetInstance().NewIconAreaSys.OnSet(destination.dot, isWaiting);
    isAnyWaiting |= isWaiting;
  }
  return isAnyWaiting;
}

// --- The buttons

// A reward's dot stays until it is taken; that of something one may do, until the player has seen it.
enum class Lit { UntilSeen, UntilTaken };

struct Shortcut {
  ButtonEnum button;
  void (*open)();
  NewIconObjectEnum dot = NewIconObjectEnum::None;
  bool (*isDue)() = nullptr;      // of a button that comes and goes, as events do: whether it is there
  bool (*isWaiting)() = nullptr;  // when its dot shows; none for a dot that others light
  Lit lit = Lit::UntilSeen;
  QuestConditionTargetEnum guideTarget = QuestConditionTargetEnum::None;
};

// The day's tasks are set first: their dot has to show before anyone looks at them.
bool IsSevenDayRewardWaiting() {
  QuestSevenDayStartSystem::OnCheckSetDay();
  return QuestSevenDayCheckSystem::IsHavePossibleClaim();
}

// Whether the goods in the bag pay a play of the event that `GetRunning` names.
template <auto GetRunning>
bool IsPlayPaid() {
  const auto* info = GetRunning();
  return info && ItemGetInventorySystem::IsEnoughItem(info->Need_Item_Key, info->Need_Item_Amount);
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

// Time would be lost.
bool IsWheelFull() {
  return OpenCheckSystem::IsOpen("Content_Spin_King") && SpinKingCheckSystem::IsPointMax();
}

bool IsRankingRewardWaiting() {
  return OpenCheckSystem::IsOpen("Menu_Ranking") && RankingStageTierRewardSystem::GetTodayRewardInfo();
}

constexpr Shortcut kShortcuts[] = {
    {.button = ButtonEnum::Quest_Button,
     .open = Opens<QuestListUIManager>,
     .dot = NewIconObjectEnum::MainIconQuest,
     .guideTarget = QuestConditionTargetEnum::Ui_Quest},
    {.button = ButtonEnum::Postbox_Button,
     .open = Opens<PostBoxUIManager>,
     .dot = NewIconObjectEnum::MainIconPostBox,
     .guideTarget = QuestConditionTargetEnum::Ui_Post},
    {ButtonEnum::Setting_Button, Opens<GameSettingUIManager>},
    {.button = ButtonEnum::Pass_Button,
     .open = Opens<GamePassUIManager>,
     .dot = NewIconObjectEnum::MainIconGamePass,
     .isWaiting = ItemShopGamePassClaimSystem::IsAnyWaiting,
     .lit = Lit::UntilTaken},
    {.button = ButtonEnum::Ranking_Button,
     .open = Opens<RankingUIManager>,
     .dot = NewIconObjectEnum::MainIconRanking,
     .isWaiting = IsRankingRewardWaiting,
     .lit = Lit::UntilTaken},
    {.button = ButtonEnum::Gold_King_Button,
     .open = Opens<SpinKingUIManager>,
     .dot = NewIconObjectEnum::MainIconSpinKing,
     .isWaiting = IsWheelFull},
    {ButtonEnum::Chat_Button, Opens<ChatUIManager>},
    {ButtonEnum::Shop_Button, Opens<ShopInventoryUIManager>},
    {ButtonEnum::Button_Event_Shop, Opens<EventShopUIManager>},
    {ButtonEnum::Town_Button, [] { StageStartSystem::OnStart(StageEnum::HomeTown); }},
    {ButtonEnum::Battle_Field_Button, [] { StageStartSystem::OnStart(StageEnum::MainWorld); }},
    {.button = ButtonEnum::Menu_Button,
     .open = [] { Screen<MainIconUIManager>().OnOpenMenuWindowUI(); },
     .dot = NewIconObjectEnum::MainIconMenu,
     .isWaiting = LookIntoMenu},
    {ButtonEnum::Button_Menu_Close, [] { Screen<MainIconUIManager>().OnCloseMenuWindowUI(); }},

    {ButtonEnum::Button_Seven_Day_Quest, Opens<SevenDayQuestUIManager>,
     NewIconObjectEnum::MainIconSevenDayQuest, [] { return !QuestSevenDayCheckSystem::IsOverEndDay(); },
     IsSevenDayRewardWaiting, Lit::UntilTaken},
    {ButtonEnum::Helper_Button, Opens<HelperPopupUIManager>, NewIconObjectEnum::MainIconHelper,
     [] { return OpenCheckSystem::IsOpen("Menu_Helper"); }, HelperCheckSystem::IsPointMax},
    {ButtonEnum::Pet_Button, Opens<PetUIManager>, NewIconObjectEnum::MainIconPet,
     [] { return StageDataInfoSystem::GetMaxPlayStage() >= SettingSTO::PetExchangeStageLevelCondition; },
     IsPetWaiting},
    {ButtonEnum::Button_Novice_Event, Opens<EventNoviceUIManager>, NewIconObjectEnum::MainIconNovice,
     [] { return !EventNoviceCheckSystem::IsEventAllClear(); },
     [] { return EventNoviceCheckSystem::IsRewardWaiting(); }, Lit::UntilTaken},
    {ButtonEnum::Attendance_Pass_Event_Button, Opens<AttendancePassUIManager>,
     NewIconObjectEnum::MainIconAttendancePass, AttendancePassCheckSystem::IsPlayEvent,
     AttendancePassCheckSystem::IsWaiting, Lit::UntilTaken},
    {ButtonEnum::Seven_Day_Event_Button, Opens<AttendanceSevenDayUIManager>,
     NewIconObjectEnum::MainIconSevenDayEvent,
     [] { return !EventAttendanceSevenDaySystem::IsAllClearClaim(); },
     EventAttendanceSevenDaySystem::IsRemainTodayClaimReward, Lit::UntilTaken},
    {ButtonEnum::Button_Event_Dice_Marble, Opens<DiceMarbleUIManager>, NewIconObjectEnum::MainIconDiceMarble,
     DiceMarbleCheckSystem::IsPlayEvent, IsPlayPaid<DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo>},
    {ButtonEnum::Exchange_Event_Button, Opens<ExchangeUIManager>, NewIconObjectEnum::MainIconExchange,
     ExchangeCheckSystem::IsPlayingEvent, IsExchangeWaiting},
    {ButtonEnum::Roulette_Button, Opens<RouletteUIManager>, NewIconObjectEnum::MainIconRoulette,
     RouletteCheckSystem::IsPlayingRouletteEvent, IsPlayPaid<RouletteDataInfoSystem::GetPlayingInfo>},
    {ButtonEnum::Board_Roulette_Event_Button, Opens<BoardRouletteUIManager>,
     NewIconObjectEnum::MainIconBoardRoulette, BoardRouletteCheckSystem::IsPlayEvent,
     IsPlayPaid<BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfo>},
};

// What was waiting when somebody looked last.
struct Known {
  std::array<bool, std::size(kShortcuts)> isWaiting{};
};

enum class Told { Again, Once };

void Look(Told told) {
  for (size_t row = 0; row < std::size(kShortcuts); ++row) {
    const Shortcut& shortcut = kShortcuts[row];
    const bool isDue = !shortcut.isDue || shortcut.isDue();
    if (shortcut.isDue) Screen<MainIconUIManager>().OnShowButton(shortcut.button, isDue);
    if (!shortcut.isWaiting) continue;
    const bool isWaiting = isDue && shortcut.isWaiting();
    const bool wasWaiting = std::exchange(RunData<Known>().isWaiting[row], isWaiting);
    if (told == Told::Again || shortcut.lit == Lit::UntilTaken || isWaiting != wasWaiting)
      AlarmManager::GetInstance().NewIconAreaSys.OnSet(shortcut.dot, isWaiting);
  }
}

}  // namespace

void MainIconUIManager::OnInit() {
  for (const Shortcut& shortcut : kShortcuts) {
    Button& button = ButtonUIDic[shortcut.button];
    button.OnClick.Add([&shortcut] {
      SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
      shortcut.open();
      if (shortcut.guideTarget != QuestConditionTargetEnum::None)
        QuestTracker::SetInTutorial(shortcut.guideTarget);
    });
    if (shortcut.dot != NewIconObjectEnum::None)
      ButtonExtension::OnAddNewIconAreaThenOnClickEvent(button, shortcut.dot);
  }
  Padlocks::Add(ButtonUIDic[ButtonEnum::Ranking_Button], "Menu_Ranking");
  Padlocks::Add(ButtonUIDic[ButtonEnum::Gold_King_Button], "Content_Spin_King");
  Padlocks::Add(ButtonUIDic[ButtonEnum::Chat_Button], "Menu_Chat");
  SetKeyTexts(*this);
  SetTown(false);
  SetMenuSlots();
}

void OpenStartUISystem::OnStartCheck() {
  Look(Told::Again);
}
void OpenStartUISystem::OnFollow() {
  Look(Told::Once);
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
    OpenStartUISystem::OnFollow();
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
      ButtonExtension::OnAddNewIconAreaThenOnClickEvent(go, destination->dot);
    if (!destination->openKey.empty()) Padlocks::Add(go, destination->openKey);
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
