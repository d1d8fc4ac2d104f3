// What the shop sells, as far as its goods travel by mail.
#pragma once

#include <string>
#include <string_view>

#include "core/data/custom_log.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct ShopPackageInfo {
  std::string Title_Language_Key;
  std::string Product_Pack_Key;
  std::string Reward_Pack_Key;  // comes along; blank for none
  RECORD_FIELDS(Title_Language_Key, Product_Pack_Key, Reward_Pack_Key)
};

struct ShopSTO : Table<ShopSTO> {
  static constexpr std::string_view kName = "ShopSTO";
  OrderedMap<std::string, ShopPackageInfo> ShopPackageDic;
  RECORD_FIELDS(ShopPackageDic)
};

namespace PurchaseDataInfoSystem {
// Nothing and a report for an unknown key.
inline const ShopPackageInfo* GetShopInfo(std::string_view shopKey) {
  const ShopPackageInfo* goods = ShopSTO::GetInstance().ShopPackageDic.Find(shopKey);
  if (!goods) CustomLog::ErrorStop("GetShopInfo Error : " + std::string(shopKey));
  return goods;
}
}  // namespace PurchaseDataInfoSystem

}  // namespace Tessera
