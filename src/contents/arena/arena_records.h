// The player's saved progress in the arena, and his current opponents.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/record.h"
#include "services/playfab.h"
#include "social/ranking_records.h"

namespace Tessera {

struct ArenaRecordData {
  int DailyPlayCount = 0;
  int SeasonVersion = 0;
  std::string LastPlayDate;  // server date of DailyPlayCount
  std::optional<std::vector<MyRankRecordRowData>> SeasonRankRecordList;
  RECORD_FIELDS(DailyPlayCount, SeasonVersion, LastPlayDate, SeasonRankRecordList)
};

// An opponent to choose from. A bot has an id that begins with "BOT", and no PlayerEntry.
struct ArenaContactPlayerRowData {
  std::string PlayfabId;
  int BattleCount = 0;
  std::optional<PlayerLeaderboardEntry> PlayerEntry;
  RECORD_FIELDS(PlayfabId, BattleCount, PlayerEntry)
};

}  // namespace Tessera
