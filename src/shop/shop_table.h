// The goods, passes and offers of the shops, with the product ids of the stores. Purchase records and mails
// refer to a row by its key, so each key must be unique in the whole table.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "shop/shop_records.h"

namespace Tessera {

NAMED_ENUM(ShopCategoryEnum, Package, Diamond, Mileage, Ad, Skin, WeaponSkin, Event, UnPublish)
NAMED_ENUM(PurchaseEnum, Cash, Ad, Mileage, Free)
NAMED_ENUM(PurchaseLimitEnum, None, Day, Week, Month, Once)

// The product ids of a row, and the prices to show if the store provides none. The prices of Google Play also
// apply to ONE store.
struct PriceTag {
  std::string Product_Id_Google, Product_Id_Onestore, Product_Id_Ios;
  float Price_Google_Kor = 0, Price_Ios_Kor = 0;
  float Price_Google_Usd = 0, Price_Ios_Usd = 0;
  float Price_Google_Jpy = 0, Price_Ios_Jpy = 0;
  float Price_Google_Ntd = 0, Price_Ios_Ntd = 0;
};
#define PRICE_TAG_FIELDS                                                                                     \
  Product_Id_Google, Product_Id_Onestore, Product_Id_Ios, Price_Google_Kor, Price_Ios_Kor, Price_Google_Usd, \
      Price_Ios_Usd, Price_Google_Jpy, Price_Ios_Jpy, Price_Google_Ntd, Price_Ios_Ntd

struct ShopPackageInfo : PriceTag {
  ShopCategoryEnum Shop_Category_Type = ShopCategoryEnum::Package;
  int Sort_Index = 0;
  bool Is_Show = false;
  std::string Title_Language_Key;
  std::string Title_Icon_Address;
  std::string Product_Pack_Key;
  std::vector<std::string> Item_Language_Keys;  // one text for each item, up to five
  std::string Purchase_Limit_Language_Key;      // {0}: bought, {1}: allowed; if empty, no limit is shown
  std::string Price_Item_Pack_Key;              // the mileage to pay, as the only item of a pack
  PurchaseEnum Purchase_Type = PurchaseEnum::Cash;
  PurchaseLimitEnum Purchase_Limit_Type = PurchaseLimitEnum::None;
  int Day_Limit = 0, Week_Limit = 0, Month_Limit = 0;
  std::string Reward_Pack_Key;  // mileage for the purchase; empty if none
  RECORD_FIELDS(Shop_Category_Type, Sort_Index, Is_Show, Title_Language_Key, Title_Icon_Address,
                Product_Pack_Key, Item_Language_Keys, Purchase_Limit_Language_Key, PRICE_TAG_FIELDS,
                Price_Item_Pack_Key, Purchase_Type, Purchase_Limit_Type, Day_Limit, Week_Limit, Month_Limit,
                Reward_Pack_Key)
};

NAMED_ENUM(GamePassEnum, Level, Stage)

// Section n of a pass opens at the level or stage Pass_Level_Start + Pass_Level_Section * (n - 1).
struct ShopPassInfo : PriceTag {
  GamePassEnum Game_Pass_Type = GamePassEnum::Level;
  std::string Title_Language_Key;
  std::string Section_Language_Key;
  PurchaseEnum Purchase_Type = PurchaseEnum::Cash;
  PurchaseLimitEnum Purchase_Limit_Type = PurchaseLimitEnum::Once;
  std::string Free_Pack_Key, Paid_Pack_Key;  // rewards of section 1; section n gives n times as much
  std::string Mileage_Pack_Key;              // mileage for the purchase; empty if none
  int Pass_Level_Start = 0, Pass_Level_Max = 0, Pass_Level_Section = 1;
  std::string Need_Pre_Purchase_Pass_Key;  // pass that must be bought first; empty if none
  RECORD_FIELDS(Game_Pass_Type, Title_Language_Key, Section_Language_Key, PRICE_TAG_FIELDS, Purchase_Type,
                Purchase_Limit_Type, Free_Pack_Key, Paid_Pack_Key, Mileage_Pack_Key, Pass_Level_Start,
                Pass_Level_Max, Pass_Level_Section, Need_Pre_Purchase_Pass_Key)
};

struct ShopAttendancePassInfo : PriceTag {
  std::string Event_Key;  // the attendance event that the pass belongs to
  RECORD_FIELDS(Event_Key, PRICE_TAG_FIELDS)
};

NAMED_ENUM(ShopMonthlyEnum, Month, Forever)

struct ShopMonthlyInfo : PriceTag {
  std::string Title_Language_Key;
  ShopMonthlyEnum Shop_Monthly_Type = ShopMonthlyEnum::Month;
  std::string Immediately_Reward_Pack_Key;
  std::string Daily_Reward_Pack_Key;
  std::string Prev_Post_Title_Language_Key;  // for mails with the rewards of missed days
  int Max_Day = 0;                           // days that one purchase adds; not used for Forever
  RECORD_FIELDS(Title_Language_Key, Shop_Monthly_Type, Immediately_Reward_Pack_Key, Daily_Reward_Pack_Key,
                Prev_Post_Title_Language_Key, Max_Day, PRICE_TAG_FIELDS)
};

// A limited-time offer for players who have reached the stage, level or class Condition_Count.
struct ShopTargetInfo : PriceTag {
  ShopTargetEnum Target_Type = ShopTargetEnum::None;
  float Exposure_Time_Seconds = 0;
  int Condition_Count = 0;
  std::string Title_Language_Key;
  std::string Icon_Language_Key;
  std::string Title_Banner_Address;
  std::string Title_Icon_Address;
  std::string Product_Pack_Key;
  RECORD_FIELDS(Target_Type, Exposure_Time_Seconds, Condition_Count, Title_Language_Key, Icon_Language_Key,
                Title_Banner_Address, Title_Icon_Address, Product_Pack_Key, PRICE_TAG_FIELDS)
};

struct ShopSTO : Table<ShopSTO> {
  static constexpr std::string_view kName = "ShopSTO";
  using Packages = OrderedMap<std::string, ShopPackageInfo>;
  Packages ShopPackageDic, ShopDiamondDic, ShopSkinDic, ShopWeaponSkinDic, ShopMileageDic, ShopAdDic,
      ShopEventDic;
  OrderedMap<std::string, ShopPassInfo> PassDic;
  OrderedMap<std::string, ShopAttendancePassInfo> ShopAttendancePassInfoDic;
  OrderedMap<std::string, ShopMonthlyInfo> ShopMonthlyInfoDic;
  OrderedMap<std::string, ShopTargetInfo> ShopTargetInfoDic;
  RECORD_FIELDS(ShopPackageDic, ShopDiamondDic, ShopSkinDic, ShopWeaponSkinDic, ShopMileageDic, ShopAdDic,
                ShopEventDic, PassDic, ShopAttendancePassInfoDic, ShopMonthlyInfoDic, ShopTargetInfoDic)
};

inline constexpr ShopSTO::Packages ShopSTO::*kShopPackages[] = {
    &ShopSTO::ShopPackageDic, &ShopSTO::ShopDiamondDic, &ShopSTO::ShopSkinDic, &ShopSTO::ShopWeaponSkinDic,
    &ShopSTO::ShopMileageDic, &ShopSTO::ShopAdDic,      &ShopSTO::ShopEventDic};

#undef PRICE_TAG_FIELDS

}  // namespace Tessera
