#include "stats/stat_texts.h"

#include <cmath>
#include <cstdio>

namespace Tessera {

namespace {

// With parted thousands and at most so many decimals: 1,234,567.89.
std::string Number(double value, int mostDecimals) {
  char digits[400];
  std::snprintf(digits, sizeof digits, "%.*f", mostDecimals, std::isfinite(value) ? value : 0);
  std::string text = digits;
  const size_t point = text.find('.');
  text.erase(text.find_last_not_of('0') + 1);
  if (text.size() == point + 1) text.pop_back();
  const size_t firstDigit = text[0] == '-';
  for (size_t at = point; at > firstDigit + 3;) text.insert(at -= 3, 1, ',');
  return text == "-0" ? "0" : text;
}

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
      return Number(value, 2);
    case Form::Percent:
      return Number(value * 100, 2) + "%";
    case Form::FinePercent:
      return Number(value * 100, 4) + "%";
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
  return isShare ? Number(effectValue * 100, 4) + "%" : Number(effectValue, 4);
}

std::string GetWord::UnitValue(StatEnum statType, double value) {
  return StatUnitSystem::GetStatValueAddUnitNumber(statType, value);
}

}  // namespace Tessera
