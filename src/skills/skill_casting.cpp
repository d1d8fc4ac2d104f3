#include "skills/skill_casting.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_looks.h"
#include "battle/world_manager.h"
#include "core/data/custom_log.h"
#include "engine/clock.h"
#include "quests/quest_tracker.h"
#include "skills/auto_skill_choice.h"
#include "skills/casts/dash_skills.h"
#include "skills/skill_behaviors.h"
#include "skills/skill_data_info.h"
#include "skills/skill_manager.h"

namespace Tessera {

namespace {

constexpr std::string_view kDash = "Item_Skill_Active_01";
constexpr float kUnknownCoolTime = 30;
constexpr float kPreloadSeconds = 1;

ActiveSkillRowData* FindSlot(PlayerSkillComponent& skills, std::string_view skillKey) {
  const auto holds = [&](const ActiveSkillRowData& slot) {
    return slot.IsUse && slot.SkillItemKey == skillKey;
  };
  const auto found = std::ranges::find_if(skills.ActiveSkillPlayList, holds);
  return found == skills.ActiveSkillPlayList.end() ? nullptr : &*found;
}

void SetStatus(PlayerEntity& entity, std::string_view skillKey, ActiveSkillStatusEnum status) {
  if (ActiveSkillRowData* slot = FindSlot(*entity.PlayerSkillCom, skillKey)) slot->CurrentStatusType = status;
}

// Returns false for skills without a behaviour. Otherwise the unit would try to cast them again and again,
// and never make a basic attack.
bool IsCastable(const ActiveSkillRowData& slot) {
  return slot.IsUse && slot.CurrentStatusType == ActiveSkillStatusEnum::Ready && slot.SkillItemKey != kDash &&
         IsSkillWithBehavior(slot.SkillItemKey);
}

// --- Cool-downs

// Makes the slot ready when its cool-down ends. By then, the slot may hold another skill or none.
Routine CoolDown(PlayerSkillComponent* skills, size_t slotNum) {
  const auto slot = [=]() -> ActiveSkillRowData& { return skills->ActiveSkillPlayList[slotNum]; };
  slot().CoolTime = slot().MaxCoolTime;
  while (slot().CoolTime > 0) {
    co_await NextFrame();
    const float before = slot().CoolTime;
    slot().CoolTime -= float(GameClock().FrameSeconds());
    if (before > kPreloadSeconds && slot().CoolTime <= kPreloadSeconds) ExpectSkill(slot().SkillItemKey);
  }
  slot().CoolTime = 0;
  if (!slot().IsUse) co_return;
  slot().CurrentStatusType = ActiveSkillStatusEnum::Ready;
  if (slot().SkillItemKey == kDash) skills->IsDashReady = true;
}

void StartCoolDown(PlayerSkillComponent& skills, ActiveSkillRowData& slot) {
  slot.CurrentStatusType = ActiveSkillStatusEnum::CoolDown;
  const auto slotNum = size_t(&slot - skills.ActiveSkillPlayList.data());
  RestartRoutine(slot.CoolTimeHandle, CoolDown(&skills, slotNum), &skills);
}

// Call before replacing the slots. A running cool-down would access a slot that no longer exists.
void StopCoolDowns(std::vector<ActiveSkillRowData>& slots) {
  for (ActiveSkillRowData& slot : slots) slot.CoolTimeHandle.Stop();
}

// --- The ends of a cast

enum class CastEnd { Cancelled, Complete, Stopped };

// Lets the unit look for its next target, unless something else controls it, such as a stun or the joystick.
void FreeCaster(PlayerEntity& entity) {
  entity.PlayerSkillCom->IsSkillPlayWait = false;
  if (entity.AvatarStatusType == AvatarStatusEnum::SkillPlay)
    PlayerBehaviorAnimationSystem::OnFindObject(entity);
}

// A cast ends only once, so this also removes the actions for its other possible ends.
void EndCast(PlayerEntity& entity, const std::string& skillKey, CastEnd end) {
  SkillManager& skills = SkillManager::GetInstance();
  const bool isDash = skillKey == kDash;
  if (isDash) {
    entity.IsDashPlay = false;
    entity.PlayerSkillCom->IsDashReady = end == CastEnd::Cancelled;
  }
  if (end == CastEnd::Cancelled) {
    SetStatus(entity, skillKey, ActiveSkillStatusEnum::Ready);
  } else {
    SkillCoolTimeSystem::OnRestartCoolTimeByKey(entity, skillKey);
  }
  if (end == CastEnd::Stopped) entity.PlayerSkillCom->IsSkillPlayWait = false;
  if (end == CastEnd::Cancelled || (isDash && end == CastEnd::Complete)) FreeCaster(entity);

  if (end != CastEnd::Cancelled) skills.ActionCancelEventSys.OnClear(entity, skillKey);
  if (end != CastEnd::Stopped) skills.ActionStopEventSys.OnClear(entity, skillKey);
  if (end == CastEnd::Complete) return;  // the action for the end of the animation may still have to run
  skills.ActionCompleteEventSys.OnClear(entity, skillKey);
  skills.AnimationCompleteEventSys.OnClear(entity, skillKey);
}

void BeginCast(PlayerEntity& entity, const std::string& skillKey) {
  entity.PlayerSkillCom->IsSkillPlayWait = true;
  SetStatus(entity, skillKey, ActiveSkillStatusEnum::Action);
  PlayerBehaviorAnimationSystem::OnSkillPlay(entity);
  const auto end = [&entity, skillKey](CastEnd how) {
    return [&entity, skillKey, how] { EndCast(entity, skillKey, how); };
  };
  SkillManager& skills = SkillManager::GetInstance();
  skills.ActionCancelEventSys.OnAddEvent(entity, skillKey, end(CastEnd::Cancelled));
  skills.ActionCompleteEventSys.OnAddEvent(entity, skillKey, end(CastEnd::Complete));
  skills.ActionStopEventSys.OnAddEvent(entity, skillKey, end(CastEnd::Stopped));
}

std::vector<ActiveSkillRowData>* HeroSlots() {
  PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt;
  return owner ? &owner->PlayerSkillCom->ActiveSkillPlayList : nullptr;
}

}  // namespace

// --- Casting

void SkillPlaySystem::OnAutoPlay(PlayerEntity& entity, AttackTypeEnum attackType) {
  if (entity.PlayerSkillCom->IsSkillStop) return;
  if (const ActiveSkillRowData* slot = SkillAutoSkillChoiceSystem::GetReadySkillSlot(*entity.PlayerSkillCom))
    OnPlayNewSkill(entity, slot->SkillItemKey, attackType);
}

void SkillPlaySystem::OnManualPlay(PlayerEntity& entity, AttackTypeEnum attackType) {
  std::deque<std::string>& waiting = entity.PlayerSkillCom->WaitingSkillQueue;
  if (entity.PlayerSkillCom->IsSkillStop || waiting.empty()) return;
  const std::string skillKey = waiting.front();
  waiting.pop_front();
  if (!SkillActiveSlotSystem::GetActiveSkillPlayData(skillKey)) return;  // the preset has changed
  skillKey == kDash ? OnPlayDash(entity) : OnPlayNewSkill(entity, skillKey, attackType);
}

void SkillPlaySystem::OnPlayNewSkill(PlayerEntity& entity, std::string_view skillKey,
                                     AttackTypeEnum attackType) {
  SkillBehaviorBase* behavior = entity.PlayerSkillCom->BehaviorOf(skillKey);
  if (!behavior) return;
  const std::string key(skillKey);
  SkillManager& skills = SkillManager::GetInstance();
  BeginCast(entity, key);
  skills.AnimationCompleteEventSys.OnAddEvent(entity, key, [&entity] { FreeCaster(entity); });
  skills.ActionStopEventSys.OnAddEvent(entity, key, {behavior, &SkillBehaviorBase::OnStop});
  skills.ActionCancelEventSys.OnAddEvent(entity, key, {behavior, &SkillBehaviorBase::OnCancel});
  if (entity.IsOwner) QuestTracker::Set(QuestConditionTargetEnum::Skill_Use_Count, 1, QuestAddType::Add);
  PlayerSkillDialogSystem::OnShowDialog(entity, key);
  PlayerExpressionSystem::OnSkillPlayPlayerExpression(entity);
  behavior->OnPlay(attackType);
}

void SkillPlaySystem::OnPlayDash(PlayerEntity& entity) {
  const std::string key(kDash);
  SkillBehaviorDash& dash = *entity.PlayerSkillCom->BehaviorDash;
  entity.PlayerSkillCom->IsDashReady = false;
  entity.IsDashPlay = true;
  BeginCast(entity, key);
  SkillManager::GetInstance().ActionStopEventSys.OnAddEvent(entity, key, {&dash, &SkillBehaviorDash::OnStop});
  dash.OnPlay();
}

void SkillDashSystem::OnStopDash(PlayerEntity& entity) {
  entity.PlayerSkillCom->BehaviorDash->OnStop();
}

// --- Which skill is next

ActiveSkillRowData* SkillAutoSkillChoiceSystem::GetReadySkillSlot(PlayerSkillComponent& skills) {
  std::vector<ActiveSkillRowData>& slots = skills.ActiveSkillPlayList;
  for (size_t tried = 0; tried < slots.size(); ++tried) {
    if (++skills.AutoSkillIndex >= int(slots.size())) skills.AutoSkillIndex = 0;
    ActiveSkillRowData& slot = slots[size_t(skills.AutoSkillIndex)];
    if (IsCastable(slot)) return &slot;
  }
  return nullptr;
}

void SkillWaitQueueSystem::AddQueue(PlayerEntity& entity, std::string_view skillKey) {
  std::deque<std::string>& waiting = entity.PlayerSkillCom->WaitingSkillQueue;
  if (std::ranges::find(waiting, skillKey) == waiting.end()) waiting.emplace_back(skillKey);
}

bool SkillWaitQueueSystem::IsWaitingSkillSlotTrue(const PlayerEntity& entity) {
  return !entity.PlayerSkillCom->WaitingSkillQueue.empty();
}

bool SkillActiveSlotSystem::IsReadyAutoSkillTrue(const PlayerSkillComponent& skills) {
  return skills.IsUseAutoSkill && std::ranges::any_of(skills.ActiveSkillPlayList, IsCastable);
}

// --- The hero's slots

ActiveSkillRowData* SkillActiveSlotSystem::GetActiveSkillPlayData(std::string_view skillKey) {
  PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt;
  return owner ? FindSlot(*owner->PlayerSkillCom, skillKey) : nullptr;
}

void SkillActiveSlotSystem::ActiveSkillPlayListFirstInit() {
  std::vector<ActiveSkillRowData>* slots = HeroSlots();
  if (!slots) return;
  StopCoolDowns(*slots);
  slots->assign(SkillPlayData::kSlots, {});
  OnSetPresetToActivePlayList();
}

void SkillActiveSlotSystem::OnSetPresetToActivePlayList() {
  std::vector<ActiveSkillRowData>* slots = HeroSlots();
  SkillPlayData* saved = GetData::PlayerSkillData();
  if (!slots || !saved) return;
  const std::vector<ActiveSkillRowData>& preset = saved->ActiveSkillPresetDic[saved->PresetUseNumber];
  for (size_t i = 0; i < std::min(slots->size(), preset.size()); ++i) {
    (*slots)[i].IsUse = preset[i].IsUse;
    (*slots)[i].SkillItemKey = preset[i].SkillItemKey;
  }
}

void SkillActiveSlotSystem::OnResetActiveSkillPlayList() {
  std::vector<ActiveSkillRowData>* slots = HeroSlots();
  if (!slots) return;
  WorldManager::GetInstance().PlayerEnt->PlayerSkillCom->IsDashReady = false;  // the dash cools down too
  for (ActiveSkillRowData& slot : *slots) {
    if (!slot.IsUse) {
      slot.OnClear();
      continue;
    }
    slot.CoolTime = slot.MaxCoolTime = SkillCoolTimeSystem::GetActiveSkillCoolTime(slot.SkillItemKey);
    slot.CurrentStatusType = ActiveSkillStatusEnum::CoolDown;
    slot.ActionConditionType = SkillActiveConditionEnum::Cool_Time;
    slot.SkillLevel = slot.SkillClassLevel = SkillDataInfoSystem::GetSkillLevel(slot.SkillItemKey);
  }
}

// --- Cool-downs

float SkillCoolTimeSystem::GetActiveSkillCoolTime(std::string_view skillKey) {
  if (const ActiveSkillInfo* info = SkillSTO::GetInstance().ActiveDic.Find(skillKey))
    return info->Cool_Time_Seconds;
  CustomLog::ErrorStop("GetActiveSkillCoolTime Fault Key : " + std::string(skillKey));
  return kUnknownCoolTime;
}

void SkillCoolTimeSystem::OnResetCoolTimeAllSlot(PlayerEntity& entity) {
  for (ActiveSkillRowData& slot : entity.PlayerSkillCom->ActiveSkillPlayList) {
    if (!slot.IsUse) continue;
    slot.MaxCoolTime = GetActiveSkillCoolTime(slot.SkillItemKey);
    slot.CurrentStatusType = ActiveSkillStatusEnum::CoolDown;
  }
}

void SkillCoolTimeSystem::OnCoolTimeStartAll(PlayerEntity& entity) {
  for (ActiveSkillRowData& slot : entity.PlayerSkillCom->ActiveSkillPlayList)
    if (slot.IsUse) StartCoolDown(*entity.PlayerSkillCom, slot);
}

void SkillCoolTimeSystem::OnRestartCoolTimeByKey(PlayerEntity& entity, std::string_view skillKey) {
  if (ActiveSkillRowData* slot = FindSlot(*entity.PlayerSkillCom, skillKey))
    StartCoolDown(*entity.PlayerSkillCom, *slot);
}

void SkillCoolTimeSystem::OnFirstStart() {
  PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt;
  if (!owner) return;
  OnResetCoolTimeAllSlot(*owner);
  OnCoolTimeStartAll(*owner);
}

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
  if (PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt) {
    owner->PlayerSkillCom->IsUseAutoSkill = true;
    owner->PlayerSkillCom->WaitingSkillQueue.clear();
  }
  AutoSkillUseClientSaveLoadSystem::OnUseAutoSkill();
}
void SkillAutoUseSystem::OnStopSkillAutoUse() {
  if (PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt)
    owner->PlayerSkillCom->IsUseAutoSkill = false;
  AutoSkillUseClientSaveLoadSystem::OnNotUseAutoSkill();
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
