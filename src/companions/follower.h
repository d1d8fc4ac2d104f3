// Fairies and pets in the world: they follow the hero, wait and look about. They never fight, and nobody
// strikes at them.
#pragma once

#include <string_view>

#include "battle/units/unit_enums.h"
#include "engine/component.h"
#include "engine/routine.h"
#include "engine/vec2.h"

namespace Tessera {

class Animator;
class PlayerEntity;
class RigidBody;

class FollowerEntity : public Component {
 public:
  // What the template of a follower is made of, besides its behaviour.
  void Build();
  // Comes from the middle of the world. `seat` is its place from the hero, towards his face and up, so that
  // none hides another or him.
  void Come(PlayerEntity& owner, double size, Vec2 seat);
  // The second picture is shown while it moves; blank for one that looks the same then.
  void SetPictures(std::string_view picture, std::string_view movePicture);
  void ShowMoving(bool isMoving);
  void OnRelease();

  Handle<PlayerEntity> OwnerPlayerEnt;
  RigidBody* PetRigidbody = nullptr;
  SceneObject* PetBodyTransform = nullptr;
  Animator* PetAnimatorCom = nullptr;

 private:
  SceneObject* moving_ = nullptr;  // has the second picture; inactive without one
};

// Goes to a point near the owner, rests, and looks for the next.
class FollowerBehavior : public Component {
 public:
  void OnStartAct();
  void OnStopAct();
  void OnPhysicsStep(double seconds) override;
  void OnReturnToPool() override { OnStopAct(); }

 protected:
  struct Manner {
    double speed, arrival;  // units a second, and units from the point at which it is reached
    double pause;           // seconds
    double looksAway;       // percent of its rests
  };
  explicit FollowerBehavior(Manner manner) : manner_(manner) {}
  bool IsActing() const;

  AvatarStatusEnum petStatusType_ = AvatarStatusEnum::None;

 private:
  void OnTargetFind();
  bool IsArrive() const;
  void OnMoveFromTargetPosition(double seconds);
  void Animate(std::string_view trigger);
  Routine ChangePicture();
  Routine WaitAndFind();
  void Face(double direction);

  Manner manner_;
  Vec2 targetPosition_;
  std::string_view trigger_;  // of the clip that plays
  bool isActStart_ = false;
  RoutineHandle changePictureHandle_, waitAndFindHandle_;
};

}  // namespace Tessera
