#include <gtest/gtest.h>

#include <algorithm>

#include "battle/drawn_pictures.h"
#include "battle/effects/object_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/stage/stage_records.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_behavior.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_spawn.h"
#include "battle/units/unit_targeting.h"
#include "battle/world_manager.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/engine.h"
#include "engine/physics.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/effect_renderer.h"
#include "game/stage_kinds.h"
#include "places.h"
#include "skills/skill_behaviors.h"
#include "skills/skill_damage.h"
#include "skills/skill_manager.h"
#include "skills/skill_tables.h"

namespace Tessera {
namespace {

class UnitsTest : public testing::Test {
 protected:
  UnitsTest() {
    SetGameStageKinds();
    ObjectPoolManager::GetInstance().SetEffectPrefabToPool();
    units.OnInit();
    stage.PlayStageType = StageEnum::MainWorld;
    RunData<GetDataRealTime>().IsBattleStart = true;
  }

  PlayerEntity& AddUnit(Vec2 position, int team, bool isOwner = false) {
    PlayerEntity& unit = isOwner ? *PlayerCreateSystem::GetPlayerEntity()
                                 : *PlayerCreateSystem::OnGetCreateOtherPlayerEntity();
    if (!isOwner) WorldObjectListSystem::SetAddList(*unit.ObjectEnt);
    unit.ObjectEnt->TeamNumber = team;
    unit.Object().SetPosition(position);
    unit.BattleDataUse.SetFullHp(100);
    unit.BattleDataUse.NormalDamage = 10;
    unit.BattleDataUse.AttackSpeed = 1;
    unit.BattleDataUse.MoveSpeed = 3;
    unit.BattleDataUse.AttackDelay = .1f;
    return unit;
  }
  void Run(double seconds) {
    for (; seconds > 0; seconds -= .02) engine.RunFrame(.02);
  }

  Engine engine{{.content = kContentFolder}};
  PlayerManager& units = PlayerManager::GetInstance();
  StageContainer& stage = RunData<StageContainer>();
};

TEST_F(UnitsTest, TheNearestLivingEnemyBecomesTheTarget) {
  PlayerEntity& hero = AddUnit({0, 0}, 0, true);
  const auto find = [&] {
    bool wait = false;
    ObjectEntity* found = PlayerTargetObjectSystem::GetMoveTargetMonsterEntityByDistance(hero, wait);
    EXPECT_EQ(wait, !found);
    return found;
  };
  AddUnit({1, 0}, 0);
  AddUnit({100, 0}, 1);
  EXPECT_EQ(find(), nullptr) << "neither friends nor distant enemies are targets";

  PlayerEntity& first = AddUnit({-4, 0}, 1);
  PlayerEntity& second = AddUnit({0, 4}, 1);
  PlayerEntity& third = AddUnit({5, 0}, 1);
  EXPECT_EQ(find(), first.ObjectEnt) << "of two enemies at the same distance, the first in the list";
  PlayerEntity& nearer = AddUnit({2, 1}, 1);
  EXPECT_EQ(find(), nearer.ObjectEnt);
  nearer.OnRelease();

  first.AvatarStatusType = second.AvatarStatusType = AvatarStatusEnum::Die;
  EXPECT_EQ(find(), third.ObjectEnt) << "an enemy after two dead ones in the list is still found";
  EXPECT_FALSE(WorldObjectListSystem::IsHaveList(*first.ObjectEnt));
  EXPECT_FALSE(WorldObjectListSystem::IsHaveList(*second.ObjectEnt));
}

TEST_F(UnitsTest, TheHighestSuccessfulCriticalTierCounts) {
  PlayerEntity& hero = AddUnit({0, 0}, 0, true);
  struct Case {
    double hyper, super, critical;
    AttackTypeEnum blow, skill;
  };
  for (const Case& chances :
       {Case{2, 1, 1, AttackTypeEnum::HyperCritical, AttackTypeEnum::HyperCriticalSkill},
        Case{0, 1, 1, AttackTypeEnum::SuperCritical, AttackTypeEnum::SuperCriticalSkill},
        Case{0, 0, 1, AttackTypeEnum::Critical, AttackTypeEnum::CriticalSkill},
        Case{0, 0, 0, AttackTypeEnum::Normal, AttackTypeEnum::NormalSkill}}) {
    hero.BattleDataUse.HyperCriticalChance = chances.hyper;
    hero.BattleDataUse.SuperCriticalChance = chances.super;
    hero.BattleDataUse.CriticalChance = chances.critical;
    hero.PlayerSkillCom->WaitingSkillQueue.clear();
    EXPECT_EQ(PlayerAttackSystem::GetAttackType(hero), chances.blow);
    hero.PlayerSkillCom->WaitingSkillQueue.push_back("Item_Skill_Active_02");
    EXPECT_EQ(PlayerAttackSystem::GetAttackType(hero), chances.skill);
  }
}

TEST_F(UnitsTest, AUnitWalksToItsEnemyAndAttacks) {
  PlayerEntity& hero = AddUnit({-3, 0}, 0, true);
  PlayerEntity& enemy = AddUnit({3, 1}, 1);
  PlayerSpawnSystem::OnBehaviorStartAndObjectFind();

  RunData<GetDataRealTime>().IsBattleStart = false;
  Run(1);
  EXPECT_EQ(hero.Object().Position(), (Vec2{-3, 0})) << "nobody moves before the battle begins";

  RunData<GetDataRealTime>().IsBattleStart = true;
  Run(1);
  EXPECT_TRUE(hero.IsFlip);
  EXPECT_GT(hero.Object().Position().x, -.5);
  EXPECT_EQ(enemy.BattleDataUse.CurrentHp, 100);
  Run(3);
  EXPECT_LE(enemy.BattleDataUse.CurrentHp, 70);
  EXPECT_LT(hero.Object().Position().x, enemy.Object().Position().x);
}

TEST_F(UnitsTest, AUnitWalksAndStrikesInEveryDirection) {
  PlayerEntity& hero = AddUnit({0, 0}, 0, true);
  for (const Vec2 place : {Vec2{-6, 2}, Vec2{6, 2}, Vec2{-5, -3}, Vec2{5, -3}}) {
    SCOPED_TRACE(std::to_string(place.x) + ", " + std::to_string(place.y));
    const bool isRight = place.x > 0;
    const auto looksRight = [&hero] { return hero.PlayerBody->Scale().x < 0; };
    hero.Object().SetPosition({0, 0});
    PlayerEntity& enemy = AddUnit(place, 1);
    PlayerSpawnSystem::OnBehaviorStartAndObjectFind();
    Run(.1);
    const Vec2 before = hero.Object().Position();
    Run(1);
    EXPECT_NEAR(Distance(hero.Object().Position(), before), hero.BattleDataUse.MoveSpeed, .2);
    EXPECT_EQ(looksRight(), isRight);
    Run(2);
    EXPECT_LT(enemy.BattleDataUse.CurrentHp, 100);
    EXPECT_EQ(looksRight(), isRight) << "he faces the enemy that he strikes";
    enemy.OnRelease();
  }
}

TEST_F(UnitsTest, AUnitWithoutAnEnemyAttacksTheNextThatAppears) {
  AddUnit({0, 0}, 0, true);
  PlayerSpawnSystem::OnBehaviorStartAndObjectFind();
  Run(3);
  const PlayerEntity& enemy = AddUnit({-3, 0}, 1);
  Run(3);
  EXPECT_LT(enemy.BattleDataUse.CurrentHp, 100);
}

TEST_F(UnitsTest, ASlashEndsWithItsBlowEvenIfThatIsInterrupted) {
  PlayerEntity& hero = AddUnit({0, 0}, 0, true);
  const auto slashes = [&hero] {
    return std::ranges::count_if(hero.PlayerBody->Children(), [](const SceneObject* part) {
      return part->IsActiveSelf() && part->Get<EffectRenderer>();
    });
  };
  for (const bool isInterrupted : {false, true}) {
    hero.PlayerSkillCom->BehaviorDefaultAttack->OnPlay(0, AttackTypeEnum::Normal);
    for (int i = 0; i < 20 && slashes() == 0; ++i) Run(.02);
    EXPECT_EQ(slashes(), 1);
    if (isInterrupted) SkillManager::GetInstance().ActionStopEventSys.OnAllStopStartAndClear(hero);
    Run(isInterrupted ? .02 : 1);
    EXPECT_EQ(slashes(), 0);
  }
}

TEST_F(UnitsTest, AUnitBetweenAWideEnemyAndTheEdgeWalksAroundTheEnemy) {
  PlayerEntity& hero = AddUnit({6.2, 0}, 0, true);
  PlayerEntity& enemy = AddUnit({5.5, 0}, 1);
  enemy.SetOtherPlayerWallColliderTriggerSet();
  enemy.Collider->SetSize({2.4, .25});
  PlayerSpawnSystem::OnBehaviorStartAndObjectFind();
  Run(4);
  EXPECT_LT(hero.Object().Position().x, 5.5);
  EXPECT_LT(enemy.BattleDataUse.CurrentHp, 100);
}

TEST_F(UnitsTest, TheKindOfStageDecidesHowHitsCount) {
  PlayerEntity& hero = AddUnit({0, 0}, 0, true);
  struct Case {
    StageEnum stageType;
    double hpLost, recorded;
  };
  for (const Case& expected : {Case{StageEnum::MainWorld, 10, 0}, Case{StageEnum::ClassChallenge, 10, 0},
                               Case{StageEnum::Dungeon, 10, 10}, Case{StageEnum::GeneralBoss, 0, 10},
                               Case{StageEnum::WorldBoss, 0, 10}}) {
    stage.PlayStageType = expected.stageType;
    stage.SetHitDamageClear();
    PlayerEntity& enemy = AddUnit({1, 0}, 1);
    SkillSendBulletDamageProcessSystem::OnStartDefaultDamageProcess(hero, {enemy.ObjectEnt},
                                                                    AttackTypeEnum::Normal, true);
    EXPECT_EQ(100 - enemy.BattleDataUse.CurrentHp, expected.hpLost) << EnumName(expected.stageType);
    EXPECT_EQ(stage.HitDamage, expected.recorded) << EnumName(expected.stageType);
    enemy.OnRelease();
  }
}

TEST_F(UnitsTest, ACastHitsForOneSecondButFreesItsCasterEarlier) {
  struct Skill : SkillBehaviorBase {
    std::vector<double> hits;
    void OnHit(int) override { hits.push_back(GameClock().GameTime()); }
  };
  constexpr std::string_view kSkill = "Item_Skill_Active_02";  // three hits
  SkillManager& skills = SkillManager::GetInstance();
  PlayerEntity& hero = AddUnit({0, 0}, 0, true);
  Skill& skill = hero.Object().Add<Skill>();
  skill.OnInit(hero, kSkill);
  const double start = GameClock().GameTime();
  double freed = 0, completed = 0;
  bool isCancelled = false;
  skills.AnimationCompleteEventSys.OnAddEvent(hero, kSkill, [&] { freed = GameClock().GameTime() - start; });
  skills.ActionCompleteEventSys.OnAddEvent(hero, kSkill, [&] { completed = GameClock().GameTime() - start; });

  skill.OnPlay(AttackTypeEnum::NormalSkill);
  Run(2);
  ASSERT_EQ(skill.hits.size(), 3u);
  EXPECT_NEAR(skill.hits[2] - start, 2 / 3., .05);
  EXPECT_NEAR(freed, .5, .05);
  EXPECT_NEAR(completed, 1, .05);

  skills.ActionCancelEventSys.OnAddEvent(hero, kSkill, {&skill, &SkillBehaviorBase::OnCancel});
  skills.ActionCancelEventSys.OnAddEvent(hero, kSkill, [&] { isCancelled = true; });
  skill.OnPlay(AttackTypeEnum::NormalSkill);
  skill.OnPlay(AttackTypeEnum::NormalSkill);
  Run(2);
  EXPECT_TRUE(isCancelled) << "a second cast ends the first";
  EXPECT_EQ(skill.hits.size(), 4u);
}

TEST_F(UnitsTest, AUnitFromThePoolKeepsNothingOfItsLastUse) {
  AddUnit({0, 0}, 0, true);
  PlayerEntity& guest = AddUnit({1, 0}, 1);
  const Handle<PlayerEntity> kept = guest;
  guest.IsPartner = guest.IsCustomMove = guest.PlayerSkillCom->IsSkillStop = true;
  guest.PlayerSkillCom->ActiveSkillPlayList.resize(5);
  PlayerSizeSystem::OnSetSize(guest, 2);
  PlayerAvatarDirectionSystem::OnSetToSight(guest, true);
  guest.PlayerSkillCom->BehaviorDefaultAttack->OnPlay(0, AttackTypeEnum::Normal);
  guest.SetOtherPlayerWallColliderTriggerSet();
  guest.OnRelease();
  EXPECT_FALSE(kept) << "a handle to a released unit becomes empty";

  PlayerEntity& next = AddUnit({2, 0}, 3);
  ASSERT_EQ(&next, &guest);
  EXPECT_FALSE(next.IsPartner || next.IsCustomMove || next.IsFlip || next.IsAttackAnimationPlay);
  EXPECT_FALSE(next.PlayerSkillCom->IsSkillStop || next.AttackHitAction);
  EXPECT_TRUE(next.PlayerSkillCom->ActiveSkillPlayList.empty());
  EXPECT_EQ(next.Object().Scale(), (Vec2{1, 1}));
  EXPECT_FALSE(next.Collider->IsTrigger());
  PlayerOtherPlayerClearSystem::OnAllClear();
  EXPECT_EQ(WorldManager::GetInstance().ObjectEntList.size(), 1u) << "only the hero stays";
}

TEST_F(UnitsTest, SpawnedFightersGetTheirPositionStatsAndHpFactor) {
  PlayerEntity& hero = AddUnit({0, 0}, 0, true);
  BattleData numbers;
  numbers.SetFullHp(100);
  PlayerEntity& rival = SpawnFighter(
      {.team = 2, .place = Vec2{3, 0}, .size = 1.5, .numbers = numbers, .hpFactor = 100, .skills = {{}}});
  EXPECT_EQ(rival.Object().Position(), (Vec2{3, 0}));
  EXPECT_EQ(rival.BattleDataUse.CurrentHp, 100 * 100);
  EXPECT_TRUE(rival.PlayerSkillCom->IsUseAutoSkill);
  bool wait = false;
  EXPECT_EQ(PlayerTargetObjectSystem::GetMoveTargetMonsterEntityByDistance(hero, wait), rival.ObjectEnt);

  EXPECT_FALSE(
      WorldObjectListSystem::IsHaveList(*SpawnFighter({.isPartner = true, .numbers = numbers}).ObjectEnt))
      << "enemies don't attack partners";
}

TEST_F(UnitsTest, FightersWearTheirClothesAndWeapons) {
  AddUnit({0, 0}, 0, true);
  const auto parts = [](const PlayerEntity& unit) { return DrawnPictures(unit).size(); };
  const PlayerEntity &naked = SpawnFighter({}),
                     &unarmed = SpawnFighter({.skin = "Item_Skin_Player_Class_05"}),
                     &armed = SpawnFighter({.skin = "Item_Skin_Player_Class_05", .weapon = "Item_Weapon_10"});
  EXPECT_GT(parts(unarmed), parts(naked));
  EXPECT_GT(parts(armed), parts(unarmed));
}

TEST_F(UnitsTest, OtherFightersCastTheirSkillsByThemselves) {
  constexpr std::string_view kSkill = "Item_Skill_Active_04";
  AddUnit({0, 0}, 0, true);
  BattleData numbers{.AttackSpeed = 1, .MoveSpeed = 3};
  numbers.SetFullHp(100);
  ActiveSkillRowData skill;
  skill.IsUse = true;
  skill.SkillItemKey = kSkill;
  PlayerEntity& rival = SpawnFighter({.team = 1, .place = Vec2{1, 0}, .numbers = numbers, .skills = {skill}});
  PlayerSpawnSystem::OnBehaviorStartAndObjectFind(rival);
  int casts = 0;
  for (double left = 2.5 * SkillSTO::GetInstance().ActiveDic.Find(kSkill)->Cool_Time_Seconds; left > 0;
       left -= .02) {
    const bool wasCasting = rival.AvatarStatusType == AvatarStatusEnum::SkillPlay;
    Run(.02);
    casts += !wasCasting && rival.AvatarStatusType == AvatarStatusEnum::SkillPlay;
  }
  EXPECT_EQ(casts, 2) << "each cast follows a cool-down";
}

TEST_F(UnitsTest, AFallenRivalWhoIsHitAgainCountsOnce) {
  PlayerEntity& hero = AddUnit({0, 0}, 0, true);
  hero.BattleDataUse.NormalDamage = 1000;
  stage.PlayStageType = StageEnum::DungeonBattle;
  const PlayerEntity& rival = AddUnit({1, 0}, 1);
  for (int blow = 0; blow < 2; ++blow)
    SkillSendBulletDamageProcessSystem::OnStartDefaultDamageProcess(hero, {rival.ObjectEnt},
                                                                    AttackTypeEnum::Normal, false);
  EXPECT_EQ(stage.CurrentKillCount, 1);
}

TEST_F(UnitsTest, TheKindOfStageDecidesWhetherADeathEndsTheFight) {
  UpdateManager& events = UpdateManager::GetInstance();
  PlayerEntity& hero = AddUnit({0, 0}, 0, true);
  int failures = 0, victories = 0;
  events.StageFailEvent.Add([&] { ++failures; });
  events.StageVictoryEvent.OnReplaceEvent([&] { ++victories; });

  PlayerEntity& helper = AddUnit({1, 0}, 1);
  helper.BattleDataUse.SetHpMinus(100);
  PlayerDieSystem::OnCheckDie(helper, stage.PlayStageType);
  EXPECT_FALSE(WorldObjectListSystem::IsHaveList(*helper.ObjectEnt));

  stage.PlayStageType = StageEnum::Arena;
  PlayerEntity& rival = AddUnit({1, 0}, 1);
  rival.PlayerNicknameCom->Object().SetOpacity(0);
  rival.BattleDataUse.SetHpMinus(100);
  PlayerDieSystem::OnCheckDie(rival, stage.PlayStageType);
  EXPECT_EQ(victories, 1);
  EXPECT_EQ(rival.PlayerNicknameCom->Object().Opacity(), 0) << "a name that has already faded stays hidden";
  hero.IsCustomMove = true;  // the hero dies while the joystick moves him
  hero.BattleDataUse.SetHpMinus(100);
  PlayerDieSystem::OnCheckDie(hero, stage.PlayStageType);
  EXPECT_EQ(failures, 1);
  EXPECT_TRUE(PlayerDieSystem::IsDie(hero));

  PlayerEntity& nextRival = AddUnit({1, 0}, 1);
  PlayerTargetObjectSystem::OnFindTargetObject(nextRival);  // removes the dead hero from the list of targets
  PlayerSpawnSystem::OnSpawn();
  PlayerTargetObjectSystem::OnFindTargetObject(nextRival);
  EXPECT_EQ(nextRival.PlayerTargetingCom.TargetObjectEnt.Get(), hero.ObjectEnt);
  EXPECT_EQ(hero.BattleDataUse.CurrentHp, 100);
  Run(1);
  EXPECT_EQ(hero.AvatarStatusType, AvatarStatusEnum::Idle);
}

}  // namespace
}  // namespace Tessera
