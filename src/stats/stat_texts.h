// Formats stats for the player: an attack bonus of 0.125 becomes "12.5%".
#pragma once

#include <string>

#include "stats/stat_data.h"

namespace Tessera {

NAMED_ENUM(SkillTargetStatEnum, None, AllDamagePer, Gather, MoveSpeedBuff, AttackSpeedBuff, Teleport)

namespace StatUnitSystem {
std::string GetStatValueAddUnitNumber(StatEnum stat, double value);
std::string GetSkillValueConvertTotUnitNumber(double effectValue, SkillTargetStatEnum target);
}  // namespace StatUnitSystem

namespace GetWord {
std::string UnitValue(StatEnum statType, double value);
}  // namespace GetWord

}  // namespace Tessera
