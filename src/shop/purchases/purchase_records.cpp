#include "shop/purchases/purchase_records.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/played_days.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/numbers/get_date_time.h"
#include "items/item_packs.h"

namespace Tessera {

namespace {

std::vector<PurchaseRecordRowData>& Records() {
  auto& records = GetData::PlayerInventoryData()->PurchaseRecordList;
  if (!records) records.emplace();
  return *records;
}

const ShopPackageInfo* FindPackage(std::string_view shopKey) {
  for (const auto packages : kShopPackages)
    if (const ShopPackageInfo* row = (ShopSTO::GetInstance().*packages).Find(shopKey)) return row;
  return nullptr;
}

PurchaseRecordRowData RecordOfNow(std::string_view shopKey) {
  const DateTime now = GetDateTime::GetServerTime();
  return {GetDateTime::Today(now), GetDateTime::GetWeekOfYear(now), std::string(shopKey)};
}

bool IsInPeriod(PurchaseLimitEnum limit, const PurchaseRecordRowData& record,
                const PurchaseRecordRowData& now) {
  const auto hasSameStart = [&](size_t letters) {
    return record.PurchaseDate.substr(0, letters) == now.PurchaseDate.substr(0, letters);
  };
  switch (limit) {
    case PurchaseLimitEnum::None:
      return false;
    case PurchaseLimitEnum::Day:
      return IsTakenToday(record.PurchaseDate);
    case PurchaseLimitEnum::Week:
      return IsTakenToday(record.PurchaseDate) || (record.WeekOfYear == now.WeekOfYear && hasSameStart(4));
    case PurchaseLimitEnum::Month:
      return IsTakenToday(record.PurchaseDate) || hasSameStart(7);
    case PurchaseLimitEnum::Once:
      return true;
  }
  return false;
}

}  // namespace

// --- Rows

const ShopPackageInfo* PurchaseDataInfoSystem::GetShopInfo(std::string_view shopKey) {
  const ShopPackageInfo* row = FindPackage(shopKey);
  if (!row) CustomLog::ErrorStop("GetShopInfo Error : " + std::string(shopKey));
  return row;
}

ItemList PurchaseDataInfoSystem::GetGoods(const ShopPackageInfo& package) {
  ItemList goods = ItemPackSystem::GetItemPackList(package.Product_Pack_Key);
  if (!package.Reward_Pack_Key.empty())
    std::ranges::copy(ItemPackSystem::GetItemPackList(package.Reward_Pack_Key), std::back_inserter(goods));
  return goods;
}

const ShopPassInfo* PurchaseDataInfoSystem::GetPassInfo(std::string_view passKey) {
  return FindOrReport(ShopSTO::GetInstance().PassDic, passKey, "GetPassInfo Fault Key : ");
}

const ShopAttendancePassInfo* PurchaseDataInfoSystem::GetAttendancePassInfoByEventKey(
    std::string_view eventKey) {
  return ShopSTO::GetInstance().ShopAttendancePassInfoDic.Find(GetAttendancePassInfoKeyByEventKey(eventKey));
}

std::string PurchaseDataInfoSystem::GetAttendancePassInfoKeyByEventKey(std::string_view eventKey) {
  for (const auto& [key, row] : ShopSTO::GetInstance().ShopAttendancePassInfoDic)
    if (row.Event_Key == eventKey) return key;
  return {};
}

// --- Records

void PurchaseDataInfoSystem::SetAddPurchaseRecord(std::string_view shopKey) {
  Records().push_back(RecordOfNow(shopKey));
}

int PurchaseDataInfoSystem::GetPurchaseCount(std::string_view shopKey) {
  return int(std::ranges::count(Records(), shopKey, &PurchaseRecordRowData::ShopKey));
}

int PurchaseDataInfoSystem::GetCurrentLimitCount(std::string_view shopKey) {
  const ShopPackageInfo* row = GetShopInfo(shopKey);
  if (!row) return 0;
  const PurchaseRecordRowData now = RecordOfNow(shopKey);
  return int(std::ranges::count_if(Records(), [&](const PurchaseRecordRowData& record) {
    return record.ShopKey == shopKey && IsInPeriod(row->Purchase_Limit_Type, record, now);
  }));
}

int PurchaseDataInfoSystem::GetTotalLimitCount(std::string_view shopKey) {
  const ShopPackageInfo* row = GetShopInfo(shopKey);
  if (!row) return 0;
  switch (row->Purchase_Limit_Type) {
    case PurchaseLimitEnum::None:
      return 0;
    case PurchaseLimitEnum::Day:
      return row->Day_Limit;
    case PurchaseLimitEnum::Week:
      return row->Week_Limit;
    case PurchaseLimitEnum::Month:
      return row->Month_Limit;
    case PurchaseLimitEnum::Once:
      return 1;
  }
  return 0;
}

bool PurchaseCheckSystem::IsLimitOver(std::string_view shopKey) {
  const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(shopKey);
  return row && row->Purchase_Limit_Type != PurchaseLimitEnum::None &&
         PurchaseDataInfoSystem::GetCurrentLimitCount(shopKey) >=
             PurchaseDataInfoSystem::GetTotalLimitCount(shopKey);
}

bool PurchaseCheckSystem::IsPurchased(std::string_view shopKey) {
  return PurchaseDataInfoSystem::GetPurchaseCount(shopKey) > 0;
}

void PurchaseListClearSystem::OnFirstClear() {
  std::erase_if(Records(), [](const PurchaseRecordRowData& record) {
    const ShopPackageInfo* row = FindPackage(record.ShopKey);
    return row && row->Purchase_Type != PurchaseEnum::Cash &&
           row->Purchase_Limit_Type == PurchaseLimitEnum::Day && IsLongPast(record.PurchaseDate);
  });
}

}  // namespace Tessera
