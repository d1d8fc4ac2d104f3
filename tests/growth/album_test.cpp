// Tests the album: its pages, its workshop and the sets of gear.
#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "core/screens/ui_manager.h"
#include "game/game_fixture.h"
#include "growth/collection/collection_materials.h"
#include "growth/collection/collection_products.h"
#include "growth/collection/collection_screen.h"
#include "growth/collection/set_rules.h"
#include "growth/collection/set_screen.h"
#include "growth/growth_records.h"
#include "items/gear/equipment.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "stats/player_battle_data.h"

namespace Tessera {
namespace {

constexpr std::string_view kJelly = "Item_MonsterA_Drop_001", kTotem = "Item_Collection_Product_001";
constexpr std::string_view kIron = "Item_Making_004";

class Album : public GameTest {
 protected:
  Album() {
    EXPECT_TRUE(isPlaying);
    game->Run(1);
    GetData::PlayerMainStageData()->StageLevel = 100;
  }
  static void Hold(std::string_view key, int64_t amount) {
    ItemToInventorySystem::OnAddItemToInventory(key, 0);
    ItemGetInventorySystem::GetItemInventoryData(key)->Amount = amount;
  }
  static int64_t Held(std::string_view key) { return ItemGetInventorySystem::GetItemAmount(key); }
  static double Damage() {
    StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
    return StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage;
  }

  const bool isPlaying = game->StartToPlay();  // comes first: the members below need a player
  CollectionUIManager& album = Screen<CollectionUIManager>();
  OrderedMap<std::string, CollectionMaterialRowData>& pages =
      *GetData::PlayerCollectionData()->CollectionMaterialInventoryDic;
};

TEST_F(Album, APageLevelCostsExactlyItsCopies) {
  const struct {
    int level, held, levelAfter, heldAfter;
    std::string_view shown;
  } cases[] = {{0, 9, 0, 9, "9/10"},
               {0, 10, 1, 0, "10/10"},
               {3, 111, 3, 111, "111/112"},
               {3, 113, 4, 1, "113/112"},
               {20, 9999, 20, 9999, "Max"}};
  CollectionMaterialSlotUIEntity& page = *album.MaterialSlotDic[kJelly];
  for (const auto& [level, held, levelAfter, heldAfter, shown] : cases) {
    pages[kJelly].Level = level;
    Hold(kJelly, held);
    album.OnOpenUI();
    EXPECT_EQ(page.TextUIDic["Set_Item_Amount"].Get(), shown);
    EXPECT_EQ(page.GetObjectUIDic["Get_New_Icon"].IsActive(), levelAfter > level) << shown;
    const double before = Damage();
    album.OnOpenWinMakeUI(kJelly);
    album.ButtonUIDic["Button_Make_Win_Make"].Click();
    EXPECT_EQ(pages[kJelly].Level, levelAfter) << level << ", " << held;
    EXPECT_EQ(page.TextUIDic["Set_Item_Level"].Get(), "Lv." + std::to_string(levelAfter));
    EXPECT_EQ(Held(kJelly), heldAfter) << level << ", " << held;
    EXPECT_EQ(Damage() > before, levelAfter > level);
    EXPECT_FALSE(album.ButtonUIDic["Button_Make_Win_Make"].IsInteractable())
        << "the button is disabled for a second";
    game->Run(1.5);
    EXPECT_EQ(album.ButtonUIDic["Button_Make_Win_Make"].IsInteractable(), levelAfter < 20);
  }
}

TEST_F(Album, APressRaisesOneLevelAndKeepsThePageOpen) {
  for (const auto& [key, page] : pages) Hold(key, 1000);
  Hold(kJelly, 10);
  album.OnOpenUI();
  album.OnOpenWinMakeUI(kJelly);
  Button& raise = album.ButtonUIDic["Button_Make_Win_Make"];
  const std::string promised = album.TextUIDic["Set_Next_Effect"].Get().substr(1);  // after "+"
  raise.OnPointerDown.Raise();
  raise.Click();
  game->Run(4);
  EXPECT_EQ(pages[kJelly].Level, 1);
  EXPECT_EQ(album.SelectedMaterialKey, kJelly);
  const SceneObject& land = *album.SlotContentUIDic["Slot_Content_Item"].Children().front();
  EXPECT_TRUE(land.Get<CollectionLandSlotUIEntity>()->TextUIDic["Set_Land_Count"].Get().starts_with("1/"));
  EXPECT_NE(album.TextUIDic["Set_Effect"].Get().find(promised), std::string::npos) << promised;
}

TEST_F(Album, TheArrowsTurnThePagesAndStopAtTheFirst) {
  const auto& all = CollectionSTO::GetInstance().CollectionMaterialInfoDic;
  album.OnOpenUI();
  album.OnOpenWinMakeUI(all.begin()->first);
  album.ButtonUIDic["Button_Next"].Tap();
  EXPECT_EQ(album.SelectedMaterialKey, std::next(all.begin())->first);
  for (int press = 0; press < 2; ++press) album.ButtonUIDic["Button_Prev"].Tap();
  EXPECT_EQ(album.SelectedMaterialKey, all.begin()->first);
}

TEST_F(Album, AMonsterFromAnUpdateHasAPageToo) {
  pages.Remove(kJelly);
  Hold(kJelly, 10);
  EXPECT_TRUE(CollectionMaterialUpgradeSystem::OnUpgradeMaterial(kJelly));
  EXPECT_EQ(pages[kJelly].Level, 1);
}

TEST_F(Album, AnIncompleteRecipeCostsNothing) {
  const ItemList recipe = CollectionProductDataInfoSystem::GetProductRecipeItemList(kTotem);
  for (const ItemInventoryData& item : recipe) Hold(item.ItemKey, item.Amount);
  Hold(recipe.back().ItemKey, recipe.back().Amount - 1);
  CollectionProductUpgradeSystem::OnMakeProduct(kTotem);
  EXPECT_EQ(CollectionProductDataInfoSystem::GetProductLevel(kTotem), 0);
  EXPECT_EQ(Held(recipe.front().ItemKey), recipe.front().Amount);

  Hold(recipe.back().ItemKey, recipe.back().Amount);
  const double before = Damage();
  CollectionProductUpgradeSystem::OnMakeProduct(kTotem);
  EXPECT_EQ(CollectionProductDataInfoSystem::GetProductLevel(kTotem), 1);
  EXPECT_GT(Damage(), before);
  for (const ItemInventoryData& item : recipe) EXPECT_EQ(Held(item.ItemKey), 0) << item.ItemKey;

  // At the maximum level, making a treasure costs nothing and does nothing.
  for (const ItemInventoryData& item : recipe) Hold(item.ItemKey, item.Amount);
  (*GetData::PlayerCollectionData()->CollectionProductInventoryDic)[kTotem].Level =
      CollectionProductCheckSystem::GetMaxLevel(kTotem);
  CollectionProductUpgradeSystem::OnMakeProduct(kTotem);
  EXPECT_EQ(Held(recipe.front().ItemKey), recipe.front().Amount);
}

TEST_F(Album, GoodsAreMadeOnlyWithAllItemsOfTheirRecipe) {
  for (const ItemInventoryData& item :
       CollectionInventoryProductDataInfoSystem::GetInventoryProductRecipeItemList(kIron))
    Hold(item.ItemKey, 2 * item.Amount + 1);
  for (int i = 0; i < 3; ++i) CollectionInventoryProductDataInfoSystem::OnMakeInventoryProduct(kIron);
  EXPECT_EQ(Held(kIron),
            2 * CollectionInventoryProductDataInfoSystem::GetInventoryProductInfo(kIron)->Make_Amount);
}

TEST_F(Album, TheWorkshopMakesWhatItMarksAsPossible) {
  album.OnOpenUI();
  const struct {
    std::string_view tab, key;
    CollectionMakeProductSlotUIEntity& product;
    ItemList recipe;
  } tabs[] = {{"Tab_Button_Product", kTotem, *album.ProductSlotDic[kTotem],
               CollectionProductDataInfoSystem::GetProductRecipeItemList(kTotem)},
              {"Tab_Button_Inventory_Product", kIron, *album.InventoryProductSlotDic[kIron],
               CollectionInventoryProductDataInfoSystem::GetInventoryProductRecipeItemList(kIron)}};
  for (const auto& [tab, key, product, recipe] : tabs) {
    const SceneObject& mark = product.GetObjectUIDic["Get_New_Icon"];
    album.ButtonUIDic[tab].Tap();
    EXPECT_FALSE(mark.IsActive());
    album.ButtonUIDic["Tab_Button_Make"].Tap();
    for (const ItemInventoryData& item : recipe) Hold(item.ItemKey, item.Amount);
    album.ButtonUIDic[tab].Tap();
    EXPECT_TRUE(mark.IsActive()) << key;
    product.ButtonUIDic["Button_Product_Make"].Tap();
    EXPECT_FALSE(mark.IsActive()) << key << ": the materials are spent";
  }
  EXPECT_EQ(tabs[0].product.TextUIDic["Set_Product_Level_Or_Amount"].Get(), "Lv.1");
  EXPECT_GT(Held(kIron), 0);
}

TEST_F(Album, TabsStayLockedUntilTheirStage) {
  using enum CollectionUIManager::TabContentEnum;
  GetData::PlayerMainStageData()->StageLevel = 99;
  album.OnOpenUI();
  album.OnShowTab(Tab_Content_Product);
  EXPECT_TRUE(album.TabContentUIDic[Tab_Content_Make].IsActive());
  GetData::PlayerMainStageData()->StageLevel = 100;
  album.OnShowTab(Tab_Content_Product);
  EXPECT_FALSE(album.TabContentUIDic[Tab_Content_Make].IsActive());
  album.OnOpenUI();
  EXPECT_TRUE(album.TabContentUIDic[Tab_Content_Make].IsActive());

  album.OnCloseUI();
  GetData::PlayerMainStageData()->StageLevel = 38;
  album.OnOpenUI();
  EXPECT_FALSE(album.IsOpenUI());
}

TEST_F(Album, ASetLevelNeedsAMinimumLevelOfAllItsPieces) {
  constexpr std::string_view kSet = "Collection_Weapon_01";
  const EquipmentCollectionInfo& info = *EquipmentCollectionInfoSystem::GetCollectionInfo(kSet);
  CollectionEquipmentUIManager& sets = Screen<CollectionEquipmentUIManager>();
  std::string shown;
  const auto levelAfterPress = [&](int setLevel, int weakest) {
    for (const std::string& piece : info.Collection_Item_Keys) {
      ItemInventoryData& held = *ItemEquipmentSystem::GetEquipInventoryData(piece);
      held.IsGet = true;
      held.Level = piece == info.Collection_Item_Keys.back() ? weakest : 1000;
    }
    (*GetData::PlayerCollectionData()->CollectionEquipmentDic)[kSet].Level = setLevel;
    sets.OnOpenUI("Tab_Button_Weapon");
    CollectionSetSlot& set = *sets.SetItemSlotDic[kSet];
    // Such as "9/10": the level of the weakest piece and the one that all need.
    shown = set.ItemSlotDic[info.Collection_Item_Keys.back()]->TextUIDic["Set_Level_Condition"].Get();
    const double before = Damage();
    set.ButtonUIDic["Button_Upgrade"].Click();
    const int levelAfter = EquipmentCollectionRecordSystem::GetCollectionSetItemLevel(kSet);
    EXPECT_EQ(Damage() > before, levelAfter > setLevel);
    EXPECT_EQ(set.TextUIDic["Set_Collection_Level"].Get(),
              levelAfter == info.Section_Level_Max ? "Max" : "Lv." + std::to_string(levelAfter));
    return levelAfter;
  };
  EXPECT_EQ(levelAfterPress(0, info.Start_Level - 1), 0);
  EXPECT_EQ(shown, std::to_string(info.Start_Level - 1) + "/" + std::to_string(info.Start_Level));
  EXPECT_EQ(levelAfterPress(0, info.Start_Level), 1);
  EXPECT_EQ(levelAfterPress(3, 3 * info.Level_Section - 1), 3);
  EXPECT_TRUE(shown.ends_with("/" + std::to_string(3 * info.Level_Section))) << shown;
  EXPECT_EQ(levelAfterPress(3, 3 * info.Level_Section), 4);
  EXPECT_EQ(levelAfterPress(info.Section_Level_Max, 1000), info.Section_Level_Max);
}

}  // namespace
}  // namespace Tessera
