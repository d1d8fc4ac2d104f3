// Tests fairies: their growth, how they follow the hero, their summons and their screen.
#include "companions/fairies/fairies.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/stage/progress_records.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/fairies/fairy_catalogue.h"
#include "companions/fairies/fairy_draws.h"
#include "companions/fairies/fairy_growth.h"
#include "companions/fairies/fairy_screen.h"
#include "companions/fairies/fairy_world.h"
#include "core/data/setting_sto.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/consume_item_popup.h"
#include "stats/player_battle_data.h"

namespace Tessera {
namespace {

using enum PetFairyGachaInfoKeyEnum;

constexpr const char *kFirst = "Item_Pet_Fairy_001", *kOther = "Item_Pet_Fairy_002",
                     *kRare = "Item_Pet_Fairy_021", *kRuby = "Item_Ruby",
                     *kEssence = "Item_Summon_Decomposition1";

class FairiesTest : public GameTest {
 protected:
  FairiesTest() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
    GetData::PlayerMainStageData()->StageLevel = 100;
  }
  // Adds `count` fairies and returns the ID of the last one.
  int AddFairies(const char* key, int count = 1) {
    PetFairyToInventorySystem::OnAddItemListToInventory(std::vector<std::string>(size_t(count), key));
    return GetData::PlayerInventoryData()->PetFairyLastId;
  }
  ItemInventoryData& Held(int id) { return *PetFairyDataInfoSystem::GetPetFairyInventoryData(id); }
  int Count() { return PetFairyDataInfoSystem::GetFairyHaveAmount(); }
  const std::vector<PetFairyEntity*>& InWorld() { return WorldManager::GetInstance().PetFairyEntList; }
  PetFairyUIManager& Page() { return Screen<PetFairyUIManager>(); }
};

TEST_F(FairiesTest, IdsAreNeverReused) {
  EXPECT_EQ(AddFairies(kFirst, 2), 2);
  PetFairyDismantleResultSystem::OnDismantle(std::vector{2});
  EXPECT_EQ(Count(), 1);
  EXPECT_EQ(AddFairies(kFirst), 3);
}

TEST_F(FairiesTest, UpgradesUseUpOnlyMatchingExpendableFairies) {
  AddFairies(kFirst, 8);  // IDs 1 to 8
  AddFairies(kOther);     // ID 9
  AddFairies(kRare, 5);   // IDs 10 to 14
  Held(2).IsLock = true;
  Held(3).IsEquip = true;
  Held(4).TierLevel = 5;
  const struct {
    const FairyMerge& merge;
    int target;
    std::vector<int> materials;
    bool isDone;
  } cases[] = {
      {PetFairyPromoteSystem, 1, {5, 6, 2}, false},    {PetFairyPromoteSystem, 1, {5, 6, 3}, false},
      {PetFairyPromoteSystem, 1, {5, 6, 4}, false},    {PetFairyPromoteSystem, 1, {5, 6, 9}, false},
      {PetFairyPromoteSystem, 1, {5, 6, 1}, false},    {PetFairyPromoteSystem, 1, {5, 5, 6}, false},
      {PetFairyPromoteSystem, 1, {5, 6, 99}, false},   {PetFairyPromoteSystem, 1, {5, 6, 7}, true},
      {PetFairyEnchantSystem, 8, {10, 11, 12}, false}, {PetFairyEnchantSystem, 10, {11, 12, 8}, false},
      {PetFairyEnchantSystem, 10, {11, 12, 13}, true},
  };
  for (const auto& [merge, target, materials, isDone] : cases) {
    const int before = Count();
    EXPECT_EQ(merge.OnUpgrade(target, materials), isDone) << target << " with " << materials[2];
    EXPECT_EQ(Count(), isDone ? before - 3 : before);
  }
  EXPECT_EQ(Held(1).TierLevel, 5);
  EXPECT_EQ(Held(10).EnchantLevel, 1);
  PetFairyDismantleResultSystem::OnDismantle(std::vector{2, 3});
  EXPECT_TRUE(PetFairyCheckSystem::IsHavePetFairy(2) && PetFairyCheckSystem::IsHavePetFairy(3));
}

TEST_F(FairiesTest, AFairyAtHerMaximumUsesUpNothing) {
  AddFairies(kRare, 4);  // IDs 1 to 4
  ItemToInventorySystem::OnAddItemToInventory(kEssence, 1000);
  ItemToInventorySystem::OnAddItemToInventory(SettingSTO::PetFairyLevelUpRecipeSecondItemKey, 1000);
  const std::vector materials{2, 3, 4};
  const PetFairyTierInfo tier = PetFairyDataInfoSystem::GetFairyTierInfo(Held(1).TierLevel);
  Held(1).Level = tier.Max_Upgrade_Level;
  EXPECT_FALSE(PetFairyLevelUpSystem::OnUpgradeLevel(1));
  Held(1).EnchantLevel = tier.Max_Enchant_Level;
  ASSERT_FALSE(PetFairyEnchantSystem.OnUpgrade(1, materials));
  const int highestTier = PetFairyDataInfoSystem::GetFairyInfo(kRare)->Pet_Tier_Max;
  for (int id = 1; id <= 4; ++id) Held(id).TierLevel = highestTier;
  EXPECT_FALSE(PetFairyPromoteSystem.OnUpgrade(1, materials));
  EXPECT_EQ(Count(), 4);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kEssence), 1000);
}

TEST_F(FairiesTest, EachLevelCostsMoreAndDismantlingRefundsTheCost) {
  const int id = AddFairies(kFirst);
  ItemToInventorySystem::OnAddItemToInventory(kEssence, 2 * (1 + 2 + 3) + 1);
  for (int i = 0; i < 5; ++i) PetFairyLevelUpSystem::OnUpgradeLevel(id);
  EXPECT_EQ(Held(id).Level, 4);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kEssence), 1);
  PetFairyDismantleResultSystem::OnDismantle(std::vector{id});
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kEssence), 1 + 12 + 15);
}

TEST_F(FairiesTest, ThreeFairiesOfDifferentKindsFollowTheHero) {
  for (const char* key : {kFirst, kFirst, kOther, kRare, "Item_Pet_Fairy_003"}) AddFairies(key);
  for (int id = 1; id <= 5; ++id) PetFairyEquipSystem::OnFairyEquip(id);
  ASSERT_EQ(InWorld().size(), 3u);
  EXPECT_FALSE(Held(2).IsEquip) << "a fairy of this kind is already equipped";
  EXPECT_FALSE(Held(5).IsEquip) << "three fairies are already equipped";
  game->Run(10);
  const Vec2 hero = WorldManager::GetInstance().PlayerEnt->Object().WorldPosition();
  for (const PetFairyEntity* fairy : InWorld())
    EXPECT_LT(Distance(fairy->Object().WorldPosition(), hero), 4) << fairy->PetFairyKey;
  PetFairyEquipSystem::OnFairyUnEquip(1);
  EXPECT_EQ(InWorld().size(), 2u);
}

// Summons and promotions are saved immediately, even if the game ends at the same moment.
TEST_F(FairiesTest, SummonsAndPromotionsAreSavedAtOnce) {
  ItemToInventorySystem::OnAddItemToInventory(kRuby, 1000);
  EXPECT_EQ(PetFairyDrawSystem::OnPlayGacha(Pet_Ruby_Gacha, 9).size(), 9u);
  EXPECT_TRUE(PetFairyDrawSystem::OnPlayGacha(Pet_Ruby_Gacha, 9).empty());
  AddFairies(kOther, 4);  // IDs 10 to 13
  PetFairyEquipSystem::OnFairyEquip(13);
  ASSERT_TRUE(PetFairyPromoteSystem.OnUpgrade(13, std::vector{10, 11, 12}));
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kRuby), 100);
  EXPECT_EQ(Count(), 10);
  EXPECT_EQ(Held(13).TierLevel, 5);
  EXPECT_EQ(InWorld().size(), 1u) << "the equipped fairy follows the hero again";
}

TEST_F(FairiesTest, EachButtonSummonsAsManyFairiesAsItSays) {
  for (const char* goods : {kRuby, "Item_Diamond"})
    ItemToInventorySystem::OnAddItemToInventory(goods, 10'000);
  Page().OnOpenUI();
  Page().ButtonUIDic["Tab_Button_Gacha"].Tap();
  for (const auto& [button, fairies] : {std::pair("Button_Gacha_One", 1),
                                        {"Button_Gacha_Ten", 9},
                                        {"Button_Dia_Gacha_One", 1},
                                        {"Button_Dia_Gacha_Ten", 9}}) {
    const int before = Count();
    Page().ButtonUIDic[button].Click();
    EXPECT_EQ(Count() - before, fairies) << button;
  }
}

TEST_F(FairiesTest, SummonsNeedRoomInTheInventory) {
  ItemToInventorySystem::OnAddItemToInventory(kRuby, 5000);
  AddFairies(kFirst, 112);
  EXPECT_TRUE(PetFairyDrawSystem::OnPlayGacha(Pet_Ruby_Gacha, 9).empty());
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kRuby), 5000);
  EXPECT_EQ(PetFairyDrawSystem::OnPlayGacha(Pet_Ruby_Gacha, 1).size(), 1u);
}

TEST_F(FairiesTest, SummonedFairiesAppearOneByOneUntilTheWindowCloses) {
  ItemToInventorySystem::OnAddItemToInventory(kRuby, 10'000);
  Page().OnOpenUI();
  const SceneObject& list = *Page().SlotContentUIDic["Slot_Content_Gacha_List"].Children().front();
  const std::vector<GachaSlotUIEntity*>& fairies = list.Get<RevealUIEntity>()->Things();
  const auto seen = [&fairies] {
    return std::ranges::count_if(fairies, [](GachaSlotUIEntity* fairy) {
      return fairy->GetObjectUIDic["Get_Item_Panel"].IsActiveSelf();
    });
  };
  Page().ButtonUIDic["Button_Gacha_Ten"].Click();
  ASSERT_EQ(fairies.size(), 9u);
  game->Run(.45);
  EXPECT_EQ(seen(), 4);
  Page().ButtonUIDic["Button_Gacha_List_Close"].Tap();
  EXPECT_FALSE(Page().GetObjectUIDic["Get_Gacha_List"].IsActiveSelf());
  game->Run(1);
  EXPECT_LT(seen(), 9);
  Page().ButtonUIDic["Button_Gacha_One"].Click();
  game->Run(1);
  EXPECT_EQ(fairies.size(), 1u);
  EXPECT_EQ(seen(), 1);
}

TEST_F(FairiesTest, TheListKeepsTheSelectedFairy) {
  AddFairies(kOther, 3);
  Held(AddFairies(kFirst)).Level = 9;
  Page().OnOpenUI();
  ASSERT_TRUE(Page().IsOpenUI());
  const auto marked = [this] {
    std::vector<int> ids;
    for (size_t i = 0; i < Page().FairySlotList.Count(); ++i) {
      PetFairySlotUIEntity& slot = Page().FairySlotList[i];
      if (slot.GetObjectUIDic["Get_Selected"].IsActiveSelf()) ids.push_back(slot.FairyId);
    }
    return ids;
  };
  Page().FairySlotList[2].ButtonUIDic["Button_Select"].Click();
  const int chosen = Page().SelectedFairyId;
  for (const char* sort : {"Button_Fairy_Sort_3", "Button_Fairy_Sort_4", "Button_Fairy_Sort_1"}) {
    Page().ButtonUIDic[sort].Click();
    EXPECT_EQ(marked(), std::vector{chosen}) << sort;
  }
  // The tab for dismantling has a selection of its own. Back on the list, one fairy is marked again.
  Page().ButtonUIDic["Tab_Button_Dismantle"].Click();
  EXPECT_TRUE(marked().empty());
  Page().FairySlotList[0].ButtonUIDic["Button_Select"].Click();
  Page().FairySlotList[1].ButtonUIDic["Button_Select"].Click();
  EXPECT_EQ(marked().size(), 2u);
  Page().ButtonUIDic["Button_This_Dismantle"].Click();
  EXPECT_EQ(Count(), 2);
  Page().ButtonUIDic["Tab_Button_Pet_List"].Click();
  EXPECT_EQ(marked().size(), 1u);
}

TEST_F(FairiesTest, TheListIsSortedAsThePlayerAsks) {
  for (const char* key : {kFirst, kRare, kOther, kRare}) AddFairies(key);  // IDs 1 to 4
  Held(1).Level = 3;
  Held(2).EnchantLevel = 1;
  Held(3).Level = 9;
  Held(4).TierLevel = 3;
  Page().OnOpenUI();
  const std::pair<const char*, std::vector<int>> cases[] = {{"Button_Fairy_Sort_1", {4, 2, 1, 3}},
                                                            {"Button_Fairy_Sort_2", {2, 1, 3, 4}},
                                                            {"Button_Fairy_Sort_3", {3, 1, 4, 2}},
                                                            {"Button_Fairy_Sort_4", {1, 2, 3, 4}}};
  for (const auto& [button, order] : cases) {
    Page().ButtonUIDic[button].Click();
    std::vector<int> shown;
    for (size_t i = 0; i < Page().FairySlotList.Count(); ++i)
      shown.push_back(Page().FairySlotList[i].FairyId);
    EXPECT_EQ(shown, order) << button;
  }
}

TEST_F(FairiesTest, AFairyStrengthensTheHeroWhileSheFollowsHim) {
  ItemToInventorySystem::OnAddItemToInventory(kEssence, 100);
  AddFairies(kFirst);
  Page().OnOpenUI();
  const auto powerAfter = [this](std::string_view button) {
    Page().ButtonUIDic[button].Tap();
    return StatPlayerBattleDataSetSystem::GetNormalBattlePower();
  };
  const double alone = StatPlayerBattleDataSetSystem::GetNormalBattlePower();
  const double together = powerAfter("Button_Equip");
  EXPECT_GT(together, alone);
  EXPECT_GT(powerAfter("Button_Level_Up"), together);
  EXPECT_EQ(powerAfter("Button_Un_Equip"), alone);
}

TEST_F(FairiesTest, TheScreenShowsTheSelectedFairyAndWhatHerLevelsCost) {
  ItemToInventorySystem::OnAddItemToInventory(kEssence, 100);
  ItemToInventorySystem::OnAddItemToInventory(SettingSTO::PetFairyLevelUpRecipeSecondItemKey, 7);
  AddFairies(kFirst);
  Page().OnOpenUI();
  auto* effect =
      Page().SlotContentUIDic["Slot_Content_Select_Pet_Effect"].GetInChildren<PetFairyEffectSlotUIEntity>();
  auto* cost =
      Page().SlotContentUIDic["Slot_Content_Levelup_Recipe"].GetInChildren<PetFairyItemRecipeSlotUIEntity>();
  ASSERT_TRUE(effect && cost);
  const std::string effectBefore = effect->TextUIDic["Set_Stat_Value"].Get();
  for (const char* button : {"Button_Equip", "Button_Level_Up"}) Page().ButtonUIDic[button].Tap();
  EXPECT_NE(effect->TextUIDic["Set_Stat_Value"].Get(), effectBefore);
  EXPECT_EQ(Page().TextUIDic["Set_Fairy_Name"].Get(), GetWord::ItemName(kFirst));
  EXPECT_TRUE(Page().TextUIDic["Set_Fairy_Level"].Get().ends_with("2"));
  EXPECT_TRUE(Page().FairySlotList[0].GetObjectUIDic["Get_Equip"].IsActive());
  EXPECT_EQ(cost->TextUIDic["Set_Need_Amount"].Get(),
            std::to_string(PetFairyLevelUpSystem::GetLevelUpNeedItemList(1).front().Amount));
  game->Run(1.1);  // until the held amounts are shown
  EXPECT_EQ(Page().TextUIDic["Set_Level_Up_Need_Item_1_Amount_Monitor"].Get(),
            std::to_string(ItemGetInventorySystem::GetItemAmount(kEssence)));
  EXPECT_EQ(Page().TextUIDic["Set_Level_Up_Need_Item_2_Amount_Monitor"].Get(), "7");
  cost->ButtonUIDic["Button_Item_Info"].Tap();
  EXPECT_EQ(Screen<ConsumeItemPopupUIManager>().TextUIDic["Set_Item_Name"].Get(),
            GetWord::ItemName(kEssence));
}

TEST_F(FairiesTest, DismantlingPaysWhatTheScreenPromises) {
  AddFairies(kOther, 3);
  Held(AddFairies(kFirst)).Level = 9;
  Page().OnOpenUI();
  Page().ButtonUIDic["Tab_Button_Dismantle"].Click();
  // The second tap on a fairy spares her.
  for (const size_t tapped : {0, 1, 2, 2}) Page().FairySlotList[tapped].ButtonUIDic["Button_Select"].Click();
  auto* essence = Page()
                      .SlotContentUIDic["Slot_Content_Dismantle_Result"]
                      .GetInChildren<PetFairyItemRecipeSlotUIEntity>();
  ASSERT_TRUE(essence);
  const std::string promised = essence->TextUIDic["Set_Need_Amount"].Get();
  Page().ButtonUIDic["Button_This_Dismantle"].Click();
  EXPECT_EQ(std::to_string(ItemGetInventorySystem::GetItemAmount(kEssence)), promised);
  EXPECT_EQ(Count(), 2);
  EXPECT_EQ(Page().FairySlotList.Count(), 2u);
}

TEST_F(FairiesTest, DismantlingATierSparesLockedFairies) {
  for (const char* key : {kRare, "Item_Pet_Fairy_011", kFirst, kFirst, kFirst}) AddFairies(key);
  Page().OnOpenUI();
  Page().FairySlotList[4].ButtonUIDic["Button_Select"].Click();
  const int locked = Page().SelectedFairyId;
  Page().ButtonUIDic["Button_Fairy_Lock"].Tap();
  Page().ButtonUIDic["Tab_Button_Dismantle"].Tap();
  for (const auto& [tier, left] : {std::pair("N", 3), std::pair("R", 2), std::pair("SR", 1)}) {
    const int before = Count();
    Page().ButtonUIDic["Button_This_Dismantle_Batch"].Tap();
    Page().ButtonUIDic["Button_Dismantle_Batch_" + std::string(tier)].Tap();
    EXPECT_EQ(Count(), before) << "the player hasn't confirmed yet";
    Screen<ChoicePopupUIManager>().ButtonUIDic["Accept_Button"].Tap();
    EXPECT_EQ(Count(), left) << tier;
  }
  EXPECT_TRUE(PetFairyCheckSystem::IsHavePetFairy(locked));
}

TEST_F(FairiesTest, RaisedFairiesAreUsedUpOnlyAfterAQuestion) {
  for (const char* key : {kRare, "Item_Pet_Fairy_022", "Item_Pet_Fairy_023", "Item_Pet_Fairy_024"})
    Held(AddFairies(key)).Level = 2;
  Page().OnOpenUI();
  const int chosen = Page().SelectedFairyId;
  Page().ButtonUIDic["Button_Enchant"].Tap();
  for (size_t i = 0; i < 3; ++i) Page().FairySlotList[i].ButtonUIDic["Button_Select"].Click();
  Page().ButtonUIDic["Button_This_Enchant"].Tap();
  EXPECT_EQ(Count(), 4);
  Screen<ChoicePopupUIManager>().ButtonUIDic["Accept_Button"].Tap();
  EXPECT_EQ(Count(), 1);
  EXPECT_EQ(Held(chosen).EnchantLevel, 1);
}

TEST_F(FairiesTest, TheScreenPromotesAFairy) {
  AddFairies(kFirst, 5);
  Page().OnOpenUI();
  const int chosen = Page().SelectedFairyId;
  Page().ButtonUIDic["Button_Promote"].Click();
  for (size_t i = 0; i < 4; ++i) Page().FairySlotList[i].ButtonUIDic["Button_Select"].Click();
  Page().ButtonUIDic["Button_This_Promote"].Click();
  EXPECT_EQ(Held(chosen).TierLevel, 5);
  EXPECT_EQ(Count(), 2);
  EXPECT_TRUE(Page().WindowUIDic["Window_Promote_Success"].IsActiveSelf());
  const SceneObject& after = Page().GetObjectUIDic["Get_Promote_Next_Slot"];
  EXPECT_EQ(after.GetInChildren<PetFairySlotUIEntity>()->TextUIDic["Set_Pet_Tier"].Get(), "R");
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  EXPECT_FALSE(Page().WindowUIDic["Window_Promote_Success"].IsActiveSelf());
  EXPECT_TRUE(Page().IsOpenUI());
  Page().ButtonUIDic["Button_Promote"].Click();
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  EXPECT_FALSE(Page().IsOpenUI()) << "the back key closes the screen instead of returning to the list";
}

TEST_F(FairiesTest, TheCatalogueDescribesTheKindThatIsTapped) {
  PetFairyCollectionUIManager& catalogue = Screen<PetFairyCollectionUIManager>();
  Page().OnOpenUI();
  Page().ButtonUIDic["Button_Collection"].Tap();
  const auto& kinds = catalogue.SlotContentUIDic["Slot_Content_R"].Children();
  const Text& name = catalogue.TextUIDic["Set_Fairy_Name"];
  const auto nameOf = [&](size_t place) {
    return GetWord::ItemName(kinds.at(place)->Get<PetFairySlotUIEntity>()->ItemFairyKey);
  };
  kinds.at(1)->Get<PetFairySlotUIEntity>()->ButtonUIDic["Button_Select"].Tap();
  EXPECT_EQ(name.Get(), nameOf(1));
  catalogue.ButtonUIDic["Button_Right"].Tap();
  EXPECT_EQ(name.Get(), nameOf(2));
  catalogue.ButtonUIDic["Button_Win_Close"].Tap();
  EXPECT_FALSE(catalogue.WindowUIDic["Window_Fairy_Info"].IsActiveSelf());
  EXPECT_TRUE(catalogue.IsOpenUI());
}

// The promoted fairy partly covers the place of the "Promote" button. A player who taps there again wants to
// continue.
TEST_F(FairiesTest, ATapOnThePromotedFairyContinues) {
  AddFairies(kFirst, 4);
  Page().OnOpenUI();
  Page().ButtonUIDic["Button_Promote"].Click();
  for (size_t i = 0; i < 3; ++i) Page().FairySlotList[i].ButtonUIDic["Button_Select"].Click();
  Page().ButtonUIDic["Button_This_Promote"].Click();
  ASSERT_TRUE(Page().WindowUIDic["Window_Promote_Success"].IsActiveSelf());
  const SceneObject& place = Page().GetObjectUIDic["Get_Promote_Next_Slot"];
  place.GetInChildren<PetFairySlotUIEntity>()->ButtonUIDic["Button_Select"].Click();
  EXPECT_FALSE(Page().WindowUIDic["Window_Promote_Success"].IsActiveSelf());
}

}  // namespace
}  // namespace Tessera
