#include "battle/show/room.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "battle/effects/object_entity.h"
#include "battle/monsters/boss_entrance.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_targeting.h"
#include "battle/show/fight_look.h"
#include "battle/show/figures.h"
#include "battle/units/player_entity.h"
#include "core/data/setting_sto.h"
#include "core/managers/get_data_real_time.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "engine/view/renderers.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

namespace {

using namespace FightLook;

// From the hero to there; nothing while he isn't to be seen.
bool IsWithin(const HeroRoom& room, Vec2 place, Vec2& fromHero) {
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  if (!hero || !hero->Object().IsActive()) return false;
  fromHero = place - hero->Object().WorldPosition();
  return std::abs(fromHero.x) < room.beside && fromHero.y > -room.below && fromHero.y < room.above;
}

// Who has no picture of its own is drawn like the hero.
bool IsPerson(const Figure& figure) {
  return !figure.monster || !figure.monster->MonsterBodySpriteRenderer;
}

bool IsRival(const ObjectEntity& character) {
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  return hero && character.TeamNumber != hero->ObjectEnt->TeamNumber;
}

void Approach(double& aside, double wanted, double seconds) {
  aside += (wanted - aside) * std::min(1., seconds * kAsideSpeed);
  if (std::abs(aside) < .001) aside = 0;
}

// How far aside a partner is seen, so that he and those before him in the list don't hide each other.
double WayFromPartners(const PlayerEntity& partner) {
  struct Taken {
    double x, room;
  };
  std::vector<Taken> taken;
  const Vec2 own = partner.Object().WorldPosition();
  std::vector<double> places{own.x};
  for (const PlayerEntity* other : WorldManager::GetInstance().PartnerPlayerEntList) {
    if (other == &partner) break;
    const Vec2 at = other->Object().WorldPosition() + other->SortingGroupCom->Aside;
    const double up = (at.y - own.y) / kPartnerRoom.y;
    if (std::abs(up) >= 1) continue;
    const double room = kPartnerRoom.x * std::sqrt(1 - up * up);
    taken.push_back({at.x, room});
    places.insert(places.end(), {at.x - room, at.x + room});
  }
  std::erase_if(places, [&taken](double x) {
    const auto isTaken = [x](const Taken& other) { return std::abs(x - other.x) < other.room - .001; };
    return std::abs(x) > kFarthest || std::ranges::any_of(taken, isTaken);
  });
  // From halfway to where he is seen already: he doesn't change sides with each step.
  const double from = own.x + partner.SortingGroupCom->Aside.x / 2;
  const auto nearest = std::ranges::min_element(places, {}, [from](double x) { return std::abs(x - from); });
  return nearest == places.end() ? 0 : *nearest - own.x;
}

// The partner's picture faces a person from the far side, wherever the fight has him. Before a beast it
// leaves the others room.
void StandAcross(PlayerEntity& partner, double seconds) {
  const WorldManager& world = WorldManager::GetInstance();
  const ObjectEntity* target = partner.PlayerTargetingCom.TargetObjectEnt.Get();
  const Figure boss = target ? Figure::Of(*target) : Figure();
  Vec2 wanted;
  double look = partner.IsFlip ? -1 : 1;
  if (boss.isBoss && partner.AvatarStatusType != AvatarStatusEnum::Move) {
    const auto& partners = world.PartnerPlayerEntList;
    const size_t number = size_t(std::ranges::find(partners, &partner) - partners.begin());
    const Vec2 own = partner.Object().WorldPosition();
    Vec2 place = own + kPartnersApart[number % std::size(kPartnersApart)];
    if (IsPerson(boss)) {
      const Vec2 seat = kPartnerPlaces[number % std::size(kPartnerPlaces)], at = boss.Place();
      look = at.x < world.PlayerEnt->Object().WorldPosition().x ? -1 : 1;
      place = {at.x + look * (kPersonPicture * boss.Height() + seat.x), at.y + seat.y};
    }
    wanted = Vec2{std::clamp(place.x, -kFarthest, kFarthest), place.y} - own;
  } else {
    wanted.x = WayFromPartners(partner);
  }
  Approach(partner.SortingGroupCom->Aside.x, wanted.x, seconds);
  Approach(partner.SortingGroupCom->Aside.y, wanted.y, seconds);
  const Vec2 scale = partner.PlayerBody->Scale();
  if (scale.x * look < 0) partner.PlayerBody->SetScale({-scale.x, scale.y});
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

void RoomForHero::OnUpdate(double seconds) {
  if (GetDataRealTime::IsPowerSaveMode) return;
  const ObjectEntity& entity = *Object().Get<ObjectEntity>();
  const Figure figure = Figure::Of(entity);
  if (!figure.monster && !IsRival(entity)) {  // friends have places of their own
    if (!entity.PartnerKey.empty()) StandAcross(*entity.PlayerEnt, seconds);
    return;
  }
  double& aside = figure.group->Aside.x;
  const Vec2 at = Object().WorldPosition();
  const bool isGreat = figure.isBoss && figure.monster->MonsterBodySpriteRenderer;
  const double needed = kNearestPicture + (isGreat ? kBossPicture * BossReach(*figure.monster, at.y, true)
                                           : IsPerson(figure) ? kPersonPicture * figure.Height()
                                                              : kPicture * figure.HalfWidth());
  double wanted = 0;
  Vec2 fromHero;
  if (IsWithin({needed, kPictureRoom.below, kPictureRoom.above}, at, fromHero)) {
    // It stays on its side while it crosses behind him.
    const double side = aside != 0 ? aside : fromHero.x;
    const double x = at.x + (side < 0 ? -needed : needed) - fromHero.x;
    const double seen = kHalfView - (needed - kNearestPicture);
    wanted = (figure.monster ? PlaceInView(*figure.monster, {x, at.y}).x : std::clamp(x, -seen, seen)) - at.x;
  }
  Approach(aside, wanted, seconds);
}

}  // namespace Tessera
