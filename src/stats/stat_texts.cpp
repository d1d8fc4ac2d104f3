#include "stats/stat_texts.h"

#include "core/numbers/number_system.h"

namespace Tessera {

namespace {

enum class Form { Number, Percent, FinePercent, Nothing };

Form FormOf(StatEnum stat) {
  switch (stat) {
    case StatEnum::None:
      return Form::Nothing;
    case StatEnum::AttackStat:
    case StatEnum::HpStat:
    case StatEnum::AttackSpeedStat:
    case StatEnum::MoveSpeedStat:
    case StatEnum::AttackRangeStat:
    case StatEnum::HPRecoveryStat:
      return Form::Number;
    case StatEnum::AttackPerStat:
    case StatEnum::CriticalAttackPerStat:
    case StatEnum::SuperCriticalAttackPerStat:
    case StatEnum::AttackLastPerStat:
    case StatEnum::GetSkillStoneChanceStat:
    case StatEnum::GetSkillStoneChancePerStat:
    case StatEnum::GetTreasureChanceStat:
    case StatEnum::GetTreasureChancePerStat:
    case StatEnum::GetEnchantStoneChanceStat:
    case StatEnum::GetEnchantStoneChancePerStat:
    case StatEnum::GetGoldLastPerStat:
    case StatEnum::GetExpLastPerStat:
      return Form::Percent;
    default:
      return EnumName(stat).empty() ? Form::Nothing : Form::FinePercent;
  }
}

}  // namespace

std::string StatUnitSystem::GetStatValueAddUnitNumber(StatEnum stat, double value) {
  switch (FormOf(stat)) {
    case Form::Number:
      return NumberSystem::Decimal(value, 2);
    case Form::Percent:
      return NumberSystem::Decimal(value * 100, 2) + "%";
    case Form::FinePercent:
      return NumberSystem::Decimal(value * 100, 4) + "%";
    case Form::Nothing:
      break;
  }
  return "";
}

std::string StatUnitSystem::GetSkillValueConvertTotUnitNumber(double effectValue,
                                                              SkillTargetStatEnum target) {
  const bool isShare = target == SkillTargetStatEnum::AllDamagePer ||
                       target == SkillTargetStatEnum::MoveSpeedBuff ||
                       target == SkillTargetStatEnum::AttackSpeedBuff;
  return isShare ? NumberSystem::Decimal(effectValue * 100, 4) + "%" : NumberSystem::Decimal(effectValue, 4);
}

std::string GetWord::UnitValue(StatEnum statType, double value) {
  return StatUnitSystem::GetStatValueAddUnitNumber(statType, value);
}

}  // namespace Tessera
