#include "places.h"

#include <cstdlib>
#include <ctime>

namespace Tessera {

const std::string kSourceFolder = LARKSPIRE_SOURCE;
const std::string kContentFolder = LARKSPIRE_CONTENT;

namespace {

// Players' evenings begin at the same hour on every machine, and at another than the server's.
[[maybe_unused]] const bool isInKorea = [] {
  setenv("TZ", "KST-9", 1);
  tzset();
  return true;
}();

}  // namespace

}  // namespace Tessera
