#include <algorithm>

#include "account/documents/get_data.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_damage.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "contents/wheel/wheel_motion.h"
#include "contents/wheel/wheel_rules.h"
#include "contents/wheel/wheel_screen.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "items/popups/reward_popup.h"
#include "social/ranking/boards.h"
#include "social/snapshots/battle_snapshots.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {
namespace {

TEST(WheelMotion, StopsAtTheChosenSectorAfterTwoSecondsWithoutJumps) {
  Engine engine{{}};
  for (int sector = 1; sector <= 10; ++sector)
    for (const double from : {0., 36., 312.5, 8000.}) {
      SCOPED_TRACE(std::to_string(sector) + " from " + std::to_string(from));
      const WheelMotion motion(from, sector);
      EXPECT_NEAR(motion.Seconds(), 2, .25);
      constexpr double kStep = 1. / 120, kFastest = 700;  // kStep in seconds, kFastest in degrees a second
      double angle = motion.AngleAt(0);
      for (double seconds = kStep; seconds < motion.Seconds(); seconds += kStep) {
        EXPECT_LT(std::abs(motion.AngleAt(seconds) - angle), kFastest * kStep) << seconds;
        angle = motion.AngleAt(seconds);
      }
      const double rest = motion.AngleAt(motion.Seconds());
      EXPECT_NEAR(std::remainder(rest - sector * WheelMotion::kSector, 360), 0, .001);
      EXPECT_EQ(motion.AngleAt(motion.Seconds() + 5), rest) << "the wheel stays there in later frames";
    }
}

class Wheel : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    game->Run(3);
    GetData::PlayerMainStageData()->StageLevel = 32;
  }
  static ContentPlayData& Saved() { return *GetData::PlayerContentData(); }
  static DateTime& Now() { return DataManager::GetInstance().ServerDateTime; }
  static void Charge() { SpinKingPointChargeCheckSetSystem::OnCheckAndSetPointAndSetLastChargeDateTime(); }
  static int64_t HeldItem(std::string_view key) { return ItemGetInventorySystem::GetItemAmount(key); }
  static int64_t HeldOf(const SpinRewardInfo& sector) {
    return HeldItem(sector.Reward_Type == SpinRewardEnum::Reward_Item_Pack
                        ? ItemPackSystem::GetFirstItemKey(sector.Reward_Item_Pack_Key)
                        : "Item_Gold");
  }
  static int64_t PrizeOf(const SpinRewardInfo& sector) {
    return sector.Reward_Type == SpinRewardEnum::Reward_Item_Pack
               ? ItemPackSystem::GetFirstItemAmount(sector.Reward_Item_Pack_Key)
               : Calculation::CalculationSpinKingStageGoldRewardSystem::
                     GetClearStageGoldRewardPerAndMonsterCountAmount(float(sector.Stage_Gold_Per))[0]
                         .Amount;
  }
  static bool IsDuel() { return RunData<StageContainer>().PlayStageType == StageEnum::DungeonBattle; }
  static SpinKingUIManager& Open() {
    Screen<SpinKingUIManager>().OnOpenUI();
    return Screen<SpinKingUIManager>();
  }
};

TEST_F(Wheel, PointsComeBackWithTimeDespiteClockChanges) {
  struct Case {
    const char* name;
    int points;
    double last;  // time of the last refill, in seconds before now
    int pointsAfter;
    double lastAfter;
  };
  for (const Case& one :
       {Case{"part of a period still counts", 3, 1000, 4, 100},
        Case{"never above the maximum", 15, 7800, 20, 7800 - 5 * 900.}, Case{"too soon", 3, 899, 3, 899},
        Case{"already above the maximum", 25, 50, 20, 50}, Case{"the clock was put back", 7, -86400, 7, 0},
        Case{"an absence of years", 0, 1e9, 20, 1e9 - 20 * 900}}) {
    SCOPED_TRACE(one.name);
    Saved().SpinKingChargePoint = one.points;
    Saved().SpinKingLastChargeDateTime = Now().AddSeconds(-one.last);
    Charge();
    EXPECT_EQ(Saved().SpinKingChargePoint, one.pointsAfter);
    EXPECT_NEAR(SecondsBetween(Saved().SpinKingLastChargeDateTime, Now()), one.lastAfter, .01);
  }
  Saved().SpinKingChargePoint = 0;
  Saved().SpinKingLastChargeDateTime = {};
  Charge();
  EXPECT_EQ(Saved().SpinKingChargePoint, 20) << "a new player has all points";
  SpinKingRecordSystem::OnUseOneTimePointAndLastTimeSet();
  EXPECT_NEAR(SpinKingRecordSystem::GetNextPointRemainSeconds(), 900, .01)
      << "the wait for the next point starts now";
}

TEST_F(Wheel, ATurnPaysTheSectorAtThePointer) {
  SpinKingUIManager& wheel = Open();
  const auto& sectors = SpinSTO::GetInstance().SpinRewardInfoDic;
  for (int turn = 0; turn < 20; ++turn) {
    Saved().SpinKingChargePoint = 1;
    std::vector<int64_t> before;
    for (const auto& [key, sector] : sectors) before.push_back(HeldOf(sector));
    for (const char* button : {"Button_Play", "Button_Play", "Button_Close", "Back_Wall"})
      wheel.ButtonUIDic[button].Tap();
    EXPECT_EQ(Saved().SpinKingChargePoint, 0);
    EXPECT_FALSE(wheel.ButtonUIDic["Button_Play"].Refuses())
        << "a tap on a turning wheel shows no notice about missing points";
    ASSERT_TRUE(wheel.IsOpenUI()) << "taps don't close a turning wheel";
    ASSERT_TRUE(game->RunUntil([&] { return !wheel.IsSpinPlay || IsDuel(); }, 8));
    const double angle = wheel.GetObjectUIDic["Get_Spin_Board"].Rotation();
    const int place = (int(std::lround(angle / WheelMotion::kSector)) + 9) % 10;
    const SpinRewardInfo& sector = std::next(sectors.begin(), place)->second;
    EXPECT_EQ(IsDuel(), sector.Reward_Type == SpinRewardEnum::Dungeon_Battle);
    EXPECT_EQ(wheel.TextUIDic["Set_Current_Point"].Get(), "0/20");
    SpinKingBoardSlotUIEntity& pointed = *std::next(wheel.SpinBoardSlotDic.begin(), place)->second;
    EXPECT_NEAR(std::remainder(pointed.Object().Rotation() + angle, 360), 0, .01);
    EXPECT_EQ(pointed.ImageUIic["Set_Icon"].Get(), sector.Icon_Address);
    if (IsDuel()) {
      StageStartSystem::OnStart(StageEnum::MainWorld);
      Open();
    } else {
      EXPECT_NEAR(HeldOf(sector) - before[size_t(place)], PrizeOf(sector), PrizeOf(sector) / 2) << place + 1;
      EXPECT_EQ(wheel.TextUIDic["Set_Won_Amount"].Get(), "+" + GetWord::ShortNumber(double(PrizeOf(sector))));
    }
  }
}

TEST_F(Wheel, LeavingATurningWheelWinsNothing) {
  StageStartSystem::OnStart(StageEnum::None);  // no fight, so no loot arrives meanwhile
  game->Run(2);
  SpinKingUIManager& wheel = Open();
  const auto balance = [] { return std::pair(HeldItem("Item_Diamond"), HeldItem("Item_Enchant_Stone")); };
  const auto before = balance();
  wheel.ButtonUIDic["Button_Play"].Tap();
  game->Run(2);
  EXPECT_EQ(wheel.TextUIDic["Set_Charge_Timer"].Get(),
            GetWord::Key("Lang_Spin_King_UI_Charge_Remain_Time", {"15"}));
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  EXPECT_FALSE(wheel.IsOpenUI());
  game->Run(4);
  EXPECT_EQ(Saved().SpinKingChargePoint, 19);
  EXPECT_EQ(balance(), before);
  EXPECT_FALSE(Open().IsSpinPlay);

  Saved().SpinKingChargePoint = 0;
  wheel.ButtonUIDic["Button_Play"].Tap();
  EXPECT_FALSE(wheel.IsSpinPlay);
  EXPECT_EQ(Saved().SpinKingChargePoint, 0);
}

// --- The duel

TEST_F(Wheel, TheDuelAlwaysPaysGoldButItsPackOnlyForAVictory) {
  UpdateManager& events = UpdateManager::GetInstance();
  const StageContainer& stage = RunData<StageContainer>();
  const auto exit = [&] { events.StageExitEvent.OnStartAndClear(); };
  const auto kill = [](bool isRivalToo) {
    for (ObjectEntity* fighter : std::vector(WorldManager::GetInstance().ObjectEntList)) {
      if (MonsterEntity* monster = fighter->MonsterEnt.Get()) {
        monster->BattleDataUse.CurrentHp = 0;
        MonsterDieSystem::OnCheckDie(*monster, StageEnum::DungeonBattle);
      } else if (PlayerEntity* rival = fighter->PlayerEnt.Get(); isRivalToo && !rival->IsOwner) {
        rival->BattleDataUse.CurrentHp = 0;
        PlayerDieSystem::OnCheckDie(*rival, StageEnum::DungeonBattle);
      }
    }
  };
  struct Case {
    const char* name;
    std::function<void()> end;
    int64_t diamonds;
  };
  for (const Case& one : {Case{"exit", exit, 0},
                          Case{"time-out",
                               [&] {
                                 RunData<StageContainer>().TimerRemainSeconds = .01f;
                                 game->Run(.1);
                               },
                               0},
                          Case{"defeat",
                               [] {
                                 PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
                                 hero.BattleDataUse.CurrentHp = 0;
                                 PlayerDieSystem::OnCheckDie(hero, StageEnum::DungeonBattle);
                               },
                               0},
                          Case{"victory",
                               [&] {
                                 kill(false);
                                 EXPECT_FALSE(stage.IsEnding) << "the rival is still alive";
                                 kill(true);
                               },
                               30}}) {
    SCOPED_TRACE(one.name);
    Open();
    const int64_t diamonds = HeldItem("Item_Diamond");
    StageStartSystem::OnStart(StageEnum::DungeonBattle);
    ASSERT_TRUE(game->RunUntil(
        [&] { return stage.CurrentPhase == 1 && RunData<GetDataRealTime>().IsBattleStart; }, 10));
    EXPECT_FALSE(Screen<SpinKingUIManager>().IsOpenUI());
    EXPECT_NEAR(stage.TimerRemainSeconds, 30, 1);
    game->Run(1.1);
    const int64_t gold = HeldItem("Item_Gold");
    one.end();
    EXPECT_TRUE(std::ranges::none_of(WorldManager::GetInstance().ObjectEntList,
                                     [](const ObjectEntity* fighter) { return bool(fighter->MonsterEnt); }));
    for (int i = 0; i < 10; ++i, game->Run(.2)) exit();
    EXPECT_EQ(HeldItem("Item_Gold") - gold, PrizeOf(*SpinKingInfoSystem::GetSpinDungeonBattleRewardInfo()));
    EXPECT_EQ(HeldItem("Item_Diamond") - diamonds, one.diamonds);
    EXPECT_EQ(Screen<ToastGetItemPopupUIManager>().Slots().Count(), one.diamonds ? 2u : 1u);
    ASSERT_TRUE(game->RunUntil([&] { return stage.PlayStageType == StageEnum::MainWorld; }, 10));
    EXPECT_TRUE(Screen<SpinKingUIManager>().IsOpenUI()) << "the wheel opens again";
  }
}

TEST_F(Wheel, TheRivalIsABotIfTheServerDoesntAnswer) {
  SetTrouble("GetLeaderboardAroundPlayer", SimulatedFault::Fail);
  StageStartSystem::OnStart(StageEnum::DungeonBattle);
  const auto rival = [] {
    const auto& fighters = WorldManager::GetInstance().ObjectEntList;
    const auto found = std::ranges::find_if(fighters, [](const ObjectEntity* fighter) {
      return fighter->PlayerEnt && !fighter->PlayerEnt->IsOwner;
    });
    return found == fighters.end() ? nullptr : (*found)->PlayerEnt.Get();
  };
  ASSERT_TRUE(game->RunUntil([&] { return rival(); }, 30));
  EXPECT_TRUE(rival()->PlayerPrivateData.Nickname.starts_with("USER"));
  const double damage = WorldManager::GetInstance().PlayerEnt->BattleDataUse.NormalDamage;
  EXPECT_NEAR(rival()->BattleDataUse.NormalDamage, damage, damage / 2) << "he is about as strong as the hero";
}

TEST_F(Wheel, ARivalWithAnInvalidStageStillFights) {
  KeepOnlineBattleData("Sly", MakeBotSnapshot("Sly", 1, 1));
  RankingListRecordSystem::OnSetList(LeaderboardEnum::StageAround, {{.PlayFabId = "Sly", .StatValue = -7}});
  RankingLoadTimeRecordSystem::OnSetLoadTime(LeaderboardEnum::StageAround);
  StageStartSystem::OnStart(StageEnum::DungeonBattle);
  EXPECT_TRUE(game->RunUntil([] { return IsDuel() && RunData<GetDataRealTime>().IsBattleStart; }, 15));
}

}  // namespace
}  // namespace Tessera
