// Pets in the world: up to three run after the hero.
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
// Brings all who follow the hero, when play begins.
void OnFirstPetSettingStart();
// One of a kind follows an owner; a second doesn't come.
void OnPetCreateAndStart(PlayerEntity& owner, std::string_view petKey);
// After a step of its class: it may look different now.
void OnSetPetClass(const PlayerEntity& owner, std::string_view petKey);
void OnPetRelease(const PlayerEntity& owner, std::string_view petKey);
}  // namespace PetSpawnSystem

class PetManager : public Singleton<PetManager> {
 public:
  void OnInit();
};

}  // namespace Tessera
