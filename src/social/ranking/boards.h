// The rankings as the game knows them: the lists that it has read, the player's own places, and the requests
// that bring both. A list stays good for ten minutes, and a failed request leaves everything as it was.
//
//   RankingDealLoadSystem.OnLoadWait();
//   co_await Until([] { return RankingDealLoadSystem.IsLoadComplete(); });
//   for (const PlayerLeaderboardEntry& entry : RankingListRecordSystem::GetList(LeaderboardEnum::Deal)) ...
#pragma once

#include <vector>

#include "account/server_names.h"
#include "social/ranking_records.h"

namespace Tessera {

// --- What is known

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
int GetSeasonVersion(LeaderboardEnum board);  // -1 before the board was read
}  // namespace RankingSeasonVersionRecordSystem

namespace RankingMyRankingRecordSystem {
MyRankingRowData& GetMyRankingData(LeaderboardEnum board);
int GetMyRanking(LeaderboardEnum board);  // 0 when the player isn't on the board, or it isn't known
bool IsLoadTimeOver(LeaderboardEnum board);
// Finds the player in what the back end has answered; who isn't there has no place.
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
  bool isAlwaysAsked_;  // points change with every fight
};
inline constexpr RankingListLoad StageRankingListLoadSystem(LeaderboardEnum::Stage, 100);
inline constexpr RankingListLoad RankingInfiniteTowerLoadSystem(LeaderboardEnum::Tower, 50);
inline constexpr RankingListLoad RankingDealLoadSystem(LeaderboardEnum::Deal, 100);
inline constexpr RankingListLoad RankingArenaLoadSystem(LeaderboardEnum::Arena, 50, /*isAlwaysAsked=*/true);
inline RankingListLoad RankingStageTierRankingListLoadSystem(int tier) {
  return {ServerCallNameSystem::GetLeaderboardTierName(tier), 100};
}

// --- The player's own place

// The player's entry in the middle of so many. Asks a second time before it tells the player that it failed.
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

// The season before, kept under the board's own name for it. Afterwards the place's Version tells which
// season it belongs to. It is another one when the request failed, so that nobody's reward is lost with it.
namespace RankingPrevMyRankingLoadSystem {
void OnLoadWait(LeaderboardEnum board, LeaderboardEnum keptAs, int version);
bool IsLoadComplete(LeaderboardEnum keptAs);
}  // namespace RankingPrevMyRankingLoadSystem

}  // namespace Tessera
