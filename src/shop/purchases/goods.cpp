#include "shop/purchases/goods.h"

#include <cmath>
#include <ranges>
#include <set>

#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "events/attendance/attendance_pass.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/offers/target_offers.h"
#include "shop/passes/game_passes.h"
#include "shop/purchases/purchase_records.h"
#include "shop/shop_table.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/mail_list.h"

namespace Tessera {

namespace {

constexpr std::string_view kPackageAtOnce = "Shop_Package_Ad";

// Calls `visit(key, price tag, deliver)` for everything that may be sold for money.
template <class Visit>
void VisitGoods(Visit visit) {
  const auto visitAll = [&](const auto& rows, void (*deliver)(std::string_view)) {
    for (const auto& [key, row] : rows) visit(key, static_cast<const PriceTag&>(row), deliver);
  };
  const ShopSTO& shop = ShopSTO::GetInstance();
  for (const auto packages : kShopPackages) visitAll(shop.*packages, DeliverPackage);
  visitAll(shop.ShopMonthlyInfoDic, MonthlyPurchaseButtonUISystem::OnComplete);
  visitAll(shop.ShopTargetInfoDic, ShopTargetPurchaseSystem::OnShopTargetPurchaseComplete);
  // The attendance passes of all months are the same product, so the first row is enough. OnPurchaseComplete
  // finds the month that the payment unlocks.
  for (const auto& [key, row] : shop.ShopAttendancePassInfoDic | std::views::take(1))
    visit(key, static_cast<const PriceTag&>(row), AttendancePassRecordSystem::OnPurchaseComplete);
  visitAll(shop.PassDic, ItemShopGamePassSystem::OnPurchasePassComplete);
}

}  // namespace

std::optional<SoldGoods> FindGoods(std::string_view productId) {
  std::optional<SoldGoods> found;
  VisitGoods([&](const std::string& key, const PriceTag& tag, auto deliver) {
    const bool isIt = tag.Product_Id_Google == productId || tag.Product_Id_Onestore == productId ||
                      tag.Product_Id_Ios == productId;
    if (!found && !productId.empty() && isIt) found = {key, deliver};
  });
  return found;
}

std::vector<std::string> AppStoreProducts() {
  std::vector<std::string> products;
  VisitGoods([&](const std::string&, const PriceTag& tag, auto) {
    if (!tag.Product_Id_Ios.empty()) products.push_back(tag.Product_Id_Ios);
  });
  return products;
}

std::vector<StoreProduct> ProductsForLocalStore() {
  std::vector<StoreProduct> products;
  std::set<std::string> known;
  VisitGoods([&](const std::string&, const PriceTag& tag, auto) {
    const auto add = [&](const std::string& id, float dollars) {
      if (!id.empty() && known.insert(id).second)
        products.push_back({id, int(std::lround(dollars * 100)), "USD", ""});
    };
    add(tag.Product_Id_Google, tag.Price_Google_Usd);
    add(tag.Product_Id_Onestore, tag.Price_Google_Usd);
    add(tag.Product_Id_Ios, tag.Price_Ios_Usd);
  });
  return products;
}

void DeliverPackage(std::string_view shopKey) {
  PurchaseDataInfoSystem::SetAddPurchaseRecord(shopKey);
  if (shopKey == kPackageAtOnce) return PurchaseQuickSendSystem::OnSendQuickPackage(shopKey);
  PostboxLocalSystem::OnAddPurchaseShopItemToPost(std::string(shopKey));
  if (const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(shopKey))
    Alert::NoticePopup::Open(GetWord::Key("Lang_Purchase_System_Success_Title"),
                             {GetWord::Key("Lang_Purchase_System_Success_Desc"),
                              {Speaker::Guide_Laughing, ThingsOf(PurchaseDataInfoSystem::GetGoods(*row))}});
}

void PurchaseQuickSendSystem::OnSendQuickPackage(std::string_view shopKey) {
  const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(shopKey);
  if (!row) return;
  const ItemList items = PurchaseDataInfoSystem::GetGoods(*row);
  GiveSentItems(items);
  Alert::ItemGet::ToastList(items);
}

}  // namespace Tessera
