// The ladder of classes: the grade that the player has reached, and the one that may be fought for.
#pragma once

#include <string>

#include "growth/abilities/ability_tables.h"

namespace Tessera {

namespace AbilityClassGradeSystem {
bool IsClear(int classLevel);
// nullptr and a warning for a grade that there isn't.
const ClassGradeInfo* GetClassInfo(int classKey);
const ClassGradeInfo* GetChallengeClassInfo();
// Empty before the first grade.
std::string GetCurrentClassName();
}  // namespace AbilityClassGradeSystem

namespace AbilityClassGradeCheckSystem {
bool IsFullClear();
// Tells the stage from which the next grade can be fought for. Not to be asked at the top of the ladder.
bool IsCorrectConditionStageLevel(int& conditionStageLevel);
}  // namespace AbilityClassGradeCheckSystem

}  // namespace Tessera
