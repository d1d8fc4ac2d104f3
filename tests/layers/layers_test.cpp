// Which part of the house may include which: arrows run down.
#include <gtest/gtest.h>

#include <regex>

#include "engine/files.h"
#include "places.h"

namespace Tessera {
namespace {

TEST(Layers, IncludeOnlyWhatLiesBelow) {
  const std::string features =
      "account|stats|battle|skills|mainscreen|items|growth|companions|quests|social|contents|shop|events";
  const struct {
    std::string folders, mayNotInclude;
  } rules[] = {
      {"engine", "services|core|game|" + features},
      {"engine(?!/qt_private)", "private|rhi"},  // what Qt changes with each version breaks one folder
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
      if (std::regex_search(text, found, include)) ADD_FAILURE() << name << " has " << found.str();
    }
  }
}

}  // namespace
}  // namespace Tessera
