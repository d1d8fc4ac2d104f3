// Rotation of the lucky wheel: it accelerates, slows down, goes slightly too far, and a tooth pushes it back
// to the middle of the chosen sector. The angle depends only on the time, not on the frame rate.
//
//   const WheelMotion motion(board.Rotation(), 3);
//   board.SetRotation(motion.AngleAt(seconds));
#pragma once

namespace Tessera {

class WheelMotion {
 public:
  static constexpr double kSector = 36;  // degrees

  // Turns from the angle `from` to a sector, 1 to 10. Sector n is at the pointer once the wheel is turned by
  // n sectors.
  WheelMotion(double from, int sector);

  // Clockwise, in degrees.
  double AngleAt(double seconds) const;
  bool IsRunningOut(double seconds) const { return seconds >= kPush; }
  double Seconds() const { return kPush + kRunOut + overshoot_ / kBack; }
  // Number of teeth that have passed the pointer at this angle. There is a tooth between neighbouring
  // sectors.
  static int TeethAt(double angle);

 private:
  static constexpr double kPush = 1.5, kRunOut = .5;  // seconds of acceleration and of slowing down
  static constexpr double kGrowth = .2;    // speed gained per second of acceleration; initial speed: 1
  static constexpr double kBack = 3 * 30;  // degrees per second while a tooth pushes the wheel back

  double from_;
  double way_;
  double overshoot_;  // degrees that the wheel turns past the sector's middle before a tooth pushes it back
};

}  // namespace Tessera
