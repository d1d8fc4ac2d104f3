#include "shop/purchases/price_texts.h"

#include <algorithm>

#include "core/data/custom_log.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "shop/purchases/markets.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

namespace {

struct StoreShelf {
  std::vector<StoreProduct> products;
  bool isAsking = false;
};

void TellWhatStoreNeeds(const ServiceError& error) {
  const MarketStore& store = *CurrentMarketStore();
  const std::string_view notice = error.Code == ServiceErrors::kStoreLogin    ? store.needLogin
                                  : error.Code == ServiceErrors::kStoreUpdate ? store.needUpdate
                                                                              : "";
  if (!notice.empty()) Alert::FlowNotice::Key(notice);
}

void OnProducts(const Answer<std::vector<StoreProduct>>& answer) {
  StoreShelf& shelf = RunData<StoreShelf>();
  shelf.isAsking = false;
  if (answer.IsDone()) {
    shelf.products = answer.value;
    return;
  }
  CustomLog::DevelopWarning("the store's products couldn't be read: " + answer.error.Report);
  TellWhatStoreNeeds(answer.error);
}

std::string TablePrice(const PriceTag& tag, const MarketStore& store) {
  const std::string& language = RunData<GetDataRealTime>().LanguageUse;
  if (language == "Korean") return "₩" + NumberSystem::Grouped(tag.*store.kor);
  if (language == "Japanese") return "¥" + NumberSystem::Grouped(tag.*store.jpy);
  if (language == "ChineseTraditional") return "NT$" + NumberSystem::Decimal(tag.*store.ntd, 2);
  return "$" + NumberSystem::Decimal(tag.*store.usd, 2);
}

// Returns the price as the store writes it. Empty if the table's price is shown instead.
std::string StorePrice(const PriceTag& tag, const MarketStore& store) {
  return store.usesTablePrices ? "" : PurchasePriceTextSystem::GetProduct(tag.*store.productId).PriceText;
}

}  // namespace

std::string PurchasePriceTextSystem::GetPriceText(const PriceTag& tag) {
  const MarketStore* store = CurrentMarketStore();
  if (!store) return {};
  const std::string text = StorePrice(tag, *store);
  return text.empty() ? TablePrice(tag, *store) : text;
}

std::string PurchasePriceTextSystem::GetPurchaseButtonText(const PriceTag& tag) {
  const MarketStore* store = CurrentMarketStore();
  if (!store || !StorePrice(tag, *store).empty()) return GetPriceText(tag);
  return GetWord::Key("Lang_Attendance_UI_Price_Text", {TablePrice(tag, *store)});
}

std::string PurchasePriceTextSystem::GetShopPriceText(std::string_view shopKey) {
  const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(shopKey);
  return row ? GetPriceText(*row) : "";
}

void PurchasePriceTextSystem::OnLoadProducts() {
  const MarketStore* store = CurrentMarketStore();
  if (!store || std::exchange(RunData<StoreShelf>().isAsking, true)) return;
  store->list([](const Answer<std::vector<std::string>>& ids) {
    if (ids.IsDone())
      GameStore().GetProducts(ids.value, OnProducts);
    else
      OnProducts({ids.outcome, {}, ids.error});
  });
}

bool PurchasePriceTextSystem::IsStoreReady() {
  return !RunData<StoreShelf>().products.empty();
}

StoreProduct PurchasePriceTextSystem::GetProduct(std::string_view productId) {
  const auto& products = RunData<StoreShelf>().products;
  const auto found = std::ranges::find(products, productId, &StoreProduct::Id);
  return found == products.end() ? StoreProduct() : *found;
}

}  // namespace Tessera
