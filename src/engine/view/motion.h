// Animations as data: poses of a figure's bones, and clips that lead from pose to pose and report events,
// such as the moment a blow lands. They are stored in `content/motion`: `hero.json`, `monster.json` and
// `companion.json`.
#pragma once

#include <array>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/tween.h"
#include "engine/view/affine.h"

namespace Tessera {

enum class Bone {
  Root,
  Body,
  Head,
  RightArm,
  RightWeapon,
  LeftArm,
  LeftWeapon,
  RightFoot,
  LeftFoot,
  Back,
  Tail,
  Hair,
  Count
};

// How a bone differs from its rest pose: `turn` in degrees clockwise, `x` and `y` in art units right and
// down, `wide` and `high` as factors. `lean` slants the bone to the right, in degrees, and leaves points at
// the height of its joint in place. These directions are those of the picture before it is mirrored.
struct BonePose {
  double turn = 0, x = 0, y = 0, wide = 1, high = 1, lean = 0;

  // Returns the transformation of the bone about its joint, which is at `pivot` in the rest pose.
  Affine About(Vec2 pivot) const;
};

struct Pose {
  std::array<BonePose, size_t(Bone::Count)> bones;
  bool hasClosedEyes = false;

  const BonePose& operator[](Bone bone) const { return bones[size_t(bone)]; }
  static Pose Mix(const Pose& from, const Pose& to, double share);
};

struct MotionClip {
  struct Key {
    double at;
    Pose pose;
    // Easing of the movement to this key. If it is empty, the movement follows a smooth curve through the
    // neighbouring keys.
    std::optional<Ease> ease;
  };
  struct Event {
    double at;
    std::string name;
  };

  std::string name;
  std::vector<std::string> triggers;  // names that make the animator play the clip
  double seconds = 1;
  bool isLoop = false;
  bool isHeld = false;        // keeps its last pose instead of returning to rest
  std::vector<Key> keys;      // sorted by time; a loop continues from the last key to the first
  std::vector<Event> events;  // sorted by time

  // Returns the pose at `time`. Before the start and after the end, a loop repeats, and other clips keep
  // their first or last pose.
  Pose PoseAt(double time) const;

 private:
  Pose CurveTo(int next, double time) const;
  const Key& KeyAt(int place) const;  // wraps around: -1 is the last key
  double TimeOf(int place) const;
};

// All clips of one kind of figure. The first one plays when no other is requested.
class Motions {
 public:
  // Returns the clips of `motion/<name>.json`, or none if the file can't be read.
  static const Motions& Get(std::string_view name);
  static bool Read(const std::string& text, Motions& motions, std::string& error);

  const MotionClip* ForTrigger(std::string_view trigger) const;
  const std::vector<MotionClip>& Clips() const { return clips_; }

 private:
  std::vector<MotionClip> clips_;
};

}  // namespace Tessera
