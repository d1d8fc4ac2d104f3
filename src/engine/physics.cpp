#include "engine/physics.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/scene_object.h"

namespace Tessera {

namespace {

bool BoxesTouch(const Bounds& a, const Bounds& b) {
  return std::abs(a.centre.x - b.centre.x) <= a.half.x + b.half.x &&
         std::abs(a.centre.y - b.centre.y) <= a.half.y + b.half.y;
}

bool CircleTouchesBox(Vec2 centre, double radius, const Bounds& box) {
  const double dx = std::max(0., std::abs(centre.x - box.centre.x) - box.half.x);
  const double dy = std::max(0., std::abs(centre.y - box.centre.y) - box.half.y);
  return dx * dx + dy * dy <= radius * radius;
}

// Whether the collider touches the other one. If the other one is round, it counts as a box. Only thrown
// swords are round, and they ignore each other.
bool Touches(const Collider& collider, const Collider& other) {
  const Bounds own = collider.WorldBounds(), box = other.WorldBounds();
  return collider.Form() == Collider::Shape::Circle ? CircleTouchesBox(own.centre, own.half.x, box)
                                                    : BoxesTouch(own, box);
}

}  // namespace

void Collider::OnAwake() {
  GamePhysics().colliders_.push_back(this);
}

Collider::~Collider() {
  std::erase(GamePhysics().colliders_, this);
}

Bounds Collider::WorldBounds() const {
  const Vec2 at = Object().WorldPosition(), scale = Object().WorldScale();
  const Vec2 half = shape_ == Shape::Circle ? Vec2{half_.x, half_.x} : half_;
  return {{at.x + offset_.x * scale.x, at.y + offset_.y * scale.y},
          {half.x * std::abs(scale.x), half.y * std::abs(scale.y)}};
}

void RigidBody::OnAwake() {
  GamePhysics().bodies_.push_back(this);
}

RigidBody::~RigidBody() {
  std::erase(GamePhysics().bodies_, this);
}

void Physics::OverlapBox(Vec2 centre, Vec2 size, std::vector<Collider*>& found) const {
  found.clear();
  const Bounds area{centre, size * .5};
  for (Collider* collider : colliders_)
    if (collider->IsActive() && BoxesTouch(area, collider->WorldBounds())) found.push_back(collider);
}

void Physics::OverlapCircle(Vec2 centre, double radius, std::vector<Collider*>& found) const {
  found.clear();
  for (Collider* collider : colliders_)
    if (collider->IsActive() && CircleTouchesBox(centre, radius, collider->WorldBounds()))
      found.push_back(collider);
}

void Physics::RunStep() {
  for (RigidBody* body : bodies_) {
    if (!std::exchange(body->isMoving_, false) || !body->IsActive()) continue;
    body->Object().SetWorldPosition(body->target_);
    if (!body->collider_) body->collider_ = body->Object().GetInChildren<Collider>();
    if (body->collider_) Separate(body->Object(), *body->collider_);
  }
  RaiseTriggers();
}

// After a move, pushes the body away from the solid colliders that it overlaps, in the direction with the
// smaller overlap.
void Physics::Separate(SceneObject& body, const Collider& moved) const {
  if (moved.isTrigger_) return;
  for (const Collider* other : colliders_) {
    if (other == &moved || other->isTrigger_ || !other->IsActive() || !Touches(moved, *other)) continue;
    const Bounds a = moved.WorldBounds(), b = other->WorldBounds();
    const double outX = a.half.x + b.half.x - std::abs(a.centre.x - b.centre.x);
    const double outY = a.half.y + b.half.y - std::abs(a.centre.y - b.centre.y);
    // Another body pushes this one back by only half of the overlap, because it is pushed back itself when it
    // moves.
    const double share = other->isWall_ ? 1 : .5;
    Vec2 push;
    if (outX < outY) {
      push.x = std::copysign(outX * share, a.centre.x - b.centre.x);
    } else {
      push.y = std::copysign(outY * share, a.centre.y - b.centre.y);
    }
    body.SetWorldPosition(body.WorldPosition() + push);
  }
}

void Physics::RaiseTriggers() {
  for (size_t i = 0; i < colliders_.size(); ++i) {
    Collider* trigger = colliders_[i];
    if (!trigger->isTrigger_ || !trigger->Object().HandlesContacts()) continue;
    if (!trigger->IsActive()) {
      trigger->touching_.clear();
      continue;
    }
    std::vector<Handle<Collider>> touching;
    for (Collider* other : colliders_)
      if (&other->Object() != &trigger->Object() && other->IsActive() && Touches(*trigger, *other))
        touching.push_back(other);
    const std::vector<Handle<Collider>> before = std::exchange(trigger->touching_, touching);
    Handle<Collider> reporter = trigger;
    for (const Handle<Collider>& other : touching) {
      if (!reporter || !other || std::ranges::find(before, other) != before.end()) continue;
      reporter->Object().RaiseTriggerEnter(*other);
    }
  }
}

}  // namespace Tessera
