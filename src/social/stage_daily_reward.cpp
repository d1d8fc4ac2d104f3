#include "social/stage_daily_reward.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/server_names.h"
#include "battle/stage/stage_tiers.h"
#include "core/numbers/get_date_time.h"
#include "services/playfab.h"

namespace Tessera {

void AskForStageReward() {
  const std::string today = GetDateTime::GetServerToday();
  const auto isFiled = [today] {
    for (const StageDailyRewardRowData& row : *GetData::PlayerTitleData()->StageTierDailyRewardList)
      if (row.Today == today) return true;
    return false;
  };
  if (isFiled()) return;
  const LeaderboardEnum board = ServerCallNameSystem::GetLeaderboardTierName(
      StageTierSystem::GetTierLevel(GetData::PlayerMainStageData()->StageLevel));
  PlayFab().GetLeaderboardAroundPlayer(
      {.StatisticName = ServerCallNameSystem::GetLeaderboardName(board), .MaxResultsCount = 1},
      [today, isFiled](const Answer<GetLeaderboardResult>& answer) {
        if (!answer.IsDone() || isFiled()) return;
        PlayerTitleData& title = *GetData::PlayerTitleData();
        for (const PlayerLeaderboardEntry& entry : answer.value.Leaderboard)
          if (entry.PlayFabId == GetData::UserInfo()->PlayfabId && entry.StatValue != 0)
            title.StageTierDailyRewardList->push_back(
                {.Today = today, .TierLevel = title.RankTier, .Ranking = entry.Position + 1});
      });
}

}  // namespace Tessera
