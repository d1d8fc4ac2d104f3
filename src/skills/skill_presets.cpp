#include "skills/skill_presets.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "battle/stage/stage_levels.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

SkillPlayData& Saved() {
  return *GetData::PlayerSkillData();
}

}  // namespace

// --- Presets

int SkillPresetSystem::GetCurrentPresetNumber() {
  return Saved().PresetUseNumber;
}

void SkillPresetSystem::OnSetNextPreset() {
  int& number = Saved().PresetUseNumber;
  number = number % SkillPlayData::kPresets + 1;
}

std::vector<ActiveSkillRowData>& SkillPresetSystem::GetPresetList(int preset) {
  return Saved().ActiveSkillPresetDic[preset];
}

ActiveSkillRowData& SkillPresetSystem::GetPresetSlotData(int preset, int slotNum) {
  return GetPresetList(preset).at(size_t(slotNum));
}

// --- Slots

bool SkillActiveSlotSystem::IsLock(int slotNum) {
  return !OpenCheckSystem::IsSkillSlotOpen(slotNum);
}

int SkillActiveSlotSystem::GetLockLevel(int slotNum) {
  return OpenCheckSystem::GetStageOpenConditionLevel("Skill_Slot_Open_0" + std::to_string(slotNum));
}

std::string SkillActiveSlotSystem::GetLockByStageConditionName(int slotNum) {
  return StageMainStageLevelSystem::GetStageName(GetLockLevel(slotNum));
}

bool SkillActiveSlotSystem::IsAlreadyEquip(std::string_view skillItemKey, int preset) {
  return std::ranges::any_of(SkillPresetSystem::GetPresetList(preset), [&](const ActiveSkillRowData& slot) {
    return slot.IsUse && slot.SkillItemKey == skillItemKey;
  });
}

int SkillActiveSlotSystem::GetEmptySlotNumber(int preset) {
  const std::vector<ActiveSkillRowData>& slots = SkillPresetSystem::GetPresetList(preset);
  for (int i = 0; i < int(slots.size()); ++i)
    if (!slots[size_t(i)].IsUse && !IsLock(i)) return i;
  return -1;
}

bool SkillActiveSlotSystem::IsHaveEmptySlot(int preset) {
  return GetEmptySlotNumber(preset) >= 0;
}

void SkillActiveSlotSystem::OnEquipToSlot(std::string_view skillItemKey, int preset) {
  const int slotNum = GetEmptySlotNumber(preset);
  if (slotNum < 0) return;
  ActiveSkillRowData& slot = SkillPresetSystem::GetPresetSlotData(preset, slotNum);
  slot.SkillItemKey = skillItemKey;
  slot.IsUse = true;
}

void SkillActiveSlotSystem::OnPresetSlotClear(int preset, int slotNum) {
  SkillPresetSystem::GetPresetSlotData(preset, slotNum).OnClear();
}

}  // namespace Tessera
