// Counts and limits how often another device takes over an account's progress.
#pragma once

#include <string>

#include "engine/date_time.h"

namespace Tessera {

struct TotalUserInfo;

// Whether a device may take over the progress now, given the record of earlier device changes.
struct DeviceChangeVerdict {
  enum class Answer { Allowed, WaitSameDevice, WaitHour } answer = Answer::Allowed;
  bool isNewDay = false;  // the daily count restarts
  bool isWarned = false;  // the player must be warned that changes are limited
  bool isOver = false;    // so many changes that the event log must record it
};
DeviceChangeVerdict JudgeDeviceChange(const TotalUserInfo& record, const std::string& deviceId, DateTime now);

// Returns the random id of this device, which is kept in the preferences.
std::string DeviceId();

// Loads the account's record of device changes.
class ServerFirestoreTotalUserInfoLoadSystem {
 public:
  void OnLoadWait();
  // Both are false while the request runs. Exactly one is true once it has ended.
  bool IsComplete = false;
  bool IsFailed = false;
};

// Records that this device took the progress over.
void RecordDeviceChange();

}  // namespace Tessera
