// Counts the duels of a day; six are allowed. The count is kept both in the player's document and on the back
// end. If they differ, the larger one holds, so that an old document doesn't bring duels back.
// ContentArenaUIManager resets both counts on a new day.
//
//   // In a routine:
//   ServerArenaRecordLoadSystem::OnLoadWaitToSetContainer();
//   co_await Until(ServerArenaRecordLoadSystem::IsComplete);
#pragma once

#include <optional>
#include <string>

#include "engine/record.h"

namespace Tessera {

struct ArenaRecordData;

// The day's number of duels, as the back end stores it.
struct ArenaServerRecordData {
  int DailyPlayCount = 0;
  std::string LastPlayDate;
  RECORD_FIELDS(DailyPlayCount, LastPlayDate)
};
struct ArenaServerCopy {
  std::optional<ArenaServerRecordData> ArenaServerRecordUseData;
};

// --- On the back end

namespace ServerArenaRecordLoadSystem {
void OnLoadWaitToSetContainer();
bool IsComplete();
bool IsFailed();
}  // namespace ServerArenaRecordLoadSystem

namespace ServerArenaRecordSaveSystem {
void OnSetNewDayWait();
bool IsComplete();
void OnSetTodayPlay();
}  // namespace ServerArenaRecordSaveSystem

// --- Checks, and the count in the player's document

namespace ArenaCheckSystem {
bool IsDayChangeByLocalRecord();
bool IsDayChangeByServerRecord();
bool IsDailyPlayLimitOver();
}  // namespace ArenaCheckSystem

namespace ArenaDataRecordSystem {
ArenaRecordData& GetRecord();
void OnSetNewDay();
void OnSetTodayPlay();
void OnTakeLargerCount();
void OnClearServerContainerData();
int GetRemainTicket();
}  // namespace ArenaDataRecordSystem

}  // namespace Tessera
