// The monsters and bosses of the contents. Bosses are returned for the bar that shows their life.
#pragma once

#include "battle/monsters/monster_entity.h"

namespace Tessera {

struct ClassGradeInfo;      // growth/abilities/ability_tables.h
struct DungeonChapterInfo;  // contents/, as all below
struct GeneralBossInfo;
struct InfiniteTowerInfo;
struct StoryEpisodeInfo;
struct WantedAreaRowData;
struct WorldBossInfo;

namespace MonsterClassChallengeBossSpawnSystem {
MonsterEntity* OnStartBossSpawn(const ClassGradeInfo& info);
}  // namespace MonsterClassChallengeBossSpawnSystem

namespace MonsterDungeonMonsterSpawnSystem {
void OnStartMonsterSpawn(const DungeonChapterInfo& info);
}  // namespace MonsterDungeonMonsterSpawnSystem
namespace MonsterDungeonBossSpawnSystem {
MonsterEntity* OnStartBossSpawn(const DungeonChapterInfo& info);
}  // namespace MonsterDungeonBossSpawnSystem
// The monsters of a main stage, without their drops.
namespace MonsterDungeonBattleSpawnSystem {
void OnStartMainStageCopyMonsterSpawn(int stageLevel);
}  // namespace MonsterDungeonBattleSpawnSystem

namespace MonsterGeneralBossSpawnSystem {
MonsterEntity* OnStartBossSpawn(const GeneralBossInfo& info);
}  // namespace MonsterGeneralBossSpawnSystem

namespace MonsterInfiniteTowerMonsterSpawnSystem {
void OnMonsterSpawn(const InfiniteTowerInfo& info, int floorLevel);
}  // namespace MonsterInfiniteTowerMonsterSpawnSystem

namespace MonsterStoryMonsterSpawnSystem {
void OnStartMonsterSpawn(const StoryEpisodeInfo& info);
}  // namespace MonsterStoryMonsterSpawnSystem
namespace MonsterStoryBossSpawnSystem {
MonsterEntity* OnBossSpawn(const StoryEpisodeInfo& info);
}  // namespace MonsterStoryBossSpawnSystem

namespace MonsterWantedMonsterSpawnSystem {
void OnStartMonsterSpawn(const WantedAreaRowData& info);
}  // namespace MonsterWantedMonsterSpawnSystem
namespace MonsterWantedBossSpawnSystem {
MonsterEntity* OnBossSpawn(const WantedAreaRowData& info);
}  // namespace MonsterWantedBossSpawnSystem

namespace MonsterWorldBossSpawnSystem {
MonsterEntity* OnStartBossSpawn(const WorldBossInfo& info);
}  // namespace MonsterWorldBossSpawnSystem

// Only takes hits.
namespace MonsterSpawnCastleSystem {
MonsterEntity* OnStartSpawn();
}  // namespace MonsterSpawnCastleSystem

}  // namespace Tessera
