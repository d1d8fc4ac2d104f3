// The pools of units, drops and effects. What a name stands for is a recipe in code, which its owner gives
// the engine's pools before the first object is lent:
//
//   GamePools().AddTemplate("Monster_Human", [](SceneObject& object) { object.Add<MonsterEntity>(); });
//   SceneObject& monster = ObjectPoolManager::GetInstance().GetPrefab("Monster_Human");
//   ObjectPoolManager::GetInstance().ReleasePrefab(monster);
#pragma once

#include <string_view>

#include "core/managers/singleton.h"
#include "engine/ordered_map.h"

namespace Tessera {

class SceneObject;

class DropItemEntity;

// The templates by name, for callers that can do without.
struct PrefabSTO {
  // An object of the template, or nullptr and a warning when nothing has that name.
  static SceneObject* GetObject(std::string_view key, SceneObject* parent = nullptr);
};

// Makes the most used objects ahead of their use.
namespace ObjectPoolDefaultSystem {
void OnSetFirst();
void SetCreateObjectPool(std::string_view poolEnum, int count);
}  // namespace ObjectPoolDefaultSystem

namespace ObjectPoolDropItemSystem {
// A drop to be placed; nullptr while nothing is called "DropItem".
DropItemEntity* Get();
void Release(SceneObject& object);
}  // namespace ObjectPoolDropItemSystem

class ObjectPoolManager : public Singleton<ObjectPoolManager> {
 public:
  void OnInit();

  // An active object of the template, under `parent` if there is one.
  SceneObject& GetPrefab(std::string_view poolEnum, SceneObject* parent = nullptr);
  void ReleasePrefab(SceneObject& object);
  SceneObject& GetEffect(std::string_view prefabName, SceneObject* parent = nullptr);
  void ReleaseEffect(SceneObject& object) { ReleasePrefab(object); }
  // Makes `count` objects of a template.
  void SetCreateObjectPool(std::string_view name, int count);
  void SetEffectPrefabToPool();

  OrderedMap<std::string, int> ObjectPoolDic;  // the pools filled ahead, and with how many objects
};

}  // namespace Tessera
