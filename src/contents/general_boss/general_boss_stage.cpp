#include "contents/general_boss/general_boss_stage.h"

#include "account/save_load_manager.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "contents/daily_resets.h"
#include "contents/general_boss/general_boss_rules.h"
#include "contents/general_boss/general_boss_table.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "mainscreen/fight/battle_bar.h"
#include "quests/quest_tracker.h"
#include "social/ranking/ranking_reports.h"

namespace Tessera {

namespace {

constexpr double kUntilFight = 1;

std::optional<StageField> Find() {
  const GeneralBossInfo* boss = ContentGeneralBossSystem::GetGeneralBossInfo();
  if (!boss) return std::nullopt;
  ExpectMonsters({boss->Boss_Key});
  return StageField{boss->Map_Key, boss->Battle_Time};
}

// The lowest mark that the damage hasn't passed yet: a step, or the player's best of the month.
std::optional<DamageMark> NextMark(double damage) {
  int step = 1;
  while (ContentGeneralBossSystem::GetGoalDamage(step) < damage) ++step;
  const double goal = ContentGeneralBossSystem::GetGoalDamage(step);
  const double best = ContentGeneralBossSystem::GetMyBestRecord();
  if (best >= damage && best > 0 && best < goal)
    return DamageMark{best, GetWord::Key("Lang_Content_General_Boss_Best_Damage")};
  return DamageMark{goal, GetWord::Key("Lang_Content_General_Boss_Step", {std::to_string(step)})};
}

double BringBoss(int) {
  MonsterGeneralBossSpawnSystem::OnStartBossSpawn(*ContentGeneralBossSystem::GetGeneralBossInfo());
  Screen<BattleBarUIManager>().DamageCountSys.OnSetMarks(NextMark);
  return kUntilFight;
}

void BeginFight() {
  QuestTracker::Set(QuestConditionTargetEnum::Content_General_Count, 1, QuestAddType::Current);
}

void KeepRecord() {
  ResetGeneralBoss();  // first: if a new month has begun, a later reset would erase the new record
  if (!ContentGeneralBossSystem::IsNewBestRecord()) return;
  ContentGeneralBossSystem::OnSetNewBestRecord();
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  RankingGeneralBossSaveSystem::OnSave();
  // Shows the notice when the stage changes, while the screen is black.
  UpdateManager::GetInstance().StageChangeEvent.Add(
      [] { Alert::FlowNotice::Key("Lang_Content_General_Boss_UI_New_Record_Complete"); });
}

}  // namespace

MonsterEntity* MonsterGeneralBossSpawnSystem::OnStartBossSpawn(const GeneralBossInfo& info) {
  return SpawnMonster(StageKind::Of(StageEnum::GeneralBoss).boss,
                      {.key = info.Boss_Key, .size = info.Boss_Size});
}

const StageCourse StageGeneralBossPlaySystem::kCourse{
    .find = Find,
    .untilFirstPhase = 1,
    .bringEnemies = BringBoss,
    .beginFight = BeginFight,
    .win = {.atOnce = KeepRecord, .fade = {.25, 2, 1}, .untilNext = 1},
};

}  // namespace Tessera
