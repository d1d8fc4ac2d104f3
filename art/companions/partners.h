#pragma once

#include "art/hero/figure.h"

namespace Tessera::Art {

// Partners are numbered from 0.
inline constexpr int kPartners = 40;
const Outfit& PartnerOutfit(int which);

void AddPartners(Catalogue& catalogue);

}  // namespace Tessera::Art
