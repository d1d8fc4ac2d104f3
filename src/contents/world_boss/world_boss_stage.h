// The fight against the world boss. He can't be defeated: the damage dealt within the time is the result, and
// every ending is a success. Before starting the fight, add it to the day's free fights (world_boss_day.h).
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
