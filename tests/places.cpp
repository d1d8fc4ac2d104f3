#include "places.h"

#include <cstdlib>
#include <ctime>

namespace Tessera {

const std::string kSourceFolder = LARKSPIRE_SOURCE;
const std::string kContentFolder = LARKSPIRE_CONTENT;

namespace {

// Whatever desktop the tests run on: players read English, a window has as many pixels as it is told, and
// evenings begin at the same hour, another than the server's.
[[maybe_unused]] const bool isOnItsOwnDesktop = [] {
  setenv("LC_ALL", "C.UTF-8", 1);
  for (const char* name : {"LANGUAGE", "QT_SCALE_FACTOR", "QT_SCREEN_SCALE_FACTORS", "QT_FONT_DPI"})
    unsetenv(name);
  setenv("TZ", "KST-9", 1);
  tzset();
  return true;
}();

}  // namespace

}  // namespace Tessera
