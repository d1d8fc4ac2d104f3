// The main stage as a player meets it, played without a window.
#include <gtest/gtest.h>

#include "battle/stage/stage_manager.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data.h"
#include "core/managers/get_data_real_time.h"
#include "core/start/game_fixture.h"
#include "mainscreen/world_manager.h"

namespace Tessera {
namespace {

class MainStage : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    ASSERT_TRUE(RunUntilPhase(1));
  }
  static const StageContainer& Stage() { return *DataManager::GetInstance().stageContainer; }
  static int Monsters() {
    int count = 0;
    for (const ObjectEntity* entity : WorldManager::GetInstance().ObjectEntList)
      count += entity->ObjectEntityType == ObjectEntityEnum::Monster;
    return count;
  }
  // Until the phase's monsters are there.
  bool RunUntilPhase(int phase) {
    return game->RunUntil(
        [=] { return Stage().CurrentPhase == phase && GetDataRealTime::IsBattleStart && Monsters() > 0; },
        60);
  }
};

TEST_F(MainStage, ThreePhasesAndABossLeadOnOnlyWithBreakThrough) {
  const MainStagePlayData& progress = *GetData::PlayerMainStageData();
  const int inPhase = Stage().PhaseFullMonster;
  ASSERT_TRUE(RunUntilPhase(2));
  ASSERT_TRUE(RunUntilPhase(3));
  EXPECT_EQ(Stage().PhaseFullMonster, inPhase + 1) << "the boss comes with the last phase";
  ASSERT_TRUE(RunUntilPhase(1));
  EXPECT_EQ(progress.StageLevel, 1);
  EXPECT_EQ(progress.PlayStageLevel, 1);

  StageManager::GetInstance().BreakThroughSys.OnUseBreakThrough();
  ASSERT_TRUE(game->RunUntil([&] { return progress.PlayStageLevel == 2; }, 60));
  EXPECT_EQ(progress.StageLevel, 2);
}

TEST_F(MainStage, LeavingInAnyPhaseLeavesNothingBehind) {
  UpdateManager& events = UpdateManager::GetInstance();
  for (int phase = 1; phase <= 3; ++phase) {
    ASSERT_TRUE(RunUntilPhase(phase));
    StageManager::GetInstance().StageStartSys.OnStart(StageEnum::None);
    EXPECT_EQ(Monsters(), 0);
    EXPECT_FALSE(GetDataRealTime::IsBattleStart);
    for (const EventList<>* list :
         {&events.StageVictoryEvent, &events.StageExitEvent, &events.BattleTimeOutEvent,
          &events.MonsterDieEvent, &events.StageChangeEvent})
      EXPECT_TRUE(list->IsEmpty()) << "phase " << phase;
    StageManager::GetInstance().StageStartSys.OnStart(StageEnum::MainWorld);
  }
}

TEST_F(MainStage, ATimeOutStartsTheSameStageAgain) {
  DataManager::GetInstance().stageContainer->PhaseRemainTimeSeconds = .01f;
  game->Run(.5);
  EXPECT_EQ(Monsters(), 0);
  ASSERT_TRUE(RunUntilPhase(1));
  EXPECT_EQ(GetData::PlayerMainStageData()->PlayStageLevel, 1);
}

// Pools and lists fill up during the first rounds; from then on a stage must give back all it took.
TEST_F(MainStage, ManyStagesEndWithAsManyObjectsAndRoutinesAsTheyBegan) {
  StageManager& stage = StageManager::GetInstance();
  const auto play = [&](int rounds) {
    for (int i = 0; i < rounds; ++i) {
      GetData::PlayerMainStageData()->PlayStageLevel = 1 + i % 10;
      stage.StageStartSys.OnStart(StageEnum::MainWorld);
      ASSERT_TRUE(RunUntilPhase(2));
    }
    stage.StageStartSys.OnStart(StageEnum::None);
    game->Run(10);
  };
  play(20);
  const size_t objects = game->engine.scene.ObjectCount(), routines = game->engine.routines.Count();
  play(20);
  EXPECT_LE(game->engine.scene.ObjectCount(), objects + 5);
  EXPECT_EQ(game->engine.routines.Count(), routines);
}

}  // namespace
}  // namespace Tessera
