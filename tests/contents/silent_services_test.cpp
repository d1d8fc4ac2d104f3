// Checks that players wait for at most ten seconds if the services don't answer: in the arena, at the world
// boss and before the duel of the lucky wheel.
#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_start.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_stage_fixture.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/screens/server_loading.h"
#include "social/ranking_records.h"

namespace Tessera {
namespace {

using SilentServices = ContentStageTest;

TEST_F(SilentServices, BlockTheGameForAtMostTenSeconds) {
  GetData::PlayerMainStageData()->StageLevel = 90;
  const ServerLoadingUIManager& cover = Screen<ServerLoadingUIManager>();
  const struct {
    const char* name;
    void (*ask)();
  } actions[] = {{"arena", Opens<ContentArenaUIManager>},
                 {"arena opponents", [] { Screen<ContentArenaUIManager>().OnOpenWindowChallengeUI(); }},
                 {"world boss", Opens<WorldBossUIManager>},
                 {"fight with the world boss",
                  [] { Screen<WorldBossUIManager>().ButtonUIDic["Button_Challenge"].Click(); }},
                 {"duel of the lucky wheel", [] { StageStartSystem::OnStart(StageEnum::DungeonBattle); }}};
  for (const char* request : {"GetLeaderboardAroundPlayer", "GetLeaderboard", "GetUserData", "FirestoreRead",
                              "FirestoreTransaction", "*"})
    for (const auto& [name, ask] : actions) {
      SCOPED_TRACE(std::string(name) + ", " + request);
      RunData<LeaderboardContainer>() = {};
      SetTrouble(request, SimulatedFault::None, /*delaySeconds=*/60);
      ask();
      game->Run(.6);
      EXPECT_TRUE(game->RunUntil([&] { return !cover.IsOpenUI(); }, 9.4));
      ClearTroubles();
      game->Run(20);  // until the pending requests have timed out
    }
}

}  // namespace
}  // namespace Tessera
