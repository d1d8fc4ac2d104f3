// The player's three presets of five active skills: which slots have opened, and putting skills in and out.
// The slots in play are filled from the preset in use (skill_casting.h).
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
// The stage that opens the slot, also as "2-1".
int GetLockLevel(int slotNum);
std::string GetLockByStageConditionName(int slotNum);

bool IsAlreadyEquip(std::string_view skillItemKey, int preset);
// The first slot that is open and free; -1 when there is none.
int GetEmptySlotNumber(int preset);
bool IsHaveEmptySlot(int preset);
// Nothing when no slot is free.
void OnEquipToSlot(std::string_view skillItemKey, int preset);
void OnPresetSlotClear(int preset, int slotNum);
}  // namespace SkillActiveSlotSystem

}  // namespace Tessera
