// Purchases: the products with their prices, buying, and the purchases that still have to be delivered. A
// purchase stays open until the game finishes it, so one that was paid for is delivered at the next start at
// the latest.
#pragma once

#include <string>
#include <vector>

#include "services/answer.h"

namespace Tessera {

class ServiceLink;

// A product of the local shop.
struct StoreProduct {
  std::string Id;
  int Price = 0;          // in hundredths of the currency
  std::string Currency;   // ISO 4217
  std::string PriceText;  // as players read it
};

struct StorePurchase {
  std::string ProductId;
  std::string Token;      // names the purchase
  std::string Json;       // orderId, packageName, productId, purchaseTime, purchaseState, purchaseToken
  std::string Signature;  // with Json what the back end validates; alone the App Store's receipt data
};

class StoreClient {
 public:
  explicit StoreClient(ServiceLink& link) : link_(link) {}

  // Those of the asked products that the store offers.
  void GetProducts(std::vector<std::string> ids, OnAnswer<std::vector<StoreProduct>> done);
  // No record means that the player cancelled. After a failure the purchase may still have gone through: it
  // is then among the unfinished ones.
  void Purchase(std::string productId, OnAnswer<StorePurchase> done);
  void GetUnfinishedPurchases(OnAnswer<std::vector<StorePurchase>> done);
  void FinishPurchase(std::string token, OnAnswer<Accepted> done = {});

 private:
  ServiceLink& link_;
};

// Of the running game.
StoreClient& GameStore();

}  // namespace Tessera
