#include "shop/ad_rewards.h"

#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "game/game_fixture.h"

namespace Tessera {
namespace {

using Advertisements = GameTest;

TEST_F(Advertisements, CoverTheGameUntilTheyAreOver) {
  ASSERT_TRUE(game->StartToPlay());
  int rewards = 0;
  const auto show = [&] { AdManager::OnShowAd([&] { ++rewards; }); };
  const auto isCovered = [] { return Screen<ServerLoadingUIManager>().IsOpenUI(); };
  SetTrouble("AdLoad", SimulatedFault::Fail);
  show();  // no advertisement is ready yet
  game->Run(8);
  ClearTroubles();
  show();  // requests an advertisement again
  game->Run(1);
  EXPECT_FALSE(isCovered());
  for (const SimulatedFault trouble : {SimulatedFault::None, SimulatedFault::Cancel, SimulatedFault::Fail}) {
    SetTrouble("AdShow", trouble, /*delaySeconds=*/5);
    show();
    game->Run(3);
    EXPECT_TRUE(isCovered());
    game->Run(5);
    EXPECT_FALSE(isCovered());
  }
  EXPECT_EQ(rewards, 1);
}

}  // namespace
}  // namespace Tessera
