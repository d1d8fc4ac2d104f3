// Refills the dungeons' free points, and resets the general boss's record in a new month.
#pragma once

namespace Tessera {

void RefillDungeonEntries();
// Clears the player's record against the general boss if it is from another month. Can be called at any time.
void ResetGeneralBoss();

}  // namespace Tessera
