// How far the player has come in a dungeon.
#pragma once

#include <cstdint>
#include <string>

#include "engine/record.h"

namespace Tessera {

struct DungeonPlayData {
  std::string DungeonKey;
  int ClearChapterIndex = 0;     // the last one cleared
  int64_t DailyChargePoint = 0;  // free entries left today
  RECORD_FIELDS(DungeonKey, ClearChapterIndex, DailyChargePoint)
};

}  // namespace Tessera
