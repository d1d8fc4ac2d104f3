// Pets in the world: up to three follow the hero.
#pragma once

#include <string>
#include <string_view>

#include "companions/follower.h"
#include "core/managers/singleton.h"

namespace Tessera {

class PetEntity : public FollowerEntity {
 public:
  static void Equip(SceneObject& object);

  std::string PetKey;
};

class PetAnimationComponent : public FollowerBehavior {
 public:
  PetAnimationComponent() : FollowerBehavior({.speed = 2, .arrival = 1, .pause = 1, .looksAway = 15}) {}
};

namespace PetSpawnSystem {
// Adds all pets that follow the hero to the world.
void OnFirstPetSettingStart();
// Adds the pet to the world. Does nothing if its owner already has it there.
void OnPetCreateAndStart(PlayerEntity& owner, std::string_view petKey);
// Updates the pet's pictures. Call after its class has risen.
void OnSetPetClass(const PlayerEntity& owner, std::string_view petKey);
void OnPetRelease(const PlayerEntity& owner, std::string_view petKey);
}  // namespace PetSpawnSystem

class PetManager : public Singleton<PetManager> {
 public:
  void OnInit();
};

}  // namespace Tessera
