// Tests which screens may cover a fight.
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "battle/stage/stage_screens.h"
#include "battle/stage/stage_start.h"
#include "contents/arena/arena_lobby.h"
#include "contents/arena/arena_opponents.h"
#include "contents/arena/arena_stage.h"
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
#include "shop/buying.h"
#include "shop/shop_screen.h"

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
  void CloseAll() {
    auto& open = UIManager::GetInstance().AndroidBackButtonCloseSys;
    for (int i = 0; i < 20 && open.IsHaveStack(); ++i) open.OnUseStack();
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
