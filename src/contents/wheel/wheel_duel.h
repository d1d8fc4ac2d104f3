// The duel that the lucky wheel may award: the hero steps into the stage of another player and has half a
// minute for him and all monsters there. The gold of the wheel's duel is his in any case, its pack when he
// wins.
#pragma once

namespace Tessera {

struct StageCourse;

namespace StageDungeonBattlePlaySystem {
extern const StageCourse kCourse;
}  // namespace StageDungeonBattlePlaySystem

// The monsters of a main stage, without their drops.
namespace MonsterDungeonBattleSpawnSystem {
void OnStartMainStageCopyMonsterSpawn(int stageLevel);
}  // namespace MonsterDungeonBattleSpawnSystem

}  // namespace Tessera
