#include "services/playfab.h"

#include <algorithm>

#include "core/encoding/compression.h"
#include "services/operator.h"
#include "services/services_fixture.h"

namespace Tessera {
namespace {

class PlayFabTest : public ServicesTest {
 protected:
  static GetLeaderboardResult Board(OnlineServices& services, const std::string& name, int count = 100,
                                    std::optional<int> version = {}) {
    return Wait<GetLeaderboardResult>(
               services,
               [&](auto done) {
                 services.playFab.GetLeaderboard({name, 0, count, version, {.ShowAvatarUrl = true}}, done);
               })
        .value;
  }
  static GetLeaderboardResult Around(OnlineServices& services, const std::string& name, int count = 1,
                                     std::optional<int> version = {}) {
    return Wait<GetLeaderboardResult>(
               services,
               [&](auto done) {
                 services.playFab.GetLeaderboardAroundPlayer({name, count, version}, done);
               })
        .value;
  }
  static Answer<Accepted> Score(OnlineServices& services, const std::string& name, int value) {
    return Wait<Accepted>(services, [&](auto done) {
      services.playFab.UpdatePlayerStatistics({{name, value}}, done);
    });
  }
  static Answer<Accepted> Rename(OnlineServices& services, const std::string& name) {
    return Wait<Accepted>(services,
                          [&](auto done) { services.playFab.UpdateUserTitleDisplayName(name, done); });
  }
};

TEST_F(PlayFabTest, AUserHasTheSameAccountOnEveryDevice) {
  auto phone = Start("phone"), tablet = Start("tablet"), other = Start("other", "ben");
  const LoginResult first = SignIn(*phone), second = SignIn(*tablet);
  EXPECT_TRUE(first.NewlyCreated);
  EXPECT_FALSE(second.NewlyCreated);
  EXPECT_EQ(first.PlayFabId, second.PlayFabId);
  EXPECT_EQ(first.EntityId, second.EntityId);
  EXPECT_NE(SignIn(*other).PlayFabId, first.PlayFabId);
  EXPECT_NE(SignIn(*phone, AuthProvider::Facebook).PlayFabId, first.PlayFabId);
}

TEST_F(PlayFabTest, AStolenUserIdIsNotEnoughToSignIn) {
  auto owner = Start("phone"), thief = Start("other", "ben");
  const auto user = Wait<std::string>(*owner, [&](auto done) { owner->auth.SignInAnonymously(done); }).value;
  EXPECT_TRUE(Login(*owner, user).IsDone());
  EXPECT_EQ(Login(*thief, user).error.Code, ServiceErrors::kNotAuthenticated);
  SignIn(*thief);
  EXPECT_EQ(Login(*thief, user).error.Code, ServiceErrors::kNotAuthenticated);
}

TEST_F(PlayFabTest, OtherPlayersSeeOnlyPublicData) {
  auto anna = Start("phone"), ben = Start("other", "ben");
  const std::string id = SignIn(*anna).PlayFabId;
  SignIn(*ben);
  Put(*anna, "OnlineBattleData@1", "snapshot", UserDataPermission::Public);
  Put(*anna, "PlayerData@1", "secret");
  EXPECT_EQ(Get(*ben, "OnlineBattleData@1", id).value["OnlineBattleData@1"].Value, "snapshot");
  EXPECT_TRUE(Get(*ben, "PlayerData@1", id).IsNoRecord());
  EXPECT_TRUE(Get(*anna, "PlayerData@1", id).IsDone());
}

TEST_F(PlayFabTest, RefusesOversizedValuesAndKeepsTheOldOnes) {
  auto services = Start("phone");
  SignIn(*services);
  Put(*services, "PlayerData@1", "old");
  EXPECT_EQ(Put(*services, "PlayerData@1", std::string(1'000'001, 'x')).error.Code,
            ServiceErrors::kDataTooLarge);
  EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "old");
}

TEST_F(PlayFabTest, NamesAreUniqueAndCannotInjectSql) {
  auto anna = Start("phone"), ben = Start("other", "ben");
  SignIn(*anna);
  SignIn(*ben);
  const std::string name = "x'); DROP TABLE t;--";
  EXPECT_TRUE(Rename(*anna, name).IsDone());
  EXPECT_TRUE(Rename(*anna, name).IsDone());
  EXPECT_EQ(Rename(*ben, name).error.Code, ServiceErrors::kNameNotAvailable);
  EXPECT_TRUE(Put(*anna, "k'; DELETE FROM user_data; --", "'\"; --").IsDone());
  EXPECT_TRUE(Get(*anna, "k'; DELETE FROM user_data; --").IsDone());
  EXPECT_EQ(SignIn(*anna).PlayerProfile->DisplayName, name);
  EXPECT_TRUE(Rename(*ben, "가나다라마바사아자차카타").IsDone());
  EXPECT_TRUE(Rename(*ben, std::string(26, 'a')).IsFailed());
}

TEST_F(PlayFabTest, EachLeaderboardCombinesScoresByItsOwnRule) {
  auto services = Start("phone");
  const std::string id = SignIn(*services).PlayFabId;
  const struct {
    const char* board;
    std::vector<int> written;
    int kept;
  } cases[] = {{"Arena@1", {20, 20, -10}, 30},
               {"WorldBoss@1", {3123456, 5100000, 4999999}, 5100000},
               {"Stage@1", {12, 9}, 9},
               {"Stage@2", {40}, 40}};
  for (const auto& [board, written, kept] : cases) {
    for (const int value : written) EXPECT_TRUE(Score(*services, board, value).IsDone());
    const auto own = Around(*services, board).Leaderboard;
    ASSERT_EQ(own.size(), 1u) << board;
    EXPECT_EQ(own[0].PlayFabId, id);
    EXPECT_EQ(own[0].StatValue, kept) << board;
  }
  EXPECT_TRUE(Score(*services, "Arena@99", 1).IsFailed());
  EXPECT_TRUE(Score(*services, "Arena@1 ", 1).IsFailed());

  Score(*services, "TierB@1", 12);
  EXPECT_EQ(Around(*services, "TierB@1").Leaderboard.size(), 1u);
  Score(*services, "TierB@1", 0);
  EXPECT_TRUE(Around(*services, "TierB@1").Leaderboard.empty());
}

TEST_F(PlayFabTest, SeasonsBeginOnMondaysAndPastSeasonsStayReadable) {
  auto services = Start("phone");
  SignIn(*services);
  Score(*services, "Arena@1", 20);
  Score(*services, "Tower@1", 7);
  const int season = Around(*services, "Arena@1").Version;

  now = DateTime::Utc({2026, 3, 9, 0, 59});
  EXPECT_EQ(Around(*services, "Arena@1").Version, season);
  now = DateTime::Utc({2026, 3, 9, 1, 0});
  const auto next = Around(*services, "Arena@1");
  EXPECT_EQ(next.Version, season + 1);
  EXPECT_TRUE(next.Leaderboard.empty());
  EXPECT_FALSE(Board(*services, "Arena@1").Leaderboard.empty());  // the other players already have scores

  const auto last = Around(*services, "Arena@1", 1, season);
  ASSERT_EQ(last.Leaderboard.size(), 1u);
  EXPECT_EQ(last.Leaderboard[0].StatValue, 20);
  EXPECT_EQ(Around(*services, "Tower@1").Leaderboard[0].StatValue, 7);
}

// If the other players had all their points on Monday, nobody could overtake them before Sunday.
TEST_F(PlayFabTest, OtherPlayersEarnArenaPointsOnEachDayOfTheSeason) {
  auto services = Start("phone");
  SignIn(*services);
  const auto best = [&](std::optional<int> season = {}) {
    return Board(*services, "Arena@1", 1, season).Leaderboard.at(0).StatValue;
  };
  now = DateTime::Utc({2026, 3, 9, 1, 0});
  const int season = Board(*services, "Arena@1").Version, monday = best();
  now = DateTime::Utc({2026, 3, 11, 12, 0});
  const int wednesday = best();
  EXPECT_GT(wednesday, monday);
  now = DateTime::Utc({2026, 3, 16, 1, 0});
  EXPECT_LT(best(), wednesday);
  EXPECT_GT(best(season), wednesday) << "rewards depend on the final scores";
}

TEST_F(PlayFabTest, TiedPlayersHaveTheSameOrderInEveryRequest) {
  auto services = Start("phone");
  const std::string id = SignIn(*services).PlayFabId;
  const int value = Board(*services, "Stage@1").Leaderboard[49].StatValue;
  Score(*services, "Stage@1", value);
  const auto board = Board(*services, "Stage@1").Leaderboard;
  const auto own = std::ranges::find(board, id, &PlayerLeaderboardEntry::PlayFabId);
  ASSERT_NE(own, board.end());
  const auto around = Around(*services, "Stage@1", 5).Leaderboard;
  for (const PlayerLeaderboardEntry& entry : around)
    EXPECT_EQ(board.at(size_t(entry.Position)).PlayFabId, entry.PlayFabId);
  EXPECT_EQ(Around(*services, "Stage@1").Leaderboard.at(0).Position, own->Position);
}

TEST_F(PlayFabTest, LeaderboardsHaveInventedPlayersWithBattleSnapshots) {
  auto services = Start("phone");
  const std::string id = SignIn(*services).PlayFabId;
  for (const char* name : {"Stage", "TierB", "TierA", "TierS", "Arena", "Tower", "Deal", "WorldBoss"}) {
    const auto board = Board(*services, std::string(name) + "@2").Leaderboard;
    ASSERT_GE(board.size(), 20u) << name;
    for (size_t i = 1; i < board.size(); ++i) {
      EXPECT_GE(board[i - 1].StatValue, board[i].StatValue);
      EXPECT_EQ(board[i].Position, int(i));
    }
  }
  Score(*services, "Stage@2", 50);
  const auto around = Around(*services, "Stage@2", 20).Leaderboard;
  ASSERT_EQ(around.size(), 20u);
  for (const PlayerLeaderboardEntry& entry : around) {
    if (entry.PlayFabId == id) continue;
    EXPECT_TRUE(entry.Profile->AvatarUrl->starts_with(R"({"L":[[2,)"));
    auto data = Get(*services, "OnlineBattleData@2", entry.PlayFabId);
    ASSERT_TRUE(data.IsDone());
    const auto snapshot = Compression::Decompress(data.value["OnlineBattleData@2"].Value);
    ASSERT_TRUE(snapshot);
    EXPECT_TRUE(snapshot->starts_with(R"({"PlayfabId":")" + entry.PlayFabId + R"(","Nickname":")" +
                                      *entry.DisplayName));
  }
}

TEST_F(PlayFabTest, NewsIsInThePlayersLanguage) {
  ServiceOperator operators(StoreFile());
  for (const NewsRow& news : operators.GetNews()) operators.RemoveNews(news.Number);
  operators.TranslateNews(operators.AddNews("Sock Week", "Hang one up."), "ko", "양말 주간", "걸어 두세요.");
  auto services = Start("phone");
  SignIn(*services);
  for (const auto& [language, title] :
       {std::pair("", "Sock Week"), {"ko", "양말 주간"}, {"es", "Sock Week"}}) {
    services->playFab.SetProfileLanguage(language);
    const auto news =
        Wait<std::vector<TitleNewsItem>>(*services, [&](auto done) { services->playFab.GetTitleNews(done); });
    ASSERT_EQ(news.value.size(), 1u);
    EXPECT_EQ(news.value[0].Title, title) << language;
  }
}

TEST_F(PlayFabTest, RestoringABackupAlsoBacksUpTheReplacedProgress) {
  auto services = Start("phone");
  const std::string player = SignIn(*services).PlayFabId;
  Put(*services, "PlayerData@1", "new");
  DocumentFields backup;
  backup["BackupDate"] = std::string("2026-03-01");
  backup["BackupPlayerDataJson"] = std::string("old");
  Wait<Accepted>(*services,
                 [&](auto done) { services->firestore.Write("Backup@1", player + "@4", backup, done); });
  ServiceOperator operators(StoreFile());
  EXPECT_FALSE(operators.Restore(player, 2, "4"));
  EXPECT_TRUE(operators.Restore(player, 1, "4"));
  EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "old");

  const std::vector<BackupRow> backups = operators.GetBackups(player);
  ASSERT_EQ(backups.size(), 2u);
  EXPECT_EQ(backups[1].Name, "4");
  EXPECT_TRUE(operators.Restore(player, 1, backups[0].Name));
  EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "new");
}

TEST_F(PlayFabTest, EachPlayerCanRedeemACouponOnce) {
  auto anna = Start("phone"), ben = Start("other", "ben");
  SignIn(*anna);
  SignIn(*ben);
  const auto redeem = [](OnlineServices& services, const char* code, const char* character = "1") {
    return Wait<std::vector<GrantedItem>>(
        services, [&](auto done) { services.playFab.RedeemCoupon("Default", code, character, done); });
  };
  // The same character may repeat the request, because the first answer may have been lost. Upper and lower
  // case don't matter.
  for (const char* code : {"larkspire", "LARKSPIRE"})
    EXPECT_EQ(redeem(*anna, code).value.at(0).ItemId, "Coupon_Welcome");
  EXPECT_EQ(redeem(*anna, "LARKSPIRE", "3").error.Code, ServiceErrors::kCouponAlreadyRedeemed);
  EXPECT_TRUE(redeem(*ben, "LARKSPIRE").IsDone());
  EXPECT_EQ(redeem(*anna, "' OR 1=1 --").error.Code, ServiceErrors::kCouponCodeNotFound);
}

TEST_F(PlayFabTest, PurchasesAreDeliveredOnceEvenIfAnswersAreLost) {
  auto services = Start("phone");
  SignIn(*services);
  const auto buy = [&] {
    return Wait<StorePurchase>(*services,
                               [&](auto done) { services->store.Purchase("gem_small", "anna", done); });
  };
  const auto unfinished = [&] {
    return Wait<std::vector<StorePurchase>>(*services,
                                            [&](auto done) { services->store.GetUnfinishedPurchases(done); })
        .value;
  };
  const auto validate = [&](const std::string& json, const std::string& signature) {
    return Wait<std::string>(*services, [&](auto done) {
      services->playFab.ValidateGooglePlayPurchase({"USD", 120, json, signature}, done);
    });
  };
  ServiceOperator operators(StoreFile());
  operators.SetTrouble("StorePurchase", SimulatedFault::Cancel);
  EXPECT_TRUE(buy().IsNoRecord());
  EXPECT_TRUE(unfinished().empty());

  operators.SetTrouble("StorePurchase", SimulatedFault::Lose);
  EXPECT_TRUE(buy().IsFailed());
  services = Start("phone");
  SignIn(*services);
  const auto open = unfinished();
  ASSERT_EQ(open.size(), 1u);
  EXPECT_EQ(validate(open[0].Json + " ", open[0].Signature).error.Code, ServiceErrors::kInvalidReceipt);
  EXPECT_EQ(validate(open[0].Json, open[0].Signature).value, "gem_small");
  EXPECT_TRUE(validate(open[0].Json, open[0].Signature).IsDone())
      << "a repeated request must succeed, because the first answer may have been lost";
  Wait<Accepted>(*services, [&](auto done) { services->store.FinishPurchase(open[0].Token, done); });
  EXPECT_TRUE(unfinished().empty());
  EXPECT_EQ(validate(open[0].Json, open[0].Signature).error.Code, ServiceErrors::kReceiptAlreadyUsed);

  operators.SetTrouble("StorePurchase", SimulatedFault::Defer);
  const StorePurchase waiting = buy().value;
  EXPECT_TRUE(waiting.IsWaiting);
  EXPECT_TRUE(unfinished().at(0).IsWaiting);
  EXPECT_TRUE(validate(waiting.Json, waiting.Signature).IsFailed()) << "the purchase isn't paid yet";
  EXPECT_EQ(operators.DecidePurchases(true), 1);
  EXPECT_FALSE(unfinished().at(0).IsWaiting);
}

}  // namespace
}  // namespace Tessera
