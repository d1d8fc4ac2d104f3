#include "battle/monsters/content_spawns.h"

#include "battle/drops/monster_drops.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_manager.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_manager.h"
#include "contents/content_stages.h"
#include "core/numbers/get_chance.h"
#include "growth/ability_tables.h"

namespace Tessera {

namespace {

using Place = MonsterSpawnRule::Place;
using Hp = MonsterSpawnRule::Hp;
constexpr MonsterTargetKindEnum kAround = MonsterTargetKindEnum::Around;

constexpr MonsterSpawnRule kClassBoss{.isBoss = true};
constexpr MonsterSpawnRule kDungeon{
    .place = Place::Side, .hp = Hp::ByLevelLessDecrease, .slowest = 2, .fastest = 5, .target = kAround};
constexpr MonsterSpawnRule kDungeonBoss{.place = Place::Side, .isBoss = true, .hasHpBar = false};
constexpr MonsterSpawnRule kDungeonBattle{.hp = Hp::ByLevelLessDecrease, .target = kAround};
constexpr MonsterSpawnRule kGeneralBoss{
    .place = Place::Middle, .hp = Hp::Endless, .slowest = 3, .fastest = 3};
constexpr MonsterSpawnRule kTower{.team = 1, .target = kAround};
constexpr MonsterSpawnRule kStory{.team = 1, .target = kAround};
constexpr MonsterSpawnRule kStoryBoss{.team = 1, .isBoss = true, .hasHpBar = false};
constexpr MonsterSpawnRule kWanted{.target = kAround};
constexpr MonsterSpawnRule kWantedBoss{.slowest = 3, .fastest = 3, .target = kAround, .isBoss = true};
constexpr MonsterSpawnRule kWorldBoss{
    .place = Place::Middle, .hp = Hp::Endless, .slowest = 3, .fastest = 3, .isBoss = true};
constexpr MonsterSpawnRule kCastle{.place = Place::Middle, .team = 999};

constexpr int kStagesAMission = 50;
constexpr double kCastleHp = 1'000'000, kCastleSize = 1;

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
  return SpawnMonster(kClassBoss, {info.Boss_Key, info.Boss_Stat_Key, info.Boss_Level, info.Boss_Size});
}

void MonsterDungeonMonsterSpawnSystem::OnStartMonsterSpawn(const DungeonChapterInfo& info) {
  for (size_t i = 0; i < info.Monster_Keys.size(); ++i)
    for (int n = 0; n < info.Monster_Counts[i]; ++n)
      SpawnMonster(kDungeon, {info.Monster_Keys[i], info.Monster_Stat_Keys[i], info.Stage_Level,
                              info.Monster_Sizes[i]});
}

MonsterEntity* MonsterDungeonBossSpawnSystem::OnStartBossSpawn(const DungeonChapterInfo& info) {
  return SpawnMonster(kDungeonBoss, {info.Boss_Key, info.Boss_Stat_Key, info.Stage_Level, info.Boss_Size});
}

void MonsterDungeonBattleSpawnSystem::OnStartMainStageCopyMonsterSpawn(int stageLevel) {
  const StageInfo* stage = StageDataInfoSystem::GetStageInfo(stageLevel);
  if (!stage) return;
  for (size_t i = 0; i < stage->Spawn_Monster_Keys.size(); ++i)
    for (int n = 0; n < stage->Spawn_Monster_Counts[i]; ++n)
      SpawnMonster(kDungeonBattle, {stage->Spawn_Monster_Keys[i], stage->Spawn_Monster_Stat_Keys[i],
                                    stageLevel, stage->Spawn_Monster_Size[i]});
}

MonsterEntity* MonsterGeneralBossSpawnSystem::OnStartBossSpawn(const GeneralBossInfo& info) {
  return SpawnMonster(kGeneralBoss, {.key = info.Boss_Key, .size = info.Boss_Size});
}

void MonsterInfiniteTowerMonsterSpawnSystem::OnMonsterSpawn(const InfiniteTowerInfo& info, int floorLevel) {
  SpawnDrawn(kTower, info, info.Spawn_Monster_Stat_Keys, info.Goal_Monster_Number,
             floorLevel * StagesAFloor(floorLevel), LeaveAsItIs);
}

void MonsterStoryMonsterSpawnSystem::OnStartMonsterSpawn(const StoryEpisodeInfo& info) {
  SpawnDrawn(kStory, info, info.Spawn_Monster_Stat_Keys, info.Spawn_Monster_Max, info.Stage_Level,
             [&](MonsterEntity& monster, int kind) {
               MonsterDropItemListSystem::OnSetStoryReward(monster, info.Monster_Reward_Pack_Keys[kind]);
             });
}

MonsterEntity* MonsterStoryBossSpawnSystem::OnBossSpawn(const StoryEpisodeInfo& info) {
  return SpawnMonster(
      kStoryBoss, {info.Spawn_Boss_Key, info.Spawn_Boss_Stat_Key, info.Stage_Level, info.Spawn_Boss_Size});
}

void MonsterWantedMonsterSpawnSystem::OnStartMonsterSpawn(const WantedAreaRowData& info) {
  SpawnDrawn(kWanted, info, info.Monster_Stat_Keys, info.Spawn_Monster_Total_Number,
             info.Mission_Level * kStagesAMission, LeaveAsItIs);
}

MonsterEntity* MonsterWantedBossSpawnSystem::OnBossSpawn(const WantedAreaRowData& info) {
  return SpawnMonster(kWantedBoss, {info.Spawn_Boss_Key, info.Boss_Stat_Key,
                                    info.Mission_Level * kStagesAMission, info.Boss_Size});
}

MonsterEntity* MonsterWorldBossSpawnSystem::OnStartBossSpawn(const WorldBossInfo& info) {
  return SpawnMonster(kWorldBoss, {.key = info.Boss_Key, .size = info.Boss_Size});
}

MonsterEntity* MonsterSpawnCastleSystem::OnStartSpawn() {
  MonsterEntity* castle = SpawnMonster(kCastle, {.key = "Monster_Castle", .size = kCastleSize});
  if (castle) castle->BattleDataUse.SetFullHp(kCastleHp);
  return castle;
}

}  // namespace Tessera
