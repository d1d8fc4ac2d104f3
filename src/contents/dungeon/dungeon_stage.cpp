#include "contents/dungeon/dungeon_stage.h"

#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_records.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/dungeon/dungeon_table.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "mainscreen/fight/world_effect.h"

namespace Tessera {

namespace {

constexpr int kRounds = 3;
constexpr double kUntilFight = .3;

const DungeonChapterInfo& Chapter() {
  return *DungeonDataInfoSystem::GetCurrentPlayChapterInfo();
}

bool HasBoss(const DungeonChapterInfo& chapter) {
  return chapter.Boss_Key.find_first_not_of(' ') != std::string::npos;
}

std::optional<StageField> Find() {
  const std::string& dungeonKey = RunData<StageContainer>().PlayDungeonKey;
  const DungeonChapterInfo* chapter = DungeonDataInfoSystem::GetCurrentPlayChapterInfo();
  if (chapter) return StageField{chapter->Map_Key, chapter->Battle_Time};
  const bool isKnown = !dungeonKey.empty() && DungeonDataInfoSystem::GetDungeonInfo(dungeonKey);
  Alert::FlowNotice::Key(isKnown ? "Lang_Content_Dungeon_Alert_No_Chapter"
                                 : "Lang_Content_Dungeon_Alert_No_Dungeon");
  return std::nullopt;
}

void BeginRound(int) {
  std::vector<std::string> coming = Chapter().Monster_Keys;
  coming.push_back(Chapter().Boss_Key);
  ExpectMonsters(coming);
}

double BringMonsters(int round) {
  const DungeonChapterInfo& chapter = Chapter();
  if (round == kRounds && HasBoss(chapter)) MonsterDungeonBossSpawnSystem::OnStartBossSpawn(chapter);
  MonsterDungeonMonsterSpawnSystem::OnStartMonsterSpawn(chapter);
  Alert::FlowNotice::Key("Lang_Content_Dungeon_Alert_Round_Start");
  return kUntilFight;
}

void Win() {
  const StageContainer& stage = RunData<StageContainer>();
  const std::string& pack = Chapter().Clear_Reward_Pack_Key;
  // If the player can't pay, the victory brings no reward and doesn't clear the chapter.
  if (!DungeonTicketSystem::OnUseTicketPerCount(stage.PlayDungeonKey, 1))
    return Alert::FlowNotice::Key("Lang_Default_UI_Not_Enough_Ticket");
  if (!DungeonCheckSystem::IsChapterClear(stage.PlayDungeonKey, stage.PlayChapterIndex)) {
    DungeonRecordSystem::OnClearChapter(stage.PlayDungeonKey);
    Screen<WorldEffectUIManager>().OnOpenVictoryWindowUI(0);
  }
  StageRewardSystem::OnGive(pack);
}

}  // namespace

void MonsterDungeonMonsterSpawnSystem::OnStartMonsterSpawn(const DungeonChapterInfo& info) {
  for (size_t i = 0; i < info.Monster_Keys.size(); ++i)
    for (int n = 0; n < info.Monster_Counts[i]; ++n)
      SpawnMonster(
          StageKind::Of(StageEnum::Dungeon).monsters,
          {info.Monster_Keys[i], info.Monster_Stat_Keys[i], info.Stage_Level, info.Monster_Sizes[i]});
}

MonsterEntity* MonsterDungeonBossSpawnSystem::OnStartBossSpawn(const DungeonChapterInfo& info) {
  return SpawnMonster(StageKind::Of(StageEnum::Dungeon).boss,
                      {info.Boss_Key, info.Boss_Stat_Key, info.Stage_Level, info.Boss_Size});
}

const StageCourse StageDungeonPlaySystem::kCourse{
    .find = Find,
    .wall = {0, 1.5, .5},
    .untilFirstPhase = 1,
    .phases = kRounds,
    .isTimedInPauses = true,
    .beginPhase = BeginRound,
    .bringEnemies = BringMonsters,
    .hasKillCounter = true,
    .win = {.atOnce = Win, .untilReward = 1, .untilPicture = 1, .fade = {1, 1, 1}, .untilNext = 1},
    .loss = {.fade = {1, 1, 1}, .untilNext = 2},
};

}  // namespace Tessera
