#pragma once

#include "art/catalogue.h"
#include "art/hero/bust.h"

namespace Tessera::Art {

void AddSpeakers(Catalogue& catalogue);
// Head and shoulders, as large as a speaker's. The outfit has to stay.
void AddBust(Catalogue& catalogue, const QString& picture, const QString& family, const Outfit& outfit,
             Expression expression);

}  // namespace Tessera::Art
