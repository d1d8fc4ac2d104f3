#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

// The forty monsters that have grown up and end the ordinary stages, as "Monster/<name>/Grown".
void AddGrownMonsters(Catalogue& catalogue);
bool GrowsUp(const QString& monster);

}  // namespace Tessera::Art
