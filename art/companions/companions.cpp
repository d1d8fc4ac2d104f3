#include "art/catalogue.h"
#include "art/companions/fairies.h"
#include "art/companions/pets.h"

namespace Tessera::Art {

void AddCompanions(Catalogue& catalogue) {
  AddFairies(catalogue);
  AddPets(catalogue);
}

}  // namespace Tessera::Art
