// Objects made from templates and used again. A template is a recipe in code that equips a fresh object; what
// comes back is reset completely before it is lent again.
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

  // Makes `count` objects ahead of their use.
  void Fill(std::string_view name, int count);
  // An active object of the template, under `parent` or at the root; it outlives scenes. An unknown name
  // gives an empty object and an entry in the log.
  SceneObject& Lend(std::string_view name, SceneObject* parent = nullptr);
  // Takes an object back, whichever template it is of. Handles to it, its routines and its tweens end here.
  // Objects that no pool lent are destroyed; one that is already back is left alone.
  void GiveBack(SceneObject& object);
  size_t IdleCount(std::string_view name) const;

 private:
  struct Pool {
    Template equip;
    std::vector<SceneObject*> idle;
  };
  class Lent;
  SceneObject& Make(std::string_view name, Pool& pool);
  static void Reset(SceneObject& object);

  std::map<std::string, Pool, std::less<>> pools_;
};

ObjectPools& GamePools();

}  // namespace Tessera
