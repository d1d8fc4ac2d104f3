#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "contents/content_records.h"
#include "contents/content_stage_fixture.h"
#include "contents/content_table.h"
#include "contents/daily_resets.h"
#include "contents/general_boss/general_boss_rules.h"
#include "contents/general_boss/general_boss_screen.h"
#include "core/events/update_manager.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "mainscreen/fight/battle_bar.h"

namespace Tessera {
namespace {

using BossScreen = GeneralBossUIManager;

class GeneralBoss : public ContentStageTest {
 protected:
  void SetUp() override {
    ContentStageTest::SetUp();
    GetData::PlayerMainStageData()->StageLevel = 75;
  }
  static GeneralBossRecordData& Record() { return *GetData::PlayerContentData()->GeneralBossRecordUseData; }
};

TEST_F(GeneralBoss, EachStepPaysOnceAndOnlyAboveItsGoal) {
  const std::string diamond = "Item_Diamond";
  const GeneralBossInfo& boss = *ContentGeneralBossSystem::GetGeneralBossInfo();
  Button& claim = Screen<BossScreen>().ButtonUIDic[BossScreen::ButtonEnum::Button_Reward_Claim];
  const auto claimAll = [&] {
    const int64_t before = Held(diamond);
    int64_t promised = 0;
    Screen<BossScreen>().OnCloseUI();
    Screen<BossScreen>().OnOpenUI();
    while (claim.IsInteractable()) {
      promised += std::stoll(Screen<BossScreen>().TextUIDic["Set_Next_Reward_Amount"].Get());
      claim.Click();
    }
    claim.Click();  // one click too many, which must pay nothing
    EXPECT_EQ(Held(diamond) - before, promised);
    return Held(diamond) - before;
  };
  struct Case {
    const char* name;
    double best;
    int64_t pays;
    int stepsAfter;
  };
  const double first = boss.Step_Damage_Start, factor = boss.Step_Damage_Per;
  for (const Case& one :
       {Case{"no fight yet", 0, 0, 0}, Case{"just the goal", first, 0, 0},
        Case{"two goals", first * factor * 1.01, 200 + 300, 2}, Case{"claimed", first * factor * 1.01, 0, 2},
        Case{"the next", first * factor * factor * 1.01, 400, 3}}) {
    SCOPED_TRACE(one.name);
    Record().MyBestRecord = one.best;
    EXPECT_EQ(claimAll(), one.pays);
    EXPECT_EQ(Record().LastClearStepLevel, one.stepsAfter);
  }
}

TEST_F(GeneralBoss, ANewMonthResetsTheRecordAndTheSteps) {
  constexpr int kThisMonth = 202603, kLastMonth = 202602;
  constexpr int kFutureMonth = 202704;  // the clock was wrong; a reset would pay this month's steps again
  for (const int month : {kThisMonth, kLastMonth, kFutureMonth}) {
    SCOPED_TRACE(month);
    const GeneralBossRecordData played{5e6, 2, month}, none{0, 0, kThisMonth};
    Record() = played;
    ResetGeneralBoss();
    EXPECT_EQ(Record(), month == kLastMonth ? none : played);
  }
}

TEST_F(GeneralBoss, OnlyMoreDamageSetsARecordHoweverTheFightEnds) {
  UpdateManager& events = UpdateManager::GetInstance();
  const auto exit = [&] { events.StageExitEvent.OnStartAndClear(); };
  const auto timeOut = [&] { events.BattleTimeOutEvent.OnStartAndClear(); };
  struct Case {
    const char* name;
    std::function<void()> end;
    double damage, best;
    int month = 202603;  // month of the previous record
  };
  for (const Case& one : {Case{"time-out", timeOut, 1e12, 1e12}, Case{"exit", exit, 2e12, 2e12},
                          Case{"death", KillHero, 3e12, 3e12}, Case{"less damage", timeOut, 2e12, 3e12},
                          Case{"a new month", timeOut, 1e12, 1e12, 202602}}) {
    SCOPED_TRACE(one.name);
    Record().GeneralBossDealInsertDateInt = one.month;
    Screen<BossScreen>().OnOpenUI();
    Screen<BossScreen>().ButtonUIDic[BossScreen::ButtonEnum::Button_Challenge].Click();
    ASSERT_TRUE(RunUntilRound(1));
    Stage().HitDamage = one.damage;
    one.end();
    exit();  // has no effect: the fight is over
    ASSERT_TRUE(RunUntilMainStage());
    ResetGeneralBoss();  // as at the start of a day
    EXPECT_EQ(Record().MyBestRecord, one.best);
    EXPECT_EQ(Screen<FlowNoticeUIManager>().IsOpenUI(), one.damage == one.best)
        << "only a new record is announced";
    EXPECT_TRUE(Screen<BossScreen>().IsOpenUI()) << "the boss's screen opens again";
    EXPECT_EQ(Screen<BossScreen>().TextUIDic["Set_Best_Record"].Get(), GetWord::ShortNumber(one.best));
  }
  EXPECT_GT(ServerScore(LeaderboardEnum::Deal), 0);
}

TEST_F(GeneralBoss, TheNextMarkIsTheNextStepOrTheBestDamage) {
  const GeneralBossInfo& boss = *ContentGeneralBossSystem::GetGeneralBossInfo();
  const double first = boss.Step_Damage_Start, second = first * boss.Step_Damage_Per,
               best = (first + second) / 2;
  Record().MyBestRecord = best;
  Screen<BossScreen>().OnOpenUI();
  Screen<BossScreen>().ButtonUIDic[BossScreen::ButtonEnum::Button_Challenge].Click();
  ASSERT_TRUE(RunUntilRound(1));
  EXPECT_NEAR(Stage().TimerRemainSeconds, boss.Battle_Time, 1);
  BattleBarUIManager& bar = Screen<BattleBarUIManager>();
  for (const auto& [damage, mark] : {std::pair{first / 2, first},
                                     {first * 1.01, best},
                                     {best * 1.01, second},
                                     {second * 1.01, second * boss.Step_Damage_Per}}) {
    Stage().HitDamage = damage;
    bar.DamageCountSys.OnCountUIUpdate();
    game->Run(.1);
    EXPECT_EQ(bar.TextUIDic["Set_Mark_Damage"].Get(), GetWord::ShortNumber(mark)) << damage;
  }
}

}  // namespace
}  // namespace Tessera
