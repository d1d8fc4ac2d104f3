#include "social/ranking/players_around.h"

#include <algorithm>
#include <iterator>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "social/ranking/boards.h"

namespace Tessera {

namespace {

constexpr LeaderboardEnum kAround = LeaderboardEnum::StageAround;
using Entries = LeaderboardContainer::Entries;

struct AroundLoad {
  bool isRunning = false;
};

Entries& NearbyPlayers() {
  return RankingListRecordSystem::GetList(kAround);
}

RankingPick PickOf(const Entries& entries) {
  if (entries.empty()) return {};
  const PlayerLeaderboardEntry& entry = entries[size_t(Chance().Whole(0, int(entries.size())))];
  return {entry.PlayFabId, entry.Position + 1, entry.StatValue};
}

}  // namespace

void RankingStageAroundLoadSystem::OnLoadWaitThenSetToDicAndMyStageRanking() {
  if (std::exchange(RunData<AroundLoad>().isRunning, true)) return;
  ServerLeaderboardAroundLoadConnect::GetDataWait(
      LeaderboardEnum::Stage, 20, [](const Answer<GetLeaderboardResult>& answer) {
        RunData<AroundLoad>().isRunning = false;
        if (!answer.IsDone()) return;
        RankingMyRankingRecordSystem::OnSetMyRankingData(LeaderboardEnum::Stage, answer.value);
        RankingListRecordSystem::OnSetList(kAround, answer.value.Leaderboard);
        std::erase_if(NearbyPlayers(), [](const PlayerLeaderboardEntry& entry) {
          return entry.PlayFabId == GetData::UserInfo()->PlayfabId;
        });
        RankingLoadTimeRecordSystem::OnSetLoadTime(kAround);
      });
}
bool RankingStageAroundLoadSystem::IsComplete() {
  return !RunData<AroundLoad>().isRunning;
}

bool RankingCheckSystem::IsHaveStageAround() {
  return !NearbyPlayers().empty();
}

RankingPick RankingStageAroundRecordSystem::GetOutHelperRecordPick() {
  const int own = RankingMyRankingRecordSystem::GetMyRanking(LeaderboardEnum::Stage);
  Entries near;
  std::ranges::copy_if(NearbyPlayers(), std::back_inserter(near), [own](const PlayerLeaderboardEntry& entry) {
    return entry.Position >= own - 4 && entry.Position <= own + 2;
  });
  return PickOf(near);
}

RankingPick RankingStageAroundRecordSystem::GetOutDungeonBattlePlayerPick() {
  RankingPick pick = PickOf(NearbyPlayers());
  if (pick.PlayfabId.empty()) pick.Ranking = 9999;
  return pick;
}

}  // namespace Tessera
