// Finds what ships with the game by its path. A picture is known by its path everywhere: widgets and
// renderers take it as text, and an empty one shows nothing.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

namespace ResourceLoadSystem {
// The picture's own path; empty when there is no such picture.
std::string OnLoad(std::string_view path);
}  // namespace ResourceLoadSystem

namespace GetSprite {

std::string Path(std::string_view path);

}  // namespace GetSprite

}  // namespace Tessera
