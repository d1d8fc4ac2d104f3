// What waits for a unit's cast to be complete, cancelled or stopped, or for its animation to end.
#pragma once

#include "core/managers/singleton.h"
#include "skills/skill_action_events.h"

namespace Tessera {

class SkillManager : public Singleton<SkillManager> {
 public:
  SkillActionCompleteEventSystem ActionCompleteEventSys;
  SkillActionCancelEventSystem ActionCancelEventSys;
  SkillActionStopEventSystem ActionStopEventSys;
  SkillAnimationCompleteEventSystem AnimationCompleteEventSys;
};

}  // namespace Tessera
