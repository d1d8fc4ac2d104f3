// Purchases: the products with their prices, buying, and the purchases that still have to be delivered. A
// purchase stays open until the game finishes it, so one that was paid for is delivered at the next start at
// the latest. Some wait for an approval first, as a child's do.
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
  std::string PriceText;  // as players read it; blank when the store leaves that to the game
};

struct StorePurchase {
  std::string ProductId;
  std::string Token;       // names the purchase
  std::string Payload;     // as it was given with the purchase
  std::string Json;        // orderId, packageName, productId, purchaseTime, purchaseState, purchaseToken, ...
  std::string Signature;   // with Json what the back end validates; alone the App Store's receipt data
  bool IsWaiting = false;  // for an approval; until then nothing is paid
};

class StoreClient {
 public:
  explicit StoreClient(ServiceLink& link) : link_(link) {}

  // Those of the asked products that the store offers.
  void GetProducts(std::vector<std::string> ids, OnAnswer<std::vector<StoreProduct>> done);
  // No record means that the player cancelled. When the connection fails, the purchase may still have gone
  // through: it is then among the unfinished ones.
  void Purchase(std::string productId, std::string payload, OnAnswer<StorePurchase> done);
  // Those that are paid, and those that wait for an approval.
  void GetUnfinishedPurchases(OnAnswer<std::vector<StorePurchase>> done);
  void FinishPurchase(std::string token, OnAnswer<Accepted> done = {});

 private:
  ServiceLink& link_;
};

// Of the running game.
StoreClient& GameStore();

}  // namespace Tessera
