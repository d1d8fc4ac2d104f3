// Sums up what makes the player strong.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class StatManager : public Singleton<StatManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
