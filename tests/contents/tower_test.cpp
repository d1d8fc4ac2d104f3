#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "contents/content_records.h"
#include "contents/content_stage_fixture.h"
#include "contents/content_table.h"
#include "contents/tower/tower_rules.h"
#include "contents/tower/tower_screen.h"
#include "core/events/update_manager.h"
#include "core/numbers/number_system.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "items/item_packs.h"
#include "mainscreen/fight/battle_bar.h"

namespace Tessera {
namespace {

using Slot = ContentTowerSlotUIEntity;

class Tower : public ContentStageTest {
 protected:
  void SetUp() override {
    ContentStageTest::SetUp();
    GetData::PlayerMainStageData()->StageLevel = 42;
  }
  static int& Cleared() { return GetData::PlayerContentData()->InfiniteTowerLastClearFloor; }
  static ContentTowerUIManager& Open() {
    auto& screen = Screen<ContentTowerUIManager>();
    screen.OnCloseUI();
    screen.OnOpenUI();
    return screen;
  }
  static Slot& NextFloor() { return Open().FloorSlotEntityList[1]; }
  static void PressChallenge() { NextFloor().ButtonUIDic[Slot::ButtonEnum::Button_Challenge].Click(); }
  static void PressAutoPlay() {
    Open().ButtonUIDic[ContentTowerUIManager::ButtonEnum::Button_Auto_Play].Click();
  }
};

TEST_F(Tower, TheTenRoomsRepeatAndTheHostChangesEveryTenFloors) {
  using InfiniteTowerDataInfoSystem::GetPlayInfinityTowerInfoByFloor;
  const auto& rooms = ContentSTO::GetInstance().InfiniteTowerInfoDic;
  for (const auto& [floor, step] : {std::pair{1, 1}, {9, 9}, {10, 10}, {11, 1}, {500, 10}})
    EXPECT_EQ(GetPlayInfinityTowerInfoByFloor(floor).Floor_Name_Language_Key,
              rooms.Find(step)->Floor_Name_Language_Key)
        << floor;
  const auto hostOn = [](int floor) {
    return GetPlayInfinityTowerInfoByFloor(floor).Spawn_Monster_Keys.back();
  };
  EXPECT_EQ(hostOn(1), hostOn(9));
  EXPECT_NE(hostOn(1), hostOn(11));
  EXPECT_EQ(hostOn(10), "Monster_Boss_" + hostOn(9).substr(std::string("Monster_").size()));
}

TEST_F(Tower, AFloorPaysOnceAndOnlyWhenItIsWon) {
  const auto exit = [] { UpdateManager::GetInstance().StageExitEvent.OnStartAndClear(); };
  const auto timeOut = [] { UpdateManager::GetInstance().BattleTimeOutEvent.OnStartAndClear(); };
  struct Case {
    const char* name;
    std::function<void()> end;
    int clearedAfter;
  };
  Cleared() = 9;
  const std::string& pack = ContentSTO::GetInstance().InfiniteTowerInfoDic.Find(10)->Reward_Item_Pack_Key;
  const int64_t pays = ItemPackSystem::GetFirstItemAmount(pack);
  for (const Case& one : {Case{"exit", exit, 9}, Case{"time-out", timeOut, 9}, Case{"death", KillHero, 9},
                          Case{"won", KillAll, 10}}) {
    SCOPED_TRACE(one.name);
    const int64_t before = Held(ItemPackSystem::GetFirstItemKey(pack));
    EXPECT_EQ(NextFloor().TextUIDic["Set_Reward_Amount"].Get(), NumberSystem::Grouped(double(pays)));
    PressChallenge();
    ASSERT_TRUE(RunUntilRound(1));
    EXPECT_FALSE(Screen<ContentTowerUIManager>().IsOpenUI());
    EXPECT_EQ(Stage().GoalKillCount, 1) << "every tenth floor has only its host";
    EXPECT_EQ(Screen<BattleBarUIManager>().TextUIDic["Set_Round"].Get(),
              GetWord::Key("Lang_Default_N_Floor", {"10"}));
    one.end();
    exit();  // has no effect: the fight is over
    ASSERT_TRUE(RunUntilMainStage());
    EXPECT_EQ(Cleared(), one.clearedAfter);
    EXPECT_EQ(Held(ItemPackSystem::GetFirstItemKey(pack)) - before, one.clearedAfter == 10 ? pays : 0);
    EXPECT_TRUE(Screen<ContentTowerUIManager>().IsOpenUI()) << "the tower's screen opens again";
  }
  game->Run(180);  // the player's floor is reported within three minutes
  EXPECT_EQ(ServerScore(LeaderboardEnum::Tower), 10);
}

TEST_F(Tower, TheAutomaticClimbEndsWithADefeatOrTheLastFloor) {
  const auto timeOut = [] { UpdateManager::GetInstance().BattleTimeOutEvent.OnStartAndClear(); };
  struct Case {
    const char* name;
    int cleared;
    std::function<void()> end;
    int clearedAfter;
  };
  for (const Case& one : {Case{"time-out", 0, timeOut, 2}, Case{"death", 0, KillHero, 2},
                          Case{"the last floor", 497, KillAll, 500}}) {
    SCOPED_TRACE(one.name);
    Cleared() = one.cleared;
    PressAutoPlay();
    for (int floor : {1, 2}) {
      ASSERT_TRUE(game->RunUntil([&] { return RunData<GetDataRealTime>().IsBattleStart; }, 15));
      KillAll();
      EXPECT_EQ(Cleared(), one.cleared + floor);
      game->Run(1);
    }
    ASSERT_TRUE(game->RunUntil([&] { return RunData<GetDataRealTime>().IsBattleStart; }, 15));
    EXPECT_EQ(Stage().PlayStageType, StageEnum::InfiniteTower);
    one.end();
    ASSERT_TRUE(RunUntilMainStage());
    EXPECT_EQ(Cleared(), one.clearedAfter);
    EXPECT_FALSE(InfiniteTowerCheckSystem::IsTowerAutoPlay());
  }
  PressAutoPlay();
  PressChallenge();
  game->Run(2);
  EXPECT_EQ(Stage().PlayStageType, StageEnum::MainWorld) << "there is no floor 501";
}

TEST_F(Tower, FloorsShowTheirStateEachTimeTheScreenOpens) {
  const auto isShown = [](Slot& slot, Slot::GetObjectEnum panel) {
    return slot.GetObjectUIDic[panel].IsActiveSelf();
  };
  struct Case {
    int cleared;
    size_t row;
    int floor;
    bool isOpen, hasName, hasReward;
  };
  for (const Case& one : {Case{0, 0, 2, false, true, true}, Case{0, 1, 1, true, true, true},
                          Case{0, 2, 0, false, false, false}, Case{0, 3, -1, false, false, false},
                          Case{41, 0, 43, false, true, true}, Case{41, 1, 42, true, true, true},
                          Case{41, 2, 41, false, true, false}, Case{41, 3, 40, false, true, false},
                          Case{499, 0, 500, true, true, true}, Case{500, 0, 500, false, true, false}}) {
    SCOPED_TRACE(one.floor);
    Cleared() = one.cleared;
    Slot& slot = Open().FloorSlotEntityList[one.row];
    EXPECT_EQ(slot.FloorKey, one.floor);
    EXPECT_EQ(isShown(slot, Slot::GetObjectEnum::Get_Open_Background), one.isOpen);
    EXPECT_EQ(slot.ButtonUIDic[Slot::ButtonEnum::Button_Challenge].Object().IsActiveSelf(), one.isOpen);
    EXPECT_EQ(isShown(slot, Slot::GetObjectEnum::Get_Floor_Panel), one.hasName);
    EXPECT_EQ(isShown(slot, Slot::GetObjectEnum::Get_Reward_Panel), one.hasReward);
    EXPECT_EQ(slot.ImageUIic["Set_Monster_1"].Object().IsActiveSelf(), one.isOpen)
        << "only the next floor shows its monsters";
  }
}

}  // namespace
}  // namespace Tessera
