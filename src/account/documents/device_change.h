// Guards the change between devices: how often an account's progress was taken over by another device, and
// when that is too often.
#pragma once

#include <string>

#include "engine/date_time.h"

namespace Tessera {

struct TotalUserInfo;

// What a record of earlier changes means for the next one.
struct DeviceChangeVerdict {
  enum class Answer { Allowed, WaitSameDevice, WaitHour } answer = Answer::Allowed;
  bool isNewDay = false;  // the day's count starts again
  bool isWarned = false;  // the player is told that changes are limited
  bool isOver = false;    // so many that the event log hears of it
};
DeviceChangeVerdict JudgeDeviceChange(const TotalUserInfo& record, const std::string& deviceId, DateTime now);

// The device's own name: stable, and different on every device.
std::string DeviceId();

// Loads the account's record.
class ServerFirestoreTotalUserInfoLoadSystem {
 public:
  void OnLoadWait();
  // Both false while the request runs; exactly one is true at its end.
  bool IsComplete = false;
  bool IsFailed = false;
};

// Records that this device took the progress over.
void RecordDeviceChange();

}  // namespace Tessera
