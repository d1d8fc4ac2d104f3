// The player's blessings (`Buff...`) and hidden gifts.
#pragma once

#include <string>

#include "engine/date_time.h"
#include "engine/record.h"
#include "engine/routine.h"

namespace Tessera {

struct BuffData {
  std::string BuffKey;
  // Whether the buff was activated and isn't used up. With the advertisement pass, buffs run even if this is
  // false.
  bool IsUse = false;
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

// The state of the hidden gift in this run of the game. It isn't saved.
struct BuffContainer {
  DateTime BuffHiddenLastClaimDateTime;  // server time when the wait for the next gift began
  RoutineHandle CountDownHandle;         // counts down to the next hidden gift
};

}  // namespace Tessera
