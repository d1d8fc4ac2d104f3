#include "battle/monsters/hero_room.h"

#include <cmath>

#include "battle/units/player_entity.h"
#include "core/data/setting_sto.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

namespace {

struct HeroRoom {
  double beside, below, above;
};
constexpr HeroRoom kArrivalRoom{2.3, 3, 1.6}, kStandingRoom{1.5, 2.6, .5};
constexpr double kNearestArrival = 2.4, kFarthestArrival = 5;

// From the hero to there; nothing while he isn't to be seen.
bool IsWithin(const HeroRoom& room, Vec2 place, Vec2& fromHero) {
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  if (!hero || !hero->Object().IsActive()) return false;
  fromHero = place - hero->Object().WorldPosition();
  return std::abs(fromHero.x) < room.beside && fromHero.y > -room.below && fromHero.y < room.above;
}

}  // namespace

Vec2 ArrivalBeside(Vec2 place) {
  Vec2 fromHero;
  if (!IsWithin(kArrivalRoom, place, fromHero)) return place;
  const double hero = place.x - fromHero.x, way = Chance().Between(kNearestArrival, kFarthestArrival);
  const double side = fromHero.x < 0 ? -1 : 1, x = hero + side * way;
  const bool isOutside = x < SettingSTO::MonsterSpawnBoxStartX || x > SettingSTO::MonsterSpawnBoxEndX;
  return {isOutside ? hero - side * way : x, place.y};
}

bool IsOverHero(Vec2 place) {
  Vec2 fromHero;
  return IsWithin(kStandingRoom, place, fromHero);
}

}  // namespace Tessera
