// When a unit casts which of its skills: by itself in turn, or in the order in which the player tapped them.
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
// The next slot in turn whose skill is ready; nullptr when there is none.
ActiveSkillRowData* GetReadySkillSlot(PlayerSkillComponent& skills);
}  // namespace SkillAutoSkillChoiceSystem

namespace SkillActiveSlotSystem {
// Whether automatic casting has a skill to cast; the dash doesn't count.
bool IsReadyAutoSkillTrue(const PlayerSkillComponent& skills);
// The slots of the player's own character.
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

// While a unit is stunned its slots can't be used.
namespace SkillActiveSlotStopSystem {
void OnStopSlotUse(PlayerEntity& entity);
void OnStartSlotUse(PlayerEntity& entity);
bool IsSkillSlotUseStop();
}  // namespace SkillActiveSlotStopSystem

namespace SkillAutoSkillSystem {
void OnSetAutoSkillUse(PlayerEntity& entity);
void OnSetAutoSkillNotUse(PlayerEntity& entity);
}  // namespace SkillAutoSkillSystem

// The same for the player's own character, and remembered on this device.
namespace SkillAutoUseSystem {
void OnStartSkillAutoUse();
void OnStopSkillAutoUse();
}  // namespace SkillAutoUseSystem

// Gives other units their slots.
namespace SkillActiveSkillDataInsertSystem {
void OnSetSkillSlots(std::vector<ActiveSkillRowData>& target, const std::vector<ActiveSkillRowData>& origin);
void OnClearSkillSlots(PlayerSkillComponent& skills);
}  // namespace SkillActiveSkillDataInsertSystem

}  // namespace Tessera
