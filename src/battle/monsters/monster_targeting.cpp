#include "battle/monsters/monster_targeting.h"

#include <algorithm>
#include <cmath>

#include "battle/effects/object_entity.h"
#include "battle/monsters/boss_entrance.h"
#include "battle/monsters/hero_room.h"
#include "battle/monsters/monster_entity.h"
#include "battle/units/unit_targeting.h"
#include "core/data/setting_sto.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

namespace {

constexpr double kReach = 1;
constexpr double kSwordLength = .7;
constexpr Vec2 kWander{3, 2};
// Those who come to one enemy spread on both sides of it, each where most room is left.
constexpr Vec2 kCrowd{3.5, 2.6};
constexpr int kPlacesTried = 12;
constexpr double kToMiddle = .3;  // or a long fight ends at the edge of the field
constexpr double kCovered = 50;   // where he would hide the hero he goes only when there is no other place
constexpr double kBreadth = 1.8;  // pictures need more room beside than behind each other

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

// Where the monster stands face to face with the enemy, on the side of who stands at `from`.
Vec2 PlaceFacing(const ObjectEntity& enemy, const MonsterEntity& monster, Vec2 from, double gap = 0) {
  return WithinField(PlaceBeside(enemy, from, monster.Collider->WorldBounds().half.x + gap));
}

}  // namespace

double RoomAt(Vec2 place, const MonsterEntity& monster) {
  double room = kReach * 100;
  for (const ObjectEntity* object : WorldManager::GetInstance().ObjectEntList) {
    const MonsterEntity* other = object->MonsterEnt.Get();
    if (!other || other == &monster) continue;
    const MonsterTargetingComponent& way = other->TargetingCom;
    const Vec2 taken = way.IsTargetPosition ? way.TargetPosition : object->Object().WorldPosition();
    room = std::min(room, Vec2{(taken.x - place.x) / kBreadth, taken.y - place.y}.Length());
  }
  return room;
}

Vec2 PlaceInView(const MonsterEntity& monster, Vec2 place) {
  if (monster.IsBoss && monster.MonsterBodySpriteRenderer) {
    const double farthest = FarthestInView(monster, place.y);
    return WithinField({std::clamp(place.x, -farthest, farthest), place.y});
  }
  constexpr double kPictureShare = 1.8, kMargin = 1.3;  // of the body; beside the field
  const double farthest = SettingSTO::MonsterSpawnBoxEndX -
                          std::max(0., monster.Collider->WorldBounds().half.x * kPictureShare - kMargin);
  return WithinField({std::clamp(place.x, -farthest, farthest), place.y});
}

void MonsterTargetingSystem::OnTargetingClear(MonsterEntity& monster) {
  monster.TargetingCom = {};
}

bool MonsterTargetingSystem::IsArrivedTargetPosition(const MonsterEntity& monster) {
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
  ObjectEntity* enemy = NearestEnemy(monster);
  monster.TargetingCom = {enemy, {}, enemy != nullptr};
  if (!enemy) return;
  const Vec2 at = monster.Object().WorldPosition(), centre = enemy->Object().WorldPosition();
  double mostRoom = -kReach * 100;
  for (int i = 0; i < kPlacesTried; ++i) {
    const Vec2 from = i % 2 == 0 ? at : centre * 2 - at;
    Vec2 place = PlaceFacing(*enemy, monster, from, Chance().Between(0, kCrowd.x));
    place = PlaceInView(monster, {place.x, place.y + Chance().Between(-kCrowd.y, kCrowd.y)});
    const double room =
        RoomAt(place, monster) - kToMiddle * std::abs(place.x) - (IsOverHero(place) ? kCovered : 0);
    if (room <= mostRoom) continue;
    mostRoom = room;
    monster.TargetingCom.TargetPosition = place;
  }
}

bool MonsterObjectTargetingSystem::OnFindTarget(MonsterEntity& monster) {
  ObjectEntity* enemy = NearestEnemy(monster);
  monster.TargetingCom.TargetObjectEnt = enemy;
  return enemy;
}

Vec2 MonsterObjectTargetingSystem::GetTargetPosition(const MonsterEntity& monster) {
  const ObjectEntity* enemy = monster.TargetingCom.TargetObjectEnt.Get();
  const Vec2 at = monster.Object().WorldPosition();
  return enemy ? PlaceFacing(*enemy, monster, at, kSwordLength) : at;
}

bool MonsterObjectTargetingSystem::IsArrivedToObject(const MonsterEntity& monster) {
  return Distance(monster.Object().WorldPosition(), GetTargetPosition(monster)) < kReach;
}

void MonsterFlipSystem::OnCheckDirection(MonsterEntity& monster, Vec2 direction) {
  monster.IsFlip = direction.x > 0;
  const Vec2 scale = monster.BodyTransform->Scale();
  monster.BodyTransform->SetScale({monster.IsFlip ? -std::abs(scale.x) : std::abs(scale.x), scale.y});
}

}  // namespace Tessera
