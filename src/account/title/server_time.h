// Fetches the server's clock, which governs days, events and limits.
#pragma once

#include <functional>

#include "engine/routine.h"
#include "services/answer.h"

namespace Tessera {

// Sets DataManager::ServerDateTime and ServerDateTimeCapture. During play the third failure in a row ends the
// game with a notice.
class ServerServerTimeSystem {
 public:
  void OnSetServerTime(std::function<void()> action = {});
  // At most one request a minute.
  void OnSetServerTimeToWaitOneMinutes();
  // Both false while a request runs; exactly one is true at its end.
  bool IsComplete = false;
  bool IsFailed = false;

 private:
  void OnFailed(const ServiceError& error);

  int retryCount_ = 0;  // failures in a row
  RoutineHandle waitTimeHandle_;
};

// Before anything that counts by time goes on. Ends with the time, or with a player who quits.
Routine InsistOnServerTime();

namespace TimerCompareSystem {
// Whether the device's clock differs from the server's by more than `compareDefTime` seconds; asks for the
// server's time then. What pays by time refuses meanwhile.
bool IsLocalTimeAndServerTimeDefThenTimeUpdateAndReport(float compareDefTime);
// The same with the usual limit; also tells the player why nothing is paid.
bool IsClockOffAndNotice();
}  // namespace TimerCompareSystem

}  // namespace Tessera
