// The states of units in a battle, and the tiers of hits.
#pragma once

#include "engine/enum_names.h"

namespace Tessera {

// The state of a character, monster or follower.
NAMED_ENUM(AvatarStatusEnum, None, Idle, Move, Find, FindObject, SkillPlay, Attack, Hit, KnockBack, Die,
           CustomMove, AttackDelay, Teleport, Waiting, Stun)

NAMED_ENUM(RigAnimationEnum, Idle, Attack, Skill, Run, Die, Stun)

// The tier of a hit, for basic attacks and for skills.
NAMED_ENUM(AttackTypeEnum, None, Normal, Critical, SuperCritical, HyperCritical, NormalSkill, CriticalSkill,
           SuperCriticalSkill, HyperCriticalSkill)

}  // namespace Tessera
