#include "battle/monsters/monster_targeting.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/picture_placement.h"
#include "battle/world_manager.h"
#include "core/data/setting_sto.h"
#include "engine/random.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

constexpr double kReach = 1;
constexpr Vec2 kWander{3, 2};

Vec2 WithinField(Vec2 place) {
  return {std::clamp(place.x, SettingSTO::MonsterSpawnBoxStartX, SettingSTO::MonsterSpawnBoxEndX),
          std::clamp(place.y, SettingSTO::MonsterSpawnBoxStartY, SettingSTO::MonsterSpawnBoxEndY)};
}

// Returns the nearest enemy, or nullptr if there is none. Partners don't count.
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

}  // namespace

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
  const ObjectEntity* enemy = NearestEnemy(monster);
  monster.TargetingCom.IsTargetPosition = enemy;
  if (enemy) monster.TargetingCom.TargetPosition = enemy->Object().WorldPosition();
}

bool MonsterObjectTargetingSystem::OnFindTarget(MonsterEntity& monster) {
  monster.TargetingCom.TargetObjectEnt = NearestEnemy(monster);
  return WorldManager::GetInstance().ObjectEntList.size() > 1;
}

bool MonsterObjectTargetingSystem::IsArrivedToObject(const MonsterEntity& monster) {
  const ObjectEntity* enemy = monster.TargetingCom.TargetObjectEnt.Get();
  return enemy && Distance(monster.Object().WorldPosition(), enemy->Object().WorldPosition()) < kReach;
}

void MonsterFlipSystem::OnCheckDirection(MonsterEntity& monster, Vec2 direction) {
  const bool isRight = direction.x > 0;
  if (std::exchange(monster.IsFlip, isRight) == isRight) return;
  monster.Object().Get<PicturePlacement>()->OnBodyTurned();
  const Vec2 scale = monster.BodyTransform->Scale();
  monster.BodyTransform->SetScale({monster.IsFlip ? -std::abs(scale.x) : std::abs(scale.x), scale.y});
}

}  // namespace Tessera
