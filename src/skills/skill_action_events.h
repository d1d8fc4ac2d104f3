// What must happen when a cast is cancelled, stopped or over, registered by whoever began it. Whatever holds
// a unit up for a while puts its undoing here, so that a change of stage can end it at any moment.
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
  // The actions of the key; nullptr when there never were any.
  EventList<>* Find(PlayerEntity& entity, std::string_view skillKey) const;

  Registry registry_;
};

class SkillActionOnceEventSystem : public SkillActionEventSystem {
 public:
  void OnStartAndClear(PlayerEntity& entity, std::string_view skillKey);

 protected:
  using SkillActionEventSystem::SkillActionEventSystem;
};

// The cast was refused: its slot is ready again.
struct SkillActionCancelEventSystem : SkillActionOnceEventSystem {
  SkillActionCancelEventSystem()
      : SkillActionOnceEventSystem(&PlayerSkillComponent::SkillActionCancelEventDic) {}
};

// The last hit is done: the cool-down begins.
struct SkillActionCompleteEventSystem : SkillActionOnceEventSystem {
  SkillActionCompleteEventSystem()
      : SkillActionOnceEventSystem(&PlayerSkillComponent::SkillActionCompleteEventDic) {}
};

// The unit has finished its movement and is free again; hits may still follow.
struct SkillAnimationCompleteEventSystem : SkillActionOnceEventSystem {
  SkillAnimationCompleteEventSystem()
      : SkillActionOnceEventSystem(&PlayerSkillComponent::SkillAnimationCompleteEventDic) {}
};

// The stage changes or the unit leaves the world.
class SkillActionStopEventSystem : public SkillActionEventSystem {
 public:
  SkillActionStopEventSystem() : SkillActionEventSystem(&PlayerSkillComponent::SkillActionStopEventDic) {}
  void OnAllStopStartAndClear(PlayerEntity& entity);
  void OnAllStopStartAndClear();  // for every unit in the world's object list
};

}  // namespace Tessera
