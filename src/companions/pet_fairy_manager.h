// The fairies beside the hero.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class PetFairySpawnSystem {
 public:
  void OnFirstPetSettingStart() {}
};

class PetFairyManager : public Singleton<PetFairyManager> {
 public:
  bool IsDone = false;

  void OnInit();

  PetFairySpawnSystem SpawnSys;
};

}  // namespace Tessera
