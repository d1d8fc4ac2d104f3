#include "core/screens/tween_sequences.h"

#include <gtest/gtest.h>

#include "engine/engine.h"

namespace Tessera {
namespace {

TEST(TweenSequences, AnObjectHasOneWhoseStepsFollowOneAnother) {
  Engine engine{{}};
  TweenSequenceSystem sequences;
  SceneObject& icon = SceneObject::Create("Icon");
  double turn = 0;
  const auto setTurn = [&](double degrees) { turn = degrees; };
  const auto runSeconds = [&](double seconds) {
    for (int i = 0; i < int(seconds * 20 + .5); ++i) engine.RunFrame(.05);
  };

  TweenSequence* sequence = sequences.OnGetNewSequence(icon);
  sequence->Append(0, 10, 1, setTurn);
  sequence->Append(10, -10, 1, setTurn);
  runSeconds(1.2);
  EXPECT_LT(turn, 10);
  runSeconds(1);
  EXPECT_EQ(turn, -10);

  EXPECT_EQ(sequences.OnGetNewSequence(icon), nullptr) << "until it is killed, even a finished one counts";
  sequences.OnKillSequence(icon);
  sequence = sequences.OnGetNewSequence(icon);
  sequence->Append(0, 10, 1, setTurn);
  runSeconds(.5);
  sequences.OnKillSequence(icon);
  const double atKill = turn;
  runSeconds(1);
  EXPECT_EQ(turn, atKill);
}

}  // namespace
}  // namespace Tessera
