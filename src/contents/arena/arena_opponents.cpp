#include "contents/arena/arena_opponents.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "contents/arena/arena_stage.h"
#include "contents/content_records.h"
#include "core/numbers/get_date_time.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "social/ranking/boards.h"
#include "social/snapshots/battle_snapshots.h"

namespace Tessera {

namespace {

constexpr size_t kOpponents = 4;
constexpr std::string_view kBotSkins[] = {"Item_Skin_Player_02", "Item_Skin_Player_03", "Item_Skin_Player_04",
                                          "Item_Skin_Player_05"};

using Rows = std::vector<ArenaContactPlayerRowData>;
Rows& List() {
  return GetData::PlayerContentData()->ArenaContactPlayerList;
}

void Add(const PlayerLeaderboardEntry& player) {
  List().push_back({.PlayfabId = player.PlayFabId, .PlayerEntry = player});
}
void SetAddBot() {
  List().push_back({.PlayfabId = "BOT" + std::to_string(Chance().Whole(10'000'000, 99'999'999))});
}

bool IsOnList(const PlayerLeaderboardEntry& player) {
  return std::ranges::find(List(), player.PlayFabId, &ArenaContactPlayerRowData::PlayfabId) != List().end();
}

}  // namespace

bool ArenaCheckSystem::IsOpponentPlayerFull() {
  return List().size() >= kOpponents;
}
bool ArenaCheckSystem::IsOpponentListNewDay() {
  return GetData::PlayerContentData()->ArenaContactPlayerListSetDateTime.ToDateText() !=
         GetDateTime::GetServerCaptureToday();
}

Rows& ArenaOpponentLoadSystem::GetList() {
  return List();
}

void ArenaOpponentLoadSystem::OnPlayerListToContactList() {
  LeaderboardContainer::Entries players = RankingListRecordSystem::GetList(LeaderboardEnum::StageAround);
  const bool isChoice = players.size() >= kOpponents;
  if (isChoice) {
    std::erase_if(players, IsOnList);
    while (!players.empty() && List().size() < kOpponents) {
      const auto drawn = players.begin() + Chance().Whole(0, int(players.size()));
      Add(*drawn);
      players.erase(drawn);
    }
  } else {
    for (const PlayerLeaderboardEntry& player : players) Add(player);
    for (size_t i = players.size(); i < kOpponents; ++i) SetAddBot();
  }
  GetData::PlayerContentData()->ArenaContactPlayerListSetDateTime = GetDateTime::GetServerTime();
}

void ArenaOpponentPlayerResetSystem::OnReset() {
  List().clear();
}

void ArenaBotSetSystem::OnSetBot(const std::string& botId, std::string_view botNickname) {
  OnlineBattleData bot = MakeBotSnapshot(botNickname, .8, 1.1);
  bot.ClassLevel = 1;
  bot.EquipWeaponItemKey = "Item_Weapon_20";
  bot.EquipSkinItemKey = kBotSkins[Chance().Whole(0, int(std::size(kBotSkins)))];
  KeepOnlineBattleData(botId, bot);
}

void ArenaContactPlayerSystem::OnUsePlayer(std::string_view playfabId) {
  const auto last =
      std::ranges::find(List().rbegin(), List().rend(), playfabId, &ArenaContactPlayerRowData::PlayfabId);
  if (last != List().rend()) List().erase(std::next(last).base());
}

const OnlineBattleData* ArenaOnlineBattleDataSystem::GetChallengePlayerOnlineBattleData() {
  return GetOnlineBattleData(RunData<ArenaDuel>().ArenaChallengePlayerPlayfabId);
}

}  // namespace Tessera
