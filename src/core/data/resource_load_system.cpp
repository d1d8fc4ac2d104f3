#include "core/data/resource_load_system.h"

#include "engine/view/picture.h"

namespace Tessera {

std::string ResourceLoadSystem::OnLoad(std::string_view path) {
  const Picture* picture = GamePictures().Find(path);
  return picture ? picture->name : "";
}

namespace GetSprite {

std::string Path(std::string_view path) {
  return ResourceLoadSystem::OnLoad(path);
}

}  // namespace GetSprite

}  // namespace Tessera
