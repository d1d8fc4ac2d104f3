#include "battle/monsters/monster_spawn.h"

#include "battle/drops/monster_drops.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_show.h"
#include "battle/monsters/monster_targeting.h"
#include "battle/stage/event_item_drops.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_levels.h"
#include "battle/world_manager.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_chance.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "engine/vec2.h"

namespace Tessera {

namespace {

constexpr Vec2 kMiddle{1, 1};
constexpr double kSideStart = 3.5;  // units from the middle of the field
constexpr double kSlowestHuman = 2, kFastestHuman = 3;

double AnyHeight() {
  return Chance().Between(SettingSTO::MonsterSpawnBoxStartY, SettingSTO::MonsterSpawnBoxEndY);
}

void SetPlace(MonsterEntity& monster, MonsterSpawnRule::Place place) {
  switch (place) {
    case MonsterSpawnRule::Place::Anywhere:
      return MonsterSpawnRandomPositionSystem::OnSetRandPosition(monster);
    case MonsterSpawnRule::Place::Side:
      return MonsterSpawnRandomPositionSystem::OnSetSidePosition(monster);
    case MonsterSpawnRule::Place::Middle:
      return MonsterSpawnRandomPositionSystem::OnSetTargetPosition(monster, kMiddle);
  }
}

void SetHp(MonsterEntity& monster, MonsterSpawnRule::Hp hp, const MonsterSpawn& what) {
  switch (hp) {
    case MonsterSpawnRule::Hp::ByLevel:
      return MonsterHpSystem::OnSetHp(monster, what.level, what.statKey);
    case MonsterSpawnRule::Hp::ByLevelLessDecrease:
      return MonsterHpSystem::OnSetMainStageMonsterHp(monster, what.level, what.statKey);
    case MonsterSpawnRule::Hp::Endless:
      return MonsterHpSystem::OnSetEndlessHp(monster);
  }
}

void SetSpeed(MonsterEntity& monster, const MonsterSpawnRule& rule, std::string_view statKey) {
  if (monster.MonsterKindType == MonsterKindEnum::Human && rule.hasFamilies)
    return MonsterMoveSpeedSystem::OnSetRandomSpeed(monster, kSlowestHuman, kFastestHuman);
  if (rule.fastest > 0) return MonsterMoveSpeedSystem::OnSetRandomSpeed(monster, rule.slowest, rule.fastest);
  MonsterMoveSpeedSystem::OnSetSpeed(monster, statKey);
}

}  // namespace

MonsterEntity* SpawnMonster(const MonsterSpawnRule& rule, const MonsterSpawn& what) {
  MonsterEntity* monster = GetMonsterEntity::Get(what.key);
  if (!monster) return nullptr;
  monster->IsBoss = rule.isBoss;
  monster->TargetKindType = rule.target;
  monster->ObjectEnt->TeamNumber = rule.team;
  SetPlace(*monster, rule.place);
  SetHp(*monster, rule.hp, what);
  SetSpeed(*monster, rule, what.statKey);
  MonsterSizeSystem::OnSetSize(*monster, what.size);
  MonsterWorldHpBarSystem::OnSetHpBarEntity(*monster);
  if (rule.hp == MonsterSpawnRule::Hp::Endless)
    MonsterWorldHpBarSystem::OnSetHpBarHide(*monster);
  else if (rule.isBoss)
    MonsterWorldHpBarSystem::OnSetBossBar(*monster);
  if (monster->WorldGuildInfoEnt && rule.hasFamilies)
    MonsterElementalFamilyGuildSystem::OnShowGuildInfoEntity(*monster);
  WorldObjectListSystem::SetAddList(*monster->ObjectEnt);
  GetMonsterEntity::OnStartAnimationOrBehavior(*monster);
  ShowMonsterArrival(*monster);
  return monster;
}

void SpawnRandomMonsters(const MonsterSpawnRule& rule, const MonsterKinds& kinds, int count, int level,
                         const std::function<void(MonsterEntity&, int)>& then) {
  for (int n = 0; n < count; ++n) {
    const int i = GetChance::WeightRandomIndex(kinds.weights);
    if (i < 0) return;
    MonsterEntity* monster = SpawnMonster(rule, {kinds.keys[i], kinds.statKeys[i], level, kinds.sizes[i]});
    if (monster && then) then(*monster, i);
  }
}

int MonsterMainStageSpawnSystem::OnStartMainStageSpawn(int stageLevel) {
  const StageInfo* stage = StageDataInfoSystem::GetStageInfo(stageLevel);
  if (!stage) return 0;
  const StageKind& kind = StageKind::Of(StageEnum::MainWorld);
  int count = 0;
  for (size_t i = 0; i < stage->Spawn_Monster_Keys.size(); ++i) {
    const MonsterSpawn what{stage->Spawn_Monster_Keys[i], stage->Spawn_Monster_Stat_Keys[i], stageLevel,
                            stage->Spawn_Monster_Size[i]};
    for (int n = 0; n < stage->Spawn_Monster_Counts[i]; ++n) {
      MonsterEntity* monster = SpawnMonster(kind.monsters, what);
      if (!monster) break;
      MonsterDropItemListSystem::OnSetStageDropReward(*monster, stage->Monster_Reward_Pack_Keys[i],
                                                      stageLevel);
      StageEventItemDropSystem::OnAddMainStageDropEventItem(monster->DropItemList);
      ++count;
    }
  }
  return count;
}

MonsterEntity* MonsterMainBossSpawnSystem::OnStartMainStageSpawn(std::string_view bossKey) {
  const StageInfo* stage = StageDataInfoSystem::GetPlayStageInfo();
  if (!stage) return nullptr;
  const int level = StageDataInfoSystem::GetPlayStageLevel();
  MonsterEntity* boss = SpawnMonster(StageKind::Of(StageEnum::MainWorld).boss,
                                     {bossKey, stage->Spawn_Boss_Stat_Key, level, stage->Spawn_Boss_Size});
  if (boss) MonsterDropItemListSystem::OnSetStageBossReward(*boss, level);
  return boss;
}

void MonsterSpawnRandomPositionSystem::OnSetRandPosition(MonsterEntity& monster) {
  const double x = Chance().Between(SettingSTO::MonsterSpawnBoxStartX, SettingSTO::MonsterSpawnBoxEndX);
  OnSetTargetPosition(monster, {x, AnyHeight()});
}

void MonsterSpawnRandomPositionSystem::OnSetSidePosition(MonsterEntity& monster) {
  const double x = Chance().Between(kSideStart, SettingSTO::MonsterSpawnBoxEndX);
  const bool isRight = Chance().Whole(0, 2) == 1;
  OnSetTargetPosition(monster, {isRight ? x : -x, AnyHeight()});
}

void MonsterSpawnRandomPositionSystem::OnSetTargetPosition(MonsterEntity& monster, Vec2 position) {
  monster.Object().SetWorldPosition(position);
}

}  // namespace Tessera
