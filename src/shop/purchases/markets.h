// Where the three markets differ: how they call the goods, which ones they offer, and who looks at the
// receipts.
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
  // The products to offer.
  void (*list)(OnAnswer<std::vector<std::string>> done);
  // Answers with the product that the receipt pays for.
  void (*validate)(const StorePurchase& purchase, const StoreProduct& product, OnAnswer<std::string> done);
  bool tellsCancelled = false;  // a purchase that the player himself gave up counts as failed
  bool sellsUnlisted = false;   // also while its products can't be read
  // What the player hears when he has to sign in to the store or to update it, and when it doesn't take note
  // that he has his goods. Blank where nothing is said.
  std::string_view needLogin = "", needUpdate = "", notConsumed = "";
};

// Of this build; nullptr while none is set.
const MarketStore* CurrentMarketStore();

}  // namespace Tessera
