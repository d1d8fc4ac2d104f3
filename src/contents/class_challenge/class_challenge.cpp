#include "contents/class_challenge/class_challenge.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/server_manager.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "growth/classes/class_grades.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "mainscreen/fight/world_effect.h"
#include "mainscreen/top_info.h"
#include "quests/quest_tracker.h"
#include "social/ranking/ranking_reports.h"
#include "stats/player_level.h"
#include "stats/sources/growth_stats.h"

namespace Tessera {

namespace {

constexpr double kUntilFight = 2;

std::optional<StageField> Find() {
  if (AbilityClassGradeCheckSystem::IsFullClear()) return std::nullopt;
  const ClassGradeInfo* info = AbilityClassGradeSystem::GetChallengeClassInfo();
  if (!info) return std::nullopt;
  ExpectMonsters({info->Boss_Key});
  return StageField{info->Map_Key, info->Battle_Time};
}

double BringGuardian(int) {
  MonsterClassChallengeBossSpawnSystem::OnStartBossSpawn(*AbilityClassGradeSystem::GetChallengeClassInfo());
  return kUntilFight;
}

void CallToFight() {
  Alert::FlowNotice::Key("Lang_Content_Class_Challenge_Alert_Round_Start");
}

Routine ShowClass(ItemList items) {
  WorldEffectUIManager& window = Screen<WorldEffectUIManager>();
  window.OnOpenClassCompleteWindowUI();
  co_await Seconds(2);
  window.OnCloseClassCompleteWindowUI();
  co_await Seconds(1);
  Alert::ItemGet::ToastPop(items, GetWord::Key("Lang_Class_Challenge_Notice_Clear_Reward"));
}

void TakeClass() {
  const ClassGradeInfo& info = *AbilityClassGradeSystem::GetChallengeClassInfo();
  const ItemList items =
      ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(info.Clear_Reward_Pack_Key);
  PlayerLevelSystem::OnSetClassGradeLevelUp();
  StatClassGradeSystem::SetClassGradeCalculateToDic();
  // Shows the new class when the next stage begins, whichever that is.
  UpdateManager::GetInstance().StageChangeEvent.Add([items] { StartRoutine(ShowClass(items)); });

  ServerManager::GetInstance().EventLogSys.OnClassUpLog();
  QuestTracker::Set(QuestConditionTargetEnum::Class_Up_Count, GetData::PlayerTitleData()->ClassGradeLevel,
                    QuestAddType::Current);
  RankingClassSaveSystem::OnSave();
  Screen<TopInfoUIManager>().OnUIChangeSys.OnSetClassIconUI();
  Screen<WorldEffectUIManager>().OnOpenVictoryWindowUI(0);
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Class_Challenge_Victory");
}

}  // namespace

MonsterEntity* MonsterClassChallengeBossSpawnSystem::OnStartBossSpawn(const ClassGradeInfo& info) {
  return SpawnMonster(StageKind::Of(StageEnum::ClassChallenge).boss,
                      {info.Boss_Key, info.Boss_Stat_Key, info.Boss_Level, info.Boss_Size});
}

const StageCourse StageClassChallengePlaySystem::kCourse{
    .find = Find,
    .bringEnemies = BringGuardian,
    .beginFight = CallToFight,
    .win = {.atOnce = TakeClass, .untilPicture = 2, .fade = {1, 2, 1}, .untilNext = 2},
    .loss = {.picture = StageEnding::Picture::Defeat, .fade = {0, 2, 1}, .untilNext = 2},
};

}  // namespace Tessera
