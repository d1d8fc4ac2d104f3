#include "social/ranking/boards.h"

#include <algorithm>
#include <cmath>
#include <set>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "core/data/setting_sto.h"
#include "core/screens/alert.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "social/chat/chat_message.h"

namespace Tessera {

namespace {

// Boards with unanswered requests: for the list of entries, or for the player's own rank.
struct BoardRequests {
  std::set<LeaderboardEnum> lists, places;
};

LeaderboardContainer& LoadedBoards() {
  return RunData<LeaderboardContainer>();
}

// Returns the tier to which the board belongs; 0 if it isn't TierB, TierA or TierS.
int TierOf(LeaderboardEnum board) {
  return board >= LeaderboardEnum::TierB && board <= LeaderboardEnum::TierS
             ? int(board) - int(LeaderboardEnum::TierB) + 1
             : 0;
}

DateTime& LoadTimeOf(LeaderboardEnum board) {
  const int tier = TierOf(board);
  return tier ? LoadedBoards().StageTierRankingLoadDateTimeDic[tier]
              : LoadedBoards().LeaderboardLoadTimeDic[board];
}

bool IsOver(DateTime loaded) {
  // The difference is negative if the player has set the device's clock back.
  return std::abs(SecondsBetween(loaded, GameClock().DeviceTime())) >
         SettingSTO::RankingUpdateCoolTimeSeconds;
}

// Sanitizes the names, because the back end accepts nearly any character in them, even marks that change the
// direction of the text or pile up over it.
void SanitizeNames(LeaderboardContainer::Entries& entries) {
  constexpr int kLongestName = 25;
  for (PlayerLeaderboardEntry& entry : entries)
    if (entry.DisplayName) entry.DisplayName = SanitizeLine(*entry.DisplayName, kLongestName);
}

void AskForList(LeaderboardEnum board, int most) {
  RunData<BoardRequests>().lists.insert(board);
  PlayFab().GetLeaderboard(
      {.StatisticName = ServerCallNameSystem::GetLeaderboardName(board),
       .MaxResultsCount = most,
       .ProfileConstraints = {.ShowAvatarUrl = true, .ShowDisplayName = true, .ShowTags = true}},
      [board](const Answer<GetLeaderboardResult>& answer) {
        RunData<BoardRequests>().lists.erase(board);
        if (!answer.IsDone()) return Alert::FlowNotice::Key("Lang_Ranking_Connect_Error");
        LoadedBoards().LeaderboardVersionDic[board] = answer.value.Version;
        RankingListRecordSystem::OnSetList(board, answer.value.Leaderboard);
        RankingLoadTimeRecordSystem::OnSetLoadTime(board);
      });
}

}  // namespace

// --- Loaded data

LeaderboardContainer::Entries& RankingListRecordSystem::GetList(LeaderboardEnum board) {
  LeaderboardContainer& loaded = LoadedBoards();
  switch (board) {
    case LeaderboardEnum::Arena:
      return loaded.ArenaRankingList;
    case LeaderboardEnum::StageAround:
      return loaded.StageAroundRankingList;
    case LeaderboardEnum::Tower:
      return loaded.TowerRankingList;
    case LeaderboardEnum::WorldBoss:
      return loaded.WorldBossRankingList;
    case LeaderboardEnum::Deal:
      return loaded.DealRankingList;
    default:
      return TierOf(board) ? loaded.StageTierRankingDic[TierOf(board)] : loaded.StageRankingList;
  }
}

void RankingListRecordSystem::OnSetList(LeaderboardEnum board, LeaderboardContainer::Entries entries) {
  // On a tier's board, the value 0 means that the player has left the tier.
  if (TierOf(board)) std::erase_if(entries, [](const auto& entry) { return entry.StatValue <= 0; });
  SanitizeNames(entries);
  GetList(board) = std::move(entries);
}

void RankingLoadTimeRecordSystem::OnSetLoadTime(LeaderboardEnum board) {
  LoadTimeOf(board) = GameClock().DeviceTime();
}
bool RankingLoadTimeRecordSystem::IsLoadTimeOver(LeaderboardEnum board) {
  return IsOver(LoadTimeOf(board));
}
bool RankingLoadTimeRecordSystem::IsLoadedSince(LeaderboardEnum board, DateTime moment) {
  return LoadTimeOf(board) >= moment;
}

int RankingSeasonVersionRecordSystem::GetSeasonVersion(LeaderboardEnum board) {
  const int* version = LoadedBoards().LeaderboardVersionDic.Find(board);
  return version ? *version : -1;
}

MyRankingRowData& RankingMyRankingRecordSystem::GetMyRankingData(LeaderboardEnum board) {
  return LoadedBoards().MyRankingDic[board];
}
int RankingMyRankingRecordSystem::GetMyRanking(LeaderboardEnum board) {
  return GetMyRankingData(board).Ranking;
}
bool RankingMyRankingRecordSystem::IsLoadTimeOver(LeaderboardEnum board) {
  return IsOver(GetMyRankingData(board).LastLoad);
}

void RankingMyRankingRecordSystem::OnSetMyRankingData(LeaderboardEnum board,
                                                      const GetLeaderboardResult& result) {
  const auto own = std::ranges::find(result.Leaderboard, GetData::UserInfo()->PlayfabId,
                                     &PlayerLeaderboardEntry::PlayFabId);
  const bool isRanked = own != result.Leaderboard.end() && (own->StatValue > 0 || !TierOf(board));
  MyRankingRowData& place = GetMyRankingData(board);
  place.Ranking = isRanked ? own->Position + 1 : 0;
  place.Point = isRanked ? own->StatValue : 0;
  place.Version = result.Version;
  place.LastLoad = GameClock().DeviceTime();
}

// --- Requests

void RankingListLoad::OnLoadWait() const {
  if (isAlwaysAsked_ || RankingLoadTimeRecordSystem::IsLoadTimeOver(board_)) AskForList(board_, most_);
}
bool RankingListLoad::IsLoadComplete() const {
  return !RunData<BoardRequests>().lists.contains(board_);
}

void ServerLeaderboardAroundLoadConnect::GetDataWait(LeaderboardEnum board, int count,
                                                     OnAnswer<GetLeaderboardResult> done) {
  const GetLeaderboardAroundPlayerRequest request{
      .StatisticName = ServerCallNameSystem::GetLeaderboardName(board), .MaxResultsCount = count};
  const auto finish = [done = std::move(done)](const Answer<GetLeaderboardResult>& answer) {
    if (!answer.IsDone()) Alert::FlowNotice::Key("Lang_Default_Server_Error");
    done(answer);
  };
  constexpr int kTries = 2;
  PlayFab().GetLeaderboardAroundPlayer(
      request,
      [request, finish](const Answer<GetLeaderboardResult>& answer) {
        answer.IsDone() ? finish(answer) : PlayFab().GetLeaderboardAroundPlayer(request, finish, kTries);
      },
      kTries);
}

void MyRankingLoad::OnLoadWait() const {
  RunData<BoardRequests>().places.insert(board_);
  ServerLeaderboardAroundLoadConnect::GetDataWait(
      board_, 1, [board = board_](const Answer<GetLeaderboardResult>& answer) {
        RunData<BoardRequests>().places.erase(board);
        if (!answer.IsDone()) return;
        LoadedBoards().LeaderboardVersionDic[board] = answer.value.Version;
        RankingMyRankingRecordSystem::OnSetMyRankingData(board, answer.value);
      });
}
bool MyRankingLoad::IsLoadComplete() const {
  return !RunData<BoardRequests>().places.contains(board_);
}

void RankingPrevMyRankingLoadSystem::OnLoadWait(LeaderboardEnum board, LeaderboardEnum keptAs, int version) {
  RunData<BoardRequests>().places.insert(keptAs);
  PlayFab().GetLeaderboardAroundPlayer({.StatisticName = ServerCallNameSystem::GetLeaderboardName(board),
                                        .MaxResultsCount = 1,
                                        .Version = version},
                                       [keptAs](const Answer<GetLeaderboardResult>& answer) {
                                         RunData<BoardRequests>().places.erase(keptAs);
                                         if (answer.IsDone())
                                           RankingMyRankingRecordSystem::OnSetMyRankingData(keptAs,
                                                                                            answer.value);
                                       });
}
bool RankingPrevMyRankingLoadSystem::IsLoadComplete(LeaderboardEnum keptAs) {
  return !RunData<BoardRequests>().places.contains(keptAs);
}

}  // namespace Tessera
