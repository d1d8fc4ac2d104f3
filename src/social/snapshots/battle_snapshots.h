// Other players' characters in this player's fights. The game publishes a snapshot of the player's character,
// and other players' games put it on the field as a helper or an opponent.
//
//   // In a routine, where `id` is a local variable:
//   if (!GetOnlineBattleData(id)) {
//     ServerPlayerOnlineBattleDataLoadSystem::OnWaitLoadThenAddToDic(id);
//     co_await Until([&id] { return ServerPlayerOnlineBattleDataLoadSystem::IsComplete(id); });
//   }
//   const OnlineBattleData* snapshot = GetOnlineBattleData(id);  // nullptr if the player has no valid one
//   PlayerEntity& rival = SpawnFromSnapshot(snapshot ? *snapshot : MakeBotSnapshot("USER12345", .8, 1),
//                                           {.team = 2, .place = Vec2{3, 0}, .hpFactor = 100});
//   PlayerSpawnSystem::OnBehaviorStartAndObjectFind(rival);  // needed if the battle has already begun
#pragma once

#include <string>
#include <string_view>

#include "battle/units/battle_data.h"
#include "battle/units/unit_spawn.h"

namespace Tessera {

// --- The player's own snapshot

namespace ServerOnlineBattleDataSaveSystem {
// Waits for `waitTime` seconds, then publishes the character as it is at that time. Does nothing if an
// earlier call is still waiting.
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

// Returns a made-up player, for use when no real one is available: a copy of the hero whose damage and HP are
// multiplied by a random factor from `lowest` to `highest`.
OnlineBattleData MakeBotSnapshot(std::string_view nickname, double lowest, double highest);

// Puts the snapshot's character on the field, with the team, place, size and HP factor from `how`.
PlayerEntity& SpawnFromSnapshot(const OnlineBattleData& snapshot, Fighter how);

}  // namespace Tessera
