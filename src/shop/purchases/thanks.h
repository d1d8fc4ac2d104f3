// Thanks the player for what he got in the shop, once for all that comes together. A fight that counts isn't
// disturbed.
#pragma once

#include "items/item_records.h"

namespace Tessera {

void ThankForMail(const ItemList& goods);
// Of a monthly package: he has them already.
void ThankForTodaysShare(const ItemList& goods);

}  // namespace Tessera
