// Registers and runs the actions for the moments when a cast is complete, cancelled or stopped, or when its
// animation ends.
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
