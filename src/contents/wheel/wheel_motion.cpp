#include "contents/wheel/wheel_motion.h"

#include <algorithm>
#include <cmath>

#include "engine/random.h"

namespace Tessera {

namespace {

constexpr double kShortestWay = 720;                     // degrees
constexpr double kMinOvershoot = 3, kMaxOvershoot = 15;  // degrees past the sector's middle; a tooth is at 18

// Converts an angle to the same direction between 0 and 360 degrees.
double Turned(double angle) {
  const double rest = std::fmod(angle, 360);
  return rest < 0 ? rest + 360 : rest;
}

}  // namespace

WheelMotion::WheelMotion(double from, int sector)
    : from_(Turned(from)), overshoot_(Chance().Between(kMinOvershoot, kMaxOvershoot)) {
  way_ = kShortestWay + Turned(sector * kSector + overshoot_ - from_ - kShortestWay);
}

double WheelMotion::AngleAt(double seconds) const {
  // Distance after `push` seconds of acceleration and `run` seconds of slowing down. Initial speed: 1.
  const auto spent = [](double push, double run) {
    return push + kGrowth * push * push / 2 + (1 + kGrowth * kPush) * (run - run * run / kRunOut / 2);
  };
  const double run = std::clamp(seconds - kPush, 0., kRunOut);
  const double back = std::clamp((seconds - kPush - kRunOut) * kBack, 0., overshoot_);
  return from_ + way_ * spent(std::min(seconds, kPush), run) / spent(kPush, kRunOut) - back;
}

int WheelMotion::TeethAt(double angle) {
  return int(std::floor(angle / kSector + .5));
}

}  // namespace Tessera
