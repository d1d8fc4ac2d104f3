// Chooses the enemy that a unit attacks and the place beside it, and checks whether the enemy is in reach.
#pragma once

#include "engine/vec2.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

// Returns whether the unit fights beside the hero. Such a unit's effects and sounds are less prominent than
// the hero's.
bool IsHelper(const PlayerEntity& entity);

// Lets a unit go to the place where the nearest enemy is now.
namespace PlayerTargetFindSystem {
void OnFindTarget(PlayerEntity& entity);
// Sets `wait` if ObjectEntList has fewer than two fighters. If there is no enemy, returns the place of the
// first fighter in this list.
Vec2 GetMoveTargetMonsterEntityByDistance(PlayerEntity& entity, bool& wait);
}  // namespace PlayerTargetFindSystem

// Lets a unit follow the nearest enemy.
namespace PlayerTargetObjectSystem {
void OnFindTargetObject(PlayerEntity& entity);
ObjectEntity* GetMoveTargetMonsterEntityByDistance(PlayerEntity& entity, bool& wait);
void OnClearObjectTargeting(PlayerEntity& entity);
// Also returns true if there is no target.
bool IsTargetDie(const PlayerEntity& entity);
double GetTargetDistance(const PlayerEntity& entity);  // 0 without a target
}  // namespace PlayerTargetObjectSystem

namespace PlayerTargetMonsterSystem {
// Returns the direction to MoveTargetPosition, with a length of 1, or {0, 0} if the unit is there.
Vec2 GetMoveObjectArriveTargetPosition(const PlayerEntity& entity);
// Returns the direction to the place beside the target, with a length of about 1. Returns {0, 0} if the unit
// is there or has no target.
Vec2 GetObjectTargetPosition(const PlayerEntity& entity);
bool IsArrivedToTargetPosition(const PlayerEntity& entity);
bool IsArrivedToTargetObject(const PlayerEntity& entity);
bool IsValidRangeTargetObject(const PlayerEntity& entity);
// Clears the fixed place that the unit goes to, but not its target.
void OnClearTargeting(PlayerEntity& entity);
}  // namespace PlayerTargetMonsterSystem

}  // namespace Tessera
