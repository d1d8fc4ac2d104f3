// The fight against the boss of the month. He loses no HP: what counts is the total damage when the time runs
// out or the player ends the fight.
#pragma once

namespace Tessera {

class MonsterEntity;
struct GeneralBossInfo;
struct StageCourse;

namespace StageGeneralBossPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageGeneralBossPlaySystem

namespace MonsterGeneralBossSpawnSystem {
MonsterEntity* OnStartBossSpawn(const GeneralBossInfo& info);
}  // namespace MonsterGeneralBossSpawnSystem

}  // namespace Tessera
