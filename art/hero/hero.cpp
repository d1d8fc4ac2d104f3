#include "art/catalogue.h"

namespace Tessera::Art {

void AddHero(Catalogue&) {}

}  // namespace Tessera::Art
