#include "engine/scene.h"

#include <algorithm>

#include "engine/log.h"

namespace Tessera {

Scene::Scene() = default;

Scene::~Scene() {
  Clear(true);
}

SceneObject* Scene::Find(std::string_view name) const {
  for (SceneObject* root : roots_) {
    if (root->name_ == name) return root;
    if (SceneObject* found = root->FindChild(name)) return found;
  }
  return nullptr;
}

void Scene::Clear(bool withKept) {
  // From last to first. Removing one object may take others out of the list, so the index is limited to the
  // objects that are left.
  for (size_t i = roots_.size(); i-- > 0; i = std::min(i, roots_.size()))
    if (withKept || !roots_[i]->isKept_) Remove(*roots_[i]);
}

void Scene::Remove(SceneObject& object) {
  object.isBeingDestroyed_ = true;
  object.SetActive(false);
  while (!object.children_.empty()) Remove(*object.children_.back());
  std::erase(object.parent_ ? object.parent_->children_ : roots_, &object);
  for (auto& component : object.components_) {
    if (component->calls_.start) std::ranges::replace(toStart_, component.get(), nullptr);
    if (component->calls_.update) std::ranges::replace(updated_, component.get(), nullptr);
    if (component->calls_.physicsStep) std::ranges::replace(stepped_, component.get(), nullptr);
  }
  delete &object;
}

void Scene::RemoveDestroyed() {
  // By index, because removing one object may add others to the list.
  for (size_t i = 0; i < destroyed_.size(); ++i)
    if (SceneObject* object = destroyed_[i].Get()) Remove(*object);
  destroyed_.clear();
}

void Scene::RunStarts() {
  // By index, because OnStart may add components to the list. Destroyed components are nullptr in it.
  for (size_t i = 0; i < toStart_.size(); ++i) {
    Component* component = toStart_[i];
    if (!component || !component->IsActive()) continue;
    toStart_[i] = nullptr;
    Guarded("component", [&] { component->OnStart(); });
  }
  std::erase(toStart_, nullptr);
}

void Scene::Call(CallList& list, void (Component::*operation)(double), double seconds) {
  const size_t count = list.size();
  for (size_t i = 0; i < count; ++i) {
    Component* component = list[i];
    if (component && component->IsActive()) Guarded("component", [&] { (component->*operation)(seconds); });
  }
  std::erase(list, nullptr);
}

void Scene::RunUpdates(double seconds) {
  Call(updated_, &Component::OnUpdate, seconds);
}

void Scene::RunPhysicsStep(double seconds) {
  Call(stepped_, &Component::OnPhysicsStep, seconds);
}

}  // namespace Tessera
