#include "social/ranking/tier_rewards.h"

#include <algorithm>
#include <memory>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/played_days.h"
#include "account/server_manager.h"
#include "account/server_names.h"
#include "battle/stage/progress_records.h"
#include "core/numbers/get_date_time.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "items/item_adding.h"
#include "services/playfab.h"
#include "social/ranking/stage_tiers.h"

namespace Tessera {

namespace {

StageDailyRewardRowData* RowOfToday() {
  auto& rows = *GetData::PlayerTitleData()->StageTierDailyRewardList;
  const auto row = std::ranges::find_if(
      rows, [](const StageDailyRewardRowData& each) { return IsTakenToday(each.Today); });
  return row == rows.end() ? nullptr : &*row;
}

void StoreTodaysRank(const GetLeaderboardResult& board, const std::string& today) {
  const auto own = std::ranges::find(board.Leaderboard, GetData::UserInfo()->PlayfabId,
                                     &PlayerLeaderboardEntry::PlayFabId);
  if (own == board.Leaderboard.end() || own->StatValue == 0) return;
  PlayerTitleData& title = *GetData::PlayerTitleData();
  title.StageTierDailyRewardList->push_back(
      {.Today = today, .TierLevel = title.RankTier, .Ranking = own->Position + 1});
}

Routine AskForPlace() {
  constexpr double kPause = 60;
  while (!RowOfToday()) {
    const std::string today = GetDateTime::GetServerToday();
    const LeaderboardEnum board = ServerCallNameSystem::GetLeaderboardTierName(
        StageTierSystem::GetTierLevel(GetData::PlayerMainStageData()->StageLevel));
    const auto answer = std::make_shared<std::optional<Answer<GetLeaderboardResult>>>();
    PlayFab().GetLeaderboardAroundPlayer(
        {.StatisticName = ServerCallNameSystem::GetLeaderboardName(board), .MaxResultsCount = 1},
        [answer](const auto& given) { *answer = given; });
    co_await Until([&answer] { return answer->has_value(); });
    if ((*answer)->IsDone()) {
      StoreTodaysRank((*answer)->value, today);
      co_return;
    }
    co_await Seconds(kPause);
  }
}

struct PlaceOfTheDay {
  RoutineHandle asking;
};

}  // namespace

void LoadTodaysRank() {
  RoutineHandle& asking = RunData<PlaceOfTheDay>().asking;
  if (!asking.IsRunning()) RestartRoutine(asking, AskForPlace());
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
