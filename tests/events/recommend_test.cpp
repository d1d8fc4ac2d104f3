#include "core/events/update_manager.h"
#include "core/screens/ui_manager.h"
#include "events/recommend/recommend_screen.h"
#include "events/recommend/recommend_table.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "mainscreen/settings/game_setting.h"

namespace Tessera {
namespace {

using RecommendedGames = GameTest;

TEST_F(RecommendedGames, PayOnceAndThenShowTheirCouponCode) {
  ASSERT_TRUE(game->StartToPlay());
  auto& rows = const_cast<GameRecommendSTO&>(GameRecommendSTO::GetInstance()).GameRecommendInfoDic;
  for (const char* key : {"First", "Second"})
    rows[key] = {.Reward_Pack_Key = "Pack_Hot_Time_Gift_Reward", .Coupon_Code = "HELLO"};
  Screen<GameSettingUIManager>().OnOpenUI();
  Screen<GameSettingUIManager>().ButtonUIDic["Button_Game_Recommend"].Tap();
  GameRecommendUIManager& screen = Screen<GameRecommendUIManager>();
  ASSERT_TRUE(screen.IsOpenUI());
  const int64_t diamonds = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  screen.OnInstall("First");
  screen.OnInstall("Second");
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), diamonds);
  for (int i = 0; i < 2; ++i) UpdateManager::GetInstance().AppFocusOnEvent.OnStartAndClear();
  screen.OnSetRewardAndClaimed("Second");
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), diamonds + 300);
  EXPECT_FALSE(GameRecommendCheckSystem::IsClaimed("First")) << "only the last game that was opened counts";

  GameRecommendSlotUIEntity& slot = screen.RecommendSlotList[1];
  EXPECT_EQ(slot.TextUIDic["Set_Reward_Amount_Or_Coupon"].Get(), "HELLO");
  EXPECT_FALSE(slot.ButtonUIDic["Button_Install"].Object().IsActiveSelf());
  rows.clear();
}

}  // namespace
}  // namespace Tessera
