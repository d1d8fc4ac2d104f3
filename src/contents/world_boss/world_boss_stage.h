// The fight against the world boss. Nobody brings him down: all that is struck within the time counts, and
// every end is a success. Who starts it has counted the fight (world_boss_day.h).
#pragma once

namespace Tessera {

class MonsterEntity;
struct StageCourse;
struct WorldBossInfo;

namespace StageWorldBossPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageWorldBossPlaySystem

namespace MonsterWorldBossSpawnSystem {
MonsterEntity* OnStartBossSpawn(const WorldBossInfo& info);
}  // namespace MonsterWorldBossSpawnSystem

}  // namespace Tessera
