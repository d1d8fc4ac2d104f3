#include "battle/show/hit_show.h"

#include <algorithm>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/fight_look.h"
#include "battle/show/figures.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_damage.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/sound/sound_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace {

using namespace FightLook;

int TierOf(AttackTypeEnum attackType) {
  if (attackType == AttackTypeEnum::None) return 0;
  return (int(attackType) - int(AttackTypeEnum::Normal)) % int(std::size(kHits));
}

const HitLook& LookOf(const Blow& blow) {
  if (!blow.isProminent) return kQuietHit;
  return blow.isSkill ? kSkillHit : kHits[blow.tier];
}

void ShowBurst(const Figure& victim, const Blow& blow, const HitLook& look) {
  const Vec2 at = victim.Place() - Vec2{blow.side * victim.HalfWidth() * kBurstTowards, 0};
  const EffectLook burst{look.burst, blow.isProminent ? kBurstOrder : 0};
  EffectTargetPositionPlaySystem::OnStartPositionEffect(at, "Effect_Monster_Hit", 0, false, burst);
  if (blow.isProminent && !blow.isSkill && blow.tier > 0)
    EffectTargetPositionPlaySystem::OnStartPositionEffect(at, "Critical_Swirl", 0, blow.side > 0,
                                                          {kSlash, kBurstOrder});
}

// Shows the reaction of the target: it trembles while it is frozen, then recoils and returns. All targets
// except human monsters also flash white.
void ShowTargetReaction(const Figure& victim, const Blow& blow) {
  const HitLook& look = LookOf(blow);
  SortingGroup& group = *victim.group;
  if (!blow.isProminent && GameTweens().IsRunning(group))
    return;  // doesn't interrupt the reaction to another hit
  const double recoil = blow.side * look.recoil * (victim.isBoss ? kBossRecoil : 1);
  const bool isHuman = victim.monster && victim.monster->PlayerCustomSkinCom;
  // The tower's bosses don't count as bosses, but have the large HP bar.
  const bool isLarge = victim.isBoss || (victim.monster && victim.monster->HasBossBar);
  const bool isFrequent = !blow.isProminent || blow.isSkill;
  const double white = isHuman ? 0 : isFrequent && isLarge ? kFrequentWhiteOfBoss : look.white;
  const double end = look.freezeSeconds + kRecoilOut + kRecoilBack;
  if (look.freezeSeconds > 0) victim.animator->FreezePose(look.freezeSeconds);
  GameTweens().Stop(group);
  const auto move = [&group, picture = victim.renderer, freezeSeconds = look.freezeSeconds, recoil,
                     white](double time) {
    const double after = time - freezeSeconds;
    if (after < 0) {
      picture->Flash = white;
      group.Jolt.x = group.Jolt.x > 0 ? -kTremble : kTremble;
      return;
    }
    picture->Flash = white * kWhiteAfterFreeze * std::max(0., 1 - after / kWhiteSeconds);
    group.Jolt.x = recoil * std::min(after / kRecoilOut, 1 - (after - kRecoilOut) / kRecoilBack);
  };
  GameTweens().Start(group, 0, end, end, move, {.ease = Ease::Linear});
}

}  // namespace

Blow Blow::Of(const PlayerEntity& striker, const ObjectEntity& target, AttackTypeEnum attackType) {
  const double way = Figure::Of(target).Place().x - Figure::Of(*striker.ObjectEnt).Place().x;
  return {TierOf(attackType), way < 0 ? -1. : 1., striker.IsOwner, attackType >= AttackTypeEnum::NormalSkill};
}

void MonsterFlashWhiteComponent::OnFlash(const Blow& blow) {
  LastBlow = blow;
  if (!RunData<GetDataRealTime>().IsPowerSaveMode)
    ShowTargetReaction(Figure::Of(*Object().Get<ObjectEntity>()), blow);
}

void ShowHit(PlayerEntity& striker, ObjectEntity& target, double damage, AttackTypeEnum attackType) {
  const Blow blow = Blow::Of(striker, target, attackType);
  const Figure victim = Figure::Of(target);
  SoundBattleEffectPlaySystem& sounds = SoundManager::GetInstance().BattleEffectPlaySys;
  sounds.OnMonsterHitPlay();
  if (blow.isProminent) sounds.OnCriticalPlay(blow.tier);
  const Vec2 head{0, std::min(victim.Height(), kHighestNumber)};
  const Figure hero = Figure::Of(*WorldManager::GetInstance().PlayerEnt->ObjectEnt);
  const ObjectEntity* aim = striker.PlayerTargetingCom.TargetObjectEnt.Get();
  const double way = victim.Place().x - hero.Place().x, side = way < 0 ? -1 : 1;
  PlayerDamageSystem::OnDamageUI({.position = victim.Place() + head,
                                  .side = side,
                                  .isOwn = blow.isProminent && &target == aim,
                                  .size = blow.isProminent && &target != aim ? kSecondaryHitSize : 1,
                                  .border = hero.Place() + Vec2{side * hero.HalfPicture(), hero.Height()}},
                                 damage, attackType);
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;

  const HitLook& look = LookOf(blow);
  ShowBurst(victim, blow, look);
  if (victim.monster) {
    victim.monster->FlashWhiteCom->OnFlash(blow);
  } else {
    ShowTargetReaction(victim, blow);
  }
  if (!blow.isProminent) return;
  if (!blow.isSkill) striker.RigAnimator->FreezePose(look.freezeSeconds);
  GameWorldView().Shake(look.shake);
  if (look.zoom > 0)
    GameWorldView().LookAt(victim.Place(), {look.zoom, kZoomIn, look.freezeSeconds, kZoomOut});
}

}  // namespace Tessera
