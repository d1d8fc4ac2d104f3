// Tests the shop's shelves: their goods, limits and prices.
#include "account/save_load_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "shop/purchases/purchase_records.h"
#include "shop/shop_screen.h"
#include "social/mail/local_mailbox.h"

namespace Tessera {
namespace {

class Shelves : public GameTest {
 protected:
  void Play(double daysLater = 1) {
    Restart(kContentFolder, "device", daysLater);
    ASSERT_TRUE(game->StartToPlay());
    game->Run(5);
    Shop().OnOpenUI();
  }
  static ShopInventoryUIManager& Shop() { return Screen<ShopInventoryUIManager>(); }
  static int64_t Held(std::string_view itemKey) { return ItemGetInventorySystem::GetItemAmount(itemKey); }
  template <class Slots>
  void Tap(Slots& slots, std::string_view shopKey) {
    (*slots.Find(shopKey))->ButtonUIDic["Button_Purchase"].Tap();
    game->Run(5);
  }
};

TEST_F(Shelves, LimitsEndWithTheirDayWeekOrMonth) {
  constexpr std::string_view kGoods[] = {"Shop_Package_Day", "Shop_Package_Week", "Shop_Package_Month",
                                         "Shop_Package_Start"};
  struct Visit {
    double daysLater;
    const char* date;
    std::string_view soldOut;  // d(aily), w(eekly), m(onthly) and o(ne-time) goods
    bool buysAll = false;
  };
  constexpr Visit kVisits[] = {
      {1, "Friday, 6 March", "", true}, {1, "Saturday", "wmo"},          {1, "Sunday", "mo"},
      {24, "1 April", "o", true},       {274, "31 December", "o", true}, {1, "1 January", "o"},
  };
  for (const Visit& visit : kVisits) {
    SCOPED_TRACE(visit.date);
    Play(visit.daysLater);
    for (size_t i = 0; i < std::size(kGoods); ++i)
      EXPECT_EQ(PurchaseCheckSystem::IsLimitOver(kGoods[i]),
                visit.soldOut.find("dwmo"[i]) != visit.soldOut.npos)
          << kGoods[i];
    if (!visit.buysAll) continue;
    for (const std::string_view goods : kGoods) PurchaseDataInfoSystem::SetAddPurchaseRecord(goods);
    SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  }
}

TEST_F(Shelves, FreeGoodsComeOnceADayAndSingleGoodsDisappear) {
  Play();
  const size_t mails = PostboxLocalSystem::GetPostList().size();
  for (int tap = 0; tap < 2; ++tap) Tap(Shop().PackageSlotEntityDic, "Shop_Package_Free");
  EXPECT_EQ(PostboxLocalSystem::GetPostList().size(), mails + 1);
  Tap(Shop().PackageSlotEntityDic, "Shop_Package_Ad");
  EXPECT_EQ(Held("Item_Ad_Pass"), 1) << "the pass is delivered at once, not by mail";
  EXPECT_FALSE((*Shop().PackageSlotEntityDic.Find("Shop_Package_Ad"))->Object().IsActiveSelf());
  EXPECT_TRUE((*Shop().PackageSlotEntityDic.Find("Shop_Package_Free"))->Object().IsActiveSelf());
}

TEST_F(Shelves, OnlyAnAdvertisementWatchedToItsEndPays) {
  constexpr std::string_view kGoods = "Shop_Ad_Item_Stat_Dice";
  Play();
  auto& slots = Shop().AdSlotEntityDic;
  Tap(slots, kGoods);  // only loads an advertisement
  const int64_t before = Held("Item_Stat_Dice");
  SetTrouble("AdShow", SimulatedFault::Cancel);
  Tap(slots, kGoods);
  EXPECT_EQ(Held("Item_Stat_Dice"), before);
  ClearTroubles();
  for (int tap = 0; tap < 2; ++tap) Tap(slots, kGoods);
  EXPECT_EQ(Held("Item_Stat_Dice"), before + 20) << "only one advertisement a day pays";
}

TEST_F(Shelves, MileageGoodsNeedTheirFullPrice) {
  constexpr std::string_view kGoods = "Shop_Mileage_Item_Weapon_Legend_Box";
  Play();
  const ShopPackageInfo& row = *PurchaseDataInfoSystem::GetShopInfo(kGoods);
  const int64_t price = ItemPackSystem::GetFirstItemAmount(row.Price_Item_Pack_Key);
  auto& slots = Shop().MileageSlotEntityDic;
  ItemToInventorySystem::OnAddItemToInventory("Item_Mileage", price - 1);
  Tap(slots, kGoods);
  EXPECT_EQ(Held("Item_Weapon_Legend_Box"), 0);
  ItemToInventorySystem::OnAddItemToInventory("Item_Mileage", 1);
  Tap(slots, kGoods);
  EXPECT_EQ(Held("Item_Weapon_Legend_Box"), 1);
  EXPECT_EQ(Held("Item_Mileage"), 0);
  constexpr std::string_view kOnce = "Shop_Mileage_Item_Weapon_21";
  ItemToInventorySystem::OnAddItemToInventory("Item_Mileage", 100'000);
  Tap(slots, kOnce);
  EXPECT_TRUE(PurchaseCheckSystem::IsLimitOver(kOnce));
  EXPECT_TRUE((*slots.Find(kOnce))->Object().IsActiveSelf())
      << "only packages and diamonds disappear when they are sold out";

  Play(0.01);
  EXPECT_EQ(Held("Item_Weapon_Legend_Box"), 1) << "the exchange is saved at once";
}

}  // namespace
}  // namespace Tessera
