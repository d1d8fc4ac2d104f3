// Tests coupon codes: what they give, and that none pays twice.
#include "social/mail/coupons.h"

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "events/event_records.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "mainscreen/settings/game_setting.h"
#include "social/chat/chat_screen.h"

namespace Tessera {
namespace {

class Coupons : public GameTest {
 protected:
  Coupons() { EXPECT_TRUE(game->StartToPlay()); }
  // Enters the code twice and returns how many diamonds it brought.
  int64_t Use(const std::string& code) {
    const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
    for (int i = 0; i < 2; ++i)  // a double tap
      SingleCouponSystem::IsSingleCoupon(code) ? SingleCouponSystem::OnUseCoupon(code)
                                               : PlayfabCouponSystem::OnUseCoupon(code);
    game->Run(2);
    return ItemGetInventorySystem::GetItemAmount("Item_Diamond") - before;
  }
};

TEST_F(Coupons, PayOnceForEachCodeAndEachKind) {
  ServiceOperator operators(folder_ / "services.db");
  operators.SetCoupon("AGAIN", "Coupon_Mondays", "Item_Diamond,300");
  const struct {
    const char* code;
    int64_t diamonds;
  } uses[] = {{"BreakFast", 500}, {"breakfast", 0}, {"mondays", 300},   {"mondays", 0},
              {"again", 0},       {"nonsense", 0},  {"LARKSPIRE", 1000}};
  for (const auto& [code, diamonds] : uses) EXPECT_EQ(Use(code), diamonds) << code;
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(*GetData::PlayerEventData()->UseCouponList,
            (std::vector<std::string>{"breakfast", "Coupon_Mondays", "Coupon_Welcome"}));
}

TEST_F(Coupons, CanBeEnteredInTheSettingsAndInTheChat) {
  const auto diamonds = [] { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); };
  const int64_t before = diamonds();
  GameSettingUIManager& settings = Screen<GameSettingUIManager>();
  settings.OnOpenUI();
  settings.GetObjectUIDic["Get_Input_Text"].Add<InputField>().Set("breakfast");
  settings.ButtonUIDic["Button_Use_Coupon"].Tap();
  game->Run(1);
  EXPECT_EQ(diamonds(), before + 500);
  GetData::PlayerMainStageData()->StageLevel = 100;  // unlocks the chat
  Screen<ChatUIManager>().OnOpenUI();
  Screen<ChatUIManager>().ChatMessageInputLegacy->Set("/code mondays");
  Screen<ChatUIManager>().ButtonUIDic["Button_Publish"].Tap();
  game->Run(1);
  EXPECT_EQ(diamonds(), before + 800);
}

TEST_F(Coupons, CanBeRedeemedAgainAfterALostAnswer) {
  ServiceOperator operators(folder_ / "services.db");
  operators.SetTrouble("RedeemCoupon", SimulatedFault::Lose);
  EXPECT_EQ(Use("mondays"), 0);
  operators.ClearTroubles();
  EXPECT_EQ(Use("mondays"), 300);
  EXPECT_EQ(Use("mondays"), 0);
}

TEST_F(Coupons, PayNothingAfterTheyHaveExpired) {
  DataManager::GetInstance().ServerDateTime = DateTime::Utc({3000, 1, 1});
  EXPECT_EQ(Use("breakfast"), 0);
  EXPECT_FALSE(GetData::PlayerEventData()->UseCouponList.value_or(std::vector<std::string>()).size());
}

TEST_F(Coupons, PayAndRecordNothingIfTheRewardIsInvalid) {
  ServiceOperator operators(folder_ / "services.db");
  for (const std::string reward :
       {"", "Item_Diamond", "Item_Diamond,many", "Item_Diamond,-5", "Item_Diamond,5/Item_Of_Tomorrow,1"}) {
    operators.SetCoupon("ODD" + reward, "Coupon_Odd", reward);
    EXPECT_EQ(Use("ODD" + reward), 0) << reward;
  }
  EXPECT_FALSE(GetData::PlayerEventData()->UseCouponList.value_or(std::vector<std::string>()).size());
}

}  // namespace
}  // namespace Tessera
