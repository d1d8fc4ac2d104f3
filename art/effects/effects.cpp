#include "art/catalogue.h"

namespace Tessera::Art {

void AddEffects(Catalogue&) {}

}  // namespace Tessera::Art
