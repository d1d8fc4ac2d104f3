// The systems that all player-like units share.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class PlayerManager : public Singleton<PlayerManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
