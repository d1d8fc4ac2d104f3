#include <gtest/gtest.h>

#include <algorithm>
#include <set>

#include "account/documents/document_repair.h"
#include "account/documents/player_documents.h"
#include "battle/drops/monster_drops.h"
#include "battle/effects/object_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/monsters/monster_behavior.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_manager.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/monsters/monster_targeting.h"
#include "battle/show/interlude.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_timers.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "contents/dungeon/dungeon_stage.h"
#include "contents/dungeon/dungeon_table.h"
#include "contents/tower/tower_stage.h"
#include "contents/tower/tower_table.h"
#include "contents/town/siege_stage.h"
#include "contents/wanted/wanted_stage.h"
#include "contents/wanted/wanted_table.h"
#include "contents/world_boss/world_boss_stage.h"
#include "contents/world_boss/world_boss_table.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"
#include "game/stage_kinds.h"
#include "items/item_holdings.h"
#include "places.h"
#include "skills/skill_damage.h"

namespace Tessera {
namespace {

class MonstersTest : public testing::Test {
 protected:
  MonstersTest() {
    SetGameStageKinds();
    ObjectPoolManager::GetInstance().SetEffectPrefabToPool();
    PlayerManager::GetInstance().OnInit();
    monsters.OnInit();
    auto player = std::make_unique<PlayerData>();
    RepairPlayerData(*player, DocumentTables::Load(), 1);
    RunData<LoadedDocuments>().PlayerUseData = std::move(player);
    RunData<GetDataRealTime>().IsBattleStart = true;
  }

  MonsterEntity& Spawn(Vec2 position, const MonsterSpawnRule& rule = {}) {
    MonsterEntity& monster = *SpawnMonster(rule, {"Monster_Mossling", "Stat_Monster_Mossling"});
    monster.Object().SetPosition(position);
    return monster;
  }
  PlayerEntity& AddHero(Vec2 position) {
    PlayerEntity& hero = *PlayerCreateSystem::GetPlayerEntity();
    hero.Object().SetPosition(position);
    return hero;
  }
  void Kill(MonsterEntity& monster, StageEnum stage) {
    monster.BattleDataUse.CurrentHp = 0;
    MonsterDieSystem::OnCheckDie(monster, stage);
  }
  void Run(double seconds) {
    for (; seconds > 1e-6; seconds -= .02) engine.RunFrame(.02);
  }
  // Returns the monsters on the field in the order in which they appeared.
  std::vector<MonsterEntity*> InWorld() {
    std::vector<MonsterEntity*> found;
    for (ObjectEntity* object : WorldManager::GetInstance().ObjectEntList)
      if (MonsterEntity* monster = object->MonsterEnt.Get()) found.push_back(monster);
    return found;
  }

  Engine engine{{.content = kContentFolder, .isSilent = true}};
  MonsterManager& monsters = MonsterManager::GetInstance();
};

TEST_F(MonstersTest, TheHeroCanReduceTheHpOfMonstersOnTheMainStage) {
  AddHero({0, 0}).BattleDataUse.DecreaseMonsterHpPer = .25f;
  MonsterEntity& monster = Spawn({5, 0});
  MonsterHpSystem::OnSetHp(monster, 100, "Stat_Monster_Mossling");
  const double whole = monster.BattleDataUse.FullHp;
  MonsterHpSystem::OnSetMainStageMonsterHp(monster, 100, "Stat_Monster_Mossling");
  EXPECT_NEAR(monster.BattleDataUse.FullHp, .75 * whole, 1);
}

TEST_F(MonstersTest, EveryKindOfStageSpawnsByItsOwnRule) {
  DungeonChapterInfo dungeon;
  dungeon.Stage_Level = 20;
  dungeon.Monster_Keys = {"Monster_Mossling", "Monster_Guardian_01"};
  dungeon.Monster_Stat_Keys = {"Stat_Monster_Mossling", "Stat_Monster_Mossling"};
  dungeon.Monster_Counts = {3, 2};
  dungeon.Monster_Sizes = {1, 1};
  dungeon.Boss_Key = "Monster_Ironwrath";
  dungeon.Boss_Stat_Key = "Stat_Boss_Ironwrath";
  dungeon.Boss_Size = 1;
  InfiniteTowerInfo tower;
  tower.Goal_Monster_Number = 4;
  tower.Spawn_Monster_Keys = {"Monster_Mossling", "Monster_Dewdrop"};
  tower.Spawn_Monster_Stat_Keys = {"Stat_Monster_Mossling", "Stat_Monster_Dewdrop"};
  tower.Spawn_Monster_Rate = {0, 1};
  tower.Spawn_Monster_Size = {1, 1};
  WantedAreaRowData wanted;
  wanted.Mission_Level = 3;
  wanted.Spawn_Boss_Key = "Monster_Ironwrath";
  wanted.Boss_Stat_Key = "Stat_Boss_Ironwrath";
  wanted.Boss_Size = 2;
  const WorldBossInfo worldBoss{.Boss_Key = "Monster_Rimefang", .Boss_Size = 1.5};

  const auto hpOf = [&](int level, std::string_view statKey) {
    MonsterEntity& measured = Spawn({});
    MonsterHpSystem::OnSetHp(measured, level, statKey);
    const double hp = measured.BattleDataUse.FullHp;
    measured.OnRelease();
    return hp;
  };
  using Target = MonsterTargetKindEnum;
  struct Case {
    const char* name;
    std::function<void()> spawn;
    size_t count;
    std::string_view firstKey;
    int team;
    Target target;
    bool isBoss;
    double hp;
  };
  const Case cases[] = {
      {"main stage", [&] { MonsterMainStageSpawnSystem::OnStartMainStageSpawn(1); }, 11, "Monster_Mossling",
       2, Target::ToPlayer, false, hpOf(1, "Stat_Monster_Mossling")},
      {"dungeon", [&] { MonsterDungeonMonsterSpawnSystem::OnStartMonsterSpawn(dungeon); }, 5,
       "Monster_Mossling", 2, Target::Around, false, hpOf(20, "Stat_Monster_Mossling")},
      {"dungeon boss", [&] { MonsterDungeonBossSpawnSystem::OnStartBossSpawn(dungeon); }, 1,
       "Monster_Ironwrath", 2, Target::ToPlayer, true, hpOf(20, "Stat_Boss_Ironwrath")},
      {"tower", [&] { MonsterInfiniteTowerMonsterSpawnSystem::OnMonsterSpawn(tower, 250); }, 4,
       "Monster_Dewdrop", 1, Target::Around, false, hpOf(250 * 20, "Stat_Monster_Dewdrop")},
      {"wanted boss", [&] { MonsterWantedBossSpawnSystem::OnBossSpawn(wanted); }, 1, "Monster_Ironwrath", 2,
       Target::Around, true, hpOf(150, "Stat_Boss_Ironwrath")},
      {"world boss", [&] { MonsterWorldBossSpawnSystem::OnStartBossSpawn(worldBoss); }, 1, "Monster_Rimefang",
       2, Target::ToPlayer, true, 99999999999999},
      {"siege", [&] { MonsterSpawnCastleSystem::OnStartSpawn(); }, 1, "Monster_Castle", 999, Target::ToPlayer,
       false, 1'000'000},
  };
  for (const Case& one : cases) {
    SCOPED_TRACE(one.name);
    one.spawn();
    const std::vector<MonsterEntity*> found = InWorld();
    ASSERT_EQ(found.size(), one.count);
    EXPECT_EQ(found[0]->MonsterKey, one.firstKey);
    EXPECT_EQ(found[0]->ObjectEnt->TeamNumber, one.team);
    EXPECT_EQ(found[0]->TargetKindType, one.target);
    EXPECT_EQ(found[0]->IsBoss, one.isBoss);
    EXPECT_EQ(found[0]->BattleDataUse.FullHp, one.hp);
    for (const MonsterEntity* monster : found) {
      if (!std::string_view(one.name).starts_with("dungeon")) break;
      EXPECT_GE(std::abs(monster->Object().WorldPosition().x), 3.5)
          << "monsters appear at the sides of the field";
    }
    MonsterClearSystem::OnMonsterEntityAllClear();
    EXPECT_TRUE(InWorld().empty());
  }
}

TEST_F(MonstersTest, ALandingBossPushesNobodyAway) {
  RunData<GetDataRealTime>().IsBattleStart = false;
  AddHero({1, -1});
  const auto places = [] {
    std::vector<Vec2> all;
    for (const ObjectEntity* object : WorldManager::GetInstance().ObjectEntList)
      all.push_back(object->Object().WorldPosition());
    return all;
  };
  for (int i = 0; i < 14; ++i) Spawn({i - 6.5, i % 3 - 1.});
  const MonsterEntity& boss =
      *SpawnMonster({.isBoss = true}, {"Monster_Boss_Jackgrin", "Stat_Boss_Jackgrin", 1, 2.2});
  EXPECT_TRUE(boss.MonsterAnimator->ClipName().ends_with("/Monster_Arrive"));
  const std::vector<Vec2> before = places();
  Run(1.4);
  EXPECT_EQ(places(), before);
}

TEST_F(MonstersTest, HumanMonstersHaveTheirOwnSpeedOnlyWhereTheirFamiliesAreShown) {
  for (const StageEnum stage : {StageEnum::MainWorld, StageEnum::DungeonBattle, StageEnum::InfiniteTower}) {
    const MonsterSpawnRule& rule = StageKind::Of(stage).monsters;
    const MonsterEntity& human = *SpawnMonster(rule, {"Monster_Guardian_01", "Stat_Monster_Mossling"});
    const MonsterEntity& animal = *SpawnMonster(rule, {"Monster_Mossling", "Stat_Monster_Mossling"});
    const bool isTower = stage == StageEnum::InfiniteTower;
    EXPECT_EQ(human.BattleDataUse.MoveSpeed == animal.BattleDataUse.MoveSpeed, isTower) << EnumName(stage);
    EXPECT_EQ(human.WorldGuildInfoEnt->IsActive(), !isTower) << EnumName(stage);
  }
}

TEST_F(MonstersTest, AHumanMonstersAttackEffectPointsWhereHeLooks) {
  AddHero({1, 0});
  MonsterEntity& human = *SpawnMonster({}, {"Monster_Guardian_01", "Stat_Monster_Mossling"});
  human.Object().SetPosition({});
  Run(3);
  const EffectEntity* strike = human.ObjectEnt->AttachEffectDic.Find("Effect_Human_Monster_Attack");
  ASSERT_NE(strike, nullptr);
  EXPECT_EQ(strike->EffectObject->Parent(), human.BodyTransform);
  EXPECT_GT(strike->EffectObject->Scale().x, 0) << "his body is already mirrored, and the effect with it";
}

TEST_F(MonstersTest, AMonsterFromThePoolKeepsNothingOfItsLastUse) {
  MonsterEntity& boss = Spawn({2, 1}, {.team = 7, .target = MonsterTargetKindEnum::Around, .isBoss = true});
  boss.DropItemList.resize(3);
  MonsterSizeSystem::OnSetSize(boss, 3);
  MonsterFlipSystem::OnCheckDirection(boss, {1, 0});
  Run(1.5);
  boss.BehaviorCom->OnKnockBack({3, 1}, 1);
  boss.OnRelease();

  MonsterEntity& next = *GetMonsterEntity::Get("Monster_Dewdrop");
  ASSERT_EQ(&next, &boss);
  EXPECT_FALSE(next.IsBoss);
  EXPECT_FALSE(next.IsFlip);
  EXPECT_TRUE(next.DropItemList.empty());
  EXPECT_EQ(next.AvatarStatusType, AvatarStatusEnum::Idle);
  EXPECT_FALSE(next.TargetingCom.IsTargetPosition);
  EXPECT_EQ(next.BattleDataUse.FullHp, 0);
  EXPECT_EQ(next.Object().Scale(), Vec2(1, 1));
  EXPECT_EQ(next.BodyTransform->Scale(), Vec2(1, 1));
  next.Object().SetPosition({});
  Run(.5);
  EXPECT_EQ(next.Object().Position(), Vec2()) << "the push of the previous monster mustn't continue";
}

TEST_F(MonstersTest, AHitShowsTheRemainingHpAndPushesAMonster) {
  PlayerEntity& hero = AddHero({0, 0});
  hero.BattleDataUse.NormalDamage = 10;
  RunData<StageContainer>().PlayStageType = StageEnum::MainWorld;
  MonsterEntity& monster = Spawn({1, 0});
  PlayerEntity& rival = SpawnFighter({.team = 1, .place = Vec2{1, 0}});
  monster.BattleDataUse.SetFullHp(100);
  rival.BattleDataUse.SetFullHp(100);
  const GaugeRenderer* bars[] = {monster.WorldHPBarEnt->Object().Get<GaugeRenderer>(),
                                 rival.WorldHPBarEnt->Object().Get<GaugeRenderer>()};
  for (const GaugeRenderer* bar : bars) EXPECT_FALSE(bar->Object().IsActive());
  for (const double left : {.9, .8}) {
    SkillSendBulletDamageProcessSystem::OnStartDefaultDamageProcess(
        hero, {monster.ObjectEnt, rival.ObjectEnt}, AttackTypeEnum::Normal, true);
    Run(.4);
    for (const GaugeRenderer* bar : bars) {
      EXPECT_TRUE(bar->Object().IsActive());
      EXPECT_NEAR(bar->Share, left, .01);
    }
  }
  EXPECT_GT(monster.Object().Position().x, 1.1);
}

TEST_F(MonstersTest, TheMonstersOfAStageAlsoDropEventItems) {
  AddHero({0, 0});
  RunData<StageContainer>().DropEventItemList = {
      {.ItemKey = "Item_Event_Dice_01", .Amount = 2, .DropChance = 1}};
  MonsterMainStageSpawnSystem::OnStartMainStageSpawn(1);
  for (const MonsterEntity* monster : InWorld())
    EXPECT_EQ(std::ranges::count(monster->DropItemList, "Item_Event_Dice_01", &ItemInventoryData::ItemKey),
              1);
}

TEST_F(MonstersTest, EveryKindOfMonsterWalksOnAfterAPush) {
  PlayerEntity& hero = AddHero({5, 0});
  std::set<MonsterKindEnum> kinds;
  for (const char* key : {"Monster_Mossling", "Monster_Guardian_01", "Monster_Starbane"}) {
    MonsterEntity& monster = *SpawnMonster({}, {key, "Stat_Monster_Mossling"});
    kinds.insert(monster.MonsterKindType);
    monster.Object().SetPosition({});
    PlayerMonsterAttackKnockBackSystem::OnStartCheckKnockBackMonster(hero, monster);
    Run(.5);
    EXPECT_LT(monster.Object().Position().x, -.1) << key;
    Run(1);
    EXPECT_NE(monster.AvatarStatusType, AvatarStatusEnum::KnockBack) << key;
    Run(3);
    EXPECT_GT(monster.Object().Position().x, 0) << key;
  }
  EXPECT_EQ(kinds.size(), size_t(EnumCount<MonsterKindEnum>() - 1));
}

TEST_F(MonstersTest, PushesNeverMoveABossOffTheField) {
  for (const double side : {-1., 1.}) {
    PlayerEntity& hero = AddHero({side * 5, 4});
    MonsterEntity& boss = Spawn({side * 6, 4}, {.isBoss = true});
    for (int blow = 0; blow < 20; ++blow) {
      PlayerMonsterAttackKnockBackSystem::OnStartCheckKnockBackMonster(hero, boss);
      Run(.4);
    }
    EXPECT_NEAR(boss.Object().Position().x, side * 6.5, .01);
  }
}

TEST_F(MonstersTest, EachDeathCountsOnceButClearedMonstersDont) {
  int victories = 0;
  // The victory clears the field and brings a new monster while the killed one is still dying.
  UpdateManager::GetInstance().StageVictoryEvent.Add([&] {
    ++victories;
    MonsterClearSystem::OnMonsterEntityAllClear();
    Spawn({});
  });
  Spawn({}, {.isBoss = true});
  MonsterClearSystem::OnMonsterEntityAllClear();
  Kill(Spawn({}), StageEnum::Wanted);
  EXPECT_EQ(victories, 0) << "only the wanted boss counts";
  Kill(Spawn({}, {.isBoss = true}), StageEnum::Wanted);
  EXPECT_EQ(victories, 1);
  EXPECT_EQ(InWorld().size(), 1u) << "a monster that appears during the victory stays";
}

TEST_F(MonstersTest, DecoysDisappearAtTheFirstHitAndDontCountAsKills) {
  PlayerEntity& hero = AddHero({0, 0});
  hero.BattleDataUse.NormalDamage = 1;
  RunData<StageContainer>().PlayStageType = StageEnum::Dungeon;
  MonsterEntity& cheater = *SpawnMonster({.team = 4}, {"Monster_Cheater_1", "Stat_Giant_Cheater_1", 1, 2});
  MonsterEntity& other = Spawn({5, 0});
  Run(2.9);
  ASSERT_EQ(InWorld().size(), 2u);
  const Vec2 before = cheater.Object().Position();
  PlayerMonsterAttackKnockBackSystem::OnStartCheckKnockBackMonster(hero, cheater);
  Run(.2);
  EXPECT_GT(Distance(cheater.Object().Position(), before), .5) << "a push doesn't undo the teleport";
  const std::vector<MonsterEntity*> seen = InWorld();
  ASSERT_EQ(seen.size(), 5u);
  StageBattleKillCountSystem::OnStartKillCount(2, [] {});
  for (MonsterEntity* decoy : {seen[2], seen[3], seen[4]}) {
    EXPECT_EQ(decoy->MonsterKey, cheater.MonsterKey);
    EXPECT_EQ(decoy->ObjectEnt->TeamNumber, 4);
    EXPECT_EQ(decoy->Object().Scale(), cheater.Object().Scale());
  }
  SkillSendBulletDamageProcessSystem::OnStartDefaultDamageProcess(
      hero, {seen[3]->ObjectEnt, seen[2]->ObjectEnt, seen[4]->ObjectEnt}, AttackTypeEnum::Normal, true);
  EXPECT_EQ(InWorld(), (std::vector{&cheater, &other})) << "one hit removes all decoys";
  EXPECT_EQ(RunData<StageContainer>().CurrentKillCount, 0);

  Run(9);
  ASSERT_EQ(InWorld().size(), 5u);
  Kill(cheater, StageEnum::Dungeon);
  EXPECT_EQ(InWorld(), std::vector{&other});
  EXPECT_EQ(RunData<StageContainer>().CurrentKillCount, 1);
  Run(20);
  EXPECT_EQ(InWorld(), std::vector{&other}) << "a dead monster creates no decoys";
  Kill(Spawn({}), StageEnum::Dungeon);
  EXPECT_EQ(RunData<StageContainer>().CurrentKillCount, 2)
      << "a new monster counts even if it reuses a decoy's object";
}

TEST_F(MonstersTest, ANewMonsterIsntHitByTheAttackThatKilledTheLastOne) {
  PlayerEntity& hero = AddHero({0, 0});
  hero.BattleDataUse.NormalDamage = 1e9;
  RunData<StageContainer>().PlayStageType = StageEnum::Wanted;
  MonsterEntity* newcomer = nullptr;
  UpdateManager::GetInstance().StageVictoryEvent.Add([&] {
    MonsterClearSystem::OnMonsterEntityAllClear();
    newcomer = &Spawn({3, 0});
  });
  MonsterEntity& killed = Spawn({1, 0}, {.isBoss = true});
  SkillSendBulletDamageProcessSystem::OnStartDefaultDamageProcess(hero, {killed.ObjectEnt},
                                                                  AttackTypeEnum::Normal, true);
  ASSERT_EQ(newcomer, &killed) << "the pool returns the same object";
  EXPECT_EQ(newcomer->AvatarStatusType, AvatarStatusEnum::Find);
  EXPECT_FALSE(newcomer->WorldHPBarEnt->IsActive);
}

TEST_F(MonstersTest, LootReachesThePlayer) {
  const auto gold = [] { return ItemGetInventorySystem::GetItemAmount("Item_Gold"); };
  const auto killSmallOne = [&] {
    MonsterEntity& monster = Spawn({-2, 0});
    monster.DropItemList.resize(5);
    for (ItemInventoryData& drop : monster.DropItemList) {
      drop.ItemKey = "Item_Gold";
      drop.Amount = 3;
    }
    Kill(monster, StageEnum::MainWorld);
  };
  AddHero({5, 0}).BattleDataUse.GetGoldPer = 1;
  const int64_t before = gold();
  MonsterEntity& boss = Spawn({-2, 0}, {.isBoss = true});
  MonsterDropItemListSystem::OnSetStageBossReward(boss, 1);
  ASSERT_EQ(boss.DropItemList.size(), 30u);
  const int64_t piece = boss.DropItemList.front().Amount;
  EXPECT_GT(piece, 0);
  Kill(boss, StageEnum::MainWorld);
  killSmallOne();

  Run(.02);
  EXPECT_EQ(RunData<GetDataRealTime>().DropItemQueue.size(), 5u) << "thirty items appear per frame";
  Run(1);
  EXPECT_EQ(gold(), before) << "the loot is still on the ground";
  Run(1);
  EXPECT_EQ(gold(), before + 20 * piece + 5 * 3);
  EXPECT_EQ(GamePools().IdleCount("DropItem"), 35u);

  killSmallOne();
  Run(.5);
  killSmallOne();
  ItemDropMonoUpdateSystem::OnGetAll();
  EXPECT_EQ(gold(), before + 20 * piece + 15 * 3) << "OnGetAll gives the player all loot at once";
  RunData<GetDataRealTime>().IsPowerSaveMode = true;
  killSmallOne();
  Run(.02);
  EXPECT_EQ(gold(), before + 20 * piece + 20 * 3) << "in power-save mode, loot counts at once";
}

TEST_F(MonstersTest, LootThatGathersBetweenPhasesCountsOnceAndInTime) {
  AddHero({0, 0});
  const auto gold = [] { return ItemGetInventorySystem::GetItemAmount("Item_Gold"); };
  for (const bool isGameEnding : {false, true}) {
    const int64_t before = gold();
    RunData<GetDataRealTime>().IsBattleStart = true;
    MonsterEntity& monster = Spawn({3, 0});
    monster.DropItemList.resize(4);
    for (ItemInventoryData& drop : monster.DropItemList) drop = {.ItemKey = "Item_Gold", .Amount = 3};
    Kill(monster, StageEnum::MainWorld);
    RunData<GetDataRealTime>().IsBattleStart = false;
    Interlude::OnPhaseOver();
    Run(1.4);
    EXPECT_EQ(gold(), before);
    if (isGameEnding) ItemDropMonoUpdateSystem::OnGetAll();
    Run(.2);
    EXPECT_EQ(gold(), before + 12);
    ItemDropMonoUpdateSystem::OnGetAll();
    Run(1);
    EXPECT_EQ(gold(), before + 12);
    Interlude::OnHeroBack();
  }
}

TEST_F(MonstersTest, MonstersWalkToTheNearestEnemyOnlyWhileTheBattleRuns) {
  const PlayerEntity& hero = AddHero({5, 0});
  MonsterEntity& animal = Spawn({-5, 2});
  MonsterEntity& human =
      *SpawnMonster({.hasFamilies = true}, {"Monster_Guardian_01", "Stat_Monster_Mossling"});
  human.Object().SetPosition({-5, -2});
  RunData<GetDataRealTime>().IsBattleStart = false;
  Run(2);
  EXPECT_EQ(animal.Object().Position(), Vec2(-5, 2));
  const auto clips = [&] {
    return std::pair(animal.MonsterAnimator->ClipName(), human.MonsterAnimator->ClipName());
  };
  const auto resting = clips();
  RunData<GetDataRealTime>().IsBattleStart = true;
  Run(2);
  const auto walking = clips();
  EXPECT_NE(walking.first, resting.first) << "the animal glides instead of walking";
  EXPECT_NE(walking.second, resting.second) << "the human monster glides instead of walking";
  Run(18);
  for (const MonsterEntity* monster : {&animal, &human}) {
    const Vec2 way = hero.Object().Position() - monster->Object().Position();
    EXPECT_LT(way.Length(), 1) << monster->MonsterKey;
    EXPECT_EQ(monster->IsFlip, way.x > 0) << "it faces its enemy";
    const bool looksRight = monster->BodyTransform->Scale().x < 0;
    EXPECT_EQ(looksRight, way.x > 0);
  }
}

}  // namespace
}  // namespace Tessera
