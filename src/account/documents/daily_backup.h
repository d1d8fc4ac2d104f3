// Copies the player's document into the database once a server day, into seven slots in turn.
#pragma once

namespace Tessera {

struct PlayerData;

namespace ServerPlayerDataFirebaseBackupSystem {
void Save();
int GetNextSlot();
}  // namespace ServerPlayerDataFirebaseBackupSystem

// Keeps progress that the player has decided against beside the daily copies, from where the operator can
// bring it back. The other progress goes on only once that is done.
class RefusedProgressSave {
 public:
  void OnSave(const PlayerData& refused);
  // Both false while the request runs; exactly one is true at its end.
  bool IsComplete = false;
  bool IsFailed = false;
};

}  // namespace Tessera
