// Fairies in the world: up to three fly beside the hero and leave a little dust behind.
#pragma once

#include <string>
#include <string_view>

#include "companions/follower.h"
#include "core/managers/singleton.h"

namespace Tessera {

class PetFairyEntity : public FollowerEntity {
 public:
  static void Equip(SceneObject& object);
  void OnInit(std::string_view fairyKey, int fairyId, PlayerEntity& owner);

  std::string PetFairyKey;
  int PetFairyId = 0;
};

class PetFairyBehaviorComponent : public FollowerBehavior {
 public:
  PetFairyBehaviorComponent()
      : FollowerBehavior({.speed = 4, .arrival = 1.5, .pause = .5, .looksAway = 15}) {}
  void OnPhysicsStep(double seconds) override;

 private:
  double nextSparkle_ = 0;
};

namespace PetFairySpawnSystem {
// Adds all equipped fairies to the world.
void OnFirstPetSettingStart();
// Adds the fairy to the world. Does nothing if its owner already has one of the same kind there.
void OnPetCreateAndStart(PlayerEntity& owner, int fairyId);
void OnPetRelease(const PlayerEntity& owner, int fairyId);
}  // namespace PetFairySpawnSystem

class PetFairyManager : public Singleton<PetFairyManager> {
 public:
  void OnInit();
};

}  // namespace Tessera
