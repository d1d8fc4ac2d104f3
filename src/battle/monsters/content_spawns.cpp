#include "battle/monsters/content_spawns.h"

#include "battle/drops/monster_drops.h"
#include "battle/monsters/monster_entity.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_levels.h"
#include "contents/dungeon/dungeon_table.h"
#include "contents/general_boss/general_boss_table.h"
#include "contents/story/story_table.h"
#include "contents/tower/tower_table.h"
#include "contents/wanted/wanted_table.h"
#include "contents/world_boss/world_boss_table.h"
#include "core/numbers/get_chance.h"
#include "growth/abilities/ability_tables.h"

namespace Tessera {

namespace {

constexpr double kCastleHp = 1'000'000, kCastleSize = 1;

const MonsterSpawnRule& Monsters(StageEnum stage) {
  return StageKind::Of(stage).monsters;
}
const MonsterSpawnRule& Boss(StageEnum stage) {
  return StageKind::Of(stage).boss;
}

// A floor is as hard as so many stages.
int StagesAFloor(int floor) {
  if (floor < 250) return 13;
  if (floor < 300) return 20;
  if (floor < 400) return 30;
  return floor < 500 ? 40 : 50;
}

// Spawns `count` monsters, each of a kind drawn by weight. Gives each to `then` with the index of its kind.
template <class Row, class Then>
void SpawnDrawn(const MonsterSpawnRule& rule, const Row& row, const std::vector<std::string>& statKeys,
                int count, int level, Then then) {
  for (int n = 0; n < count; ++n) {
    const int i = GetChance::WeightRandomIndex(row.Spawn_Monster_Rate);
    if (i < 0) return;
    MonsterEntity* monster =
        SpawnMonster(rule, {row.Spawn_Monster_Keys[i], statKeys[i], level, row.Spawn_Monster_Size[i]});
    if (monster) then(*monster, i);
  }
}

void LeaveAsItIs(MonsterEntity&, int) {}

}  // namespace

MonsterEntity* MonsterClassChallengeBossSpawnSystem::OnStartBossSpawn(const ClassGradeInfo& info) {
  return SpawnMonster(Boss(StageEnum::ClassChallenge),
                      {info.Boss_Key, info.Boss_Stat_Key, info.Boss_Level, info.Boss_Size});
}

void MonsterDungeonMonsterSpawnSystem::OnStartMonsterSpawn(const DungeonChapterInfo& info) {
  for (size_t i = 0; i < info.Monster_Keys.size(); ++i)
    for (int n = 0; n < info.Monster_Counts[i]; ++n)
      SpawnMonster(Monsters(StageEnum::Dungeon), {info.Monster_Keys[i], info.Monster_Stat_Keys[i],
                                                  info.Stage_Level, info.Monster_Sizes[i]});
}

MonsterEntity* MonsterDungeonBossSpawnSystem::OnStartBossSpawn(const DungeonChapterInfo& info) {
  return SpawnMonster(Boss(StageEnum::Dungeon),
                      {info.Boss_Key, info.Boss_Stat_Key, info.Stage_Level, info.Boss_Size});
}

void MonsterDungeonBattleSpawnSystem::OnStartMainStageCopyMonsterSpawn(int stageLevel) {
  const StageInfo* stage = StageDataInfoSystem::GetStageInfo(stageLevel);
  if (!stage) return;
  for (size_t i = 0; i < stage->Spawn_Monster_Keys.size(); ++i)
    for (int n = 0; n < stage->Spawn_Monster_Counts[i]; ++n)
      SpawnMonster(Monsters(StageEnum::DungeonBattle),
                   {stage->Spawn_Monster_Keys[i], stage->Spawn_Monster_Stat_Keys[i], stageLevel,
                    stage->Spawn_Monster_Size[i]});
}

MonsterEntity* MonsterGeneralBossSpawnSystem::OnStartBossSpawn(const GeneralBossInfo& info) {
  return SpawnMonster(Boss(StageEnum::GeneralBoss), {.key = info.Boss_Key, .size = info.Boss_Size});
}

void MonsterInfiniteTowerMonsterSpawnSystem::OnMonsterSpawn(const InfiniteTowerInfo& info, int floorLevel) {
  SpawnDrawn(Monsters(StageEnum::InfiniteTower), info, info.Spawn_Monster_Stat_Keys, info.Goal_Monster_Number,
             floorLevel * StagesAFloor(floorLevel), LeaveAsItIs);
}

void MonsterStoryMonsterSpawnSystem::OnStartMonsterSpawn(const StoryEpisodeInfo& info) {
  SpawnDrawn(Monsters(StageEnum::Story), info, info.Spawn_Monster_Stat_Keys, info.Spawn_Monster_Max,
             info.Stage_Level, [&](MonsterEntity& monster, int kind) {
               MonsterDropItemListSystem::OnSetStoryReward(monster, info.Monster_Reward_Pack_Keys[kind]);
             });
}

MonsterEntity* MonsterStoryBossSpawnSystem::OnBossSpawn(const StoryEpisodeInfo& info) {
  return SpawnMonster(Boss(StageEnum::Story), {info.Spawn_Boss_Key, info.Spawn_Boss_Stat_Key,
                                               info.Stage_Level, info.Spawn_Boss_Size});
}

void MonsterWantedMonsterSpawnSystem::OnStartMonsterSpawn(const WantedAreaRowData& info) {
  SpawnDrawn(Monsters(StageEnum::Wanted), info, info.Monster_Stat_Keys, info.Spawn_Monster_Total_Number,
             info.StageLevel(), LeaveAsItIs);
}

MonsterEntity* MonsterWantedBossSpawnSystem::OnBossSpawn(const WantedAreaRowData& info) {
  return SpawnMonster(Boss(StageEnum::Wanted),
                      {info.Spawn_Boss_Key, info.Boss_Stat_Key, info.StageLevel(), info.Boss_Size});
}

MonsterEntity* MonsterWorldBossSpawnSystem::OnStartBossSpawn(const WorldBossInfo& info) {
  return SpawnMonster(Boss(StageEnum::WorldBoss), {.key = info.Boss_Key, .size = info.Boss_Size});
}

MonsterEntity* MonsterSpawnCastleSystem::OnStartSpawn() {
  MonsterEntity* castle =
      SpawnMonster(Monsters(StageEnum::Siege), {.key = "Monster_Castle", .size = kCastleSize});
  if (castle) castle->BattleDataUse.SetFullHp(kCastleHp);
  return castle;
}

}  // namespace Tessera
