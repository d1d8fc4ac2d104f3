#include "contents/story/story_stage.h"

#include "account/save_load_manager.h"
#include "battle/drops/monster_drops.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "contents/story/story_rules.h"
#include "contents/story/story_table.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/black_wall.h"
#include "core/screens/ui_manager.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "quests/guide/dialogue.h"

namespace Tessera {

namespace {

const StoryEpisodeInfo& Episode() {
  return *StoryDataInfoSystem::GetSelectedEpisodeInfo();
}

std::optional<StageField> Find() {
  const StoryEpisodeInfo* episode = StoryDataInfoSystem::GetSelectedEpisodeInfo();
  if (!episode) return std::nullopt;
  return StageField{episode->Map_Key, episode->Battle_Time};
}

void BeginTalk() {
  Screen<DialogueUIManager>().OnOpenStoryUI(StoryDataInfoSystem::GetEpisodeDialogueList(Episode().Talk_Key),
                                            {});
  // Closes the dialogue if the player leaves before its end.
  UpdateManager::GetInstance().StageChangeEvent.Add([] { Screen<DialogueUIManager>().OnCloseStoryUI(); });
}

void SetScene(int) {
  std::vector<std::string> coming = Episode().Spawn_Monster_Keys;
  coming.push_back(Episode().Spawn_Boss_Key);
  ExpectMonsters(coming);
  Screen<BlackWallUIManager>().OnOpenFadeInOutBlackWallTween(0, 1, 1);
}

double BringMonsters(int) {
  MonsterStoryBossSpawnSystem::OnBossSpawn(Episode());
  MonsterStoryMonsterSpawnSystem::OnStartMonsterSpawn(Episode());
  return 0;
}

void Win() {
  if (StoryClearSystem::OnClear()) {
    Alert::ItemGet::ToastList(
        ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(Episode().Story_Clear_Reward_Pack_Key));
    SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  }
  Alert::FlowNotice::Key("Lang_Class_Challenge_UI_Win_Victory");
}

}  // namespace

void MonsterStoryMonsterSpawnSystem::OnStartMonsterSpawn(const StoryEpisodeInfo& info) {
  SpawnRandomMonsters(StageKind::Of(StageEnum::Story).monsters,
                      {info.Spawn_Monster_Keys, info.Spawn_Monster_Stat_Keys, info.Spawn_Monster_Size,
                       info.Spawn_Monster_Rate},
                      info.Spawn_Monster_Max, info.Stage_Level, [&](MonsterEntity& monster, int kind) {
                        MonsterDropItemListSystem::OnSetStoryReward(monster,
                                                                    info.Monster_Reward_Pack_Keys[kind]);
                      });
}

MonsterEntity* MonsterStoryBossSpawnSystem::OnBossSpawn(const StoryEpisodeInfo& info) {
  return SpawnMonster(StageKind::Of(StageEnum::Story).boss, {info.Spawn_Boss_Key, info.Spawn_Boss_Stat_Key,
                                                             info.Stage_Level, info.Spawn_Boss_Size});
}

const StageCourse StageStoryPlaySystem::kCourse{
    .find = Find,
    .wall = {0, 1, 1},
    .whenArrived = BeginTalk,
    .isReady = [] { return !Screen<DialogueUIManager>().IsOpenUI(); },
    .beginPhase = SetScene,
    .bringEnemies = BringMonsters,
    .hasKillCounter = true,
    .win = {.atOnce = Win, .untilPicture = 1, .fade = {1, 1, 1}, .untilNext = 1},
    .loss = {.picture = StageEnding::Picture::Defeat, .fade = {.5, 2, 1}, .untilNext = 2},
};

}  // namespace Tessera
