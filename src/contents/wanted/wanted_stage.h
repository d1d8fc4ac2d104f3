// The fight against a wanted one: the next mission, whichever was looked at. Only the boss counts; who wins
// is paid, losing costs nothing.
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
