// Signs the player in and keeps the account's records.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class UserManager : public Singleton<UserManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
