#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

void AddPets(Catalogue& catalogue);

}  // namespace Tessera::Art
