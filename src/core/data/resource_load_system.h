// Finds pictures by path. Widgets and renderers take the path as text; an empty one shows nothing.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

namespace ResourceLoadSystem {
// The picture's path without a prefix such as "Resources/". Empty if there is no such picture.
std::string OnLoad(std::string_view path);
}  // namespace ResourceLoadSystem

namespace GetSprite {

std::string Path(std::string_view path);

}  // namespace GetSprite

}  // namespace Tessera
