// Copies the player's document into the database once a server day, into seven slots in turn.
#pragma once

#include <string>

namespace Tessera {

class ServerPlayerDataFirebaseBackupSystem {
 public:
  void Save();
  int GetNextSlot() const;
};

}  // namespace Tessera
