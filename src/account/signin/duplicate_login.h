// Notices when an account is played in two places. Each run writes its own key into the account's login
// document and watches the document. If another key appears there, another run has taken over: this run saves
// nothing more and ends. A start that finds the key of another run can ask that run to save and end. The
// operator uses the same document to force a save, to ban a nickname or to end the game.
#pragma once

#include <filesystem>
#include <functional>
#include <string>
#include <vector>

#include "engine/routine.h"
#include "services/firestore.h"

namespace Tessera {

struct PlayedRunData;

class UserDuplicateSystem {
 public:
  // Sets IsPlayedElsewhere: whether the login document names another run that hasn't reported its end.
  // Ignores the runs in `known`, whose progress is already on this device.
  Routine LookForOtherRun(std::vector<PlayedRunData> known);
  bool IsPlayedElsewhere = false;
  // Asks the other run to save and end, and waits for it, but only for a few seconds if it doesn't answer.
  Routine EndOtherRun();
  // Ends this run if another one has taken over. Call after a pause, because notifications may have been
  // missed meanwhile.
  Routine CheckStillPlayedHere();
  // Ends this run if another one has continued the account from the same folder. Call before each save. The
  // login document doesn't show this if two computers share the folder, but each has a back end of its own.
  void CheckFolder();
  // Runs `change`, which edits the account's documents in the folder `storage`. If this succeeds, a game that
  // is running from the folder ends instead of saving again: the save would overwrite the edited documents.
  static bool TakeFolder(const std::filesystem::path& storage, const std::string& player,
                         const std::function<bool()>& change);
  // Reports that this run is ending, so that the next start needn't ask it for its last save.
  void OnEnd();
  // Registers this run and starts to watch the login document. Call once, at the end of the start.
  void OnStartDuplicateListener();
  std::string GetUserAuthKey() const;
  void SetAddUserAuthKeyToServer(std::string authKey);
  // Handles a change of the login document. To end the game, the operator removes the document (`fields` is
  // null). If the document contains a nickname ban, he removes everything else instead, so that the next run
  // can apply the ban.
  void OnCheckDuplicateAuthKey(const DocumentFields* fields);
  // Ends this run because another one has taken over the account.
  static void OnPlayedElsewhere();
  // Removes the operator's flags after they were obeyed, unless the document has changed since `asked` was
  // read.
  void SetUserLoginInfoUpdateByForceSave(const DocumentFields& asked);

 private:
  Routine ForceSave(DocumentFields asked, bool isProgressAsked);
  Routine SaveAndGiveWay();
  RoutineHandle forcedSave_, givingWay_;
  std::string keyInFolder_;  // this run's key, once it is written to the folder
};

}  // namespace Tessera
