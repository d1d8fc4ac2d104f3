// Tests the pet screen: followers, growth, the roulette and the exchange for new pets.
#include "companions/pets/pet_screen.h"

#include <cmath>
#include <map>

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "battle/world_manager.h"
#include "companions/pets/pet_world.h"
#include "companions/pets/pets.h"
#include "core/data/setting_sto.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "engine/view/renderers.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/reward_popup.h"
#include "stats/player_battle_data.h"

namespace Tessera {
namespace {

using ItemGetInventorySystem::GetItemAmount;

constexpr const char *kCat = "Item_Pet_01", *kTreat = "Item_Pet_Enchant", *kLeaf = "Item_Leaves";

class PetScreenTest : public GameTest {
 protected:
  PetScreenTest() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
    Pets().OnOpenUI();
  }
  PetUIManager& Pets() { return Screen<PetUIManager>(); }
  void Give(std::string_view key, int64_t amount = 1) {
    ItemToInventorySystem::OnAddItemToInventory(key, amount);
  }
  void Press(std::string_view button) { Pets().ButtonUIDic[button].Click(); }
  void Choose(std::string_view petKey) { Pets().PetSlotDic[petKey]->ButtonUIDic["Button_Select"].Click(); }
  ItemInventoryData& Pet(std::string_view key) { return *PetDataInfoSystem::GetPetInventoryData(key); }
};

TEST_F(PetScreenTest, TreatsRaiseThePetsLevelAndFameRaisesItsClass) {
  Press("Button_Equip_Level_Upgrade");  // there is no pet yet
  Give(kCat);
  const int start = Pet(kCat).Level, cap = PetDataInfoSystem::GetUpgradeInfo(kCat, 1)->Level_Max;
  Press("Button_Equip_Level_Upgrade");
  EXPECT_EQ(Pet(kCat).Level, start) << "a level costs a treat";
  Give(kTreat, 1000);
  for (int press = 0; press <= cap; ++press) Press("Button_Equip_Level_Upgrade");
  EXPECT_EQ(Pet(kCat).Level, cap);
  const auto isShown = [&](std::string_view button) {
    return Pets().ButtonUIDic[button].Object().IsActiveSelf();
  };
  EXPECT_TRUE(isShown("Button_Equip_Grade_Upgrade"));
  Press("Button_Equip_Grade_Upgrade");
  EXPECT_EQ(Pet(kCat).ClassLevel, 1) << "a class costs fame";
  Give("Item_Fame", 1000);
  Press("Button_Equip_Grade_Upgrade");
  Press("Button_Equip_Grade_Upgrade");  // has no effect the second time
  EXPECT_EQ(Pet(kCat).ClassLevel, 2);
  EXPECT_EQ(Pet(kCat).Level, cap);
  EXPECT_TRUE(isShown("Button_Equip_Level_Upgrade"));
}

TEST_F(PetScreenTest, OpensWithTheFirstPetAndThenWithTheChosenOne) {
  Give("Item_Pet_03");
  for (const std::string_view shown : {kCat, "Item_Pet_02"}) {
    Pets().OnCloseUI();
    Pets().OnOpenUI();
    EXPECT_EQ(Pets().SelectedPetItemKey, shown);
    Choose("Item_Pet_02");
  }
}

TEST_F(PetScreenTest, ThreePetsFollowTheHero) {
  Press("Button_Equip");  // there is no pet yet
  EXPECT_EQ(PetDataInfoSystem::GetEquipPetKeyInArray(0), "");
  for (int n = 1; n <= 4; ++n) {
    const std::string key = "Item_Pet_0" + std::to_string(n);
    Give(key);
    Choose(key);
    Press("Button_Equip");
  }
  const auto& followers = WorldManager::GetInstance().PetEntDic;
  EXPECT_EQ(followers.size(), 3u);
  const struct {
    const char* key;
    bool isHeld, isEquipped;
  } entries[] = {{"Item_Pet_03", true, true}, {"Item_Pet_04", true, false}, {"Item_Pet_05", false, false}};
  for (const auto& [key, isHeld, isEquipped] : entries) {
    EXPECT_EQ(Pets().PetSlotDic[key]->GetObjectUIDic["Get_Not_Have"].IsActiveSelf(), !isHeld) << key;
    EXPECT_EQ(Pets().PetSlotDic[key]->GetObjectUIDic["Get_Equip"].IsActiveSelf(), isEquipped) << key;
  }
  const SceneObject& second = std::next(followers.begin())->second->Object();
  const SceneObject& portrait = Pets().PetEquipSlotList[1]->ImageUIic["Set_Pet_Icon"].Object();
  EXPECT_TRUE(portrait.IsActive());
  Pets().PetEquipSlotList[1]->ButtonUIDic["Button_Un_Equip"].Click();
  EXPECT_EQ(followers.size(), 2u);
  EXPECT_FALSE(portrait.IsActive());
  EXPECT_FALSE(second.IsActive()) << "a pet that has been sent away leaves the field";
  Press("Button_Equip");
  EXPECT_EQ(PetDataInfoSystem::GetEquipPetKeyInArray(1), "Item_Pet_04");
  EXPECT_EQ(PetDataInfoSystem::GetEquipPetKeyInArray(2), "Item_Pet_03");
}

TEST_F(PetScreenTest, EachStepStrengthensTheHero) {
  for (const char* item : {kCat, kTreat, "Item_Fame"}) Give(item, 1000);
  const auto power = StatPlayerBattleDataSetSystem::GetNormalBattlePower;
  Pet(kCat).ClassLevel = 2;
  Pet(kCat).Level = PetDataInfoSystem::GetUpgradeInfo(kCat, 2)->Level_Max - 1;
  for (const char* button : {"Button_Equip", "Button_Equip_Level_Upgrade", "Button_Equip_Grade_Upgrade"}) {
    const double before = power();
    Press(button);
    EXPECT_GT(power(), before) << button;
  }
  EXPECT_EQ(
      WorldManager::GetInstance().PetEntDic.begin()->second->PetBodyTransform->Get<SpriteRenderer>()->Picture,
      "Pet/Item_Pet_01/Class_3");
  const double together = power();
  Pets().PetEquipSlotList[0]->ButtonUIDic["Button_Un_Equip"].Click();
  EXPECT_LT(power(), together);
}

TEST_F(PetScreenTest, ShowsTheChosenPetWithItsPriceAndItsEffects) {
  Give("Item_Pet_03");
  Give(kTreat, 100);
  Pet("Item_Pet_03").ClassLevel = 2;
  Choose("Item_Pet_03");
  EXPECT_EQ(Pets().TextUIDic["Set_Select_Pet_Name"].Get(), GetWord::ItemName("Item_Pet_03"));
  const int64_t price = PetDataInfoSystem::GetUpgradeInfo("Item_Pet_03", 2)->Level_Up_Need_Item_Amount;
  EXPECT_EQ(Pets().TextUIDic["Set_Select_Pet_Food_Amount"].Get(), "100/" + std::to_string(price));
  // The first effect needs a pet that follows the hero. Each class adds another effect.
  for (size_t each = 0; each < Pets().PetEffectSlotList.size(); ++each)
    EXPECT_EQ(Pets().PetEffectSlotList[each]->GetObjectUIDic["Get_Lock"].IsActiveSelf(), each > 2) << each;
  const Text& effect = Pets().PetEffectSlotList[1]->TextUIDic["Set_Effect_Value"];
  const std::string before = effect.Get();
  Press("Button_Equip_Level_Upgrade");
  EXPECT_NE(effect.Get(), before);
}

// --- The roulette

TEST(ReelMotionTest, TurnsWithoutAJumpAndRestsOnItsGoal) {
  constexpr int kSymbols = 6;
  for (const double start : {0., 4., 2.3})
    for (int goal = 0; goal < kSymbols; ++goal) {
      const ReelMotion motion(start, goal, kSymbols);
      double before = start;
      for (double seconds = 0; seconds < 1.6; seconds += .01) {
        const double place = motion.PlaceAt(seconds);
        const double step = std::fmod(before - place + kSymbols, kSymbols);
        EXPECT_LT(step, .25) << start << " to " << goal << " at " << seconds;
        before = place;
      }
      EXPECT_EQ(before, goal);
    }
}

TEST_F(PetScreenTest, TheReelsShowTheReward) {
  FoodPlayButtonUISystem& machine = Pets().FoodPlayButtonUISys;
  Pets().OnSelectTab(PetUIManager::TabContentEnum::Tab_Content_Food);
  const auto isReady = [&] { return Pets().ButtonUIDic["Button_Food_Play"].IsInteractable(); };
  Press("Button_Food_Play");
  EXPECT_TRUE(isReady()) << "the reels don't turn without a leaf";
  Give(kLeaf, 100);
  int wins = 0;
  for (int play = 0; play < 20; ++play) {
    std::map<std::string, int64_t> before;
    for (const std::string& key : PetDataInfoSystem::GetRouletteInfo().Roulette_Item_Keys)
      before[key] = GetItemAmount(key);
    --before[kLeaf];
    Press("Button_Food_Play");
    EXPECT_FALSE(isReady());
    game->Run(2.1);
    ASSERT_TRUE(isReady());
    EXPECT_EQ(Pets().TextUIDic["Set_Food_Play_Need_Amount"].Get(),
              std::to_string(GetItemAmount(kLeaf)) + "/1");
    const std::string shown(machine.Shown(0));
    const bool isWin = machine.Shown(1) == shown && machine.Shown(2) == shown;
    wins += isWin;
    for (const auto& [key, amount] : before)
      EXPECT_EQ(GetItemAmount(key) > amount, isWin && key == shown)
          << key << " while " << shown << " is shown";
  }
  EXPECT_GT(wins, 0);
  EXPECT_LT(wins, 20);
  Press("Button_Food_Play");
  Pets().OnCloseUI();
  EXPECT_TRUE(isReady()) << "closing the screen ends the play";
}

TEST_F(PetScreenTest, ThirtyPlaysAtOnceCostThirtyLeaves) {
  Give(kLeaf, 29);
  Press("Button_Food_Play_30");
  EXPECT_EQ(GetItemAmount(kLeaf), 29);
  Give(kLeaf, 1);
  Press("Button_Food_Play_30");
  EXPECT_LT(GetItemAmount(kLeaf), 30);
  EXPECT_GT(GetItemAmount(kTreat), 0);
  EXPECT_LT(Screen<ToastGetItemPopupUIManager>().Slots().Count(), 30u)
      << "the popup leaves out plays without a win";
}

// --- The exchange for new pets

TEST_F(PetScreenTest, ARecipeShowsWhatItNeedsAndMakesTreatsWhileAPetCanGrow) {
  GetData::PlayerMainStageData()->StageLevel = SettingSTO::PetExchangeStageLevelCondition;
  const ItemInventoryData price =
      ItemPackSystem::GetFirstPackItem(PetDataInfoSystem::GetMakeInfo("Feed_03")->Recipe_Pack_Key);
  const std::string once = std::to_string(price.Amount), twice = std::to_string(2 * price.Amount);
  Give(price.ItemKey, 2 * price.Amount);
  Press("Tab_Button_Exchange");
  PetExchangeRecipeSlotUIEntity& recipe = *Pets().exchangeContentUISys.ExchangeRecipeDic["Feed_03"];
  PetExchangeRecipeItemSlotUIEntity& material = *recipe.RecipeItemSlotList.at(0);
  EXPECT_EQ(material.TextUIDic["Set_Need_Amount"].Get(), twice + "/" + once);
  material.ButtonUIDic["Button_Item_Info"].Click();
  EXPECT_EQ(Screen<ConsumeItemPopupUIManager>().TextUIDic["Set_Item_Name"].Get(),
            GetWord::ItemName(price.ItemKey));
  recipe.ButtonUIDic["Button_Make"].Click();
  EXPECT_GT(GetItemAmount(kTreat), 0);
  EXPECT_EQ(material.TextUIDic["Set_Need_Amount"].Get(), once + "/" + once);

  for (const auto& [key, pet] : PetSTO::GetInstance().PetInfoDic) {
    Give(key);
    Pet(key).Level = pet.Max_Level;
  }
  recipe.ButtonUIDic["Button_Make"].Click();
  EXPECT_EQ(GetItemAmount(price.ItemKey), price.Amount) << "no pet needs treats any more";
}

TEST_F(PetScreenTest, EachPetCanBeExchangedOnlyOnce) {
  Pets().OnSelectTab(PetUIManager::TabContentEnum::Tab_Content_Exchange);
  PetExchangeRecipeSlotUIEntity& recipe = *Pets().exchangeContentUISys.ExchangeRecipeDic[kCat];
  const ItemList price =
      ItemPackSystem::GetItemPackList(PetDataInfoSystem::GetMakeInfo(kCat)->Recipe_Pack_Key);
  const auto make = [&] {
    recipe.ButtonUIDic["Button_Make"].Click();
    return PetCheckSystem::IsHave(kCat);
  };
  GetData::PlayerMainStageData()->StageLevel = SettingSTO::PetExchangeStageLevelCondition;
  EXPECT_FALSE(make()) << "the player has nothing to exchange";
  for (int times = 0; times < 2; ++times) ItemToInventorySystem::OnAddItemListToInventory(price);
  GetData::PlayerMainStageData()->StageLevel = SettingSTO::PetExchangeStageLevelCondition - 1;
  EXPECT_FALSE(make()) << "the player hasn't reached the stage yet";
  GetData::PlayerMainStageData()->StageLevel = SettingSTO::PetExchangeStageLevelCondition;
  const double before = StatPlayerBattleDataSetSystem::GetNormalBattlePower();
  EXPECT_TRUE(make());
  EXPECT_GT(StatPlayerBattleDataSetSystem::GetNormalBattlePower(), before);
  EXPECT_FALSE(recipe.Object().IsActiveSelf());
  make();
  EXPECT_EQ(GetItemAmount(kCat), 1);
  EXPECT_EQ(GetItemAmount(price.front().ItemKey), price.front().Amount) << "paid once";
}

}  // namespace
}  // namespace Tessera
