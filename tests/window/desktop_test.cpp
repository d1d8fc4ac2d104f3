// Tests with a window run on a Turkish desktop. Its locale mustn't change the game.

#include "core/numbers/number_system.h"
#include "engine/preferences.h"
#include "engine/run_data.h"
#include "game/game_fixture.h"
#include "social/nicknames.h"

namespace Tessera {
namespace {

using TurkishDesktop = GameTest;

TEST_F(TurkishDesktop, ChangesNeitherNumbersNorLetters) {
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(NumberSystem::Decimal(1234.5, 2), "1,234.5");
  GamePreferences().SetFloat("Volume", .25);
  EXPECT_EQ(GamePreferences().GetFloat("Volume"), .25);
  EXPECT_FALSE(RunData<StringFilterSystem>().IsStringFilterPassTrue("SHIT"));
}

}  // namespace
}  // namespace Tessera
