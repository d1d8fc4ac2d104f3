#include "battle/show/fall_show.h"

#include <algorithm>
#include <cmath>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/fight_look.h"
#include "battle/show/figures.h"
#include "battle/show/hit_show.h"
#include "battle/show/interlude.h"
#include "core/managers/get_data_real_time.h"
#include "core/sound/sound_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace {

using namespace FightLook;

void PlayEffect(std::string_view key, Vec2 at, double size = 1) {
  EffectTargetPositionPlaySystem::OnStartPositionEffect(at, key, 0, false, {size, kBurstOrder});
}

double Arc(double share) {
  return 4 * share * (1 - share);
}

}  // namespace

void MonsterFall::Equip(SceneObject& object) {
  object.Add<MonsterFall>().sprite_ = &object.Add<SpriteRenderer>();
}

void MonsterFall::Show(const MonsterEntity& monster) {
  const Figure figure = Figure::Of(*monster.ObjectEnt);
  const Blow& blow = monster.FlashWhiteCom->LastBlow;
  SoundBattleEffectPlaySystem& sounds = SoundManager::GetInstance().BattleEffectPlaySys;
  monster.IsBoss ? sounds.OnBossDiePlay() : sounds.OnMonsterDiePlay();
  PlayEffect("Effect_Monster_Die", figure.Place());
  if (!monster.MonsterBodySpriteRenderer || RunData<GetDataRealTime>().IsPowerSaveMode) return;

  SceneObject& object = ObjectPoolManager::GetInstance().GetPrefab("MonsterFall");
  const double size = monster.Object().Scale().y;
  object.SetPosition(figure.Place());
  object.SetScale({figure.IsSeenRight() ? -size : size, size});
  ShowMonster(object, monster.MonsterBodySpriteRenderer->Picture);
  MonsterFall& fall = *object.Get<MonsterFall>();
  if (monster.IsBoss) Interlude::OnBossFalls();
  StartRoutine(monster.IsBoss ? fall.Burst(blow.side) : fall.Fly(blow), fall);
}

void MonsterFall::Change(double seconds, std::function<void(double)> change) {
  GameTweens().Stop(*this);
  GameTweens().Start(*this, 0, 1, seconds, std::move(change), {.ease = Ease::Linear});
}

Routine MonsterFall::Fly(Blow blow) {
  const FallLook& look = blow.isProminent ? kFalls[blow.tier] : kQuietFall;
  const Vec2 from = Object().Position() + Vec2{blow.side * kImpactShift, 0};
  Object().SetPosition(from);
  sprite_->Flash = 1;
  sprite_->Stretch = kImpactShape;
  co_await Seconds(look.freezeSeconds);

  const double way = blow.side * look.way;
  const double turn = blow.side * (Object().Scale().x < 0 ? -look.turn : look.turn);
  Change(look.seconds, [=, this, width = sprite_->ShadowWidth](double share) {
    const double size = kFallFrom + (kFallTo - kFallFrom) * share;
    Object().SetPosition({from.x + way * Eased(Ease::OutCubic, share), from.y});
    sprite_->Stretch = {size, size};
    sprite_->Shift.y = look.height * Arc(share);
    sprite_->Turn = turn * share;
    sprite_->Flash = std::max(0., 1 - share / kFallWhite);
    sprite_->ShadowWidth = width * (1 - kShadowLoss * Arc(share));
  });
  co_await Seconds(look.seconds);
  sprite_->ShadowWidth = 0;
  Change(kVanish, [this, from = sprite_->Stretch](double share) {
    sprite_->Flash = 1;
    sprite_->Stretch = from * (1 - share);
  });
  co_await Seconds(kVanish);
  ObjectPoolManager::GetInstance().ReleasePrefab(Object());
}

// Shows the death of a boss: it turns white, trembles, swells and cracks open before it is thrown off its
// feet. It doesn't flicker, because flickering over a large area can cause seizures.
Routine MonsterFall::Burst(double side) {
  const Vec2 at = Object().Position();
  WorldView& view = GameWorldView();
  view.LookAt(at, kBossEndZoom);
  view.Shake(kBossEndShake);
  Change(kBossThrown, [=, this](double share) {
    const double time = share * kBossThrown, size = 1 + kBossSwell * share;
    const bool isOdd = int(time * 30) % 2 == 1;
    sprite_->Flash = 1;
    sprite_->Stretch = {size, size};
    Object().SetPosition(at + Vec2{isOdd ? kBossTremble : -kBossTremble, 0});
  });
  double passed = 0;
  for (const BossCrack& crack : kBossCracks) {
    co_await Seconds(crack.at - std::exchange(passed, crack.at));
    PlayEffect("Effect_Monster_Hit", at + crack.place, 2);
    PlayEffect("Effect_Monster_Die", at + crack.place);
    view.Shake(kBossCrackShake);
  }
  co_await Seconds(kBossThrown - passed);
  view.Shake(1);
  for (int i = 0; i < kBossPuffs; ++i) {
    const double angle = 2 * M_PI * i / kBossPuffs;
    PlayEffect("Effect_Monster_Die", at + Vec2{kBossRing.x * std::cos(angle), kBossRing.y * std::sin(angle)},
               1.3);
  }
  const double turn = side * (Object().Scale().x < 0 ? -kBossTurn : kBossTurn);
  Change(kBossGone, [=, this, size = sprite_->Stretch](double share) {
    const double gone = Eased(Ease::InQuad, share);
    Object().SetPosition(at + Vec2{side * kBossThrow * share, 0});
    sprite_->Shift.y = kBossThrow * share;
    sprite_->Turn = turn * share;
    sprite_->Flash = 1;
    sprite_->Stretch = size * (1 - gone);
  });
  co_await Seconds(kBossGone);
  ObjectPoolManager::GetInstance().ReleasePrefab(Object());
}

}  // namespace Tessera
