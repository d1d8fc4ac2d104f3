// The scene that holds all objects and lets them run.
#pragma once

#include <cstddef>
#include <string_view>
#include <vector>

#include "engine/scene_object.h"

namespace Tessera {

// The objects of the running game: creates and destroys them and calls their components.
class Scene {
 public:
  Scene();
  ~Scene();

  const std::vector<SceneObject*>& Roots() const { return roots_; }
  size_t ObjectCount() const { return objectCount_; }
  // The first live component of the type, anywhere.
  template <class T>
  T* FindComponent() const;
  SceneObject* Find(std::string_view name) const;
  // Destroys every root object at once, except the kept ones.
  void Clear(bool withKept = false);

  // One call each a frame, from the engine.
  void RunStarts();
  void RunUpdates(double seconds);
  void RunPhysicsStep(double seconds);
  void RemoveDestroyed();

 private:
  friend class SceneObject;
  using CallList = std::vector<Component*>;  // in the order they were added; nullptr where one is gone
  static void Call(CallList& list, void (Component::*operation)(double), double seconds);
  void Remove(SceneObject& object);

  std::vector<SceneObject*> roots_;
  std::vector<Handle<SceneObject>> destroyed_;
  CallList toStart_, updated_, stepped_;
  size_t objectCount_ = 0;
  int lastInstanceId_ = 0;
};

Scene& GameScene();

template <class T>
T* Scene::FindComponent() const {
  for (const SceneObject* root : roots_)
    if (T* found = root->GetInChildren<T>()) return found;
  return nullptr;
}

}  // namespace Tessera
