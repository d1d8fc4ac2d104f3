#include "engine/view/motion.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <memory>

#include "engine/json.h"
#include "engine/resources.h"

namespace Tessera {

namespace {

// The structure of the clip files `motion/hero.json`, `monster.json` and `companion.json`. A pose lists
// bones, each with up to six numbers: turn, x, y, wide, high, lean. All other bones are at rest. A pose also
// contains `closedEyes` if the eyes are closed.
using WrittenPose = OrderedMap<std::string, std::vector<double>>;

struct WrittenKey {
  double at = 0;
  std::string pose;
  std::optional<Ease> ease;
  RECORD_FIELDS(at, pose, ease)
};

struct WrittenEvent {
  double at = 0;
  std::string name;
  RECORD_FIELDS(at, name)
};

struct WrittenClip {
  std::string name;
  std::vector<std::string> triggers;
  double seconds = 1;
  bool loop = false;
  bool held = false;
  std::vector<WrittenKey> keys;
  std::vector<WrittenEvent> events;
  RECORD_FIELDS(name, triggers, seconds, loop, held, keys, events)
};

struct WrittenMotions {
  OrderedMap<std::string, WrittenPose> poses;
  std::vector<WrittenClip> clips;
  RECORD_FIELDS(poses, clips)
};

constexpr std::string_view kBoneNames[] = {"root",        "body",    "head",       "rightArm",
                                           "rightWeapon", "leftArm", "leftWeapon", "rightFoot",
                                           "leftFoot",    "back",    "tail",       "hair"};
static_assert(std::size(kBoneNames) == size_t(Bone::Count));

using Field = double BonePose::*;
constexpr Field kFields[] = {&BonePose::turn, &BonePose::x,    &BonePose::y,
                             &BonePose::wide, &BonePose::high, &BonePose::lean};

bool ReadPose(const WrittenPose& written, Pose& pose, std::string& error) {
  for (const auto& [name, numbers] : written) {
    if (name == "closedEyes") {
      pose.hasClosedEyes = true;
      continue;
    }
    const auto found = std::ranges::find(kBoneNames, name);
    if (found == std::end(kBoneNames)) {
      error = "there is no bone " + name;
      return false;
    }
    BonePose& bone = pose.bones[size_t(found - kBoneNames)];
    for (size_t i = 0; i < std::min(numbers.size(), std::size(kFields)); ++i) bone.*kFields[i] = numbers[i];
  }
  return true;
}

// Returns the difference between two poses of a bone in one field. Turns take the shorter direction.
double Way(const BonePose& from, const BonePose& to, Field field) {
  const double way = to.*field - from.*field;
  return field == &BonePose::turn && std::abs(way) > 180 ? std::remainder(way, 360) : way;
}

}  // namespace

Affine BonePose::About(Vec2 pivot) const {
  return Affine::Shift(pivot + Vec2{x, y}) * Affine::Turn(turn) * Affine::Lean(lean) *
         Affine::Stretch({wide, high}) * Affine::Shift(pivot * -1);
}

Pose Pose::Mix(const Pose& from, const Pose& to, double share) {
  Pose mixed;
  mixed.hasClosedEyes = share < .5 ? from.hasClosedEyes : to.hasClosedEyes;
  for (size_t i = 0; i < mixed.bones.size(); ++i) {
    const BonePose &a = from.bones[i], &b = to.bones[i];
    for (const Field field : kFields) mixed.bones[i].*field = a.*field + Way(a, b, field) * share;
  }
  return mixed;
}

const MotionClip::Key& MotionClip::KeyAt(int place) const {
  const int count = int(keys.size());
  return keys[size_t((place + count) % count)];
}

double MotionClip::TimeOf(int place) const {
  const int count = int(keys.size());
  return KeyAt(place).at + (place < 0 ? -seconds : place >= count ? seconds : 0);
}

Pose MotionClip::PoseAt(double time) const {
  if (keys.empty()) return {};
  if (isLoop) time -= std::floor(time / seconds) * seconds;
  const int next = int(std::ranges::upper_bound(keys, time, {}, &Key::at) - keys.begin());
  if (!isLoop && (next == 0 || next == int(keys.size()))) return keys[size_t(std::max(next - 1, 0))].pose;
  const Key& to = KeyAt(next);
  if (!to.ease) return CurveTo(next, time);
  const double start = TimeOf(next - 1), share = (time - start) / (TimeOf(next) - start);
  return Pose::Mix(KeyAt(next - 1).pose, to.pose, Eased(*to.ease, share));
}

// Interpolates with a cubic Hermite curve: the speed at a key is the mean speed between its two neighbours.
Pose MotionClip::CurveTo(int next, double time) const {
  const double start = TimeOf(next - 1), end = TimeOf(next), span = end - start, t = (time - start) / span;
  const double early = span / (end - TimeOf(next - 2)), late = span / (TimeOf(next + 1) - start);
  const Pose &before = KeyAt(next - 2).pose, &from = KeyAt(next - 1).pose, &to = KeyAt(next).pose,
             &after = KeyAt(next + 1).pose;
  Pose pose;
  pose.hasClosedEyes = t < .5 ? from.hasClosedEyes : to.hasClosedEyes;
  for (size_t i = 0; i < pose.bones.size(); ++i)
    for (const Field field : kFields) {
      const double way = Way(from.bones[i], to.bones[i], field);
      const double leaving = (Way(before.bones[i], from.bones[i], field) + way) * early;
      const double arriving = (way + Way(to.bones[i], after.bones[i], field)) * late;
      pose.bones[i].*field =
          from.bones[i].*field + t * t * (3 - 2 * t) * way + t * (1 - t) * ((1 - t) * leaving - t * arriving);
    }
  return pose;
}

bool Motions::Read(const std::string& text, Motions& motions, std::string& error) {
  WrittenMotions written;
  if (!FromJson(text, written, &error)) return false;
  std::map<std::string, Pose> poses;
  for (const auto& [name, pose] : written.poses)
    if (!ReadPose(pose, poses[name], error)) return false;
  for (WrittenClip& from : written.clips) {
    MotionClip clip{from.name, from.triggers, from.seconds, from.loop, from.held, {}, {}};
    if (clip.seconds <= 0) {
      error = clip.name + " takes no time";
      return false;
    }
    for (const WrittenKey& key : from.keys) {
      if (!poses.contains(key.pose)) {
        error = clip.name + " needs the pose " + key.pose;
        return false;
      }
      const std::optional<Ease> usual = clip.isLoop ? std::nullopt : std::optional(Ease::InOutQuad);
      clip.keys.push_back({key.at, poses[key.pose], key.ease ? key.ease : usual});
    }
    for (WrittenEvent& event : from.events) clip.events.push_back({event.at, std::move(event.name)});
    std::ranges::stable_sort(clip.keys, {}, &MotionClip::Key::at);
    std::ranges::stable_sort(clip.events, {}, &MotionClip::Event::at);
    motions.clips_.push_back(std::move(clip));
  }
  return true;
}

const Motions& Motions::Get(std::string_view name) {
  static std::map<std::string, std::unique_ptr<Motions>, std::less<>> all;
  if (const auto found = all.find(name); found != all.end()) return *found->second;
  static const Motions none;
  const std::string path = "motion/" + std::string(name) + ".json";
  const std::optional<std::string> text = GameResources().ReadText(path);
  auto motions = std::make_unique<Motions>();
  std::string error = "the file is missing";
  if (!text || !Read(*text, *motions, error)) {
    LogWarning(path + ": " + error);
    return none;
  }
  return *all.emplace(name, std::move(motions)).first->second;
}

const MotionClip* Motions::ForTrigger(std::string_view trigger) const {
  for (const MotionClip& clip : clips_)
    if (std::ranges::find(clip.triggers, trigger) != clip.triggers.end()) return &clip;
  return nullptr;
}

}  // namespace Tessera
