#include "contents/arena/arena_season.h"

#include <algorithm>

#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "contents/arena/arena_day.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "contents/season_break.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "social/mail/local_mailbox.h"
#include "social/ranking/boards.h"

namespace Tessera {

namespace {

constexpr int kMailDays = 14;

int SeasonOfBoard() {
  return RankingSeasonVersionRecordSystem::GetSeasonVersion(LeaderboardEnum::Arena);
}

const ArenaRewardInfo* RewardOf(const MyRankingRowData& place) {
  if (place.Point <= 0) return nullptr;
  for (const auto& [key, reward] : ContentSTO::GetInstance().ArenaRewardInfoDic)
    if (reward.Ranking_Start <= place.Ranking && place.Ranking <= reward.Ranking_End) return &reward;
  return nullptr;
}

void Send(const ArenaRewardInfo& reward, const MyRankingRowData& place) {
  PostboxLocalSystem::OnAddPackItemToPost(reward.Post_Title_Language_Key, reward.Reward_Item_Pack_Key,
                                          kMailDays);
  ArenaDataRecordSystem::GetRecord().SeasonRankRecordList->push_back({.SeasonVersion = place.Version,
                                                                      .MyRanking = place.Ranking,
                                                                      .Point = place.Point,
                                                                      .IsClaimReward = true,
                                                                      .IsDueDate = true});
  ServerManager::GetInstance().EventLogSys.OnArenaRewardSendLog(place, reward.Reward_Item_Pack_Key);
  Alert::FlowNotice::Key("Lang_Content_Arena_UI_Alert_Season_Reward_Complete");
}

}  // namespace

const ArenaInfo& ArenaDataInfoSystem::GetArenaInfo() {
  return ContentSTO::GetInstance().ArenaInfoDic.begin()->second;
}

bool ArenaCheckSystem::IsSeasonOut() {
  return SeasonBreak(ArenaDataInfoSystem::GetArenaInfo()).IsOn(GetDateTime::GetServerTime());
}
bool ArenaCheckSystem::IsSeasonChange() {
  return SeasonOfBoard() >= 0 && SeasonOfBoard() != ArenaDataRecordSystem::GetRecord().SeasonVersion;
}
bool ArenaCheckSystem::IsAlreadyClaimPost(int prevSeasonVersion) {
  const auto& seasons = *ArenaDataRecordSystem::GetRecord().SeasonRankRecordList;
  return std::ranges::find(seasons, prevSeasonVersion, &MyRankRecordRowData::SeasonVersion) != seasons.end();
}

void ArenaSeasonRewardSystem::OnLoadWait() {
  const int last = SeasonOfBoard() - 1;
  if (!ArenaCheckSystem::IsAlreadyClaimPost(last))
    RankingPrevMyRankingLoadSystem::OnLoadWait(LeaderboardEnum::Arena, LeaderboardEnum::ArenaPrev, last);
}
bool ArenaSeasonRewardSystem::IsLoadComplete() {
  return RankingPrevMyRankingLoadSystem::IsLoadComplete(LeaderboardEnum::ArenaPrev);
}

void ArenaSeasonRewardSystem::OnSendRewardProcess() {
  const int last = SeasonOfBoard() - 1;
  if (!ArenaCheckSystem::IsAlreadyClaimPost(last)) {
    const MyRankingRowData& place =
        RankingMyRankingRecordSystem::GetMyRankingData(LeaderboardEnum::ArenaPrev);
    if (!place.LastLoad.IsSet() || place.Version != last) return;
    if (const ArenaRewardInfo* reward = RewardOf(place)) Send(*reward, place);
  }
  // The season is in the same document as the mail, so either both are saved or neither is.
  ArenaDataRecordSystem::GetRecord().SeasonVersion = SeasonOfBoard();
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
}

}  // namespace Tessera
