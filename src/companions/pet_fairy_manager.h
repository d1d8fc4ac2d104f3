// Fairies count for the hero's strength and don't appear beside him.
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

  void OnInit() { IsDone = true; }

  PetFairySpawnSystem SpawnSys;
};

}  // namespace Tessera
