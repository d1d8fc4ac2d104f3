// Tests helpers: characters of other players whom the player calls into a fight. The calls recharge with
// time.
#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/effects/object_entity.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_targeting.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/timed_points.h"
#include "core/screens/ui_manager.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "game/game_fixture.h"
#include "mainscreen/fight/player_battle.h"
#include "mainscreen/main_icons.h"
#include "social/helpers/helper_popup.h"
#include "social/ranking/boards.h"
#include "social/ranking/ranking_reports.h"

namespace Tessera {
namespace {

TEST(TimedPoints, RechargeInWholePeriodsAndNeverDecrease) {
  const Engine engine{{}};
  const DateTime now = DateTime::Utc({2026, 3, 4, 12});
  DataManager::GetInstance().ServerDateTime = now;
  const struct {
    int held;
    double ago;  // seconds since the next point began to charge; negative if the clock was ahead
    int expectedPoints;
    double secondsLeft;
  } cases[] = {
      {2, 3900, 4, 1500}, {5, 7200, 6, 0}, {6, 99'999, 6, 0}, {3, 1799, 3, 1}, {3, -80'000, 3, 1800}};
  for (const auto& [held, ago, expectedPoints, secondsLeft] : cases) {
    int points = held;
    DateTime since = now.AddSeconds(-ago);
    TimedPoints timed{points, since, 6, 1800};
    timed.Charge();
    timed.Charge();
    EXPECT_EQ(points, expectedPoints) << held << " points, " << ago << " s";
    EXPECT_NEAR(timed.UntilNext(), secondsLeft, 1e-3);
  }

  int points = 0;
  DateTime since;
  TimedPoints timed{points, since, 2, 1800};
  EXPECT_FALSE(timed.Take());
  timed.Charge();
  EXPECT_EQ(points, 1) << "a new player starts with one point";
  points = 2;
  since = now.AddSeconds(-1000);
  EXPECT_TRUE(timed.Take());
  EXPECT_EQ(timed.UntilNext(), 1800) << "if the points were full, a new period begins now";
}

class HelpersTest : public GameTest {
 protected:
  HelpersTest() {
    EXPECT_TRUE(game->StartToPlay());
    MainStagePlayData& stage = *GetData::PlayerMainStageData();
    stage.StageLevel = stage.PlayStageLevel = 25;
    GetData::PlayerTitleData()->Level = 345;
    StartFight();
  }
  void StartFight() {
    StageStartSystem::OnStart(StageEnum::MainWorld);
    EXPECT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 20));
  }
  static int& Points() { return GetData::PlayerContentData()->HelperPoint; }
  static const PlayerEntity* Helper() {
    for (const ObjectEntity* each : WorldManager::GetInstance().ObjectEntList)
      if (each->PlayerEnt && IsHelper(*each->PlayerEnt)) return each->PlayerEnt.Get();
    return nullptr;
  }
  static void Call() {
    Screen<HelperPopupUIManager>().OnOpenUI();
    Screen<HelperPopupUIManager>().ButtonUIDic[HelperPopupUIManager::ButtonEnum::Button_Spawn].Click();
  }
};

TEST_F(HelpersTest, AHelperCostsOnePointAndStaysUntilTheNextStage) {
  Points() = 2;
  Screen<MainIconUIManager>().OnOpenUI();
  EXPECT_EQ(Screen<MainIconUIManager>().TextUIDic["Set_Helper_Count"].Get(), "2");
  Call();
  EXPECT_EQ(Points(), 2) << "a point is spent only when the helper arrives";
  ASSERT_TRUE(game->RunUntil([] { return Helper() != nullptr; }, 20));
  EXPECT_EQ(Points(), 1);
  EXPECT_EQ(Screen<MainIconUIManager>().TextUIDic["Set_Helper_Count"].Get(), "1");
  EXPECT_TRUE(Screen<PlayerBattleUIManager>().IsActive());
  EXPECT_EQ(Screen<PlayerBattleUIManager>().playerSlotList.Count(), 2u);
  EXPECT_EQ(Screen<PlayerBattleUIManager>().playerSlotList[0].TextUIDic["Set_Rank"].Get(), "345");
  Call();
  game->Run(2);
  EXPECT_EQ(Points(), 1) << "a helper can be called only once a minute";

  UpdateManager::GetInstance().StageVictoryEvent.OnStartAndClear();
  game->Run(.2);
  ASSERT_TRUE(Helper()) << "the helper must stay until the next stage";
  EXPECT_EQ(Helper()->AvatarStatusType, AvatarStatusEnum::Idle);
  StageStartSystem::OnStart(StageEnum::MainWorld);
  game->Run(1);
  EXPECT_EQ(Helper(), nullptr);
  EXPECT_FALSE(Screen<PlayerBattleUIManager>().IsActive());
}

TEST_F(HelpersTest, AHelperIsARealPlayer) {
  Points() = 1;
  StageMyRankingSaveSystem::OnSaveWait();
  game->Run(125);  // until the player has a rank himself
  StartFight();
  // The helper's data arrives late. Without waiting for it, an invented helper would come instead.
  SetTrouble("GetUserData", SimulatedFault::None, /*delaySeconds=*/1);
  Call();
  ASSERT_TRUE(game->RunUntil([] { return Helper() != nullptr; }, 20));
  EXPECT_EQ(std::ranges::count(RankingListRecordSystem::GetList(LeaderboardEnum::StageAround),
                               Helper()->PlayerPrivateData.Nickname, &PlayerLeaderboardEntry::DisplayName),
            1)
      << Helper()->PlayerPrivateData.Nickname;
}

TEST_F(HelpersTest, AHelperCalledInTheTownJoinsTheNextFight) {
  Points() = 2;
  StageStartSystem::OnStart(StageEnum::HomeTown);
  game->Run(5);
  Call();
  game->Run(50);
  EXPECT_EQ(Points(), 2) << "a point is spent only when the helper arrives";
  StageStartSystem::OnStart(StageEnum::MainWorld);
  EXPECT_TRUE(game->RunUntil([] { return Helper() != nullptr; }, 20));
  EXPECT_EQ(Points(), 1);
}

TEST_F(HelpersTest, NoPointIsSpentIfNoHelperComes) {
  Points() = 1;
  SetTrouble("GetLeaderboardAroundPlayer", SimulatedFault::Fail);
  Call();
  game->Run(30);
  EXPECT_EQ(Helper(), nullptr);
  EXPECT_EQ(Points(), 1);
  ClearTroubles();
  SetTrouble("GetUserData", SimulatedFault::Fail);
  game->Run(40);
  Call();
  EXPECT_TRUE(game->RunUntil([] { return Helper() != nullptr; }, 60))
      << "an invented helper must come instead";
  EXPECT_EQ(Points(), 0);
}

}  // namespace
}  // namespace Tessera
