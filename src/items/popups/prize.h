// What a wheel or a board has just given: it jumps into the middle of the screen, out of the layout's
// KitPrize, and its lines follow at the side.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "items/item_records.h"

namespace Tessera {

// `icon` in place of the first item's own picture.
void ShowPrize(UIBase& screen, const ItemList& won, std::string_view icon = "");
void HidePrize(UIBase& screen);

}  // namespace Tessera
