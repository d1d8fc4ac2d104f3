#include "skills/casts/dash_skills.h"

#include <algorithm>
#include <cmath>

#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/figures.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_targeting.h"
#include "battle/world_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/clock.h"
#include "engine/physics.h"
#include "engine/scene_object.h"
#include "skills/skill_damage.h"
#include "skills/skill_manager.h"

namespace Tessera {

namespace {

constexpr std::string_view kDash = "Item_Skill_Active_01", kTrail = "Effect_Skill_1_Dash";
constexpr double kDashSpeed = 16, kDashReach = 1.5;
constexpr double kDashTimeout = 2;  // seconds; ends a dash whose target can't be reached

constexpr std::string_view kBlinkEffect = "Effect_Skill_11_Teleport_Dash";
constexpr size_t kMaxVictims = 10;

bool IsDead(const ObjectEntity& object) {
  if (object.PlayerEnt) return object.PlayerEnt->AvatarStatusType == AvatarStatusEnum::Die;
  return object.MonsterEnt && object.MonsterEnt->AvatarStatusType == AvatarStatusEnum::Die;
}

}  // namespace

// --- The dash

void SkillBehaviorDash::OnPlay() {
  bool wait = false;
  const Vec2 target = PlayerTargetFindSystem::GetMoveTargetMonsterEntityByDistance(*playerEnt, wait);
  if (wait || dash_.IsRunning())
    return SkillManager::GetInstance().ActionCancelEventSys.OnStartAndClear(*playerEnt, kDash);
  SoundManager::GetInstance().BattleEffectPlaySys.OnPlay("Sound_Skill_01", IsHelper(*playerEnt));
  ShowTrail(true);
  RestartRoutine(dash_, Dash(target), this);
}

Routine SkillBehaviorDash::Dash(Vec2 target) {
  const double end = GameClock().GameTime() + kDashTimeout;
  while (Distance(Object().WorldPosition(), target) > kDashReach && GameClock().GameTime() < end) {
    Step(target);
    co_await NextFrame();
  }
  StrikeAround();
  ShowTrail(false);
  PlayerTargetMonsterSystem::OnClearTargeting(*playerEnt);
  SkillManager::GetInstance().ActionCompleteEventSys.OnStartAndClear(*playerEnt, kDash);
}

void SkillBehaviorDash::Step(Vec2 target) {
  const Vec2 at = Object().WorldPosition(), way = target - at;
  const Vec2 direction = way * (1 / way.Length());
  Vec2 next = at + direction * (GameClock().FrameSeconds() * kDashSpeed);
  if (std::abs(next.x) < .01) next.x *= 10;
  if (std::abs(next.y) < .01) next.y *= 10;
  PlayerAvatarDirectionSystem::OnSetDirection(*playerEnt, direction);
  playerEnt->PlayerRigidbody->MovePosition(next);
}

void SkillBehaviorDash::StrikeAround() {
  std::vector<Collider*> touched;
  GamePhysics().OverlapCircle(Object().WorldPosition(), kDashReach, touched);
  for (const Collider* collider : touched)
    if (collider->Object().HasTag("ObjectEntity"))
      SkillTriggerEnterToQuickAttackSystem::OnAttackProcess(playerEnt, *collider,
                                                            AttackTypeEnum::CriticalSkill);
}

void SkillBehaviorDash::ShowTrail(bool isShown) {
  ObjectEntity& unit = *playerEnt->ObjectEnt;
  if (isShown) EffectObjectOnlyOnePlaySystem::GetAttachPreLoad(kTrail, unit, false);
  if (EffectEntity* trail = unit.AttachEffectDic.Find(kTrail); trail && trail->EffectObject)
    trail->EffectObject->SetActive(isShown);
}

void SkillBehaviorDash::OnStop() {
  dash_.Stop();
  PlayerTargetMonsterSystem::OnClearTargeting(*playerEnt);
  ShowTrail(false);
}

// --- Hits at any distance

std::vector<Handle<ObjectEntity>> SkillBehaviorSpeedTeleportDash::Victims() const {
  std::vector<Handle<ObjectEntity>> victims;
  for (ObjectEntity* object : WorldManager::GetInstance().ObjectEntList) {
    if (victims.size() == kMaxVictims) break;
    if (object->TeamNumber != playerEnt_->ObjectEnt->TeamNumber && !IsDead(*object))
      victims.push_back(object);
  }
  return victims;
}

void SkillBehaviorSpeedTeleportDash::OnBegin() {
  PlaySound("Sound_Skill_11");
  effect_ = EffectTargetPositionPlaySystem::OnStartPositionEffect(picturePosition_, kBlinkEffect, OwnerId(),
                                                                  false, Look());
}

void SkillBehaviorSpeedTeleportDash::ShowVictims(const std::vector<Handle<ObjectEntity>>& victims) {
  if (!effect_) return;
  std::vector<Vec2> places;
  for (const Handle<ObjectEntity>& victim : victims) places.push_back(Figure::Of(*victim).Place());
  // Sorted by angle, so that the line from victim to victim circles the caster instead of zigzagging.
  std::ranges::sort(places, {}, [this](Vec2 place) {
    const Vec2 way = place - picturePosition_;
    return std::atan2(way.y, way.x);
  });
  effect_->SetVictims(std::move(places));
}

void SkillBehaviorSpeedTeleportDash::OnHit(int) {
  const std::vector<Handle<ObjectEntity>> victims = Victims();
  ShowVictims(victims);
  // Checks each target again, because a hit may end the stage and remove the others.
  for (const Handle<ObjectEntity>& victim : victims)
    if (victim)
      SkillSendBulletDamageProcessSystem::OnStartDamageProcess(*playerEnt_, skillKey_, *victim, attackType_);
}

void SkillBehaviorSpeedTeleportDash::OnStop() {
  SkillBehaviorBase::OnStop();
  WorldEffectListSystem::OnReleasePoolAndListByOwnerAndKey(OwnerId(), kBlinkEffect);
}

}  // namespace Tessera
