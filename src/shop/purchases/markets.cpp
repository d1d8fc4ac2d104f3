#include "shop/purchases/markets.h"

#include <algorithm>

#include "core/data/setting_sto.h"
#include "services/playfab.h"
#include "shop/purchases/goods.h"

namespace Tessera {

namespace {

template <class T>
Answer<T> Done(T value) {
  return {Outcome::Done, std::move(value), {}};
}

}  // namespace

namespace PurchaseGooglePlayStoreSystem {
void List(OnAnswer<std::vector<std::string>> done) {
  PlayFab().GetCatalogItems(std::move(done));
}
void Validate(const StorePurchase& purchase, const StoreProduct& product, OnAnswer<std::string> done) {
  PlayFab().ValidateGooglePlayPurchase(
      {product.Currency, uint32_t(product.Price), purchase.Json, purchase.Signature}, std::move(done));
}
}  // namespace PurchaseGooglePlayStoreSystem

namespace PurchaseAppStoreSystem {
void List(OnAnswer<std::vector<std::string>> done) {
  done(Done(AppStoreProducts()));
}
void Validate(const StorePurchase& purchase, const StoreProduct& product, OnAnswer<std::string> done) {
  PlayFab().ValidateIOSReceipt({product.Currency, product.Price, purchase.Signature}, std::move(done));
}
}  // namespace PurchaseAppStoreSystem

// For ONE store, the game doesn't validate receipts.
namespace PurchaseOneStoreSystem {
void List(OnAnswer<std::vector<std::string>> done) {
  done(Done(SettingSTO::GetInstance().OneStoreProductIdArray));
}
void Validate(const StorePurchase& purchase, const StoreProduct&, OnAnswer<std::string> done) {
  done(Done(purchase.ProductId));
}
}  // namespace PurchaseOneStoreSystem

const MarketStore* CurrentMarketStore() {
  using enum BuildMarketEnum;
  static constexpr MarketStore kStores[] = {
      {GooglePlayStore, &PriceTag::Product_Id_Google, &PriceTag::Price_Google_Kor,
       &PriceTag::Price_Google_Usd, &PriceTag::Price_Google_Jpy, &PriceTag::Price_Google_Ntd,
       PurchaseGooglePlayStoreSystem::List, PurchaseGooglePlayStoreSystem::Validate},
      {AppStore, &PriceTag::Product_Id_Ios, &PriceTag::Price_Ios_Kor, &PriceTag::Price_Ios_Usd,
       &PriceTag::Price_Ios_Jpy, &PriceTag::Price_Ios_Ntd, PurchaseAppStoreSystem::List,
       PurchaseAppStoreSystem::Validate},
      {OneStore, &PriceTag::Product_Id_Onestore, &PriceTag::Price_Google_Kor, &PriceTag::Price_Google_Usd,
       &PriceTag::Price_Google_Jpy, &PriceTag::Price_Google_Ntd, PurchaseOneStoreSystem::List,
       PurchaseOneStoreSystem::Validate, true, true, true, "Lang_Onestore_Need_Login",
       "Lang_Onestore_Need_Update", "Lang_Purchase_System_Purchase_Consume_Failed"},
  };
  const auto store =
      std::ranges::find(kStores, DataManager::GetInstance().CurrentMarket, &MarketStore::market);
  return store == std::end(kStores) ? nullptr : store;
}

}  // namespace Tessera
