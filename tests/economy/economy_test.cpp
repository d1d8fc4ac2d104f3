// Simulates a player's first days in the real game. The limits here are loose. After a change to the game's
// numbers, run `larkspire_economy`: it prints the progress of many days and how much each source of strength
// contributes.
#include <gtest/gtest.h>

#include <algorithm>
#include <vector>

#include "economy/simulated_player.h"
#include "places.h"

namespace Tessera {
namespace {

constexpr double kMinute = 60;

TEST(Economy, ProgressIsFastInTheFirstMinutesAndThenSlowsDown) {
  std::vector<int> stages;
  for (const uint64_t seed : {1, 2, 3}) {
    EconomyPlayer player({.content = kContentFolder, .seed = seed});
    player.Play(5 * kMinute);
    EconomyPlayer::Figures figures = player.TakeFigures();
    EXPECT_GE(figures.victories, 10);
    EXPECT_LT(figures.longestVictory, kMinute);
    EXPECT_EQ(figures.timeOuts, 0);

    player.Play(15 * kMinute);
    figures = player.TakeFigures();
    EXPECT_LE(figures.longestWait, 4 * kMinute) << "the player could buy nothing new for too long";
    stages.push_back(player.Stage());
  }
  std::ranges::sort(stages);  // the median counts, because luck makes a difference of a few stages
  EXPECT_GE(stages[1], 20);
  EXPECT_LE(stages[1], 30);
}

TEST(Economy, ProgressStaysWithinItsLimitsForThreeDays) {
  EconomyPlayer player({.content = kContentFolder});
  constexpr struct { int min, max; } kStages[] = {{50, 90}, {80, 130}, {105, 160}};
  for (const auto& [min, max] : kStages) {
    for (int visit = 0; visit < 3; ++visit) {
      player.Play(20 * kMinute);
      player.StayAway(460);
    }
    EXPECT_GE(player.Stage(), min);
    EXPECT_LE(player.Stage(), max);
  }
}

// The choice of training has to matter, but must never lead into a dead end.
TEST(Economy, TrainingOnlyAttackIsSlowerButNoDeadEnd) {
  EconomyPlayer player({.content = kContentFolder, .training = EconomyPlayer::Training::AttackOnly});
  for (int visit = 0; visit < 6; ++visit) {
    player.Play(20 * kMinute);
    player.StayAway(460);
  }
  EXPECT_GE(player.Stage(), 35);
  EXPECT_LT(player.Stage(), 80);
}

}  // namespace
}  // namespace Tessera
