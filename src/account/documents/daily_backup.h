// Copies the player's document into the database once a server day, into seven slots in turn.
#pragma once

#include <string>

namespace Tessera {

struct PlayerData;

namespace ServerPlayerDataFirebaseBackupSystem {
void Save();
int GetNextSlot();
// Keeps progress that the player has decided against beside the daily copies, from where the operator can
// bring it back.
void KeepRefused(PlayerData refused);
}  // namespace ServerPlayerDataFirebaseBackupSystem

}  // namespace Tessera
