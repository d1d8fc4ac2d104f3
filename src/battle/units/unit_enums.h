// What units of the battle are doing, and how hard a blow hits.
#pragma once

#include "engine/enum_names.h"

namespace Tessera {

// What player-like units, monsters and townspeople are doing.
NAMED_ENUM(AvatarStatusEnum, None, Idle, Move, Find, FindObject, SkillPlay, Attack, Hit, KnockBack, Die,
           CustomMove, AttackDelay, Teleport, Waiting, Stun)

// The last animation that a figure of parts was asked for.
NAMED_ENUM(RigAnimationEnum, Idle, Attack, Skill, Run, Die, Stun)

// The tier of a hit, of the basic attack and of skills.
NAMED_ENUM(AttackTypeEnum, None, Normal, Critical, SuperCritical, HyperCritical, NormalSkill, CriticalSkill,
           SuperCriticalSkill, HyperCriticalSkill)

}  // namespace Tessera
