// Tests StageCourse with a stage of two phases.
#include "battle/stage/stage_course.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <stdexcept>

#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/black_wall.h"
#include "core/screens/screen_place.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "mainscreen/fight/battle_feedback.h"
#include "mainscreen/joystick.h"

namespace Tessera {
namespace {

constexpr float kBattleTime = 20;
int wins, losses;
bool hasRow, isReady;

const StageCourse kTrial{
    .find = []() -> std::optional<StageField> {
      if (!hasRow) return std::nullopt;
      return StageField{"Map_Tower", kBattleTime};
    },
    .isReady = [] { return isReady; },
    .phases = 2,
    .bringEnemies = [](int phase) -> double {
      SpawnFighter({.team = 2});
      for (int i = 0; i < phase; ++i) SpawnMonster({}, {"Monster_Mossling", "Stat_Monster_Mossling"});
      SpawnMonster({}, {"Monster_Nobody", "Stat_Monster_Mossling"});
      return 1;
    },
    .win = {.atOnce = [] { ++wins; }, .untilPicture = 1, .fade = {.5, 1, 0}, .untilNext = 1},
    .loss = {.atOnce = [] { ++losses; },
             .picture = StageEnding::Picture::Defeat,
             .fade = {.5, 1, 0},
             .untilNext = 1}};

class StageCourseTest : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    ASSERT_TRUE(RunUntilPhase(1));
    wins = losses = 0;
    hasRow = isReady = true;
  }
  void Start(StageEnum type, const StageCourse& course = kTrial) {
    trial = StageKind::Of(type);
    trial.course = &course;
    StageStartSystem::OnStart(trial);
  }
  static StageContainer& Stage() { return RunData<StageContainer>(); }
  bool RunUntilPhase(int phase) {
    return game->RunUntil([=] { return Stage().CurrentPhase == phase && IsFighting(); }, 30);
  }
  static bool IsFighting() { return RunData<GetDataRealTime>().IsBattleStart && Enemies() > 0; }
  static long Enemies() {
    return std::ranges::count_if(WorldManager::GetInstance().ObjectEntList,
                                 [](const ObjectEntity* fighter) { return fighter->TeamNumber != 0; });
  }
  // Kills all enemies, or all but one if `isAll` is false.
  static void Kill(bool isAll) {
    std::vector<ObjectEntity*> fighters = WorldManager::GetInstance().ObjectEntList;
    std::erase_if(fighters, [](const ObjectEntity* fighter) {
      return fighter->TeamNumber == 0 || (fighter->PlayerEnt && PlayerDieSystem::IsDie(*fighter->PlayerEnt));
    });
    if (!isAll) fighters.pop_back();
    for (ObjectEntity* fighter : fighters) {
      if (MonsterEntity* monster = fighter->MonsterEnt.Get()) {
        monster->BattleDataUse.CurrentHp = 0;
        MonsterDieSystem::OnCheckDie(*monster, Stage().PlayStageType);
      } else {
        fighter->PlayerEnt->BattleDataUse.CurrentHp = 0;
        PlayerDieSystem::OnCheckDie(*fighter->PlayerEnt, Stage().PlayStageType);
      }
    }
  }

  StageKind trial;
};

TEST_F(StageCourseTest, EachPhaseEndsWithItsLastEnemyAndTheLastPhaseWins) {
  isReady = false;
  Start(StageEnum::DungeonBattle);
  game->Run(10);
  EXPECT_EQ(Stage().CurrentPhase, 0) << "the first phase waits until the stage is ready";
  isReady = true;
  for (const int phase : {1, 2}) {
    ASSERT_TRUE(RunUntilPhase(phase));
    EXPECT_EQ(Stage().GoalKillCount, phase + 1) << "an enemy that couldn't be spawned needn't be killed";
    Kill(false);
    EXPECT_EQ(Stage().CurrentPhase, phase);
    Kill(true);
  }
  EXPECT_EQ(wins, 1);
  ASSERT_TRUE(game->RunUntil([] { return Stage().PlayStageType == StageEnum::MainWorld; }, 5));
}

TEST_F(StageCourseTest, OnlyTheFirstEndingCounts) {
  UpdateManager& events = UpdateManager::GetInstance();
  const auto win = [&] { events.StageVictoryEvent.OnStartAndClear(); };
  const auto fail = [&] { events.StageFailEvent.OnStartAndClear(); };
  const auto exit = [&] { events.StageExitEvent.OnStartAndClear(); };
  const auto timeOut = [&] {
    Stage().TimerRemainSeconds = .01f;
    game->Run(.1);
  };
  const auto killAll = [] { Kill(true); };
  struct Case {
    const char* name;
    StageEnum type;
    std::function<void()> first, second;
    bool isWon;
  };
  for (const Case& one :
       {Case{"exit after victory", StageEnum::Wanted, win, exit, true},
        Case{"victory after time-out", StageEnum::Wanted, timeOut, win, false},
        Case{"victory after defeat", StageEnum::Arena, fail, win, false},
        Case{"time-out after exit", StageEnum::Wanted, exit, timeOut, false},
        Case{"last enemy's death after exit", StageEnum::DungeonBattle, exit, killAll, false},
        Case{"time-out in a fight for a high score", StageEnum::GeneralBoss, timeOut, exit, true},
        Case{"exit from a fight for a high score", StageEnum::WorldBoss, exit, timeOut, true}}) {
    SCOPED_TRACE(one.name);
    wins = losses = 0;
    Start(one.type);
    ASSERT_TRUE(RunUntilPhase(1));
    one.first();
    one.second();
    game->Run(1);
    one.second();
    EXPECT_EQ(wins, one.isWon);
    EXPECT_EQ(losses, !one.isWon);
    EXPECT_EQ(Screen<PlayerDieUIManager>().IsOpenUI(), !one.isWon);
    ASSERT_TRUE(game->RunUntil([] { return Stage().PlayStageType == StageEnum::MainWorld; }, 5));
  }
}

TEST_F(StageCourseTest, TheControlsStayVisibleBetweenTwoFightsOfTheSameKind) {
  static StageCourse climb = kTrial;
  for (const bool isSameKind : {true, false}) {
    climb.win.next = isSameKind ? +[] { return StageEnum::InfiniteTower; } : nullptr;
    Start(StageEnum::InfiniteTower, climb);
    ASSERT_TRUE(RunUntilPhase(1));
    UpdateManager::GetInstance().StageVictoryEvent.OnStartAndClear();
    game->Run(1.8);
    const SceneObject& wall = Screen<BlackWallUIManager>().Object();
    ASSERT_TRUE(wall.IsActive());
    const bool coversControls = wall.Get<ScreenPlace>()->ShownLayer() > ScreenLayer::Hud;
    EXPECT_NE(coversControls, isSameKind);
  }
}

TEST_F(StageCourseTest, ANewStageClosesTheDefeatScreen) {
  UpdateManager::GetInstance().StageFailEvent.OnStartAndClear();
  game->Run(1);
  ASSERT_TRUE(Screen<PlayerDieUIManager>().IsOpenUI());
  Start(StageEnum::Wanted);
  game->Run(.2);
  EXPECT_FALSE(Screen<PlayerDieUIManager>().IsOpenUI());
}

TEST_F(StageCourseTest, LeavingAtAnyMomentLeavesNothingBehind) {
  UpdateManager& events = UpdateManager::GetInstance();
  StageStartSystem::OnStart(StageEnum::None);
  game->Run(5);
  const size_t routines = game->engine.routines.Count();
  for (double moment = 0; moment < 9; moment += .45) {
    SCOPED_TRACE(moment);
    Start(StageEnum::Dungeon);
    game->Run(std::min(moment, 5.));
    if (moment > 5) {
      Kill(true);
      game->Run(moment - 5);
    }
    StageStartSystem::OnStart(StageEnum::None);
    StageStartSystem::OnLeave();
    EXPECT_EQ(WorldManager::GetInstance().ObjectEntList.size(), 1u) << "only the hero is left";
    for (const EventList<>* list : {&events.StageVictoryEvent, &events.StageFailEvent, &events.StageExitEvent,
                                    &events.StageFirstClearEvent, &events.StageChangeEvent,
                                    &events.BattleKillCountGoalEvent, &events.BattleTimeOutEvent})
      EXPECT_TRUE(list->IsEmpty());
    EXPECT_FALSE(Screen<JoystickSystem>().Object().GetInChildren<DynamicJoystick>()->Object().IsActive());
    game->Run(5);
    EXPECT_FALSE(RunData<GetDataRealTime>().IsBattleStart);
    EXPECT_EQ(Enemies(), 0);
    EXPECT_LE(game->engine.routines.Count(), routines);
  }
}

TEST_F(StageCourseTest, NeitherMissingEnemiesNorAFailingRewardHoldThePlayerUp) {
  static StageCourse faulty = kTrial;
  faulty.bringEnemies = [](int) -> double { return 1; };
  faulty.win.atOnce = [] { throw std::runtime_error("expected in this test"); };
  Start(StageEnum::Dungeon, faulty);
  EXPECT_TRUE(game->RunUntil([] { return Stage().PlayStageType == StageEnum::MainWorld; }, kBattleTime / 2));
}

TEST_F(StageCourseTest, WithoutATableRowTheMainStageContinues) {
  hasRow = false;
  Start(StageEnum::Story);
  EXPECT_EQ(Stage().PlayStageType, StageEnum::Story);
  ASSERT_TRUE(RunUntilPhase(1));
  EXPECT_EQ(Stage().PlayStageType, StageEnum::MainWorld);
}

}  // namespace
}  // namespace Tessera
