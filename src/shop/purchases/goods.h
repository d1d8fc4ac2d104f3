// Everything that is sold for money, found by the product id of a store, and how it is delivered to the
// player.
#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "services/store_client.h"

namespace Tessera {

struct SoldGoods {
  std::string key;
  // Adds the goods to the player's documents and tells him about them. The caller has to save.
  void (*deliver)(std::string_view key);
};

// Accepts product ids of every market, because an account may be played on several. Returns nullopt if no row
// sells the product.
std::optional<SoldGoods> FindGoods(std::string_view productId);

// The ids of all products in the App Store.
std::vector<std::string> AppStoreProducts();
// The products of all markets with their prices, for the local service that takes the place of the real
// stores. The price texts are empty, because only the game knows the player's language.
std::vector<StoreProduct> ProductsForLocalStore();

// Records the purchase of a package, even of a free one, and gives the goods, usually by mail. The caller has
// to save.
void DeliverPackage(std::string_view shopKey);

namespace PurchaseQuickSendSystem {
// Gives the goods of a package at once instead of by mail.
void OnSendQuickPackage(std::string_view shopKey);
}  // namespace PurchaseQuickSendSystem

}  // namespace Tessera
