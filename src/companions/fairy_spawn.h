// Fairies count for the hero's strength and don't appear beside him.
#pragma once

namespace Tessera {

namespace PetFairySpawnSystem {
inline void OnFirstPetSettingStart() {}
}  // namespace PetFairySpawnSystem

}  // namespace Tessera
