// What is sold for money, by the product under which the stores know it, and how each kind reaches the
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
  // Gives them, into the player's documents alone: whoever calls it saves. Tells the player what he got.
  void (*deliver)(std::string_view key);
};

// By the product's id on any market, for an account may be played on several. Nothing when no row sells it.
std::optional<SoldGoods> FindGoods(std::string_view productId);

// All products of the App Store, by their ids.
std::vector<std::string> AppStoreProducts();
// Those of every market with their prices, for the local store. It leaves their text to the game, which knows
// the language.
std::vector<StoreProduct> ProductsForLocalStore();

// Records the purchase of a package and sends its goods, also one that costs no money. Whoever calls it
// saves.
void DeliverPackage(std::string_view shopKey);

namespace PurchaseQuickSendSystem {
// Gives the goods of a package at once instead of by mail.
void OnSendQuickPackage(std::string_view shopKey);
}  // namespace PurchaseQuickSendSystem

}  // namespace Tessera
