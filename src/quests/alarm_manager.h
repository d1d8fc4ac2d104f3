// The red dots that say: here is something to do.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class AlarmManager : public Singleton<AlarmManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
