// The fight for the next floor: all its monsters must be defeated within the time. In an automatic climb, a
// victory leads straight to the fight for the next floor.
#pragma once

namespace Tessera {

struct InfiniteTowerInfo;
struct StageCourse;

namespace StageInfiniteTowerPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageInfiniteTowerPlaySystem

namespace MonsterInfiniteTowerMonsterSpawnSystem {
void OnMonsterSpawn(const InfiniteTowerInfo& info, int floorLevel);
}  // namespace MonsterInfiniteTowerMonsterSpawnSystem

}  // namespace Tessera
