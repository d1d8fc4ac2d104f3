// Fetches the server's time, and compares the device's clock with it.
#pragma once

#include <functional>

#include "engine/routine.h"
#include "services/answer.h"

namespace Tessera {

// Sets DataManager::ServerDateTime and ServerDateTimeCapture. Once the time is known, the third failure in a
// row ends the game with a notice.
class ServerServerTimeSystem {
 public:
  void OnSetServerTime(std::function<void()> action = {});
  // Requests the time, but at most once a minute.
  void OnSetServerTimeToWaitOneMinutes();
  // Both are false while a request runs. Exactly one is true once it has ended.
  bool IsComplete = false;
  bool IsFailed = false;

 private:
  void OnFailed(const ServiceError& error);

  int retryCount_ = 0;  // failures in a row
  // Requests are numbered in the order in which they are sent.
  int lastSent_ = 0, newestAnswered_ = 0;
  RoutineHandle waitTimeHandle_;
};

// Await this before anything that needs the server's time. Ends once the time is known or the player quits.
Routine RetryServerTime();

namespace TimerCompareSystem {
// Whether the device's clock differs from the server's by more than `compareDefTime` seconds. If so, requests
// the server's time.
bool IsLocalTimeAndServerTimeDefThenTimeUpdateAndReport(float compareDefTime);
// Whether the device's clock is off by more than five minutes. If so, also notifies the player.
bool IsClockOffAndNotice();
}  // namespace TimerCompareSystem

}  // namespace Tessera
