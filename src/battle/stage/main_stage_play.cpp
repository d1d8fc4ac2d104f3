#include "battle/stage/main_stage_play.h"

#include <numeric>

#include "account/documents/get_data.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/beginner_helpers.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_records.h"
#include "core/events/moments.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/view/world_view.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/fight/world_effect.h"

namespace Tessera {

namespace {

constexpr int kPhases = 3;
constexpr int kLastLevelWithHelpers = 10;

StageInfoUIManager& Hud() {
  return Screen<StageInfoUIManager>();
}

bool HasBoss(const StageInfo& stage) {
  return stage.Spawn_Boss_Key.find_first_not_of(' ') != std::string::npos;
}

// --- The steps of a stage

std::optional<StageField> Find() {
  const StageInfo* stage = StageDataInfoSystem::GetPlayStageInfo();
  if (!stage) return std::nullopt;
  return StageField{stage->Map_Key, stage->Battle_Time};
}

void StartHud() {
  auto& whenLeft = UpdateManager::GetInstance().StageChangeEvent;
  Hud().PhaseTimeUISys.OnStartTimeCountMonitor();
  whenLeft.Add({&Hud().PhaseTimeUISys, &PhaseTimeUISystem::OnStopTimeCountMonitor});
  whenLeft.Add({&Hud().GoalKillUISys, &GoalKillUISystem::OnStopMonitoring});
}

void BeginPhase(int phase) {
  const StageInfo& stage = *StageDataInfoSystem::GetPlayStageInfo();
  const std::vector<int>& counts = stage.Spawn_Monster_Counts;
  std::vector<std::string> coming = stage.Spawn_Monster_Keys;
  coming.push_back(stage.Spawn_Boss_Key);
  ExpectMonsters(coming);

  const bool isBossAhead = phase == kPhases && HasBoss(stage);
  if (isBossAhead) GameWorldView().ShowWholeField();
  // The goal is shown before the monsters appear.
  StageContainer& played = RunData<StageContainer>();
  played.CurrentKillCount = 0;
  played.GoalKillCount = std::accumulate(counts.begin(), counts.end(), int(isBossAhead));
  Hud().StageLevelUISys.OnUpdateUIStageLevelAndPhase();
  Hud().GoalKillUISys.OnStartMonitoring();
  if (phase > 1) return;
  StartHud();
  const int level = StageDataInfoSystem::GetPlayStageLevel();
  if (level <= kLastLevelWithHelpers) StageBeginnerHelperSystem::OnSetFiveHelpers(level);
}

double BringMonsters(int phase) {
  const StageInfo& stage = *StageDataInfoSystem::GetPlayStageInfo();
  MonsterMainStageSpawnSystem::OnStartMainStageSpawn(StageDataInfoSystem::GetPlayStageLevel());
  if (phase == kPhases && HasBoss(stage))
    MonsterMainBossSpawnSystem::OnStartMainStageSpawn(stage.Spawn_Boss_Key);
  return 0;
}

void Advance() {
  if (!StageBreakThroughSystem::IsBreakThroughTrue()) return;
  if (StageCheckSystem::IsFirstClear()) {
    StageMainStageLevelSystem::OnPlusStageLevel();
    Happened(Moment::FirstClear);
  }
  StageMainStageLevelSystem::OnSetNextPlayStage();
  Screen<WorldEffectUIManager>().OnOpenVictoryWindowUI(0);
}

}  // namespace

const StageCourse kMainStageCourse{
    .find = Find,
    .music = "Sound_Main_BGM",
    .wall = {0, .5, .5},
    .untilFirstPhase = .5,
    .phases = kPhases,
    .isTimedInPauses = true,
    .beginPhase = BeginPhase,
    .bringEnemies = BringMonsters,
    .win = {.atOnce = Advance,
            .untilPicture = .5,
            .picture = StageEnding::Picture::HeroLeaves,
            .untilNext = 1},
    .loss = {.atOnce = MonsterClearSystem::OnMonsterEntityAllClear,
             .picture = StageEnding::Picture::Defeat,
             .fade = {.5, 1, .5},
             .untilNext = 1},
};

// --- Which stage comes next

bool StageCheckSystem::IsFirstClear() {
  const MainStagePlayData& progress = *GetData::PlayerMainStageData();
  return progress.PlayStageLevel == progress.StageLevel;
}

void StageChangeSystem::OnStageLevelChange(int stageLevel) {
  GetData::PlayerMainStageData()->PlayStageLevel = stageLevel;
}

bool StageBreakThroughSystem::IsBreakThroughTrue() {
  return DataManager::GetInstance().IsStageBreakThrough;
}
void StageBreakThroughSystem::OnUseBreakThrough() {
  DataManager::GetInstance().IsStageBreakThrough = true;
}
void StageBreakThroughSystem::OnNotUseBreakThrough() {
  DataManager::GetInstance().IsStageBreakThrough = false;
}

void StageBreakThroughSystem::OnFirstSet() {
  OnNotUseBreakThrough();
  Hud().BreakThroughUISys.OnStopBreakThrough();
}

}  // namespace Tessera
