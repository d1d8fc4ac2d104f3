// Which enemy a unit goes for, where it stops beside it and whether it can reach it from there.
#pragma once

#include "engine/scene_object.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

// The place beside a fighter, on the side of who stands at `from`, `gap` away from its body.
Vec2 PlaceBeside(const ObjectEntity& target, Vec2 from, double gap);

// Looks for the place of the nearest enemy.
class PlayerTargetFindSystem {
 public:
  void OnFindTarget(PlayerEntity& entity);
  // `wait` tells that there is nobody to go to.
  Vec2 GetMoveTargetMonsterEntityByDistance(PlayerEntity& entity, bool& wait);
};

// Looks for the nearest enemy itself.
class PlayerTargetObjectSystem {
 public:
  void OnFindTargetObject(PlayerEntity& entity);
  ObjectEntity* GetMoveTargetMonsterEntityByDistance(PlayerEntity& entity, bool& wait);
  void OnClearObjectTargeting(PlayerEntity& entity);
  bool IsObjectTargeting(const PlayerEntity& entity) const;
  // Also true when the target is gone.
  bool IsTargetDie(const PlayerEntity& entity) const;
  double GetTargetDistance(const PlayerEntity& entity) const;  // 0 without a target
};

class PlayerTargetMonsterSystem {
 public:
  // Directions of length 1, or 0 when the unit is there.
  Vec2 GetMoveObjectArriveTargetPosition(const PlayerEntity& entity) const;
  Vec2 GetObjectTargetPosition(const PlayerEntity& entity) const;
  bool IsArrivedToTargetPosition(const PlayerEntity& entity) const;
  bool IsArrivedToTargetObject(const PlayerEntity& entity) const;
  bool IsValidRangeTargetObject(const PlayerEntity& entity) const;
  // Forgets the place to go to.
  void OnClearTargeting(PlayerEntity& entity);
};

}  // namespace Tessera
