#include "engine/object_pool.h"

#include <algorithm>

#include "engine/log.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {
constexpr size_t kMaxIdle = 1000;  // per template
}

// Marks an object with the pool it belongs to.
class ObjectPools::PoolMark : public Component {
 public:
  explicit PoolMark(std::string_view pool) : poolName(pool) {}
  std::string poolName;
  bool isOut = false;
  // The scale and position that the template gave the object.
  Vec2 scale, position;
};

void ObjectPools::AddTemplate(std::string_view name, Template equip) {
  pools_[std::string(name)].equip = std::move(equip);
}

SceneObject& ObjectPools::Make(std::string_view name, Pool& pool) {
  SceneObject& object = SceneObject::Create(name);
  object.KeepAcrossScenes();
  PoolMark& mark = object.Add<PoolMark>(name);
  if (pool.equip) Guarded("template", [&] { pool.equip(object); });
  mark.scale = object.Scale();
  mark.position = object.Position();
  return object;
}

void ObjectPools::Fill(std::string_view name, int count) {
  Pool& pool = pools_[std::string(name)];
  while (int(pool.idle.size()) < count) {
    SceneObject& object = Make(name, pool);
    object.SetActive(false);
    pool.idle.push_back(&object);
  }
}

SceneObject& ObjectPools::Acquire(std::string_view name, SceneObject* parent) {
  if (!HasTemplate(name)) LogError("no template is called " + std::string(name));
  Pool& pool = pools_[std::string(name)];
  SceneObject* object = nullptr;
  if (pool.idle.empty()) {
    object = &Make(name, pool);
  } else {
    object = pool.idle.back();
    pool.idle.pop_back();
  }
  object->Get<PoolMark>()->isOut = true;
  if (parent) object->SetParent(parent);
  object->SetActive(true);
  return *object;
}

void ObjectPools::Reset(SceneObject& object) {
  for (size_t i = 0; i < object.components_.size(); ++i) {
    Component& component = *object.components_[i];
    Guarded("component", [&] { component.OnReturnToPool(); });
    component.ForgetHandles();
  }
  object.ForgetHandles();
  for (size_t i = 0; i < object.children_.size(); ++i) {
    // A child that was acquired separately is also released separately.
    const PoolMark* mark = object.children_[i]->Get<PoolMark>();
    if (!mark || !mark->isOut) Reset(*object.children_[i]);
  }
}

void ObjectPools::Release(SceneObject& object) {
  PoolMark* mark = object.Get<PoolMark>();
  if (!mark) return object.Destroy();
  if (!mark->isOut) return;
  mark->isOut = false;
  object.SetActive(false);
  Reset(object);
  object.SetParent(nullptr);
  object.SetScale(mark->scale);
  object.SetPosition(mark->position);
  object.SetRotation(0);
  object.SetOpacity(1);
  Pool& pool = pools_[mark->poolName];
  if (pool.idle.size() < kMaxIdle) {
    pool.idle.push_back(&object);
  } else {
    object.Destroy();
  }
}

size_t ObjectPools::IdleCount(std::string_view name) const {
  const auto found = pools_.find(name);
  return found == pools_.end() ? 0 : found->second.idle.size();
}

}  // namespace Tessera
