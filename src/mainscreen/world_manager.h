// What is in the world right now: the player's unit, all other units, effects and the map.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class WorldManager : public Singleton<WorldManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
