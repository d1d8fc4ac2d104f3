#include "skills/skill_casting.h"

#include <algorithm>

#include "account/auto_skill_choice.h"
#include "battle/units/player_entity.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

// --- Casting: units strike with their basic attack alone, so no skill is cast, queued or cooled down

void SkillPlaySystem::OnAutoPlay(PlayerEntity&, AttackTypeEnum) {}
void SkillPlaySystem::OnManualPlay(PlayerEntity&, AttackTypeEnum) {}
void SkillPlaySystem::OnPlayDash(PlayerEntity&) {}
void SkillDashSystem::OnStopDash(PlayerEntity&) {}

void SkillWaitQueueSystem::AddQueue(PlayerEntity&, std::string_view) {}
bool SkillWaitQueueSystem::IsWaitingSkillSlotTrue(const PlayerEntity& entity) {
  return !entity.PlayerSkillCom->WaitingSkillQueue.empty();
}

bool SkillActiveSlotSystem::IsReadyAutoSkillTrue(const PlayerSkillComponent&) {
  return false;
}
void SkillActiveSlotSystem::ActiveSkillPlayListFirstInit() {}
void SkillActiveSlotSystem::OnSetPresetToActivePlayList() {}
void SkillActiveSlotSystem::OnResetActiveSkillPlayList() {}

void SkillCoolTimeSystem::OnResetCoolTimeAllSlot(PlayerEntity&) {}
void SkillCoolTimeSystem::OnCoolTimeStartAll(PlayerEntity&) {}
void SkillCoolTimeSystem::OnRestartCoolTimeByKey(PlayerEntity&, std::string_view) {}
void SkillCoolTimeSystem::OnFirstStart() {}

// --- Slots

void SkillActiveSlotStopSystem::OnStopSlotUse(PlayerEntity& entity) {
  entity.PlayerSkillCom->IsSkillStop = true;
}
void SkillActiveSlotStopSystem::OnStartSlotUse(PlayerEntity& entity) {
  entity.PlayerSkillCom->IsSkillStop = false;
}
bool SkillActiveSlotStopSystem::IsSkillSlotUseStop() {
  const PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt;
  return owner && owner->PlayerSkillCom->IsSkillStop;
}

void SkillAutoSkillSystem::OnSetAutoSkillUse(PlayerEntity& entity) {
  entity.PlayerSkillCom->IsUseAutoSkill = true;
  entity.PlayerSkillCom->AutoSkillIndex = 0;
}
void SkillAutoSkillSystem::OnSetAutoSkillNotUse(PlayerEntity& entity) {
  entity.PlayerSkillCom->IsUseAutoSkill = false;
  entity.PlayerSkillCom->AutoSkillIndex = 0;
}

void SkillAutoUseSystem::OnStartSkillAutoUse() {
  if (PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt)
    owner->PlayerSkillCom->IsUseAutoSkill = true;
  AutoSkillUseClientSaveLoadSystem::OnUseAutoSkill();
}
void SkillAutoUseSystem::OnStopSkillAutoUse() {
  if (PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt)
    owner->PlayerSkillCom->IsUseAutoSkill = false;
  AutoSkillUseClientSaveLoadSystem::OnNotUseAutoSkill();
}

// A cool-down that went on would count in a slot that is gone.
static void StopCoolDowns(std::vector<ActiveSkillRowData>& slots) {
  for (ActiveSkillRowData& slot : slots) slot.CoolTimeHandle.Stop();
}

void SkillActiveSkillDataInsertSystem::OnSetSkillSlots(std::vector<ActiveSkillRowData>& target,
                                                       const std::vector<ActiveSkillRowData>& origin) {
  StopCoolDowns(target);
  target = origin;
  for (ActiveSkillRowData& slot : target) {
    slot.CoolTime = slot.MaxCoolTime = 0;
    slot.CoolTimeHandle = {};
  }
}
void SkillActiveSkillDataInsertSystem::OnClearSkillSlots(PlayerSkillComponent& skills) {
  StopCoolDowns(skills.ActiveSkillPlayList);
  skills.ActiveSkillPlayList.clear();
}

}  // namespace Tessera
