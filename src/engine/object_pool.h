// Pools of reusable objects. A template is a function that adds the components to a new object. An object
// that is given back is reset and used again.
#pragma once

#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

class SceneObject;

class ObjectPools {
 public:
  using Template = std::function<void(SceneObject&)>;

  void AddTemplate(std::string_view name, Template equip);
  bool HasTemplate(std::string_view name) const { return pools_.contains(name); }

  // Makes objects in advance until `count` of them are idle.
  void Fill(std::string_view name, int count);
  // Returns an object of the template and activates it. It is below `parent`, or at the root, where it
  // survives a change of scene. If there is no such template, the object is empty.
  SceneObject& Acquire(std::string_view name, SceneObject* parent = nullptr);
  // Takes back an object of any template. Its routines and tweens end, and handles to it become empty.
  // Destroys an object that isn't from a pool. Does nothing if the object has already been given back.
  void Release(SceneObject& object);
  size_t IdleCount(std::string_view name) const;

 private:
  struct Pool {
    Template equip;
    std::vector<SceneObject*> idle;
  };
  class PoolMark;
  SceneObject& Make(std::string_view name, Pool& pool);
  static void Reset(SceneObject& object);

  std::map<std::string, Pool, std::less<>> pools_;
};

ObjectPools& GamePools();

}  // namespace Tessera
