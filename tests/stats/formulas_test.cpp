#include <cmath>
#include <limits>

#include "battle/stage/stage_manager.h"
#include "growth/ability_tables.h"
#include "stats/player_level.h"
#include "stats/stats_fixture.h"

namespace Tessera {
namespace {

using Formulas = StatsTest;
using PlayerLevel = StatsTest;

TEST_F(Formulas, ChangeAtTheirBorders) {
  const auto& hp = formulas.MonsterHpSys;
  const auto& level = formulas.PlayerLevelSys;
  const auto& fairy = formulas.PetFairyStatSys;
  const auto& boss = formulas.ContentGeneralBossSys;
  const struct {
    const char* name;
    double is, expected;
  } cases[] = {
      {"HP at level 10", hp.GetStageMonsterHp(10, 3), 30'000},
      {"HP doubles behind it", hp.GetStageMonsterHp(11, 3), 2 * 3 * std::pow(11, 4)},
      {"HP at 5000 has no extra", hp.GetStageBossHp(5000, 1), 500 * std::pow(5000, 4)},
      {"HP at 5001 has one percent", hp.GetStageBossHp(5001, 1), 501 * std::pow(5001, 4) * 1.01},
      {"first level", double(level.GetNeedExp(1)), 10},
      {"hundredth level", double(level.GetNeedExp(100)), 1'000'000},
      {"lowest tier of a fairy", fairy.GetTierStat(.5, .1, 6), .5},
      {"highest tier of a fairy", fairy.GetTierStat(.5, .1, 1), 1},
      {"first goal of a boss", boss.GetCalculateGoalDamage(1, 100.12345, 2), 100.1234},
      {"second goal of a boss", boss.GetCalculateGoalDamage(2, 100, 1.5), 150},
      {"gold of stage 1", double(formulas.StageRewardConvertSys.GetStagePerToGold(1)), 120},
      {"stat points of a new player", double(formulas.StatPointResetSys.GetResetPoint()), 0},
  };
  for (const auto& c : cases) EXPECT_NEAR(c.is, c.expected, c.expected * 1e-12) << c.name;
}

TEST_F(Formulas, CutEachStepOfAGoldPriceByItself) {
  const AbilityInfo& attack = *AbilitySTO::GetInstance().GoldUpDic.Find("Ability_Gold_AttackStat");
  (*title.AbilityInventoryDic)["Ability_Gold_AttackStat"].Level = 40;
  int64_t expected = 0;
  for (int level = 40; level < 43; ++level)
    expected += int64_t(attack.Upgrade_Need_Item_Fomula_Start +
                        std::pow(level, attack.Upgrade_Need_Item_Fomula_Expond) *
                            attack.Upgrade_Need_Item_Fomula_Expond_Multiple);
  const auto& prices = formulas.CalculationAbilityUpgradeSys;
  EXPECT_EQ(prices.GetUpgradeNeedItemAmount("Ability_Gold_AttackStat", 3), expected);
  EXPECT_EQ(prices.GetUpgradeNeedItemAmount("Ability_Gold_AttackStat", 0), 0);
}

TEST_F(PlayerLevel, TakesOneLevelAPressAndNeverLosesExperience) {
  PlayerLevelSystem levels;
  levels.OnAddExp(9);
  EXPECT_FALSE(levels.IsLevelUp());
  levels.OnAddExp(11);
  ASSERT_TRUE(levels.IsLevelUp());
  levels.SetLevelUp();
  EXPECT_EQ(title.Level, 2);
  EXPECT_EQ(title.NowExp, 10);
  levels.OnAddExp(std::numeric_limits<int64_t>::max());
  EXPECT_EQ(title.NowExp, std::numeric_limits<int64_t>::max());
  EXPECT_EQ(levels.GetExpGaugeFillAmount(), 1);

  title.Level = 49'999;
  EXPECT_FALSE(levels.IsMaxLevel());
  levels.SetLevelUp();
  EXPECT_TRUE(levels.IsMaxLevel());
}

TEST_F(Formulas, LetTheStageSetGoldAndExperienceOfItsPacks) {
  ItemList rewards = {{.ItemKey = "Item_Gold", .Amount = 1}, {.ItemKey = "Item_Diamond", .Amount = 1}};
  stats.DataAddMergeToDicSys.SetStatDicReplaceStatValue(StatDicEnum::PlayerDefault, StatEnum::GetGoldPerStat,
                                                        1.5);
  formulas.StageRewardConvertSys.OnConvertGoldAndExp(rewards, 1);
  formulas.StageRewardConvertSys.OnCalculateIdleGoldAndIdleExpByGetPer(rewards);
  EXPECT_EQ(rewards[0].Amount, 180);
  EXPECT_EQ(rewards[1].Amount, 1);
}

TEST_F(Formulas, StopAtTheLargestAmount) {
  const int last = std::numeric_limits<int>::max();
  EXPECT_EQ(formulas.PlayerLevelSys.GetNeedExp(last), std::numeric_limits<int64_t>::max());
  EXPECT_EQ(formulas.StageRewardConvertSys.GetStagePerToGold(last), std::numeric_limits<int64_t>::max());
}

}  // namespace
}  // namespace Tessera
