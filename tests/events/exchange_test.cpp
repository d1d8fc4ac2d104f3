#include "account/documents/get_data.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "events/event_records.h"
#include "events/event_table.h"
#include "events/exchange/exchange_rules.h"
#include "events/exchange/exchange_screen.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"

namespace Tessera {
namespace {

class Exchange : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    GoTo("2027-02-05 00:00:00");
    ItemToInventorySystem::OnAddItemToInventory(kHeart, 100000);
  }
  static void GoTo(std::string_view time) {
    DataManager::GetInstance().ServerDateTime = *DateTime::Parse(std::string(time));
  }
  static int64_t Held(std::string_view key) { return ItemGetInventorySystem::GetItemAmount(key); }
  static constexpr std::string_view kHeart = "Item_Event_020", kOffer = "Exchange_2027_02_Diamonds";
};

TEST_F(Exchange, EachOfferHasItsOwnLimit) {
  const ExchangeInfo offer = *ExchangeDataInfoSystem::GetExchangeInfo(kOffer);
  const int64_t diamonds = Held("Item_Diamond");
  for (int i = 0; i < offer.Exchange_Limit; ++i) EXPECT_TRUE(OnExchange(kOffer));
  EXPECT_FALSE(OnExchange(kOffer));
  EXPECT_EQ(Held("Item_Diamond"), diamonds + offer.Exchange_Limit * offer.Reward_Item_Amount);
  EXPECT_EQ(Held(kHeart), 100000 - offer.Exchange_Limit * offer.Need_Item_Amount);
  EXPECT_TRUE(OnExchange("Exchange_2027_02_Dice")) << "the other offers are still available";

  ItemUseInventorySystem::OnAllUseItemFromInventory(kHeart);
  EXPECT_FALSE(OnExchange("Exchange_2027_02_Dice"));
  EXPECT_EQ(ExchangeDataInfoSystem::GetExchangeCount("Exchange_2027_02_Dice"), 1);

  GoTo("2028-02-05 00:00:00");
  ItemToInventorySystem::OnAddItemToInventory(kHeart, 1000);
  EXPECT_TRUE(OnExchange("Exchange_2028_02_Diamonds")) << "next year's event has offers of its own";
}

TEST_F(Exchange, EachOfferGivesWhatItShowsAndCountsDown) {
  ExchangeUIManager& stall = Screen<ExchangeUIManager>();
  stall.OnOpenUI();
  ASSERT_EQ(stall.ExchangeSlotList.Count(), ExchangeDataInfoSystem::GetPlayingExchangeKeys().size());
  for (size_t i = 0; i < stall.ExchangeSlotList.Count(); ++i) {
    ExchangeItemSlotUIEntity& slot = stall.ExchangeSlotList[i];
    SCOPED_TRACE(slot.ExchangeKey);
    const ExchangeInfo& offer = *ExchangeDataInfoSystem::GetExchangeInfo(slot.ExchangeKey);
    const int64_t rewards = Held(offer.Reward_Item_Key), hearts = Held(kHeart);
    const auto isLeft = [&](int times) {
      return slot.TextUIDic["Set_Limit"].Get().find(std::to_string(times)) != std::string::npos;
    };
    EXPECT_TRUE(isLeft(offer.Exchange_Limit));
    slot.ButtonUIDic["Button_Exchange"].Tap();
    EXPECT_EQ(slot.TextUIDic["Set_Reward_Item_Amount"].Get(),
              GetWord::ShortNumber(double(Held(offer.Reward_Item_Key) - rewards)));
    EXPECT_EQ(slot.TextUIDic["Set_Need_Item_Amount"].Get(),
              GetWord::ShortNumber(double(hearts - Held(kHeart))));
    EXPECT_TRUE(isLeft(offer.Exchange_Limit - 1));
    EXPECT_EQ(stall.TextUIDic["Set_Need_Item_Amount"].Get(), GetWord::ShortNumber(double(Held(kHeart))));
  }
}

TEST_F(Exchange, AnEventThatEndsOnTheOpenScreenTakesNothing) {
  ExchangeUIManager& stall = Screen<ExchangeUIManager>();
  stall.OnOpenUI();
  ASSERT_TRUE(stall.IsOpenUI());
  EXPECT_EQ(stall.ExchangeSlotList[0].ExchangeKey, kOffer);
  const auto press = [&stall] { stall.ExchangeSlotList[0].ButtonUIDic["Button_Exchange"].Click(); };
  GoTo("2027-02-18 23:59:59");
  press();
  EXPECT_EQ(ExchangeDataInfoSystem::GetExchangeCount(kOffer), 1);
  const int64_t hearts = Held(kHeart);
  GoTo("2027-02-19 00:00:00");
  press();
  EXPECT_EQ(Held(kHeart), hearts);
  EXPECT_FALSE(stall.IsOpenUI());
}

TEST_F(Exchange, OnlyTheCountsOfRemovedOffersAreDeleted) {
  ASSERT_TRUE(OnExchange(kOffer));
  auto& counts = *GetData::PlayerEventData()->ExchangeRecordDic;
  counts["Exchange_Of_Old"] = 3;
  ExchangeRecordClearSystem::OnCheckRemoveKeyToClearExchangeDic();
  EXPECT_FALSE(counts.Has("Exchange_Of_Old"));
  EXPECT_EQ(ExchangeDataInfoSystem::GetExchangeCount(kOffer), 1);
}

}  // namespace
}  // namespace Tessera
