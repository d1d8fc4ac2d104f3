#include "account/server_names.h"

#include <algorithm>

#include "core/managers/data_manager.h"

namespace Tessera {

namespace {

std::string Named(std::string_view name, int serverNo) {
  return std::string(name) + "@" + std::to_string(serverNo);
}
std::string NameForCurrentServer(std::string_view name) {
  return Named(name, DataManager::GetInstance().UseServerNo);
}

}  // namespace

std::string ServerCallNameSystem::GetUserInfoClientFileName() {
  return "UserInfoData";
}
std::string ServerCallNameSystem::GetPlayerDataClientFileName(int serverNo) {
  return Named("PlayerData", serverNo);
}
std::string ServerCallNameSystem::GetOnlineBattleDataKeyName(int serverNo) {
  return Named("OnlineBattleData", serverNo);
}
std::string ServerCallNameSystem::GetLeaderboardName(LeaderboardEnum board) {
  return NameForCurrentServer(EnumName(board));
}

LeaderboardEnum ServerCallNameSystem::GetLeaderboardTierName(int tier) {
  constexpr LeaderboardEnum boards[] = {LeaderboardEnum::TierB, LeaderboardEnum::TierA,
                                        LeaderboardEnum::TierS};
  return boards[std::clamp(tier, 1, 3) - 1];
}

std::string ServerCallNameSystem::GetPostBoxMetaInfoDocument() {
  return NameForCurrentServer("Info");
}
std::string ServerCallNameSystem::GetArenaRecordName() {
  return NameForCurrentServer("ArenaRecord");
}

std::string GetFirebase::GetMainCollectionName(FirestoreCollectionEnum collection) {
  return NameForCurrentServer(EnumName(collection));
}

}  // namespace Tessera
