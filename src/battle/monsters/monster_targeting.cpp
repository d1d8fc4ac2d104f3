#include "battle/monsters/monster_targeting.h"

#include <algorithm>
#include <cmath>

#include "battle/monsters/monster_entity.h"
#include "battle/units/unit_targeting.h"
#include "core/data/setting_sto.h"
#include "core/effects/object_entity.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

namespace {

constexpr double kReach = 1;
constexpr Vec2 kWander{3, 2};
constexpr Vec2 kCrowd{1, 1.2};  // how far those who come to one enemy stand apart

Vec2 WithinField(Vec2 place) {
  return {std::clamp(place.x, SettingSTO::MonsterSpawnBoxStartX, SettingSTO::MonsterSpawnBoxEndX),
          std::clamp(place.y, SettingSTO::MonsterSpawnBoxStartY, SettingSTO::MonsterSpawnBoxEndY)};
}

// The first of the nearest; nullptr when there is none.
ObjectEntity* NearestEnemy(const MonsterEntity& monster) {
  const Vec2 at = monster.Object().WorldPosition();
  ObjectEntity* nearest = nullptr;
  double nearestDistance = 0;
  for (ObjectEntity* other : WorldManager::GetInstance().ObjectEntList) {
    if (other->TeamNumber == monster.ObjectEnt->TeamNumber) continue;
    const double distance = Distance(at, other->Object().WorldPosition());
    if (nearest && distance >= nearestDistance) continue;
    nearest = other;
    nearestDistance = distance;
  }
  return nearest;
}

// Where the monster stands face to face with the enemy, on its own side.
Vec2 PlaceFacing(const ObjectEntity& enemy, const MonsterEntity& monster) {
  const double ownHalf = monster.Collider->WorldBounds().half.x;
  return WithinField(PlaceBeside(enemy, monster.Object().WorldPosition(), ownHalf));
}

}  // namespace

void MonsterTargetingSystem::OnSetTargetKindType(MonsterEntity& monster, MonsterTargetKindEnum kind) {
  monster.TargetKindType = kind;
}

void MonsterTargetingSystem::OnTargetingClear(MonsterEntity& monster) {
  monster.TargetingCom = {};
}

bool MonsterTargetingSystem::IsArrivedTargetPosition(const MonsterEntity& monster) const {
  const MonsterTargetingComponent& targeting = monster.TargetingCom;
  return targeting.IsTargetPosition &&
         Distance(monster.Object().WorldPosition(), targeting.TargetPosition) < kReach;
}

void MonsterTargetFindSystem::OnSetAround(MonsterEntity& monster) {
  const Vec2 at = monster.Object().WorldPosition();
  const Vec2 lowest = WithinField(at - kWander), highest = WithinField(at + kWander);
  const double x = Chance().Between(lowest.x, highest.x);
  monster.TargetingCom.TargetPosition = {x, Chance().Between(lowest.y, highest.y)};
  monster.TargetingCom.IsTargetPosition = true;
}

void MonsterTargetObjectFindSystem::OnSetTargetObjectPosition(MonsterEntity& monster) {
  const ObjectEntity* enemy = NearestEnemy(monster);
  monster.TargetingCom.IsTargetPosition = enemy;
  if (!enemy) return;
  const double x = Chance().Between(-kCrowd.x, kCrowd.x);
  monster.TargetingCom.TargetPosition =
      WithinField(PlaceFacing(*enemy, monster) + Vec2{x, Chance().Between(-kCrowd.y, kCrowd.y)});
}

bool MonsterObjectTargetingSystem::OnFindTarget(MonsterEntity& monster) {
  ObjectEntity* enemy = NearestEnemy(monster);
  monster.TargetingCom.TargetObjectEnt = enemy;
  return enemy;
}

Vec2 MonsterObjectTargetingSystem::GetTargetPosition(const MonsterEntity& monster) const {
  const ObjectEntity* enemy = monster.TargetingCom.TargetObjectEnt.Get();
  return enemy ? PlaceFacing(*enemy, monster) : monster.Object().WorldPosition();
}

bool MonsterObjectTargetingSystem::IsArrivedToObject(const MonsterEntity& monster) const {
  return Distance(monster.Object().WorldPosition(), GetTargetPosition(monster)) < kReach;
}

void MonsterFlipSystem::OnCheckDirection(MonsterEntity& monster, Vec2 direction) {
  monster.IsFlip = direction.x > 0;
  const Vec2 scale = monster.BodyTransform->Scale();
  monster.BodyTransform->SetScale({monster.IsFlip ? -std::abs(scale.x) : std::abs(scale.x), scale.y});
}

}  // namespace Tessera
