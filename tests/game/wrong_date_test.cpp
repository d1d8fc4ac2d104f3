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

constexpr std::string_view kForever = "Shop_Monthly_Forever", kFree = "Shop_Package_Free";
constexpr int kYear = 365;

class AWrongDate : public GameTest {
 protected:
  // Restarts the game and plays for `seconds`. Compared with the last start, the clock is `daysLater` days
  // ahead, or behind if the number is negative.
  void Play(int daysLater, double seconds = 60) {
    SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
    Restart(kContentFolder, "device", daysLater);
    ASSERT_TRUE(game->StartToPlay());
    game->Run(seconds);
    PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(kForever);
  }

  static void ClaimDailyRewards() {
    RotationAttendanceClaimSystem::OnGetTodayRewardClaimProgress();
    PurchaseDataInfoSystem::SetAddPurchaseRecord(kFree);
    ArenaDataRecordSystem::OnSetNewDay();
  }
  // Returns what can be claimed now: g for the day's gift, p for the package, f for free goods, d for duels.
  static std::string Open() {
    std::string open;
    if (RotationAttendanceCheckSystem::IsPossibleClaimTodayReward()) open += 'g';
    if (PurchaseMonthlyCheckSystem::IsWaiting(kForever)) open += 'p';
    if (!PurchaseCheckSystem::IsLimitOver(kFree)) open += 'f';
    if (ArenaCheckSystem::IsDayChangeByLocalRecord()) open += 'd';
    return open;
  }
  static auto Mails(std::string PostboxPostRowData::*kind, std::string_view key) {
    return std::ranges::count_if(PostboxLocalSystem::GetPostListByCheckEndDate(),
                                 [&](const PostboxPostRowData* mail) { return mail->*kind == key; });
  }
  // Returns how many missed days of the package have come by mail.
  static auto MissedDays() {
    return Mails(&PostboxPostRowData::ItemPackageKey,
                 PurchaseMonthlyInfoSystem::GetMonthlyInfo(kForever)->Daily_Reward_Pack_Key);
  }
  static int Days() { return GetData::Player()->PlayDays; }

  void CheckWrongDate(int daysWrong, bool isForADay) {
    ASSERT_TRUE(game->StartToPlay());
    game->Run(5);
    MonthlyPurchaseButtonUISystem::OnComplete(kForever);
    PostboxLocalSystem::OnAddPurchaseShopItemToPost("Shop_Package_Start");
    ClaimDailyRewards();

    Play(daysWrong, isForADay ? 600 : 60);  // in 600 seconds, the next day begins
    int days = Days();
    if (!isForADay) {
      if (daysWrong < 0)
        EXPECT_EQ(Open(), "") << "an earlier day gives once more";
      else
        ClaimDailyRewards();
      Play(-daysWrong);
      EXPECT_EQ(Open(), "") << "paid twice";
      EXPECT_EQ(Days(), days) << "the same day begins again";
    }
    Play(isForADay ? 1 - daysWrong : 1);
    EXPECT_EQ(Days(), days + 1);
    EXPECT_EQ(Open(), "gpfd");

    Play(10);
    EXPECT_EQ(Mails(&PostboxPostRowData::ShopKey, "Shop_Package_Start"), 1) << "bought and lost";
    EXPECT_EQ(MissedDays(), 10);
    EXPECT_EQ(Mails(&PostboxPostRowData::ItemPackageKey, "Pack_Post_Festival"), 1);
  }
};

TEST_F(AWrongDate, AYearAheadForOneStart) {
  CheckWrongDate(kYear, false);
}
TEST_F(AWrongDate, AYearAheadForADay) {
  CheckWrongDate(kYear, true);
}
TEST_F(AWrongDate, AYearBehindForOneStart) {
  CheckWrongDate(-kYear, false);
}
TEST_F(AWrongDate, AYearBehindForADay) {
  CheckWrongDate(-kYear, true);
}

// A player who continues while the clock is behind can still claim the package every day. When the clock is
// corrected, the skipped days aren't paid.
TEST_F(AWrongDate, ADayIsClaimedByAClockThatStandsBehind) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(5);
  MonthlyPurchaseButtonUISystem::OnComplete(kForever);
  for (const int later : {-kYear, 1}) Play(later);
  EXPECT_TRUE(PurchaseMonthlyCheckSystem::IsWaiting(kForever));
  MonthlyClaimButtonUISystem::OnClaim(kForever);
  Play(kYear);
  EXPECT_EQ(MissedDays(), 0);
  EXPECT_TRUE(PurchaseMonthlyCheckSystem::IsWaiting(kForever));
}

TEST_F(AWrongDate, OneAfterAnother) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(5);
  MonthlyPurchaseButtonUISystem::OnComplete(kForever);
  for (const int later : {1, -90, 40, 600, 3000, -3550, 1}) Play(later);
  EXPECT_EQ(MissedDays(), 1) << "the day before, on which nobody fetched it";
}

TEST_F(AWrongDate, DaysToComeArentInTheMailboxAnyMore) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(5);
  MonthlyPurchaseButtonUISystem::OnComplete(kForever);
  Play(30);
  EXPECT_EQ(MissedDays(), 29);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  Restart(kContentFolder, "device", -27);
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(MissedDays(), 0) << "whoever opens it first could claim them";
  PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(kForever);
  EXPECT_EQ(MissedDays(), 2);
}

// A day that was counted early, while the clock was ahead, counts again when it really comes.
TEST_F(AWrongDate, TomorrowIsStillToCome) {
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
