#include "art/catalogue.h"

namespace Tessera::Art {

void AddItems(Catalogue&) {}

}  // namespace Tessera::Art
