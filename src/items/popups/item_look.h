// How an item looks in a slot: its picture, the frame of its grade and, for equipment and partners' weapons,
// its stars.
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
// With a frame of its grade's own.
void ShowFramedItem(std::string_view itemKey, Image& background, Image& icon, Image& frame);
// For the windows of notices and questions. What a draw may bring has its chance instead of an amount.
ShownThing ThingOf(std::string_view itemKey, std::string amount);
std::vector<ShownThing> ThingsOf(const ItemList& items);  // equal ones together
std::vector<ShownThing> ThingsOf(const Price& price);
// The picture behind an item, from a series that is numbered by grade: "Kit/Tile_" or "Kit/Stage_".
std::string GradeGround(std::string_view series, std::string_view itemKey);
// A pack looks like its first item.
void ShowPackLook(std::string_view packKey, Image& icon, Image& background, Text& amount);

}  // namespace Tessera
