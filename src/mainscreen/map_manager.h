// The map under the fight.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class MapManager : public Singleton<MapManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
