// The siege of a castle that only takes hits. It ends when the player leaves.
#pragma once

namespace Tessera {

class MonsterEntity;
struct StageCourse;

namespace StageSiegePlaySystem {
extern const StageCourse kCourse;
}  // namespace StageSiegePlaySystem

namespace MonsterSpawnCastleSystem {
MonsterEntity* OnStartSpawn();
}  // namespace MonsterSpawnCastleSystem

}  // namespace Tessera
