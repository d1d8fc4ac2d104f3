// The player's progress in the wanted missions.
#pragma once

#include "engine/record.h"

namespace Tessera {

struct WantedRecordData {
  int ClearMissionLevel = 0;
  int PlayMissionRemainSoliderCount = 0;
  bool isRemainSet = false;
  RECORD_FIELDS(ClearMissionLevel, PlayMissionRemainSoliderCount, isRemainSet)
};

}  // namespace Tessera
