#include "battle/stage/stage_levels.h"

#include <algorithm>
#include <cmath>

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/data/custom_log.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

constexpr int kSteps = 50;  // per class

int StepOf(int stageLevel) {
  const int rest = stageLevel % kSteps;
  return rest == 0 ? kSteps : rest;
}

int ClassOf(int stageLevel) {
  return stageLevel / kSteps + (stageLevel % kSteps != 0);
}

}  // namespace

const StageInfo* StageDataInfoSystem::GetStageInfo(int stageLevel) {
  for (const auto& [key, info] : StageSTO::GetInstance().Dic)
    if (info.Stage_Step == StepOf(stageLevel)) return &info;
  CustomLog::DevelopWarning("GetStageInfo > Stage Info Fault");
  return nullptr;
}

const StageInfo* StageDataInfoSystem::GetPlayStageInfo() {
  return GetStageInfo(GetPlayStageLevel());
}

int StageDataInfoSystem::GetPlayStageLevel() {
  return GetData::PlayerMainStageData()->PlayStageLevel;
}

int StageDataInfoSystem::GetMaxPlayStage() {
  return GetData::PlayerMainStageData()->StageLevel;
}

StageEnum StageDataInfoSystem::GetPlayStageType() {
  return RunData<StageContainer>().PlayStageType;
}

std::string StageMainStageLevelSystem::GetStageName(int stageLevel) {
  return std::to_string(ClassOf(stageLevel)) + "-" + std::to_string(StepOf(stageLevel));
}

int StageMainStageLevelSystem::GetComparableStage(int level) {
  constexpr double kShare = .9;  // measured: .85 to .9; if lower, players would try the other fight too early
  // The hero's stats reduce the HP of monsters on main stages, but not in the story and on wanted posters. A
  // monster's HP rises with the fifth power of its level.
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  const double less = hero ? std::clamp(double(hero->BattleDataUse.DecreaseMonsterHpPer), 0., .9) : 0;
  return int(level * kShare / std::pow(1 - less, .2));
}

std::string StageMainStageLevelSystem::GetComparableStageName(int level) {
  return GetStageName(GetComparableStage(level));
}

std::string StageMainStageLevelSystem::GetSpawnStageName(std::string_view monsterKey) {
  const int highest = GetData::PlayerMainStageData()->StageLevel;
  for (const auto& [key, info] : StageSTO::GetInstance().Dic) {
    if (std::ranges::find(info.Spawn_Monster_Keys, monsterKey) == info.Spawn_Monster_Keys.end()) continue;
    int level = highest - StepOf(highest) + info.Stage_Step;
    if (info.Stage_Step >= StepOf(highest)) level -= kSteps;
    // In the first class, the player may not have met the monster yet. Then returns the stage where he will.
    return GetStageName(level > 0 ? level : info.Stage_Step);
  }
  return GetStageName(0);
}

void StageMainStageLevelSystem::OnPlusStageLevel() {
  ++GetData::PlayerMainStageData()->StageLevel;
}

void StageMainStageLevelSystem::OnSetNextPlayStage() {
  ++GetData::PlayerMainStageData()->PlayStageLevel;
}

}  // namespace Tessera
