// The base class of the components that give an object its behaviour.
#pragma once

#include "engine/tracked.h"

namespace Tessera {

class Collider;
class SceneObject;

// One behaviour of an object. Override what is needed: OnStart, OnUpdate, OnPhysicsStep and OnTriggerEnter
// are called only if they are overridden.
class Component : public Tracked {
 public:
  virtual ~Component() = default;

  SceneObject& Object() const { return *object_; }
  bool IsActive() const;
  // Activates or deactivates the whole object, not only this component.
  void SetActive(bool isActive);

  virtual void OnAwake() {}                  // right after the component was added
  virtual void OnStart() {}                  // once, when a frame begins while its object is active
  virtual void OnEnable() {}                 // added to an active object, or its object became active
  virtual void OnDisable() {}                // its object became inactive, or was destroyed while active
  virtual void OnUpdate(double) {}           // every frame while active, with the seconds of game time
  virtual void OnPhysicsStep(double) {}      // every physics step while active
  virtual void OnTriggerEnter(Collider&) {}  // another object's collider entered a trigger of this object
  virtual void OnReturnToPool() {}           // its object goes back to its pool: reset all state

 private:
  friend class SceneObject;
  friend class Scene;
  // Which of these operations the component's class overrides.
  struct Calls {
    bool start = false, update = false, physicsStep = false, triggerEnter = false;
  };
  SceneObject* object_ = nullptr;
  Calls calls_;
};

}  // namespace Tessera
