// Tests game passes: when their rewards unlock, and that each is paid once.
#include "shop/passes/game_passes.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "quests/new_icons.h"
#include "shop/passes/game_pass_screen.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {
namespace {

using enum GamePassKindEnum;
constexpr std::string_view kFirst = "Shop_Pass_Level_1", kSecond = "Shop_Pass_Level_2";

class GamePasses : public GameTest {
 protected:
  GamePasses() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(5);
  }
  const ShopPassInfo& Pass() { return *PurchaseDataInfoSystem::GetPassInfo(kFirst); }
  int64_t Diamonds() { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); }
  void PressPurchase(std::string_view passKey) {
    GamePassUIManager& screen = Screen<GamePassUIManager>();
    screen.OnOpenUI();
    screen.OnTabChange(std::string(passKey));
    screen.ContentSlot->ButtonUIDic["Button_Purchase"].Tap();
  }
};

TEST_F(GamePasses, SectionsCoverTheLevelsOfThePass) {
  const struct {
    int start, max, step, sections;
  } kCases[] = {{10, 100, 10, 10}, {10, 95, 10, 9}, {10, 10, 10, 1}, {30, 10, 10, 0}};
  for (const auto& each : kCases) {
    const ShopPassInfo pass{
        .Pass_Level_Start = each.start, .Pass_Level_Max = each.max, .Pass_Level_Section = each.step};
    EXPECT_EQ(ItemShopGamePassSystem::GetSectionCount(pass), each.sections) << each.start << " " << each.max;
  }
}

TEST_F(GamePasses, ALatePurchaseUnlocksTheRewardsOfReachedLevels) {
  GetData::PlayerTitleData()->Level = 35;
  const int64_t free = ItemPackSystem::GetFirstItemAmount(Pass().Free_Pack_Key);
  const int64_t paid = ItemPackSystem::GetFirstItemAmount(Pass().Paid_Pack_Key);
  const int64_t before = Diamonds();
  EXPECT_TRUE(ItemShopGamePassClaimSystem::OnClaim(Paid, kFirst, 1).empty());
  EXPECT_TRUE(ItemShopGamePassClaimSystem::OnClaim(Free, kFirst, 4).empty());
  EXPECT_EQ(ItemShopGamePassClaimSystem::OnAllClaim(kFirst).size(), 3);
  EXPECT_EQ(Diamonds(), before + (1 + 2 + 3) * free);

  PressPurchase(kSecond);  // can't be bought before the first
  game->Run(30);
  EXPECT_FALSE(ItemShopGamePassSystem::IsAlreadyPurchase(kSecond));
  PressPurchase(kFirst);
  game->Run(30);
  EXPECT_FALSE(Screen<ServerLoadingUIManager>().IsOpenUI());
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Mileage"),
            ItemPackSystem::GetFirstItemAmount(Pass().Mileage_Pack_Key));
  PressPurchase(kFirst);
  game->Run(30);
  EXPECT_EQ(PurchaseDataInfoSystem::GetPurchaseCount(kFirst), 1);

  const int64_t now = Diamonds();
  GamePassContentSlotUIEntity& track = *Screen<GamePassUIManager>().ContentSlot;
  GamePassRewardSlotUIEntity& second = track.PassRewardSlotList[1];
  const SceneObject& isClaimed = second.GetObjectUIDic["Get_Paid_Item_Complete"];
  EXPECT_EQ(second.TextUIDic["Set_Paid_Item_Amount"].Get(), std::to_string(2 * paid));
  EXPECT_FALSE(second.GetObjectUIDic["Get_Paid_Lock"].IsActiveSelf());
  EXPECT_TRUE(track.PassRewardSlotList[3].GetObjectUIDic["Get_Paid_Lock"].IsActiveSelf());
  EXPECT_FALSE(isClaimed.IsActiveSelf());
  second.ButtonUIDic["Button_Paid_Reward"].Tap();
  second.ButtonUIDic["Button_Paid_Reward"].Tap();
  EXPECT_EQ(Diamonds(), now + 2 * paid);
  EXPECT_TRUE(isClaimed.IsActiveSelf());
  track.ButtonUIDic["Button_All_Claim"].Tap();
  track.ButtonUIDic["Button_All_Claim"].Tap();
  EXPECT_EQ(Diamonds(), now + (1 + 2 + 3) * paid);

  game->Run(2);
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_TRUE(ItemShopGamePassClaimSystem::OnAllClaim(kFirst).empty());
}

TEST_F(GamePasses, TheScreenReopensOnTheLastTab) {
  GamePassUIManager& screen = Screen<GamePassUIManager>();
  const auto open = [&] {
    screen.OnCloseUI();
    screen.OnOpenUI();
    return screen.ActivePassKey;
  };
  GetData::PlayerTitleData()->Level = 200;
  EXPECT_EQ(open(), kFirst);
  ItemShopGamePassClaimSystem::OnAllClaim(kFirst);
  GetData::PlayerMainStageData()->StageLevel = 20;
  EXPECT_EQ(open(), kFirst);
  screen.ButtonUIDic["Tab_Button_Stage"].Tap();
  EXPECT_EQ(open(), "Shop_Pass_Stage_1");

  // All free rewards of the first pass are claimed, so the screen shows the next pass.
  GetData::PlayerTitleData()->Level = 410;
  screen.ButtonUIDic["Tab_Button_Level"].Tap();
  EXPECT_EQ(screen.ActivePassKey, kSecond);
  screen.TabSlotList[0].ButtonUIDic["Button_Tab"].Tap();
  EXPECT_EQ(screen.ContentSlot->PassRewardSlotList[0].TextUIDic["Set_Condition"].Get(),
            std::to_string(Pass().Pass_Level_Start));
}

TEST_F(GamePasses, EveryTenthLevelAndStageLightsTheRedDots) {
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  using enum NewIconObjectEnum;
  const struct {
    int reached;
    bool isMarked;
  } cases[] = {{9, false}, {10, true}, {1000, true}, {1010, false}};
  for (const auto& [reached, isMarked] : cases) {
    SCOPED_TRACE(reached);
    dots.OnHide(MainIconGamePass);
    GetData::PlayerTitleData()->Level = GetData::PlayerMainStageData()->StageLevel = reached;
    NewPassCheckSystem::OnCheckNewPass();
    EXPECT_EQ(dots.IsOn(MainIconGamePass), isMarked);
    EXPECT_FALSE(dots.IsOn(StagePassTab));
    NewStagePassCheckUISystem::OnCheckNewPass();
    EXPECT_EQ(dots.IsOn(StagePassTab), isMarked);
    Screen<GamePassUIManager>().ButtonUIDic["Tab_Button_Stage"].Click();
    EXPECT_FALSE(dots.IsOn(StagePassTab));
  }
}

}  // namespace
}  // namespace Tessera
