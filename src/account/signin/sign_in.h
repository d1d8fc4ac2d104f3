// Signs the player in: a provider tells who sits at the device, the back end opens that player's account.
#pragma once

#include <string>

#include "engine/enum_names.h"

namespace Tessera {

// The providers. Their names are stored on the device.
NAMED_ENUM(LoginEnum, GooglePlayService, Facebook, GameCenter, Apple, Guest)

class UserLoginProcessSystem {
 public:
  // The provider of the last sign-in on this device, a name of LoginEnum; empty when the player has to
  // choose.
  std::string GetAutoLoginType() const;
  // Ends by setting DataManager::IsDoneLogin, or with OnLoginCancel. The automatic sign-in asks nothing.
  void OnLoginStart(LoginEnum loginType, bool isAutoLogin);
  bool IsRunning = false;
  // The provider or the player said no, rather than that nobody answered.
  bool IsRefused = false;

  // Every failed or cancelled sign-in ends here; the player may choose again.
  void OnLoginCancel(bool isRefused = false);
};

namespace UserPlayfabLoginAnonymousSystem {
// `customId` is the user that the provider has signed in. The first login creates the account.
void OnStartPlayfabAnonymouseLoginThenComplete(std::string customId);
// Signs in again before the back end forgets the session, ten hours after the last time.
void OnRetryPlayfabAnonymousLogin();
}  // namespace UserPlayfabLoginAnonymousSystem

}  // namespace Tessera
