// Shows an item in a slot: its picture, the background of its grade and, for gear, partners and partners'
// weapons, its stars.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/alert.h"
#include "engine/canvas/widgets.h"
#include "items/item_records.h"
#include "items/price.h"

namespace Tessera {

void ShowItemLook(std::string_view itemKey, Image& icon, Image& background);
void ShowItemLook(std::string_view itemKey, Image& icon, Image& background, Image& stars);
// Shows an item with the frame of its grade, but without stars.
void ShowFramedItem(std::string_view itemKey, Image& background, Image& icon, Image& frame);
// Describe items for the windows of notices and questions. `amount` can also be the chance of getting the
// item.
PopupItem ThingOf(std::string_view itemKey, std::string amount);
std::vector<PopupItem> ThingsOf(const ItemList& items);  // merges equal items
std::vector<PopupItem> ThingsOf(const Price& price);
// Returns the picture behind an item. `series` is the picture's path without the grade, such as "Kit/Tile_".
std::string GradeBackground(std::string_view series, std::string_view itemKey);
// Shows the first item of a pack.
void ShowPackLook(std::string_view packKey, Image& icon, Image& background, Text& amount);

}  // namespace Tessera
