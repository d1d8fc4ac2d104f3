// What the game plays: effects by key, music that crosses over, and the levels of both.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class SoundManager : public Singleton<SoundManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
