#include "engine/view/animator.h"

#include <gtest/gtest.h>

#include <algorithm>

#include "engine/engine.h"
#include "places.h"

namespace Tessera {
namespace {

class AnimatorTest : public testing::Test {
 protected:
  Animator& Make(std::string_view motions) {
    Animator& animator = SceneObject::Create("unit").Add<Animator>(motions);
    animator.OnClipEvent.Add(
        ActionOf<const std::string&>([this](const std::string& name) { events.push_back(name); }));
    return animator;
  }
  void Run(double seconds) {
    for (double time = 0; time < seconds - 1e-9; time += .02) engine.RunFrame(.02);
  }
  long Count(std::string_view event) const { return std::ranges::count(events, event); }

  Engine engine{{.content = kContentFolder}};  // with the figures' real clips
  std::vector<std::string> events;
};

TEST_F(AnimatorTest, EveryAttackHitsOnceAndInTime) {
  Animator& hero = Make("hero");
  for (const char* trigger :
       {"OnAttackNormal", "OnAttackNormal2", "OnAttackNormal3", "OnAttackMagic", "OnSkillMagic"}) {
    events.clear();
    hero.SetTrigger(trigger);
    Run(.38);
    EXPECT_EQ(Count("OnAttackEvent"), 1) << trigger;
    Run(1.5);
    EXPECT_EQ(events, (std::vector<std::string>{"OnAttackStart", "OnAttackEvent", "OnAttackEndEvent"}))
        << trigger;
    EXPECT_EQ(hero.ClipName(), "Idle");
  }
}

TEST_F(AnimatorTest, LowSpeedAndPausesDelayTheHit) {
  Animator& hero = Make("hero");
  hero.Speed = .5;
  hero.SetTrigger("OnAttackNormal");
  Run(.2);
  EXPECT_EQ(Count("OnAttackEvent"), 0);
  engine.clock.Stop("pause");
  Run(1);
  EXPECT_EQ(Count("OnAttackEvent"), 0);
  engine.clock.Resume("pause");
  Run(.2);
  EXPECT_EQ(Count("OnAttackEvent"), 1);
}

TEST_F(AnimatorTest, AFrozenPoseDoesntDelayTheHit) {
  Animator& hero = Make("hero");
  hero.SetTrigger("OnAttackNormal");
  Run(.1);
  const Pose raised = hero.CurrentPose();
  hero.FreezePose(.2);
  Run(.1);
  EXPECT_EQ(Count("OnAttackEvent"), 1);
  EXPECT_EQ(hero.CurrentPose()[Bone::RightArm].turn, raised[Bone::RightArm].turn);
  Run(.2);
  EXPECT_NE(hero.CurrentPose()[Bone::RightArm].turn, raised[Bone::RightArm].turn);
}

TEST_F(AnimatorTest, AnArrivingBossStartsHighInTheSky) {
  Animator& boss = Make("monster");
  boss.SetTrigger("OnArrive");
  boss.Update(0);
  EXPECT_LT(boss.CurrentPose()[Bone::Root].y, -500);
}

TEST_F(AnimatorTest, TriggersOfTheSameFrameResultInOneClip) {
  const struct {
    std::vector<const char*> set;
    const char* clip;
  } cases[] = {
      {{"OnIdle", "OnMove"}, "Run"},
      {{"OnAttackNormal", "OnIdle"}, "Slash"},  // OnIdle doesn't cancel an attack
      {{"OnDie", "OnIdle"}, "Idle"},            // OnIdle makes a revived figure stand up
      {{"OnMove", "NoSuchTrigger"}, "Run"},
  };
  for (const auto& each : cases) {
    Animator& hero = Make("hero");
    for (const char* trigger : each.set) hero.SetTrigger(trigger);
    Run(.02);
    EXPECT_EQ(hero.ClipName(), each.clip) << each.set.front();
  }
}

TEST_F(AnimatorTest, ADeadFigureStaysDownUntilItIsRevived) {
  Animator& hero = Make("hero");
  hero.SetTrigger("OnDie");
  Run(.5);
  EXPECT_EQ(Count("OnDieEndEvent"), 1);
  hero.SetTrigger("OnDie");
  Run(2);
  EXPECT_EQ(Count("OnDieEndEvent"), 1);
  EXPECT_TRUE(hero.CurrentPose().hasClosedEyes);
  hero.Rebind();
  hero.Update(0);
  EXPECT_FALSE(hero.CurrentPose().hasClosedEyes);
  EXPECT_EQ(hero.ClipName(), "Idle");
}

TEST_F(AnimatorTest, HandlersMayChangeTheClip) {
  Animator& hero = Make("hero");
  hero.OnClipEvent.Add(ActionOf<const std::string&>([&hero](const std::string& name) {
    if (name == "OnAttackEvent") hero.Rebind();
  }));
  hero.SetTrigger("OnAttackNormal");
  Run(1);
  EXPECT_EQ(events, (std::vector<std::string>{"OnAttackStart", "OnAttackEvent"}));
}

TEST_F(AnimatorTest, MonstersRunInTheirOwnStyleAlsoAfterAnAttack) {
  Animator& monster = Make("monster");
  monster.SetStyle("hop");
  monster.SetBool("IsRun", true);
  EXPECT_EQ(monster.ClipName(), "hop/Monster_Move");
  monster.SetTrigger("OnAttack");
  Run(.1);
  EXPECT_EQ(monster.ClipName(), "hop/Monster_Attack");
  Run(1);
  EXPECT_EQ(monster.ClipName(), "hop/Monster_Move");
  monster.SetBool("IsRun", false);
  EXPECT_EQ(monster.ClipName(), "Monster_Idle");
}

TEST_F(AnimatorTest, LaterStylesOverrideEarlierOnes) {
  Animator& boss = Make("monster");
  boss.SetStyle("hop strike");
  boss.SetTrigger("OnAttack");
  Run(.1);
  EXPECT_EQ(boss.ClipName(), "strike/Monster_Attack");
  boss.SetBool("IsRun", true);
  Run(1);
  EXPECT_EQ(boss.ClipName(), "hop/Monster_Move");
}

}  // namespace
}  // namespace Tessera
