// The duel that the lucky wheel can award. The hero enters the stage of another player or a bot, and has 30
// seconds to defeat him and all monsters there. The player gets the sector's gold even if he loses, and its
// reward pack only if he wins.
#pragma once

namespace Tessera {

struct StageCourse;

namespace StageDungeonBattlePlaySystem {
extern const StageCourse kCourse;
}  // namespace StageDungeonBattlePlaySystem

// Spawns the monsters of a main stage, except those that never walk. In a duel, monsters drop nothing.
namespace MonsterDungeonBattleSpawnSystem {
void OnStartMainStageCopyMonsterSpawn(int stageLevel);
}  // namespace MonsterDungeonBattleSpawnSystem

}  // namespace Tessera
