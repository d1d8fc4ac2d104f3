// What the shop's rows say, and how often the player has bought them. Limits go by the server's days, weeks
// from Sunday on, and months, so that a changed device clock opens nothing.
#pragma once

#include <string>
#include <string_view>

#include "items/item_records.h"
#include "shop/shop_table.h"

namespace Tessera {

namespace PurchaseDataInfoSystem {
// Nothing and a report for an unknown key.
const ShopPackageInfo* GetShopInfo(std::string_view shopKey);
const ShopPassInfo* GetPassInfo(std::string_view passKey);
// The pass of an event, and its key; nothing when the event has none.
const ShopAttendancePassInfo* GetAttendancePassInfoByEventKey(std::string_view eventKey);
std::string GetAttendancePassInfoKeyByEventKey(std::string_view eventKey);
ItemList GetGoods(const ShopPackageInfo& package);  // with the mileage

void SetAddPurchaseRecord(std::string_view shopKey);
int GetPurchaseCount(std::string_view shopKey);  // of all time
// Of the row's day, week, month or of all time, as its limit says.
int GetCurrentLimitCount(std::string_view shopKey);
int GetTotalLimitCount(std::string_view shopKey);  // 0 without a limit
}  // namespace PurchaseDataInfoSystem

namespace PurchaseCheckSystem {
bool IsLimitOver(std::string_view shopKey);
bool IsPurchased(std::string_view shopKey);
}  // namespace PurchaseCheckSystem

namespace PurchaseListClearSystem {
// When play begins: forgets what cost no money and only limited its day, once that day is long past.
void OnFirstClear();
}  // namespace PurchaseListClearSystem

}  // namespace Tessera
