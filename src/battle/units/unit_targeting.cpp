#include "battle/units/unit_targeting.h"

#include <cmath>

#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/world_manager.h"
#include "core/data/setting_sto.h"
#include "engine/physics.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

constexpr double kSightRange = 100;
constexpr double kReach = 1.5;         // distance within which a unit has arrived and can attack
constexpr double kArrivedHeight = .2;  // maximum vertical distance on arrival
constexpr double kStrikeHeight = .4;   // maximum vertical distance for an attack
constexpr double kGap = .5;            // gap between the target's body and the place that the unit walks to
constexpr double kNoDistance = 1e-5;
constexpr double kBeyondField = 1;  // a unit at the edge of the field is in reach of places this far outside

Vec2 DirectionTo(Vec2 from, Vec2 to) {
  const double distance = Distance(from, to);
  return distance <= kNoDistance ? Vec2() : (to - from) * (1 / distance);
}

// nullptr counts as dead, and so does everything that isn't a fighter.
bool IsDead(const ObjectEntity* object) {
  if (!object) return true;
  if (const PlayerEntity* player = object->PlayerEnt.Get())
    return player->AvatarStatusType == AvatarStatusEnum::Die;
  if (const MonsterEntity* monster = object->MonsterEnt.Get())
    return monster->AvatarStatusType == AvatarStatusEnum::Die;
  return true;
}

const Collider* BodyOf(const ObjectEntity& object) {
  if (const PlayerEntity* player = object.PlayerEnt.Get()) return player->Collider;
  if (const MonsterEntity* monster = object.MonsterEnt.Get()) return monster->Collider;
  return nullptr;
}

// Returns the place beside `target`, `gap` away from its body, on the side of `from`. If there is room only
// on the other side of a wide target, returns the place there: otherwise the hero would walk against the wall
// at the field's edge forever.
Vec2 PlaceBeside(const ObjectEntity& target, Vec2 from, double gap) {
  const Vec2 at = target.Object().WorldPosition();
  const Collider* body = BodyOf(target);
  if (!body) return at;
  const Bounds bounds = body->WorldBounds();
  const double way = (at.x > from.x ? -1 : 1) * (bounds.half.x + gap);
  const auto isInReach = [](double x) {
    return x > SettingSTO::MonsterSpawnBoxStartX - kBeyondField &&
           x < SettingSTO::MonsterSpawnBoxEndX + kBeyondField;
  };
  const double here = bounds.centre.x + way, across = bounds.centre.x - way;
  return {isInReach(here) || !isInReach(across) ? here : across, at.y};
}

// Returns whether the unit is in reach of the place `gap` away from its target's body, and at most `height`
// above or below the target.
bool IsBesideTarget(const PlayerEntity& entity, double gap, double height) {
  const ObjectEntity* target = entity.PlayerTargetingCom.TargetObjectEnt.Get();
  const Vec2 unit = entity.Object().WorldPosition();
  return target && std::abs(target->Object().WorldPosition().y - unit.y) <= height &&
         Distance(unit, PlaceBeside(*target, unit, gap)) < kReach;
}

// Returns the nearest living enemy, or nullptr if there is none. If several are equally near, returns the one
// that was added first. Removes dead enemies from the world's list.
ObjectEntity* NearestEnemy(const PlayerEntity& entity) {
  std::vector<ObjectEntity*>& objects = WorldManager::GetInstance().ObjectEntList;
  const Vec2 unit = entity.Object().WorldPosition();
  ObjectEntity* nearest = nullptr;
  double nearestDistance = kSightRange;
  for (size_t i = 0; i < objects.size(); ++i) {
    ObjectEntity* other = objects[i];
    if (other == entity.ObjectEnt || other->ObjectEntityType == ObjectEntityEnum::Npc ||
        other->TeamNumber == entity.ObjectEnt->TeamNumber)
      continue;
    if (IsDead(other)) {
      objects.erase(objects.begin() + long(i--));
      continue;
    }
    const double distance = Distance(unit, other->Object().WorldPosition());
    if (distance >= nearestDistance) continue;
    nearest = other;
    nearestDistance = distance;
  }
  return nearest;
}

}  // namespace

bool IsHelper(const PlayerEntity& entity) {
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  return hero && &entity != hero && entity.ObjectEnt->TeamNumber == hero->ObjectEnt->TeamNumber;
}

void PlayerTargetFindSystem::OnFindTarget(PlayerEntity& entity) {
  bool wait = false;
  entity.PlayerTargetingCom.MoveTargetPosition = GetMoveTargetMonsterEntityByDistance(entity, wait);
  if (wait) return PlayerBehaviorAnimationSystem::OnWait(entity);
  entity.PlayerTargetingCom.IsTargeting = true;
  PlayerBehaviorAnimationSystem::OnMove(entity);
}

Vec2 PlayerTargetFindSystem::GetMoveTargetMonsterEntityByDistance(PlayerEntity& entity, bool& wait) {
  const std::vector<ObjectEntity*>& objects = WorldManager::GetInstance().ObjectEntList;
  wait = objects.size() < 2;
  if (wait) return {};
  const ObjectEntity* nearest = NearestEnemy(entity);
  if (!nearest && !objects.empty()) nearest = objects.front();
  return nearest ? nearest->Object().WorldPosition() : Vec2();
}

void PlayerTargetObjectSystem::OnFindTargetObject(PlayerEntity& entity) {
  bool wait = false;
  PlayerTargetingComponent& targeting = entity.PlayerTargetingCom;
  targeting.TargetObjectEnt = GetMoveTargetMonsterEntityByDistance(entity, wait);
  targeting.IsObjectTargeting = !wait;
  wait ? PlayerBehaviorAnimationSystem::OnWait(entity) : PlayerBehaviorAnimationSystem::OnMove(entity);
}

ObjectEntity* PlayerTargetObjectSystem::GetMoveTargetMonsterEntityByDistance(PlayerEntity& entity,
                                                                             bool& wait) {
  ObjectEntity* nearest = NearestEnemy(entity);
  wait = !nearest;
  return nearest;
}

void PlayerTargetObjectSystem::OnClearObjectTargeting(PlayerEntity& entity) {
  entity.PlayerTargetingCom.IsObjectTargeting = false;
  entity.PlayerTargetingCom.TargetObjectEnt = {};
}

bool PlayerTargetObjectSystem::IsTargetDie(const PlayerEntity& entity) {
  return IsDead(entity.PlayerTargetingCom.TargetObjectEnt.Get());
}

double PlayerTargetObjectSystem::GetTargetDistance(const PlayerEntity& entity) {
  const ObjectEntity* target = entity.PlayerTargetingCom.TargetObjectEnt.Get();
  return target ? Distance(entity.Object().WorldPosition(), target->Object().WorldPosition()) : 0;
}

Vec2 PlayerTargetMonsterSystem::GetMoveObjectArriveTargetPosition(const PlayerEntity& entity) {
  return DirectionTo(entity.Object().WorldPosition(), entity.PlayerTargetingCom.MoveTargetPosition);
}

Vec2 PlayerTargetMonsterSystem::GetObjectTargetPosition(const PlayerEntity& entity) {
  const ObjectEntity* target = entity.PlayerTargetingCom.TargetObjectEnt.Get();
  if (!target) return {};
  const Vec2 unit = entity.Object().WorldPosition();
  Vec2 direction = DirectionTo(unit, PlaceBeside(*target, unit, kGap));
  // If the unit would hardly move along one axis, it moves ten times as fast along that axis. The length of
  // the direction stays about 1.
  if (std::abs(direction.x) < .01) direction.x *= 10;
  if (std::abs(direction.y) < .01) direction.y *= 10;
  return direction;
}

bool PlayerTargetMonsterSystem::IsArrivedToTargetPosition(const PlayerEntity& entity) {
  const Vec2 unit = entity.Object().WorldPosition(), goal = entity.PlayerTargetingCom.MoveTargetPosition;
  return std::abs(goal.y - unit.y) <= kArrivedHeight && Distance(unit, goal) < kReach;
}

bool PlayerTargetMonsterSystem::IsArrivedToTargetObject(const PlayerEntity& entity) {
  return IsBesideTarget(entity, kGap, kArrivedHeight);
}

bool PlayerTargetMonsterSystem::IsValidRangeTargetObject(const PlayerEntity& entity) {
  return IsBesideTarget(entity, 0, kStrikeHeight);
}

void PlayerTargetMonsterSystem::OnClearTargeting(PlayerEntity& entity) {
  entity.PlayerTargetingCom.IsTargeting = false;
}

}  // namespace Tessera
