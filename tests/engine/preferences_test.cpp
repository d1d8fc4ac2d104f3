#include "engine/preferences.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/files.h"

namespace Tessera {
namespace {

TEST(PreferencesTest, ADamagedFileIsReplacedByTheCopyFromTheLastStart) {
  const auto folder =
      std::filesystem::temp_directory_path() / ("larkspire-preferences-" + std::to_string(getpid()));
  const auto file = folder / "preferences.json";
  Preferences(file).SetText("DeviceId", "phone");
  for (const char* damage : {"", "{\"DeviceId\":\"ph"}) {
    EXPECT_EQ(Preferences(file).GetText("DeviceId"), "phone");
    WriteFileSafely(file, damage);
    EXPECT_EQ(Preferences(file).GetText("DeviceId"), "phone") << damage;
    Preferences(file).SetText("Language", damage);  // repairs the file
  }
  std::filesystem::remove_all(folder);
}

}  // namespace
}  // namespace Tessera
