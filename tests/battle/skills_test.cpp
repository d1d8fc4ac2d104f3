#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <set>

#include "account/documents/document_repair.h"
#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/player_documents.h"
#include "battle/effects/object_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/clock.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "engine/scene_object.h"
#include "engine/view/effect_renderer.h"
#include "engine/view/floating_numbers.h"
#include "engine/view/renderers.h"
#include "game/game_fixture.h"
#include "game/stage_kinds.h"
#include "mainscreen/joystick.h"
#include "places.h"
#include "skills/skill_casting.h"
#include "skills/skill_damage.h"
#include "skills/skill_manager.h"

namespace Tessera {
namespace {

constexpr double kFullHp = 1e6;

class SkillsTest : public testing::Test {
 protected:
  SkillsTest() {
    SetGameStageKinds();
    ObjectPoolManager::GetInstance().SetEffectPrefabToPool();
    PlayerManager::GetInstance().OnInit();
    auto player = std::make_unique<PlayerData>();
    RepairPlayerData(*player, DocumentTables::Load(), 1);
    RunData<LoadedDocuments>().PlayerUseData = std::move(player);
    RunData<StageContainer>().PlayStageType = StageEnum::MainWorld;
    RunData<GetDataRealTime>().IsBattleStart = true;
    hero = &PlaceUnit(*PlayerCreateSystem::GetPlayerEntity(), {0, 0}, 0);
  }

  PlayerEntity& PlaceUnit(PlayerEntity& unit, Vec2 position, int team) {
    unit.ObjectEnt->TeamNumber = team;
    unit.Object().SetPosition(position);
    unit.BattleDataUse.SetFullHp(kFullHp);
    unit.BattleDataUse.NormalDamage = unit.BattleDataUse.CriticalDamage = 10;
    unit.BattleDataUse.AttackSpeed = 1;
    return unit;
  }
  PlayerEntity& AddEnemy(Vec2 position) {
    PlayerEntity& enemy = PlaceUnit(*PlayerCreateSystem::OnGetCreateOtherPlayerEntity(), position, 1);
    enemy.SetOtherPlayerWallColliderTriggerSet();
    WorldObjectListSystem::SetAddList(*enemy.ObjectEnt);
    return enemy;
  }
  // Equips one skill per slot, ready to use. An empty key leaves its slot empty.
  std::vector<ActiveSkillRowData>& EquipSkills(const std::vector<std::string>& keys) {
    std::vector<ActiveSkillRowData>& slots = hero->PlayerSkillCom->ActiveSkillPlayList;
    slots.assign(keys.size(), {});
    for (size_t i = 0; i < keys.size(); ++i) {
      slots[i].IsUse = !keys[i].empty();
      slots[i].SkillItemKey = keys[i];
    }
    SkillCoolTimeSystem::OnResetCoolTimeAllSlot(*hero);
    for (ActiveSkillRowData& slot : slots) slot.CurrentStatusType = ActiveSkillStatusEnum::Ready;
    return slots;
  }
  void Cast(std::string_view key) {
    SkillPlaySystem::OnPlayNewSkill(*hero, key, AttackTypeEnum::NormalSkill);
  }
  void Run(double seconds) {
    for (; seconds > 0; seconds -= .02) engine.RunFrame(.02);
  }
  long OwnEffects() const {
    return std::ranges::count(WorldManager::GetInstance().EffectList, hero->ObjectEnt->ObjectInstanceId,
                              &EffectEntity::OwnerInstanceId);
  }
  static double LostHp(const PlayerEntity& unit) { return kFullHp - unit.BattleDataUse.CurrentHp; }

  Engine engine{{.content = kContentFolder}};
  PlayerEntity* hero = nullptr;
};

TEST_F(SkillsTest, EachSkillHitsTheRightEnemiesAndLeavesNothingBehind) {
  struct Case {
    std::string key;
    bool inFront, behind, far;  // which enemies are hit
    double freed, complete;     // seconds from the start of the cast
    bool isRush = false;        // takes the hero forward
  };
  const std::vector<Case> cases{
      {"Item_Skill_Active_02", true, false, false, .9, 1, true},
      {"Item_Skill_Active_03", true, false, false, .9, 1, true},
      {"Item_Skill_Active_04", true, false, false, .5, 1, true},
      {"Item_Skill_Active_05", true, false, false, .5, 1},
      {"Item_Skill_Active_06", true, false, false, .5, 1},
      {"Item_Skill_Active_07", true, false, false, .5, .5},  // throws one sword, at the nearest enemy
      {"Item_Skill_Active_08", true, true, false, .5, 1},
      {"Item_Skill_Active_09", true, true, false, .5, 3},
      {"Item_Skill_Active_10", true, true, false, .5, 1},
      {"Item_Skill_Active_11", true, true, true, .5, 1},
      {"Item_Skill_Active_12", true, true, false, .5, 1},
      {"Item_Skill_Active_13", true, true, false, .5, 1},
  };
  const auto check = [&](const Case& expected, double front) {
    SCOPED_TRACE(expected.key + (front < 0 ? " to the left" : " to the right"));
    hero->Object().SetPosition({0, 0});
    PlayerAvatarDirectionSystem::OnSetToSight(*hero, front > 0);
    hero->AvatarStatusType = AvatarStatusEnum::Attack;
    const ActiveSkillRowData& slot = EquipSkills({expected.key})[0];
    PlayerEntity &inFront = AddEnemy({1.6 * front, .2}), &behind = AddEnemy({-1.7 * front, .2}),
                 &far = AddEnemy({-6 * front, 3});
    PlayerEntity& helper =
        PlaceUnit(*PlayerCreateSystem::OnGetCreateOtherPlayerEntity(), {1.5 * front, .2}, 0);

    Cast(expected.key);
    EXPECT_EQ(hero->AvatarStatusType, AvatarStatusEnum::SkillPlay);
    EXPECT_EQ(slot.CurrentStatusType, ActiveSkillStatusEnum::Action);
    Run(.2);
    EXPECT_GT(OwnEffects(), 0);
    Run(expected.freed - .26);
    EXPECT_EQ(hero->AvatarStatusType, AvatarStatusEnum::SkillPlay);
    Run(.12);
    EXPECT_NE(hero->AvatarStatusType, AvatarStatusEnum::SkillPlay);
    Run(expected.complete - expected.freed + .06);
    EXPECT_EQ(slot.CurrentStatusType, ActiveSkillStatusEnum::CoolDown);
    EXPECT_NEAR(slot.CoolTime, slot.MaxCoolTime, .2);

    EXPECT_EQ(hero->Object().Position().x * front > 1, expected.isRush);
    EXPECT_EQ(LostHp(inFront) > 0, expected.inFront);
    EXPECT_EQ(LostHp(behind) > 0, expected.behind);
    EXPECT_EQ(LostHp(far) > 0, expected.far);
    EXPECT_EQ(LostHp(helper) + LostHp(*hero), 0);
    Run(3);
    EXPECT_EQ(OwnEffects(), 0);
    EXPECT_TRUE(std::ranges::none_of(GameScene().Roots(), [](const SceneObject* object) {
      return object->IsActive() && object->Get<EffectRenderer>();
    }));
    helper.OnRelease();
    PlayerOtherPlayerClearSystem::OnAllClear();
  };
  for (const Case& expected : cases)
    for (const double front : {-1., 1.}) check(expected, front);
}

TEST_F(SkillsTest, AHigherLevelHitsHarderAndMoreOften) {
  constexpr std::string_view kThunder = "Item_Skill_Active_02";
  EquipSkills({std::string(kThunder)});
  double lastHits = 0, lastDamage = 0;
  for (const int level : {1, 100}) {
    GetData::PlayerInventoryData()->SkillInventoryDic->Find(kThunder)->Level = level;
    hero->Object().SetPosition({0, 0});
    const PlayerEntity& enemy = AddEnemy({-1.6, .2});
    Cast(kThunder);
    int hits = 0;
    for (int step = 0; step < 75; ++step) {
      const double before = LostHp(enemy);
      Run(.02);
      hits += LostHp(enemy) > before;
    }
    EXPECT_GT(hits, lastHits);
    EXPECT_GT(LostHp(enemy) / hits, lastDamage);
    lastHits = hits;
    lastDamage = LostHp(enemy) / hits;
    PlayerOtherPlayerClearSystem::OnAllClear();
  }

  constexpr std::string_view kSwords = "Item_Skill_Active_07";
  EquipSkills({std::string(kSwords)});
  GetData::PlayerInventoryData()->SkillInventoryDic->Find(kSwords)->Level = 100;
  const PlayerEntity &left = AddEnemy({-5, 0}), &right = AddEnemy({5, 0});
  Cast(kSwords);
  Run(1);
  EXPECT_GT(std::min(LostHp(left), LostHp(right)), 0) << "it throws a sword at each of several enemies";
}

TEST_F(SkillsTest, ASkillsEffectAppearsAtItsCastersPicture) {
  EquipSkills({"Item_Skill_Active_13"});
  hero->SortingGroupCom->PictureOffset = {3, 0};
  Cast("Item_Skill_Active_13");
  ASSERT_EQ(OwnEffects(), 1);
  EXPECT_NEAR(WorldManager::GetInstance().EffectList.back().EffectObject->Position().x, 3, .5);
}

TEST_F(SkillsTest, HigherCriticalTiersDealMoreDamage) {
  BattleData& numbers = hero->BattleDataUse;
  numbers.NormalDamage = 1, numbers.CriticalDamage = 2;
  numbers.SuperCriticalDamage = 3, numbers.HyperCriticalDamage = 4;
  using enum AttackTypeEnum;
  for (const auto& kinds : {std::array{Normal, Critical, SuperCritical, HyperCritical},
                            std::array{NormalSkill, CriticalSkill, SuperCriticalSkill, HyperCriticalSkill}}) {
    double before = 0;
    for (const AttackTypeEnum kind : kinds) {
      const double damage = SkillDamageSystem::GetSkillDamage(*hero, "Item_Skill_Active_02", kind);
      EXPECT_GT(damage, before) << EnumName(kind);
      before = damage;
    }
  }
}

TEST_F(SkillsTest, AutoCastAlternatesBetweenReadySkillsAndSkipsTheDash) {
  std::vector<ActiveSkillRowData>& slots = EquipSkills(
      {"Item_Skill_Active_02", "Item_Skill_Active_01", "", "Item_Skill_Unknown", "Item_Skill_Active_05"});
  PlayerSkillComponent& skills = *hero->PlayerSkillCom;
  SkillAutoSkillSystem::OnSetAutoSkillUse(*hero);
  for (const size_t expected : {4, 0, 4, 0})
    EXPECT_EQ(SkillAutoSkillChoiceSystem::GetReadySkillSlot(skills), &slots[expected]);
  slots[0].CurrentStatusType = slots[4].CurrentStatusType = ActiveSkillStatusEnum::CoolDown;
  EXPECT_FALSE(SkillActiveSlotSystem::IsReadyAutoSkillTrue(skills))
      << "otherwise the unit would wait for a skill instead of attacking";
}

TEST_F(SkillsTest, AChangeOfStageEndsTheCastAtOnce) {
  for (int skill = 2; skill <= 13; ++skill) {
    const std::string key =
        (skill < 10 ? "Item_Skill_Active_0" : "Item_Skill_Active_") + std::to_string(skill);
    SCOPED_TRACE(key);
    const ActiveSkillRowData& slot = EquipSkills({key})[0];
    const PlayerEntity& enemy = AddEnemy({-1.6, .2});
    Cast(key);
    Run(.15);
    const double lost = LostHp(enemy);
    SkillManager::GetInstance().ActionStopEventSys.OnAllStopStartAndClear();
    EXPECT_EQ(slot.CurrentStatusType, ActiveSkillStatusEnum::CoolDown);
    EXPECT_EQ(OwnEffects(), 0);
    Run(3);
    EXPECT_EQ(LostHp(enemy), lost);
    PlayerOtherPlayerClearSystem::OnAllClear();
  }
}

TEST_F(SkillsTest, ASkillThatEndsTheFightAlsoStopsItsCastersRush) {
  RunData<StageContainer>().PlayStageType = StageEnum::Arena;
  UpdateManager::GetInstance().StageVictoryEvent.Add(
      [] { SkillManager::GetInstance().ActionStopEventSys.OnAllStopStartAndClear(); });
  EquipSkills({"Item_Skill_Active_03"});
  AddEnemy({-1.6, .2}).BattleDataUse.SetFullHp(1);
  Cast("Item_Skill_Active_03");
  Run(1);
  EXPECT_EQ(hero->Object().Position().x, 0);
}

TEST_F(SkillsTest, AThrownSkillWithoutATargetIsntUsedUp) {
  const ActiveSkillRowData& slot = EquipSkills({"Item_Skill_Active_07"})[0];
  Cast("Item_Skill_Active_07");
  EXPECT_EQ(slot.CurrentStatusType, ActiveSkillStatusEnum::Ready);
  EXPECT_NE(hero->AvatarStatusType, AvatarStatusEnum::SkillPlay);
}

TEST_F(SkillsTest, ATwisterWithoutATargetDisappearsAtOnce) {
  const ActiveSkillRowData& slot = EquipSkills({"Item_Skill_Active_09"})[0];
  Cast("Item_Skill_Active_09");
  EXPECT_EQ(OwnEffects(), 0);
  Run(3.1);
  EXPECT_EQ(slot.CurrentStatusType, ActiveSkillStatusEnum::CoolDown);
}

TEST_F(SkillsTest, ATwisterHuntsADistantEnemy) {
  EquipSkills({"Item_Skill_Active_09"});
  const PlayerEntity& enemy = AddEnemy({-6, 2});
  Cast("Item_Skill_Active_09");
  Run(3.1);
  EXPECT_GT(LostHp(enemy), 0);
}

TEST_F(SkillsTest, AStunDelaysTappedSkillsAndOutlastsTheCast) {
  EquipSkills({"Item_Skill_Active_05", "Item_Skill_Active_06"});
  AddEnemy({-1.6, .2});
  Cast("Item_Skill_Active_05");
  SkillWaitQueueSystem::AddQueue(*hero, "Item_Skill_Active_06");
  SkillWaitQueueSystem::AddQueue(*hero, "Item_Skill_Active_06");
  PlayerStunSystem::OnStun(*hero, 1);
  SkillPlaySystem::OnManualPlay(*hero, AttackTypeEnum::NormalSkill);
  Run(.7);
  EXPECT_EQ(hero->AvatarStatusType, AvatarStatusEnum::Stun) << "the end of the cast doesn't end the stun";
  EXPECT_EQ(hero->PlayerSkillCom->WaitingSkillQueue.size(), 1u);
  PlayerStunSystem::OnStopStun(*hero);
  SkillPlaySystem::OnManualPlay(*hero, AttackTypeEnum::NormalSkill);
  EXPECT_EQ(hero->PlayerSkillCom->ActiveSkillPlayList[1].CurrentStatusType, ActiveSkillStatusEnum::Action);
}

TEST_F(SkillsTest, CoolDownsPauseWithTheGameAndLeaveClearedSlotsEmpty) {
  std::vector<ActiveSkillRowData>& slots =
      EquipSkills({"Item_Skill_Active_02", "Item_Skill_Active_01", "Item_Skill_Active_04"});
  SkillCoolTimeSystem::OnCoolTimeStartAll(*hero);
  Run(2);
  EXPECT_NEAR(slots[0].CoolTime, 6, .1);
  GameClock().Stop("test");
  Run(3);
  EXPECT_NEAR(slots[0].CoolTime, 6, .1);
  GameClock().Resume("test");
  slots[2].OnClear();  // the skill is removed during its cool-down
  Run(6.2);
  EXPECT_EQ(slots[0].CurrentStatusType, ActiveSkillStatusEnum::Ready);
  EXPECT_TRUE(hero->PlayerSkillCom->IsDashReady);
  EXPECT_EQ(slots[2].CurrentStatusType, ActiveSkillStatusEnum::None);
}

TEST_F(SkillsTest, ADashEndsAtTheNearestEnemyOrAfterAWhile) {
  const ActiveSkillRowData& slot = EquipSkills({"Item_Skill_Active_01"})[0];
  const PlayerEntity& enemy = AddEnemy({-6, 0});
  SkillPlaySystem::OnPlayDash(*hero);
  Run(.4);
  EXPECT_LT(Distance(hero->Object().Position(), enemy.Object().Position()), 1.6);
  EXPECT_GT(LostHp(enemy), 0);
  EXPECT_FALSE(hero->IsDashPlay);
  EXPECT_EQ(slot.CurrentStatusType, ActiveSkillStatusEnum::CoolDown);

  hero->PlayerRigidbody->Object().SetPosition({0, 0});
  const_cast<PlayerEntity&>(enemy).Object().SetPosition({5000, 0});  // far out of reach
  SkillPlaySystem::OnPlayDash(*hero);
  Run(2.2);
  EXPECT_FALSE(hero->IsDashPlay);
}

TEST_F(SkillsTest, OneSkillCanKillThirtyEnemiesAtOnce) {
  EquipSkills({"Item_Skill_Active_13"});
  hero->BattleDataUse.NormalDamage = 1e9;
  for (int i = 0; i < 30; ++i) AddEnemy({-1.5 + .1 * i, .1 * (i % 5)});
  Cast("Item_Skill_Active_13");
  EXPECT_EQ(WorldManager::GetInstance().ObjectEntList.size(), 1u) << "only the hero is left";
  Run(2);
}

using SkillsInPlay = GameTest;

TEST_F(SkillsInPlay, TheNumberOverAnEnemyShowsTheDamageAndTheKindOfHit) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  BattleData& numbers = hero.BattleDataUse;
  numbers.NormalDamage = 11, numbers.CriticalDamage = 22;
  numbers.SuperCriticalDamage = 33, numbers.HyperCriticalDamage = 44;
  const PlayerEntity& rival = SpawnFighter({.team = 2, .numbers = {.FullHp = 1e6}});
  std::set<NumberStyle> styles;
  using enum AttackTypeEnum;
  for (const auto& [hit, damage] : {std::pair(Normal, "11"),
                                    {Critical, "22"},
                                    {SuperCritical, "33"},
                                    {HyperCritical, "44"},
                                    {NormalSkill, "11"},
                                    {CriticalSkill, "22"},
                                    {SuperCriticalSkill, "33"},
                                    {HyperCriticalSkill, "44"}}) {
    SkillSendBulletDamageProcessSystem::OnStartDefaultDamageProcess(hero, {rival.ObjectEnt}, hit, true);
    ASSERT_FALSE(GameNumbers().Showing().empty());
    const FloatingNumber& shown = GameNumbers().Showing().back();
    EXPECT_EQ(shown.text, damage) << EnumName(hit);
    EXPECT_TRUE(styles.insert(shown.style).second) << EnumName(hit) << " looks like another kind of hit";
  }
}

TEST_F(SkillsInPlay, AStunnedHeroLaterObeysThePlayerAgain) {
  ASSERT_TRUE(game->StartToPlay());
  ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 10));
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  const SceneObject& joystick = Screen<JoystickSystem>().Object().GetInChildren<DynamicJoystick>()->Object();
  for (const bool isFightLeft : {false, true}) {
    SCOPED_TRACE(isFightLeft);
    PlayerStunSystem::OnStun(hero, isFightLeft ? 1000 : 1);
    EXPECT_FALSE(joystick.IsActive());
    if (isFightLeft) StageStartSystem::OnStart(StageEnum::MainWorld);
    game->Run(4);
    EXPECT_NE(hero.AvatarStatusType, AvatarStatusEnum::Stun);
    EXPECT_TRUE(joystick.IsActive());
    EXPECT_FALSE(SkillActiveSlotStopSystem::IsSkillSlotUseStop());
  }
}

// The hero fights his way to new stages, and his preset of skills changes about once a minute.
TEST_F(SkillsInPlay, AnHourOfCastsNeverBlocksTheHero) {
  ASSERT_TRUE(game->StartToPlay());
  SkillPlayData& saved = *GetData::PlayerSkillData();
  for (int preset = 1; preset <= SkillPlayData::kPresets; ++preset)
    for (int slot = 0; slot < SkillPlayData::kSlots; ++slot) {
      const int skill = 1 + ((preset - 1) * 4 + slot) % 13;
      ActiveSkillRowData& row = saved.ActiveSkillPresetDic[preset][size_t(slot)];
      row.IsUse = true;
      row.SkillItemKey = (skill < 10 ? "Item_Skill_Active_0" : "Item_Skill_Active_") + std::to_string(skill);
    }
  StageBreakThroughSystem::OnUseBreakThrough();
  SkillAutoUseSystem::OnStartSkillAutoUse();
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  const auto isCasting = [&] { return hero.AvatarStatusType == AvatarStatusEnum::SkillPlay; };
  for (int minute = 0; minute < 60; ++minute) {
    saved.PresetUseNumber = minute % SkillPlayData::kPresets + 1;
    SkillActiveSlotSystem::OnSetPresetToActivePlayList();
    SkillActiveSlotSystem::OnResetActiveSkillPlayList();
    SkillCoolTimeSystem::OnCoolTimeStartAll(hero);
    ASSERT_TRUE(game->RunUntil(isCasting, 60)) << "minute " << minute;
    ASSERT_TRUE(game->RunUntil([&] { return !isCasting(); }, 3)) << "minute " << minute;
    game->Run(40);
  }
}

}  // namespace
}  // namespace Tessera
