// The fight for a floor, always the next one: all its monsters within the time. Whoever climbs by himself
// goes straight on to the one above.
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
