// The systems that all monsters share.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class MonsterManager : public Singleton<MonsterManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
