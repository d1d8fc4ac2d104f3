#include "battle/show/interlude.h"

#include <algorithm>
#include <iterator>
#include <optional>
#include <vector>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/fight_look.h"
#include "battle/show/figures.h"
#include "battle/show/picture_placement.h"
#include "battle/show/victory_exit.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/clock.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

using namespace FightLook;

struct InterludeShow {
  std::optional<Interlude::Goal> loot;
  RoutineHandle leap;
  double bossGoneAt = 0;  // game time
};
InterludeShow& Show() {
  return RunData<InterludeShow>();
}

bool IsBossFalling() {
  return GameClock().GameTime() < Show().bossGoneAt;
}

Renderer& PictureOf(const PlayerEntity& unit) {
  return *unit.PlayerBody->Get<Renderer>();
}

// Returns the partners, the helpers of the first stages, and players who were called to help.
std::vector<PlayerEntity*> FriendsOfHero() {
  std::vector<PlayerEntity*> friends = WorldManager::GetInstance().PartnerPlayerEntList;
  for (const ObjectEntity* object : WorldManager::GetInstance().ObjectEntList)
    if (PlayerEntity* unit = object->PlayerEnt.Get(); unit && !unit->IsOwner) friends.push_back(unit);
  return friends;
}

// Lets everybody cheer, at different speeds so that they don't jump in step. Also lets the hero's friends
// gather.
void Cheer(const std::vector<PlayerEntity*>& friends) {
  double speed = 1;
  const auto cheer = [&speed](const PlayerEntity& unit) {
    unit.RigAnimator->Speed = speed;
    unit.RigAnimator->SetTrigger("OnCheer");
    speed *= kCheerFaster;
  };
  cheer(*WorldManager::GetInstance().PlayerEnt);
  for (const PlayerEntity* unit : friends) cheer(*unit);
  Interlude::OnFriendsGather();
}

Routine Leap(PlayerEntity* hero, double height) {
  co_await Seconds(kLeapAt);
  hero->RigAnimator->Speed = 1;
  hero->RigAnimator->SetTrigger("OnLeap");
  co_await Seconds(kCrouch);
  Renderer& picture = PictureOf(*hero);
  GameTweens().Start(picture, 0, height, kLeap, [&picture](double up) { picture.Shift.y = up; },
                     {.ease = Ease::OutQuad});
}

}  // namespace

void Interlude::OnPhaseOver() {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  Cheer(FriendsOfHero());
  Show().loot = Goal{};
  PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  // Stops the assignment of places until the hero is gone. Otherwise the friends, who are gathering, would be
  // sent back to their positions in the fight.
  hero->Object().Get<PicturePlacement>()->Stay(kExitAt);
  RestartRoutine(Show().leap, Leap(hero, kLeapHeight), hero);
}

void Interlude::OnFriendsGather() {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  std::vector<PlayerEntity*> friends = FriendsOfHero();
  // From left to right, so that their paths don't cross.
  std::ranges::sort(friends, {},
                    [](const PlayerEntity* unit) { return Figure::Of(*unit->ObjectEnt).Place().x; });
  const size_t count = std::min(friends.size(), std::size(kFriendsSeen));
  for (size_t i = 0; i < count; ++i) {
    const bool isBeyondMiddle = count % 2 == 0 && i >= count / 2;
    const size_t place = (std::size(kFriendsSeen) - count) / 2 + i + isBeyondMiddle;
    friends[i]->Object().Get<PicturePlacement>()->WaitAt(kFriendsSeen[place]);
  }
}

void Interlude::OnHeroBack() {
  OnStop();
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  hero.RigAnimator->SetTrigger("OnLanding");
  Renderer& picture = PictureOf(hero);
  GameTweens().Start(picture, kLandFrom, 0, kLand, [&picture](double up) { picture.Shift.y = up; },
                     {.ease = Ease::InQuad, .onComplete = [at = hero.Object().WorldPosition()] {
                        EffectTargetPositionPlaySystem::OnStartPositionEffect(at, "Dust_Land", 0, false);
                      }});
}

void Interlude::OnVictory() {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  const std::vector<PlayerEntity*> friends = FriendsOfHero();
  Cheer(friends);
  // Keeps the hero's name, and the ring at his feet, next to the picture that VictoryExit shows.
  hero->Object().Get<PicturePlacement>()->Stay(kExitAt);
  const bool isBoss = IsBossFalling();
  double later = 0;
  for (const PlayerEntity* unit : friends) {
    if (unit->IsPartner) continue;
    VictoryExit::Show(*unit, later += kExitApart, kLeapHeight);
    unit->Object().SetOpacity(0);  // otherwise the helper's name and speech bubble would stay behind
  }

  // The hero and the loot fly up to the word "VICTORY!". The camera zooms in meanwhile, so `height` is
  // calculated for the enlarged view.
  const Vec2 at = Figure::Of(*hero->ObjectEnt).Place();
  const double nearer = isBoss ? kBossEndZoom.nearer : kVictoryZoom.nearer;
  const WorldView::Frame frame = GameWorldView().CurrentFrame();
  const double pixels = (frame(WorldToCanvas(at)).y - kWordHeight) / (frame.size * (1 + nearer));
  if (!isBoss) GameWorldView().LookAt(at, kVictoryZoom);
  const double height = std::max(kLeapHeight, pixels / (kUnitPixels * SizeAtDepth(at.y)));
  Show().loot = Goal{at, height};
  VictoryExit::Show(*hero, later + kExitApart, height);
}

void Interlude::OnBossFalls() {
  Show().bossGoneAt = GameClock().GameTime() + kBossThrown + kBossGone;
}

void Interlude::OnStop() {
  Show().loot.reset();
  Show().leap.Stop();
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  if (!hero) return;
  GameTweens().Stop(PictureOf(*hero));
  PictureOf(*hero).Shift = {};
  PictureOf(*hero).Tint.alpha = 1;
}

const Interlude::Goal* Interlude::LootGoal() {
  return Show().loot ? &*Show().loot : nullptr;
}

}  // namespace Tessera
