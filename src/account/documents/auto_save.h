// Saves the player's progress on this device about every ten seconds, and soon after important events. Sends
// the account's document to the server if it has changed. If saving on this device fails, the game continues
// and notifies the player. The notice isn't repeated until a save has succeeded again.
#pragma once

#include "engine/routine.h"

namespace Tessera {

class ClientAutoSaveSystem {
 public:
  void OnAutoSaveStart();
  void OnStopAutoSave();
  // Saves within about a second. Call after anything that was paid, won or random: by ending the game, the
  // player must neither lose it nor get another try.
  void OnSaveSoon() { isHurried_ = true; }
  // Saves both documents now and waits a few seconds at most for the disk. Returns false if they aren't on
  // disk by then.
  bool OnManualSave();

 private:
  Routine AutoSaveLoop();
  void NotifyIfSavesFail();

  bool isHurried_ = false;
  bool isPlayerNotified_ = false;
  RoutineHandle autoSaveHandle_;
};

}  // namespace Tessera
