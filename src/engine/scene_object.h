// Everything in a scene: units, drops, effects and the widgets of screens. An object has a place in a tree, a
// set of tags and components that give it behaviour.
#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

class ObjectView;

class SceneObject final : public Tracked {
 public:
  // Creates an object at the end of `parent`'s children, or at the root of the running scene.
  static SceneObject& Create(std::string_view name, SceneObject* parent = nullptr);
  ~SceneObject();

  const std::string& Name() const { return name_; }
  // No other object has this id. A pooled object keeps it in every use.
  int InstanceId() const { return instanceId_; }

  void AddTag(std::string_view tag);
  bool HasTag(std::string_view tag) const;

  // Removes the object and everything below it at the end of the frame. Until then it stays in the tree.
  void Destroy();
  bool IsBeingDestroyed() const { return isBeingDestroyed_; }
  // Keeps the object when the scene changes, as long as it is at the root.
  void KeepAcrossScenes() { isKept_ = true; }

  // --- Activity: an object is active only while all its parents are active, too

  void SetActive(bool isActive);
  bool IsActiveSelf() const { return isActiveSelf_; }
  bool IsActive() const { return isActive_; }

  // --- The tree

  SceneObject* Parent() const { return parent_; }
  const std::vector<SceneObject*>& Children() const { return children_; }
  // Moves the object to the end of `parent`'s children, or to the root if `parent` is nullptr. Position(),
  // which is relative to the parent, stays the same.
  void SetParent(SceneObject* parent);
  int SiblingIndex() const;
  void SetSiblingIndex(int index);
  void SetAsFirstSibling() { SetSiblingIndex(0); }
  void SetAsLastSibling();
  // The first object of that name below this one, depth first, inactive ones included.
  SceneObject* FindChild(std::string_view name) const;

  // --- Position, size and look, relative to the parent

  // In the world, the position is in world units. On a screen, it is in canvas pixels, relative to the place
  // that the layout gives the widget.
  Vec2 Position() const { return position_; }
  void SetPosition(Vec2 position);
  Vec2 WorldPosition() const;
  void SetWorldPosition(Vec2 position);
  Vec2 Scale() const { return scale_; }
  void SetScale(Vec2 scale);
  void SetScale(double scale) { SetScale({scale, scale}); }
  Vec2 WorldScale() const;
  double Rotation() const { return rotation_; }
  void SetRotation(double degrees);
  // Fades the object with everything below it.
  double Opacity() const { return opacity_; }
  void SetOpacity(double opacity);

  // Hides a widget without deactivating it, so the code that opens and closes it isn't affected. A veiled
  // widget can't be tapped.
  void SetVeiled(bool isVeiled);
  bool IsVeiled() const { return isVeiled_; }

  // --- Components

  template <class T, class... Arguments>
  T& Add(Arguments&&... arguments);
  // The first component of the type, or nullptr.
  template <class T>
  T* Get() const;
  template <class T>
  T* GetInChildren() const;  // this object first, then depth first, inactive ones included
  template <class T>
  T* GetInParents() const;  // this object first

  // Whether any component overrides OnTriggerEnter. RaiseTriggerEnter calls these components.
  bool HandlesContacts() const { return hearsContacts_; }
  void RaiseTriggerEnter(Collider& other);

  ObjectView* View() const { return view_.get(); }
  void SetView(std::unique_ptr<ObjectView> view);

 private:
  friend class Scene;
  friend class ObjectPools;
  explicit SceneObject(std::string_view name);
  void Attach(std::unique_ptr<Component> component, Component::Calls calls);
  void RefreshActive();
  void Changed();

  std::string name_;
  int instanceId_;
  std::vector<std::string> tags_;
  bool isActiveSelf_ = true;
  bool isActive_ = true;
  bool isKept_ = false;
  bool isBeingDestroyed_ = false;
  bool isVeiled_ = false;
  bool hearsContacts_ = false;
  Vec2 position_;
  Vec2 scale_{1, 1};
  double rotation_ = 0;
  double opacity_ = 1;
  SceneObject* parent_ = nullptr;
  std::vector<SceneObject*> children_;
  std::vector<std::unique_ptr<Component>> components_;
  std::unique_ptr<ObjectView> view_;
};

// --- Templates of the declarations above

template <class T, class... Arguments>
T& SceneObject::Add(Arguments&&... arguments) {
  // If T doesn't override an operation, the pointer to it still has the type of a member of Component.
  constexpr Component::Calls calls{
      !std::is_same_v<decltype(&T::OnStart), void (Component::*)()>,
      !std::is_same_v<decltype(&T::OnUpdate), void (Component::*)(double)>,
      !std::is_same_v<decltype(&T::OnPhysicsStep), void (Component::*)(double)>,
      !std::is_same_v<decltype(&T::OnTriggerEnter), void (Component::*)(Collider&)>};
  auto component = std::make_unique<T>(std::forward<Arguments>(arguments)...);
  T& result = *component;
  Attach(std::move(component), calls);
  return result;
}

template <class T>
T* SceneObject::Get() const {
  for (const auto& component : components_)
    if (T* found = dynamic_cast<T*>(component.get())) return found;
  return nullptr;
}

template <class T>
T* SceneObject::GetInChildren() const {
  if (T* found = Get<T>()) return found;
  for (const SceneObject* child : children_)
    if (T* found = child->GetInChildren<T>()) return found;
  return nullptr;
}

template <class T>
T* SceneObject::GetInParents() const {
  for (const SceneObject* object = this; object; object = object->parent_)
    if (T* found = object->Get<T>()) return found;
  return nullptr;
}

}  // namespace Tessera
