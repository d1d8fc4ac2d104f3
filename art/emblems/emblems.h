// Icons of menu buttons, places, grades, families and abilities, and the pictures of single screens, such as
// the wheels. Each function adds one group to the catalogue.
#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

void AddMenuIcons(Catalogue& catalogue);
void AddGrades(Catalogue& catalogue);
void AddFamilies(Catalogue& catalogue);
void AddAbilities(Catalogue& catalogue);
void AddGamePieces(Catalogue& catalogue);
void AddHiddenGift(Catalogue& catalogue);

}  // namespace Tessera::Art
