// Chooses the enemy that a unit attacks and the place beside it, and checks whether the enemy is in reach.
#pragma once

#include "engine/vec2.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

// Returns whether the unit fights beside the hero. Its effects and sounds are then less prominent than his.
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
// The first two return the direction to the goal, with a length of about 1, or {0, 0} if the unit is there.
// GetObjectTargetPosition also returns {0, 0} if the unit has no target.
Vec2 GetMoveObjectArriveTargetPosition(const PlayerEntity& entity);
Vec2 GetObjectTargetPosition(const PlayerEntity& entity);
bool IsArrivedToTargetPosition(const PlayerEntity& entity);
bool IsArrivedToTargetObject(const PlayerEntity& entity);
bool IsValidRangeTargetObject(const PlayerEntity& entity);
// Clears the place to go to.
void OnClearTargeting(PlayerEntity& entity);
}  // namespace PlayerTargetMonsterSystem

}  // namespace Tessera
