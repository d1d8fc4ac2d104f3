// Prices as the player reads them: the store's own text, or the table's price in the money of his language.
#pragma once

#include <string>
#include <string_view>

#include "services/store_client.h"
#include "shop/shop_table.h"

namespace Tessera {

namespace PurchasePriceTextSystem {
std::string GetPriceText(const PriceTag& tag);
std::string GetPurchaseButtonText(const PriceTag& tag);  // of the attendance pass: a table's price in words
std::string GetShopPriceText(std::string_view shopKey);  // blank for an unknown key

// Asks the market's store for its products. Nothing can be bought before it has answered.
void OnLoadProducts();
bool IsStoreReady();
// Blank for one that the store doesn't have.
StoreProduct GetProduct(std::string_view productId);
}  // namespace PurchasePriceTextSystem

}  // namespace Tessera
