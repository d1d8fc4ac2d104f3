#include <functional>
#include <ranges>

#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "engine/scene_object.h"
#include "stats/buffs.h"
#include "stats/formulas/battle_power.h"
#include "stats/player_battle_data.h"
#include "stats/sources/companion_stats.h"
#include "stats/sources/growth_stats.h"
#include "stats/stat_store.h"
#include "stats/stat_texts.h"
#include "stats/stats_fixture.h"

namespace Tessera {
namespace {

using BattleDataFromStats = StatsTest;

TEST_F(BattleDataFromStats, AddsUpAllSources) {
  StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::PlayerDefault, StatEnum::AttackStat,
                                                          60);
  StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::AbilityGold, StatEnum::AttackStat, 40);
  StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::Artifact, StatEnum::AttackPerStat, .5);
  StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::Artifact, StatEnum::AttackLastPerStat,
                                                          .2);
  StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::PetEquip,
                                                          StatEnum::CriticalAttackPerStat, 1);

  PlayerEntity& player = SceneObject::Create("Player").Add<PlayerEntity>();
  WorldManager::GetInstance().PlayerEnt = &player;
  player.BattleDataUse.CurrentHp = 7;
  player.BattleDataUse.FullHp = 8;
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  EXPECT_EQ(player.BattleDataUse.NormalDamage, 180);
  EXPECT_EQ(player.BattleDataUse.CriticalDamage, 360);
  EXPECT_EQ(player.BattleDataUse.FullHp, 18'000);
  player.HpFactor = 100;
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  EXPECT_EQ(player.BattleDataUse.FullHp, 1'800'000) << "a change of stats keeps the HP factor of a duel";
  EXPECT_EQ(player.BattleDataUse.CurrentHp, 7) << "a change of stats doesn't change the current HP";

  // Temporary stats, such as blessings, don't count in GetNormalBattleData().
  StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::MainBuff, StatEnum::AttackPerStat,
                                                          1.5);
  StatDataAddMergeToDicSystem::OnSetTemporary(StatDicEnum::MainBuff);
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  EXPECT_EQ(player.BattleDataUse.NormalDamage, 360);
  EXPECT_EQ(StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage, 180);
}

TEST_F(BattleDataFromStats, EachStatRaisesOnlyItsOwnValue) {
  const std::pair<StatEnum, std::function<double(const BattleData&)>> cases[] = {
      {StatEnum::AttackSpeedPerStat, &BattleData::AttackSpeed},
      {StatEnum::MoveSpeedPerStat, &BattleData::MoveSpeed},
      {StatEnum::CriticalChancePerStat, &BattleData::CriticalChance},
      {StatEnum::SuperCriticalChancePerStat, &BattleData::SuperCriticalChance},
      {StatEnum::HyperCriticalChancePerStat, &BattleData::HyperCriticalChance},
      {StatEnum::GetTreasureChanceStat, &BattleData::GetTreasureChance},
      {StatEnum::GetMonsterDropItemChanceStat, &BattleData::GetMonsterDropItemChance},
      {StatEnum::DecreaseAllSkillCoolTimePerStat, &BattleData::DecreaseAllSkillCoolTimePer},
      {StatEnum::DecreaseMonsterHpPerStat, &BattleData::DecreaseMonsterHpPer},
      {StatEnum::DecreaseStageKillCountPerStat, &BattleData::DecreaseStageKillCountPer},
      {StatEnum::DecreaseBossHpPerStat, &BattleData::DecreaseBossHpPer}};
  StatDataSystem::SetAddPlayerDefaultStat();
  for (const StatEnum raised : std::views::keys(cases)) {
    const BattleData before = StatPlayerBattleDataSetSystem::GetNormalBattleData();
    StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::PetEquip, raised, .5);
    const BattleData after = StatPlayerBattleDataSetSystem::GetNormalBattleData();
    for (const auto& [stat, value] : cases)
      EXPECT_EQ(value(after) > value(before), stat == raised)
          << EnumName(raised) << " and " << EnumName(stat);
  }
}

TEST_F(BattleDataFromStats, RefusesStatsWithoutAField) {
  StatData record;
  EXPECT_TRUE(record.AddTo(StatEnum::DecreaseBossHpPerStat, .25));
  EXPECT_EQ(record.DecreaseBossHpPerStat, .25);
  for (const StatEnum stat : {StatEnum::None, StatEnum::HPRecoveryStat, StatEnum(-1)}) {
    const StatData before = record;
    EXPECT_FALSE(record.AddTo(stat, 1));
    EXPECT_TRUE(record == before);
  }
}

TEST_F(BattleDataFromStats, FormatsStatsForThePlayer) {
  const struct {
    StatEnum stat;
    double value;
    const char* text;
  } cases[] = {
      {StatEnum::AttackStat, 1234567.891, "1,234,567.89"},
      {StatEnum::AttackPerStat, .125, "12.5%"},
      {StatEnum::CriticalChancePerStat, .05, "5%"},
      {StatEnum::CriticalChancePerStat, .0005, "0.05%"},
      {StatEnum::MoveSpeedStat, 3, "3"},
      {StatEnum::AttackStat, -1000, "-1,000"},
      {StatEnum::None, 5, ""},
  };
  for (const auto& c : cases) EXPECT_EQ(StatUnitSystem::GetStatValueAddUnitNumber(c.stat, c.value), c.text);
}

// The power of 390 is 265 for the damage plus 125 for level 5.
TEST_F(BattleDataFromStats, GivesTheBattlePower) {
  title.Level = 5;
  BattleData fighter;
  fighter.NormalDamage = 100;
  fighter.CriticalDamage = 150;
  fighter.CriticalChance = .1;
  EXPECT_EQ(Calculation::BattlePowerSystem::GetBattlePower(fighter), 390);
  fighter.GetTreasureChance = .5f;
  EXPECT_EQ(Calculation::BattlePowerSystem::GetBattlePower(fighter), 390 + 15'000);
}

}  // namespace
}  // namespace Tessera
