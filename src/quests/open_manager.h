// Features that open as the player advances.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

// Opens what the newly reached stage unlocks.
class OpenMainStageLevelCheckSystem {
 public:
  void OnCheckStart() {}
};

class OpenManager : public Singleton<OpenManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }

  OpenMainStageLevelCheckSystem MainStageLevelCheckSys;
};

}  // namespace Tessera
