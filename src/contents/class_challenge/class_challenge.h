// The duel with the guardian of the next class. Winning it within the time limit grants the class; losing
// costs nothing.
#pragma once

namespace Tessera {

class MonsterEntity;
struct ClassGradeInfo;
struct StageCourse;

namespace StageClassChallengePlaySystem {
extern const StageCourse kCourse;
}  // namespace StageClassChallengePlaySystem

namespace MonsterClassChallengeBossSpawnSystem {
MonsterEntity* OnStartBossSpawn(const ClassGradeInfo& info);
}  // namespace MonsterClassChallengeBossSpawnSystem

}  // namespace Tessera
