// Checks that each layer includes only itself and the layers below it. Services may also include
// core/encoding. Within the engine, only qt_private may include Qt's private headers.
#include <gtest/gtest.h>

#include <regex>

#include "engine/files.h"
#include "places.h"

namespace Tessera {
namespace {

TEST(Layers, IncludeOnlyLowerLayers) {
  const std::string features =
      "account|stats|battle|skills|mainscreen|items|growth|companions|quests|social|contents|shop|events";
  const struct {
    std::string folders, mayNotInclude;
  } rules[] = {
      {"engine", "services|core|game|" + features},
      {"engine(?!/qt_private)", "private|rhi"},  // changes to Qt's private API may break only one folder
      {"services", "core/(?!encoding)|game|" + features},
      {"core", "game|" + features},
      {features, "game"},
  };
  for (const auto& rule : rules) {
    const std::regex folder("(" + rule.folders + ")/.*"),
        include("#include [\"<](" + rule.mayNotInclude + ")/.*");
    for (const auto& file : std::filesystem::recursive_directory_iterator(kSourceFolder + "/src")) {
      const std::string name = file.path().lexically_relative(kSourceFolder + "/src").string();
      if (!file.is_regular_file() || !std::regex_match(name, folder)) continue;
      const std::string text = ReadFile(file.path()).value_or("");
      std::smatch found;
      if (std::regex_search(text, found, include)) ADD_FAILURE() << name << " mustn't have " << found.str();
    }
  }
}

}  // namespace
}  // namespace Tessera
