// Tests objects, handles, pools, event lists, tweens and triggers.
#include <gtest/gtest.h>

#include <string>

#include "engine/action.h"
#include "engine/engine.h"

namespace Tessera {
namespace {

class ObjectsTest : public testing::Test {
 protected:
  Engine engine{{}};
};

struct Probe : Component {
  explicit Probe(std::string& log) : log(log) {}
  void OnAwake() override { log += "awake "; }
  void OnStart() override { log += "start "; }
  void OnEnable() override { log += "on "; }
  void OnDisable() override { log += "off "; }
  std::string& log;
};

TEST_F(ObjectsTest, ComponentsFollowTheActivityOfTheirParents) {
  std::string log;
  SceneObject& parent = SceneObject::Create("parent");
  parent.SetActive(false);
  SceneObject& child = SceneObject::Create("child", &parent);
  child.Add<Probe>(log);
  engine.RunFrame(.03);
  EXPECT_EQ(log, "awake ");
  parent.SetActive(true);
  engine.RunFrame(.03);
  child.SetActive(false);
  parent.SetActive(false);
  parent.SetActive(true);
  child.SetActive(true);
  parent.Destroy();
  EXPECT_EQ(parent.Children().size(), 1u) << "objects exist until the end of the frame";
  engine.RunFrame(.03);
  EXPECT_EQ(log, "awake on start off on off ");
  EXPECT_EQ(engine.scene.ObjectCount(), 0u);
}

struct Wounds : Component {
  int count = 0;
  void OnReturnToPool() override { count = 0; }
};

TEST_F(ObjectsTest, APooledObjectIsResetForEachUse) {
  engine.pools.AddTemplate("Monster", [](SceneObject& object) { object.Add<Wounds>(); });
  SceneObject& first = engine.pools.Acquire("Monster");
  const int id = first.InstanceId();
  Handle<SceneObject> kept = first;
  Handle<Wounds> wounds = first.Get<Wounds>();
  wounds->count = 3;
  first.SetScale(4);
  bool isTweened = false;
  engine.tweens.Start(first, 0, 1, 1, [&](double) { isTweened = true; });
  engine.pools.Release(first);
  engine.pools.Release(first);  // has no effect the second time

  SceneObject& second = engine.pools.Acquire("Monster");
  EXPECT_EQ(second.InstanceId(), id);
  EXPECT_FALSE(kept);
  EXPECT_FALSE(wounds);
  EXPECT_EQ(second.Get<Wounds>()->count, 0);
  EXPECT_EQ(second.Scale(), (Vec2{1, 1}));
  engine.RunFrame(.03);
  EXPECT_FALSE(isTweened);
  EXPECT_NE(&engine.pools.Acquire("Monster"), &second)
      << "an object that was released twice is reused only once";
}

struct Listener {
  void Hear() { ++heard; }
  int heard = 0;
};

TEST_F(ObjectsTest, AnEventListToleratesHandlersThatChangeIt) {
  EventList<> list;
  Listener listener;
  std::string log;
  list.Add({&listener, &Listener::Hear});
  list.Add([&] {
    log += 'a';
    list.Clear();
    list.Add([&] { log += 'b'; });
  });
  list.Add([&]() -> void { throw std::runtime_error("expected in this test"); });
  list.Add([&] { log += 'c'; });
  list.Raise();
  EXPECT_EQ(log, "ac") << "only handlers that were there at the start run";
  list.Raise();
  EXPECT_EQ(log, "acb");

  list.Add({&listener, &Listener::Hear});
  list.Add({&listener, &Listener::Hear});
  list.Remove({&listener, &Listener::Hear});
  list.Raise();
  EXPECT_EQ(listener.heard, 2);
}

TEST_F(ObjectsTest, ACallableEqualsOnlyItsOwnCopies) {
  const Action first = [] {}, copy = first, second = [] {};
  EXPECT_TRUE(first == copy);
  EXPECT_FALSE(first == second);
}

TEST_F(ObjectsTest, TweensFollowGameTimeAndCompleteOnce) {
  SceneObject& target = SceneObject::Create("target");
  double value = -1;
  int completed = 0;
  engine.tweens.Start(target, 10, 20, 1, [&](double now) { value = now; },
                      {.delay = .5, .ease = Ease::Linear, .onComplete = [&] { ++completed; }});
  for (int i = 0; i < 10; ++i) engine.RunFrame(.1);
  EXPECT_NEAR(value, 15, .01);
  engine.clock.Stop("pause");
  engine.RunFrame(.1);
  EXPECT_NEAR(value, 15, .01);
  engine.clock.Resume("pause");
  for (int i = 0; i < 10; ++i) engine.RunFrame(.1);
  EXPECT_EQ(value, 20);
  EXPECT_EQ(completed, 1);
}

struct Catcher : Component {
  void OnTriggerEnter(Collider& other) override { caught += other.Object().Name(); }
  std::string caught;
};

TEST_F(ObjectsTest, TriggersReportEachContactOnceAndWallsStopBodies) {
  SceneObject& trap = SceneObject::Create("trap");
  trap.Add<Collider>(Collider::Shape::Circle, Vec2{1, 1}).SetTrigger(true);
  Catcher& catcher = trap.Add<Catcher>();
  SceneObject& wall = SceneObject::Create("wall");
  wall.SetPosition({5, 0});
  wall.Add<Collider>(Collider::Shape::Box, Vec2{.5, 5}).SetWall(true);
  SceneObject& hero = SceneObject::Create("hero");
  hero.SetPosition({-3, 0});
  hero.Add<Collider>(Collider::Shape::Box, Vec2{.5, .5});
  RigidBody& body = hero.Add<RigidBody>();

  for (int i = 0; i < 60; ++i) {
    body.MovePosition(hero.Position() + Vec2{.2, 0});
    engine.RunFrame(Physics::kStepSeconds);
  }
  EXPECT_EQ(catcher.caught, "hero");
  EXPECT_NEAR(hero.Position().x, 4, 1e-9);

  std::vector<Collider*> found;
  engine.physics.OverlapBox({-.9, 0}, {.1, .1}, found);
  ASSERT_EQ(found.size(), 1u) << "queries find triggers, too";
  EXPECT_EQ(&found[0]->Object(), &trap);
}

}  // namespace
}  // namespace Tessera
