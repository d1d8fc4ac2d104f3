// What something costs, and paying it:
//
//   if (!Pay({"Item_Diamond", 500}, "Lang_Default_UI_Not_Enough_Diamond")) return;
#pragma once

#include <cstdint>
#include <string_view>

#include "core/screens/button_needs.h"
#include "items/item_records.h"

namespace Tessera {

struct Price {
  std::string_view ItemKey;
  int64_t Amount;
};

// For the need of a button.
Missing MissingFor(const Price& price, std::string_view missingKey = "Lang_Default_UI_Not_Enough_Goods");
Missing MissingFor(const ItemList& recipe);  // an unknown one is empty, and can't be paid
// Who can't pay hears what is missing, and a held button rests.
bool CanPayAndNotice(const Price& price, std::string_view missingKey = "Lang_Default_UI_Not_Enough_Goods");
// The same, and takes the price once it is there.
bool Pay(const Price& price, std::string_view missingKey = "Lang_Default_UI_Not_Enough_Goods");

void ShowPrice(const Price& price, Text& amount, Image& icon);

}  // namespace Tessera
