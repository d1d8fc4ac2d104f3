// Signs the player in, and lets the account be played in one place at a time.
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
