// Fairies in the world: up to three follow the hero, wait, look about and leave a little dust behind. They
// never fight, and nobody strikes at them.
#pragma once

#include <string>
#include <string_view>

#include "battle/units/unit_enums.h"
#include "core/managers/singleton.h"
#include "engine/component.h"
#include "engine/routine.h"
#include "engine/vec2.h"

namespace Tessera {

class Animator;
class PlayerEntity;
class RigidBody;

class PetFairyEntity : public Component {
 public:
  static void Equip(SceneObject& object);
  void OnInit(std::string_view fairyKey, int fairyId, PlayerEntity& owner);
  void OnRelease();

  std::string PetFairyKey;
  int PetFairyId = 0;
  Handle<PlayerEntity> OwnerPlayerEnt;
  RigidBody* PetRigidbody = nullptr;
  SceneObject* PetBodyTransform = nullptr;
  Animator* PetAnimatorCom = nullptr;
};

// Flies to a point near her owner, rests, and looks for the next.
class PetFairyBehaviorComponent : public Component {
 public:
  void OnStartAct();
  void OnStopAct();
  void OnPhysicsStep(double seconds) override;
  void OnReturnToPool() override { OnStopAct(); }

 private:
  void OnTargetFind();
  bool IsArrive() const;
  void OnMoveFromTargetPosition(double seconds);
  void Animate(std::string_view trigger);
  Routine WaitAndFind();
  void Face(double direction);
  void Sparkle(double seconds);

  AvatarStatusEnum petStatusType_ = AvatarStatusEnum::None;
  Vec2 targetPosition_;
  std::string_view trigger_;  // of the clip that plays
  double nextSparkle_ = 0;
  bool isActStart_ = false;
  RoutineHandle waitAndFindHandle_;
};

namespace PetFairySpawnSystem {
// Brings all who are beside the hero, when play begins.
void OnFirstPetSettingStart();
// One of a kind follows an owner; a second doesn't come.
void OnPetCreateAndStart(PlayerEntity& owner, int fairyId);
void OnPetRelease(const PlayerEntity& owner, int fairyId);
}  // namespace PetFairySpawnSystem

class PetFairyManager : public Singleton<PetFairyManager> {
 public:
  void OnInit();
};

}  // namespace Tessera
