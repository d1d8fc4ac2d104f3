// The loaded rankings: the entries of the boards, the player's own ranks, and the requests that load both. A
// list other than the arena's stays valid for ten minutes, and a failed request changes nothing.
//
//   RankingDealLoadSystem.OnLoadWait();
//   co_await Until([] { return RankingDealLoadSystem.IsLoadComplete(); });
//   for (const PlayerLeaderboardEntry& entry : RankingListRecordSystem::GetList(LeaderboardEnum::Deal)) ...
#pragma once

#include <vector>

#include "account/server_names.h"
#include "social/ranking_records.h"

namespace Tessera {

// --- Loaded data

namespace RankingListRecordSystem {
LeaderboardContainer::Entries& GetList(LeaderboardEnum board);
void OnSetList(LeaderboardEnum board, LeaderboardContainer::Entries entries);
}  // namespace RankingListRecordSystem

namespace RankingLoadTimeRecordSystem {
void OnSetLoadTime(LeaderboardEnum board);
bool IsLoadTimeOver(LeaderboardEnum board);
bool IsLoadedSince(LeaderboardEnum board, DateTime moment);
}  // namespace RankingLoadTimeRecordSystem

namespace RankingSeasonVersionRecordSystem {
int GetSeasonVersion(LeaderboardEnum board);  // -1 if the board isn't loaded
}  // namespace RankingSeasonVersionRecordSystem

namespace RankingMyRankingRecordSystem {
MyRankingRowData& GetMyRankingData(LeaderboardEnum board);
int GetMyRanking(LeaderboardEnum board);  // 0 if the player isn't on the board or his rank isn't known
bool IsLoadTimeOver(LeaderboardEnum board);
// Stores the player's rank from the back end's answer, or 0 if he has none.
void OnSetMyRankingData(LeaderboardEnum board, const GetLeaderboardResult& result);
}  // namespace RankingMyRankingRecordSystem

// --- The first places of a board

class RankingListLoad {
 public:
  constexpr RankingListLoad(LeaderboardEnum board, int most, bool isAlwaysAsked = false)
      : board_(board), most_(most), isAlwaysAsked_(isAlwaysAsked) {}
  void OnLoadWait() const;
  bool IsLoadComplete() const;
  LeaderboardEnum Board() const { return board_; }

 private:
  LeaderboardEnum board_;
  int most_;
  bool isAlwaysAsked_;  // reloads even a recent list; for the arena, where each duel may change the points
};
inline constexpr RankingListLoad StageRankingListLoadSystem(LeaderboardEnum::Stage, 100);
inline constexpr RankingListLoad RankingInfiniteTowerLoadSystem(LeaderboardEnum::Tower, 50);
inline constexpr RankingListLoad RankingDealLoadSystem(LeaderboardEnum::Deal, 100);
inline constexpr RankingListLoad RankingArenaLoadSystem(LeaderboardEnum::Arena, 50, /*isAlwaysAsked=*/true);
inline RankingListLoad RankingStageTierRankingListLoadSystem(int tier) {
  return {ServerCallNameSystem::GetLeaderboardTierName(tier), 100};
}

// --- The player's own place

// Loads up to `count` entries around the player's own. Tries again before it shows the player an error.
namespace ServerLeaderboardAroundLoadConnect {
void GetDataWait(LeaderboardEnum board, int count, OnAnswer<GetLeaderboardResult> done);
}  // namespace ServerLeaderboardAroundLoadConnect

class MyRankingLoad {
 public:
  constexpr explicit MyRankingLoad(LeaderboardEnum board) : board_(board) {}
  void OnLoadWait() const;
  bool IsLoadComplete() const;

 private:
  LeaderboardEnum board_;
};
inline constexpr MyRankingLoad StageMyRankingLoadSystem(LeaderboardEnum::Stage);

// Loads the player's rank in the season `version` and stores it under the board `keptAs`. Check the stored
// Version afterwards: it is `version` only if a request has succeeded. Without this check, a failure would
// look like a season without a rank.
namespace RankingPrevMyRankingLoadSystem {
void OnLoadWait(LeaderboardEnum board, LeaderboardEnum keptAs, int version);
bool IsLoadComplete(LeaderboardEnum keptAs);
}  // namespace RankingPrevMyRankingLoadSystem

}  // namespace Tessera
