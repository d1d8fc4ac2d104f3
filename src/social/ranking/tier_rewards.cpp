#include "social/ranking/tier_rewards.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/played_days.h"
#include "account/server_manager.h"
#include "account/server_names.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_tiers.h"
#include "core/numbers/get_date_time.h"
#include "engine/routine.h"
#include "items/item_adding.h"
#include "services/playfab.h"

namespace Tessera {

namespace {

StageDailyRewardRowData* RowOfToday() {
  auto& rows = *GetData::PlayerTitleData()->StageTierDailyRewardList;
  const auto row = std::ranges::find_if(
      rows, [](const StageDailyRewardRowData& each) { return IsTakenToday(each.Today); });
  return row == rows.end() ? nullptr : &*row;
}

Routine AskOnceMore() {
  constexpr double kPause = 60;
  co_await Seconds(kPause);
  AskForStageReward();
}

void FilePlace(const GetLeaderboardResult& board) {
  const auto own = std::ranges::find(board.Leaderboard, GetData::UserInfo()->PlayfabId,
                                     &PlayerLeaderboardEntry::PlayFabId);
  if (own == board.Leaderboard.end() || own->StatValue == 0) return;
  PlayerTitleData& title = *GetData::PlayerTitleData();
  title.StageTierDailyRewardList->push_back(
      {.Today = GetDateTime::GetServerToday(), .TierLevel = title.RankTier, .Ranking = own->Position + 1});
}

}  // namespace

void AskForStageReward() {
  if (RowOfToday()) return;
  const LeaderboardEnum board = ServerCallNameSystem::GetLeaderboardTierName(
      StageTierSystem::GetTierLevel(GetData::PlayerMainStageData()->StageLevel));
  PlayFab().GetLeaderboardAroundPlayer(
      {.StatisticName = ServerCallNameSystem::GetLeaderboardName(board), .MaxResultsCount = 1},
      [](const Answer<GetLeaderboardResult>& answer) {
        if (!answer.IsDone()) return void(StartRoutine(AskOnceMore()));
        if (!RowOfToday()) FilePlace(answer.value);
      });
}

int RankingStageTierRewardSystem::GetTodayRanking() {
  const StageDailyRewardRowData* today = RowOfToday();
  return today ? today->Ranking : 0;
}

const StageTierRewardInfo* RankingStageTierRewardSystem::GetTodayRewardInfo() {
  const StageDailyRewardRowData* today = RowOfToday();
  if (!today || today->IsClaim) return nullptr;
  for (const StageTierRewardInfo* reward : GetRewardInfoList(today->TierLevel))
    if (reward->Rank_Min <= today->Ranking && today->Ranking <= reward->Rank_Max) return reward;
  return nullptr;
}

std::optional<ItemList> RankingStageTierRewardSystem::OnClaim() {
  const StageTierRewardInfo* reward = GetTodayRewardInfo();
  if (!reward) return std::nullopt;
  RowOfToday()->IsClaim = true;
  ServerManager::GetInstance().EventLogSys.OnGetStageReward(*RowOfToday());
  return ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(reward->Reward_Pack_Key);
}

std::vector<const StageTierRewardInfo*> RankingStageTierRewardSystem::GetRewardInfoList(int tier) {
  std::vector<const StageTierRewardInfo*> rewards;
  for (const auto& [key, reward] : StageSTO::GetInstance().StageTierRewardInfoDic)
    if (reward.Tier_Level == tier) rewards.push_back(&reward);
  return rewards;
}

}  // namespace Tessera
