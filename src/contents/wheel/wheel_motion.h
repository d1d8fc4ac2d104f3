// How the lucky wheel turns: a push, a free run, and the last tooth that holds it on the drawn sector. The
// way depends on the time alone, whatever pictures are drawn.
//
//   const WheelMotion motion(board.Rotation(), 3);
//   board.SetRotation(motion.AngleAt(seconds));
#pragma once

namespace Tessera {

class WheelMotion {
 public:
  static constexpr double kSector = 36;  // degrees

  // From where it stands to the sector, 1 to 10. Sector n lies so many sectors before the pointer.
  WheelMotion(double from, int sector);

  // Clockwise, in degrees.
  double AngleAt(double seconds) const;
  bool IsRunningOut(double seconds) const { return seconds >= kPush; }
  double Seconds() const { return kPush + kRunOut + beyond_ / kBack; }
  // The teeth between the sectors that have passed the pointer at an angle.
  static int TeethAt(double angle);

 private:
  static constexpr double kPush = 1.5, kRunOut = .5;  // seconds
  static constexpr double kGrowth = .2;               // of the speed, in each second of the push
  static constexpr double kBack = 3 * 30;             // degrees a second

  double from_;
  double way_;
  double beyond_;  // what it runs too far, until the tooth pushes it back
};

}  // namespace Tessera
