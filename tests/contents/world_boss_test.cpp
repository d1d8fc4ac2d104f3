// Tests the world boss: his weekly seasons, the day's fights as counted on the device and on the server, and
// the areas that he marks.
#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/server_names.h"
#include "battle/show/figures.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "contents/world_boss/world_boss_day.h"
#include "contents/world_boss/world_boss_patterns.h"
#include "contents/world_boss/world_boss_screen.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/encoding/packed_score.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "game/pause.h"
#include "items/item_packs.h"
#include "mainscreen/fight/battle_bar.h"
#include "services/firestore.h"
#include "social/mail/local_mailbox.h"

namespace Tessera {
namespace {

constexpr double kDay = 86400;

// Play begins on Thursday, shortly before midnight.
class WorldBoss : public GameTest {
 protected:
  void SetUp() override {
    ASSERT_TRUE(game->StartToPlay());
    game->Run(1);
    GetData::PlayerMainStageData()->StageLevel = 90;
  }
  static WorldBossLocalRecordData& Record() { return WorldBossLocalRecordSystem::GetRecord(); }
  static WorldBossUIManager& Screen() { return Tessera::Screen<WorldBossUIManager>(); }
  static long Rewards() {
    return std::ranges::count_if(PostboxLocalSystem::GetPostList(), [](const PostboxPostRowData& mail) {
      return mail.ItemPackKey.starts_with("Pack_World_Boss_Reward_");
    });
  }

  void Enter() {
    Screen().OnCloseUI();
    Screen().OnOpenUI();
    game->Run(5);
  }
  void Sleep(double seconds) {
    AppPauseSystem::OnApplicationPause(true);
    game->RunFrame(seconds);
    AppPauseSystem::OnApplicationPause(false);
    game->Run(15);  // the game updates its clock every ten seconds
  }
  bool StartFight() {
    Button& challenge = Screen().ButtonUIDic["Button_Challenge"];
    const auto hasBegun = [] { return RunData<StageContainer>().PlayStageType == StageEnum::WorldBoss; };
    challenge.Click();
    challenge.Click();                                   // a second tap while the first waits
    if (game->RunUntil(hasBegun, 5)) challenge.Click();  // a third before the screen has closed
    return game->RunUntil([&] { return hasBegun() && RunData<GetDataRealTime>().IsBattleStart; }, 15);
  }
  void EndFight(double damage) {
    RunData<StageContainer>().HitDamage = damage;
    UpdateManager::GetInstance().StageExitEvent.OnStartAndClear();
    EXPECT_TRUE(
        game->RunUntil([] { return RunData<StageContainer>().PlayStageType == StageEnum::MainWorld; }, 10));
    game->Run(5);
  }
  double DamageOnLeaderboard() {
    WorldBossMyRankingLoadSystem.OnLoadWait();
    EXPECT_TRUE(game->RunUntil([] { return WorldBossMyRankingLoadSystem.IsLoadComplete(); }, 20));
    return RankingIntOrDoubleConvertSystem::GetIntToDouble(
        RankingMyRankingRecordSystem::GetMyRankingData(LeaderboardEnum::WorldBoss).Point);
  }
};

TEST_F(WorldBoss, TheNextSeasonEndIsNeverInThePast) {
  const WorldBossInfo monday{.Season_Out_Start_Week_Type = 1, .Season_Out_Start_Time = "00:00:00"},
      sunday{.Season_Out_Start_Week_Type = 0, .Season_Out_Start_Time = "23:00:00"};
  const struct {
    const WorldBossInfo& info;
    const char *now, *end;  // the 1st of March 2026 is a Sunday
  } cases[] = {{monday, "2026-03-01 23:59:59", "2026-03-02 00:00:00"},
               {monday, "2026-03-02 00:00:00", "2026-03-02 00:00:00"},
               {monday, "2026-03-02 00:00:01", "2026-03-09 00:00:00"},
               {monday, "2026-03-07 12:00:00", "2026-03-09 00:00:00"},
               {sunday, "2026-03-01 22:00:00", "2026-03-01 23:00:00"},
               {sunday, "2026-03-01 23:30:00", "2026-03-08 23:00:00"}};
  for (const auto& [info, now, end] : cases) {
    DataManager::GetInstance().ServerDateTime = *DateTime::Parse(now);
    EXPECT_EQ(WorldBossSeasonTimeSystem::GetNextSeasonEndDate(info), *DateTime::Parse(end)) << now;
  }
}

TEST_F(WorldBoss, TheHigherFightCountOfDeviceAndServerIsUsed) {
  Enter();
  const std::string collection = GetFirebase::GetMainCollectionName(FirestoreCollectionEnum::WorldBossRecord);
  const std::string today = GetDateTime::GetServerToday();
  const struct {
    std::string localDay, serverDay;
    int local, server;
    const char* left;
  } cases[] = {{today, today, 1, 2, "(1 / 3)"},
               {today, today, 2, 0, "(1 / 3)"},
               {today, today, 0, 5, "(0 / 3)"},
               {"2026-03-01", today, 3, 1, "(2 / 3)"},
               {"2026-03-01", "2026-03-01", 3, 3, "(3 / 3)"}};
  for (const auto& [localDay, serverDay, local, server, left] : cases) {
    Record().Today = localDay;
    Record().TodayFreeAttackCount = local;
    Firestore().Write(collection, GetData::UserInfo()->PlayfabId,
                      ToFields(WorldBossServerRecordData{serverDay, server}));
    Enter();
    EXPECT_EQ(Screen().TextUIDic["Set_Today_Remain_Count"].Get(), left);
  }
  Record().Today = "2026-03-01";
  Record().TodayFreeAttackCount = 3;
  Screen().OnOpenUI();
  EXPECT_EQ(Screen().TextUIDic["Set_Today_Remain_Count"].Get(), "(3 / 3)")
      << "yesterday's fights aren't shown, not even for a moment";
  game->Run(5);
  // Meanwhile, the player has fought on another device.
  Firestore().Write(collection, GetData::UserInfo()->PlayfabId,
                    ToFields(WorldBossServerRecordData{today, 2}));
  ASSERT_TRUE(StartFight());
  EXPECT_EQ(Record().TodayFreeAttackCount, 1) << "three taps start only one fight";
  EndFight(0);
  EXPECT_EQ(Screen().TextUIDic["Set_Today_Remain_Count"].Get(), "(0 / 3)");
  Screen().ButtonUIDic["Button_Challenge"].Click();
  game->Run(3);
  EXPECT_NE(RunData<StageContainer>().PlayStageType, StageEnum::WorldBoss);
}

TEST_F(WorldBoss, OnlyANewRecordIsKeptAndItDelaysTheReturnByASecond) {
  Enter();
  const struct {
    double damage, best, seconds;  // `seconds`: until the main stage returns
  } fights[] = {{5e9, 5e9, 2}, {5e9, 5e9, 1}, {4e9, 5e9, 1}};
  for (const auto& [damage, best, seconds] : fights) {
    ASSERT_TRUE(StartFight());
    RunData<StageContainer>().HitDamage = damage;
    UpdateManager::GetInstance().StageExitEvent.OnStartAndClear();
    game->Run(seconds - .2);
    EXPECT_EQ(RunData<StageContainer>().PlayStageType, StageEnum::WorldBoss);
    game->Run(.4);
    EXPECT_EQ(RunData<StageContainer>().PlayStageType, StageEnum::MainWorld);
    game->Run(5);
    EXPECT_EQ(Record().BestDamage, best);
    EXPECT_EQ(DamageOnLeaderboard(), best);
    EXPECT_EQ(Screen().TextUIDic["Set_Best_Damage"].Get(), GetWord::ShortNumber(best));
  }
}

TEST_F(WorldBoss, TheRankingListsThePlayersDamage) {
  constexpr double kDamage = 5e20;  // more than anybody else's
  Enter();
  ASSERT_TRUE(StartFight());
  EndFight(kDamage);
  Sleep(600);  // the list is up to ten minutes old
  Screen().ButtonUIDic["Tab_Button_Ranking"].Click();
  ASSERT_TRUE(game->RunUntil([] { return Screen().WindowUIDic["Window_Ranking"].IsActiveSelf(); }, 5));
  EXPECT_FALSE(Screen().WindowUIDic["Window_Challenge"].IsActiveSelf());
  WorldBossRankSlotUIEntity& first = Screen().RankSlotList[0];
  EXPECT_EQ(Screen().TextUIDic["Set_My_Rank"].Get(), "1");
  EXPECT_EQ(first.TextLegacyUIDic["Set_Nickname"].Get(), GetData::UserInfo()->DisplayNickname);
  EXPECT_EQ(first.TextUIDic["Set_Damage"].Get(), GetWord::ShortNumber(kDamage));
  EXPECT_EQ(Screen().TextUIDic["Set_My_Damage"].Get(), GetWord::ShortNumber(kDamage));
}

TEST_F(WorldBoss, EachRankIsPaidWhatTheListOfRewardsShows) {
  Enter();
  Screen().ButtonUIDic["Tab_Button_Reward"].Click();
  EXPECT_TRUE(Screen().WindowUIDic["Window_Reward"].IsActiveSelf());
  size_t row = 0;
  for (const auto& [key, reward] : WorldBossSTO::GetInstance().RewardInfoDic) {
    WorldBossRewardSlotUIEntity& slot = Screen().RewardSlotList[row++];
    const char* places[] = {"Set_Reward_Amount", "Set_Reward_Amount_2"};
    for (const int rank : {reward.Rank_Min, reward.Rank_Max}) {
      SCOPED_TRACE(rank);
      EXPECT_NE(slot.TextUIDic["Set_Rank_Explain"].Get().find(std::to_string(rank)), std::string::npos);
      const WorldBossRewardInfo* paid = WorldBossRewardSystem::GetReward(rank);
      ASSERT_TRUE(paid);
      const ItemList items = ItemPackSystem::GetItemPackList(paid->Reward_Pack_Key);
      ASSERT_LE(items.size(), std::size(places));
      for (size_t i = 0; i < items.size(); ++i)
        EXPECT_EQ(slot.TextUIDic[places[i]].Get(), GetWord::ShortNumber(double(items[i].Amount)));
    }
  }
}

TEST_F(WorldBoss, TheNextMarkIsTheBestDamageAndThenTheNextRank) {
  Enter();
  Record().BestDamage = 2e9;
  const auto packed = RankingIntOrDoubleConvertSystem::GetDoubleToInt;
  RankingListRecordSystem::OnSetList(LeaderboardEnum::WorldBoss, {{.Position = 0, .StatValue = packed(9e9)},
                                                                  {.Position = 1, .StatValue = packed(4e9)}});
  ASSERT_TRUE(StartFight());
  EXPECT_NEAR(RunData<StageContainer>().TimerRemainSeconds,
              WorldBossDataInfoSystem::GetPlayWorldBossInfo().Battle_Time, 1);
  BattleBarUIManager& bar = Tessera::Screen<BattleBarUIManager>();
  for (const auto& [damage, mark] : {std::pair{1e9, 2e9}, {3e9, 4e9}, {5e9, 9e9}, {1e10, 2e10}}) {
    RunData<StageContainer>().HitDamage = damage;
    bar.DamageCountSys.OnCountUIUpdate();
    game->Run(.1);
    EXPECT_EQ(bar.TextUIDic["Set_Mark_Damage"].Get(), GetWord::ShortNumber(mark)) << damage;
  }
}

TEST_F(WorldBoss, TheBestDamageIsSentAgainAfterAFailure) {
  Enter();
  ASSERT_TRUE(StartFight());
  SetTrouble("UpdatePlayerStatistics", SimulatedFault::Fail);
  EndFight(5e9);
  EXPECT_EQ(DamageOnLeaderboard(), 0);
  ClearTroubles();
  Enter();
  EXPECT_EQ(DamageOnLeaderboard(), 5e9);
}

TEST_F(WorldBoss, ASeasonIsPaidOnceDespiteFailures) {
  Enter();
  ASSERT_TRUE(StartFight());
  EndFight(5e90);
  const int season = Record().LeaderboardVersion;

  // The device sleeps during a fight, until the next season has begun.
  ASSERT_TRUE(StartFight());
  SetTrouble("GetLeaderboardAroundPlayer", SimulatedFault::Fail);
  Sleep(4 * kDay);
  EndFight(7e9);
  Enter();
  EXPECT_EQ(Rewards(), 0) << "the rank isn't known yet";
  ClearTroubles();
  for (int visit = 0; visit < 3; ++visit) {
    Enter();
    EXPECT_EQ(Rewards(), 1);
    EXPECT_EQ(Record().LeaderboardVersion, season + 1);
    EXPECT_EQ(Record().BestDamage, 0);
    EXPECT_EQ(DamageOnLeaderboard(), 0);
  }
  EXPECT_EQ(
      std::ranges::find(Record().RewardList, season, &WorldBossRewardRowData::LeaderboardVersion)->TargetRank,
      1)
      << "the player had the best damage";
  EXPECT_EQ(PostboxLocalSystem::GetPostList().back().ItemPackKey,
            WorldBossRewardSystem::GetReward(1)->Reward_Pack_Key);

  // The player doesn't fight during the next season.
  Sleep(7 * kDay);
  Enter();
  EXPECT_EQ(Record().LeaderboardVersion, season + 2);
  EXPECT_EQ(Rewards(), 1);

  // After the next fight, the player is away for a whole season.
  ASSERT_TRUE(StartFight());
  EndFight(5e9);
  Sleep(14 * kDay);
  Enter();
  EXPECT_FALSE(WorldBossCheckSystem::IsClaimLastSeasonReward(season + 2))
      << "only the previous season is paid";
}

TEST_F(WorldBoss, TheScreenClosesBetweenSeasons) {
  Enter();
  EXPECT_TRUE(Screen().IsOpenUI());
  Sleep(3 * kDay + 600);  // Monday, five minutes past midnight
  game->Run(60);
  EXPECT_FALSE(Screen().IsOpenUI());
  Enter();
  EXPECT_FALSE(Screen().IsOpenUI());
  Sleep(2 * 3600);
  Enter();
  EXPECT_TRUE(Screen().IsOpenUI());
  const int season = Record().LeaderboardVersion;
  Sleep(7 * kDay);
  EXPECT_EQ(Record().LeaderboardVersion, season + 1) << "the open screen has entered the new season";
  SetTrouble("GetLeaderboard", SimulatedFault::Fail);
  Sleep(kDay);
  EXPECT_TRUE(Screen().IsOpenUI()) << "the screen needs no leaderboard if the season is known";
  Sleep(6 * kDay);
  EXPECT_FALSE(Screen().IsOpenUI()) << "the screen closes if the season isn't known";
}

TEST_F(WorldBoss, LeavingAMarkedAreaInTimeAvoidsItsAttack) {
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  for (const bool isLeaving : {false, true}) {
    Enter();
    ASSERT_TRUE(StartFight());
    MonsterWorldBossPatternCaptureSystem areas;
    hero.Object().SetWorldPosition({0, 0});
    StageBattleStartSystem::OnBattleStop();  // so that the hero doesn't move by himself
    areas.OnStartCapture(1, 1);
    game->Run(.8);
    const SceneObject& mark = *GameScene().Find("WorldBossPatternCapture");
    const Vec2 seen = mark.Children()[0]->WorldPosition() - Figure::Of(*hero.ObjectEnt).Place();
    EXPECT_LT(Distance(seen, mark.WorldPosition() - hero.Object().WorldPosition()), .1)
        << "the mark is shown where the attack will land";
    if (isLeaving) hero.Object().SetWorldPosition({0, 3.5});
    EXPECT_TRUE(game->RunUntil([&] { return areas.IsComplete(); }, 1));
    EXPECT_EQ(RunData<WorldBossCatch>().WorldBossPatternCapturePlayerEntDic.size(), isLeaving ? 0u : 1u);
    areas.OnClear();
    EXPECT_TRUE(RunData<WorldBossCatch>().WorldBossPatternCapturePlayerEntDic.empty());
    StageBattleStartSystem::OnBattleStart();
    EndFight(1);
  }
}

TEST_F(WorldBoss, LeavingAtAnyMomentRemovesTheMarkedAreasAndTheStun) {
  const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  bool wasStunned = false;
  for (double moment = 0; moment < 14; moment += .9) {
    SCOPED_TRACE(moment);
    StageStartSystem::OnStart(StageEnum::WorldBoss);
    game->Run(moment);
    wasStunned |= hero.AvatarStatusType == AvatarStatusEnum::Stun;
    StageStartSystem::OnStart(StageEnum::MainWorld);
    game->Run(.1);
    EXPECT_EQ(GameScene().Find("WorldBossPatternCapture"), nullptr);
    EXPECT_NE(hero.AvatarStatusType, AvatarStatusEnum::Stun);
  }
  EXPECT_TRUE(wasStunned);
}

}  // namespace
}  // namespace Tessera
