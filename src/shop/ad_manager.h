// Rewarded advertisements.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class AdManager : public Singleton<AdManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }
};

}  // namespace Tessera
