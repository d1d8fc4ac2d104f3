#include "social/ranking/ranking_reports.h"

#include <algorithm>
#include <climits>
#include <memory>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "core/data/setting_sto.h"
#include "core/encoding/packed_score.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "social/ranking/boards.h"
#include "social/ranking/stage_tiers.h"
#include "social/snapshots/battle_snapshots.h"

namespace Tessera {

namespace {

struct WaitingReports {
  RoutineHandle stage, tier, tower, level, arena;
  int lastPower = 0;  // last value sent in this run
  int arenaPoints = 0;
};

WaitingReports& Waiting() {
  return RunData<WaitingReports>();
}

void Write(LeaderboardEnum board, int value, OnAnswer<Accepted> done = {}) {
  PlayFab().UpdatePlayerStatistics({{ServerCallNameSystem::GetLeaderboardName(board), value}},
                                   std::move(done));
}

Routine WriteAndWait(LeaderboardEnum board, int value) {
  const auto isOver = std::make_shared<bool>();
  Write(board, value, [isOver](const Answer<Accepted>&) { *isOver = true; });
  co_await Until([&isOver] { return *isOver; });
}

Routine WriteLater(double seconds, Routine (*write)()) {
  co_await Seconds(seconds);
  co_await Ended(StartRoutine(write()));
}
void ReportLater(double seconds, RoutineHandle& waiting, Routine (*write)()) {
  if (!waiting.IsRunning()) RestartRoutine(waiting, WriteLater(seconds, write));
}

Routine WriteStage() {
  const int level = GetData::PlayerMainStageData()->StageLevel;
  const int tier = StageTierSystem::GetTierLevel(level);
  co_await Ended(StartRoutine(WriteAndWait(ServerCallNameSystem::GetLeaderboardTierName(tier), level)));
  Write(LeaderboardEnum::Stage, level);
  if (level > 1) ServerOnlineBattleDataSaveSystem::OnWaitSave(180);
  RankingBattlePowerSaveSystem::OnCheckAndSave();
}

Routine MoveTier(int level) {
  const LeaderboardEnum before =
      ServerCallNameSystem::GetLeaderboardTierName(GetData::PlayerTitleData()->RankTier);
  RankingMyRankingRecordSystem::GetMyRankingData(before) = {};
  co_await Ended(StartRoutine(WriteAndWait(before, 0)));
  StageTierUpgradeSystem::OnTierUpgrade(level);
  co_await Ended(StartRoutine(WriteStage()));
}

Routine SendArenaPoints() {
  while (const int points = std::exchange(Waiting().arenaPoints, 0))
    co_await Ended(StartRoutine(WriteAndWait(LeaderboardEnum::Arena, points)));
}

}  // namespace

void StageMyRankingSaveSystem::OnSaveWait() {
  const int level = GetData::PlayerMainStageData()->StageLevel;
  if (!StageTierCheckSystem::IsNewTier(level)) return ReportLater(120, Waiting().stage, WriteStage);
  if (Waiting().tier.IsRunning()) return;
  Waiting().stage.Stop();
  RestartRoutine(Waiting().tier, MoveTier(level));
}

void RankingInfiniteTowerSaveSystem::OnSaveWait() {
  ReportLater(180, Waiting().tower, [] {
    return WriteAndWait(LeaderboardEnum::Tower, GetData::PlayerContentData()->InfiniteTowerLastClearFloor);
  });
}

void RankingLevelSaveSystem::OnSaveWait() {
  ReportLater(300, Waiting().level,
              [] { return WriteAndWait(LeaderboardEnum::Level, GetData::PlayerTitleData()->Level); });
}

void RankingClassSaveSystem::OnSave() {
  Write(LeaderboardEnum::Class, GetData::PlayerTitleData()->ClassGradeLevel);
}

void RankingGeneralBossSaveSystem::OnSave() {
  const auto& record = GetData::PlayerContentData()->GeneralBossRecordUseData;
  Write(LeaderboardEnum::Deal,
        RankingIntOrDoubleConvertSystem::GetDoubleToInt(record ? record->MyBestRecord : 0));
}

void WorldBossRankingSaveSystem::OnSave(double damage) {
  // The damage may change the player's rank, so it has to be loaded again.
  RankingMyRankingRecordSystem::GetMyRankingData(LeaderboardEnum::WorldBoss).LastLoad = {};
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
  Waiting().arenaPoints += point;
  if (!Waiting().arena.IsRunning()) RestartRoutine(Waiting().arena, SendArenaPoints());
}

bool RankingArenaSaveSystem::IsSaveComplete() {
  return !Waiting().arena.IsRunning();
}

void RankingArenaSaveSystem::OnSetMyRankingPoint(int plusPoint) {
  if (MyRankingRowData* own = RunData<LeaderboardContainer>().MyRankingDic.Find(LeaderboardEnum::Arena))
    own->Point += plusPoint;
}

}  // namespace Tessera
