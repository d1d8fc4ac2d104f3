// Actions to run when a cast is cancelled, stopped or complete, registered by the code that starts it.
// Every attack and cast registers its cleanup as a stop action, so that a change of stage can end it at any
// moment.
#pragma once

#include <string_view>

#include "engine/action.h"
#include "skills/player_skill_component.h"

namespace Tessera {

class PlayerEntity;

class SkillActionEventSystem {
 public:
  void OnAddEvent(PlayerEntity& entity, std::string_view skillKey, Action action);
  void OnClear(PlayerEntity& entity, std::string_view skillKey);

 protected:
  using Registry = SkillActionDic PlayerSkillComponent::*;
  explicit SkillActionEventSystem(Registry registry) : registry_(registry) {}
  // Returns the actions of the key, or nullptr if none were ever added.
  EventList<>* Find(PlayerEntity& entity, std::string_view skillKey) const;

  Registry registry_;
};

class SkillActionOnceEventSystem : public SkillActionEventSystem {
 public:
  void OnStartAndClear(PlayerEntity& entity, std::string_view skillKey);

 protected:
  using SkillActionEventSystem::SkillActionEventSystem;
};

// Runs when a cast is cancelled, for example because there is no target. The skill is then ready again.
struct SkillActionCancelEventSystem : SkillActionOnceEventSystem {
  SkillActionCancelEventSystem()
      : SkillActionOnceEventSystem(&PlayerSkillComponent::SkillActionCancelEventDic) {}
};

// Runs after the last hit, when the cool-down begins.
struct SkillActionCompleteEventSystem : SkillActionOnceEventSystem {
  SkillActionCompleteEventSystem()
      : SkillActionOnceEventSystem(&PlayerSkillComponent::SkillActionCompleteEventDic) {}
};

// Runs when the caster has finished its movement and is free again. Hits may still follow.
struct SkillAnimationCompleteEventSystem : SkillActionOnceEventSystem {
  SkillAnimationCompleteEventSystem()
      : SkillActionOnceEventSystem(&PlayerSkillComponent::SkillAnimationCompleteEventDic) {}
};

// Runs when a phase of the stage ends, the stage changes or the unit leaves the world.
class SkillActionStopEventSystem : public SkillActionEventSystem {
 public:
  SkillActionStopEventSystem() : SkillActionEventSystem(&PlayerSkillComponent::SkillActionStopEventDic) {}
  void OnAllStopStartAndClear(PlayerEntity& entity);
  void OnAllStopStartAndClear();  // for every unit in the world's object list
};

}  // namespace Tessera
