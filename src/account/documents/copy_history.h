// Finds out whether one copy of a player's progress is based on another. Each run of the game adds its key to
// the progress, with the version of its last save. Copy A contains copy B if A lists B's last run, with the
// same version or a higher one.
#pragma once

namespace Tessera {

struct PlayerData;

// Adds this run of the game to the progress, which lists only the latest runs of each device. `contained` is
// another copy that the progress contains. The run that last saved this copy stays in the list: otherwise the
// copy would later seem to have changed independently.
void BeginRun(PlayerData& player, const PlayerData* contained = nullptr);
// Raises the version of the progress. Call before each save on this device.
void CountSave(PlayerData& player);
// Adds a run to a copy that lists none, because one of the game's first versions wrote it. The run's key is
// the time at which the copy was last sent.
void NameFirstRun(PlayerData& copy);

// Whether `progress` contains everything that was saved in `copy`, or counts as containing it (see Settle).
bool IsContained(const PlayerData& copy, const PlayerData& progress);
bool IsWrittenHere(const PlayerData& copy);  // by this device

// Call when the player continues from one of two copies. From then on `chosen` counts as containing `other`,
// and purchases that only `other` has are delivered again.
void Settle(PlayerData& chosen, const PlayerData& other);

}  // namespace Tessera
