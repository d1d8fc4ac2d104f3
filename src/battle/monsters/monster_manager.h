// The systems that bring monsters into the world, let them live there and take them out again.
//
//   MonsterManager::GetInstance().MonsterMainStageSpawnSys.OnStartMainStageSpawn(stageLevel);
//   ...
//   MonsterManager::GetInstance().MonsterClearSys.OnMonsterEntityAllClear();
#pragma once

#include "battle/drops/monster_drops.h"
#include "battle/monsters/content_spawns.h"
#include "battle/monsters/monster_behavior.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_show.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/monsters/monster_table.h"
#include "battle/monsters/monster_targeting.h"
#include "core/managers/singleton.h"

namespace Tessera {

class MonsterManager : public Singleton<MonsterManager> {
 public:
  // Makes the templates of monsters and drops known to the pools.
  void OnInit();

  // --- Table

  MonsterDataInfoSystem DataInfoSys;
  MonsterSTOSystem STOsys;

  // --- Spawns

  MonsterMainStageSpawnSystem MonsterMainStageSpawnSys;
  MonsterMainBossSpawnSystem MainBossSpawnSys;
  MonsterClassChallengeBossSpawnSystem ClassChallengeBossSpawnSys;
  MonsterDungeonMonsterSpawnSystem DungeonMonsterSpawnSys;
  MonsterDungeonBossSpawnSystem DungeonBossSpawnSys;
  MonsterDungeonBattleSpawnSystem DungeonBattleSpawnSys;
  MonsterGeneralBossSpawnSystem GeneralBossSpawnSys;
  MonsterInfiniteTowerMonsterSpawnSystem InfiniteTowerMonsterSpawnSys;
  MonsterStoryMonsterSpawnSystem StoryMonsterSpawnSys;
  MonsterStoryBossSpawnSystem StoryBossSpawnSys;
  MonsterWantedMonsterSpawnSystem WantedMonsterSpawnSys;
  MonsterWantedBossSpawnSystem WantedBossSpawnSys;
  MonsterWorldBossSpawnSystem WorldBossSpawnSys;
  MonsterSpawnCastleSystem SpawnCastleSys;
  MonsterSpawnRandomPositionSystem SpawnRandomPositionSys;

  // --- Behaviour

  MonsterAnimalBehaviorAnimationSystem AnimalBehaviorAnimationSys;
  MonsterHumanBehaviorAnimationSystem HumanBehaviorAnimationSys;
  MonsterTargetingSystem TargetingSys;
  MonsterTargetFindSystem TargetFindSys;
  MonsterTargetObjectFindSystem TargetObjectFindSys;
  MonsterObjectTargetingSystem ObjectTargetingSys;
  MonsterFlipSystem FlipSys;

  // --- Life and death

  MonsterHpSystem HpSys;
  MonsterDieSystem DieSys;
  MonsterClearSystem MonsterClearSys;
  MonsterWorldHpBarSystem WorldHpBarSys;
  MonsterDropItemListSystem DropItemListSys;
  ItemDropMonoUpdateSystem* itemDropMonoUpdateSys = nullptr;

  // --- Looks

  MonsterSizeSystem SizeSys;
  MonsterMoveSpeedSystem MoveSpeedSys;
  MonsterSpriteSheetAnimationChangeSystem SpriteSheetAnimationChangeSys;
  MonsterHumanSkinSystem HumanSkinSys;
  MonsterElementalSystem ElementalSys;
  MonsterElementalFamilyGuildSystem ElementalFamilyGuildSys;

  bool IsDone = false;
};

}  // namespace Tessera
