// Refills the dungeons' free points, and resets the general boss's record in a new month.
#pragma once

namespace Tessera {

void RefillDungeonEntries();
// Does nothing if the record is already from this month, so it can be called at any time.
void ResetGeneralBoss();

}  // namespace Tessera
