#include "places.h"

#include <cstdlib>
#include <ctime>

namespace Tessera {

const std::string kSourceFolder = LARKSPIRE_SOURCE;
const std::string kContentFolder = LARKSPIRE_CONTENT;

namespace {

// Makes the tests independent of the desktop on which they run: players read English, windows aren't scaled,
// and the time zone is always UTC+9. The server uses UTC.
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
