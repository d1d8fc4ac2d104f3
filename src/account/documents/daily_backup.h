// Copies the player's document into the database once a server day, into seven slots in turn.
#pragma once

#include <string>

namespace Tessera {

namespace ServerPlayerDataFirebaseBackupSystem {
void Save();
int GetNextSlot();
}  // namespace ServerPlayerDataFirebaseBackupSystem

}  // namespace Tessera
