// The monsters and bosses of the contents. Bosses are returned for the bar that shows their life.
#pragma once

#include "battle/monsters/monster_spawn.h"

namespace Tessera {

struct ClassGradeInfo;      // growth/ability_tables.h
struct DungeonChapterInfo;  // contents/content_stages.h, as all below
struct GeneralBossInfo;
struct InfiniteTowerInfo;
struct StoryEpisodeInfo;
struct WantedAreaRowData;
struct WorldBossInfo;

struct MonsterClassChallengeBossSpawnSystem {
  MonsterEntity* OnStartBossSpawn(const ClassGradeInfo& info);
};

struct MonsterDungeonMonsterSpawnSystem {
  void OnStartMonsterSpawn(const DungeonChapterInfo& info);
};
struct MonsterDungeonBossSpawnSystem {
  MonsterEntity* OnStartBossSpawn(const DungeonChapterInfo& info);
};
// The monsters of a main stage, without their drops.
struct MonsterDungeonBattleSpawnSystem {
  void OnStartMainStageCopyMonsterSpawn(int stageLevel);
};

struct MonsterGeneralBossSpawnSystem {
  MonsterEntity* OnStartBossSpawn(const GeneralBossInfo& info);
};

struct MonsterInfiniteTowerMonsterSpawnSystem {
  void OnMonsterSpawn(const InfiniteTowerInfo& info, int floorLevel);
};

struct MonsterStoryMonsterSpawnSystem {
  void OnStartMonsterSpawn(const StoryEpisodeInfo& info);
};
struct MonsterStoryBossSpawnSystem {
  MonsterEntity* OnBossSpawn(const StoryEpisodeInfo& info);
};

struct MonsterWantedMonsterSpawnSystem {
  void OnStartMonsterSpawn(const WantedAreaRowData& info);
};
struct MonsterWantedBossSpawnSystem {
  MonsterEntity* OnBossSpawn(const WantedAreaRowData& info);
};

struct MonsterWorldBossSpawnSystem {
  MonsterEntity* OnStartBossSpawn(const WorldBossInfo& info);
};

// Only takes hits.
struct MonsterSpawnCastleSystem {
  MonsterEntity* OnStartSpawn();
};

}  // namespace Tessera
