#include "battle/monsters/monster_show.h"

#include "battle/monsters/boss_entrance.h"
#include "battle/monsters/monster_entity.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace {
constexpr double kPopSeconds = .3;
}  // namespace

void ShowMonsterArrival(MonsterEntity& monster) {
  SpriteRenderer* sprite = monster.MonsterBodySpriteRenderer;
  if (!sprite || RunData<GetDataRealTime>().IsPowerSaveMode) return;
  if (monster.IsBoss) return ShowBossEntrance(monster);
  const auto grow = [sprite](double share) { sprite->Stretch = {share, share}; };
  GameTweens().Start(*sprite, .2, 1, kPopSeconds, grow, {.ease = Ease::OutBack});
}

}  // namespace Tessera
