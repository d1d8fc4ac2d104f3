#include "engine/canvas/layouts.h"

#include <utility>

#include "engine/log.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {
Layouts::Builder builder;
}

Layouts::Builder Layouts::SetBuilder(Builder newBuilder) {
  return std::exchange(builder, std::move(newBuilder));
}

SceneObject& Layouts::Create(std::string_view name, SceneObject* parent, bool isActive) {
  SceneObject& root = SceneObject::Create(name, parent);
  root.SetActive(isActive);
  if (builder) Guarded("layout", [&] { builder(name, root); });
  return root;
}

}  // namespace Tessera
