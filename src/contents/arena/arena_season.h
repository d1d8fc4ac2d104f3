// The weekly seasons of duels. When the player first enters the arena in a new season, he gets the reward for
// his final rank in the previous one by mail. If the back end doesn't return that rank, his next visit asks
// again.
#pragma once

namespace Tessera {

struct ArenaInfo;

namespace ArenaDataInfoSystem {
const ArenaInfo& GetArenaInfo();
}  // namespace ArenaDataInfoSystem

namespace ArenaCheckSystem {
bool IsSeasonOut();  // whether it is the break between two seasons
// Whether the leaderboard is in a different season than the player's record. False if nothing has been loaded
// from the leaderboard yet.
bool IsSeasonChange();
bool IsAlreadyClaimPost(int prevSeasonVersion);
}  // namespace ArenaCheckSystem

namespace ArenaSeasonRewardSystem {
// Requests the player's rank in the previous season, unless its reward was already sent.
void OnLoadWait();
bool IsLoadComplete();
// Sends the reward by mail, if there is one, and records the new season. Does nothing if the reward is still
// due, but the player's final rank hasn't been loaded.
void OnSendRewardProcess();
}  // namespace ArenaSeasonRewardSystem

}  // namespace Tessera
