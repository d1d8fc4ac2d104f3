#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

void AddBosses(Catalogue& catalogue);

}  // namespace Tessera::Art
