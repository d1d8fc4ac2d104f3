// Backs up the player's progress in Firestore: at most once per server day, in seven slots that are reused in
// turn. Also backs up progress that the player has rejected.
#pragma once

namespace Tessera {

struct PlayerData;

namespace ServerPlayerDataFirebaseBackupSystem {
void Save();
int GetNextSlot();
}  // namespace ServerPlayerDataFirebaseBackupSystem

// Backs up the progress that the player has rejected, so that the operator can restore it. The game continues
// with the chosen progress only after this has succeeded.
class RefusedProgressSave {
 public:
  void OnSave(const PlayerData& refused);
  // Both are false while the request runs. Exactly one is true once it has ended.
  bool IsComplete = false;
  bool IsFailed = false;
};

}  // namespace Tessera
