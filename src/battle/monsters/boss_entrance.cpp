#include "battle/monsters/boss_entrance.h"

#include <algorithm>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/figures.h"
#include "battle/world_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/animator.h"
#include "engine/view/picture.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

// Heights of the hops. They decrease by kHopLost per unit of distance from the boss, down to kLowestHop.
constexpr double kHighestHop = 1.1, kLowestHop = .3, kHopLost = .12;
constexpr double kHopSeconds = .32;
constexpr double kDustReach = 1.6;

void Hop(Renderer& figure, double height) {
  GameTweens().Stop(figure);
  GameTweens().Start(figure, 0, 1, kHopSeconds,
                     [&figure, height](double share) { figure.Shift.y = height * 4 * share * (1 - share); },
                     {.ease = Ease::Linear});
}

void Land(const MonsterEntity& boss) {
  const Vec2 at = Figure::Of(*boss.ObjectEnt).Place();
  GameWorldView().Shake(1);
  for (const double side : {-1., -.5, 0., .5, 1.})
    EffectTargetPositionPlaySystem::OnStartPositionEffect(at + Vec2{side * kDustReach, 0}, "Dust_Land", 0,
                                                          false);
  for (ObjectEntity* other : WorldManager::GetInstance().ObjectEntList) {
    const Figure figure = Figure::Of(*other);
    if (other != boss.ObjectEnt && figure.renderer)
      Hop(*figure.renderer, std::max(kLowestHop, kHighestHop - kHopLost * Distance(at, figure.Place())));
  }
}

}  // namespace

double BossReach(const MonsterEntity& boss, double y, bool isFront) {
  const Picture* picture = GamePictures().Find(boss.MonsterBodySpriteRenderer->Picture);
  if (!picture) return 0;
  const double pixels = isFront ? picture->originX : picture->width - picture->originX;
  const double pixelsOfUnit = WorldToCanvas({1, 0}).x - WorldToCanvas({0, 0}).x;
  return pixels / picture->scale * boss.Object().Scale().y * SizeAtDepth(y) / pixelsOfUnit;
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
  animator.Update(0);  // otherwise the boss would first appear standing
}

}  // namespace Tessera
