// Plays the clips of a figure: changes between them by triggers and tells the game when their events come. It
// runs on game time and needs no window; poses are only worked out when somebody draws them.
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
  // `motions`: which figures' clips it plays, "hero", "monster" or "companion".
  explicit Animator(std::string_view motions = "hero") : motionsName_(motions) {}

  // How fast clips play; stays until it is changed.
  double Speed = 1;
  // How fast it is seen to walk where the game lets it rest: its picture is on the way to another place.
  double Steps = 0;
  // The events of the clips: "OnAttackEvent" when a blow lands, "OnDieEndEvent" when a fallen figure lies.
  EventList<const std::string&> OnClipEvent;

  // Asks for the clip of that trigger; it begins with the next update. The latest one counts,
  // but no wish to rest or move on displaces a blow.
  void SetTrigger(std::string_view trigger);
  // A clip that goes on as long as the condition holds, and again after every other clip.
  void SetBool(std::string_view condition, bool holds);

  // Replaces every clip for which there is one named `style`/clip: each kind of monster moves in its own way.
  void SetStyle(std::string_view style);

  // Back to the first pose, with no wish left; replacements stay.
  void Rebind();
  // Goes on by that much game time; the engine does so every frame.
  void Update(double seconds);

  // Keeps showing the present pose for so long, while the clip runs on underneath.
  void ShowStill(double seconds);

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
  // The clip `lag` seconds ago, reached from the last one's pose within `blend` seconds.
  Pose PoseBefore(double lag, double blend) const;

  std::string motionsName_;
  const Motions* motions_ = nullptr;
  std::map<std::string, const MotionClip*, std::less<>> replacements_;
  std::string trigger_;
  std::string condition_;  // the one that holds; empty for none

  const MotionClip* clip_ = nullptr;
  double time_ = 0;
  size_t nextEvent_ = 0;
  int begun_ = 0;  // counts clips, to notice a change during an event

  // Where the last clip was left: the new one begins from that pose.
  const MotionClip* leftClip_ = nullptr;
  double leftTime_ = 0;
  double sinceChange_ = 0;

  double stepsTime_ = 0, stepsShown_ = 0;  // of the clip that walks, and how far it has taken over

  Pose still_;
  double stillSeconds_ = 0;
};

}  // namespace Tessera
