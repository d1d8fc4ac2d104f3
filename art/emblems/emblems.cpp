#include "art/catalogue.h"

namespace Tessera::Art {

void AddEmblems(Catalogue&) {}

}  // namespace Tessera::Art
