// Finds what ships with the game by its path. A picture is known by its path everywhere: widgets and
// renderers take it as text, and an empty one shows nothing.
#pragma once

#include <string>
#include <string_view>

#include "engine/scene_object.h"

namespace Tessera {

class ResourceLoadSystem : public Component {
 public:
  // The picture's own path; empty when there is no such picture.
  static std::string OnLoad(std::string_view path);
  // A new object made from a layout; nullptr for a blank path.
  static SceneObject* GetSceneObject(std::string_view path);
};

namespace GetSprite {

std::string Path(std::string_view path);

}  // namespace GetSprite

}  // namespace Tessera
