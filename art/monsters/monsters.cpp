#include "art/catalogue.h"

namespace Tessera::Art {

void AddMonsters(Catalogue&) {}

}  // namespace Tessera::Art
