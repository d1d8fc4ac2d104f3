#include "contents/town/siege_stage.h"

#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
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
  return .5;
}

}  // namespace

MonsterEntity* MonsterSpawnCastleSystem::OnStartSpawn() {
  constexpr double kHp = 1'000'000;
  MonsterEntity* castle = SpawnMonster(StageKind::Of(StageEnum::Siege).monsters, {.key = "Monster_Castle"});
  if (castle) castle->BattleDataUse.SetFullHp(kHp);
  return castle;
}

const StageCourse StageSiegePlaySystem::kCourse{
    .find = Find,
    .wall = {0, 1, .5},
    .bringEnemies = BringCastle,
    .loss = {.picture = StageEnding::Picture::Defeat, .fade = {.5, 1, .5}, .untilNext = 1},
};

}  // namespace Tessera
