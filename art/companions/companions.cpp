#include "art/catalogue.h"

namespace Tessera::Art {

void AddCompanions(Catalogue&) {}

}  // namespace Tessera::Art
