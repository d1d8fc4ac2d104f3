#include "engine/routine.h"

#include <gtest/gtest.h>

#include <string>

#include "engine/engine.h"

namespace Tessera {
namespace {

constexpr double kFrame = 1 / 30.;

class RoutineTest : public testing::Test {
 protected:
  void RunFrames(int count) {
    for (int i = 0; i < count; ++i) engine.RunFrame(kFrame);
  }
  Engine engine{{}};
  std::string log;
};

Routine Steps(std::string& log) {
  log += 'a';
  co_await NextFrame();
  log += 'b';
  co_await Seconds(.1);
  log += 'c';
}

TEST_F(RoutineTest, TheFirstStepRunsInsideTheStartCallAndWaitsFollowGameTime) {
  RoutineHandle handle = StartRoutine(Steps(log));
  EXPECT_EQ(log, "a");
  RunFrames(1);
  EXPECT_EQ(log, "ab");
  engine.clock.Stop("menu");
  RunFrames(30);
  EXPECT_EQ(log, "ab") << "game time stands still";
  engine.clock.Resume("menu");
  RunFrames(2);
  EXPECT_EQ(log, "ab");
  RunFrames(1);
  EXPECT_EQ(log, "abc");
  EXPECT_FALSE(handle.IsRunning());
}

Routine RestartsItself(RoutineHandle& slot, std::string& log, int rounds) {
  EXPECT_TRUE(slot.IsRunning()) << "the handle is valid before the first step";
  log += char('0' + rounds);
  if (rounds > 0) RestartRoutine(slot, RestartsItself(slot, log, rounds - 1));
  log += '.';  // the rest of the step still runs
  co_await NextFrame();
  log += '!';  // only the last routine gets this far
}

TEST_F(RoutineTest, ARoutineThatReplacesItselfFinishesItsStepAndThenEnds) {
  RoutineHandle slot;
  RestartRoutine(slot, RestartsItself(slot, log, 2));
  EXPECT_EQ(log, "210...");
  RunFrames(3);
  EXPECT_EQ(log, "210...!");
  EXPECT_EQ(engine.routines.Count(), 0u);
}

Routine WaitFor(bool& flag, std::string& log) {
  co_await Until([&flag] { return flag; });
  log += "seen";
}

TEST_F(RoutineTest, AConditionIsTestedFromTheNextFrameOnEvenWhileGameTimeIsStopped) {
  bool flag = true;
  engine.clock.Stop("notice");
  StartRoutine(WaitFor(flag, log));
  EXPECT_EQ(log, "");
  RunFrames(1);
  EXPECT_EQ(log, "seen");
}

Routine Waits(int count, double each, double last, double& endedAt) {
  for (int i = 0; i < count; ++i) co_await Seconds(each);
  co_await Seconds(last);
  endedAt = GameClock().GameTime();
}

// A cast with seven hits in a second must take one second on a slow device, too.
TEST_F(RoutineTest, ConsecutiveWaitsAddUpAtAnyFrameRate) {
  for (const double rate : {12., 30., 60.}) {
    double hits = 0, frames = 0;
    const double begun = engine.clock.GameTime();
    StartRoutine(Waits(6, 1 / 7., 1 / 7., hits));
    StartRoutine(Waits(100, .001, 1, frames));
    while (frames == 0) engine.RunFrame(1 / rate);
    EXPECT_NEAR(hits - begun, 1, 1 / rate) << rate;
    EXPECT_NEAR(frames - begun, 100 / rate + 1, 1.5 / rate)
        << "each wait takes at least one frame, and later waits aren't shortened";
  }
}

Routine WaitForServer(std::string& log) {
  const bool isThere = co_await UntilOrTimeout([] { return false; }, 2.);
  log += isThere ? "there" : "gave up";
}

TEST_F(RoutineTest, AWaitForTheServerTimesOutOnlyWhileTheDeviceIsAwake) {
  engine.clock.Stop("network");
  StartRoutine(WaitForServer(log));
  RunFrames(29);
  engine.RunFrame(600);  // the device has slept
  EXPECT_EQ(log, "");
  RunFrames(2);
  EXPECT_EQ(log, "gave up");
}

Routine Throws() {
  co_await NextFrame();
  throw std::runtime_error("expected in this test");
}

TEST_F(RoutineTest, AFailingRoutineEndsAloneAndAnOwnedOneEndsWithItsOwner) {
  SceneObject& owner = SceneObject::Create("owner");
  StartRoutine(Throws());
  StartRoutine(Steps(log), owner);
  owner.Destroy();
  RunFrames(10);
  EXPECT_EQ(log, "ab") << "the routine still runs in the frame in which its owner is destroyed";
  EXPECT_EQ(engine.routines.Count(), 0u);
}

}  // namespace
}  // namespace Tessera
