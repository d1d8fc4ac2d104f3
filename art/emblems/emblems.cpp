#include "art/emblems/emblems.h"

namespace Tessera::Art {

void AddEmblems(Catalogue& catalogue) {
  AddMenuIcons(catalogue);
  AddGrades(catalogue);
  AddFamilies(catalogue);
  AddAbilities(catalogue);
  AddGamePieces(catalogue);
  AddHiddenGift(catalogue);
}

}  // namespace Tessera::Art
