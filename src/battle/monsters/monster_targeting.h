// Chooses where a monster goes: to the nearest enemy, or to a random place nearby.
#pragma once

#include "engine/enum_names.h"
#include "engine/tracked.h"
#include "engine/vec2.h"

namespace Tessera {

class MonsterEntity;
class ObjectEntity;

// With `Around` a monster wanders, unless it is human. With all other values it looks for enemies.
NAMED_ENUM(MonsterTargetKindEnum, AroundThenPlayer, ToPlayer, Around, Stop, AroundThenRun)

struct MonsterTargetingComponent {
  Handle<ObjectEntity> TargetObjectEnt;  // the enemy that a human monster follows
  Vec2 TargetPosition;
  bool IsTargetPosition = false;
};

namespace MonsterTargetingSystem {
void OnTargetingClear(MonsterEntity& monster);
bool IsArrivedTargetPosition(const MonsterEntity& monster);
}  // namespace MonsterTargetingSystem

// Chooses a random place nearby.
namespace MonsterTargetFindSystem {
void OnSetAround(MonsterEntity& monster);
}  // namespace MonsterTargetFindSystem

// Chooses the place where the nearest enemy stands now.
namespace MonsterTargetObjectFindSystem {
void OnSetTargetObjectPosition(MonsterEntity& monster);
}  // namespace MonsterTargetObjectFindSystem

// Chooses the nearest enemy, which the monster then follows.
namespace MonsterObjectTargetingSystem {
// Returns false if the monster is the only fighter in ObjectEntList.
bool OnFindTarget(MonsterEntity& monster);
bool IsArrivedToObject(const MonsterEntity& monster);
}  // namespace MonsterObjectTargetingSystem

namespace MonsterFlipSystem {
void OnCheckDirection(MonsterEntity& monster, Vec2 direction);
}  // namespace MonsterFlipSystem

}  // namespace Tessera
