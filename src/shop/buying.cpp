#include "shop/buying.h"

#include <string>
#include <utility>

#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/title/server_time.h"
#include "core/data/custom_log.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "items/price.h"
#include "shop/ad_rewards.h"
#include "shop/purchases/goods.h"
#include "shop/purchases/purchase_process.h"
#include "shop/purchases/purchase_records.h"
#include "shop/shop_screen.h"
#include "social/mail/mail_list.h"

namespace Tessera {

namespace {

struct BoughtSinceServerSave {
  int count = 0;
};

void SaveNow() {
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
}

bool IsOfEvent(const ShopPackageInfo& row) {
  return row.Shop_Category_Type == ShopCategoryEnum::Event;
}

bool IsClockOffThenClose() {
  if (!TimerCompareSystem::IsClockOffAndNotice()) return false;
  Screen<ShopInventoryUIManager>().OnCloseUI();
  return true;
}

// Puts the goods into the inventory instead of the mailbox.
void GiveAtOnce(std::string_view shopKey, const ShopPackageInfo& row) {
  const ItemList items = ItemPackSystem::GetItemPackList(row.Product_Pack_Key);
  PurchaseDataInfoSystem::SetAddPurchaseRecord(shopKey);
  GiveSentItems(items);
  SaveNow();
  Alert::ItemGet::ToastList(items);
}

void OnPackagePurchaseByFreeButtonClick(std::string_view shopKey, const ShopPackageInfo& row,
                                        const Action& onBought) {
  if (!IsOfEvent(row) && IsClockOffThenClose()) return;
  DeliverPackage(shopKey);
  SaveNow();
  onBought();
}

void OnShowAdButton(std::string_view shopKey, const ShopPackageInfo& row, const Action& onBought) {
  AdManager::OnShowAd([key = std::string(shopKey), &row, onBought] {
    if (IsOfEvent(row)) {
      DeliverPackage(key);
      SaveNow();
    } else {
      if (IsClockOffThenClose()) return;
      GiveAtOnce(key, row);
      ServerManager::GetInstance().EventLogSys.OnShopAdClaim(key);
    }
    onBought();
  });
}

void OnUseMileageButton(std::string_view shopKey, const ShopPackageInfo& row, const Action& onBought) {
  const ItemList price = ItemPackSystem::GetItemPackOriginList(row.Price_Item_Pack_Key);
  if (price.size() != 1) CustomLog::ErrorStop("exchangeItemList Error : " + std::string(shopKey));
  if (price.empty() || !Pay({price[0].ItemKey, price[0].Amount})) return;
  GiveAtOnce(shopKey, row);
  onBought();
}

}  // namespace

Missing PurchaseSystem::MissingForPurchase(std::string_view shopKey) {
  const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(shopKey);
  if (!row) return "";
  if (PurchaseCheckSystem::IsLimitOver(shopKey)) return "Lang_Shop_Inventory_Package_Set_System_Limit_Over";
  return row->Purchase_Type == PurchaseEnum::Mileage
             ? MissingFor(ItemPackSystem::GetItemPackOriginList(row->Price_Item_Pack_Key))
             : "";
}

void PurchaseSystem::OnPurchaseButton(std::string_view shopKey, Action onBought) {
  const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(shopKey);
  if (!row) return;
  if (ButtonExtension::IsRefused(MissingForPurchase(shopKey))) return;
  const Action onComplete = [row, onBought] {
    if (!IsOfEvent(*row)) ShopPurchaseCountCheckToForceSaveSystem::OnSetPurchaseCount();
    onBought();
  };
  switch (row->Purchase_Type) {
    case PurchaseEnum::Cash:
      return PurchaseProcessSystem::OnPurchaseByShop(shopKey, onComplete);
    case PurchaseEnum::Free:
      return OnPackagePurchaseByFreeButtonClick(shopKey, *row, onComplete);
    case PurchaseEnum::Ad:
      return OnShowAdButton(shopKey, *row, onBought);
    case PurchaseEnum::Mileage:
      return OnUseMileageButton(shopKey, *row, onBought);
  }
}

void ShopPurchaseCountCheckToForceSaveSystem::OnSetPurchaseCount() {
  ++RunData<BoughtSinceServerSave>().count;
}

void ShopPurchaseCountCheckToForceSaveSystem::OnCheckPurchaseThenForceSave() {
  if (std::exchange(RunData<BoughtSinceServerSave>().count, 0) > 0)
    SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("PurchaseForceSave");
}

}  // namespace Tessera
