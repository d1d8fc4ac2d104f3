// Plays a typical new player through the stages with the game's own tables and formulas: every gold piece
// goes into the training that brings most, a stage that takes too long is put off for one more round of the
// last. The table of times:
//
//   stats_tests --gtest_also_run_disabled_tests --gtest_filter=Balance.DISABLED_PrintsTheCurve
#include <cmath>

#include "battle/stage/stage_manager.h"
#include "growth/ability_tables.h"
#include "stats/stats_fixture.h"

namespace Tessera {
namespace {

class TypicalPlayer : NewPlayer {
 public:
  TypicalPlayer() { stats.OnSetPlayerDefaultStat(); }

  int stage = 1;
  double seconds = 0;
  double stageSeconds = 0;  // of the last victory
  int repeats = 0;          // of earlier stages before it

  // Plays until the next victory over a new stage.
  void Win() {
    for (repeats = 0;; ++repeats) {
      stageSeconds = SecondsFor(stage);
      if (stageSeconds <= Row(stage).Battle_Time) break;
      Play(stage - 1, std::min<double>(SecondsFor(stage - 1), Row(stage).Battle_Time));
    }
    Play(stage++, stageSeconds);
  }
  double Damage() {
    stats.OnSetAbilityStat();
    const BattleData hero = stats.CalculateStatDicToBattleDataSys.GetCalculateStatDicToBattleData(
        stats.StatDicSumSys.GetCalculateStatDicSum(false));
    // A better blow hides the lesser ones.
    double blow = std::lerp(hero.NormalDamage, hero.CriticalDamage, hero.CriticalChance);
    blow = std::lerp(blow, hero.SuperCriticalDamage, hero.SuperCriticalChance);
    return std::lerp(blow, hero.HyperCriticalDamage, hero.HyperCriticalChance);
  }

 private:
  static constexpr double kBlow = .5, kWalk = .5;         // seconds, for each blow and each monster
  static constexpr double kPhases = 6, kNextStage = 2.5;  // the pauses of a stage
  static constexpr int kHelpers = 5, kLastHelpedStage = 10;
  static constexpr double kHelperDamage = 225, kHelperBlow = .9;

  const StageInfo& Row(int level) { return *StageManager::GetInstance().DataInfoSys.GetStageInfo(level); }
  double HpOf(const std::string& statKey, int level) {
    return formulas.MonsterHpSys.GetStageMonsterHp(
        level, stats.StatGetSTOSys.GetStatInfoSingle(statKey, StatEnum::HpStat)->Start_Value);
  }
  // What the helpers take off the hero's shoulders: how many times faster a monster falls.
  double HelpAgainst(double hp, int level, double heroSeconds) {
    if (level > kLastHelpedStage) return 1;
    const double theirs = kWalk + kHelperBlow * std::ceil(hp / (kHelperDamage * level));
    return 1 + kHelpers * heroSeconds / theirs;
  }
  double SecondsFor(int level) {
    const StageInfo& row = Row(level);
    const double damage = Damage();
    const auto fight = [&](const std::string& statKey) {
      const double hp = HpOf(statKey, level);
      const double alone = kWalk + kBlow * std::ceil(hp / damage);
      return alone / HelpAgainst(hp, level, alone);
    };
    double total = kPhases + fight(row.Spawn_Boss_Stat_Key);
    for (size_t i = 0; i < row.Spawn_Monster_Counts.size(); ++i)
      total += 3 * row.Spawn_Monster_Counts[i] * fight(row.Spawn_Monster_Stat_Keys[i]);
    return total;
  }
  void Play(int level, double duration) {
    int kills = 1;
    for (const int count : Row(level).Spawn_Monster_Counts) kills += 3 * count;
    gold_ += kills * formulas.StageRewardConvertSys.GetStagePerToGold(level);
    seconds += duration + kNextStage;
    while (Train()) {
    }
  }
  // Buys a few levels of what brings most damage for its price.
  bool Train() {
    OrderedMap<std::string, AbilityInventoryData>& levels = *title.AbilityInventoryDic;
    const double before = Damage();
    double best = 0;
    int bestCount = 0;
    AbilityInventoryData* choice = nullptr;
    for (const auto& [key, info] : AbilitySTO::GetInstance().GoldUpDic) {
      AbilityInventoryData& ability = levels[key];
      if (!IsOpen(info) || ability.Level >= info.Upgrade_Max_Level) continue;
      const int count = std::min(1 + ability.Level / 20, info.Upgrade_Max_Level - ability.Level);
      const auto price = double(formulas.CalculationAbilityUpgradeSys.GetUpgradeNeedItemAmount(key, count));
      ability.Level += count;
      const double worth = (Damage() - before) / price;
      ability.Level -= count;
      if (worth > best) best = worth, choice = &ability, bestCount = count;
    }
    if (!choice) return false;
    const int64_t price =
        formulas.CalculationAbilityUpgradeSys.GetUpgradeNeedItemAmount(choice->AbilityKey, bestCount);
    if (price > gold_) return false;
    gold_ -= price;
    choice->Level += bestCount;
    return true;
  }
  bool IsOpen(const AbilityInfo& info) {
    const auto level = [&](const char* key) { return title.AbilityInventoryDic->Find(key)->Level; };
    switch (info.Open_Condition_Type) {
      case OpenConditionEnum::Critical_Chance_Level:
        return level("Ability_Gold_CriticalChancePerStat") >= info.Open_Condition_Value;
      case OpenConditionEnum::Super_Critical_Chance_Level:
        return level("Ability_Gold_SuperCriticalChancePerStat") >= info.Open_Condition_Value;
      default:
        return true;
    }
  }

  int64_t gold_ = 0;
};

TEST(Balance, GivesTheFirstTenMinutesAVictoryEachAndThenAWall) {
  TypicalPlayer player;
  double last = 0;
  while (player.seconds < 600) {
    player.Win();
    EXPECT_LT(player.seconds - last, 60) << "for stage " << player.stage - 1;
    last = player.seconds;
  }
  while (player.repeats < 2 && player.seconds < 3600) player.Win();
  EXPECT_GT(player.seconds, 600);
  EXPECT_LT(player.seconds, 1800);
}

TEST(Balance, DISABLED_PrintsTheCurve) {
  TypicalPlayer player;
  std::printf("stage  seconds  repeats  minutes played  damage\n");
  while (player.stage <= 100) {
    player.Win();
    std::printf("%5d  %7.1f  %7d  %14.1f  %.3g\n", player.stage - 1, player.stageSeconds, player.repeats,
                player.seconds / 60, player.Damage());
  }
}

}  // namespace
}  // namespace Tessera
