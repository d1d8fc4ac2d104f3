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
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"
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

// A picture that has its place, or looks for one. Units of the field.
struct Seat {
  Vec2 at;                  // its feet
  double half, height;      // of the picture
  double free = kFaceFrom;  // the share of its height above which nobody may stand before it
  double air = 0;           // that it keeps around itself
  double farthest = 0;      // from the middle of the field, to be seen whole
  double stays = kStays;
  bool isFirst = false;  // it is drawn before all others,
  bool isLast = false;   // or behind them
};

// How far one of them would have to move to the side, or up or down, until both faces are free.
Vec2 Needed(const Seat& a, const Seat& b) {
  const Seat &low = a.at.y < b.at.y ? a : b, &high = a.at.y < b.at.y ? b : a;
  const double air = std::max(a.air, b.air);
  const double up =
      high.isFirst || low.isLast ? low.height : std::max(kRow, low.height - high.free * high.height);
  return {kShoulders * (a.half + b.half) + air, up + air / 2};
}

// 0 when both faces are free, 1 when one stands upon the other.
double Covered(const Seat& a, const Seat& b) {
  const Vec2 needed = Needed(a, b), way = a.at - b.at;
  return std::max(0., std::min(1 - std::abs(way.x) / needed.x, 1 - std::abs(way.y) / needed.y));
}

Seat At(Seat seat, Vec2 place) {
  seat.at = place;
  return seat;
}

Vec2 InSight(const Seat& seat, Vec2 at) {
  return {std::clamp(at.x, -seat.farthest, seat.farthest),
          std::clamp(at.y, kLowest,
                     std::clamp(GameWorldView().HighestInSight() - seat.height, kTallest, kHighest))};
}

class Seating {
 public:
  // The place nearest to `wanted` where nobody who came before is hidden, and nobody of them hides him.
  // Better still `last`, as far from his own place as before: then he doesn't slide.
  Vec2 Take(Seat seat, Vec2 wanted, Vec2 last) {
    std::vector<Vec2> places{wanted, last};
    for (const Seat& other : taken_) {
      if (std::abs(other.at.x - wanted.x) > kFarSeat || std::abs(other.at.y - wanted.y) > kFarSeat) continue;
      const Vec2 above = Needed(At(seat, {0, 1}), At(other, {}));
      const Vec2 below = Needed(At(seat, {0, -1}), At(other, {}));
      for (const double y : {wanted.y, last.y})
        for (const double side : {-1., 1.}) places.push_back({other.at.x + side * above.x, y});
      for (const double x : {wanted.x, last.x}) {
        places.push_back({x, other.at.y + above.y});
        places.push_back({x, other.at.y - below.y});
      }
    }
    double least = 1e9;
    Vec2 best = wanted;
    for (Vec2 place : places) {
      seat.at = place = InSight(seat, place);
      double cost = kReturns * Distance(place, wanted) + seat.stays * Distance(place, last);
      for (const Seat& other : taken_)
        cost += kHidden * (other.isFirst ? 2 : 1) * std::sqrt(Covered(seat, other));
      if (cost >= least) continue;
      least = cost;
      best = place;
    }
    seat.at = best;
    taken_.push_back(seat);
    return best;
  }

 private:
  std::vector<Seat> taken_;
};

using Rooms = std::vector<RoomForHero*>;  // of all who stand on the field

struct Guest {
  RoomForHero* room;
  const ObjectEntity* entity;  // nullptr for those who only come along
  Seat seat;
  Vec2 own;
  double rank;  // the higher, the sooner he makes way
};

Guest GuestOf(RoomForHero& room, const ObjectEntity* target, Vec2 hero) {
  const Vec2 own = room.Object().WorldPosition();
  const ObjectEntity* entity = room.Object().Get<ObjectEntity>();
  if (!entity) {
    const double size = room.Object().Scale().y;
    return {&room,
            nullptr,
            {.at = own + room.Object().Get<SortingGroup>()->Aside,
             .half = kFollower.x * size,
             .height = kFollower.y * size,
             .farthest = GameWorldView().HalfInSight() - kFollower.x * size},
            own,
            kLast};
  }
  const Figure figure = Figure::Of(*entity);
  Seat seat{figure.Place(), figure.HalfPicture(), figure.Height()};
  seat.farthest = std::max(0., GameWorldView().HalfInSight() - seat.half);
  if (figure.isBoss && figure.monster->MonsterBodySpriteRenderer) {
    seat.half = kBossPicture * BossReach(*figure.monster, seat.at.y, true);
    seat.farthest = std::max(kGreatFromMiddle,
                             GameWorldView().HalfInSight() - BossReach(*figure.monster, seat.at.y, false));
  }
  const double rank = entity == target  ? 0
                      : figure.isBoss   ? 1
                      : !figure.monster ? 2
                                        : 3 + Distance(own, hero);
  return {&room, entity, seat, own, rank};
}

// Within reach of who stands there, where the fight has him or where there is room for him.
bool IsMet(const Guest& guest, Vec2 other) {
  const double way = std::min(Distance(guest.own, other), Distance(InSight(guest.seat, guest.own), other));
  return way < kMelee + guest.seat.half;
}

// Face to face with somebody, on that side of him.
Vec2 Facing(const Seat& seat, const Seat& enemy, double side) {
  return {enemy.at.x + side * (kBlade + kShoulders * (seat.half + enemy.half)), enemy.at.y};
}

// Who moved to an enemy's other side looks at him from there; all others look where the fight has them look.
void Look(const Guest& guest, const Seat* enemy) {
  if (!guest.entity) return;
  const PlayerEntity* unit = guest.entity->PlayerEnt.Get();
  const MonsterEntity* monster = guest.entity->MonsterEnt.Get();
  SceneObject* body = unit ? unit->PlayerBody : monster ? monster->BodyTransform : nullptr;
  if (!body) return;
  const bool isRight = enemy ? guest.seat.at.x < enemy->at.x : unit ? unit->IsFlip : monster->IsFlip;
  const Vec2 scale = body->Scale();
  if ((scale.x < 0) != isRight) body->SetScale({-scale.x, scale.y});
}

void SeatAll() {
  const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  const ObjectEntity* target = hero.PlayerTargetingCom.TargetObjectEnt.Get();
  const Vec2 heroAt = hero.Object().WorldPosition();
  std::vector<Guest> guests;
  for (RoomForHero* room : RunData<Rooms>())
    if (&room->Object() != &hero.Object()) guests.push_back(GuestOf(*room, target, heroAt));
  // Those whom friends strike stay where these find them.
  for (const PlayerEntity* partner : WorldManager::GetInstance().PartnerPlayerEntList) {
    const auto enemy =
        std::ranges::find(guests, partner->PlayerTargetingCom.TargetObjectEnt.Get(), &Guest::entity);
    if (enemy != guests.end() && enemy->entity) enemy->rank = std::min(enemy->rank, kMet);
  }
  std::erase_if(guests,
                [](const Guest& guest) { return guest.room->Object().Get<SortingGroup>()->Order < kBehind; });
  std::ranges::stable_sort(guests, {}, &Guest::rank);

  // Between two blows he has no target; a boss stays where he faces him.
  if (!target && !guests.empty() && guests[0].rank == 1) {
    guests[0].rank = 0;
    target = guests[0].entity;
  }
  if (!guests.empty() && guests[0].rank == 0)
    guests[0].seat.free = kTargetFrom, guests[0].seat.stays = kTargetStays;

  // The great stand behind everybody, like a mountain.
  for (Guest& guest : guests) {
    guest.seat.isLast = guest.entity && guest.rank < 2 && guest.seat.half > kGreat;
    if (guest.seat.isLast) guest.room->Object().Get<SortingGroup>()->Order = kBehind;
  }

  Seating seating;
  Guest first = GuestOf(*hero.Object().Get<RoomForHero>(), nullptr, heroAt);
  first.seat.air = kAir;
  first.seat.isFirst = true;
  Vec2 stage = heroAt;
  if (!guests.empty() && guests[0].rank == 0 && IsMet(guests[0], heroAt)) {
    // Whom he strikes must be seen, too.
    const Seat& enemy = guests[0].seat;
    const double side = enemy.at.x < heroAt.x ? -1 : 1,
                 gap = Facing(enemy, first.seat, 1).x - first.seat.at.x;
    stage.x = side * std::min(side * heroAt.x, enemy.farthest - gap);
  }
  first.room->SetPlace(first.seat.at = seating.Take(first.seat, stage, stage));
  hero.SortingGroupCom->RaiseFor(2 * kSeatingSeconds);  // nothing but words and numbers passes before him
  const auto sideOf = [&](const Guest& guest) { return guest.seat.at.x < first.seat.at.x ? -1. : 1.; };
  size_t friends = 0;
  for (Guest& guest : guests) {
    Vec2 wanted = guest.own;
    const Seat* faced = nullptr;
    const PlayerEntity* unit = guest.entity ? guest.entity->PlayerEnt.Get() : nullptr;
    if (!guest.entity) {
      const Vec2 beside = guest.room->Beside;
      wanted = first.seat.at + Vec2{hero.IsFlip ? beside.x : -beside.x, beside.y};
    } else if (guest.entity == target && IsMet(guest, heroAt)) {
      wanted = Facing(guest.seat, first.seat, sideOf(guest));
      faced = &first.seat;
    } else if (unit) {
      const auto enemy =
          std::ranges::find(guests, unit->PlayerTargetingCom.TargetObjectEnt.Get(), &Guest::entity);
      if (enemy != guests.end() && enemy->entity && enemy->rank < 2 &&
          Distance(guest.own, enemy->own) < kMelee + enemy->seat.half) {
        // The hero has the other side.
        const double side = enemy->entity == target ? sideOf(*enemy) : guest.own.x < enemy->own.x ? -1 : 1;
        wanted = Facing(guest.seat, enemy->seat, side);
        const Vec2 place = kAtGreat[friends++ % std::size(kAtGreat)];
        if (enemy->seat.isLast) {
          wanted = enemy->seat.at + Vec2{side * place.x, place.y};
          guest.seat.stays = kFriendStays;
        }
        faced = &enemy->seat;
      }
    }
    guest.room->SetPlace(guest.seat.at = seating.Take(guest.seat, wanted, guest.room->Place()));
    Look(guest, faced);
  }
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

void RoomForHero::OnEnable() {
  RunData<Rooms>().push_back(this);
  wanted_ = {};
}

void RoomForHero::OnDisable() {
  std::erase(RunData<Rooms>(), this);
}

void RoomForHero::SetPlace(Vec2 place) {
  wanted_ = place - Object().WorldPosition();
}

Vec2 RoomForHero::Place() const {
  return Object().WorldPosition() + wanted_;
}

void RoomForHero::OnUpdate(double seconds) {
  if (GetDataRealTime::IsPowerSaveMode) return;
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  if (hero && &hero->Object() == &Object() && (untilNext_ -= seconds) <= 0) {
    untilNext_ = kSeatingSeconds;
    SeatAll();
  }
  Vec2& aside = Object().Get<SortingGroup>()->Aside;
  const Vec2 way = wanted_ - aside;
  const double length = way.Length(), step = std::min(length * kAsideSpeed, kFastest) * seconds;
  aside = step >= length || length < .001 ? wanted_ : aside + way * (step / length);
}

}  // namespace Tessera
