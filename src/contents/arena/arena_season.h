// A season of duels lasts a week. What its last place has earned comes by mail, once, when the player enters
// the arena in the season after it; until the back end has told that place, each visit asks again.
#pragma once

namespace Tessera {

struct ArenaInfo;

namespace ArenaDataInfoSystem {
const ArenaInfo& GetArenaInfo();
}  // namespace ArenaDataInfoSystem

namespace ArenaCheckSystem {
bool IsSeasonOut();  // one is over, and the next hasn't begun
// The board has another season than the player last took part in. Never before the board was read.
bool IsSeasonChange();
bool IsAlreadyClaimPost(int prevSeasonVersion);
}  // namespace ArenaCheckSystem

namespace ArenaSeasonRewardSystem {
// Asks for the player's place in the season before, unless it was paid.
void OnLoadWait();
bool IsLoadComplete();
// Sends the mail and begins the new season; waits for the next visit when the place isn't known.
void OnSendRewardProcess();
}  // namespace ArenaSeasonRewardSystem

}  // namespace Tessera
