// How records are named on the back end. Those of one game server carry its number: "PlayerData@3".
#pragma once

#include <string>

#include "engine/enum_names.h"
#include "social/ranking_records.h"

namespace Tessera {

// The database's collections.
NAMED_ENUM(FirestoreCollectionEnum, MarketVersionInfo, PvPDuel, BattleResult, Guild, WorldBossRecord,
           UserLogin, UserLoginApple, ServerNotice, PostBoxPrivate, TotalPlayerInfo, Backup, PostBoxMeta,
           ArenaRecord)

// Where no number is given, the game server in play is meant.
namespace ServerCallNameSystem {
// The documents' names are the same on the device and on the back end.
std::string GetUserInfoClientFileName();
std::string GetPlayerDataClientFileName(int serverNo);
std::string GetOnlineBattleDataKeyName(int serverNo);

std::string GetLeaderboardName(LeaderboardEnum board);
// The board of a stage tier.
LeaderboardEnum GetLeaderboardTierName(int tier);

std::string GetPostBoxMetaInfoDocument();
std::string GetArenaRecordName();
}  // namespace ServerCallNameSystem

namespace GetFirebase {
std::string GetMainCollectionName(FirestoreCollectionEnum collection);
}

}  // namespace Tessera
