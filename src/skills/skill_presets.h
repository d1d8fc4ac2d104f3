// The player's three presets of five active skills: checks which slots are unlocked, and adds and removes
// skills. skill_casting.h copies the current preset into the hero's slots.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "skills/skill_records.h"

namespace Tessera {

// Presets are numbered from 1, slots from 0.
namespace SkillPresetSystem {
int GetCurrentPresetNumber();
void OnSetNextPreset();  // 1, 2, 3, 1, ...
std::vector<ActiveSkillRowData>& GetPresetList(int preset);
ActiveSkillRowData& GetPresetSlotData(int preset, int slotNum);
}  // namespace SkillPresetSystem

namespace SkillActiveSlotSystem {
bool IsLock(int slotNum);
// The stage that unlocks the slot, as a number and as a name such as "2-1".
int GetLockLevel(int slotNum);
std::string GetLockByStageConditionName(int slotNum);

bool IsAlreadyEquip(std::string_view skillItemKey, int preset);
// Returns the first unlocked empty slot, or -1 if there is none.
int GetEmptySlotNumber(int preset);
bool IsHaveEmptySlot(int preset);
// Does nothing if no slot is free.
void OnEquipToSlot(std::string_view skillItemKey, int preset);
void OnPresetSlotClear(int preset, int slotNum);
}  // namespace SkillActiveSlotSystem

}  // namespace Tessera
