#include "growth/classes/class_grades.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "core/data/custom_log.h"
#include "core/text/get_word.h"

namespace Tessera {

namespace {

int Grade() {
  return GetData::PlayerTitleData()->ClassGradeLevel;
}

}  // namespace

bool AbilityClassGradeSystem::IsClear(int classLevel) {
  return Grade() >= classLevel;
}

const ClassGradeInfo* AbilityClassGradeSystem::GetClassInfo(int classKey) {
  const ClassGradeInfo* info = AbilitySTO::GetInstance().ClassGradeDic.Find(classKey);
  if (!info) CustomLog::DevelopWarning("GetClassInfo Fault Key > " + std::to_string(classKey));
  return info;
}

const ClassGradeInfo* AbilityClassGradeSystem::GetChallengeClassInfo() {
  return GetClassInfo(Grade() + 1);
}

std::string AbilityClassGradeSystem::GetCurrentClassName() {
  const ClassGradeInfo* info = AbilitySTO::GetInstance().ClassGradeDic.Find(Grade());
  return info ? GetWord::Key(info->Name_Language_Key) : "";
}

bool AbilityClassGradeCheckSystem::IsFullClear() {
  int highest = 0;
  for (const auto& [grade, info] : AbilitySTO::GetInstance().ClassGradeDic)
    highest = std::max(highest, grade);
  return Grade() >= highest;
}

bool AbilityClassGradeCheckSystem::IsCorrectConditionStageLevel(int& conditionStageLevel) {
  const ClassGradeInfo* next = AbilityClassGradeSystem::GetChallengeClassInfo();
  if (!next) return false;
  conditionStageLevel = next->Condition_Stage_Level;
  return GetData::PlayerMainStageData()->StageLevel >= conditionStageLevel;
}

}  // namespace Tessera
