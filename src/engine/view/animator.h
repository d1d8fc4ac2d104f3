// Plays the clips of a figure: switches between them by triggers and reports their events to the game. Runs
// on game time and needs no window: poses are computed on demand.
#pragma once

#include <map>
#include <string>
#include <string_view>

#include "engine/action.h"
#include "engine/component.h"
#include "engine/view/motion.h"

namespace Tessera {

class Animator : public Component {
 public:
  // `motions` is the kind of figure whose clips are played: "hero", "monster" or "companion".
  explicit Animator(std::string_view motions = "hero") : motionsName_(motions) {}

  // Factor on the speed of the current clip. It stays the same when another clip starts.
  double Speed = 1;
  // Factor on the speed of the walking clip, which replaces the resting one while the picture moves to
  // another place and the unit itself stands still. 0 if the picture doesn't move.
  double Steps = 0;
  // Reports the events of the clips, such as "OnAttackEvent" when a blow lands, or "OnDieEndEvent" when a
  // defeated figure has fallen to the ground.
  EventList<const std::string&> OnClipEvent;

  // Requests the clip of a trigger. The next update starts it, even if another clip is still playing. Until
  // then, a later request replaces this one, unless it would replace an attack by a loop, such as rest or
  // movement.
  void SetTrigger(std::string_view trigger);
  // Turns a condition on or off. While it is on, its clip is played instead of the resting clip.
  void SetBool(std::string_view condition, bool holds);

  // Uses the clips that are named "STYLE/CLIP" in place of CLIP, so that different monsters can move
  // differently. `style` can contain several styles, separated by spaces. If several of them have the same
  // clip, the last one counts. Also calls Rebind().
  void SetStyle(std::string_view style);

  // Restarts the resting clip and drops all triggers and conditions. The style stays.
  void Rebind();
  // Advances by `seconds` of game time. OnUpdate() calls this function.
  void Update(double seconds);

  // Freezes the visible pose for `seconds`, while the clip continues in the background. A longer freeze isn't
  // shortened.
  void FreezePose(double seconds);

  std::string_view ClipName() const { return clip_ ? std::string_view(clip_->name) : std::string_view(); }
  Pose CurrentPose() const;

  void OnAwake() override;
  void OnUpdate(double seconds) override { Update(seconds); }
  void OnReturnToPool() override;

 private:
  const MotionClip* Replaced(const MotionClip* clip) const;
  const MotionClip* RestClip() const;
  void Begin(const MotionClip* clip);
  Pose WithSteps(const Pose& pose) const;
  // Returns the pose that the clip had `lag` seconds ago. In the first `blend` seconds of a clip, the last
  // pose of the previous one is blended in.
  Pose PoseBefore(double lag, double blend) const;

  std::string motionsName_;
  const Motions* motions_ = nullptr;
  std::map<std::string, const MotionClip*, std::less<>> replacements_;
  std::string trigger_;
  std::string condition_;  // the current one; empty if there is none

  const MotionClip* clip_ = nullptr;
  double time_ = 0;
  size_t nextEvent_ = 0;
  int begun_ = 0;  // number of clips started; shows whether an event has changed the clip

  // The previous clip and the time at which it was left: the new clip starts from that pose.
  const MotionClip* leftClip_ = nullptr;
  double leftTime_ = 0;
  double sinceChange_ = 0;

  // The time in the walking clip, and its share in the visible pose, see Steps.
  double stepsTime_ = 0, stepsShown_ = 0;

  Pose still_;
  double stillSeconds_ = 0;
};

}  // namespace Tessera
