// Tests the shop's shelves: their goods, limits and prices.
#include <algorithm>

#include "account/save_load_manager.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/item_table.h"
#include "items/popups/consume_item_popup.h"
#include "shop/event_shop.h"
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
  ShopInventoryPackageSlotUIEntity& free = **Shop().PackageSlotEntityDic.Find("Shop_Package_Free");
  const Text& price = free.TextUIDic["Set_Price"];
  for (int tap = 0; tap < 2; ++tap) Tap(Shop().PackageSlotEntityDic, "Shop_Package_Free");
  EXPECT_EQ(price.Get(), GetWord::Key("Lang_Shop_Price_Free"));
  EXPECT_NE(free.TextUIDic["Set_Limit"].Get().find("1/1"), std::string::npos);
  EXPECT_EQ(PostboxLocalSystem::GetPostList().size(), mails + 1);
  Tap(Shop().PackageSlotEntityDic, "Shop_Package_Ad");
  EXPECT_EQ(Held("Item_Ad_Pass"), 1) << "the pass is delivered at once, not by mail";
  EXPECT_FALSE((*Shop().PackageSlotEntityDic.Find("Shop_Package_Ad"))->Object().IsActiveSelf());
  EXPECT_TRUE((*Shop().PackageSlotEntityDic.Find("Shop_Package_Free"))->Object().IsActiveSelf());
}

TEST_F(Shelves, FreeGoodsSurviveTheLossOfTheDeviceOnceTheShopIsClosed) {
  Play();
  Tap(Shop().PackageSlotEntityDic, "Shop_Package_Free");
  Shop().OnCloseUI();
  game->Run(5);
  Restart(kContentFolder, "another device", .01);
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(std::ranges::count(PostboxLocalSystem::GetPostList(), "Shop_Package_Free",
                               &PostboxPostRowData::ShopKey),
            1);
}

TEST_F(Shelves, APackageShowsAndExplainsItsGoods) {
  Play();
  const std::string& pack = PurchaseDataInfoSystem::GetShopInfo("Shop_Package_Start")->Product_Pack_Key;
  const auto& goods = *ItemSTO::GetInstance().ItemPackDic.Find(pack);
  ShopInventoryPackageSlotUIEntity& slot = **Shop().PackageSlotEntityDic.Find("Shop_Package_Start");
  for (size_t i = 0; i < goods.size(); ++i) {
    const std::string number = std::to_string(i);
    EXPECT_EQ(slot.ImageUIic["Set_Item_Icon_" + number].Get(), GetSprite::ItemIcon(goods[i].Item_Key));
    slot.ButtonUIDic["Button_Info_" + number].Tap();
    const Text& name = Screen<ConsumeItemPopupUIManager>().IsOpenUI()
                           ? Screen<ConsumeItemPopupUIManager>().TextUIDic["Set_Item_Name"]
                           : Screen<NoticePopupUIManager>().TextUIDic["Set_Title"];  // for boxes
    EXPECT_EQ(name.Get(), ItemDataInfoSystem::GetItemName(goods[i].Item_Key));
    UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  }
}

TEST_F(Shelves, EachTabButtonShowsItsTab) {
  Play();
  const Text& price = Shop().DiamondSlotEntityDic.begin()->second->TextUIDic["Set_Price"];
  const std::string tabs[] = {"Diamond", "Monthly", "Mileage", "Ad", "Package"};
  for (const std::string& chosen : tabs) {
    Shop().ButtonUIDic["Tab_Button_" + chosen].Tap();
    for (const std::string& tab : tabs)
      EXPECT_EQ(Shop().TabContentUIDic["Tab_Content_" + tab].IsActive(), tab == chosen)
          << chosen << " " << tab;
  }
  EXPECT_FALSE(price.Get().empty()) << "a tab shows its prices when it opens";
}

TEST_F(Shelves, TheEventShopDeliversItsGoodsUpToTheirLimit) {
  Play();
  EventShopUIManager& shop = Screen<EventShopUIManager>();
  shop.OnOpenUI();
  for (const char* goods : {"Shop_Event_Free", "Shop_Event_Ad"}) {
    const Text& limit = (*shop.PackageSlotDic.Find(goods))->TextUIDic["Set_Limit"];
    const int total = PurchaseDataInfoSystem::GetTotalLimitCount(goods);
    ASSERT_GT(total, 0) << goods;
    const auto shows = [&](int bought) {
      return limit.Get().find(std::to_string(bought) + "/" + std::to_string(total)) != std::string::npos;
    };
    EXPECT_TRUE(shows(0)) << limit.Get();
    for (int tap = 0; tap < total + 2; ++tap)
      Tap(shop.PackageSlotDic, goods);  // the first may only load the advertisement
    EXPECT_TRUE(shows(total)) << limit.Get();
    EXPECT_EQ(std::ranges::count(PostboxLocalSystem::GetPostList(), goods, &PostboxPostRowData::ShopKey),
              total)
        << goods;
  }
}

TEST_F(Shelves, OnlyAnAdvertisementWatchedToItsEndPays) {
  constexpr std::string_view kGoods = "Shop_Ad_Item_Stat_Dice";
  Play();
  Shop().ButtonUIDic["Tab_Button_Ad"].Tap();
  auto& slots = Shop().AdSlotEntityDic;
  Tap(slots, kGoods);  // only loads an advertisement
  const int64_t before = Held("Item_Stat_Dice");
  SetTrouble("AdShow", SimulatedFault::Cancel);
  Tap(slots, kGoods);
  EXPECT_EQ(Held("Item_Stat_Dice"), before);
  ClearTroubles();
  for (int tap = 0; tap < 2; ++tap) Tap(slots, kGoods);
  EXPECT_EQ(Held("Item_Stat_Dice"), before + 20) << "only one advertisement a day pays";
  EXPECT_NE((*slots.Find(kGoods))->TextUIDic["Set_Limit"].Get().find("1/1"), std::string::npos);
}

TEST_F(Shelves, MileageGoodsNeedTheirFullPrice) {
  constexpr std::string_view kGoods = "Shop_Mileage_Item_Weapon_Legend_Box";
  Play();
  const ShopPackageInfo& row = *PurchaseDataInfoSystem::GetShopInfo(kGoods);
  const int64_t price = ItemPackSystem::GetFirstItemAmount(row.Price_Item_Pack_Key);
  auto& slots = Shop().MileageSlotEntityDic;
  EXPECT_EQ((*slots.Find(kGoods))->TextUIDic["Set_Need_Item_Amount"].Get(), std::to_string(price));
  ItemToInventorySystem::OnAddItemToInventory("Item_Mileage", price - 1);
  Shop().ButtonUIDic["Tab_Button_Mileage"].Tap();
  Tap(slots, kGoods);
  EXPECT_EQ(Held("Item_Weapon_Legend_Box"), 0);
  ItemToInventorySystem::OnAddItemToInventory("Item_Mileage", 1);
  Tap(slots, kGoods);
  EXPECT_EQ(Held("Item_Weapon_Legend_Box"), 1);
  EXPECT_EQ(Held("Item_Mileage"), 0);
  EXPECT_EQ(Shop().TextUIDic["Set_Mileage_Amount"].Get(), "0");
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
