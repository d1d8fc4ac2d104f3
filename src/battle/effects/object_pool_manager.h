// Pools of units, drops and effects. A template is a function that adds the components to a new object. It
// has to be added to the engine's pools before the first object is requested:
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

// Gives access to templates that may be missing.
struct PrefabSTO {
  // Returns an object of the template. Logs a warning and returns nullptr if there is no such template.
  static SceneObject* GetObject(std::string_view key, SceneObject* parent = nullptr);
};

// Creates pooled objects in advance.
namespace ObjectPoolDefaultSystem {
void OnSetFirst();
void SetCreateObjectPool(std::string_view poolEnum, int count);
}  // namespace ObjectPoolDefaultSystem

namespace ObjectPoolDropItemSystem {
// Returns a drop, which the caller starts with OnSetUse(), or nullptr if the template "DropItem" is missing.
DropItemEntity* Get();
void Release(SceneObject& object);
}  // namespace ObjectPoolDropItemSystem

class ObjectPoolManager : public Singleton<ObjectPoolManager> {
 public:
  void OnInit();

  // Returns an active object of the template, as a child of `parent` if there is one.
  SceneObject& GetPrefab(std::string_view poolEnum, SceneObject* parent = nullptr);
  void ReleasePrefab(SceneObject& object);
  SceneObject& GetEffect(std::string_view prefabName, SceneObject* parent = nullptr);
  void ReleaseEffect(SceneObject& object) { ReleasePrefab(object); }
  // Creates `count` objects of a template in advance. Later calls for the same template do nothing.
  void SetCreateObjectPool(std::string_view name, int count);
  void SetEffectPrefabToPool();

  OrderedMap<std::string, int> ObjectPoolDic;  // number of objects to create in advance; key: template
};

}  // namespace Tessera
