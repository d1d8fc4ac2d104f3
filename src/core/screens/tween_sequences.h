// Steps of an animation that follow one another, at most one such sequence for each object, so that a screen
// can begin an animation anew without stacking copies of it.
#pragma once

#include <functional>
#include <map>

#include "engine/scene_object.h"
#include "engine/tween.h"

namespace Tessera {

// Ends with the life of its object.
class TweenSequence : public Tracked {
 public:
  explicit TweenSequence(SceneObject& object) : object_(object) {}
  // Changes a value from `from` to `to` once the steps before are over.
  void Append(double from, double to, double seconds, std::function<void(double)> apply,
              Ease ease = Ease::OutQuad);

 private:
  Handle<SceneObject> object_;
  double end_ = 0;  // of the steps so far
};

class TweenSequenceSystem {
 public:
  // A new sequence that runs at once, or nullptr while the object still has one: kill that one first, even if
  // it has finished.
  TweenSequence* OnGetNewSequence(SceneObject& object);
  void OnKillSequence(SceneObject& object) { SequenceDic.erase(object.InstanceId()); }

  std::map<int, TweenSequence> SequenceDic;  // by the instance id of the object
};

}  // namespace Tessera
