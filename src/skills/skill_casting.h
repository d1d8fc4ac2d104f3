// When a unit casts which of its skills: by itself in turn, or in the order in which the player tapped them.
#pragma once

#include <string_view>
#include <vector>

#include "battle/units/unit_enums.h"
#include "skills/player_skill_component.h"
#include "skills/skill_records.h"

namespace Tessera {

class PlayerEntity;

class SkillPlaySystem {
 public:
  void OnAutoPlay(PlayerEntity& entity, AttackTypeEnum attackType);
  void OnManualPlay(PlayerEntity& entity, AttackTypeEnum attackType);
  void OnPlayDash(PlayerEntity& entity);
};

class SkillWaitQueueSystem {
 public:
  void AddQueue(PlayerEntity& entity, std::string_view skillKey);
  bool IsWaitingSkillSlotTrue(const PlayerEntity& entity) const;
};

class SkillActiveSlotSystem {
 public:
  // Whether automatic casting has a skill to cast; the dash doesn't count.
  bool IsReadyAutoSkillTrue(const PlayerSkillComponent& skills) const;
  // The slots of the player's own character.
  void ActiveSkillPlayListFirstInit();
  void OnSetPresetToActivePlayList();
  void OnResetActiveSkillPlayList();
};

class SkillCoolTimeSystem {
 public:
  void OnResetCoolTimeAllSlot(PlayerEntity& entity);
  void OnCoolTimeStartAll(PlayerEntity& entity);
  void OnRestartCoolTimeByKey(PlayerEntity& entity, std::string_view skillKey);
  void OnFirstStart();
};

class SkillDashSystem {
 public:
  void OnStopDash(PlayerEntity& entity);
};

// While a unit is stunned its slots can't be used.
class SkillActiveSlotStopSystem {
 public:
  void OnStopSlotUse(PlayerEntity& entity);
  void OnStartSlotUse(PlayerEntity& entity);
  bool IsSkillSlotUseStop() const;
};

class SkillAutoSkillSystem {
 public:
  void OnSetAutoSkillUse(PlayerEntity& entity);
  void OnSetAutoSkillNotUse(PlayerEntity& entity);
};

// The same for the player's own character, and remembered on this device.
class SkillAutoUseSystem {
 public:
  void OnStartSkillAutoUse();
  void OnStopSkillAutoUse();
};

// Gives other units their slots.
class SkillActiveSkillDataInsertSystem {
 public:
  void OnSetSkillSlots(std::vector<ActiveSkillRowData>& target,
                       const std::vector<ActiveSkillRowData>& origin);
  void OnClearSkillSlots(PlayerSkillComponent& skills);
};

}  // namespace Tessera
