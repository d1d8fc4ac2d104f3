#include "services/store_client.h"

#include <algorithm>

#include "engine/json.h"
#include "services/operator.h"
#include "services/secure_text.h"
#include "services/service_link.h"

namespace Tessera {

namespace {

struct PurchaseJson {
  std::string orderId, packageName = "com.larkspire.game", productId;
  int64_t purchaseTime = 0;  // milliseconds since 1970
  int purchaseState = 0;     // 0: bought
  std::string purchaseToken, developerPayload;
  RECORD_FIELDS(orderId, packageName, productId, purchaseTime, purchaseState, purchaseToken, developerPayload)
};

bool AreApprovalsAwaited(ServiceSession& session) {
  return session.Store()
      .Query("SELECT 1 FROM troubles WHERE request = 'StorePurchase' AND kind = ?",
             int(SimulatedFault::Defer))
      .Next();
}

}  // namespace

void StoreClient::GetProducts(std::vector<std::string> ids, OnAnswer<std::vector<StoreProduct>> done) {
  link_.Send<std::vector<StoreProduct>>("StoreProducts", std::move(done),
                                        [ids = std::move(ids)](auto& session) {
                                          std::vector<StoreProduct> offered;
                                          for (const StoreProduct& product : session.Products())
                                            if (std::find(ids.begin(), ids.end(), product.Id) != ids.end())
                                              offered.push_back(product);
                                          return offered;
                                        });
}

void StoreClient::Purchase(std::string productId, std::string payload, OnAnswer<StorePurchase> done) {
  const auto buy = [id = std::move(productId), payload = std::move(payload)](ServiceSession& session) {
    const auto& products = session.Products();
    if (std::none_of(products.begin(), products.end(), [&](const auto& product) { return product.Id == id; }))
      Refuse(ServiceErrors::kInvalidRequest, "ProductUnavailable", "The store has no such product.");
    const DateTime firstMoment = DateTime::Utc({.year = 1970});
    PurchaseJson json;
    json.orderId = "LOCAL." + SecureHex(6);
    json.productId = id;
    json.purchaseTime = int64_t(SecondsBetween(firstMoment, session.now) * 1000);
    json.purchaseToken = SecureHex(16);
    json.developerPayload = payload;
    const StorePurchase purchase{id,           json.purchaseToken, payload,
                                 ToJson(json), SecureHex(32),      AreApprovalsAwaited(session)};
    session.Store().Run(
        "INSERT INTO purchases(token, identity, product, payload, receipt, signature, is_waiting) "
        "VALUES(?, ?, ?, ?, ?, ?, ?)",
        purchase.Token, session.Identity(), id, payload, purchase.Json, purchase.Signature,
        purchase.IsWaiting);
    return purchase;
  };
  link_.Send<StorePurchase>("StorePurchase", std::move(done), buy);
}

void StoreClient::GetUnfinishedPurchases(OnAnswer<std::vector<StorePurchase>> done) {
  link_.Send<std::vector<StorePurchase>>("StoreUnfinished", std::move(done), [](auto& session) {
    std::vector<StorePurchase> purchases;
    auto rows = session.Store().Query(
        "SELECT product, token, payload, receipt, signature, is_waiting FROM purchases "
        "WHERE identity = ? AND NOT is_finished ORDER BY rowid",
        session.Identity());
    while (rows.Next())
      purchases.push_back(
          {rows.Text(0), rows.Text(1), rows.Text(2), rows.Text(3), rows.Text(4), rows.Whole(5) != 0});
    return purchases;
  });
}

void StoreClient::FinishPurchase(std::string token, OnAnswer<Accepted> done) {
  link_.Send<Accepted>("StoreFinish", std::move(done), [token = std::move(token)](auto& session) {
    if (!session.Store().Run("UPDATE purchases SET is_finished = 1 WHERE token = ? AND identity = ?", token,
                             session.Identity()))
      RefuseWithNoRecord();
    return Accepted();
  });
}

}  // namespace Tessera
