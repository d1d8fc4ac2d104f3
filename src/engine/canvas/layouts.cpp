#include "engine/canvas/layouts.h"

#include "engine/log.h"

namespace Tessera {

namespace {
Layouts::Builder builder;
}

void Layouts::SetBuilder(Builder newBuilder) {
  builder = std::move(newBuilder);
}

bool Layouts::HasBuilder() {
  return bool(builder);
}

SceneObject& Layouts::Create(std::string_view name, SceneObject* parent) {
  SceneObject& root = SceneObject::Create(name, parent);
  if (builder) Guarded("layout", [&] { builder(name, root); });
  return root;
}

}  // namespace Tessera
