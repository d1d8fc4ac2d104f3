#include <algorithm>
#include <set>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "account/server_names.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_damage.h"
#include "battle/world_manager.h"
#include "contents/arena/arena_battle.h"
#include "contents/arena/arena_day.h"
#include "contents/arena/arena_lobby.h"
#include "contents/arena/arena_opponents.h"
#include "contents/arena/arena_season.h"
#include "contents/arena/arena_stage.h"
#include "contents/content_records.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "game/game_fixture.h"
#include "game/pause.h"
#include "services/firestore.h"
#include "social/mail/local_mailbox.h"
#include "social/ranking/boards.h"
#include "social/ranking/ranking_reports.h"

namespace Tessera {
namespace {

class Arena : public GameTest {
 protected:
  void SetUp() override { Play(); }
  void Play() {
    ASSERT_TRUE(game->StartToPlay());
    game->Run(3);
    GetData::PlayerMainStageData()->StageLevel = 60;
  }
  void WaitForServer() {
    ASSERT_TRUE(game->RunUntil([] { return !Screen<ServerLoadingUIManager>().IsOpenUI(); }, 60));
  }
  ContentArenaUIManager& Enter() {
    ContentArenaUIManager& lobby = Screen<ContentArenaUIManager>();
    lobby.OnCloseUI();
    lobby.OnOpenUI();
    WaitForServer();
    return lobby;
  }
  void OpenChallenges() {
    Enter().OnOpenWindowChallengeUI();
    WaitForServer();
  }
  // Puts the device to sleep for `days`, while time goes on for the server.
  void Sleep(double days) {
    AppPauseSystem::OnApplicationPause(true);
    game->RunFrame(days * 86400);
    AppPauseSystem::OnApplicationPause(false);
    game->Run(2);
  }
  // Returns the player's score on the server.
  int Points() {
    const MyRankingLoad load(LeaderboardEnum::Arena);
    load.OnLoadWait();
    EXPECT_TRUE(game->RunUntil([&] { return load.IsLoadComplete(); }, 20));
    return RankingMyRankingRecordSystem::GetMyRankingData(LeaderboardEnum::Arena).Point;
  }
  static size_t Rewards() {
    return size_t(std::ranges::count_if(PostboxLocalSystem::GetPostList(), [](const auto& mail) {
      return mail.ItemPackKey.starts_with("Pack_Arena_");
    }));
  }
  static ArenaRecordData& Record() { return ArenaDataRecordSystem::GetRecord(); }
  static auto& Opponents() { return ArenaOpponentLoadSystem::GetList(); }
};

TEST_F(Arena, OpponentsAreNearbyPlayersOrBots) {
  const struct {
    int nearby, listed;  // players of a similar rank, and how many of them are listed already
    size_t rows, real;
  } cases[] = {{0, 0, 4, 0}, {2, 0, 4, 2}, {2, 1, 5, 3}, {3, 3, 7, 6}, {20, 0, 4, 4}, {20, 3, 4, 4}};
  for (const auto& [nearby, listed, rows, real] : cases) {
    SCOPED_TRACE(std::to_string(nearby) + " nearby, " + std::to_string(listed) + " listed");
    auto& players = RankingListRecordSystem::GetList(LeaderboardEnum::StageAround);
    players.clear();
    Opponents().clear();
    for (int i = 0; i < nearby; ++i) players.push_back({.PlayFabId = "P" + std::to_string(i)});
    for (int i = 0; i < listed; ++i)
      Opponents().push_back({.PlayfabId = players[size_t(i)].PlayFabId, .PlayerEntry = players[size_t(i)]});
    ArenaOpponentLoadSystem::OnPlayerListToContactList();
    std::set<std::string> ids;
    for (const ArenaContactPlayerRowData& row : Opponents()) ids.insert(row.PlayfabId);
    EXPECT_EQ(Opponents().size(), rows);
    EXPECT_GE(ids.size(), 4u);
    EXPECT_EQ(size_t(std::ranges::count_if(Opponents(), [](auto& row) { return bool(row.PlayerEntry); })),
              real);
  }
}

TEST_F(Arena, OpponentsCanBeChallengedOnceTheirCharacterIsLoaded) {
  const auto countOpen = [this] {
    OpenChallenges();
    auto& slots = Screen<ContentArenaUIManager>().OpponentSlotList;
    int open = 0;
    for (size_t i = 0; i < slots.Count(); ++i)
      open += slots[i].ButtonUIDic["Button_Challenge_Play"].IsInteractable();
    return open;
  };
  SetTrouble("GetUserData", SimulatedFault::Fail);
  EXPECT_EQ(countOpen(), 0);
  const std::string first = Opponents()[0].PlayfabId;
  ClearTroubles();
  EXPECT_EQ(countOpen(), 4);
  EXPECT_EQ(Opponents()[0].PlayfabId, first) << "the opponent stays on the list";
}

TEST_F(Arena, TheHigherDuelCountOfDeviceAndServerIsUsed) {
  Enter();
  const std::string today = Record().LastPlayDate;
  const struct {
    int onDevice, onServer;
    std::string deviceDay, serverDay;
    int counted;
  } cases[] = {{2, 4, today, today, 4},
               {5, 3, today, today, 5},
               {6, 2, "2026-01-01", today, 2},
               {1, 6, today, "2026-01-01", 1},
               {6, 6, "", "", 0}};
  for (const auto& [onDevice, onServer, deviceDay, serverDay, counted] : cases) {
    SCOPED_TRACE(std::to_string(onDevice) + " and " + std::to_string(onServer));
    Firestore().Write(ServerCallNameSystem::GetArenaRecordName(), GetData::UserInfo()->PlayfabId,
                      ToFields(ArenaServerRecordData{onServer, serverDay}));
    Record().DailyPlayCount = onDevice;
    Record().LastPlayDate = deviceDay;
    Enter();
    EXPECT_EQ(Record().DailyPlayCount, counted);
    EXPECT_EQ(Record().LastPlayDate, today);
  }
}

TEST_F(Arena, AllowsSixDuelsADayAndLeavingOneLosesIt) {
  int expected = 20;
  RankingArenaSaveSystem::OnSaveWait(expected);
  for (int duel = 1; duel <= 6; ++duel) {
    OpenChallenges();
    Screen<ContentArenaUIManager>().OnChallengePlay(Opponents()[0].PlayfabId);
    // Presses the exit button in every frame until the player is back on the main stage.
    ASSERT_TRUE(game->RunUntil(
        [] {
          Screen<ArenaBattleUIManager>().ButtonUIDic[ArenaBattleUIManager::ButtonEnum::Button_Exit].Click();
          return RunData<StageContainer>().PlayStageType == StageEnum::MainWorld;
        },
        20));
    WaitForServer();
    expected = std::max(0, expected - 10);
    EXPECT_EQ(Points(), expected);
    EXPECT_EQ(Record().DailyPlayCount, duel);
    EXPECT_TRUE(Screen<ContentArenaUIManager>().IsOpenUI()) << "the arena's screen opens again";
  }
  Screen<ContentArenaUIManager>().OnChallengePlay(Opponents()[0].PlayfabId);
  EXPECT_EQ(RunData<StageContainer>().PlayStageType, StageEnum::MainWorld);
  EXPECT_EQ(Record().DailyPlayCount, 6);
}

TEST_F(Arena, TheLessDamagedFighterWinsWhenTimeRunsOut) {
  const struct {
    double own, rivals;  // HP lost
    int points;
  } cases[] = {{100, 100, -10}, {99, 100, 20}, {0, 0, -10}, {101, 100, -10}};
  RankingArenaSaveSystem::OnSaveWait(100);
  game->Run(1);
  for (const auto& [own, rivals, points] : cases) {
    SCOPED_TRACE(std::to_string(own) + " and " + std::to_string(rivals));
    const int before = Points();
    OpenChallenges();
    Screen<ContentArenaUIManager>().OnChallengePlay(Opponents()[0].PlayfabId);
    ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 20));
    const auto lose = [](PlayerEntity& fighter, double life) {
      fighter.BattleDataUse.CurrentHp = fighter.BattleDataUse.FullHp - life;
    };
    lose(*WorldManager::GetInstance().PlayerEnt, own);
    lose(*RunData<ArenaDuel>().ArenaOtherPlayerEnt, rivals);
    RunData<StageContainer>().TimerRemainSeconds = 0;
    ASSERT_TRUE(
        game->RunUntil([] { return RunData<StageContainer>().PlayStageType == StageEnum::MainWorld; }, 20));
    WaitForServer();
    EXPECT_EQ(Points() - before, points);
  }
}

// The beaten rival must disappear when the stage ends. Otherwise attacks in later fights could hit him.
TEST_F(Arena, ABeatenRivalIsRemovedFromTheWorld) {
  OpenChallenges();
  Screen<ContentArenaUIManager>().OnChallengePlay(Opponents()[0].PlayfabId);
  ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 20));
  const Handle<PlayerEntity> rival = RunData<ArenaDuel>().ArenaOtherPlayerEnt;
  rival->BattleDataUse.CurrentHp = 0;
  PlayerDieSystem::OnCheckDie(*rival, StageEnum::Arena);
  // Removes the dead rival from the list of units, as every unit does when it looks for an enemy.
  WorldObjectListSystem::SetDeleteList(*rival->ObjectEnt);
  ASSERT_TRUE(
      game->RunUntil([] { return RunData<StageContainer>().PlayStageType == StageEnum::MainWorld; }, 20));
  EXPECT_FALSE(rival);
}

TEST_F(Arena, TheLeaderboardIncludesTheLastDuel) {
  RankingArenaSaveSystem::OnSaveWait(5000);
  OpenChallenges();
  Screen<ContentArenaUIManager>().OnChallengePlay(Opponents()[0].PlayfabId);
  ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 20));
  SetTrouble("UpdatePlayerStatistics", SimulatedFault::None, 5);
  Screen<ArenaBattleUIManager>().ButtonUIDic[ArenaBattleUIManager::ButtonEnum::Button_Exit].Click();
  ASSERT_TRUE(
      game->RunUntil([] { return RunData<StageContainer>().PlayStageType == StageEnum::MainWorld; }, 20));
  const auto& first = RankingListRecordSystem::GetList(LeaderboardEnum::Arena).front();
  EXPECT_EQ(first.PlayFabId, GetData::UserInfo()->PlayfabId);
  EXPECT_EQ(first.StatValue, 4990);
}

TEST_F(Arena, ASeasonIsPaidOnceDespiteFailures) {
  Enter();
  EXPECT_EQ(Rewards(), 0u) << "the player didn't take part in the previous season";
  const int season = Record().SeasonVersion;
  RankingArenaSaveSystem::OnSaveWait(1'000'000);
  game->Run(1);
  OpenChallenges();
  Screen<ContentArenaUIManager>().OnChallengePlay(Opponents()[0].PlayfabId);
  Sleep(7);  // the device sleeps during a duel

  SetTrouble("GetLeaderboardAroundPlayer", SimulatedFault::Fail);
  ASSERT_TRUE(
      game->RunUntil([] { return RunData<StageContainer>().PlayStageType == StageEnum::MainWorld; }, 90));
  WaitForServer();
  Enter();
  EXPECT_EQ(Rewards(), 0u);
  EXPECT_EQ(Record().SeasonVersion, season) << "the rank is unknown, so the season isn't settled yet";
  ClearTroubles();
  Enter();
  EXPECT_GE(Points(), 0) << "the lost duel belongs to the previous season";
  for (int visit = 0; visit < 3; ++visit) {
    Enter();
    EXPECT_EQ(Rewards(), 1u);
    EXPECT_EQ(Record().SeasonVersion, season + 1);
  }
  EXPECT_EQ(PostboxLocalSystem::GetPostList().back().ItemPackKey, "Pack_Arena_Rank_Reward_01")
      << "the reward for rank 1";
  Restart(kContentFolder, "device", 8);
  Play();
  Enter();
  EXPECT_EQ(Rewards(), 1u);

  RankingArenaSaveSystem::OnSaveWait(200);
  game->Run(1);
  Sleep(14);  // the player misses the whole next season
  Enter();
  EXPECT_EQ(Record().SeasonVersion, season + 3);
  EXPECT_EQ(Rewards(), 1u) << "only the previous season is paid";
}

TEST_F(Arena, ASeasonIsPaidEvenAfterStartsOnWrongDates) {
  Enter();
  RankingArenaSaveSystem::OnSaveWait(1'000'000);
  game->Run(1);
  for (const int daysLater : {-365, -30, 402}) {
    EXPECT_EQ(Rewards(), 0u);
    SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
    Restart(kContentFolder, "device", daysLater);
    Play();
    Enter();
  }
  EXPECT_EQ(Rewards(), 1u);
}

TEST_F(Arena, AnInterruptedDuelIsCountedButCostsNoPoints) {
  RankingArenaSaveSystem::OnSaveWait(40);
  Enter();
  OpenChallenges();
  const std::string rival = Opponents()[0].PlayfabId;
  Screen<ContentArenaUIManager>().OnChallengePlay(rival);
  EXPECT_EQ(Record().DailyPlayCount, 1);
  EXPECT_NE(Opponents()[0].PlayfabId, rival);
  ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 20));
  game->Run(2);
  Restart(kContentFolder, "device", 0);
  Play();
  EXPECT_EQ(Points(), 40);
  EXPECT_EQ(Record().DailyPlayCount, 1);
}

TEST_F(Arena, ANewDayRefillsTheDuelsOnTheOpenScreen) {
  Enter();
  Record().DailyPlayCount = 6;
  Sleep(1);
  game->Run(5);
  WaitForServer();
  EXPECT_EQ(ArenaDataRecordSystem::GetRemainTicket(), 6);
}

TEST_F(Arena, IsClosedBetweenTwoSeasons) {
  Enter();
  const int season = Record().SeasonVersion;
  Sleep(3.01);  // Monday, after midnight
  EXPECT_TRUE(ArenaCheckSystem::IsSeasonOut());
  EXPECT_FALSE(Enter().IsOpenUI());
  Sleep(1. / 24);
  EXPECT_TRUE(Enter().IsOpenUI());
  EXPECT_EQ(Record().SeasonVersion, season + 1)
      << "the server has started the new season's leaderboard meanwhile";
}

}  // namespace
}  // namespace Tessera
