// Casts the skills of units, and manages their slots and cool-downs. Automatic casting takes the slots in
// turn. Tapped skills are cast in the order of the taps.
#pragma once

#include <string_view>
#include <vector>

#include "battle/units/unit_enums.h"
#include "skills/player_skill_component.h"
#include "skills/skill_records.h"

namespace Tessera {

class PlayerEntity;

namespace SkillPlaySystem {
void OnAutoPlay(PlayerEntity& entity, AttackTypeEnum attackType);
void OnManualPlay(PlayerEntity& entity, AttackTypeEnum attackType);
void OnPlayNewSkill(PlayerEntity& entity, std::string_view skillKey, AttackTypeEnum attackType);
void OnPlayDash(PlayerEntity& entity);
}  // namespace SkillPlaySystem

namespace SkillWaitQueueSystem {
void AddQueue(PlayerEntity& entity, std::string_view skillKey);
bool IsWaitingSkillSlotTrue(const PlayerEntity& entity);
}  // namespace SkillWaitQueueSystem

namespace SkillAutoSkillChoiceSystem {
// Returns the next slot in turn whose skill can be cast automatically, or nullptr if there is none.
ActiveSkillRowData* GetReadySkillSlot(PlayerSkillComponent& skills);
}  // namespace SkillAutoSkillChoiceSystem

namespace SkillActiveSlotSystem {
// Whether automatic casting is on and has a skill that is ready. The dash doesn't count.
bool IsReadyAutoSkillTrue(const PlayerSkillComponent& skills);
// The following functions use the hero's slots.
ActiveSkillRowData* GetActiveSkillPlayData(std::string_view skillKey);
void ActiveSkillPlayListFirstInit();
void OnSetPresetToActivePlayList();
void OnResetActiveSkillPlayList();
}  // namespace SkillActiveSlotSystem

namespace SkillCoolTimeSystem {
float GetActiveSkillCoolTime(std::string_view skillKey);
void OnResetCoolTimeAllSlot(PlayerEntity& entity);
void OnCoolTimeStartAll(PlayerEntity& entity);
void OnRestartCoolTimeByKey(PlayerEntity& entity, std::string_view skillKey);
void OnFirstStart();
}  // namespace SkillCoolTimeSystem

namespace SkillDashSystem {
void OnStopDash(PlayerEntity& entity);
}  // namespace SkillDashSystem

// Blocks a unit's slots while it is stunned.
namespace SkillActiveSlotStopSystem {
void OnStopSlotUse(PlayerEntity& entity);
void OnStartSlotUse(PlayerEntity& entity);
bool IsSkillSlotUseStop();
}  // namespace SkillActiveSlotStopSystem

namespace SkillAutoSkillSystem {
void OnSetAutoSkillUse(PlayerEntity& entity);
void OnSetAutoSkillNotUse(PlayerEntity& entity);
}  // namespace SkillAutoSkillSystem

// Turns automatic casting on or off for the hero, and saves the choice on this device.
namespace SkillAutoUseSystem {
void OnStartSkillAutoUse();
void OnStopSkillAutoUse();
}  // namespace SkillAutoUseSystem

// Sets or clears the slots of a unit. The hero's slots are set by OnSetPresetToActivePlayList instead.
namespace SkillActiveSkillDataInsertSystem {
void OnSetSkillSlots(std::vector<ActiveSkillRowData>& target, const std::vector<ActiveSkillRowData>& origin);
void OnClearSkillSlots(PlayerSkillComponent& skills);
}  // namespace SkillActiveSkillDataInsertSystem

}  // namespace Tessera
