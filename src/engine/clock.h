// The game's clocks. Game time is what battles, waits and animations run on: it stands still while anybody
// has a reason to stop it. Real time always runs. Awake time leaves out the device's sleep, and bounds the
// waits for things outside the program.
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
  // Seconds of game time since the last frame; 0 while game time is stopped.
  double FrameSeconds() const { return frameSeconds_; }
  double GameTime() const { return gameTime_; }
  double RealTime() const { return realTime_; }
  double AwakeTime() const { return awakeTime_; }
  int64_t FrameNumber() const { return frameNumber_; }
  // The device's date and time (UTC). Tests set it by hand.
  DateTime DeviceTime() const { return deviceTime_ ? deviceTime_() : DateTime::DeviceNow(); }
  void SetDeviceTime(std::function<DateTime()> source) { deviceTime_ = std::move(source); }

  // Game time runs only while no reason to stop it is left. Giving a reason twice counts once.
  void Stop(std::string_view reason) { stopReasons_.emplace(reason); }
  void Resume(std::string_view reason) {
    if (auto found = stopReasons_.find(reason); found != stopReasons_.end()) stopReasons_.erase(found);
  }
  bool IsStopped() const { return !stopReasons_.empty(); }

  // Begins the next frame, `seconds` after the last. A long break counts as a short one for the game, and all
  // but its first second as sleep.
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

// The running game's clock.
Clock& GameClock();

}  // namespace Tessera
