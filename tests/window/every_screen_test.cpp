// Opens the screens with their tabs and explanations, and looks for faults that no screen may show
// (screen_faults.h). Buttons are recognised by their names: those of tabs contain "Tab", those of
// explanations "Info" or "Guide", and those that close the screen "Close".
//
// Add each new screen to ShowsNoFaults: to its list, or with a `Visit` of its own if OnOpenUI needs
// arguments. A screen that opens only during an event needs a date of that event. If the event doesn't run in
// ShowsNoFaults, add the screen to ShowsNoFaultsDuringOtherEvents.

#include <set>

#include "account/title/title_news.h"
#include "companions/fairies/fairy_catalogue.h"
#include "companions/fairies/fairy_screen.h"
#include "companions/partners/partner_summon_screen.h"
#include "companions/pets/pet_screen.h"
#include "companions/skins/skin_maker.h"
#include "companions/skins/skin_popup.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_inventory.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/managers/data_manager.h"
#include "core/screens/message_popups.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "engine/log.h"
#include "engine/scene_object.h"
#include "events/attendance/attendance_pass_screen.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/attendance/seven_day_attendance_screen.h"
#include "events/board_roulette/board_roulette_screen.h"
#include "events/dice/dice_screen.h"
#include "events/exchange/exchange_screen.h"
#include "events/novice/novice_screen.h"
#include "events/recommend/recommend_screen.h"
#include "events/roulette/roulette_screen.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "growth/collection/collection_screen.h"
#include "growth/collection/set_screen.h"
#include "head_start.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/summon/summon_screen.h"
#include "mainscreen/player_info.h"
#include "mainscreen/settings/game_setting.h"
#include "mainscreen/stage_list.h"
#include "mainscreen/world_map.h"
#include "player/screen_faults.h"
#include "quests/quest_list_screen.h"
#include "quests/seven_day_screen.h"
#include "shop/event_shop.h"
#include "shop/passes/game_pass_screen.h"
#include "shop/shop_screen.h"
#include "skills/skill_enchant_screen.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_inventory_screen.h"
#include "social/chat/chat_screen.h"
#include "social/mail/mailbox_screen.h"
#include "social/ranking/ranking_screen.h"
#include "stats/buff_screens.h"

namespace Tessera {
namespace {

class EveryScreen : public GameTest {
 protected:
  ~EveryScreen() override { SetLogWatcher({}); }

  // Starts a game in which nearly everything is unlocked.
  void Play(double daysLater) {
    Restart(kContentFolder, "device", daysLater);
    game->Start();
    HeadStart headStart({}, 400);
    ASSERT_TRUE(game->RunUntil(
        [&] {
          headStart.Step();
          return DataManager::GetInstance().IsPlaySceneLoadDone;
        },
        60));
    game->Run(4);
    CloseWindows(0);
    SetLogWatcher([](LogLevel level, std::string_view text) {
      if (level == LogLevel::Error || text.starts_with("Not Found Language Key")) ADD_FAILURE() << text;
    });
  }

  template <class T, class... Arguments>
  void Visit(Arguments... arguments) {
    SCOPED_TRACE(T::kLayout);
    Screen<T>().OnOpenUI(arguments...);
    LookThrough(Screen<T>());
  }
  template <class... Screens>
  void VisitAll() {
    (Visit<Screens>(), ...);
  }

 private:
  using Buttons = std::vector<Handle<Button>>;

  static UIAndroidBackButtonCloseSystem& Keys() { return UIManager::GetInstance().AndroidBackButtonCloseSys; }
  void CloseWindows(size_t left) {
    for (int press = 0; press < 20 && Keys().Stack().size() > left; ++press) {
      Keys().OnUseStack();
      game->Run(.1);
    }
  }
  // Adds the visible buttons below the object whose names contain the word. In a list of tabs, the names of
  // the entries contain "Tab", but those of their buttons may not.
  static void Find(const SceneObject& object, std::string_view word, Buttons& found) {
    if (!object.IsActiveSelf()) return;
    auto* button = object.Get<Button>();
    const bool isTabOfList = word == "Tab" && object.Parent()->Name().ends_with("TabSlotUI");
    if (button && (isTabOfList || object.Name().find(word) != std::string::npos)) found.emplace_back(button);
    for (const SceneObject* child : object.Children()) Find(*child, word, found);
  }

  void LookThrough(const UIBase& screen) {
    EXPECT_TRUE(game->RunUntil([&] { return screen.IsOpenUI(); }, 3)) << "the screen stays closed";
    Look();
    ReadExplanations(screen);
    Buttons tabs, closing;
    std::set<std::string> pages;
    Find(screen.Object(), "Tab", tabs);
    for (const Handle<Button>& tab : tabs) {
      if (!tab || !tab->IsActive()) continue;
      const std::string name = tab->Object().Name();
      Screen<FlowNoticeUIManager>().OnCloseUI();
      tab->Click();
      Look();
      const bool isRefused = Screen<FlowNoticeUIManager>().IsOpenUI();
      if (isRefused || name.find("Preset") != name.npos) continue;  // presets may be equal
      EXPECT_TRUE(pages.insert(ContentsOf(screen.Object())).second)
          << name << " shows the same as another tab";
      ReadExplanations(screen);
    }
    Find(screen.Object(), "Close", closing);
    if (!closing.empty()) {
      closing.back()->Click();
      EXPECT_FALSE(screen.IsOpenUI()) << closing.back()->Object().Name() << " doesn't close the screen";
    }
    CloseWindows(0);
  }
  void Look() {
    game->Run(.1);
    game->RunUntil([] { return !Screen<ServerLoadingUIManager>().IsOpenUI(); }, 3);
    faults_.Look();
  }
  // Presses the first button of each kind that explains something.
  void ReadExplanations(const UIBase& screen) {
    const size_t open = Keys().Stack().size();
    Buttons buttons;
    std::set<std::string> read;
    for (const char* word : {"Info", "Guide"}) Find(screen.Object(), word, buttons);
    for (const Handle<Button>& button : buttons) {
      if (!button || !button->IsActive() || !read.insert(button->Object().Name()).second) continue;
      button->Click();
      Look();
      EXPECT_GT(Keys().Stack().size(), open) << button->Object().Name() << " explains nothing";
      CloseWindows(open);
    }
  }

  ScreenFaults faults_{[](const std::string& fault) { ADD_FAILURE() << fault; }};
};

TEST_F(EveryScreen, ShowsNoFaults) {
  Play(18);  // a date on which both roulettes run
  VisitAll<GachaInventoryUIManager, AbilityInventoryUIManager, EquipmentInventoryUIManager,
           SkillInventoryUIManager, PetFairyUIManager, ContentInventoryUIManager, ShopInventoryUIManager,
           CollectionUIManager, StageListUIManager, QuestListUIManager, RankingUIManager,
           GameSettingUIManager, BuffInventoryUIManager, PlayerInfoUIManager, PostBoxUIManager, ChatUIManager,
           GamePassUIManager, NewsPopupUIManager, WorldMapUIManager, EventShopUIManager,
           SevenDayQuestUIManager, GameRecommendUIManager, EventNoviceUIManager, PetSummonUIManager,
           PetUIManager, PetFairyCollectionUIManager, CollectionEquipmentUIManager, CollectionSkillUIManager,
           ContentTowerUIManager, ContentDungeonUIManager, GeneralBossUIManager, ContentWantedUIManager,
           ContentStoryUIManager, WorldBossUIManager, ContentArenaUIManager, SpinKingUIManager,
           RotationAttendanceUIManager, AttendancePassUIManager, RouletteUIManager, BoardRouletteUIManager>();
  Visit<EquipEnchantUIManager>("Item_Weapon_01");
  Visit<SkillEnchantUIManager>("Item_Skill_Active_01");
  Visit<SkillEquipUIManager>(1);
  Visit<SkinPopupUIManager>("Item_Skin_Player_02");
  Visit<SkinMakerUIManager>("Item_Skin_Weapon_03");
}

TEST_F(EveryScreen, ShowsNoFaultsDuringOtherEvents) {
  Play(0);  // a date on which both events run
  VisitAll<AttendanceSevenDayUIManager, ExchangeUIManager>();
  Play(7);
  Visit<DiceMarbleUIManager>();
}

}  // namespace
}  // namespace Tessera
