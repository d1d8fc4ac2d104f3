// The fairies beside the hero.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class PetFairyManager : public Singleton<PetFairyManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
