// The player's class: the grade that he has reached, and the next one, for which he has to fight.
#pragma once

#include <string>

#include "growth/abilities/ability_tables.h"

namespace Tessera {

namespace AbilityClassGradeSystem {
bool IsClear(int classLevel);
// Return nullptr and log a warning if the grade doesn't exist.
const ClassGradeInfo* GetClassInfo(int classKey);
const ClassGradeInfo* GetChallengeClassInfo();
// Returns "" if the player has no class yet.
std::string GetCurrentClassName();
}  // namespace AbilityClassGradeSystem

namespace AbilityClassGradeCheckSystem {
bool IsFullClear();
// Whether the player has reached the stage that the fight for the next grade requires. Also stores that stage
// in `conditionStageLevel`. At the highest grade, returns false and logs a warning.
bool IsCorrectConditionStageLevel(int& conditionStageLevel);
}  // namespace AbilityClassGradeCheckSystem

}  // namespace Tessera
