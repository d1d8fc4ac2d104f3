// The ticker, which runs periodic work, advances the clocks and starts new days.
//
// The server's time (DataManager::ServerDateTime) is requested every five minutes. In between, the ticker
// advances it. Days and daily limits depend on this time, not on the device's clock.
#pragma once

#include "core/managers/singleton.h"
#include "engine/routine.h"

namespace Tessera {

// The ticker makes a pass every SettingSTO::GameTimerDelay seconds, except while the game is paused. Some
// work is due only every few passes, for example once a minute. The count of passes begins with play, and a
// pause doesn't reset it.
class TimerSystem {
 public:
  void OnTimerStart();
  void OnTimerStop();

 private:
  Routine Tick();

  RoutineHandle timerHandle_;
  int64_t pass_ = 0;  // number of the next pass
};

namespace TimerSettingSystem {
void OnFirstLocalTimeSet();  // when play begins, and after a pause
void OnSetTime();            // at every pass of the ticker
}  // namespace TimerSettingSystem

class TimerNewDayCheckSystem {
 public:
  // Begins a new day if the server's date is a new one for the player (see account/played_days.h).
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
