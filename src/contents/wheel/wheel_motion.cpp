#include "contents/wheel/wheel_motion.h"

#include <algorithm>
#include <cmath>

#include "engine/random.h"

namespace Tessera {

namespace {

constexpr double kShortestRun = 400;                  // degrees
constexpr double kLeastBeyond = 3, kMostBeyond = 15;  // the tooth stands at 18

// The same direction, from 0 up to a whole turn.
double Turned(double angle) {
  const double rest = std::fmod(angle, 360);
  return rest < 0 ? rest + 360 : rest;
}

}  // namespace

WheelMotion::WheelMotion(double from, int sector)
    : from_(Turned(from)), beyond_(Chance().Between(kLeastBeyond, kMostBeyond)) {
  const double pushed = AngleAt(kPush) + kShortestRun;
  way_ = kShortestRun + Turned(sector * kSector + beyond_ - pushed);
}

double WheelMotion::AngleAt(double seconds) const {
  const double push = std::min(seconds, kPush);
  const double pushed = from_ + kStart * push + kGrowth * push * push / 2;
  if (seconds <= kPush) return pushed;
  // It leaves the push as fast as it came, however far it has to go.
  const double left = std::max(0., 1 - (seconds - kPush) / kRunOut);
  const double power = (kStart + kGrowth * kPush) * kRunOut / way_;
  const double back = std::clamp((seconds - kPush - kRunOut) * kBack, 0., beyond_);
  return pushed + way_ * (1 - std::pow(left, power)) - back;
}

int WheelMotion::TeethAt(double angle) {
  return int(std::floor(angle / kSector + .5));
}

}  // namespace Tessera
