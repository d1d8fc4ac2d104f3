#include "art/catalogue.h"

namespace Tessera::Art {

void AddMaps(Catalogue&) {}

}  // namespace Tessera::Art
