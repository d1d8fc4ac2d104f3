// Signs the player in, and ends the game if the account is played elsewhere.
#pragma once

#include "account/signin/duplicate_login.h"
#include "account/signin/providers.h"
#include "account/signin/sign_in.h"
#include "core/managers/singleton.h"

namespace Tessera {

class UserManager : public Singleton<UserManager> {
 public:
  UserDuplicateSystem DuplicateSys;
  UserLoginProcessSystem loginProcessSys;

  UserFirebaseLoginSystem FirebaseLoginByGooglePlayServiceSys{LoginEnum::GooglePlayService};
  UserFirebaseLoginSystem FirebaseLoginByFacebookSys{LoginEnum::Facebook};
  UserFirebaseLoginSystem FirebaseLoginByGameCenterSys{LoginEnum::GameCenter};
  UserFirebaseLoginSystem FirebaseLoginByAppleSys{LoginEnum::Apple};
  UserFirebaseLoginByGuestSystem FirebaseLoginByGuestSys;
};

}  // namespace Tessera
