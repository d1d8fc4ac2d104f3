// Fairies count for the hero's strength and don't appear beside him.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

namespace PetFairySpawnSystem {
inline void OnFirstPetSettingStart() {}
}  // namespace PetFairySpawnSystem

}  // namespace Tessera
