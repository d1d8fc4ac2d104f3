#include "battle/units/hero_friends.h"

#include <algorithm>
#include <iterator>

#include "battle/effects/object_entity.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "engine/physics.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/animator.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

namespace {

constexpr Vec2 kMeetingPlaces[] = {{-3.1, -.15}, {-1.75, .35}, {-.95, 1.5}, {1.75, .35}, {3.1, -.15}};

void RunTo(Vec2 place, PlayerEntity& unit) {
  const Vec2 from = unit.Object().WorldPosition();
  unit.RigAnimator->Speed = 1;
  PlayerAvatarDirectionSystem::OnSetDirection(unit, place - from);
  PlayerBehaviorAnimationSystem::OnMoveOnlyAnimation(unit);
  RigidBody& body = *unit.PlayerRigidbody;
  const auto arrive = [&unit, isLeft = place.x < 0] {
    PlayerAvatarDirectionSystem::OnSetToSight(unit, isLeft);
    PlayerBehaviorAnimationSystem::OnIdleOnlyAnimation(unit);
  };
  GameTweens().Start(body, 0, 1, kFriendsRun,
                     [&body, from, place](double share) { body.MovePosition(from + (place - from) * share); },
                     {.onComplete = arrive});
}

}  // namespace

std::vector<PlayerEntity*> FriendsOfHero() {
  std::vector<PlayerEntity*> friends = WorldManager::GetInstance().PartnerPlayerEntList;
  for (const ObjectEntity* object : WorldManager::GetInstance().ObjectEntList)
    if (PlayerEntity* unit = object->PlayerEnt.Get(); unit && !unit->IsOwner) friends.push_back(unit);
  return friends;
}

// Nobody crosses another's way.
std::vector<PlayerEntity*> GatherFriends() {
  std::vector<PlayerEntity*> friends = FriendsOfHero();
  std::ranges::sort(friends, {}, [](const PlayerEntity* unit) { return unit->Object().WorldPosition().x; });
  friends.resize(std::min(friends.size(), std::size(kMeetingPlaces)));
  for (size_t i = 0; i < friends.size(); ++i) RunTo(kMeetingPlaces[i], *friends[i]);
  return friends;
}

}  // namespace Tessera
