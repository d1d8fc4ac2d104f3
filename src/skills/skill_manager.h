// The systems of skills: casting, hits, and the player's skills and presets.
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
