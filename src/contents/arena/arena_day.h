// The duels of a day, of which there are six. They are counted in the player's document and once more on the
// back end; where the two disagree the larger count holds, so that an old document brings no duels back. A
// new day begins when the hall is next entered.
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

// As the back end keeps them.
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

// --- With the player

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
