// The scene owns all objects of the running game, calls their components in each frame, and destroys them.
#pragma once

#include <cstddef>
#include <string_view>
#include <vector>

#include "engine/scene_object.h"

namespace Tessera {

class Scene {
 public:
  Scene();
  ~Scene();

  const std::vector<SceneObject*>& Roots() const { return roots_; }
  size_t ObjectCount() const { return objectCount_; }
  // The first component of the type in the whole scene, inactive ones included, or nullptr.
  template <class T>
  T* FindComponent() const;
  SceneObject* Find(std::string_view name) const;
  // Destroys the objects immediately. Unless `withKept` is true, root objects with KeepAcrossScenes() stay,
  // with everything below them.
  void Clear(bool withKept = false);

  // The engine calls RunPhysicsStep for each physics step, and the others once per frame.
  void RunStarts();
  void RunUpdates(double seconds);
  void RunPhysicsStep(double seconds);
  void RemoveDestroyed();

 private:
  friend class SceneObject;
  using CallList = std::vector<Component*>;  // in the order they were added; nullptr marks a removed one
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
