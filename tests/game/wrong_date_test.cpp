// Tests daily gifts, purchases and mails while the clock shows a wrong date, and after it is right again.
#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "contents/arena/arena_day.h"
#include "events/attendance/rotation_attendance.h"
#include "game/game_fixture.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/purchases/purchase_records.h"
#include "social/mail/local_mailbox.h"

namespace Tessera {
namespace {

constexpr std::string_view kPackage = "Shop_Monthly_Forever", kFreeGoods = "Shop_Package_Free";
constexpr int kYear = 365;

class WrongDate : public GameTest {
 protected:
  // Restarts the game and plays for `seconds`. Compared with the last start, the clock is `daysLater` days
  // ahead, or behind if the number is negative.
  void Play(int daysLater, double seconds = 60) {
    SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
    Restart(kContentFolder, "device", daysLater);
    ASSERT_TRUE(game->StartToPlay());
    game->Run(seconds);
    PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(kPackage);
  }

  static void ClaimDailyRewards() {
    RotationAttendanceClaimSystem::OnGetTodayRewardClaimProgress();
    PurchaseDataInfoSystem::SetAddPurchaseRecord(kFreeGoods);
    ArenaDataRecordSystem::OnSetNewDay();
  }
  // Returns what can be claimed now: g for the day's gift, p for the package, f for free goods, d for duels.
  static std::string Claimable() {
    std::string claimable;
    if (RotationAttendanceCheckSystem::IsPossibleClaimTodayReward()) claimable += 'g';
    if (PurchaseMonthlyCheckSystem::IsWaiting(kPackage)) claimable += 'p';
    if (!PurchaseCheckSystem::IsLimitOver(kFreeGoods)) claimable += 'f';
    if (ArenaCheckSystem::IsDayChangeByLocalRecord()) claimable += 'd';
    return claimable;
  }
  static auto Mails(std::string PostboxPostRowData::*kind, std::string_view key) {
    return std::ranges::count_if(PostboxLocalSystem::GetPostListByCheckEndDate(),
                                 [&](const PostboxPostRowData* mail) { return mail->*kind == key; });
  }
  // Returns how many missed days of the package have come by mail.
  static auto MissedDays() {
    return Mails(&PostboxPostRowData::ItemPackageKey,
                 PurchaseMonthlyInfoSystem::GetMonthlyInfo(kPackage)->Daily_Reward_Pack_Key);
  }
  static int Days() { return GetData::Player()->PlayDays; }

  void CheckWrongDate(int daysWrong, bool isForADay) {
    ASSERT_TRUE(game->StartToPlay());
    game->Run(5);
    MonthlyPurchaseButtonUISystem::OnComplete(kPackage);
    PostboxLocalSystem::OnAddPurchaseShopItemToPost("Shop_Package_Start");
    ClaimDailyRewards();

    Play(daysWrong, isForADay ? 600 : 60);  // in 600 seconds, the next day begins
    int days = Days();
    if (!isForADay) {
      if (daysWrong < 0)
        EXPECT_EQ(Claimable(), "") << "an earlier date mustn't pay again";
      else
        ClaimDailyRewards();
      Play(-daysWrong);
      EXPECT_EQ(Claimable(), "") << "the corrected date mustn't pay again";
      EXPECT_EQ(Days(), days) << "the same day mustn't count twice";
    }
    Play(isForADay ? 1 - daysWrong : 1);
    EXPECT_EQ(Days(), days + 1);
    EXPECT_EQ(Claimable(), "gpfd");

    Play(10);
    EXPECT_EQ(Mails(&PostboxPostRowData::ShopKey, "Shop_Package_Start"), 1)
        << "the purchased goods must stay in the mailbox";
    EXPECT_EQ(MissedDays(), 10);
    EXPECT_EQ(Mails(&PostboxPostRowData::ItemPackageKey, "Pack_Post_Festival"), 1);
  }
};

TEST_F(WrongDate, AYearAheadForOneStart) {
  CheckWrongDate(kYear, false);
}
TEST_F(WrongDate, AYearAheadForADay) {
  CheckWrongDate(kYear, true);
}
TEST_F(WrongDate, AYearBehindForOneStart) {
  CheckWrongDate(-kYear, false);
}
TEST_F(WrongDate, AYearBehindForADay) {
  CheckWrongDate(-kYear, true);
}

// A player who continues while the clock is behind can still claim the package every day. When the clock is
// corrected, the skipped days aren't paid.
TEST_F(WrongDate, RewardsCanBeClaimedWhileTheClockIsBehind) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(5);
  MonthlyPurchaseButtonUISystem::OnComplete(kPackage);
  for (const int later : {-kYear, 1}) Play(later);
  EXPECT_TRUE(PurchaseMonthlyCheckSystem::IsWaiting(kPackage));
  MonthlyClaimButtonUISystem::OnClaim(kPackage);
  Play(kYear);
  EXPECT_EQ(MissedDays(), 0);
  EXPECT_TRUE(PurchaseMonthlyCheckSystem::IsWaiting(kPackage));
}

TEST_F(WrongDate, SeveralInARow) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(5);
  MonthlyPurchaseButtonUISystem::OnComplete(kPackage);
  for (const int later : {1, -90, 40, 600, 3000, -3550, 1}) Play(later);
  EXPECT_EQ(MissedDays(), 1) << "only the previous day wasn't claimed";
}

TEST_F(WrongDate, FutureDaysLeaveTheMailboxWhenTheDateIsCorrected) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(5);
  MonthlyPurchaseButtonUISystem::OnComplete(kPackage);
  Play(30);
  EXPECT_EQ(MissedDays(), 29);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  Restart(kContentFolder, "device", -27);
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(MissedDays(), 0) << "the mailbox offers rewards of future days";
  PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(kPackage);
  EXPECT_EQ(MissedDays(), 2);
}

TEST_F(WrongDate, ADayThatWasCountedEarlyCountsAgain) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(5);
  for (const int later : {1, -1}) {
    Play(later);
    EXPECT_EQ(Days(), 2);
  }
  Play(1);
  EXPECT_EQ(Days(), 3);
}

}  // namespace
}  // namespace Tessera
