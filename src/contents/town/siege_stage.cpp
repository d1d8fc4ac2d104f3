#include "contents/town/siege_stage.h"

#include "battle/monsters/content_spawns.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_table.h"

namespace Tessera {

namespace {

// The castle stands where the hero is on his road.
std::optional<StageField> Find() {
  const StageInfo* stage = StageDataInfoSystem::GetPlayStageInfo();
  if (!stage) return std::nullopt;
  return StageField{stage->Map_Key};
}

double BringCastle(int) {
  MonsterSpawnCastleSystem::OnStartSpawn();
  return 0;
}

}  // namespace

const StageCourse StageSiegePlaySystem::kCourse{
    .find = Find,
    .wall = {0, 1, .5},
    .bringEnemies = BringCastle,
    .loss = {.picture = StageEnding::Picture::Defeat, .fade = {.5, 1, .5}, .untilNext = 1},
};

}  // namespace Tessera
