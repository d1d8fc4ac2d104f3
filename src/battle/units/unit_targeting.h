// Which enemy a unit goes for, where it stops beside it and whether it can reach it from there.
#pragma once

#include "engine/vec2.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

// Fights beside the hero, and is shown and heard less than him.
bool IsHelper(const PlayerEntity& entity);

// Looks for the place of the nearest enemy.
namespace PlayerTargetFindSystem {
void OnFindTarget(PlayerEntity& entity);
// `wait` tells that there is nobody to go to.
Vec2 GetMoveTargetMonsterEntityByDistance(PlayerEntity& entity, bool& wait);
}  // namespace PlayerTargetFindSystem

// Looks for the nearest enemy itself.
namespace PlayerTargetObjectSystem {
void OnFindTargetObject(PlayerEntity& entity);
ObjectEntity* GetMoveTargetMonsterEntityByDistance(PlayerEntity& entity, bool& wait);
void OnClearObjectTargeting(PlayerEntity& entity);
// Also true when the target is gone.
bool IsTargetDie(const PlayerEntity& entity);
double GetTargetDistance(const PlayerEntity& entity);  // 0 without a target
}  // namespace PlayerTargetObjectSystem

namespace PlayerTargetMonsterSystem {
// Directions of length 1, or 0 when the unit is there.
Vec2 GetMoveObjectArriveTargetPosition(const PlayerEntity& entity);
Vec2 GetObjectTargetPosition(const PlayerEntity& entity);
bool IsArrivedToTargetPosition(const PlayerEntity& entity);
bool IsArrivedToTargetObject(const PlayerEntity& entity);
bool IsValidRangeTargetObject(const PlayerEntity& entity);
// Forgets the place to go to.
void OnClearTargeting(PlayerEntity& entity);
}  // namespace PlayerTargetMonsterSystem

}  // namespace Tessera
