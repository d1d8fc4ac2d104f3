// The fight with the boss of the month: he loses no life, and all that counts is how much he was dealt when
// the time is over.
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
