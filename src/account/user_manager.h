// Signs the player in and keeps the account's records.
#pragma once

#include "account/sign_in.h"
#include "core/managers/singleton.h"

namespace Tessera {

class UserManager : public Singleton<UserManager> {
 public:
  UserTermSystem TermSys;
  UserDuplicateSystem DuplicateSys;
  UserLoginProcessSystem loginProcessSys;
  UserPlayfabLoginAnonymousSystem PlayfabLoginAnonymousSys;
  UserInfoRecordSystem InfoRecordSys;
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
