// Thanks the player for what he bought, in one window for all that comes together. Whoever delivers something
// that is sold for money ends with it. A fight that counts isn't disturbed, and nobody has to send it away.
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

// The words say where the goods are; without any they only stand below the others.
void ThankFor(std::string_view wordsKey, const ItemList& goods);

}  // namespace Tessera
