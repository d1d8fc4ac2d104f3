// Tests limited-time offers. The game's tables have none yet, so the tests add some.
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "shop/offers/target_offer_screen.h"
#include "shop/offers/target_offer_strip.h"
#include "shop/offers/target_offers.h"

namespace Tessera {
namespace {

class Offers : public GameTest {
 protected:
  ~Offers() override { Rows() = {}; }

  // Restarts the game with offers at levels 1, 10 and 20 that last a minute each.
  void PlayWithOffers() {
    for (const int level : {1, 10, 20}) {
      ShopTargetInfo& offer = Rows()["Offer_" + std::to_string(level)];
      offer.Target_Type = ShopTargetEnum::Level;
      offer.Exposure_Time_Seconds = 60;
      offer.Condition_Count = level;
      offer.Product_Pack_Key = "Pack_Coupon_Breakfast";
      offer.Product_Id_Google = "offer." + std::to_string(level);
    }
    Restart();
    ASSERT_TRUE(game->StartToPlay());
    game->Run(5);
  }
  static OrderedMap<std::string, ShopTargetInfo>& Rows() {
    return const_cast<ShopSTO&>(ShopSTO::GetInstance()).ShopTargetInfoDic;
  }
  std::string Running() { return ShopTargetRecordSystem::GetCorrectPlayTargetKey(ShopTargetEnum::Level); }
  bool IsStripOpen() { return Screen<ShopTargetMainGuideUIManager>().IsOpenUI(); }
};

TEST_F(Offers, AreHiddenIfTheTableIsEmpty) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(5);
  Screen<ShopTargetMainGuideUIManager>().OnOpenUI();
  game->Run(1);
  EXPECT_FALSE(IsStripOpen());
  EXPECT_TRUE(RunData<ShopContainer>().ShopTargetCountList.empty());
}

TEST_F(Offers, ExpireAfterTheirTime) {
  PlayWithOffers();
  EXPECT_EQ(Running(), "Offer_1");
  EXPECT_TRUE(IsStripOpen());
  EXPECT_TRUE(Screen<ShopTargetUIManager>().IsOpenUI());
  game->Run(70);
  EXPECT_EQ(Running(), "");
  EXPECT_FALSE(IsStripOpen());

  // Only the offer for the highest level reached runs. The one that was skipped is over.
  GetData::PlayerTitleData()->Level = 25;
  Screen<ShopTargetMainGuideUIManager>().OnOpenUI();
  game->Run(1);
  EXPECT_EQ(Running(), "Offer_20");
  EXPECT_TRUE(ShopTargetCheckSystem::IsPurchaseOrFinish("Offer_10"));
}

TEST_F(Offers, AreHiddenInDungeons) {
  PlayWithOffers();
  RunData<StageContainer>().SetPlayDungeonKey("Content_Dungeon_Mithril", 1);
  for (const StageEnum stage : {StageEnum::Dungeon, StageEnum::MainWorld}) {
    StageStartSystem::OnStart(stage);
    game->Run(2);
    EXPECT_EQ(IsStripOpen(), stage == StageEnum::MainWorld);
  }
}

TEST_F(Offers, DisappearIfTheyAreRemovedFromTheTable) {
  PlayWithOffers();
  Rows() = {};
  Screen<ShopTargetMainGuideUIManager>().OnOpenUI();
  game->Run(1);
  EXPECT_EQ(Running(), "");
  EXPECT_FALSE(IsStripOpen());
}

TEST_F(Offers, DeliverTheirGoodsOnce) {
  PlayWithOffers();
  const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  Screen<ShopTargetMainGuideUIManager>().ButtonUIDic["Button_Level"].Tap();
  ShopTargetUIManager& popup = Screen<ShopTargetUIManager>();
  EXPECT_TRUE(popup.IsOpenUI());
  popup.ButtonUIDic["Button_Purchase"].Tap();
  game->Run(20);
  EXPECT_FALSE(popup.IsOpenUI());
  EXPECT_EQ(Running(), "");
  popup.OnPurchaseButtonClick();
  game->Run(20);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"),
            before + ItemPackSystem::GetFirstItemAmount("Pack_Coupon_Breakfast"));
}

}  // namespace
}  // namespace Tessera
