#include "battle/effects/object_pool_manager.h"

#include "battle/drops/drop_item_entity.h"
#include "battle/effects/effect_table.h"
#include "engine/log.h"
#include "engine/object_pool.h"
#include "engine/scene_object.h"
#include "engine/view/effect_renderer.h"

namespace Tessera {

SceneObject* PrefabSTO::GetObject(std::string_view key, SceneObject* parent) {
  if (GamePools().HasTemplate(key)) return &GamePools().Acquire(key, parent);
  LogWarning("no template is called " + std::string(key));
  return nullptr;
}

void ObjectPoolDefaultSystem::OnSetFirst() {
  SetCreateObjectPool("Player", 2);
  SetCreateObjectPool("Monster_Human", 20);
  SetCreateObjectPool("Monster_Sprite_Sheet", 20);
  SetCreateObjectPool("DropItem", 20);
  SetCreateObjectPool("PetFairy", 1);
}

void ObjectPoolDefaultSystem::SetCreateObjectPool(std::string_view poolEnum, int count) {
  ObjectPoolManager::GetInstance().SetCreateObjectPool(poolEnum, count);
}

DropItemEntity* ObjectPoolDropItemSystem::Get() {
  SceneObject* object = PrefabSTO::GetObject("DropItem");
  return object ? object->Get<DropItemEntity>() : nullptr;
}

void ObjectPoolDropItemSystem::Release(SceneObject& object) {
  GamePools().Release(object);
}

void ObjectPoolManager::OnInit() {
  ObjectPoolDefaultSystem::OnSetFirst();
  SetEffectPrefabToPool();
}

SceneObject& ObjectPoolManager::GetPrefab(std::string_view poolEnum, SceneObject* parent) {
  return GamePools().Acquire(poolEnum, parent);
}

void ObjectPoolManager::ReleasePrefab(SceneObject& object) {
  GamePools().Release(object);
}

SceneObject& ObjectPoolManager::GetEffect(std::string_view prefabName, SceneObject* parent) {
  return GamePools().Acquire(prefabName, parent);
}

void ObjectPoolManager::SetCreateObjectPool(std::string_view name, int count) {
  if (ObjectPoolDic.Has(name)) return;
  ObjectPoolDic[name] = count;
  if (GamePools().HasTemplate(name)) GamePools().Fill(name, count);
}

void ObjectPoolManager::SetEffectPrefabToPool() {
  EffectRenderer::AddTemplates();
  for (const auto& [key, effect] : EffectSTO::GetInstance().EffectInfoDic)
    SetCreateObjectPool(effect.Prefab_Name, 1);
}

}  // namespace Tessera
