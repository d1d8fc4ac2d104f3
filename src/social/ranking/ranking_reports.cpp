#include "social/ranking/ranking_reports.h"

#include <algorithm>
#include <climits>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_tiers.h"
#include "battle/units/player_entity.h"
#include "contents/content_records.h"
#include "contents/general_boss/general_boss_rules.h"
#include "core/data/setting_sto.h"
#include "core/encoding/packed_score.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "mainscreen/world_manager.h"
#include "social/ranking/boards.h"
#include "social/snapshots/battle_snapshots.h"

namespace Tessera {

namespace {

struct WaitingReports {
  RoutineHandle stage, tower, level;
  int lastPower = 0;  // that the board got in this run
};

struct ArenaRequest {
  bool isRunning = false;
};

WaitingReports& Waiting() {
  return RunData<WaitingReports>();
}

void Write(LeaderboardEnum board, int value, OnAnswer<Accepted> done = {}) {
  RankingMyRankingRecordSystem::GetMyRankingData(board).LastLoad = {};  // another place, perhaps
  PlayFab().UpdatePlayerStatistics({{ServerCallNameSystem::GetLeaderboardName(board), value}},
                                   std::move(done));
}

Routine WriteLater(double seconds, void (*write)()) {
  co_await Seconds(seconds);
  write();
}
void OneReportIn(double seconds, RoutineHandle& waiting, void (*write)()) {
  if (!waiting.IsRunning()) RestartRoutine(waiting, WriteLater(seconds, write));
}

void WriteStage() {
  const int level = GetData::PlayerMainStageData()->StageLevel;
  Write(ServerCallNameSystem::GetLeaderboardTierName(StageTierSystem::GetTierLevel(level)), level);
  Write(LeaderboardEnum::Stage, level);
  RankingBattlePowerSaveSystem::OnCheckAndSave();
  if (level > 1) ServerOnlineBattleDataSaveSystem::OnWaitSave(180);
}

void LeaveTier(int tier) {
  const LeaderboardEnum board = ServerCallNameSystem::GetLeaderboardTierName(tier);
  RankingMyRankingRecordSystem::GetMyRankingData(board) = {};
  Write(board, 0);
}

ArenaReportData& ArenaReport() {
  return GetData::PlayerContentData()->ArenaRecordUseData->Report;
}

void SendArenaPoints();

void SendAfter(const GetLeaderboardResult& board) {
  ArenaReportData& report = ArenaReport();
  const auto own = std::ranges::find(board.Leaderboard, GetData::UserInfo()->PlayfabId,
                                     &PlayerLeaderboardEntry::PlayFabId);
  const int held = own == board.Leaderboard.end() ? 0 : own->StatValue;
  if (report.Season == board.Version && report.Before == held) report.Waiting += report.Unanswered;
  report.Season = board.Version;
  report.Before = held;
  // A duel may end when the next season has begun, with nothing to lose yet.
  report.Unanswered = std::max(std::exchange(report.Waiting, 0), -held);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  if (report.Unanswered == 0) return void(RunData<ArenaRequest>().isRunning = false);
  Write(LeaderboardEnum::Arena, report.Unanswered, [](const Answer<Accepted>& answer) {
    RunData<ArenaRequest>().isRunning = false;
    if (!answer.IsDone()) return;  // the next report goes on from there
    ArenaReport().Unanswered = 0;
    RankingArenaLoadSystem.OnLoadWait();  // for the hall, to which the player returns
    SendArenaPoints();
  });
}

void SendArenaPoints() {
  if (RankingArenaSaveSystem::IsAllSent()) return;
  if (std::exchange(RunData<ArenaRequest>().isRunning, true)) return;
  ServerLeaderboardAroundLoadConnect::GetDataWait(
      LeaderboardEnum::Arena, 1, [](const Answer<GetLeaderboardResult>& answer) {
        answer.IsDone() ? SendAfter(answer.value) : void(RunData<ArenaRequest>().isRunning = false);
      });
}

}  // namespace

void StageMyRankingSaveSystem::OnSaveWait() {
  const int level = GetData::PlayerMainStageData()->StageLevel;
  if (!StageTierCheckSystem::IsNewTier(level)) return OneReportIn(120, Waiting().stage, WriteStage);
  Waiting().stage.Stop();
  LeaveTier(GetData::PlayerTitleData()->RankTier);
  StageTierUpgradeSystem::OnTierUpgrade(level);
  WriteStage();
}

void RankingInfiniteTowerSaveSystem::OnSaveWait() {
  OneReportIn(180, Waiting().tower, [] {
    Write(LeaderboardEnum::Tower, GetData::PlayerContentData()->InfiniteTowerLastClearFloor);
  });
}

void RankingLevelSaveSystem::OnSaveWait() {
  OneReportIn(300, Waiting().level, [] { Write(LeaderboardEnum::Level, GetData::PlayerTitleData()->Level); });
}

void RankingClassSaveSystem::OnSave() {
  Write(LeaderboardEnum::Class, GetData::PlayerTitleData()->ClassGradeLevel);
}

void RankingGeneralBossSaveSystem::OnSave() {
  const auto& record = GetData::PlayerContentData()->GeneralBossRecordUseData;
  Write(LeaderboardEnum::Deal,
        RankingIntOrDoubleConvertSystem::GetDoubleToInt(record ? record->MyBestRecord : 0));
}

void RankingGeneralBossSaveSystem::OnSendAgain() {
  if (ContentGeneralBossSystem::GetMyBestRecord() > 0 && !GeneralBossCheckSystem::IsChangeMonth()) OnSave();
}

void WorldBossRankingSaveSystem::OnSave(double damage) {
  Write(LeaderboardEnum::WorldBoss, RankingIntOrDoubleConvertSystem::GetDoubleToInt(damage));
}

void RankingBattlePowerSaveSystem::OnCheckAndSave() {
  const PlayerEntity* player = WorldManager::GetInstance().PlayerEnt;
  const double power = player ? player->BattleDataUse.BattlePower : 0;
  if (power <= SettingSTO::BattlePowerRankingLimit) return;
  const int units = int(std::min<double>(INT_MAX, power / SettingSTO::BattlePowerRankingLimit));
  if (units < Waiting().lastPower) return;
  Waiting().lastPower = units;
  Write(LeaderboardEnum::Power, units);
}

void RankingArenaSaveSystem::OnSaveWait(int point) {
  ArenaReport().Waiting += point;
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();  // a victory is shown next
  SendArenaPoints();
}

void RankingArenaSaveSystem::OnSendMissing() {
  SendArenaPoints();
}

bool RankingArenaSaveSystem::IsComplete() {
  return !RunData<ArenaRequest>().isRunning;
}

bool RankingArenaSaveSystem::IsAllSent() {
  return ArenaReport().Waiting == 0 && ArenaReport().Unanswered == 0;
}

void RankingArenaSaveSystem::OnSetMyRankingPoint(int plusPoint) {
  RankingMyRankingRecordSystem::GetMyRankingData(LeaderboardEnum::Arena).Point += plusPoint;
}

}  // namespace Tessera
