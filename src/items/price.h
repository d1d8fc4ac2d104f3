// Prices, and functions to check, pay and show them:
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

// Returns what is missing to pay the price, for ButtonExtension::OnSetNeed.
Missing MissingFor(const Price& price, std::string_view missingKey = "Lang_Default_UI_Not_Enough_Goods");
Missing MissingFor(const ItemList& recipe);  // an empty recipe can't be paid: its key is unknown
// Returns whether the player can pay. If not, shows what is missing and stops a held button.
bool CanPayAndNotice(const Price& price, std::string_view missingKey = "Lang_Default_UI_Not_Enough_Goods");
// Takes the price and returns true. If the player can't pay, does the same as CanPayAndNotice.
bool Pay(const Price& price, std::string_view missingKey = "Lang_Default_UI_Not_Enough_Goods");

void ShowPrice(const Price& price, Text& amount, Image& icon);

}  // namespace Tessera
