// Buffs that run for a while.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class BuffManager : public Singleton<BuffManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
