// Purchases in the app store: the products with their prices, buying, and the purchases that still have to be
// delivered. A purchase stays open until the game finishes it, so a paid one can still be delivered after a
// restart. Some purchases, such as a child's, first wait for an approval.
#pragma once

#include <string>
#include <vector>

#include "services/answer.h"

namespace Tessera {

class ServiceLink;

struct StoreProduct {
  std::string Id;
  int Price = 0;          // in hundredths of the currency
  std::string Currency;   // ISO 4217
  std::string PriceText;  // such as "$4.99"; if empty, the game shows the price in its tables
};

struct StorePurchase {
  std::string ProductId;
  std::string Token;       // identifies the purchase
  std::string Payload;     // as passed to Purchase
  std::string Json;        // orderId, packageName, productId, purchaseTime, purchaseState, purchaseToken, ...
  std::string Signature;   // of Json; for Apple's App Store, the receipt data
  bool IsWaiting = false;  // for an approval; until then nothing is paid
};

class StoreClient {
 public:
  explicit StoreClient(ServiceLink& link) : link_(link) {}

  // Answers with those of the requested products that the app store offers.
  void GetProducts(std::vector<std::string> ids, OnAnswer<std::vector<StoreProduct>> done);
  // Answers NoRecord if the player cancelled. If the connection fails, the purchase may still have succeeded;
  // GetUnfinishedPurchases then returns it.
  void Purchase(std::string productId, std::string payload, OnAnswer<StorePurchase> done);
  // Answers with the purchases that are paid but not finished, and those that wait for an approval.
  void GetUnfinishedPurchases(OnAnswer<std::vector<StorePurchase>> done);
  void FinishPurchase(std::string token, OnAnswer<Accepted> done = {});

 private:
  ServiceLink& link_;
};

// The running game's client.
StoreClient& GameStore();

}  // namespace Tessera
