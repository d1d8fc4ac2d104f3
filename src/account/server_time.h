// Fetches the server's clock, which governs days, events and limits.
#pragma once

#include <functional>

#include "engine/routine.h"

namespace Tessera {

// Sets DataManager::ServerDateTime and ServerDateTimeCapture.
class ServerServerTimeSystem {
 public:
  void OnSetServerTime(std::function<void()> action = {});
  // At most one request a minute.
  void OnSetServerTimeToWaitOneMinutes();
  // Both false while a request runs; exactly one is true at its end.
  bool IsComplete = false;
  bool IsFailed = false;

 private:
  RoutineHandle waitTimeHandle_;
};

}  // namespace Tessera
