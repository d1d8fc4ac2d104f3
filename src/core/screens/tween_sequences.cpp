#include "core/screens/tween_sequences.h"

#include "engine/log.h"
#include "engine/scene_object.h"

namespace Tessera {

void TweenSequence::Append(double from, double to, double seconds, std::function<void(double)> apply,
                           Ease ease) {
  const auto applyWhileAlive = [object = object_, apply = std::move(apply)](double value) {
    if (object) apply(value);
  };
  GameTweens().Start(*this, from, to, seconds, applyWhileAlive, {.delay = end_, .ease = ease});
  end_ += seconds;
}

TweenSequence* TweenSequenceSystem::OnGetNewSequence(SceneObject& object) {
  const auto [sequence, isNew] = SequenceDic.try_emplace(object.InstanceId(), object);
  if (isNew) return &sequence->second;
  LogWarning(object.Name() + " still has a sequence");
  return nullptr;
}

}  // namespace Tessera
