// The few physics features that the game needs: bodies that move to a point, solid colliders that push them
// back, triggers, and queries for the colliders in an area. Every search is linear, which is fast enough for
// the colliders of a fight.
#pragma once

#include <string_view>
#include <vector>

#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

// An axis-aligned box, given by its centre and half its size.
struct Bounds {
  Vec2 centre;
  Vec2 half;
};

class Collider : public Component {
 public:
  enum class Shape { Box, Circle };

  // `half` is half the size of a box; a circle's radius is `half.x`. Both grow with the object's scale.
  explicit Collider(Shape shape = Shape::Box, Vec2 half = {.5, .5}, Vec2 offset = {})
      : shape_(shape), half_(half), offset_(offset) {}

  Shape Form() const { return shape_; }
  void SetSize(Vec2 half) { half_ = half; }
  // A trigger reports contacts and neither pushes nor is pushed.
  bool IsTrigger() const { return isTrigger_; }
  void SetTrigger(bool isTrigger) { isTrigger_ = isTrigger; }
  // A wall pushes a body out completely. Any other solid collider pushes it back by half of the overlap.
  void SetWall(bool isWall) { isWall_ = isWall; }
  Bounds WorldBounds() const;

  void OnAwake() override;
  ~Collider() override;

 private:
  friend class Physics;
  Shape shape_;
  Vec2 half_, offset_;
  bool isTrigger_ = false;
  bool isWall_ = false;
  std::vector<Handle<Collider>> touching_;  // for triggers: the colliders that overlapped at the last step
};

// Moves its object during the physics steps.
class RigidBody : public Component {
 public:
  // Moves to the point in the next physics step. If the body's collider is solid, other solid colliders there
  // push it back.
  void MovePosition(Vec2 position) {
    target_ = position;
    isMoving_ = true;
  }
  void OnAwake() override;
  ~RigidBody() override;
  void OnReturnToPool() override { isMoving_ = false; }

 private:
  friend class Physics;
  Handle<Collider> collider_;  // found at the first move
  Vec2 target_;
  bool isMoving_ = false;
};

class Physics {
 public:
  static constexpr double kStepSeconds = .02;

  // Find the active colliders that touch the area, triggers included, in the order in which they were added.
  // Round colliders count as boxes.
  void OverlapBox(Vec2 centre, Vec2 size, std::vector<Collider*>& found) const;
  void OverlapCircle(Vec2 centre, double radius, std::vector<Collider*>& found) const;
  void RunStep();

 private:
  friend class Collider;
  friend class RigidBody;
  void Separate(SceneObject& body, const Collider& moved) const;
  void RaiseTriggers();

  std::vector<Collider*> colliders_;
  std::vector<RigidBody*> bodies_;
};

Physics& GamePhysics();

}  // namespace Tessera
