#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

void AddFairies(Catalogue& catalogue);

}  // namespace Tessera::Art
