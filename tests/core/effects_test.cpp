#include <gtest/gtest.h>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "places.h"

namespace Tessera {
namespace {

class EffectsTest : public testing::Test {
 protected:
  EffectsTest() {
    GamePools().AddTemplate("Monster_Human", [](SceneObject& object) { object.Add<ObjectEntity>(); });
    pools.OnInit();
  }

  void RunSeconds(double seconds) {
    for (int i = 0; i < int(seconds * 100 + .5); ++i) engine.RunFrame(.01);
  }
  SceneObject& Effect(std::string_view name) { return *GameScene().Find(name); }

  Engine engine{{.content = kContentFolder, .isSilent = true}};
  ObjectPoolManager& pools = ObjectPoolManager::GetInstance();
  EffectManager& effects = EffectManager::GetInstance();
};

TEST_F(EffectsTest, ThePoolsAreFilledInAdvanceAndGrow) {
  EXPECT_EQ(GamePools().IdleCount("Monster_Human"), 20u);
  EXPECT_EQ(GamePools().IdleCount("Effect_Monster_Die"), 1u);
  for (const char* name : {"Player", "DropItem", "PetFairy", "Effect_Stun"})
    EXPECT_TRUE(pools.ObjectPoolDic.Has(name)) << name;

  std::vector<SceneObject*> lent;
  for (int i = 0; i < 25; ++i) lent.push_back(&pools.GetPrefab("Monster_Human"));
  for (SceneObject* object : lent) pools.ReleasePrefab(*object);
  EXPECT_EQ(GamePools().IdleCount("Monster_Human"), 25u);
}

TEST_F(EffectsTest, AnEffectPlaysAtItsPositionAndReturnsToThePool) {
  EffectTargetPositionPlaySystem::OnStartPositionEffect({2, 1}, "Effect_Monster_Hit", 7, true);
  SceneObject& effect = Effect("Effect_Monster_Hit");
  RunSeconds(.2);
  EXPECT_TRUE(effect.IsActive());
  EXPECT_EQ(effect.Position(), Vec2(2, 1));
  EXPECT_EQ(effect.Scale(), Vec2(-1, 1));
  RunSeconds(.2);
  EXPECT_FALSE(effect.IsActive());
  EXPECT_EQ(GamePools().IdleCount("Effect_Monster_Hit"), 1u);
  EXPECT_TRUE(effects.EffectPlayHandleDic.empty());
  EXPECT_TRUE(WorldManager::GetInstance().EffectList.empty());
}

TEST_F(EffectsTest, AnEffectThatIsStoppedEarlyReturnsToThePoolOnce) {
  EffectTargetPositionPlaySystem::OnStartPositionEffect({}, "Effect_Skill_13_Sword_Drop", 7, false);
  SceneObject& effect = Effect("Effect_Skill_13_Sword_Drop");
  RunSeconds(.1);
  WorldEffectListSystem::OnReleasePoolAndListByOwnerAndKey(8, "Effect_Skill_13_Sword_Drop");
  EXPECT_TRUE(effect.IsActive()) << "the effect belongs to another unit";
  WorldEffectListSystem::OnReleasePoolAndListByOwnerAndKey(7, "Effect_Skill_13_Sword_Drop");

  SceneObject& next = pools.GetEffect("Effect_Skill_13_Sword_Drop");
  EXPECT_EQ(&next, &effect);
  RunSeconds(2);
  EXPECT_TRUE(next.IsActive()) << "the routine of the first use must not end the second one";
}

TEST_F(EffectsTest, AnAttachedEffectEndsWhenItsUnitReturnsToThePool) {
  SceneObject& monster = pools.GetPrefab("Monster_Human");
  EffectAttachPlaySystem::OnPlayEffect("Effect_Skill_9_Tornado_Tracker", monster, 7, false);
  SceneObject& effect = Effect("Effect_Skill_9_Tornado_Tracker");
  RunSeconds(.1);
  EXPECT_EQ(effect.Parent(), &monster);
  pools.ReleasePrefab(monster);
  RunSeconds(.02);
  EXPECT_EQ(effect.Parent(), nullptr);
  EXPECT_EQ(GamePools().IdleCount("Effect_Skill_9_Tornado_Tracker"), 1u);
}

TEST_F(EffectsTest, AReusedUnitKeepsItsOwnEffects) {
  const auto play = [&](SceneObject& unit) {
    EffectObjectOnlyOnePlaySystem::OnAttachAndEffectPlay("Effect_Monster_Hit", *unit.Get<ObjectEntity>(),
                                                         false);
  };
  SceneObject& monster = pools.GetPrefab("Monster_Human");
  play(monster);
  RunSeconds(.1);
  play(monster);
  const EffectEntity& hit = *monster.Get<ObjectEntity>()->AttachEffectDic.Find("Effect_Monster_Hit");
  SceneObject* const object = hit.EffectObject.Get();
  EXPECT_TRUE(object->IsActive());
  RunSeconds(.2);
  EXPECT_FALSE(object->IsActive());

  play(monster);
  pools.ReleasePrefab(monster);
  SceneObject& again = pools.GetPrefab("Monster_Human");
  ASSERT_EQ(&again, &monster);
  EXPECT_EQ(hit.EffectObject.Get(), object);
  EXPECT_FALSE(object->IsActive()) << "the effect of the previous use is hidden";
  play(again);
  EXPECT_TRUE(object->IsActive());
}

TEST_F(EffectsTest, NothingPlaysInPowerSaveModeOrForAnUnknownKey) {
  const size_t before = GameScene().ObjectCount();
  EffectTargetPositionPlaySystem::OnStartPositionEffect({}, "Effect_Unknown", 7, false);
  RunData<GetDataRealTime>().IsPowerSaveMode = true;
  EffectTargetPositionPlaySystem::OnStartPositionEffect({}, "Effect_Monster_Die", 7, false);
  EXPECT_TRUE(effects.EffectPlayHandleDic.empty());
  EXPECT_EQ(GameScene().ObjectCount(), before);
}

}  // namespace
}  // namespace Tessera
