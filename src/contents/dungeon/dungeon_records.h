// The player's progress in a dungeon.
#pragma once

#include <cstdint>
#include <string>

#include "engine/record.h"

namespace Tessera {

struct DungeonPlayData {
  std::string DungeonKey;
  int ClearChapterIndex = 0;     // number of the last cleared chapter
  int64_t DailyChargePoint = 0;  // free points left today
  RECORD_FIELDS(DungeonKey, ClearChapterIndex, DailyChargePoint)
};

}  // namespace Tessera
