// Saves the live documents on this device. `...Save` takes a snapshot of a document, `...Sync` queues the
// snapshot for writing. Neither waits until the document is on disk.
#pragma once

#include <string>

namespace Tessera {

class ClientSaveSystem {
 public:
  // Call when play begins. Before that, OnUserInfoFirstSave is the only function of this class that saves.
  void OnInitScene();

  void OnUserInfoSave();
  void OnUserInfoSync();
  void OnPlayDataSave();
  void OnPlayDataSync();
  // Saves and syncs. Call after anything that the player must not undo by ending the game, such as a summon.
  void OnPlayDataSaveNow();
  // Saves and syncs the account's document, even before play begins.
  void OnUserInfoFirstSave();

  // Call OnSetNeedSaveUserInfo after changing the account's document. The next automatic save then includes
  // this document, on this device and on the server.
  void OnSetNeedSaveUserInfo();
  void OnSetNeedSaveUserInfoComplete();

 private:
  bool isPlaying_ = false;
  std::string userInfoText_, playDataText_;  // snapshots that aren't synced yet
};

}  // namespace Tessera
