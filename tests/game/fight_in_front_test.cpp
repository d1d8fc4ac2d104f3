// Tests which screens may cover a fight.
#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_screens.h"
#include "battle/stage/stage_start.h"
#include "contents/arena/arena_lobby.h"
#include "contents/arena/arena_opponents.h"
#include "contents/arena/arena_stage.h"
#include "contents/content_inventory.h"
#include "contents/content_stage_fixture.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/story/story_rules.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/events/moments.h"
#include "core/screens/alert.h"
#include "core/screens/message_popups.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "growth/abilities/ability_screen.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/summon/reveal_screen.h"
#include "mainscreen/fight/battle_bar.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "quests/guide/guide_bar.h"
#include "shop/buying.h"
#include "shop/shop_screen.h"
#include "stats/buff_screens.h"

namespace Tessera {
namespace {

struct Content {
  StageEnum fight;
  void (*openEntryScreen)();
};
constexpr Content kContents[] = {
    {StageEnum::Dungeon, Opens<ContentDungeonUIManager>},
    {StageEnum::InfiniteTower, Opens<ContentTowerUIManager>},
    {StageEnum::Wanted, Opens<ContentWantedUIManager>},
    {StageEnum::Story, Opens<ContentStoryUIManager>},
    {StageEnum::GeneralBoss, Opens<GeneralBossUIManager>},
    {StageEnum::WorldBoss, Opens<WorldBossUIManager>},
    {StageEnum::Arena, Opens<ContentArenaUIManager>},
    {StageEnum::DungeonBattle, Opens<SpinKingUIManager>},
    {StageEnum::ClassChallenge, Opens<AbilityInventoryUIManager>},
};

class ScreensDuringFights : public ContentStageTest {
 protected:
  void SetUp() override {
    ContentStageTest::SetUp();
    GetData::PlayerMainStageData()->StageLevel = 400;
    GetData::PlayerTitleData()->Level = 400;
    Stage().SetPlayDungeonKey("Content_Dungeon_Mithril", 1);
    Screen<ContentArenaUIManager>().OnOpenUI();
    WaitForServer();
    Screen<ContentArenaUIManager>().OnOpenWindowChallengeUI();
    WaitForServer();
    RunData<ArenaDuel>().ArenaChallengePlayerPlayfabId = ArenaOpponentLoadSystem::GetList().at(0).PlayfabId;
    CloseAll();
  }
  void WaitForServer() {
    ASSERT_TRUE(game->RunUntil([] { return !Screen<ServerLoadingUIManager>().IsOpenUI(); }, 60));
  }
  void Enter(const Content& content) {
    content.openEntryScreen();
    WaitForServer();
    if (content.fight == StageEnum::Story)
      StoryStartSystem::OnStartStory("Story_Episode_01");
    else
      StageStartSystem::OnStart(content.fight);
    game->Run(3);
    ASSERT_EQ(Stage().PlayStageType, content.fight);
  }
  static bool IsGiftOpen() { return Screen<RotationAttendanceUIManager>().IsOpenUI(); }
};

TEST_F(ScreensDuringFights, StartingAnyFightClosesAllEntryScreens) {
  for (const Content& first : kContents)
    for (const Content& second : kContents) {
      SCOPED_TRACE(std::string(EnumName(first.fight)) + ", then " + std::string(EnumName(second.fight)));
      Enter(first);
      EXPECT_FALSE(StageUiOnOffSystem::IsEntryScreenOpen());
      Enter(second);
      EXPECT_FALSE(StageUiOnOffSystem::IsEntryScreenOpen());
    }
}

TEST_F(ScreensDuringFights, AFightHidesTheMainStagesScreensUntilItEnds) {
  constexpr bool (*kOfMainStage[])() = {IsOpen<StageInfoUIManager>, IsOpen<MainIconUIManager>,
                                        IsOpen<GuideQuestUIManager>, IsOpen<BuffMiniInventoryUIManager>,
                                        IsOpen<QuickIdleRewardUIManager>};
  const auto countOpen = [&] {
    return std::ranges::count_if(kOfMainStage, [](auto isOpen) { return isOpen(); });
  };
  const SceneObject& joystick = UIManager::GetInstance().Object().GetInChildren<DynamicJoystick>()->Object();
  for (const Content& content : kContents) {
    SCOPED_TRACE(EnumName(content.fight));
    Enter(content);
    EXPECT_EQ(countOpen(), 0);
    EXPECT_EQ(Screen<BattleBarUIManager>().IsOpenUI(), content.fight != StageEnum::Arena);
    EXPECT_EQ(joystick.IsActiveSelf(), content.fight != StageEnum::GeneralBoss);
    if (content.fight != StageEnum::DungeonBattle) {  // the wheel's duel locks no menus
      Screen<GlobalMenuUIManager>().ButtonUIDic["ContentsUI_Button"].Click();
      EXPECT_FALSE(Screen<ContentInventoryUIManager>().IsOpenUI()) << "the player could start another fight";
    }
    StageStartSystem::OnStart(StageEnum::MainWorld);
    game->Run(3);
    EXPECT_EQ(countOpen(), std::ssize(kOfMainStage));
    CloseAll();
  }
}

TEST_F(ScreensDuringFights, TheDailyGiftOpensDuringEveryFight) {
  for (const Content& content : kContents) {
    SCOPED_TRACE(EnumName(content.fight));
    Enter(content);
    Happened(Moment::NewDay);
    EXPECT_TRUE(IsGiftOpen());
    CloseAll();
  }
}

TEST_F(ScreensDuringFights, ASummonStaysInFrontOfTheReopenedDungeonScreen) {
  const GachaUIManager& summon = Screen<GachaUIManager>();
  const ContentDungeonUIManager& dungeons = Screen<ContentDungeonUIManager>();
  Enter(kContents[0]);
  Screen<GachaUIManager>().OnOpenUI("Item_Gacha_Weapon", {"Item_Weapon_01"});
  StageStartSystem::OnStart(StageEnum::MainWorld);
  ASSERT_TRUE(dungeons.IsOpenUI());
  EXPECT_EQ(dungeons.SelectedDungeonKey, Stage().PlayDungeonKey) << "the player can go on at once";
  EXPECT_GT(summon.Object().SiblingIndex(), dungeons.Object().SiblingIndex());
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  EXPECT_FALSE(summon.IsOpenUI()) << "the back key must close the frontmost screen";
}

TEST_F(ScreensDuringFights, AMenuStaysOpenBetweenTwoTowerFloors) {
  Enter(kContents[1]);
  Screen<EquipmentInventoryUIManager>().OnOpenUI();
  StageStartSystem::OnStart(StageEnum::InfiniteTower);
  game->Run(3);
  EXPECT_TRUE(Screen<EquipmentInventoryUIManager>().IsOpenUI());
  StageStartSystem::OnStart(StageEnum::MainWorld);
  EXPECT_TRUE(Screen<ContentTowerUIManager>().IsOpenUI());
}

TEST_F(ScreensDuringFights, APurchaseDuringAFightShowsWhereTheGoodsAre) {
  Enter(kContents[0]);
  Screen<ShopInventoryUIManager>().OnOpenUI();
  PurchaseSystem::OnPurchaseButton("Shop_Package_Free", {});
  EXPECT_TRUE(Screen<NoticePopupUIManager>().IsOpenUI());
}

Routine Ask(int& answer) {
  answer = co_await AskPlayer("", "", "Yes", "No");
}

TEST_F(ScreensDuringFights, OnlyThePlayerAnswersAQuestion) {
  AskPlayer::SetAsker({});
  ChoicePopupUIManager& question = Screen<ChoicePopupUIManager>();
  int first = -1, second = -1, third = -1;
  StartRoutine(Ask(first));
  StartRoutine(Ask(second));
  game->Run(1);
  question.ButtonUIDic["Accept_Button"].Click();
  game->Run(1);
  EXPECT_EQ(first, 1);
  EXPECT_EQ(second, -1);
  question.ButtonUIDic["Cancel_Button"].Click();
  game->Run(1);
  EXPECT_EQ(second, 0);

  StartRoutine(Ask(third));
  Alert::NoticePopup::OpenFatal(
      "Your account is in use on another device", "", [] {}, "");
  game->Run(1);
  EXPECT_EQ(third, -1);
  EXPECT_FALSE(question.IsOpenUI());
}

}  // namespace
}  // namespace Tessera
