// The event hub: one list of handlers for each moment of the game that several features care about.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class UpdateManager : public Singleton<UpdateManager> {
 public:
  bool isDone = false;

  void OnInit();
};

}  // namespace Tessera
