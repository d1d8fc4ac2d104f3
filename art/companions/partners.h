#pragma once

#include "art/hero/figure.h"

namespace Tessera::Art {

// Partners are numbered from 0 here, but from 1 in their keys: partner 0 is "Item_Partner_001".
inline constexpr int kPartners = 40;
const Outfit& PartnerOutfit(int which);

void AddPartners(Catalogue& catalogue);

}  // namespace Tessera::Art
