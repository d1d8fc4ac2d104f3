#include "battle/monsters/monster_show.h"

#include "battle/effects/effect_manager.h"
#include "battle/monsters/boss_entrance.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/figures.h"
#include "battle/show/picture_placement.h"
#include "core/managers/get_data_real_time.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace {

constexpr double kPopSeconds = .3;

void PopUp(SpriteRenderer& sprite) {
  const auto grow = [&sprite](double share) { sprite.Stretch = {share, share}; };
  GameTweens().Start(sprite, .2, 1, kPopSeconds, grow, {.ease = Ease::OutBack});
}

Routine Appear(MonsterEntity* monster) {
  co_await NextFrame();  // the place of its picture is known by then
  ShowMonsterSmoke(*monster);
  PopUp(*monster->MonsterBodySpriteRenderer);
}

}  // namespace

void ShowMonsterArrival(MonsterEntity& monster) {
  SpriteRenderer* sprite = monster.MonsterBodySpriteRenderer;
  if (!sprite || RunData<GetDataRealTime>().IsPowerSaveMode) return;
  monster.IsBoss ? ShowBossEntrance(monster) : PopUp(*sprite);
}

void ShowMonsterSmoke(const MonsterEntity& monster) {
  EffectTargetPositionPlaySystem::OnStartPositionEffect(Figure::Of(*monster.ObjectEnt).Place(),
                                                        "Effect_Monster_Die", 0, false);
}

void ShowMonsterAppearing(MonsterEntity& monster) {
  monster.Object().Get<PicturePlacement>()->Appear();
  if (!RunData<GetDataRealTime>().IsPowerSaveMode) StartRoutine(Appear(&monster), monster);
}

}  // namespace Tessera
