// The ticker that carries the game's slow, periodic work, the clocks it moves and the beginning of new days.
//
// The game's server clock (DataManager::ServerDateTime) is fetched every five minutes and advanced by the
// ticker in between. It governs days, events and limits; the device's clock never does.
#pragma once

#include "core/managers/singleton.h"
#include "engine/routine.h"

namespace Tessera {

// Runs while the game is played. Its periods count from the beginning of play and go on after a pause.
class TimerSystem {
 public:
  void OnTimerStart();
  void OnTimerStop();

 private:
  Routine Tick();

  RoutineHandle timerHandle_;
  int64_t pass_ = 0;  // the next one
};

namespace TimerSettingSystem {
void OnFirstLocalTimeSet();  // when play begins, and after a pause
void OnSetTime();            // at every pass of the ticker
}  // namespace TimerSettingSystem

class TimerNewDayCheckSystem {
 public:
  // Begins a new day when the server's date has moved on.
  void OnCheckNewDay();

 private:
  RoutineHandle serverTimeCheckHandle_;
};

class TimerManager : public Singleton<TimerManager> {
 public:
  TimerSystem TimerSys;
  TimerNewDayCheckSystem NewDayCheckSys;
};

}  // namespace Tessera
