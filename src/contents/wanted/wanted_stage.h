// The fight of the next wanted mission. Only the boss has to be defeated. A victory pays a reward; losing
// costs nothing.
#pragma once

namespace Tessera {

class MonsterEntity;
struct StageCourse;
struct WantedAreaRowData;

namespace StageWantedPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageWantedPlaySystem

namespace MonsterWantedMonsterSpawnSystem {
void OnStartMonsterSpawn(const WantedAreaRowData& info);
}  // namespace MonsterWantedMonsterSpawnSystem
namespace MonsterWantedBossSpawnSystem {
MonsterEntity* OnBossSpawn(const WantedAreaRowData& info);
}  // namespace MonsterWantedBossSpawnSystem

}  // namespace Tessera
