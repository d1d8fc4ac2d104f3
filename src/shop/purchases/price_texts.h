// Price texts: the store's own text, or the table's price in the currency for the player's language.
#pragma once

#include <string>
#include <string_view>

#include "services/store_client.h"
#include "shop/shop_table.h"

namespace Tessera {

namespace PurchasePriceTextSystem {
std::string GetPriceText(const PriceTag& tag);
// Returns the text of the button that buys the attendance pass: the store's price text, or a sentence with
// the table's price, such as "Buy for $4.99".
std::string GetPurchaseButtonText(const PriceTag& tag);
std::string GetShopPriceText(std::string_view shopKey);  // empty if the key is unknown

// Loads the store's products. Except in ONE store, nothing can be bought before they are loaded.
void OnLoadProducts();
bool IsStoreReady();
// Returns an empty product if the store hasn't sent it.
StoreProduct GetProduct(std::string_view productId);
}  // namespace PurchasePriceTextSystem

}  // namespace Tessera
