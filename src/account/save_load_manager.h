// Loads and saves the player's documents, here and on the server.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class SaveLoadManager : public Singleton<SaveLoadManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
