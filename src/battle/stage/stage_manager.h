// Starts, runs and ends stages.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class StageManager : public Singleton<StageManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
