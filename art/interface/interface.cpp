#include "art/catalogue.h"

namespace Tessera::Art {

void AddInterface(Catalogue&) {}

}  // namespace Tessera::Art
