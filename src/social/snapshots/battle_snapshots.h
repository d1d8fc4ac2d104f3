// Other players' characters in this player's fights. The game publishes a snapshot of the player's character,
// and other players' games put it on the field as a helper or an opponent.
//
//   // In a routine, where `id` is a local variable:
//   if (!GetOnlineBattleData(id)) {
//     ServerPlayerOnlineBattleDataLoadSystem::OnWaitLoadThenAddToDic(id);
//     co_await Until([&id] { return ServerPlayerOnlineBattleDataLoadSystem::IsComplete(id); });
//   }
//   const OnlineBattleData* his = GetOnlineBattleData(id);  // nullptr if he has no valid one
//   PlayerEntity& rival = SpawnFromSnapshot(his ? *his : MakeBotSnapshot("USER12345", .8, 1),
//                                     {.team = 2, .place = Vec2{3, 0}, .hpFactor = 100});
//   PlayerSpawnSystem::OnBehaviorStartAndObjectFind(rival);  // needed if the battle has already begun
#pragma once

#include <string>
#include <string_view>

#include "battle/units/battle_data.h"
#include "battle/units/unit_spawn.h"

namespace Tessera {

// --- The player's own snapshot

namespace ServerOnlineBattleDataSaveSystem {
// Publishes the character in `waitTime` seconds, as it is then. Does nothing if one is already waiting.
void OnWaitSave(double waitTime);
OnlineBattleData GetCurrentOnlineBattleData();
}  // namespace ServerOnlineBattleDataSaveSystem

// --- Other players' snapshots

namespace ServerPlayerOnlineBattleDataLoadSystem {
// Loads a player's snapshot. If that fails, an older one is kept.
void OnWaitLoadThenAddToDic(const std::string& playfabId);
// True if no snapshot of that player is being loaded. Every request ends within a time limit.
bool IsComplete(std::string_view playfabId);
}  // namespace ServerPlayerOnlineBattleDataLoadSystem

// Returns the player's loaded snapshot, or nullptr. Loading that player again overwrites it. The values have
// been checked, so the snapshot can be shown and fight as it is.
const OnlineBattleData* GetOnlineBattleData(std::string_view playfabId);
// Stores a snapshot. The arena also uses this for made-up players.
void KeepOnlineBattleData(const std::string& playfabId, const OnlineBattleData& snapshot);

// Returns a replacement for a player who isn't available: a copy of this player's own character, with damage
// and HP multiplied by a random factor from `lowest` to `highest`.
OnlineBattleData MakeBotSnapshot(std::string_view nickname, double lowest, double highest);

// Puts the character on the field. `how` sets team, place, size and HP factor, the snapshot the rest.
PlayerEntity& SpawnFromSnapshot(const OnlineBattleData& snapshot, Fighter how);

}  // namespace Tessera
