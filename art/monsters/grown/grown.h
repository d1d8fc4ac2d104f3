#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

// Adds the pictures "Monster/<name>/Grown": common monsters as the bosses of stages, with hats, tools and
// other large things.
void AddGrownMonsters(Catalogue& catalogue);
bool HasGrownForm(const QString& monster);

}  // namespace Tessera::Art
