#include "items/item_boxes.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/reward_popup.h"
#include "stats/player_battle_data.h"

namespace Tessera {
namespace {

using ItemBoxes = GameTest;

// Once the player has opened 51 boxes of the five highest tiers, the game saves on the server when the popup
// for opening boxes closes. If he opens all boxes of a kind, the popup closes before they are counted. So the
// third case reaches 51, but only the fourth one saves.
TEST_F(ItemBoxes, OpeningManyOfTheHighestTiersSavesOnTheServer) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(10);
  const struct {
    std::string_view box;
    int amount;
    bool isSaved;
  } cases[] = {{"Item_Treasure_box_Tier10", 60, false},
               {"Item_Treasure_box_Tier15", 50, false},
               {"Item_Treasure_box_Tier15", 1, false},
               {"Item_Treasure_box_Tier15", 50, true}};
  const auto& save = SaveLoadManager::GetInstance().ServerPlayerDataSaveSys;
  ConsumeItemPopupUIManager& popup = Screen<ConsumeItemPopupUIManager>();
  for (const auto& [box, amount, isSaved] : cases) {
    ASSERT_FALSE(save.IsRunning());
    ItemToInventorySystem::OnAddItemToInventory(box, amount);
    popup.OnOpenUI(box, true);
    popup.ButtonUIDic["Button_Consume"].Click();
    EXPECT_FALSE(popup.IsOpenUI());
    EXPECT_EQ(save.IsRunning(), isSaved) << amount << " " << box;
    game->Run(5);
  }
}

TEST_F(ItemBoxes, TheBackKeyClosesTheListOfTheirContentsFirst) {
  ASSERT_TRUE(game->StartToPlay());
  ItemToInventorySystem::OnAddItemToInventory("Item_Treasure_box_Tier10", 2);
  ConsumeItemPopupUIManager& popup = Screen<ConsumeItemPopupUIManager>();
  popup.OnOpenUI("Item_Treasure_box_Tier10", true);
  popup.ButtonUIDic["Button_Amount_Down"].Click();
  popup.ButtonUIDic["Button_Consume"].Click();
  ASSERT_TRUE(Screen<ToastGetItemPopupUIManager>().IsOpenUI());
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  EXPECT_FALSE(Screen<ToastGetItemPopupUIManager>().IsOpenUI());
  EXPECT_TRUE(popup.IsOpenUI());
}

TEST_F(ItemBoxes, ShowHowMuchGoldTheyGave) {
  ASSERT_TRUE(game->StartToPlay());
  GetData::PlayerMainStageData()->StageLevel = 600;
  const auto gold = [] { return ItemGetInventorySystem::GetItemAmount("Item_Gold"); };
  const int64_t before = gold();
  ItemToInventorySystem::OnAddItemToInventory("Item_Treasure_box_Tier15", 60);
  Screen<ConsumeItemPopupUIManager>().OnOpenUI("Item_Treasure_box_Tier15", true);
  Screen<ConsumeItemPopupUIManager>().ButtonUIDic["Button_Consume"].Click();
  const std::string paid = GetWord::ShortNumber(double(gold() - before));
  game->Run(10);
  int places = 0;
  const auto& slots = Screen<ToastGetItemPopupUIManager>().Slots();
  for (size_t i = 0; i < slots.Count(); ++i)
    places += slots[i].TextUIDic[ToastGetItemPopupSlotUIEntity::TextEnum::Set_Item_Amount].Get() == paid;
  EXPECT_EQ(places, 1) << paid;
}

TEST_F(ItemBoxes, ShowTheirChances) {
  ASSERT_TRUE(game->StartToPlay());
  std::string shown;
  for (const PopupItem& thing : ItemBoxConsumeSystem::ChancesOf("Item_Event_Day_Lucky_Bag"))
    shown += thing.name + " " + thing.amount + "; ";
  EXPECT_EQ(shown,
            "Diamonds ×100 50.0%; Rubies ×10 30.0%; Tier 8 Treasure Chest 15.0%; Diamonds ×3,000 5.00%; ");
}

TEST_F(ItemBoxes, AsManyOpenAsThePlayerHasChosen) {
  ASSERT_TRUE(game->StartToPlay());
  constexpr std::string_view kBag = "Item_Event_Day_Lucky_Bag";
  const auto held = [](std::string_view item) { return ItemGetInventorySystem::GetItemAmount(item); };
  ItemToInventorySystem::OnAddItemToInventory(kBag, 100);
  ConsumeItemPopupUIManager& popup = Screen<ConsumeItemPopupUIManager>();
  popup.OnOpenUI(kBag, true);
  for (const auto& [button, chosen] :
       {std::pair{"Button_Amount_Down", "99"}, {"Button_Amount_Full", "100"}, {"Button_Amount_Down", "99"}}) {
    popup.ButtonUIDic[button].Click();
    EXPECT_EQ(popup.TextUIDic["Set_Consume_Amount"].Get(), chosen);
  }
  popup.ButtonUIDic["Button_Consume"].Click();
  EXPECT_EQ(held(kBag), 1);
  EXPECT_GE(held("Item_Diamond"), 2000) << "about half of the bags contain 100 diamonds or more";
}

TEST_F(ItemBoxes, GearFromABoxAddsStatsAtOnce) {
  ASSERT_TRUE(game->StartToPlay());
  const auto strength = [] { return StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage; };
  const double before = strength();
  ItemToInventorySystem::OnAddItemToInventory("Item_Weapon_Epic_Box", 1);
  Screen<ConsumeItemPopupUIManager>().OnOpenUI("Item_Weapon_Epic_Box", true);
  Screen<ConsumeItemPopupUIManager>().ButtonUIDic["Button_Consume"].Click();
  EXPECT_GT(strength(), before);
}

}  // namespace
}  // namespace Tessera
