// Events that run for a limited time.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class EventManager : public Singleton<EventManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }
};

}  // namespace Tessera
