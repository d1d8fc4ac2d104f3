#include "mainscreen/main_icons.h"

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
#include "quests/alarm_manager.h"
#include "quests/padlocks.h"
#include "quests/quest_screens.h"
#include "quests/quest_tracker.h"
#include "quests/seven_day_quests.h"
#include "shop/shop_screens.h"
#include "social/social_screens.h"

namespace Tessera {

namespace {

using ButtonEnum = MainIconUIManager::ButtonEnum;

struct Shortcut {
  ButtonEnum button;
  void (*open)();
  QuestConditionTargetEnum guideTarget = QuestConditionTargetEnum::None;
};

template <class T>
constexpr void (*Opens)() = [] { OpenOrSayNotYet(Screen<T>()); };

constexpr Shortcut kShortcuts[] = {
    {ButtonEnum::Quest_Button, Opens<QuestListUIManager>, QuestConditionTargetEnum::Ui_Quest},
    {ButtonEnum::Postbox_Button, Opens<PostBoxUIManager>, QuestConditionTargetEnum::Ui_Post},
    {ButtonEnum::Setting_Button, Opens<GameSettingUIManager>},
    {ButtonEnum::Pass_Button, Opens<GamePassUIManager>},
    {ButtonEnum::Ranking_Button, Opens<RankingUIManager>},
    {ButtonEnum::Gold_King_Button, Opens<SpinKingUIManager>},
    {ButtonEnum::Chat_Button, Opens<ChatUIManager>},
    {ButtonEnum::Shop_Button, Opens<ShopInventoryUIManager>},
    {ButtonEnum::Roulette_Button, Opens<RouletteUIManager>},
    {ButtonEnum::Exchange_Event_Button, Opens<ExchangeUIManager>},
    {ButtonEnum::Board_Roulette_Event_Button, Opens<BoardRouletteUIManager>},
    {ButtonEnum::Attendance_Pass_Event_Button, Opens<AttendancePassUIManager>},
    {ButtonEnum::Seven_Day_Event_Button, Opens<AttendanceSevenDayUIManager>},
    {ButtonEnum::Button_Event_Shop, Opens<EventShopUIManager>},
    {ButtonEnum::Button_Event_Dice_Marble, Opens<DiceMarbleUIManager>},
    {ButtonEnum::Button_Seven_Day_Quest, Opens<SevenDayQuestUIManager>},
    {ButtonEnum::Button_Novice_Event, Opens<EventNoviceUIManager>},
    {ButtonEnum::Helper_Button, Opens<HelperPopupUIManager>},
    {ButtonEnum::Town_Button, [] { StageStartSystem::OnStart(StageEnum::HomeTown); }},
    {ButtonEnum::Battle_Field_Button, [] { StageStartSystem::OnStart(StageEnum::MainWorld); }},
    {ButtonEnum::Menu_Button, [] { Screen<MainIconUIManager>().OnOpenMenuWindowUI(); }},
    {ButtonEnum::Button_Menu_Close, [] { Screen<MainIconUIManager>().OnCloseMenuWindowUI(); }},
};

struct Destination {
  std::string_view menuKey;
  void (*open)();
};

constexpr Destination kDestinations[] = {
    {"Content_Inventory", Opens<ContentInventoryUIManager>},
    {"Ranking", Opens<RankingUIManager>},
    {"Content_World_Boss", Opens<WorldBossUIManager>},
    {"World_Map", Opens<WorldMapUIManager>},
    {"Attendance_Month", Opens<RotationAttendanceUIManager>},
    {"Power_Save", Opens<PowerSaveModeUIManager>},
    {"Game_Setting", Opens<GameSettingUIManager>},
};

}  // namespace

void MainIconUIManager::OnInit() {
  for (const Shortcut& shortcut : kShortcuts)
    ButtonUIDic[shortcut.button].OnClick.Add([&shortcut] {
      SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
      shortcut.open();
      if (shortcut.guideTarget != QuestConditionTargetEnum::None)
        QuestTracker::SetInTutorial(shortcut.guideTarget);
    });
  ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[ButtonEnum::Quest_Button],
                                                    NewIconObjectEnum::MainIconQuest);
  ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[ButtonEnum::Button_Seven_Day_Quest],
                                                    NewIconObjectEnum::MainIconSevenDayQuest);
  Padlocks::Add(ButtonUIDic[ButtonEnum::Ranking_Button], "Menu_Ranking");
  Padlocks::Add(ButtonUIDic[ButtonEnum::Gold_King_Button], "Content_Spin_King");
  Padlocks::Add(ButtonUIDic[ButtonEnum::Chat_Button], "Menu_Chat");
  SetKeyTexts(*this);
  SetMenuSlots();
}

void OpenStartUISystem::OnStartCheck() {
  const bool isOver = QuestSevenDayCheckSystem::IsOverEndDay();
  Screen<MainIconUIManager>().OnShowButton(ButtonEnum::Button_Seven_Day_Quest, !isOver);
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  !isOver&& QuestSevenDayCheckSystem::IsHavePossibleClaim()
      ? dots.OnShow(NewIconObjectEnum::MainIconSevenDayQuest)
      : dots.OnHide(NewIconObjectEnum::MainIconSevenDayQuest);
}

void MainIconUIManager::OnOpenUI() {
  OpenStartUISystem::OnStartCheck();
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
    auto& slot = SlotUISystem::GetSlotToContent<MainIconMenuSlotUIEntity>(list);
    slot.ImageUIic["Set_Menu_Icon"].Set(GetSprite::Path(info.Icon_Address));
    slot.TextUIDic["Set_Menu_Text"].Set(GetWord::Key(info.Name_Language_Key));
    slot.ButtonUIDic["Button_Go"].OnClick.Add([this, key = key] { OnGoButton(key); });
  }
}

void MainIconUIManager::OnOpenMenuWindowUI() {
  Screen<GlobalMenuUIManager>().OnMenuAllClose();
  menu_.Open(WindowUIDic[WindowEnum::Window_Menu], {this, &MainIconUIManager::OnCloseMenuWindowUI});
}

void MainIconUIManager::OnGoButton(const std::string& menuKey) {
  OnCloseMenuWindowUI();
  for (const Destination& destination : kDestinations)
    if (destination.menuKey == menuKey) destination.open();
}

}  // namespace Tessera
