#include "battle/monsters/monster_show.h"

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/monsters/boss_entrance.h"
#include "battle/monsters/monster_entity.h"
#include "core/managers/get_data_real_time.h"
#include "engine/tween.h"
#include "engine/view/animator.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {
constexpr double kPopSeconds = .3;
constexpr double kFlashSeconds = .16;
constexpr double kFallSeconds = .36, kBossFallSeconds = .9;
constexpr double kThrow = .7, kThrowHeight = .8;
}  // namespace

void ShowMonsterArrival(MonsterEntity& monster) {
  SpriteRenderer* sprite = monster.MonsterBodySpriteRenderer;
  if (!sprite || GetDataRealTime::IsPowerSaveMode) return;
  if (monster.IsBoss) return ShowBossEntrance(monster);
  const auto grow = [sprite](double share) { sprite->Stretch = {share, share}; };
  GameTweens().Start(*sprite, .2, 1, kPopSeconds, grow, {.ease = Ease::OutBack});
}

void MonsterFlashWhiteComponent::OnFlash() {
  SpriteRenderer* sprite = Object().Get<MonsterEntity>()->MonsterBodySpriteRenderer;
  if (!sprite || GetDataRealTime::IsPowerSaveMode) return;
  GameTweens().Stop(*this);
  GameTweens().Start(*this, 1, 0, kFlashSeconds, [sprite](double flash) { sprite->Flash = flash; });
}

void MonsterFall::Equip(SceneObject& object) {
  MonsterFall& fall = object.Add<MonsterFall>();
  fall.animator_ = &object.Add<Animator>("monster");
  fall.sprite_ = &object.Add<SpriteRenderer>();
}

void MonsterFall::Show(const MonsterEntity& monster) {
  if (!monster.MonsterBodySpriteRenderer || GetDataRealTime::IsPowerSaveMode) return;
  SceneObject& object = ObjectPoolManager::GetInstance().GetPrefab("MonsterFall");
  const double size = monster.Object().Scale().y;
  object.SetPosition(monster.Object().WorldPosition());
  object.SetScale({monster.IsFlip ? -size : size, size});
  ShowMonster(object, monster.MonsterBodySpriteRenderer->Picture);
  MonsterFall& fall = *object.Get<MonsterFall>();
  StartRoutine(fall.Fall(monster.IsBoss ? kBossFallSeconds : kFallSeconds), fall);
  if (monster.IsBoss) GameWorldView().Shake(1);
}

Routine MonsterFall::Fall(double seconds) {
  animator_->Speed = kFallSeconds / seconds;
  animator_->SetTrigger("OnDie");
  // Backwards, as it looks; the picture's own turn mirrors the way.
  const auto fly = [this, width = sprite_->ShadowWidth](double share) {
    sprite_->Shift = {kThrow * share, kThrowHeight * 4 * share * (1 - share)};
    sprite_->Flash = 1 - share;
    sprite_->ShadowWidth = width * (1 - share);
  };
  GameTweens().Start(*this, 0, 1, seconds, fly, {.ease = Ease::Linear});
  co_await Seconds(seconds);
  ObjectPoolManager::GetInstance().ReleasePrefab(Object());
}

}  // namespace Tessera
