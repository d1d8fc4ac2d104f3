#include "battle/monsters/boss_entrance.h"

#include <algorithm>
#include <cmath>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_targeting.h"
#include "battle/show/figures.h"
#include "battle/units/player_entity.h"
#include "core/sound/sound_manager.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/animator.h"
#include "engine/view/picture.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

namespace {

// From the hero: to one side, and a little farther back, so that he is never hidden.
constexpr Vec2 kFromHero{3.9, .6};
constexpr double kFromMiddle = 2;  // at least, also for those who are too wide for the screen
// Whoever stands within this reach slides out of it, up or down the field; who stood nearer stays nearer.
constexpr Vec2 kGround{2.9, 2.6};
constexpr double kStaysNearer = .5, kSlideSeconds = .3;
constexpr double kHighestHop = 1.1, kLowestHop = .3, kHopLost = .12;  // with each unit of distance
constexpr double kHopSeconds = .32;
constexpr double kDustReach = 1.6;

double UnitPixels() {
  return WorldToCanvas({1, 0}).x - WorldToCanvas({0, 0}).x;
}

void Hop(Renderer& figure, double height) {
  GameTweens().Stop(figure);
  GameTweens().Start(figure, 0, 1, kHopSeconds,
                     [&figure, height](double share) { figure.Shift.y = height * 4 * share * (1 - share); },
                     {.ease = Ease::Linear});
}

void MakeRoom(ObjectEntity& other, Vec2 boss) {
  const Vec2 from = other.Object().WorldPosition(), way = from - boss;
  if (std::abs(way.x) >= kGround.x || std::abs(way.y) >= kGround.y) return;
  const Vec2 to{from.x, boss.y + way.y * kStaysNearer + (way.y > 0 ? kGround.y : -kGround.y)};
  GameTweens().Start(other, 0, 1, kSlideSeconds, [&other, from, to](double share) {
    other.Object().Get<RigidBody>()->MovePosition(from + (to - from) * share);
  });
}

void Land(const MonsterEntity& boss) {
  const Vec2 at = boss.Object().WorldPosition();
  GameWorldView().Shake(1);
  for (const double side : {-1., -.5, 0., .5, 1.})
    EffectTargetPositionPlaySystem::OnStartPositionEffect(at + Vec2{side * kDustReach, 0}, "Dust_Land", 0,
                                                          false);
  for (ObjectEntity* other : WorldManager::GetInstance().ObjectEntList) {
    if (other == boss.ObjectEnt) continue;
    const Figure figure = Figure::Of(*other);
    const double distance = Distance(at, other->Object().WorldPosition());
    const PlayerEntity* unit = other->PlayerEnt.Get();
    if (unit) {
      unit->RigAnimator->SetTrigger("OnStartle");
    } else if (figure.renderer) {
      Hop(*figure.renderer, std::max(kLowestHop, kHighestHop - kHopLost * distance));
    }
    if (!unit || !unit->IsOwner) MakeRoom(*other, at);
  }
}

}  // namespace

double BossReach(const MonsterEntity& boss, double y, bool isFront) {
  const Picture* picture = GamePictures().Find(boss.MonsterBodySpriteRenderer->Picture);
  if (!picture) return 0;
  const double pixels = isFront ? picture->originX : picture->width - picture->originX;
  return pixels / picture->scale * boss.Object().Scale().y * SizeAtDepth(y) / UnitPixels();
}

double FarthestInView(const MonsterEntity& boss, double y) {
  return std::max(kFromMiddle, kCanvasWidth / 2 / UnitPixels() - BossReach(boss, y, false));
}

void PlaceBoss(MonsterEntity& boss) {
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  const Vec2 middle = hero ? hero->Object().WorldPosition() : Vec2();
  const double side = Chance().Whole(0, 2) == 0 ? -1 : 1, y = middle.y + kFromHero.y;
  const double farthest = FarthestInView(boss, y);
  const Vec2 place{std::clamp(middle.x + side * kFromHero.x, -farthest, farthest), y};
  boss.Object().SetWorldPosition(place);
  MonsterFlipSystem::OnCheckDirection(boss, middle - place);
}

void ShowBossEntrance(MonsterEntity& boss) {
  Animator& animator = *boss.MonsterAnimator;
  animator.OnClipEvent.Add([&boss](const std::string& name) {
    SoundBattleEffectPlaySystem& sounds = SoundManager::GetInstance().BattleEffectPlaySys;
    if (name.starts_with("Sound_")) sounds.OnPlay(name);
    if (name == "OnLandEvent") Land(boss);
    if (name != "OnArrivedEvent") return;
    sounds.OnPlay("Sound_Boss_Growl");
    boss.MonsterAnimator->SetTrigger("OnAttack");
  });
  animator.SetTrigger("OnArrive");
  animator.Update(0);  // or it would be seen standing there first
}

}  // namespace Tessera
