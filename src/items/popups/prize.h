// Shows what the player has won on a wheel or a board. The layout's KitPrize drops the first item into the
// middle of the wheel or board, and small notices list all items.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "items/item_records.h"

namespace Tessera {

// `icon` replaces the picture of the first item.
void ShowPrize(UIBase& screen, const ItemList& won, std::string_view icon = "");
void HidePrize(UIBase& screen);

}  // namespace Tessera
