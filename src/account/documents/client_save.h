// Saves the live documents on this device. Saving takes the document's present state, syncing hands it to the
// disk; both cost the running game a few milliseconds at most.
#pragma once

#include <string>

namespace Tessera {

class ClientSaveSystem {
 public:
  // Play begins: before that only OnUserInfoFirstSave saves anything.
  void OnInitScene();

  void OnUserInfoSave();
  void OnUserInfoSync();
  void OnPlayDataSave();
  void OnPlayDataSync();
  // Both: after what must not be undone by ending the game, like a draw.
  void OnPlayDataSaveNow();
  // Saves and syncs, also during the start.
  void OnUserInfoFirstSave();

  // The account's document was changed: it is saved here and on the server within about a second, before
  // another device reads it.
  void OnSetNeedSaveUserInfo();
  void OnSetNeedSaveUserInfoComplete();

 private:
  bool isPlaying_ = false;
  std::string userInfoText_, playDataText_;  // saved, not synced yet
};

}  // namespace Tessera
