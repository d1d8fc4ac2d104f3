// Pictures that are no items: menu buttons, places, grades and frames, families, ranks and the
// pieces of the game's small games. Each call puts one group on the list.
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
