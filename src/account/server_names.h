// The one place where names on the back end are formed. Records of one game server carry its number:
// "PlayerData@3".
#pragma once

#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "social/ranking_records.h"

namespace Tessera {

// The database's collections.
NAMED_ENUM(FirestoreCollectionEnum, MarketVersionInfo, PvPDuel, BattleResult, Guild, WorldBossRecord,
           UserLogin, UserLoginApple, ServerNotice, PostBoxPrivate, TotalPlayerInfo, Backup, PostBoxMeta,
           ArenaRecord)

// Where no number is given, the game server in play is meant.
class ServerCallNameSystem {
 public:
  // The documents' names are the same on the device and on the back end.
  static std::string GetUserInfoClientFileName();
  static std::string GetPlayerDataClientFileName(int serverNo);
  static std::string GetOnlineBattleDataKeyName(int serverNo);

  static std::string GetLeaderboardName(LeaderboardEnum board);
  static std::vector<std::string> GetLeaderboardNameList();
  // The board of a stage tier.
  static LeaderboardEnum GetLeaderboardTierName(int tier);

  static std::string GetPostBoxMetaInfoDocument();
  static std::string GetArenaRecordName();
};

namespace GetFirebase {
std::string GetMainCollectionName(FirestoreCollectionEnum collection);
}

}  // namespace Tessera
