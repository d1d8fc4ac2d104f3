// Names of the records on the back end. The names of one game server's records end with its number:
// "PlayerData@3".
#pragma once

#include <string>

#include "engine/enum_names.h"
#include "social/ranking_records.h"

namespace Tessera {

NAMED_ENUM(FirestoreCollectionEnum, MarketVersionInfo, PvPDuel, BattleResult, Guild, WorldBossRecord,
           UserLogin, UserLoginApple, ServerNotice, PostBoxPrivate, TotalPlayerInfo, Backup, PostBoxMeta,
           ArenaRecord)

// Names that depend on the game server are those of the current server, unless the function has a parameter
// `serverNo`.
namespace ServerCallNameSystem {
// The next two names are the same on this device and on the back end.
std::string GetUserInfoClientFileName();
std::string GetPlayerDataClientFileName(int serverNo);

std::string GetOnlineBattleDataKeyName(int serverNo);

std::string GetLeaderboardName(LeaderboardEnum board);
// Returns the leaderboard of a stage tier (1 to 3).
LeaderboardEnum GetLeaderboardTierName(int tier);

std::string GetPostBoxMetaInfoDocument();
std::string GetArenaRecordName();
}  // namespace ServerCallNameSystem

namespace GetFirebase {
std::string GetMainCollectionName(FirestoreCollectionEnum collection);
}

}  // namespace Tessera
