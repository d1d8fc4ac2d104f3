#include "engine/view/animator.h"

#include <algorithm>
#include <sstream>

namespace Tessera {

namespace {
constexpr double kBlendSeconds = .09;
// Cape, tail and hair follow the body with a delay.
constexpr double kLag = .05, kLooseBlendSeconds = .2;
constexpr double kHairFollows = .7, kMaxHairTurn = 9;

double HeadTurn(const Pose& pose) {
  return pose[Bone::Root].turn + pose[Bone::Body].turn + pose[Bone::Head].turn;
}
}  // namespace

void Animator::OnAwake() {
  motions_ = &Motions::Get(motionsName_);
  Rebind();
}

void Animator::SetTrigger(std::string_view trigger) {
  const MotionClip* wanted = motions_->ForTrigger(trigger);
  if (!wanted) return;
  // A loop, such as rest, doesn't replace an attack that is waiting to start: units may request both at the
  // same moment.
  const MotionClip* waiting = motions_->ForTrigger(trigger_);
  const bool isBlowWaiting = waiting && !waiting->isLoop && !waiting->isHeld;
  if (!isBlowWaiting || !wanted->isLoop) trigger_ = trigger;
}

void Animator::SetBool(std::string_view condition, bool holds) {
  if (holds == (condition_ == condition)) return;
  condition_ = holds ? condition : std::string_view();
  // Loops, such as rest and movement, change at once. Other clips aren't interrupted.
  if (!clip_ || clip_->isLoop) Begin(RestClip());
}

void Animator::SetStyle(std::string_view styles) {
  replacements_.clear();
  std::istringstream words{std::string(styles)};
  for (std::string style; words >> style;)
    for (const MotionClip& clip : motions_->Clips())
      if (clip.name.starts_with(style + "/")) replacements_[clip.name.substr(style.size() + 1)] = &clip;
  Rebind();
}

const MotionClip* Animator::Replaced(const MotionClip* clip) const {
  if (!clip) return nullptr;
  const auto found = replacements_.find(clip->name);
  return found == replacements_.end() ? clip : found->second;
}

const MotionClip* Animator::RestClip() const {
  if (const MotionClip* clip = condition_.empty() ? nullptr : motions_->ForTrigger(condition_))
    return Replaced(clip);
  return motions_->Clips().empty() ? nullptr : Replaced(&motions_->Clips().front());
}

void Animator::Begin(const MotionClip* clip) {
  leftClip_ = time_ > 0 ? clip_ : nullptr;  // a clip that hasn't advanced isn't blended into the next
  leftTime_ = time_;
  sinceChange_ = 0;
  clip_ = clip;
  time_ = 0;
  nextEvent_ = 0;
  ++begun_;
}

void Animator::Rebind() {
  trigger_.clear();
  condition_.clear();
  stillSeconds_ = 0;
  Begin(RestClip());
  leftClip_ = nullptr;
}

void Animator::OnReturnToPool() {
  Speed = 1;
  Steps = stepsShown_ = 0;
  OnClipEvent.Clear();
  replacements_.clear();
  Rebind();
}

void Animator::Update(double seconds) {
  stillSeconds_ -= seconds;
  stepsTime_ += seconds * Steps;
  stepsShown_ = std::clamp(stepsShown_ + (Steps > 0 ? seconds : -seconds) / kBlendSeconds, 0., 1.);
  if (!trigger_.empty()) {
    const MotionClip* wanted = Replaced(motions_->ForTrigger(trigger_));
    trigger_.clear();
    // A loop or a held pose continues if it is requested again. Other clips restart.
    const bool goesOn = wanted == clip_ && wanted && (wanted->isLoop || wanted->isHeld);
    if (wanted && !goesOn) Begin(wanted);
  }
  if (!clip_) return;

  time_ += seconds * Speed;
  sinceChange_ += seconds;
  const int begun = begun_;
  for (;;) {
    while (nextEvent_ < clip_->events.size() && clip_->events[nextEvent_].at <= time_) {
      OnClipEvent.Raise(clip_->events[nextEvent_++].name);
      if (begun_ != begun) return;  // the event changed the clip
    }
    if (time_ < clip_->seconds || clip_->isHeld) return;
    if (!clip_->isLoop) {
      Begin(RestClip());
      return;
    }
    time_ -= clip_->seconds;
    nextEvent_ = 0;
  }
}

Pose Animator::PoseBefore(double lag, double blend) const {
  const Pose pose = clip_->PoseAt(time_ - lag * Speed);
  if (!leftClip_ || sinceChange_ >= blend) return pose;
  return Pose::Mix(leftClip_->PoseAt(leftTime_), pose, Eased(Ease::OutQuad, sinceChange_ / blend));
}

Pose Animator::WithSteps(const Pose& pose) const {
  const MotionClip* steps = motions_->ForTrigger("OnMove");
  if (stepsShown_ <= 0 || !steps || clip_ != Replaced(&motions_->Clips().front())) return pose;
  return Pose::Mix(pose, Replaced(steps)->PoseAt(stepsTime_), stepsShown_);
}

void Animator::FreezePose(double seconds) {
  if (stillSeconds_ <= 0) still_ = CurrentPose();
  stillSeconds_ = std::max(stillSeconds_, seconds);
}

Pose Animator::CurrentPose() const {
  if (stillSeconds_ > 0) return still_;
  if (!clip_) return {};
  Pose pose = WithSteps(PoseBefore(0, kBlendSeconds));
  const Pose late = PoseBefore(kLag, kLooseBlendSeconds);
  for (const Bone bone : {Bone::Back, Bone::Tail}) pose.bones[size_t(bone)] = late[bone];
  const double behind = (HeadTurn(late) - HeadTurn(pose)) * kHairFollows;
  pose.bones[size_t(Bone::Hair)].turn += std::clamp(behind, -kMaxHairTurn, kMaxHairTurn);
  return pose;
}

}  // namespace Tessera
