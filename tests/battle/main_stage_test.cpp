#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <set>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_table.h"
#include "battle/show/figures.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/data/setting_sto.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/popups/item_log.h"
#include "mainscreen/fight/boss_life.h"
#include "mainscreen/fight/world_effect.h"
#include "mainscreen/joystick.h"
#include "places.h"
#include "stats/stat_sources.h"

namespace Tessera {
namespace {

class MainStage : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    ASSERT_TRUE(RunUntilPhase(1));
  }
  static const StageContainer& Stage() { return RunData<StageContainer>(); }
  static int Monsters() {
    int count = 0;
    for (const ObjectEntity* entity : WorldManager::GetInstance().ObjectEntList)
      count += entity->ObjectEntityType == ObjectEntityEnum::Monster;
    return count;
  }
  static int64_t Carried(const MonsterEntity& monster, std::string_view itemKey) {
    int64_t amount = 0;
    for (const ItemInventoryData& item : monster.DropItemList)
      if (item.ItemKey == itemKey) amount += item.Amount;
    return amount;
  }
  // Runs until the fight of this phase has begun. Returns false if that takes more than a minute.
  bool RunUntilPhase(int phase) {
    return game->RunUntil(
        [=] {
          return Stage().CurrentPhase == phase && RunData<GetDataRealTime>().IsBattleStart && Monsters() > 0;
        },
        60);
  }
};

TEST_F(MainStage, ThreePhasesLeadToTheNextStageOnlyWithBreakThrough) {
  const MainStagePlayData& progress = *GetData::PlayerMainStageData();
  const int inPhase = Stage().GoalKillCount;
  ASSERT_TRUE(RunUntilPhase(2));
  const SceneObject& loot = Screen<GetItemListUIManager>().SlotContentUIDic["Slot_Content_Item_List"];
  const auto isLootListed = [&loot] {
    const auto* line = loot.GetInChildren<FlowItemSlotUIEntity>();
    return line && line->IsOpenUI();
  };
  EXPECT_TRUE(game->RunUntil(isLootListed, 5));
  ASSERT_TRUE(game->RunUntil([] { return Stage().CurrentPhase == 3 && Monsters() > 0; }, 60));
  EXPECT_EQ(Stage().GoalKillCount, inPhase + 1) << "the boss comes with the last phase";
  EXPECT_TRUE(RunData<GetDataRealTime>().IsBattleStart) << "the fight doesn't wait for the boss";
  ASSERT_TRUE(RunUntilPhase(1));
  EXPECT_EQ(progress.StageLevel, 1);
  EXPECT_EQ(progress.PlayStageLevel, 1);

  StageBreakThroughSystem::OnUseBreakThrough();
  ASSERT_TRUE(game->RunUntil([&] { return progress.PlayStageLevel == 2; }, 60));
  EXPECT_EQ(progress.StageLevel, 2);
  EXPECT_TRUE(Screen<WorldEffectUIManager>().WindowUIDic["Window_Victory"].IsActive());
}

TEST_F(MainStage, EachStageHasItsOwnLandscapeMonstersAndBoss) {
  BattleData& numbers = WorldManager::GetInstance().PlayerEnt->BattleDataUse;
  MainStagePlayData& progress = *GetData::PlayerMainStageData();
  BossLifeUIManager& bossBar = Screen<BossLifeUIManager>();
  progress.StageLevel = 60;
  int64_t lastGold = 0;
  for (const int level : {13, 43, 51}) {
    SCOPED_TRACE(level);
    const StageInfo& stage = *StageDataInfoSystem::GetStageInfo(level);
    progress.PlayStageLevel = level;
    StageStartSystem::OnStart(StageEnum::MainWorld);
    ASSERT_TRUE(RunUntilPhase(1));
    EXPECT_EQ(GameWorldView().Map(), stage.Map_Key);
    EXPECT_FALSE(bossBar.IsOpenUI());
    std::set<std::string> seen;
    int64_t gold = 0, exp = 0;  // dropped by one monster
    for (const ObjectEntity* entity : WorldManager::GetInstance().ObjectEntList) {
      const MonsterEntity* monster = entity->MonsterEnt.Get();
      if (!monster) continue;
      seen.insert(monster->MonsterKey);
      gold = Carried(*monster, "Item_Gold");
      exp = Carried(*monster, "Item_Exp");
    }
    EXPECT_EQ(seen, std::set(stage.Spawn_Monster_Keys.begin(), stage.Spawn_Monster_Keys.end()));
    EXPECT_GT(gold, lastGold) << "later stages pay more";
    EXPECT_GT(exp, 0);
    lastGold = gold;

    const MonsterEntity* boss = nullptr;
    const auto isBossHere = [&] {
      numbers.NormalDamage = numbers.CriticalDamage = 1e12;
      for (const ObjectEntity* entity : WorldManager::GetInstance().ObjectEntList)
        if (entity->MonsterEnt && entity->MonsterEnt->IsBoss) boss = entity->MonsterEnt.Get();
      return boss != nullptr;
    };
    ASSERT_TRUE(game->RunUntil(isBossHere, 60));
    EXPECT_EQ(boss->MonsterKey, stage.Spawn_Boss_Key);
    EXPECT_EQ(bossBar.TextUIDic["Set_Boss_Name"].Get(),
              GetWord::Key(MonsterSTO::GetInstance().Dic.Find(stage.Spawn_Boss_Key)->Name_Language_Key));
    EXPECT_GT(Carried(*boss, "Item_Gold"), 100 * gold) << "a boss pays far more than other monsters";
    EXPECT_GT(Carried(*boss, "Item_Exp"), 10 * exp);
  }
}

TEST_F(MainStage, FiveHelpersFightForBeginners) {
  BattleData& numbers = WorldManager::GetInstance().PlayerEnt->BattleDataUse;
  const auto isWonWithoutHero = [&] {
    numbers.NormalDamage = numbers.CriticalDamage = numbers.SuperCriticalDamage =
        numbers.HyperCriticalDamage = 0;
    return Stage().CurrentPhase == 2;
  };
  EXPECT_TRUE(game->RunUntil(isWonWithoutHero, 60));
  MainStagePlayData& progress = *GetData::PlayerMainStageData();
  for (const auto& [level, helpers] : {std::pair(10, 5), {11, 0}}) {
    progress.StageLevel = progress.PlayStageLevel = level;
    StageStartSystem::OnStart(StageEnum::MainWorld);
    ASSERT_TRUE(RunUntilPhase(1));
    const auto isHelper = [](const ObjectEntity* entity) {
      return entity->PlayerEnt && !entity->PlayerEnt->IsOwner;
    };
    EXPECT_EQ(std::ranges::count_if(WorldManager::GetInstance().ObjectEntList, isHelper), helpers)
        << "stage " << level;
  }
}

TEST_F(MainStage, LeavingInAnyPhaseLeavesNothingBehind) {
  UpdateManager& events = UpdateManager::GetInstance();
  for (int phase = 1; phase <= 3; ++phase) {
    ASSERT_TRUE(RunUntilPhase(phase));
    StageStartSystem::OnStart(StageEnum::None);
    EXPECT_EQ(Monsters(), 0);
    EXPECT_FALSE(RunData<GetDataRealTime>().IsBattleStart);
    for (const EventList<>* list : {&events.StageVictoryEvent, &events.StageExitEvent,
                                    &events.BattleTimeOutEvent, &events.StageChangeEvent})
      EXPECT_TRUE(list->IsEmpty()) << "phase " << phase;
    StageStartSystem::OnStart(StageEnum::MainWorld);
  }
}

TEST_F(MainStage, AHeldJoystickSteersThroughAllPhases) {
  const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  Button& area =
      Screen<JoystickSystem>().Object().GetInChildren<DynamicJoystick>()->ButtonUIDic["Button_Touch_Area"];
  area.OnPointerDown.Raise();
  area.OnDrag.Raise({400, 500});
  area.OnDrag.Raise({200, 500});
  for (const int phase : {1, 2, 3}) {
    ASSERT_TRUE(RunUntilPhase(phase));
    const double before = hero.Object().WorldPosition().x;
    game->Run(.4);
    EXPECT_LT(hero.Object().WorldPosition().x, before - .5) << "phase " << phase;
  }
}

TEST_F(MainStage, ASteeredHeroDoesntJumpWhenTheBossIsNext) {
  const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  Button& area =
      Screen<JoystickSystem>().Object().GetInChildren<DynamicJoystick>()->ButtonUIDic["Button_Touch_Area"];
  area.OnPointerDown.Raise();
  area.OnDrag.Raise({400, 500});
  area.OnDrag.Raise({200, 500});
  ASSERT_TRUE(RunUntilPhase(2));
  Vec2 before;
  const auto isOver = [&] {
    if (Stage().CurrentPhase == 3) return true;
    before = Figure::Of(*hero.ObjectEnt).Place();
    return false;
  };
  ASSERT_TRUE(game->RunUntil(isOver, 60));
  game->RunFrame(GameSession::kFrame);
  EXPECT_LT(Distance(Figure::Of(*hero.ObjectEnt).Place(), before), .3);
}

TEST_F(MainStage, AfterTheJoystickTheHeroDoesntJumpBackToHisLastAttack) {
  const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  Button& area =
      Screen<JoystickSystem>().Object().GetInChildren<DynamicJoystick>()->ButtonUIDic["Button_Touch_Area"];
  ASSERT_TRUE(game->RunUntil([&] { return hero.IsAttackAnimationPlay; }, 20));
  area.OnPointerDown.Raise();
  area.OnDrag.Raise({400, 500});
  area.OnDrag.Raise({400, 300});
  game->Run(.1);
  area.OnPointerUp.Raise();
  const Vec2 led = hero.Object().WorldPosition();
  game->RunFrame(GameSession::kFrame);
  EXPECT_LT(Distance(hero.Object().WorldPosition(), led), .15);
}

TEST_F(MainStage, MonstersAtTheEdgeOfTheFieldCanBeReached) {
  for (const double edge : {SettingSTO::MonsterSpawnBoxStartY, SettingSTO::MonsterSpawnBoxEndY}) {
    ASSERT_TRUE(RunUntilPhase(1));
    const auto stayAtEdge = [edge] {
      for (const ObjectEntity* entity : WorldManager::GetInstance().ObjectEntList)
        if (entity->MonsterEnt) entity->Object().SetPosition({entity->Object().WorldPosition().x, edge});
      return Stage().CurrentPhase == 2;
    };
    EXPECT_TRUE(game->RunUntil(stayAtEdge, 30)) << "monsters at y = " << edge;
    StageStartSystem::OnStart(StageEnum::MainWorld);
  }
}

TEST_F(MainStage, LootIsReceivedEvenIfThePlayerLeavesAtOnce) {
  const auto rubies = [] { return ItemGetInventorySystem::GetItemAmount("Item_Ruby"); };
  for (const double secondsOnTheGround : {0., .1, 1.}) {
    ASSERT_TRUE(RunUntilPhase(1));
    const int64_t before = rubies();
    MonsterEntity& monster = *WorldManager::GetInstance().ObjectEntList.back()->MonsterEnt;
    monster.DropItemList = {{.ItemKey = "Item_Ruby", .Amount = 5}};
    MonsterDieSystem::OnDieProcess(monster, StageEnum::MainWorld);
    game->Run(secondsOnTheGround);
    StageStartSystem::OnStart(StageEnum::HomeTown);
    game->Run(3);
    EXPECT_EQ(rubies(), before + 5) << secondsOnTheGround;
    StageStartSystem::OnStart(StageEnum::MainWorld);
  }
}

TEST_F(MainStage, ATimeOutStartsTheSameStageAgain) {
  StageBreakThroughSystem::OnUseBreakThrough();  // otherwise even a victory would repeat the stage
  RunData<StageContainer>().TimerRemainSeconds = .01f;
  game->Run(.5);
  EXPECT_EQ(Monsters(), 0);
  ASSERT_TRUE(RunUntilPhase(1));
  EXPECT_EQ(GetData::PlayerMainStageData()->PlayStageLevel, 1);
}

// Counts what a stage could leave behind.
std::map<std::string_view, size_t> Census(const Engine& engine) {
  const UpdateManager& events = UpdateManager::GetInstance();
  const WorldManager& world = WorldManager::GetInstance();
  size_t handlers = 0;
  for (const EventList<>* list :
       {&events.StageVictoryEvent, &events.StageFailEvent, &events.StageExitEvent,
        &events.StageFirstClearEvent, &events.StageChangeEvent, &events.BattleKillCountGoalEvent,
        &events.BattleTimeOutEvent, &events.MonsterHitEvent})
    handlers += list->Count();
  return {{"objects", engine.scene.ObjectCount()}, {"routines", engine.routines.Count()},
          {"tweens", GameTweens().Count()},        {"handlers", handlers},
          {"units", world.ObjectEntList.size()},   {"effects", world.EffectList.size()}};
}

class Soak : public MainStage {
 protected:
  // Wins the fifty stages of the first class `rounds` times, and checks that they leave nothing behind.
  void WinAllStages(int rounds) {
    GetData::PlayerTitleData()->AbilityInventoryDic->Find("Ability_Gold_AttackStat")->Level = 1'000'000'000;
    RenewAllStats();
    StageBreakThroughSystem::OnUseBreakThrough();
    // The counts vary a little between rounds: screens open and close by the clock, and pools keep as many
    // objects as were ever needed at once. But if every stage left one object behind, a round would leave
    // fifty.
    constexpr double kAllowed = 40;
    std::map<std::string_view, size_t> last;
    for (int i = 0; i < rounds; ++i) {
      MainStagePlayData& progress = *GetData::PlayerMainStageData();
      progress.StageLevel = progress.PlayStageLevel = 1;
      StageStartSystem::OnStart(StageEnum::MainWorld);
      ASSERT_TRUE(game->RunUntil([&] { return progress.PlayStageLevel > 50; }, 50 * 40));
      StageStartSystem::OnStart(StageEnum::None);
      game->Run(10);
      const auto now = Census(game->engine);
      if (last.empty()) last = now;
      for (const auto& [what, count] : now)
        EXPECT_NEAR(count, last[what], kAllowed) << what << ", round " << i + 1;
      last = now;
    }
  }
};

TEST_F(Soak, WinningAllStagesLeavesNothingBehind) {
  WinAllStages(3);
}

// Runs only on request, because it takes long.
TEST_F(Soak, DISABLED_WinningStagesForADayLeavesNothingBehind) {
  WinAllStages(100);
  for (const auto& [what, count] : Census(game->engine)) std::cout << count << " " << what << "\n";
}

// Shows each unit at a random distance from its place in the fight, up to 4 on each axis.
void ScatterPictures(Random& random) {
  for (const ObjectEntity* entity : WorldManager::GetInstance().ObjectEntList)
    entity->Object().Get<SortingGroup>()->PictureOffset = {random.Between(-4, 4), random.Between(-4, 4)};
}

TEST(Battle, ASeedRepeatsTenMinutesExactlyWhereverPicturesAre) {
  const auto play = [](uint64_t seed, bool isScattered) {
    GameSession game({.content = kContentFolder,
                      .seed = seed,
                      .isSimulatedPlayer = true,
                      .simulatedFrom = DateTime::Utc({2026, 3, 4, 12})});
    EXPECT_TRUE(game.StartToPlay());
    game.Run(1);
    StageBreakThroughSystem::OnUseBreakThrough();
    Random random(1);
    for (int second = 0; second < 600; ++second) {
      game.Run(1);
      if (isScattered) ScatterPictures(random);
    }
    std::vector<double> state{double(Chance().Next()), double(GetData::PlayerMainStageData()->StageLevel)};
    for (const ObjectEntity* entity : WorldManager::GetInstance().ObjectEntList) {
      state.push_back(entity->Object().WorldPosition().x);
      state.push_back(entity->Object().WorldPosition().y);
    }
    return state;
  };
  const std::vector<double> first = play(7, false);
  EXPECT_EQ(play(7, true), first);
  EXPECT_NE(play(8, false), first);
}

}  // namespace
}  // namespace Tessera
