// The players who stand around this one on the ranking of stages: from among them come helpers and opponents.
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
// Afterwards the list may still be the old one, or empty: the back end doesn't always answer.
void OnLoadWaitThenSetToDicAndMyStageRanking();
bool IsComplete();
}  // namespace RankingStageAroundLoadSystem

namespace RankingCheckSystem {
bool IsHaveStageAround();
}  // namespace RankingCheckSystem

struct RankingPick {
  std::string PlayfabId;  // empty when nobody fits
  int Ranking = 0;
  int StageLevel = 1;
};

namespace RankingStageAroundRecordSystem {
// Somebody at most three places away.
RankingPick GetOutHelperRecordPick();
// Anybody of the list.
RankingPick GetOutDungeonBattlePlayerPick();
}  // namespace RankingStageAroundRecordSystem

}  // namespace Tessera
