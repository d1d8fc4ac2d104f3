// Where a monster goes: to the nearest enemy, or anywhere near by.
#pragma once

#include "engine/enum_names.h"
#include "engine/tracked.h"
#include "engine/vec2.h"

namespace Tessera {

class MonsterEntity;
class ObjectEntity;

// Only `Around` makes a difference: such monsters wander, all others look for enemies.
NAMED_ENUM(MonsterTargetKindEnum, AroundThenPlayer, ToPlayer, Around, Stop, AroundThenRun)

struct MonsterTargetingComponent {
  Handle<ObjectEntity> TargetObjectEnt;  // the enemy that a human one follows
  Vec2 TargetPosition;
  bool IsTargetPosition = false;
};

namespace MonsterTargetingSystem {
void OnTargetingClear(MonsterEntity& monster);
bool IsArrivedTargetPosition(const MonsterEntity& monster);
}  // namespace MonsterTargetingSystem

// Chooses a place near by.
namespace MonsterTargetFindSystem {
void OnSetAround(MonsterEntity& monster);
}  // namespace MonsterTargetFindSystem

// Chooses the place where the nearest enemy stands now.
namespace MonsterTargetObjectFindSystem {
void OnSetTargetObjectPosition(MonsterEntity& monster);
}  // namespace MonsterTargetObjectFindSystem

// Follows the nearest enemy itself.
namespace MonsterObjectTargetingSystem {
// False when the monster is alone in the world.
bool OnFindTarget(MonsterEntity& monster);
bool IsArrivedToObject(const MonsterEntity& monster);
}  // namespace MonsterObjectTargetingSystem

namespace MonsterFlipSystem {
void OnCheckDirection(MonsterEntity& monster, Vec2 direction);
}  // namespace MonsterFlipSystem

}  // namespace Tessera
