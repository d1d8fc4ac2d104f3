// The players whose ranks in the stage ranking are close to the player's own. Helpers and opponents are
// picked from them.
//
//   if (RankingLoadTimeRecordSystem::IsLoadTimeOver(LeaderboardEnum::StageAround)) {
//     RankingStageAroundLoadSystem::OnLoadWaitThenSetToDicAndMyStageRanking();
//     co_await Until(RankingStageAroundLoadSystem::IsComplete);
//   }
//   const RankingPick pick = RankingStageAroundRecordSystem::GetOutHelperRecordPick();
#pragma once

#include <string>

namespace Tessera {

namespace RankingStageAroundLoadSystem {
// Loads these players and the player's own rank. If the request fails, keeps what was loaded before.
void OnLoadWaitThenSetToDicAndMyStageRanking();
bool IsComplete();
}  // namespace RankingStageAroundLoadSystem

namespace RankingCheckSystem {
bool IsHaveStageAround();
}  // namespace RankingCheckSystem

struct RankingPick {
  std::string PlayfabId;  // empty if there is no suitable player
  int Ranking = 0;
  int StageLevel = 1;
};

namespace RankingStageAroundRecordSystem {
// Picks a random player at most three ranks away.
RankingPick GetOutHelperRecordPick();
// Picks any of the loaded players at random.
RankingPick GetOutDungeonBattlePlayerPick();
}  // namespace RankingStageAroundRecordSystem

}  // namespace Tessera
