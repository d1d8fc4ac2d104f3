#include "skills/player_skill_component.h"

#include "battle/units/player_entity.h"
#include "engine/scene_object.h"
#include "skills/casts/dash_skills.h"
#include "skills/skill_behaviors.h"
#include "skills/skill_casting.h"

namespace Tessera {

void PlayerSkillComponent::OnInitSkillBehavior(PlayerEntity& entity) {
  playerEnt = &entity;
  BehaviorDefaultAttack = &Object().Add<SkillBehaviorDefaultAttack>();
  BehaviorDefaultAttack->OnInit(entity);
  BehaviorStun = &Object().Add<SkillBehaviorStun>();
  BehaviorStun->playerEnt = &entity;
  BehaviorDash = &Object().Add<SkillBehaviorDash>();
  BehaviorDash->playerEnt = &entity;
}

SkillBehaviorBase* PlayerSkillComponent::BehaviorOf(std::string_view skillKey) {
  if (SkillBehaviorBase** behavior = behaviors_.Find(skillKey)) return *behavior;
  SkillBehaviorBase* behavior = AddSkillBehavior(*playerEnt, skillKey);
  if (behavior) behaviors_[skillKey] = behavior;
  return behavior;
}

void PlayerSkillComponent::OnInit(PlayerEntity& entity) {
  playerEnt = &entity;
  SkillActiveSkillDataInsertSystem::OnClearSkillSlots(*this);
  WaitingSkillQueue.clear();
  IsSkillPlayWait = IsSkillStop = IsUseAutoSkill = IsDashReady = false;
  AutoSkillIndex = -1;
}

}  // namespace Tessera
