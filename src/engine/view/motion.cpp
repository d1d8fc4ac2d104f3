#include "engine/view/motion.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <memory>

#include "engine/json.h"
#include "engine/resources.h"

namespace Tessera {

namespace {

// The file as it is written. A pose names the bones that leave their rest, each with up to five numbers:
// turn, x, y, wide, high.
using WrittenPose = OrderedMap<std::string, std::vector<double>>;

struct WrittenKey {
  double at = 0;
  std::string pose;
  std::string ease = "InOutQuad";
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
                                           "leftFoot",    "back",    "tail"};
static_assert(std::size(kBoneNames) == size_t(Bone::Count));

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
    double* const fields[] = {&bone.turn, &bone.x, &bone.y, &bone.wide, &bone.high};
    for (size_t i = 0; i < std::min(numbers.size(), std::size(fields)); ++i) *fields[i] = numbers[i];
  }
  return true;
}

double Between(double from, double to, double share) {
  return from + (to - from) * share;
}

// Turns go the shorter way round.
double TurnBetween(double from, double to, double share) {
  return from + std::remainder(to - from, 360) * share;
}

}  // namespace

Affine BonePose::About(Vec2 pivot) const {
  return Affine::Shift(pivot + Vec2{x, y}) * Affine::Turn(turn) * Affine::Stretch({wide, high}) *
         Affine::Shift(pivot * -1);
}

Pose Pose::Mix(const Pose& from, const Pose& to, double share) {
  Pose mixed;
  mixed.hasClosedEyes = share < .5 ? from.hasClosedEyes : to.hasClosedEyes;
  for (size_t i = 0; i < mixed.bones.size(); ++i) {
    const BonePose &a = from.bones[i], &b = to.bones[i];
    mixed.bones[i] = {TurnBetween(a.turn, b.turn, share), Between(a.x, b.x, share), Between(a.y, b.y, share),
                      Between(a.wide, b.wide, share), Between(a.high, b.high, share)};
  }
  return mixed;
}

Pose MotionClip::PoseAt(double time) const {
  if (keys.empty()) return {};
  const auto next = std::ranges::find_if(keys, [&](const Key& key) { return key.at > time; });
  if (next == keys.begin()) return next->pose;
  const Key& last = *(next - 1);
  if (next != keys.end())
    return Pose::Mix(last.pose, next->pose, Eased(next->ease, (time - last.at) / (next->at - last.at)));
  if (!isLoop || seconds <= last.at) return last.pose;
  return Pose::Mix(last.pose, keys[0].pose, Eased(keys[0].ease, (time - last.at) / (seconds - last.at)));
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
      clip.keys.push_back({key.at, poses[key.pose], EaseNamed(key.ease)});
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

const MotionClip* Motions::Find(std::string_view clip) const {
  const auto found = std::ranges::find(clips_, clip, &MotionClip::name);
  return found == clips_.end() ? nullptr : &*found;
}

const MotionClip* Motions::ForTrigger(std::string_view trigger) const {
  for (const MotionClip& clip : clips_)
    if (std::ranges::find(clip.triggers, trigger) != clip.triggers.end()) return &clip;
  return nullptr;
}

Ease EaseNamed(std::string_view name) {
  static const std::map<std::string_view, Ease> eases = {
      {"Linear", Ease::Linear},       {"OutQuad", Ease::OutQuad},      {"InQuad", Ease::InQuad},
      {"InOutQuad", Ease::InOutQuad}, {"OutCubic", Ease::OutCubic},    {"OutBack", Ease::OutBack},
      {"InQuint", Ease::InQuint},     {"OutElastic", Ease::OutElastic}};
  const auto found = eases.find(name);
  return found == eases.end() ? Ease::OutQuad : found->second;
}

}  // namespace Tessera
