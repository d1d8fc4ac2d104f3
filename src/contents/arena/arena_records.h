// The player's seasons in the arena, and the opponents on offer.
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
  std::string LastPlayDate;  // the server's day that is counted
  std::optional<std::vector<MyRankRecordRowData>> SeasonRankRecordList;
  RECORD_FIELDS(DailyPlayCount, SeasonVersion, LastPlayDate, SeasonRankRecordList)
};

// An opponent on offer; one made up has an id that begins with "BOT" and no entry.
struct ArenaContactPlayerRowData {
  std::string PlayfabId;
  int BattleCount = 0;
  std::optional<PlayerLeaderboardEntry> PlayerEntry;
  RECORD_FIELDS(PlayfabId, BattleCount, PlayerEntry)
};

}  // namespace Tessera
