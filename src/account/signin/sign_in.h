// Signs the player in: a provider identifies the player, then the back end opens his account.
#pragma once

#include <string>

#include "engine/enum_names.h"

namespace Tessera {

// The ways to sign in. The device stores the name of the one that was used last.
NAMED_ENUM(LoginEnum, GooglePlayService, Facebook, GameCenter, Apple, Guest)

class UserLoginProcessSystem {
 public:
  // Returns the provider of the last sign-in on this device, as a name of LoginEnum. Empty if the player has
  // to choose one.
  std::string GetAutoLoginType() const;
  // Starts a sign-in. A success sets DataManager::IsDoneLogin, a failure calls OnLoginCancel. An automatic
  // sign-in as a guest needs no confirmation.
  void OnLoginStart(LoginEnum loginType, bool isAutoLogin);
  bool IsRunning = false;
  // Whether the last sign-in was cancelled at the provider, rather than failed because of an error.
  bool IsRefused = false;

  // Ends a failed or cancelled sign-in, and makes the buttons of the sign-in screen active again.
  void OnLoginCancel(bool isRefused = false);
};

namespace UserPlayfabLoginAnonymousSystem {
// `customId` is the id of the user signed in with FirebaseAuth. The first login creates the account.
void OnStartPlayfabAnonymouseLoginThenComplete(std::string customId);
// Signs in again if the last login is at least ten hours old. This renews the session with the back end.
void OnRetryPlayfabAnonymousLogin();
}  // namespace UserPlayfabLoginAnonymousSystem

}  // namespace Tessera
