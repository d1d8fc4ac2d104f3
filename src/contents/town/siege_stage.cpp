#include "contents/town/siege_stage.h"

#include "battle/monsters/monster_behavior.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"

namespace Tessera {

namespace {

std::optional<StageField> Find() {
  return StageField{};  // keeps the map of the previous stage
}

double BringCastle(int) {
  MonsterSpawnCastleSystem::OnStartSpawn();
  return .5;
}

}  // namespace

MonsterEntity* MonsterSpawnCastleSystem::OnStartSpawn() {
  constexpr double kHp = 1'000'000;
  MonsterEntity* castle = SpawnMonster(StageKind::Of(StageEnum::Siege).monsters, {.key = "Monster_Castle"});
  if (!castle) return nullptr;
  castle->BattleDataUse.SetFullHp(kHp);
  castle->BehaviorCom->OnStopBehavior();
  return castle;
}

const StageCourse StageSiegePlaySystem::kCourse{
    .find = Find,
    .wall = {0, 1, .5},
    .bringEnemies = BringCastle,
    .loss = {.picture = StageEnding::Picture::Defeat, .fade = {.5, 1, .5}, .untilNext = 1},
};

}  // namespace Tessera
