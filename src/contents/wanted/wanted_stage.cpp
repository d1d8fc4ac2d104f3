#include "contents/wanted/wanted_stage.h"

#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "contents/wanted/wanted_rules.h"
#include "contents/wanted/wanted_table.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "mainscreen/fight/boss_life.h"

namespace Tessera {

namespace {

constexpr double kUntilFight = 1;

std::optional<StageField> Find() {
  const WantedAreaRowData* mission = WantedDataInfoSystem::GetCurrentMission();
  const WantedInfo* castle = mission ? WantedDataInfoSystem::GetWantedInfo(mission->Info_Key) : nullptr;
  if (!castle) return std::nullopt;
  std::vector<std::string> coming = mission->Spawn_Monster_Keys;
  coming.push_back(mission->Spawn_Boss_Key);
  ExpectMonsters(coming);
  return StageField{castle->Map_Key, mission->Battle_Time};
}

double BringWanted(int) {
  const WantedAreaRowData& mission = *WantedDataInfoSystem::GetCurrentMission();
  if (MonsterWantedBossSpawnSystem::OnBossSpawn(mission))
    Screen<BossLifeUIManager>().OnOpenUI(GetWord::Key(mission.Boss_Name_Language_Key));
  MonsterWantedMonsterSpawnSystem::OnStartMonsterSpawn(mission);
  return kUntilFight;
}

void Win() {
  const std::string& pack = WantedDataInfoSystem::GetCurrentMission()->Reward_Item_Pack_Key;
  WantedClearSystem::OnClear();
  Alert::ItemGet::ToastList(ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(pack));
}

}  // namespace

void MonsterWantedMonsterSpawnSystem::OnStartMonsterSpawn(const WantedAreaRowData& info) {
  SpawnRandomMonsters(
      StageKind::Of(StageEnum::Wanted).monsters,
      {info.Spawn_Monster_Keys, info.Monster_Stat_Keys, info.Spawn_Monster_Size, info.Spawn_Monster_Rate},
      info.Spawn_Monster_Total_Number, info.StageLevel());
}

MonsterEntity* MonsterWantedBossSpawnSystem::OnBossSpawn(const WantedAreaRowData& info) {
  return SpawnMonster(StageKind::Of(StageEnum::Wanted).boss,
                      {info.Spawn_Boss_Key, info.Boss_Stat_Key, info.StageLevel(), info.Boss_Size});
}

const StageCourse StageWantedPlaySystem::kCourse{
    .find = Find,
    .bringEnemies = BringWanted,
    .win = {.atOnce = Win, .fade = {2, 1, 1}, .untilNext = 2},
    .loss = {.picture = StageEnding::Picture::Defeat, .fade = {1, 2, 1}, .untilNext = 2},
};

}  // namespace Tessera
