#include "engine/resources.h"

#include "engine/files.h"

namespace Tessera {

std::string_view Resources::Plain(std::string_view path) {
  if (path.find_first_not_of(" \t\r\n") == std::string_view::npos) return {};
  for (std::string_view prefix : {"Resources/", "AddressableData/"})
    if (path.starts_with(prefix)) return path.substr(prefix.size());
  return path;
}

std::optional<std::string> Resources::ReadText(std::string_view path) const {
  if (Plain(path).empty()) return std::nullopt;
  return ReadFile(FileOf(path));
}

}  // namespace Tessera
