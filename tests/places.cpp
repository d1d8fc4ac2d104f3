#include "places.h"

namespace Tessera {

const std::string kSourceFolder = LARKSPIRE_SOURCE;
const std::string kContentFolder = LARKSPIRE_CONTENT;

}  // namespace Tessera
