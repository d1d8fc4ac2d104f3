#include "art/catalogue.h"
#include "art/companions/fairies.h"
#include "art/companions/partners.h"
#include "art/companions/pets.h"
#include "art/companions/speakers.h"

namespace Tessera::Art {

void AddCompanions(Catalogue& catalogue) {
  AddFairies(catalogue);
  AddPartners(catalogue);
  AddPets(catalogue);
  AddSpeakers(catalogue);
}

}  // namespace Tessera::Art
