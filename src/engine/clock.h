// The game's clocks. Fights, timed waits and tweens run on game time, which can be stopped. Real time runs
// even while game time is stopped. Awake time is for time-outs: it leaves out the time for which the device
// slept.
#pragma once

#include <cstdint>
#include <functional>
#include <set>
#include <string>
#include <string_view>

#include "engine/date_time.h"

namespace Tessera {

class Clock {
 public:
  // Seconds by which game time advanced when this frame began; 0 if it was stopped.
  double FrameSeconds() const { return frameSeconds_; }
  double GameTime() const { return gameTime_; }
  double RealTime() const { return realTime_; }
  double AwakeTime() const { return awakeTime_; }
  int64_t FrameNumber() const { return frameNumber_; }
  // The device's date and time (UTC). Tests and simulations can replace its source.
  DateTime DeviceTime() const { return deviceTime_ ? deviceTime_() : DateTime::DeviceNow(); }
  void SetDeviceTime(std::function<DateTime()> source) { deviceTime_ = std::move(source); }

  // Game time is stopped while at least one reason is set. A reason that was given twice has to be resumed
  // only once.
  void Stop(std::string_view reason) { stopReasons_.emplace(reason); }
  void Resume(std::string_view reason) {
    if (auto found = stopReasons_.find(reason); found != stopReasons_.end()) stopReasons_.erase(found);
  }
  bool IsStopped() const { return !stopReasons_.empty(); }

  // Starts the next frame, `seconds` after the last. Game time advances by at most kLongestFrame, awake time
  // by at most kLongestAwake: the rest of a longer break counts as the device's sleep.
  void Advance(double seconds);

  static constexpr double kLongestFrame = .1, kLongestAwake = 1;

 private:
  double frameSeconds_ = 0;
  double gameTime_ = 0;
  double realTime_ = 0;
  double awakeTime_ = 0;
  int64_t frameNumber_ = 0;
  std::set<std::string, std::less<>> stopReasons_;
  std::function<DateTime()> deviceTime_;
};

Clock& GameClock();

}  // namespace Tessera
