#include "contents/world_boss/world_boss_season.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "contents/content_records.h"
#include "contents/season_break.h"
#include "core/data/custom_log.h"
#include "core/encoding/packed_score.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "social/mail/local_mailbox.h"
#include "social/ranking/ranking_reports.h"

namespace Tessera {

namespace {

constexpr LeaderboardEnum kBoard = LeaderboardEnum::WorldBoss, kBoardBefore = LeaderboardEnum::WorldBossPrev;
constexpr double kWeek = 7 * 86400;
constexpr int kMailDays = 7;

int SeasonOfBoard() {
  return RankingSeasonVersionRecordSystem::GetSeasonVersion(kBoard);
}

WorldBossRewardRowData* RewardRowOf(int season) {
  auto& rows = WorldBossLocalRecordSystem::GetRecord().RewardList;
  const auto row = std::ranges::find(rows, season, &WorldBossRewardRowData::LeaderboardVersion);
  return row == rows.end() ? nullptr : &*row;
}

void Pay(int season, int ranking) {
  if (const WorldBossRewardInfo* reward = WorldBossRewardSystem::GetReward(ranking))
    PostboxLocalSystem::OnAddPackItemToPost("Lang_World_Boss_Reward_Post_Title", reward->Reward_Pack_Key,
                                            kMailDays);
  else
    CustomLog::ErrorStop("World Boss Reward OnSendLastSeasonReward Fault :" + std::to_string(ranking));
  // The claim is in the same document as the mail, so either both are saved or neither is.
  *RewardRowOf(season) = {season, GetDateTime::GetServerToday(), ranking, true};
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  ServerManager::GetInstance().EventLogSys.OnGetWorldBossReward(season, ranking);
  Alert::FlowNotice::Key("Lang_World_Boss_UI_Alert_Reward_Send");
}

}  // namespace

// --- The table

const WorldBossInfo& WorldBossDataInfoSystem::GetPlayWorldBossInfo() {
  return WorldBossSTO::GetInstance().InfoDic.begin()->second;
}
const WorldBossPatternInfo* WorldBossDataInfoSystem::GetPlayWorldBossPatternInfo(
    std::string_view patternKey) {
  return WorldBossSTO::GetInstance().PatternInfoDic.Find(patternKey);
}
int WorldBossDataInfoSystem::GetPrevLeaderBoardVersion() {
  return SeasonOfBoard() - 1;
}

DateTime WorldBossSeasonTimeSystem::GetNextSeasonEndDate(const WorldBossInfo& info) {
  const DateTime now = GetDateTime::GetServerTime(), end = SeasonBreak(info).Start(now);
  return end >= now ? end : end.AddDays(7);
}
double WorldBossSeasonTimeSystem::GetFullTime(const WorldBossInfo& info) {
  return kWeek - info.Season_Out_Duration_Hour * 3600.;
}

// --- The player's season

WorldBossLocalRecordData& WorldBossLocalRecordSystem::GetRecord() {
  return *GetData::PlayerContentData()->WorldBossLocalRecordUseData;
}
int WorldBossLocalRecordSystem::GetSeasonNo() {
  return GetRecord().LeaderboardVersion;
}

void WorldBossLocalRecordSystem::OnSetNewSeasonDataToLocal(int leaderboardVersion) {
  WorldBossLocalRecordData& record = GetRecord();
  record.LeaderboardVersion = leaderboardVersion;
  record.BestDamage = 0;
  record.FreeAttackCountDic[leaderboardVersion];  // adds a 0 if there is no entry yet
  record.PaidAttackCountDic[leaderboardVersion];
  if (!RewardRowOf(leaderboardVersion))
    record.RewardList.push_back({.LeaderboardVersion = leaderboardVersion});
}

void WorldBossLocalRecordSystem::OnBeginSeason() {
  if (WorldBossCheckSystem::IsDifferentSeasonVersionByLocalRecord())
    OnSetNewSeasonDataToLocal(SeasonOfBoard());
}

bool WorldBossCheckSystem::IsSeasonOut() {
  return SeasonBreak(WorldBossDataInfoSystem::GetPlayWorldBossInfo()).IsOn(GetDateTime::GetServerTime());
}
bool WorldBossCheckSystem::IsSeasonKnown() {
  const DateTime nextEnd =
      WorldBossSeasonTimeSystem::GetNextSeasonEndDate(WorldBossDataInfoSystem::GetPlayWorldBossInfo());
  return RankingLoadTimeRecordSystem::IsLoadedSince(kBoard, nextEnd.AddDays(-7));
}
bool WorldBossCheckSystem::IsDifferentSeasonVersionByLocalRecord() {
  return SeasonOfBoard() >= 0 && SeasonOfBoard() != WorldBossLocalRecordSystem::GetSeasonNo();
}
bool WorldBossCheckSystem::IsPrevSeasonPlayer(int prevSeasonNo) {
  const int* fights = WorldBossLocalRecordSystem::GetRecord().FreeAttackCountDic.Find(prevSeasonNo);
  return fights && *fights > 0;
}
bool WorldBossCheckSystem::IsClaimLastSeasonReward(int prevLeaderboardVersion) {
  const WorldBossRewardRowData* row = RewardRowOf(prevLeaderboardVersion);
  return !row || row->IsClaim;
}
bool WorldBossCheckSystem::IsNewBestDamage(double currentDamage) {
  return WorldBossLocalRecordSystem::GetRecord().BestDamage < currentDamage;
}

// --- Rewards

const WorldBossRewardInfo* WorldBossRewardSystem::GetReward(int ranking) {
  for (const auto& [key, reward] : WorldBossSTO::GetInstance().RewardInfoDic)
    if (reward.Rank_Min <= ranking && ranking <= reward.Rank_Max) return &reward;
  return nullptr;
}

Routine WorldBossRewardSystem::SettleSeason() {
  const int before = WorldBossDataInfoSystem::GetPrevLeaderBoardVersion();
  if (!WorldBossCheckSystem::IsPrevSeasonPlayer(before) ||
      WorldBossCheckSystem::IsClaimLastSeasonReward(before))
    co_return;
  RankingPrevMyRankingLoadSystem::OnLoadWait(kBoard, kBoardBefore, before);
  co_await Until([] { return RankingPrevMyRankingLoadSystem::IsLoadComplete(kBoardBefore); });
  const MyRankingRowData& place = RankingMyRankingRecordSystem::GetMyRankingData(kBoardBefore);
  if (place.Version == before && place.Ranking > 0) Pay(before, place.Ranking);
}

// --- Scores

bool WorldBossDamageRecordLocalSaveSystem::OnCompareToBestDamageSave(double currentDamage) {
  if (!WorldBossCheckSystem::IsNewBestDamage(currentDamage)) return false;
  WorldBossLocalRecordSystem::GetRecord().BestDamage = currentDamage;
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  WorldBossRankingSaveSystem::OnSave(currentDamage);
  return true;
}

void WorldBossDamageRecordLocalSaveSystem::OnSendIfMissing() {
  const WorldBossLocalRecordData& record = WorldBossLocalRecordSystem::GetRecord();
  const MyRankingRowData& own = RankingMyRankingRecordSystem::GetMyRankingData(kBoard);
  if (own.Version == record.LeaderboardVersion &&
      own.Point < RankingIntOrDoubleConvertSystem::GetDoubleToInt(record.BestDamage))
    WorldBossRankingSaveSystem::OnSave(record.BestDamage);
}

}  // namespace Tessera
