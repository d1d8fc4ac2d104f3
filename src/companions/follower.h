// Fairies and pets in the world: they follow the hero, wait and look around. They never fight and are never
// attacked.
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
  // Adds the components and child objects that all followers have. The caller adds the behaviour.
  void Build();
  // Starts to follow `owner`. `offset` is the follower's preferred position relative to him: x in the
  // direction he faces, y up.
  void Come(PlayerEntity& owner, double size, Vec2 offset);
  // Sets the pictures for standing and for moving. If `movePicture` is empty, `picture` is always shown.
  void SetPictures(std::string_view picture, std::string_view movePicture);
  void ShowMoving(bool isMoving);
  void OnRelease();

  Handle<PlayerEntity> OwnerPlayerEnt;
  RigidBody* PetRigidbody = nullptr;
  SceneObject* PetBodyTransform = nullptr;
  Animator* PetAnimatorCom = nullptr;

 private:
  SceneObject* moving_ = nullptr;  // shows the picture for moving; inactive if there is no separate one
};

// Moves to a random point near the owner, pauses, and chooses the next point.
class FollowerBehavior : public Component {
 public:
  void OnStartAct();
  void OnStopAct();
  void OnPhysicsStep(double seconds) override;
  void OnReturnToPool() override { OnStopAct(); }

 protected:
  struct MotionSettings {
    double speed, arrival;  // units per second; distance at which a point counts as reached
    double pause;           // seconds
    double looksAway;       // chance of turning round at each pause, in percent
  };
  explicit FollowerBehavior(MotionSettings manner) : manner_(manner) {}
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

  MotionSettings manner_;
  Vec2 targetPosition_;
  std::string_view trigger_;  // the last trigger sent to the animator
  bool isActStart_ = false;
  RoutineHandle changePictureHandle_, waitAndFindHandle_;
};

}  // namespace Tessera
