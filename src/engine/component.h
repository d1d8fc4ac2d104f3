// The behaviours that objects are made of.
#pragma once

#include "engine/tracked.h"

namespace Tessera {

class Collider;
class SceneObject;

// One behaviour of an object. Override what is needed; operations that are not overridden cost nothing.
class Component : public Tracked {
 public:
  virtual ~Component() = default;

  SceneObject& Object() const { return *object_; }
  bool IsActive() const;
  // Its object, with all below it.
  void SetActive(bool isActive);

  virtual void OnAwake() {}              // right after the component was added
  virtual void OnStart() {}              // in the first frame in which its object is active
  virtual void OnEnable() {}             // its object became active, also through a parent
  virtual void OnDisable() {}            // its object became inactive or is being destroyed
  virtual void OnUpdate(double) {}       // every frame while active, with the seconds of game time
  virtual void OnPhysicsStep(double) {}  // every physics step while active
  virtual void OnTriggerEnter(Collider&) {
  }                                 // a collider of another object came to overlap one of this object
  virtual void OnReturnToPool() {}  // its object goes back to its pool: forget everything of this use

 private:
  friend class SceneObject;
  friend class Scene;
  // Which of the scene's lists hold the component.
  struct Calls {
    bool start = false, update = false, physicsStep = false, triggerEnter = false;
  };
  SceneObject* object_ = nullptr;
  Calls calls_;
};

}  // namespace Tessera
