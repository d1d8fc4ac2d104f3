// Signs the player in: a provider tells who sits at the device, the back end opens that player's account.
#pragma once

#include <string>

#include "engine/enum_names.h"

namespace Tessera {

NAMED_ENUM(LoginEnum, GooglePlayService, Facebook, GameCenter, Apple, Guest)

class UserLoginProcessSystem {
 public:
  // The provider of the last sign-in on this device, a name of LoginEnum; empty before the first one.
  std::string GetAutoLoginType() const;
  // Ends by setting DataManager::IsDoneLogin, or with a notice and IsFailed.
  void OnLoginStart(LoginEnum loginType, bool isAutoLogin);
  bool IsFailed = false;
};

// Signs in again before the back end forgets the session.
class UserPlayfabLoginAnonymousSystem {
 public:
  void OnStartPlayfabAnonymouseLoginThenComplete(std::string customId);
  void OnRetryPlayfabAnonymousLogin();
};

// Ends this game when the account is played on another device.
class UserDuplicateSystem {
 public:
  void OnStartDuplicateListener();
};

class UserTermSystem {
 public:
  bool IsTermsAgree() const;
};

class UserInfoRecordSystem {
 public:
  void OnCheckSetGuestUser();
};

}  // namespace Tessera
