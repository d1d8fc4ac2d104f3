// The siege of a castle that doesn't fight back. It ends when the player leaves.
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
