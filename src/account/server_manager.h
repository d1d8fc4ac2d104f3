// Everything that talks to the back end on behalf of a feature.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class ServerManager : public Singleton<ServerManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
