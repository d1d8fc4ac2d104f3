// An account is played in one place at a time. Each run writes a key of its own into the account's login
// document and watches it: a run that finds another key there has been taken over, saves nothing more and
// ends. The operator uses the same document to force a save, to ban a name or to end the game.
#pragma once

#include <string>

#include "engine/routine.h"
#include "services/firestore.h"

namespace Tessera {

class UserDuplicateSystem {
 public:
  // Once a run, at the end of the start.
  void OnStartDuplicateListener();
  std::string GetUserAuthKey() const;
  void SetAddUserAuthKeyToServer(std::string authKey);
  // Null when the document is gone.
  void OnCheckDuplicateAuthKey(const DocumentFields* fields);
  // Ends this run: another one has gone on with the account.
  static void OnPlayedElsewhere();
  // Puts this run's key back and takes the operator's flags away.
  void SetUserLoginInfoUpdateByForceSave();

 private:
  Routine ForceSave();
  RoutineHandle forcedSave_;
};

}  // namespace Tessera
