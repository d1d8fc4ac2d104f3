#include "engine/view/motion.h"

#include <gtest/gtest.h>

namespace Tessera {
namespace {

MotionClip ClipOf(const std::string& text) {
  Motions motions;
  std::string error;
  EXPECT_TRUE(Motions::Read(text, motions, error)) << error;
  return motions.Clips().at(0);
}

TEST(Motion, LoopsMoveSteadilyThroughTheirKeysAndTheirRestart) {
  // A wheel that turns in three steps. It must never slow down, not even where the loop restarts.
  const MotionClip clip = ClipOf(R"({
    "poses": {"start": {}, "third": {"root": [-120]}, "twoThirds": {"root": [-240]}},
    "clips": [{"name": "Roll", "seconds": 0.9, "loop": true, "keys": [
      {"at": 0, "pose": "start"}, {"at": 0.3, "pose": "third"}, {"at": 0.6, "pose": "twoThirds"}]}]})");
  for (double time = 0; time < 2; time += .05)
    EXPECT_NEAR(std::remainder(clip.PoseAt(time)[Bone::Root].turn + 400 * time, 360), 0, 1e-6) << time;
  EXPECT_NEAR(clip.PoseAt(-.6)[Bone::Root].turn, -120, 1e-6);
}

TEST(Motion, OtherClipsPauseInEachPoseAndStayInTheLast) {
  const MotionClip clip = ClipOf(R"({
    "poses": {"start": {}, "far": {"root": [0, 10]}, "farther": {"root": [0, 20]}},
    "clips": [{"name": "Step", "seconds": 1, "keys": [
      {"at": 0, "pose": "start"}, {"at": 0.4, "pose": "far"}, {"at": 0.8, "pose": "farther"}]}]})");
  EXPECT_NEAR(clip.PoseAt(.41)[Bone::Root].x, 10, .05);
  EXPECT_EQ(clip.PoseAt(3)[Bone::Root].x, 20);
  EXPECT_EQ(clip.PoseAt(-1)[Bone::Root].x, 0);
}

TEST(Motion, ALeaningFigureKeepsItsFeetOnTheGround) {
  const Affine leaning = BonePose{.lean = 45}.About({0, 0});
  EXPECT_NEAR(leaning({50, 0}).x, 50, 1e-9);
  EXPECT_NEAR(leaning({50, 0}).y, 0, 1e-9);
  EXPECT_NEAR(leaning({0, -100}).x, 100, 1e-9);
}

}  // namespace
}  // namespace Tessera
