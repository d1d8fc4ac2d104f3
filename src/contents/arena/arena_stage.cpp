#include "contents/arena/arena_stage.h"

#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "contents/arena/arena_battle.h"
#include "contents/arena/arena_opponents.h"
#include "contents/arena/arena_season.h"
#include "contents/arena/arena_table.h"
#include "core/data/setting_sto.h"
#include "core/events/update_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "mainscreen/fight/world_effect.h"
#include "social/ranking/boards.h"
#include "social/ranking/ranking_reports.h"
#include "social/snapshots/battle_snapshots.h"

namespace Tessera {

namespace {

constexpr double kGreeting = 3;
constexpr int kRivalTeam = 2;

std::optional<StageField> Find() {
  if (!ArenaOnlineBattleDataSystem::GetChallengePlayerOnlineBattleData()) return std::nullopt;
  const ArenaInfo& info = ArenaDataInfoSystem::GetArenaInfo();
  return StageField{info.Map_Key, info.Battle_Time};
}

double BringOpponent(int) {
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  PlayerEntity& rival = SpawnFromSnapshot(*ArenaOnlineBattleDataSystem::GetChallengePlayerOnlineBattleData(),
                                          {.team = kRivalTeam, .hpFactor = StageKind::Played().heroHpFactor});
  RunData<ArenaDuel>().ArenaOtherPlayerEnt = &rival;
  PlayerPositionSystem::OnSetArenaPositionByOwner(hero);
  PlayerPositionSystem::OnSetArenaPositionOther(rival);
  PlayerAvatarDirectionSystem::OnSetToSight(hero, /*isFlip=*/true);
  PlayerAvatarDirectionSystem::OnSetToSight(rival, /*isFlip=*/false);
  for (PlayerEntity* fighter : {&hero, &rival}) PlayerWorldHpBarSystem::OnSetHpBarHide(*fighter);

  ArenaBattleUIManager& display = Screen<ArenaBattleUIManager>();
  display.OnOpenUI(hero, rival);
  UpdateManager::GetInstance().StageChangeEvent.Add({&display, &ArenaBattleUIManager::OnCloseUI});
  return kGreeting;
}

double LostLife(const PlayerEntity& fighter) {
  return fighter.BattleDataUse.FullHp - fighter.BattleDataUse.CurrentHp;
}

bool IsWonOnTime() {
  const PlayerEntity* rival = RunData<ArenaDuel>().ArenaOtherPlayerEnt.Get();
  return rival && LostLife(*WorldManager::GetInstance().PlayerEnt) < LostLife(*rival);
}

void Report(int points) {
  RankingArenaSaveSystem::OnSaveWait(points);
  RankingArenaSaveSystem::OnSetMyRankingPoint(points);
}

void Win() {
  Screen<ArenaBattleUIManager>().OnSetExitButtonDisable();
  Report(SettingSTO::ArenaWinPoint);
  Screen<WorldEffectUIManager>().OnOpenVictoryWindowUI(0);
}

void Lose() {
  Screen<ArenaBattleUIManager>().OnSetExitButtonDisable();
  if (RankingMyRankingRecordSystem::GetMyRankingData(LeaderboardEnum::Arena).Point > 0)
    Report(SettingSTO::ArenaLosePoint);
  Screen<WorldEffectUIManager>().OnOpenLoseWindowUI(0);
}

// Waits until the points have been sent, then reloads the leaderboard. Otherwise the arena's screen could
// still show the old points after the duel.
Routine LoadBoard() {
  co_await Until(RankingArenaSaveSystem::IsSaveComplete);
  RankingArenaLoadSystem.OnLoadWait();
  co_await Until([] { return RankingArenaLoadSystem.IsLoadComplete(); });
}

}  // namespace

const StageCourse StageArenaPlaySystem::kCourse{
    .find = Find,
    .music = "Sound_Main_BGM",
    .wall = {0, 2, 1},
    .untilFirstPhase = 1,
    .untilEnemies = 0,
    .bringEnemies = BringOpponent,
    .isWonOnTime = IsWonOnTime,
    .win = {.atOnce = Win, .untilPicture = 1, .fade = {.5, 1, 0}, .whileFading = LoadBoard},
    .loss = {.atOnce = Lose, .untilPicture = 1, .fade = {.5, 1, 0}, .whileFading = LoadBoard},
};

}  // namespace Tessera
