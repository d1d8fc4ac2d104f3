// Item buffs and hidden gifts of the player.
#pragma once

#include <string>

#include "engine/date_time.h"
#include "engine/record.h"
#include "engine/routine.h"

namespace Tessera {

struct BuffData {
  std::string BuffKey;
  bool IsUse = false;            // the buff is running
  float RemainDurationTime = 0;  // seconds
  int DailyUseCount = 0;
  RECORD_FIELDS(BuffKey, IsUse, RemainDurationTime, DailyUseCount)

  RoutineHandle TimerHandle;  // counts the buff down; not saved

  void SetNewBuffData(float duration) {
    ++DailyUseCount;
    RemainDurationTime = duration;
    IsUse = true;
  }
  void SetMinusDurationTime(float seconds) { RemainDurationTime -= seconds; }
};

struct BuffPlayData {
  int BuffHiddenDailyCount = 0;  // hidden gifts taken today
  RECORD_FIELDS(BuffHiddenDailyCount)
};

// Lasts as long as the game runs.
struct BuffContainer {
  DateTime BuffHiddenLastClaimDateTime;  // server time
  RoutineHandle CountDownHandle;         // to the next hidden gift
};

}  // namespace Tessera
