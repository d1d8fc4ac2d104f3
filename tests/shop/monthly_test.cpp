// Tests monthly packages: the reward of each paid day must arrive once, either claimed or by mail.
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/events/moments.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/purchases/purchase_records.h"
#include "shop/shop_screen.h"
#include "social/mail/local_mailbox.h"

namespace Tessera {
namespace {

constexpr std::string_view kMonth = "Shop_Monthly_Breakfast", kForever = "Shop_Monthly_Forever";

class MonthlyPackages : public GameTest {
 protected:
  MonthlyPackages() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(5);
  }
  PurchaseMonthlyRecordData& Record(std::string_view key = kMonth) {
    return *GetData::PlayerTitleData()->PurchaseMonthlyRecordDic.Find(key);
  }
  // Moves the dates of the record back, as if `days` had passed.
  void DaysLater(int days, std::string_view key = kMonth) {
    for (DateTime* time : {&Record(key).StartDateTime, &Record(key).LastClaimDateTime})
      *time = time->AddDays(-days);
  }
  int Missed() {
    int mails = 0;
    for (const PostboxPostRowData& mail : PostboxLocalSystem::GetPostList())
      mails +=
          mail.ItemPackageKey == PurchaseMonthlyInfoSystem::GetMonthlyInfo(kMonth)->Daily_Reward_Pack_Key;
    return mails;
  }
  int64_t Diamonds() { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); }
};

TEST_F(MonthlyPackages, PayEachDayOnceUntilTheLast) {
  const ShopMonthlyInfo& info = *PurchaseMonthlyInfoSystem::GetMonthlyInfo(kMonth);
  const int64_t now = ItemPackSystem::GetFirstItemAmount(info.Immediately_Reward_Pack_Key);
  const int64_t daily = ItemPackSystem::GetFirstItemAmount(info.Daily_Reward_Pack_Key);
  const int64_t before = Diamonds();
  MonthlyClaimButtonUISystem::OnClaim(kMonth);
  MonthlyPurchaseButtonUISystem::OnComplete(kMonth);
  MonthlyClaimButtonUISystem::OnClaim(kMonth);
  EXPECT_EQ(Diamonds(), before + now + daily);

  struct Case {
    const char* what;
    int daysLater;
    bool isRenewed;
    int remaining, missed;  // days left after the claim; missed days sent by mail, in total
  };
  const Case kCases[] = {{"the next day", 1, false, 28, 0},
                         {"two days missed", 3, false, 25, 2},
                         {"renewed on a claimed day", 0, true, 54, 2},
                         {"approved after two days", 3, true, 81, 4},
                         {"all others missed", 200, false, 0, 85},
                         {"nothing left", 5, false, 0, 85},
                         {"bought again", 5, true, 29, 85}};
  for (const Case& each : kCases) {
    SCOPED_TRACE(each.what);
    DaysLater(each.daysLater);
    if (each.isRenewed) MonthlyPurchaseButtonUISystem::OnComplete(kMonth);
    MonthlyClaimButtonUISystem::OnClaim(kMonth);
    MonthlyClaimButtonUISystem::OnClaim(kMonth);
    EXPECT_EQ(Record().RemainClaimCount, each.remaining);
    EXPECT_EQ(Missed(), each.missed);
  }
}

TEST_F(MonthlyPackages, SendMissedDaysWhenTheirTabIsOpened) {
  ShopInventoryUIManager& shop = Screen<ShopInventoryUIManager>();
  const auto look = [&] {
    shop.OnOpenUI();
    EXPECT_TRUE(shop.TabContentUIDic["Tab_Content_Package"].IsActive())
        << "the shop opens on this tab even if a reward waits on another";
    shop.OnTabChange(ShopInventoryUIManager::TabContentEnum::Tab_Content_Monthly);
    shop.OnCloseUI();
  };
  MonthlyPurchaseButtonUISystem::OnComplete(kMonth);
  DaysLater(3);
  Happened(Moment::NewDay);
  EXPECT_EQ(Missed(), 0);
  look();
  EXPECT_EQ(Missed(), 2);

  Record().LastClaimDateTime = GetDateTime::GetServerTime().AddDays(40);
  EXPECT_TRUE(PurchaseMonthlyCheckSystem::IsWaiting(kMonth))
      << "a last claim in the future must not block the reward";
  MonthlyClaimButtonUISystem::OnClaim(kMonth);
  DaysLater(2);
  look();
  EXPECT_EQ(Missed(), 3);
}

TEST_F(MonthlyPackages, ShowTheRemainingDays) {
  ShopInventoryUIManager& shop = Screen<ShopInventoryUIManager>();
  ShopInventoryMonthlySlotUIEntity& slot = shop.MonthlyContentSettingSys.MonthlySlotList[0];
  ASSERT_EQ(slot.ShopKey, kMonth);
  const Text& days = slot.TextUIDic["Set_Total_Day"];
  shop.OnOpenUI();
  shop.OnTabChange(ShopInventoryUIManager::TabContentEnum::Tab_Content_Monthly);
  EXPECT_FALSE(days.Object().IsActiveSelf());
  MonthlyPurchaseButtonUISystem::OnComplete(kMonth);
  shop.OnTabRefreshUI();
  EXPECT_TRUE(days.Object().IsActiveSelf());
  EXPECT_NE(days.Get().find(std::to_string(Record().RemainClaimCount)), std::string::npos) << days.Get();
}

TEST_F(MonthlyPackages, LoseNoDayDuringAnAbsenceOfYears) {
  MonthlyPurchaseButtonUISystem::OnComplete(kForever);
  DaysLater(1000, kForever);
  PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(kForever);
  EXPECT_EQ(Record(kForever).ClaimCount, 1000);
}

TEST_F(MonthlyPackages, CanBeBoughtAndClaimedInTheShop) {
  ShopInventoryUIManager& shop = Screen<ShopInventoryUIManager>();
  shop.OnOpenUI();
  shop.OnTabChange(ShopInventoryUIManager::TabContentEnum::Tab_Content_Monthly);
  ShopInventoryMonthlySlotUIEntity& slot = shop.MonthlyContentSettingSys.MonthlySlotList[2];
  ASSERT_EQ(slot.ShopKey, kForever);
  Button &purchase = slot.ButtonUIDic["Button_Purchase"], &claim = slot.ButtonUIDic["Button_Claim"];
  purchase.Tap();
  game->Run(30);
  EXPECT_EQ(PurchaseDataInfoSystem::GetPurchaseCount(kForever), 1);
  EXPECT_FALSE(purchase.Object().IsActiveSelf());
  EXPECT_FALSE(claim.IsInteractable());

  DaysLater(1, kForever);
  shop.OnTabRefreshUI();
  const int64_t before = Diamonds();
  claim.Tap();
  claim.Tap();
  EXPECT_GT(Diamonds(), before);
  EXPECT_EQ(Record(kForever).ClaimCount, 2);
}

}  // namespace
}  // namespace Tessera
