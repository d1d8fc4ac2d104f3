// The first days in the life of a player, in the real game. What is asked here is loose: `larkspire_economy`
// prints the whole curve with what each source of strength carries, and is what to look at when numbers
// change.
#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <vector>

#include "economy/simulated_player.h"
#include "places.h"

namespace Tessera {
namespace {

constexpr double kMinute = 60;

TEST(Economy, TheFirstMinutesGiveAVictoryEachAndThenAWall) {
  EconomyPlayer player({.content = kContentFolder});
  player.Play(5 * kMinute);
  EconomyPlayer::Figures figures = player.TakeFigures();
  EXPECT_GE(figures.victories, 10);
  EXPECT_LT(figures.longestVictory, kMinute);
  EXPECT_EQ(figures.timeOuts, 0);

  player.Play(15 * kMinute);
  figures = player.TakeFigures();
  EXPECT_GE(figures.timeOuts, 1);
  EXPECT_LE(figures.longestWait, 4 * kMinute) << "nothing new to buy";
  EXPECT_GE(player.Stage(), 20);
  EXPECT_LE(player.Stage(), 30);
}

// One lucky draw of a partner is worth a day, so the middle one of three players counts.
TEST(Economy, ThreeDaysLeadThroughTheWorldMoreThanTwice) {
  std::array<std::vector<int>, 3> reached;  // by day
  for (const uint64_t seed : {1, 2, 3}) {
    EconomyPlayer player({.content = kContentFolder, .seed = seed});
    for (std::vector<int>& stages : reached) {
      for (int visit = 0; visit < 3; ++visit) {
        player.Play(20 * kMinute);
        player.StayAway(460);
      }
      EXPECT_GT(player.TakeFigures().victories, 0) << "seed " << seed;
      stages.push_back(player.Stage());
    }
  }
  struct Goal {
    int fewest, most;
  };
  const Goal goals[] = {{50, 90}, {80, 125}, {105, 150}};
  for (size_t day = 0; day < reached.size(); ++day) {
    std::ranges::sort(reached[day]);
    EXPECT_GE(reached[day][1], goals[day].fewest) << "after day " << day + 1;
    EXPECT_LE(reached[day][1], goals[day].most) << "after day " << day + 1;
  }
}

// A choice has to matter, but never lead into a dead end.
TEST(Economy, WhoTrainsAttackAloneFallsBehindAndGoesOn) {
  EconomyPlayer player({.content = kContentFolder, .training = EconomyPlayer::Training::AttackOnly});
  for (int visit = 0; visit < 6; ++visit) {
    player.Play(20 * kMinute);
    player.StayAway(460);
  }
  EXPECT_GT(player.Stage(), 40);
  EXPECT_LT(player.Stage(), 80);
}

}  // namespace
}  // namespace Tessera
