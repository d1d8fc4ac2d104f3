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
#include "contents/content_table.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/message_popups.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "game/pause.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "services/firestore.h"
#include "social/mail/local_mailbox.h"
#include "social/ranking/boards.h"
#include "social/ranking/ranking_reports.h"
#include "stats/player_battle_data.h"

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
    Enter().ButtonUIDic["Button_Challenge_Window"].Click();
    WaitForServer();
  }
  // Puts the device to sleep for `days`, while time goes on for the server.
  void Sleep(double days) {
    AppPauseSystem::OnApplicationPause(true);
    game->RunFrame(days * 86400);
    AppPauseSystem::OnApplicationPause(false);
    game->Run(2);
  }
  int Points() { return ServerScore(LeaderboardEnum::Arena); }
  static size_t Rewards() {
    return size_t(std::ranges::count_if(PostboxLocalSystem::GetPostList(), [](const auto& mail) {
      return mail.ItemPackKey.starts_with("Pack_Arena_");
    }));
  }
  static ArenaRecordData& Record() { return ArenaDataRecordSystem::GetRecord(); }
  static auto& Opponents() { return ArenaOpponentLoadSystem::GetList(); }
};

TEST_F(Arena, OpensAtTheFirstTryEvenIfTheServerIsSlow) {
  SetTrouble("*", SimulatedFault::None, /*delaySeconds=*/1);
  EXPECT_TRUE(Enter().IsOpenUI());
}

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
    EXPECT_EQ(Screen<ContentArenaUIManager>().OpponentSlotList.Count(), 4u);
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
  Record().DailyPlayCount = 0;  // as on another device
  Enter();
  EXPECT_EQ(Record().DailyPlayCount, 6);
}

TEST_F(Arena, AVictoryOverTheChosenOpponentShowsInTheRanking) {
  RankingArenaSaveSystem::OnSaveWait(5000);
  OpenChallenges();
  ContentArenaUIManager& lobby = Screen<ContentArenaUIManager>();
  ContentArenaChallengeSlotUIEntity& chosen = lobby.OpponentSlotList[2];
  const std::string name = chosen.TextLegacyUIDic["Set_Player_Nickname"].Get();

  chosen.ButtonUIDic["Button_Challenge_Play"].Tap();
  ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 20));
  PlayerEntity& rival = *RunData<ArenaDuel>().ArenaOtherPlayerEnt;
  EXPECT_EQ(rival.PlayerPrivateData.Nickname, name);
  EXPECT_EQ(Screen<ArenaBattleUIManager>().PlayerSlotList[1].TextLegacyUIDic["Set_Nickname"].Get(), name);
  EXPECT_NEAR(RunData<StageContainer>().TimerRemainSeconds, ArenaDataInfoSystem::GetArenaInfo().Battle_Time,
              1);
  rival.BattleDataUse.CurrentHp = 0;
  PlayerDieSystem::OnCheckDie(rival, StageEnum::Arena);
  ASSERT_TRUE(game->RunUntil([&] { return lobby.IsOpenUI(); }, 20));

  EXPECT_EQ(lobby.TextUIDic["Set_Need_Item_Amount"].Get(), "5") << "duels left";
  const std::string points = GetWord::ShortNumber(5020);
  EXPECT_EQ(lobby.TextUIDic["Set_My_Ranking_Text"].Get(), "1");
  EXPECT_EQ(lobby.TextUIDic["Set_My_Battle_Point"].Get(), points);
  ContentArenaPlayerSlotUIEntity& first = lobby.PlayerSlotList[0];
  EXPECT_EQ(first.TextLegacyUIDic["Set_Player_Nickname"].Get(), GetData::UserInfo()->DisplayNickname);
  EXPECT_EQ(first.TextUIDic["Set_Player_Battle_Point"].Get(), points);
}

TEST_F(Arena, EachRankIsPaidWhatTheListOfRewardsShows) {
  ContentArenaUIManager& lobby = Enter();
  // Pays for a season that the player ended with this rank.
  const auto settle = [](int rank, int points) {
    Record().SeasonRankRecordList->clear();
    RankingMyRankingRecordSystem::GetMyRankingData(LeaderboardEnum::ArenaPrev) = {
        rank, points, GetDateTime::GetServerTime(), Record().SeasonVersion - 1};
    ArenaSeasonRewardSystem::OnSendRewardProcess();
  };
  settle(1, 0);
  EXPECT_EQ(Rewards(), 0u) << "a player without points gets nothing";

  SceneObject& window = lobby.WindowUIDic["Window_Reward_Guide"];
  lobby.ButtonUIDic["Button_Reward"].Click();
  EXPECT_TRUE(window.IsActiveSelf());
  auto slot = lobby.SlotContentUIDic["Slot_Content_Reward_List"].Children().begin();
  for (const auto& [key, reward] : ContentSTO::GetInstance().ArenaRewardInfoDic) {
    const std::string shown =
        (*slot++)->Get<ContentArenaRewardSlotUIEntity>()->TextUIDic["Set_Reward_Amount"].Get();
    for (const int rank : {reward.Ranking_Start, reward.Ranking_End}) {
      settle(rank, 1);
      const std::string& paid = PostboxLocalSystem::GetPostList().back().ItemPackKey;
      EXPECT_EQ(GetWord::ShortNumber(double(ItemPackSystem::GetFirstItemAmount(paid))), shown) << rank;
    }
  }
  lobby.ButtonUIDic["Button_Window_Reward_Guide_Close"].Click();
  EXPECT_FALSE(window.IsActiveSelf());
}

TEST_F(Arena, OtherOpponentsCostDiamonds) {
  ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", 1000);
  OpenChallenges();
  const auto balance = [] { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); };
  const auto ids = [] {
    std::vector<std::string> shown;
    const auto& slots = Screen<ContentArenaUIManager>().OpponentSlotList;
    for (size_t i = 0; i < slots.Count(); ++i) shown.push_back(slots[i].PlayerId);
    return shown;
  };
  const int64_t diamonds = balance();
  const auto before = ids();
  for (const auto& [answer, isAccepted] : {std::pair{"Cancel_Button", false}, {"Accept_Button", true}}) {
    Screen<ContentArenaUIManager>().ButtonUIDic["Button_Reset"].Click();
    Screen<ChoicePopupUIManager>().ButtonUIDic[answer].Click();
    WaitForServer();
    EXPECT_EQ(diamonds - balance(),
              isAccepted ? ArenaDataInfoSystem::GetArenaInfo().Reset_Need_Item_Amount : 0);
    EXPECT_EQ(ids() != before, isAccepted);
    EXPECT_EQ(ids().size(), 4u);
  }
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
    for (const PlayerEntity* fighter :
         {WorldManager::GetInstance().PlayerEnt, RunData<ArenaDuel>().ArenaOtherPlayerEnt.Get()})
      EXPECT_GT(fighter->BattleDataUse.FullHp,
                50 * StatPlayerBattleDataSetSystem::GetNormalBattleData().FullHp)
          << "a duel must last longer than other fights";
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
