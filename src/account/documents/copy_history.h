// Which copy of a player's progress grew out of which. Every run of the game leaves its name in the progress,
// with the version of its last save. So two copies tell by themselves whether one contains all of the other,
// wherever they were written and whatever was killed, refused or couldn't be saved in between.
#pragma once

namespace Tessera {

struct PlayerData;

// The progress goes on in this run of the game. Of each device it names the latest runs only, but always the
// one that saved `contained`: while saves are refused, the server's copy is many runs old, and would seem to
// come from another device.
void BeginRun(PlayerData& player, const PlayerData* contained = nullptr);
// Each time before the progress is written anywhere.
void CountSave(PlayerData& player);
// Names the run of a copy that the game's first versions wrote: by the moment at which it was last sent.
void NameFirstRun(PlayerData& copy);

// Everything that was ever saved in `copy` is in `progress`, too.
bool IsContained(const PlayerData& copy, const PlayerData& progress);
bool IsWrittenHere(const PlayerData& copy);  // by this device

// The player goes on from one of two copies. The other one counts as contained from now on, and what was paid
// for in it alone is owed to him.
void Settle(PlayerData& chosen, const PlayerData& other);

}  // namespace Tessera
