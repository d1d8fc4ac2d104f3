// An account is played in one place at a time. Each run writes a key of its own into the account's login
// document and watches it: a run that finds another key there has been taken over, saves nothing more and
// ends. A start that finds somebody else's key first asks that run for its last save. The operator uses the
// same document to force a save, to ban a name or to end the game.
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
  // Whether a run has signed in that hasn't said its end; `known` are runs that play no longer.
  Routine LookForOtherRun(std::vector<PlayedRunData> known);
  bool IsPlayedElsewhere = false;
  // Lets that run save and end. One that doesn't answer holds the start up for a few seconds only.
  Routine EndOtherRun();
  // After a pause, in which nothing was heard: ends this run if another one has gone on.
  Routine CheckStillPlayedHere();
  // Before each save: ends this run if another one has gone on with the account in this device's folder.
  // Where two computers share it, the services of the one don't hear of the other.
  void CheckFolder();
  // Changes what is saved of the account in this folder of a device. A run that plays there ends at its next
  // save, unsaved; it goes on when the change fails.
  static bool TakeFolder(const std::filesystem::path& storage, const std::string& player,
                         const std::function<bool()>& change);
  // This run has saved and ends: the next start needn't ask for it.
  void OnEnd();
  // Once a run, at the end of the start.
  void OnStartDuplicateListener();
  std::string GetUserAuthKey() const;
  void SetAddUserAuthKeyToServer(std::string authKey);
  // Null, or without a key, once the operator has ended the game. A ban that it hasn't heard waits there for
  // the next run.
  void OnCheckDuplicateAuthKey(const DocumentFields* fields);
  // Ends this run: another one has gone on with the account.
  static void OnPlayedElsewhere();
  // Takes the operator's flags away that were heeded, unless somebody has changed the document since.
  void SetUserLoginInfoUpdateByForceSave(const DocumentFields& asked);

 private:
  Routine ForceSave(DocumentFields asked, bool isProgressAsked);
  Routine SaveAndGiveWay();
  RoutineHandle forcedSave_, givingWay_;
  std::string keyInFolder_;  // empty when it couldn't be written there
};

}  // namespace Tessera
