#include "engine/scene_object.h"

#include <algorithm>
#include <utility>

#include "engine/log.h"
#include "engine/object_view.h"
#include "engine/scene.h"

namespace Tessera {

bool Component::IsActive() const {
  return object_->IsActive();
}

void Component::SetActive(bool isActive) {
  object_->SetActive(isActive);
}

SceneObject::SceneObject(std::string_view name) : name_(name), instanceId_(++GameScene().lastInstanceId_) {
  ++GameScene().objectCount_;
}

SceneObject::~SceneObject() {
  --GameScene().objectCount_;
}

SceneObject& SceneObject::Create(std::string_view name, SceneObject* parent) {
  auto* object = new SceneObject(name);
  GameScene().roots_.push_back(object);
  if (parent) object->SetParent(parent);
  return *object;
}

void SceneObject::AddTag(std::string_view tag) {
  if (!HasTag(tag)) tags_.emplace_back(tag);
}

bool SceneObject::HasTag(std::string_view tag) const {
  return std::ranges::find(tags_, tag) != tags_.end();
}

void SceneObject::Destroy() {
  if (std::exchange(isBeingDestroyed_, true)) return;
  GameScene().destroyed_.push_back(this);
}

void SceneObject::SetActive(bool isActive) {
  if (isActiveSelf_ == isActive) return;
  isActiveSelf_ = isActive;
  RefreshActive();
  Changed();
}

void SceneObject::RefreshActive() {
  const bool isActive = isActiveSelf_ && (!parent_ || parent_->isActive_);
  if (isActive == isActive_) return;
  isActive_ = isActive;
  // By index, because the called component may add others or change the tree.
  for (size_t i = 0; i < components_.size() && isActive_ == isActive; ++i) {
    Component& component = *components_[i];
    Guarded("component", [&] { isActive ? component.OnEnable() : component.OnDisable(); });
  }
  for (size_t i = 0; i < children_.size(); ++i) children_[i]->RefreshActive();
}

void SceneObject::SetParent(SceneObject* parent) {
  for (const SceneObject* above = parent; above; above = above->parent_)
    if (above == this) return LogError("an object can't be put below itself: " + name_);
  std::erase(parent_ ? parent_->children_ : GameScene().roots_, this);
  parent_ = parent;
  (parent_ ? parent_->children_ : GameScene().roots_).push_back(this);
  RefreshActive();
  if (view_) view_->OnTreeChanged(*this);
}

int SceneObject::SiblingIndex() const {
  const auto& siblings = parent_ ? parent_->children_ : GameScene().roots_;
  return int(std::ranges::find(siblings, this) - siblings.begin());
}

void SceneObject::SetSiblingIndex(int index) {
  auto& siblings = parent_ ? parent_->children_ : GameScene().roots_;
  std::erase(siblings, this);
  siblings.insert(siblings.begin() + std::clamp(index, 0, int(siblings.size())), this);
  if (view_) view_->OnTreeChanged(*this);
}

void SceneObject::SetAsLastSibling() {
  SetSiblingIndex(int((parent_ ? parent_->children_ : GameScene().roots_).size()));
}

SceneObject* SceneObject::FindChild(std::string_view name) const {
  for (SceneObject* child : children_) {
    if (child->name_ == name) return child;
    if (SceneObject* found = child->FindChild(name)) return found;
  }
  return nullptr;
}

void SceneObject::Changed() {
  if (view_) view_->OnChanged(*this);
}

void SceneObject::SetPosition(Vec2 position) {
  position_ = position;
  Changed();
}

Vec2 SceneObject::WorldPosition() const {
  if (!parent_) return position_;
  const Vec2 scale = parent_->WorldScale();
  return parent_->WorldPosition() + Vec2{position_.x * scale.x, position_.y * scale.y};
}

void SceneObject::SetWorldPosition(Vec2 position) {
  if (!parent_) return SetPosition(position);
  const Vec2 scale = parent_->WorldScale();
  const Vec2 way = position - parent_->WorldPosition();
  SetPosition({scale.x != 0 ? way.x / scale.x : 0, scale.y != 0 ? way.y / scale.y : 0});
}

void SceneObject::SetScale(Vec2 scale) {
  scale_ = scale;
  Changed();
}

Vec2 SceneObject::WorldScale() const {
  if (!parent_) return scale_;
  const Vec2 above = parent_->WorldScale();
  return {above.x * scale_.x, above.y * scale_.y};
}

void SceneObject::SetRotation(double degrees) {
  rotation_ = degrees;
  Changed();
}

void SceneObject::SetOpacity(double opacity) {
  opacity_ = opacity;
  Changed();
}

void SceneObject::SetVeiled(bool isVeiled) {
  if (std::exchange(isVeiled_, isVeiled) != isVeiled) Changed();
}

void SceneObject::Attach(std::unique_ptr<Component> component, Component::Calls calls) {
  Component& added = *component;
  added.object_ = this;
  added.calls_ = calls;
  components_.push_back(std::move(component));
  Scene& scene = GameScene();
  if (calls.start) scene.toStart_.push_back(&added);
  if (calls.update) scene.updated_.push_back(&added);
  if (calls.physicsStep) scene.stepped_.push_back(&added);
  if (calls.triggerEnter) hearsContacts_ = true;
  Guarded("component", [&] { added.OnAwake(); });
  if (isActive_) Guarded("component", [&] { added.OnEnable(); });
}

void SceneObject::SetView(std::unique_ptr<ObjectView> view) {
  view_ = std::move(view);
}

void SceneObject::RaiseTriggerEnter(Collider& other) {
  for (size_t i = 0; i < components_.size(); ++i) {
    Component& component = *components_[i];
    if (component.calls_.triggerEnter) Guarded("component", [&] { component.OnTriggerEnter(other); });
  }
}

}  // namespace Tessera
