// The coupon codes that the game itself knows.
#pragma once

#include <string>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct CouponLocalInfo {
  std::string Code;           // in lower case
  std::string End_Date_Time;  // last valid moment, in server time
  std::string Reward_Item_Package_Key;
  RECORD_FIELDS(Code, End_Date_Time, Reward_Item_Package_Key)
};

struct CouponSTO : Table<CouponSTO> {
  static constexpr std::string_view kName = "CouponSTO";
  OrderedMap<std::string, CouponLocalInfo> CouponLocalDic;
  RECORD_FIELDS(CouponLocalDic)
};

}  // namespace Tessera
