// The differences between the three markets: product ids, prices, the products on sale, the validation of
// receipts, and notices.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/managers/data_manager.h"
#include "services/store_client.h"
#include "shop/shop_table.h"

namespace Tessera {

struct MarketStore {
  BuildMarketEnum market;
  std::string PriceTag::*productId;
  float PriceTag::*kor, PriceTag::*usd, PriceTag::*jpy, PriceTag::*ntd;
  // Answers with the ids of the products on sale.
  void (*list)(OnAnswer<std::vector<std::string>> done);
  // Validates the receipt, except for ONE store, and answers with the id of the product that was paid.
  void (*validate)(const StorePurchase& purchase, const StoreProduct& product, OnAnswer<std::string> done);
  bool tellsCancelled = false;   // a cancelled purchase is reported to the player as failed
  bool sellsUnlisted = false;    // sells even if its products couldn't be loaded
  bool usesTablePrices = false;  // shows the table's prices, never the store's
  // Keys of notices: the player has to sign in to the store or to update it, or the store hasn't closed a
  // delivered purchase yet. Empty if the market has no such notice.
  std::string_view needLogin = "", needUpdate = "", notConsumed = "";
};

// Returns the market that is set in DataManager::CurrentMarket, or nullptr if none is set.
const MarketStore* CurrentMarketStore();

}  // namespace Tessera
