#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

void AddSpeakers(Catalogue& catalogue);

}  // namespace Tessera::Art
