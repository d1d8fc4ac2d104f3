#include <cmath>
#include <functional>
#include <limits>

#include "battle/stage/stage_levels.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "engine/ordered_map.h"
#include "engine/scene_object.h"
#include "growth/abilities/ability_tables.h"
#include "stats/formulas/companion_formulas.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/formulas/monster_formulas.h"
#include "stats/formulas/stage_rewards.h"
#include "stats/player_battle_data.h"
#include "stats/player_level.h"
#include "stats/stat_store.h"
#include "stats/stats_fixture.h"

namespace Tessera {
namespace {

using Formulas = StatsTest;
using PlayerLevel = StatsTest;

TEST_F(Formulas, AreCorrectAtTheirLimits) {
  const struct {
    const char* name;
    double is, expected;
  } cases[] = {
      {"HP at stage 10", Calculation::CalculationMonsterHpSystem::GetStageMonsterHp(10, 3), 30'000},
      {"HP doubles after stage 10", Calculation::CalculationMonsterHpSystem::GetStageMonsterHp(11, 3),
       2 * 3 * std::pow(11, 4)},
      {"HP at stage 5001 is one percent higher",
       Calculation::CalculationMonsterHpSystem::GetStageMonsterHp(5001, 1), 501 * std::pow(5001, 4) * 1.01},
      {"first level", double(Calculation::CalculationPlayerLevelSystem::GetNeedExp(1)), 10},
      {"hundredth level", double(Calculation::CalculationPlayerLevelSystem::GetNeedExp(100)), 1'000'000},
      {"lowest tier of a fairy", Calculation::CalculationPetFairyStatSystem::GetTierStat(.5, .1, 6), .5},
      {"highest tier of a fairy", Calculation::CalculationPetFairyStatSystem::GetTierStat(.5, .1, 1), 1},
      {"first goal of a boss", Calculation::ContentGeneralBossSystem::GetCalculateGoalDamage(1, 100.12345, 2),
       100.1234},
      {"second goal of a boss", Calculation::ContentGeneralBossSystem::GetCalculateGoalDamage(2, 100, 1.5),
       150},
      {"gold of stage 1", double(Calculation::StageRewardConvertSystem::GetStagePerToGold(1)), 120},
      {"stat points of a new player", double(Calculation::StatPointResetSystem::GetResetPoint()), 0},
  };
  for (const auto& c : cases) EXPECT_NEAR(c.is, c.expected, c.expected * 1e-12) << c.name;
}

TEST_F(Formulas, RoundDownEachLevelOfAGoldPrice) {
  (*title.AbilityInventoryDic)["Ability_Gold_AttackStat"].Level = 40;
  EXPECT_EQ(
      Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount("Ability_Gold_AttackStat", 3),
      1603);
  EXPECT_EQ(
      Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount("Ability_Gold_AttackStat", 0),
      0);
}

TEST_F(PlayerLevel, RisesByOnePerPressAndKeepsSpareExperience) {
  PlayerLevelSystem::OnAddExp(9);
  EXPECT_FALSE(PlayerLevelSystem::IsLevelUp());
  PlayerLevelSystem::OnAddExp(11);
  ASSERT_TRUE(PlayerLevelSystem::IsLevelUp());
  PlayerLevelSystem::SetLevelUp();
  EXPECT_EQ(title.Level, 2);
  EXPECT_EQ(title.NowExp, 10);
  PlayerLevelSystem::OnAddExp(std::numeric_limits<int64_t>::max());
  EXPECT_EQ(title.NowExp, std::numeric_limits<int64_t>::max());
  EXPECT_EQ(PlayerLevelSystem::GetExpGaugeFillAmount(), 1);

  title.Level = 49'999;
  EXPECT_TRUE(PlayerLevelSystem::IsLevelUp());
  PlayerLevelSystem::SetLevelUp();
  EXPECT_TRUE(PlayerLevelSystem::IsMaxLevel());
}

TEST_F(Formulas, ScaleTheGoldOfPacksWithTheStage) {
  ItemList rewards = {{.ItemKey = "Item_Gold", .Amount = 1}, {.ItemKey = "Item_Diamond", .Amount = 1}};
  StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::PlayerDefault,
                                                          StatEnum::GetGoldPerStat, 1.5);
  Calculation::StageRewardConvertSystem::OnConvertGoldAndExp(rewards, 1);
  Calculation::StageRewardConvertSystem::OnCalculateIdleGoldAndIdleExpByGetPer(rewards);
  EXPECT_EQ(rewards[0].Amount, 180);
  EXPECT_EQ(rewards[1].Amount, 1);
}

TEST_F(Formulas, EachGainStatRaisesOnlyItsOwnItem) {
  WorldManager::GetInstance().PlayerEnt = &SceneObject::Create("Player").Add<PlayerEntity>();
  const std::function<ItemList()> kWays[] = {
      [] {
        const StageInfo& stage = *StageDataInfoSystem::GetStageInfo(1);
        ItemList rewards;
        for (int kill = 0; kill < 2000; ++kill)
          for (const ItemInventoryData& item :
               Calculation::CalculationStageRewardItemSystem::GetStageOneMonsterRewardList(
                   stage, stage.Monster_Reward_Pack_Keys[0], 1))
            rewards.push_back(item);
        return rewards;
      },
      [] { return Calculation::IdleRewardSystem::GetIdleRewardPackageByTotalMinutes(1440); }};
  constexpr std::pair<StatEnum, std::string_view> kGains[] = {
      {StatEnum::GetGoldPerStat, "Item_Gold"},
      {StatEnum::GetExpPerStat, "Item_Exp"},
      {StatEnum::GetEnchantStoneChanceStat, "Item_Enchant_Stone"},
      {StatEnum::GetSkillStoneChanceStat, "Item_Skill_Stone"}};
  const auto earned = [&](StatEnum raised, const auto& earn) {
    StatDataSystem::SetAddPlayerDefaultStat();
    StatDataAddMergeToDicSystem::GetStatData(StatDicEnum::PlayerDefault).AddTo(raised, 1);
    StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
    OrderedMap<std::string, int64_t> amounts;
    for (const ItemInventoryData& item : earn()) amounts[item.ItemKey] += item.Amount;
    return amounts;
  };
  for (const auto& earn : kWays) {
    auto before = earned(StatEnum::None, earn);
    for (const auto& [raised, own] : kGains) {
      auto after = earned(raised, earn);
      for (const auto& [stat, key] : kGains)
        EXPECT_EQ(double(after[key]) > 1.5 * double(before[key]), key == own)
            << EnumName(raised) << " and " << key << ": " << before[key] << " > " << after[key];
    }
  }
}

TEST_F(Formulas, StopAtTheLargestNumber) {
  const int last = std::numeric_limits<int>::max();
  EXPECT_EQ(Calculation::CalculationPlayerLevelSystem::GetNeedExp(last), std::numeric_limits<int64_t>::max());
  EXPECT_EQ(Calculation::StageRewardConvertSystem::GetStagePerToGold(last),
            std::numeric_limits<int64_t>::max());
}

}  // namespace
}  // namespace Tessera
