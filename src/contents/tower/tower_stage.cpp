#include "contents/tower/tower_stage.h"

#include "account/save_load_manager.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "contents/tower/tower_rules.h"
#include "contents/tower/tower_table.h"
#include "core/screens/ui_manager.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "mainscreen/fight/battle_bar.h"
#include "mainscreen/fight/world_effect.h"
#include "quests/quest_tracker.h"
#include "social/ranking/ranking_reports.h"

namespace Tessera {

namespace {

constexpr double kUntilFight = 1;

// The monsters on floor n have the same level as those of main stage n * StagesPerFloor(n).
int StagesPerFloor(int floor) {
  if (floor < 250) return 13;
  if (floor < 300) return 20;
  if (floor < 400) return 30;
  return floor < 500 ? 40 : 50;
}

std::optional<StageField> Find() {
  if (InfiniteTowerCheckSystem::IsMaxFloor()) return std::nullopt;
  const InfiniteTowerInfo floor = InfiniteTowerDataInfoSystem::GetPlayInfinityTowerInfo();
  ExpectMonsters(floor.Spawn_Monster_Keys);
  return StageField{floor.Map_Key, floor.Battle_Time};
}

double BringMonsters(int) {
  const int level = InfiniteTowerDataInfoSystem::GetPlayFloorLevel();
  MonsterInfiniteTowerMonsterSpawnSystem::OnMonsterSpawn(
      InfiniteTowerDataInfoSystem::GetPlayInfinityTowerInfo(), level);
  Screen<BattleBarUIManager>().OnShowInfiniteTowerFloor(std::to_string(level));
  return kUntilFight;
}

void BeginFight() {
  QuestTracker::Set(QuestConditionTargetEnum::Content_Tower_Count, 1, QuestAddType::Add);
}

void Win() {
  const ItemList reward = InfiniteTowerRewardSystem::GetRewardItemList();
  InfiniteTowerClearSystem::OnSetLastClearFloor();
  ItemToInventorySystem::OnAddItemListToInventory(reward);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  RankingInfiniteTowerSaveSystem::OnSaveWait();
  Alert::ItemGet::ToastList(reward);
  Screen<WorldEffectUIManager>().OnOpenVictoryWindowUI(2);
}

StageEnum NextStage() {
  const bool isClimbing =
      InfiniteTowerCheckSystem::IsTowerAutoPlay() && !InfiniteTowerCheckSystem::IsMaxFloor();
  return isClimbing ? StageEnum::InfiniteTower : StageEnum::MainWorld;
}

}  // namespace

void MonsterInfiniteTowerMonsterSpawnSystem::OnMonsterSpawn(const InfiniteTowerInfo& info, int floorLevel) {
  SpawnRandomMonsters(StageKind::Of(StageEnum::InfiniteTower).monsters,
                      {info.Spawn_Monster_Keys, info.Spawn_Monster_Stat_Keys, info.Spawn_Monster_Size,
                       info.Spawn_Monster_Rate},
                      info.Goal_Monster_Number, floorLevel * StagesPerFloor(floorLevel),
                      [&info](MonsterEntity& monster, int) {
                        if (info.Is_Host_Grown) MonsterWorldHpBarSystem::OnSetBossBar(monster);
                      });
}

const StageCourse StageInfiniteTowerPlaySystem::kCourse{
    .find = Find,
    .bringEnemies = BringMonsters,
    .beginFight = BeginFight,
    .hasKillCounter = true,
    .win = {.atOnce = Win, .untilPicture = 2, .fade = {1, 2, 1}, .untilNext = 2, .next = NextStage},
    .loss = {.atOnce = InfiniteTowerAutoPlaySystem::OnSetStopAutoPlay,
             .picture = StageEnding::Picture::Defeat,
             .fade = {1, 2, 1},
             .untilNext = 3},
};

}  // namespace Tessera
