// Movements as data: poses of a figure's bones, and clips that lead from pose to pose and tell the game when
// a blow lands. `hero.json`, `monster.json` and `companion.json` in `content/motion` hold them.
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

// How a bone stands away from its rest: degrees clockwise, art units right and down, stretch, and degrees by
// which it leans to the right over a joint that stays flat on the ground.
struct BonePose {
  double turn = 0, x = 0, y = 0, wide = 1, high = 1, lean = 0;

  // Turned, tilted and stretched about the joint, which stands at `pivot` when at rest.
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
    std::optional<Ease> ease;  // of the way to this key; without one, a loop passes its keys without a halt
  };
  struct Event {
    double at;
    std::string name;
  };

  std::string name;
  std::vector<std::string> triggers;  // what makes the animator play it
  double seconds = 1;
  bool isLoop = false;
  bool isHeld = false;        // stays in its last pose instead of going back to rest
  std::vector<Key> keys;      // by time; a loop leads from the last one to the first
  std::vector<Event> events;  // by time

  // A loop goes on before its begin and after its end, other clips stand still there.
  Pose PoseAt(double time) const;

 private:
  Pose CurveTo(int next, double time) const;
  const Key& KeyAt(int place) const;  // loops have keys before the first and after the last
  double TimeOf(int place) const;
};

// All clips of one kind of figure. The first is what it does when nothing else is asked of it.
class Motions {
 public:
  // Those of `motion/<name>.json`; none when the file can't be read.
  static const Motions& Get(std::string_view name);
  static bool Read(const std::string& text, Motions& motions, std::string& error);

  const MotionClip* ForTrigger(std::string_view trigger) const;
  const std::vector<MotionClip>& Clips() const { return clips_; }

 private:
  std::vector<MotionClip> clips_;
};

}  // namespace Tessera
