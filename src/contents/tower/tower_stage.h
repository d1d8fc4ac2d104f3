// The fight for the next floor: all its monsters must be defeated within the time. In an automatic climb, the
// fight for the floor above follows a victory.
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
