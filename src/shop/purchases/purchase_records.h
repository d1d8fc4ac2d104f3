// The rows of the shop table, and how often the player has bought them. Limits count by the server's days,
// weeks (from Sunday) and months, so that changing the device's clock doesn't reset them.
#pragma once

#include <string>
#include <string_view>

#include "items/item_records.h"
#include "shop/shop_table.h"

namespace Tessera {

namespace PurchaseDataInfoSystem {
// Both return nullptr and report an error if the key is unknown.
const ShopPackageInfo* GetShopInfo(std::string_view shopKey);
const ShopPassInfo* GetPassInfo(std::string_view passKey);
// These return the attendance pass of an event, and its key. nullptr and an empty key if the event has none.
const ShopAttendancePassInfo* GetAttendancePassInfoByEventKey(std::string_view eventKey);
std::string GetAttendancePassInfoKeyByEventKey(std::string_view eventKey);
ItemList GetGoods(const ShopPackageInfo& package);  // including the mileage

void SetAddPurchaseRecord(std::string_view shopKey);
int GetPurchaseCount(std::string_view shopKey);  // all recorded purchases, regardless of the row's limit
// Returns the number of purchases that count towards the row's limit: those of this day, week or month, or
// all. 0 without a limit.
int GetCurrentLimitCount(std::string_view shopKey);
int GetTotalLimitCount(std::string_view shopKey);  // 0 without a limit
}  // namespace PurchaseDataInfoSystem

namespace PurchaseCheckSystem {
bool IsLimitOver(std::string_view shopKey);
bool IsPurchased(std::string_view shopKey);
}  // namespace PurchaseCheckSystem

namespace PurchaseListClearSystem {
// Call when play or a new day begins. Deletes old records of goods that cost no money and have only a daily
// limit.
void OnFirstClear();
}  // namespace PurchaseListClearSystem

}  // namespace Tessera
