// Other players' characters in this player's fights. Everyone publishes a snapshot of his own character, and
// whoever meets him puts it on the field, as a helper or as an opponent.
//
//   // In a routine; `id` is a variable of it.
//   if (!GetOnlineBattleData(id)) {
//     ServerPlayerOnlineBattleDataLoadSystem::OnWaitLoadThenAddToDic(id);
//     co_await Until([&id] { return ServerPlayerOnlineBattleDataLoadSystem::IsComplete(id); });
//   }
//   const OnlineBattleData* his = GetOnlineBattleData(id);  // nullptr: he has none, or a senseless one
//   PlayerEntity& rival = FieldPlayer(his ? *his : GetStandIn("USER12345", .8, 1),
//                                     {.team = 2, .place = Vec2{3, 0}, .hpFactor = 100});
//   PlayerSpawnSystem::OnBehaviorStartAndObjectFind(rival);  // until then it stands idle
#pragma once

#include <string>
#include <string_view>

#include "battle/units/battle_data.h"
#include "battle/units/unit_spawn.h"

namespace Tessera {

// --- The player's own

namespace ServerOnlineBattleDataSaveSystem {
// Publishes the character as it will be after so many seconds. One save waits at a time.
void OnWaitSave(double waitTime);
OnlineBattleData GetCurrentOnlineBattleData();
}  // namespace ServerOnlineBattleDataSaveSystem

// --- Those of others

namespace ServerPlayerOnlineBattleDataLoadSystem {
// What can't be loaded leaves an older snapshot of that player as it is.
void OnWaitLoadThenAddToDic(const std::string& playfabId);
// Nothing is on its way for that player. A request always ends within a limit.
bool IsComplete(std::string_view playfabId);
}  // namespace ServerPlayerOnlineBattleDataLoadSystem

// The player's snapshot as far as it is known, valid until the next one comes. What others have written was
// checked: it can be fought and shown as it is.
const OnlineBattleData* GetOnlineBattleData(std::string_view playfabId);
// Made-up players are known by theirs, too.
void KeepOnlineBattleData(const std::string& playfabId, const OnlineBattleData& snapshot);

// Takes the place of a player who can't be had: this player's own character, with damage and HP of a random
// share of his between the two.
OnlineBattleData GetStandIn(std::string_view nickname, double lowest, double highest);

// `how` tells team, place, size and HP factor; the rest comes from the snapshot.
PlayerEntity& FieldPlayer(const OnlineBattleData& snapshot, Fighter how);

}  // namespace Tessera
